import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { frames, inRarity } from '../../kit/things';

const money = { diamond: 'uiRes/common2/icon_diamond.png', gold: 'uiRes/common2/coin.png' };

interface Offer {
  readonly limit?: string;
  readonly old?: number;
  readonly in?: keyof typeof money;
  /** Not enough money for it. */
  readonly dear?: true;
  readonly reset?: string;
}

const offer = (name: string, picture: string, rare: number, cost: number, how: Offer = {}) => {
  const icon = money[how.in ?? 'diamond'];
  return {
    normal: {
      grey: how.reset !== undefined,
      rare: frames[rare],
      icon: `uiRes/goods/${picture}.png`,
      title: inRarity(name, rare),
      limit: how.limit ?? '',
      oldprice: how.old ? { icon, price: String(how.old) } : false,
      curprice: how.reset
        ? false
        : { icon, price: { text: String(cost), color: how.dear ? '#ff6a5c' : '#ffffff' } },
    },
    reset: how.reset ? { visible: true, time: how.reset } : false,
  };
};

export default (): Promise<Node> =>
  inFrame(
    'Scenes/shop/PropShopView.scene',
    '道具商店',
    [
      ['礼包商店', 'libao', true],
      ['道具商店', 'daoju'],
      ['基因商店', 'jiyin'],
    ],
    {
      geneList: [
        offer('强化合金 ×50', 'alloy', 2, 30, { old: 50, limit: '每日限购 5 次（1/5）' }),
        offer('稀有晶核', 'crystal', 4, 80, { old: 120, limit: '每日限购 3 次（0/3）' }),
        offer('中立首领挑战券', 'ticket', 4, 60, { limit: '每周限购 10 次（4/10）' }),
        offer('精英补给箱', 'elite_box', 4, 14800, { dear: true, limit: '每周限购 2 次（0/2）' }),
        offer('经验效率卡', 'exp_card', 3, 120000, { in: 'gold', limit: '每日限购 1 次（0/1）' }),
        offer('天赋重置书', 'reset_book', 5, 300, {
          limit: '每周限购 1 次（1/1）',
          reset: '2天04:18:36后重置',
        }),
        offer('火力晶片', 'gem_fire', 3, 45),
        offer('基因样本 ×10', 'sample', 3, 90, { old: 100 }),
      ],
    },
    { open: 1 },
  );
