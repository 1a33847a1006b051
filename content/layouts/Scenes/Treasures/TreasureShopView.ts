import { box, caption, color, fill, image, label, prefab, traderPage, ui } from '../../kit';

const centred = { centerY: 0 } as const;

/** A thing for hunters on the trader's shelf, and how many he has left for this one. */
const goods = prefab({ width: 226, height: 206 }, [
  box('', { name: 'normal', ...fill }, [
    image('', 'uiRes/shop/niche.png', fill),
    image('', '', { name: 'rare', centerX: 0, top: 18, width: 84, height: 84 }),
    image('', '', { name: 'icon', centerX: 0, top: 20, width: 80, height: 80 }),
    label('', '', { name: 'title', centerX: 0, top: 102, fontSize: 21, color: color.value }),
    caption('', '', { name: 'limit', centerX: 0, top: 129, fontSize: 21, color: color.text }),
    box('', { name: 'curprice', left: 24, top: 159, width: 178, height: 42 }, [
      image('', ui.price, fill),
      image('', '', { name: 'icon', left: 14, ...centred, width: 36, height: 36 }),
      label('', '', { name: 'price', left: 60, ...centred, fontSize: 26, bold: true, color: color.value }),
    ]),
  ]),
  image('', 'uiRes/common2/ui_sold_out.png', { name: 'reset', centerX: 0, top: 30, visible: false }),
]);

/** The trader has followed the hunt; when it ends, he drives on. */
export default traderPage(
  'geneList',
  goods,
  image('', ui.glass, { left: 24, right: 24, bottom: 140, height: 66 }, [
    caption('time_title', '他开走之前还有', { left: 24, ...centred, fontSize: 22 }),
    label('time', '', { right: 24, ...centred, color: color.gain }),
  ]),
);
