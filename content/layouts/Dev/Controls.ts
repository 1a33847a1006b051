/*
 * Frames a screen whose middle is an empty box for pages, with a title bar above and a row of tabs
 * below.
 */
import { box, currencyBar, fill, grid, image, tabCell, title, ui, view } from '../kit';

/**
 * `pages` stands after the background and before both bars, so whatever is put into it covers the
 * one and stays beneath the others.
 */
export default view([
  image('bg', ui.page, { ...fill, hit: 'area' }),
  box('pages', fill),
  image('', ui.titleBar, { left: 0, right: 0, top: 0 }, [
    title('txt_title', '', { left: 26, centerY: 0, fontSize: 36 }),
    currencyBar('list_currency'),
  ]),
  image('', ui.tabBar, { left: 0, right: 0, bottom: 0 }, [
    grid('list_tab', tabCell(94), {
      scroll: 'horizontal',
      repeatY: 1,
      gapX: 10,
      left: 8,
      right: 8,
      top: 10,
      height: 104,
    }),
  ]),
]);
