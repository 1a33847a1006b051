import { bubble } from '../../../art/chat';
import {
  box,
  caption,
  color,
  fill,
  grid,
  heading,
  image,
  label,
  number,
  page,
  prefab,
  supplyCounter,
  ui,
} from '../../kit';

/** What comes along for nothing. */
const free = box('', { width: 56, height: 56 }, [
  image('', ui.emptyCell, fill),
  image('', '', { name: 'icon', left: 4, top: 4, width: 48, height: 48 }),
  number('', '', { name: 'price', right: 4, bottom: 1, fontSize: 21 }),
]);

const offer = prefab({ width: 345, height: 234 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', '', { name: 'icon', left: 8, top: 12, width: 210, height: 150 }),
  image('', 'uiRes/common2/icon_diamond.png', { left: 218, top: 16, width: 36, height: 36 }),
  heading('', '', { name: 'price', left: 256, top: 18, fontSize: 25, color: color.energy }),
  caption('', '赠送', { left: 226, top: 74, fontSize: 20 }),
  grid('', free, { name: 'list_free', left: 226, top: 100, width: 112, height: 56, repeatY: 1, gapX: 0 }),
  image('', ui.price, { left: 10, right: 10, bottom: 10, height: 56 }),
  label('', '', { name: 'title', centerX: 0, bottom: 22, fontSize: 25, bold: true, color: color.value }),
]);

/** Diamonds for money, from a handful to a store room full of them. */
export default page([
  box('UImask', fill),
  supplyCounter([
    image('', 'uiRes/shop/diamond_pile.png', { right: 12, top: 92, touchable: false }),
    image('', bubble, { x: 452, y: 18, width: 212, height: 84, scaleX: -1, touchable: false }),
    label('says', '', {
      left: 268,
      top: 32,
      width: 170,
      fontSize: 22,
      leading: 5,
      wordWrap: true,
      color: color.text,
    }),
    caption('', '测试服，不会扣款', { right: 24, top: 328, fontSize: 22 }),
  ]),
  box('main_box', { left: 24, right: 24, top: 478, bottom: 120, hit: 'through' }, [
    grid('list_grade', offer, { ...fill, repeatX: 2, gapX: 12, gapY: 12, scroll: 'vertical' }),
  ]),
]);
