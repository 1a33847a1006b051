import { box, currencyBar, fill, image, tabBar, titleBar, ui, view } from '../kit';

export default view([
  image('bg', ui.page, { ...fill, hit: 'area' }),
  box('pages', fill),
  titleBar('txt_title', '', {}, [currencyBar('list_currency')]),
  tabBar('list_tab', { tabWidth: 94, gapX: 10 }),
]);
