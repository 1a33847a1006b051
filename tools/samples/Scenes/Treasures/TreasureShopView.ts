import { List, type Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { frames } from '../../kit/things';

const diamond = 'uiRes/common2/icon_diamond.png';
const gold = 'uiRes/common2/coin.png';

const ware = (
  title: string,
  icon: string,
  rare: number,
  [left, of]: readonly [number, number],
  [coin, price]: readonly [string, number],
) => ({
  normal: {
    rare: frames[rare],
    icon: `uiRes/goods/${icon}.png`,
    title,
    limit: `限购(${left}/${of})`,
    curprice: { icon: coin, price: String(price) },
  },
  reset: left === 0,
});

export default async function sample(): Promise<Node> {
  const view = await inFrame(
    'Scenes/Treasures/TreasureShopView.scene',
    '流浪商人',
    [
      ['猎荒战役', 'main-view/act_hunt'],
      ['探索物资', 'main-view/icon_sys_cangku', true],
      ['流浪商人', 'main-view/mystery_shop'],
    ],
    {
      says: '券是矿工的，\n车也是，都没来取。',
      geneList: [
        ware('探索券', 'ticket', 4, [3, 5], [diamond, 40]),
        ware('矿工头盔', 'helmet', 4, [1, 1], [diamond, 320]),
        ware('稀有晶核', 'crystal', 4, [4, 10], [diamond, 8]),
        ware('钻头', 'drill', 3, [0, 2], [gold, 86000]),
        ware('强化合金', 'alloy', 2, [20, 20], [gold, 900]),
        ware('火力晶片', 'gem_fire', 3, [2, 3], [diamond, 60]),
        ware('手雷', 'grenade', 2, [9, 10], [gold, 12000]),
        ware('罐头', 'rations', 1, [30, 30], [gold, 400]),
        ware('磁带', 'tape', 3, [1, 1], [diamond, 90]),
      ],
      time: '04天07时21分33秒',
    },
    { open: 2 },
  );
  const goods = view.findDeep('geneList');
  const sold = goods instanceof List ? goods.cells[3]?.getChildByName('normal') : null;
  if (sold) sold.grey = true;
  return view;
}
