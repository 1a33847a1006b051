import { box, caption, color, fill, image, label, plainButton, prefab, traderPage, ui } from '../../kit';

const centred = { centerY: 0 } as const;

/** A thing on the shelf; once sold it stays there, grey. Its parts have the names of what a record says of it. */
const goods = prefab({ width: 226, height: 206 }, [
  image('', 'uiRes/shop/niche.png', fill),
  image('', '', { name: 'bgSkin', centerX: 0, top: 20, width: 96, height: 96 }),
  image('', '', { name: 'skin', centerX: 0, top: 22, width: 92, height: 92 }),
  label('', '', { name: 'ware_name', centerX: 0, top: 122, fontSize: 21, color: color.value }),
  image('', ui.price, { centerX: 0, top: 159, width: 178, height: 42 }),
  image('', '', { name: 'goldicon', left: 38, top: 162, width: 36, height: 36 }),
  label('', '', { name: 'ItemPrice', left: 84, top: 163, fontSize: 26, bold: true, color: color.value }),
  image('', 'uiRes/shop/rare_goods.png', { name: 'ifRare', left: 6, top: 10, visible: false }),
  image('', 'uiRes/common2/ui_sold_out.png', { name: 'ifSoldOut', centerX: 0, top: 34, visible: false }),
]);

/** What the trader has brought today. */
export default traderPage(
  'list_goods',
  goods,
  image('', ui.glass, { left: 24, right: 24, bottom: 130, height: 86 }, [
    box('cost_box', { left: 10, ...centred, width: 68, height: 68, hit: 'area' }, [
      image('', '', { name: 'frame', ...fill }),
      image('', '', { name: 'icon', left: 2, top: 2, width: 64, height: 64 }),
    ]),
    label('cost_num', '', { left: 92, top: 14, fontSize: 26, bold: true }),
    caption('', '订货单，签到每周送两张', { left: 92, bottom: 14, fontSize: 20 }),
    plainButton('btn_refresh', '换一批', { right: 8, ...centred, width: 210, height: 72 }),
  ]),
);
