import { List, type Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { frames } from '../../kit/things';

type Thing = readonly [icon: string, rare: number];

const tier = (index: number, rank: string, things: readonly Thing[], more: object = {}) => ({
  icon: `uiRes/corps/tier_${index}.png`,
  rank,
  list: things.map(([icon, rare]) => ({ frame: frames[rare], icon: `uiRes/goods/${icon}.png` })),
  ...more,
});

const day = (count: number, isOpen = false) => ({
  title: `${count}日奖励`,
  bg: `uiRes/common2/ty_btn_paging${isOpen ? '' : '2'}.png`,
});

const crystal: Thing = ['crystal', 4];
const gene: Thing = ['gene', 5];
const alloy: Thing = ['alloy', 2];
const sample: Thing = ['sample', 3];
const card: Thing = ['exp_card', 3];

export default async function page(): Promise<Node> {
  const view = await inFrame(
    'Scenes/Corps/CorpsView.scene',
    '征战排行',
    [['战队排行', 'main-view/corps', true]],
    {
      my_rank: '超过79.37%',
      tab: [day(2), day(4, true), day(7)],
      list: [
        tier(1, '第一名', [['diamond', 5], gene, crystal, alloy, sample], {
          name: { text: '白塔', visible: true },
        }),
        tier(2, '超过90%', [gene, crystal, alloy, sample, card]),
        tier(3, '超过75%', [crystal, alloy, sample, card], { mine: true }),
        tier(4, '超过50%', [alloy, sample, card]),
        tier(5, '全体参战', [alloy, sample]),
      ],
      account: '4日结算',
      time: '剩余时间：31:12:05',
    },
  );
  const tiers = view.findDeep('list');
  for (const [i, cell] of (tiers instanceof List ? tiers.cells : []).entries()) {
    const awards = cell.findDeep('list');
    if (awards instanceof List) awards.width = awards.length * 66 - 6;
    const rank = cell.findDeep('rank');
    if (rank && i === 0) rank.x = 212;
  }
  return view;
}
