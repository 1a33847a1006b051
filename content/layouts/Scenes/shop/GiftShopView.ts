import { bubble } from '../../../art/chat';
import {
  box,
  caption,
  color,
  fill,
  grid,
  hbox,
  heading,
  image,
  label,
  list,
  node,
  number,
  page,
  plainButton,
  prefab,
  redDot,
  richText,
  supplyCounter,
  ui,
} from '../../kit';

const centred = { centerY: 0 } as const;

const content = box('', { width: 68, height: 68 }, [
  image('', '', { name: 'frame', ...fill }),
  image('', '', { name: 'skin', left: 2, top: 2, width: 64, height: 64 }),
  number('', '', { name: 'num', right: 5, bottom: 3, fontSize: 21 }),
]);

const pearl = box('', { width: 24, height: 24 }, [
  image('', 'uiRes/common2/ui_pearl.png'),
  image('', '', { name: 'dot' }),
]);

const money = (name: string, size: number, amount: ReturnType<typeof label>) =>
  hbox('', { name, centerX: 0, ...centred, height: size, gap: 6 }, [
    image('', '', { name: 'icon', ...centred, width: size, height: size }),
    amount,
  ]);

const oldPrice = box('', { name: 'oldprice', right: 20, top: 14, width: 168, height: 30 }, [
  money('hbox', 28, {
    ...caption('', '', { name: 'price', ...centred }),
    children: [node('Shape', '', { color: color.caption, left: -5, right: -5, centerY: 1, height: 2 })],
  }),
]);

/** A chain of gifts: the one that is on offer, how many are still to buy, and what waits at its end. */
const gift = prefab({ width: 702, height: 190 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', ui.emptyCell, { left: 18, top: 16, width: 116, height: 116 }),
  image('', '', { name: 'icon', left: 24, top: 22, width: 104, height: 104 }),
  box('', { name: 'name_bg', left: 4, top: 138, width: 144, height: 30 }, [
    label('', '', { name: 'name', centerX: 0, ...centred, fontSize: 21, color: color.value }),
  ]),
  heading('', '', { name: 'title', left: 156, top: 16, fontSize: 26 }),
  grid('', content, {
    name: 'dropList',
    left: 156,
    top: 54,
    width: 340,
    height: 68,
    repeatY: 1,
    gapX: 8,
    scroll: 'horizontal',
  }),
  box('', { name: 'box_buy', left: 156, top: 130, width: 440, height: 44 }, [
    grid('', pearl, { name: 'list_dot', left: 236, top: 10, width: 200, height: 24, repeatY: 1, gapX: 6 }),
    richText('', '', {
      name: 'lab_buy',
      left: 0,
      top: 9,
      width: 300,
      style: { fontSize: 21, color: color.caption },
    }),
  ]),
  box('', { name: 'img_extra', right: 20, bottom: 0, width: 168, height: 72, hit: 'area' }, [
    image('', 'uiRes/shop/extra_gift.png', { centerX: 0, top: 4, width: 64, height: 64, touchable: false }),
  ]),
  oldPrice,
  plainButton('', '', { name: 'btnprice', right: 20, top: 44, width: 168, labelStyle: { fontSize: 28 } }, [
    money(
      'hbox',
      44,
      label('', '', { name: 'price', ...centred, fontSize: 28, bold: true, color: color.value }),
    ),
    redDot('', { name: 'dot' }),
  ]),
  node('Shape', '', {
    name: 'img_mask',
    color: color.ink,
    alpha: 0.55,
    left: 2,
    right: 2,
    top: 2,
    bottom: 2,
    visible: false,
  }),
  image('', 'uiRes/common2/ui_sold_out.png', { name: 'soldOut', right: 44, top: 46, visible: false }),
]);

/** What lies on the counter today. */
export default page([
  supplyCounter([
    image('advBaner', 'uiRes/shop/gift_board.png', { right: 24, top: -2, touchable: false }, [
      heading('', '超值礼包', { left: 36, top: 59, color: color.gold }),
      caption('', '天天优惠，限时购买', { right: 34, top: 64, fontSize: 22, color: color.text }),
    ]),
    image('', 'uiRes/shop/gift_pile.png', { right: 18, top: 162, width: 318, height: 134, touchable: false }),
    image('', bubble, { x: 420, y: 138, width: 192, height: 80, scaleX: -1, touchable: false }),
    label('says', '', {
      left: 252,
      top: 150,
      width: 156,
      fontSize: 21,
      leading: 4,
      wordWrap: true,
      color: color.text,
    }),
    caption('restTime', '', { right: 24, top: 328, fontSize: 22 }),
  ]),
  list('giftList', gift, { left: 24, top: 478, width: 702, bottom: 120, gapY: 12 }),
]);
