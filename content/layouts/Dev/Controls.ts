import { box, currencyBar, image, tabBar, titleBar, ui, view } from '../kit';

export default view([
  image('bg', ui.page, { left: 0, right: 0, top: 0, bottom: 0, hit: 'area' }),
  box('pages', { left: 0, right: 0, top: 0, bottom: 0 }),
  titleBar('txt_title', '', {}, [currencyBar('list_currency')]),
  tabBar('list_tab', { tabWidth: 94, gapX: 10 }),
]);
