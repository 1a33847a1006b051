/*
 * Lays out a bag screen: a caption with its count, a sort button, a sideways scrolling page of
 * item cells, and dots below it.
 */
import { caption, grid, itemCell, label, pageDots, panel, plainButton, scrollPanel, view } from '../kit';

/**
 * The grid is exactly as large as its scroll panel, 610 by 800, so one page fills the view. Four
 * gaps of 37 leave 462 for five columns, about 92 each.
 */
export default view([
  panel('main_box', { left: 24, right: 24, top: 108, bottom: 142 }, [
    caption('', '背包容量：', { left: 36, top: 40, fontSize: 24 }),
    label('txt_count', '', { left: 156, top: 40 }),
    plainButton('btn_sort', '整理', { right: 26, top: 16, width: 160 }),
    scrollPanel('panel_pages', { left: 46, top: 114, width: 610, height: 800, scroll: 'horizontal' }, [
      grid('first_page', itemCell(''), {
        width: 610,
        height: 800,
        repeatX: 5,
        repeatY: 7,
        gapX: 37,
        gapY: 26,
        selectEnable: true,
      }),
    ]),
    pageDots('tab_page', 3, { centerX: 0, top: 972 }),
    caption('', '滑动查看更多', { centerX: 0, top: 1012 }),
  ]),
]);
