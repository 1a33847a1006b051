import { box, caption, color, heading, image, label, list, node, page, prefab, ui } from '../../kit';

/** A price: the money's picture before the amount, on the ground of a button. */
const price = (name: string, place: object) =>
  box('', { name, width: 190, height: 72, ...place }, [
    image('', ui.price, { left: 0, right: 0, top: 0, bottom: 0 }),
    image('', '', { name: 'icon', left: 20, centerY: 0, width: 44, height: 44 }),
    label('', '', { name: 'price', left: 72, centerY: 0, fontSize: 28, bold: true, color: color.value }),
  ]);

/** What a thing cost before. */
const oldPrice = box('', { name: 'oldprice', right: 24, top: 6, width: 190, height: 30 }, [
  image('', '', { name: 'icon', left: 30, centerY: 0, width: 28, height: 28 }),
  {
    ...caption('', '', { name: 'price', left: 72, centerY: 0 }),
    children: [node('Shape', '', { color: color.caption, left: -5, right: -5, centerY: 1, height: 2 })],
  },
]);

const goods = prefab({ width: 702, height: 148 }, [
  image('', ui.row, { name: 'bg', left: 0, right: 0, top: 0, bottom: 0 }),
  box('', { name: 'normal', left: 0, right: 0, top: 0, bottom: 0 }, [
    image('', '', { name: 'rare', left: 20, top: 20, width: 108, height: 108 }),
    image('', '', { name: 'icon', left: 24, top: 24, width: 100, height: 100 }),
    heading('', '', { name: 'title', left: 150, top: 34 }),
    caption('', '', { name: 'limit', left: 150, top: 84, fontSize: 22 }),
    oldPrice,
    price('curprice', { right: 24, top: 40 }),
  ]),
  box('', { name: 'reset', right: 24, top: 40, width: 232, height: 72, visible: false }, [
    image('', ui.pill, { left: 0, right: 0, top: 0, bottom: 0 }),
    label('', '', { name: 'time', centerX: 0, centerY: 0, fontSize: 22, color: color.gold }),
  ]),
]);

/** Things for money, one a row; a tap anywhere on it opens the thing. */
export default page([list('geneList', goods, { left: 24, top: 108, width: 702, bottom: 120, gapY: 12 })]);
