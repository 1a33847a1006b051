import { List, type Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { frames } from '../../kit/things';

const money = {
  diamond: 'uiRes/common2/icon_diamond.png',
  gold: 'uiRes/common2/coin.png',
};

const ware = (
  name: string,
  icon: string,
  rare: number,
  price: readonly [kind: keyof typeof money, amount: number],
  more: object = {},
) => ({
  ware_name: name,
  bgSkin: frames[rare],
  skin: `uiRes/goods/${icon}.png`,
  goldicon: money[price[0]],
  ItemPrice: String(price[1]),
  ...more,
});

export default async function sample(): Promise<Node> {
  const view = await inFrame(
    'Scenes/shop/MallView.scene',
    '黑市',
    [
      ['黑市', 'heishi'],
      ['黑市二区', 'heishi'],
      ['竞技商店', 'common-tabs-icon/icon_sys_jingjichang'],
      ['兵团商店', 'common-tabs-icon/icon_sys_zuduizuozhan'],
    ],
    {
      says: '晶核是坑底捡的，\n它自己滚上来的。',
      list_goods: [
        ware('稀有晶核*12', 'crystal', 4, ['diamond', 90], { ifRare: true }),
        ware('强化合金*120', 'alloy', 2, ['gold', 48000]),
        ware('能量碎片*40', 'shard', 3, ['gold', 62000]),
        ware('沙行者钥匙*1', 'buggy_key', 5, ['diamond', 680], { ifRare: true }),
        ware('样本*60', 'sample', 3, ['gold', 36000], { ifSoldOut: true }),
        ware('生命试剂*3', 'reagent_life', 3, ['diamond', 45]),
        ware('母带*1', 'master_tape', 4, ['diamond', 120]),
        ware('齿轮组*80', 'gears', 2, ['gold', 28000]),
        ware('藏宝图*2', 'map', 3, ['diamond', 30]),
      ],
      cost_box: { frame: frames[3], icon: 'uiRes/goods/manual.png' },
      cost_num: { text: '2/1', color: '#62e643' },
    },
  );
  const goods = view.findDeep('list_goods');
  const sold = goods instanceof List ? goods.cells[4] : null;
  for (const part of sold?.children ?? []) part.grey = part.name !== 'ifSoldOut';
  return view;
}
