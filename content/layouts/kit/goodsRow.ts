import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, hbox, image, prefab } from './boxes';
import { fill, middle, node } from './node';
import { starRow } from './signs';
import { caption, heading, label } from './texts';

/** A price: the money's picture before the amount, on the ground of a button. */
const price = box('', { name: 'curprice', right: 24, top: 40, width: 190, height: 72 }, [
  image('', ui.price, fill),
  image('', '', { name: 'icon', left: 20, centerY: 0, width: 44, height: 44 }),
  label('', '', { name: 'price', left: 72, centerY: 0, fontSize: 28, bold: true, color: color.value }),
]);

/** What a thing costs elsewhere. */
const oldPrice = box('', { name: 'oldprice', right: 24, top: 6, width: 190, height: 30 }, [
  image('', '', { name: 'icon', left: 30, centerY: 0, width: 28, height: 28 }),
  {
    ...caption('', '', { name: 'price', left: 72, centerY: 0 }),
    children: [node('Shape', '', { color: color.caption, left: -5, right: -5, centerY: 1, height: 2 })],
  },
]);

/** Goods with their price, and the time until they come back once they are sold out; the whole row is pressed. */
export function goodsRow(): LayoutNode {
  return prefab({ width: 702, height: 148 }, [
    image('', ui.row, { name: 'bg', ...fill }),
    box('', { name: 'normal', ...fill }, [
      image('', '', { name: 'rare', left: 20, top: 20, width: 108, height: 108 }),
      image('', '', { name: 'icon', left: 24, top: 24, width: 100, height: 100 }),
      starRow({ left: 34, top: 98 }),
      heading('', '', { name: 'title', left: 150, top: 34 }),
      caption('', '', { name: 'limit', left: 150, top: 84, fontSize: 22 }),
      oldPrice,
      price,
    ]),
    box('', { name: 'reset', right: 24, top: 40, width: 232, height: 72, visible: false }, [
      image('', ui.pill, fill),
      hbox('', { name: 'wait', ...middle, gap: 4 }, [
        label('', '', { name: 'time', font: 'countdown', width: 108, height: 33, align: 'right' }),
        label('', '', { name: 'end', y: 3, fontSize: 20, color: color.gold }),
      ]),
    ]),
  ]);
}
