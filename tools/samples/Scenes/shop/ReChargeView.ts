import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';

const order = (
  name: string,
  yuan: number,
  picture: number,
  gifts: readonly (readonly [string, number])[],
) => ({
  title: `${name}·${yuan}元`,
  price: `X${yuan * 10}`,
  icon: `uiRes/shop/diamonds_${picture}.png`,
  list_free: gifts.map(([icon, count]) => ({
    icon: `uiRes/goods/${icon}.png`,
    price: count > 1 ? String(count) : '',
  })),
});

export default (): Promise<Node> =>
  inFrame(
    'Scenes/shop/ReChargeView.scene',
    '充值',
    [
      ['礼包商店', 'libao'],
      ['道具商店', 'daoju'],
      ['基因商店', 'jiyin'],
      ['充值', 'main-view/recharge'],
    ],
    {
      says: '签个字就行，\n这回不收钱。',
      list_grade: [
        order('一把钻石', 6, 1, [['pass_guard', 1]]),
        order('一袋钻石', 30, 2, [['pass_rifle', 1]]),
        order('一盒钻石', 60, 3, [
          ['alloy', 40],
          ['sample', 20],
        ]),
        order('一箱钻石', 120, 4, [
          ['alloy', 90],
          ['sample', 45],
        ]),
        order('一车钻石', 300, 5, [
          ['crystal', 20],
          ['gene', 1],
        ]),
        order('一仓钻石', 600, 6, [
          ['crystal', 45],
          ['gene', 2],
        ]),
      ],
    },
    { open: 3 },
  );
