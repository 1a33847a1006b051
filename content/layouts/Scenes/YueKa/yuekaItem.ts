import { box, caption, color, fill, image, label, node, placed, prefab } from '../../kit';

const reward = (index: number, left: number) =>
  placed(`item${index}`, 'Scenes/YueKa/rewardItem.scene', { left, top: 384, width: 104, height: 104 });

/** A card for parcels: what it brings at once, and what it brings each day. */
export default prefab({ width: 702, height: 512 }, [
  image('bg', '', fill),
  caption('', '购买奖励', { left: 34, top: 346, fontSize: 22 }),
  reward(0, 32),
  reward(1, 146),
  node('Shape', '', { color: color.edge, left: 276, top: 352, width: 2, height: 132 }),
  caption('show', '', { left: 306, top: 346, fontSize: 22 }),
  reward(2, 304),
  reward(3, 418),
  reward(4, 532),
  // no button: nobody buys a card here
  image(
    'btnBuy',
    'uiRes/yueka/price_tag.png',
    { left: 34, top: 240, width: 196, height: 64, grid: '18,18,18,40' },
    [label('price', '', { left: 44, right: 14, top: 16, align: 'center', bold: true, color: '#3a2a14' })],
  ),
  box('', { left: 246, top: 240, width: 200, height: 64 }, [
    label('time', '', {
      left: 0,
      centerY: 0,
      fontSize: 26,
      bold: true,
      color: color.gain,
      stroke: 4,
      strokeColor: color.ink,
    }),
    label('from', '', {
      left: 0,
      centerY: 0,
      fontSize: 24,
      bold: true,
      color: color.value,
      stroke: 4,
      strokeColor: color.ink,
    }),
  ]),
]);
