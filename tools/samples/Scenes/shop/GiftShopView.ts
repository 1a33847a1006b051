import { Button, List, type Node, set } from '#engine';
import { inFrame } from '../../kit/frame';
import { frames } from '../../kit/things';

const diamond = 'uiRes/common2/icon_diamond.png';
const green = (text: string | number) => `<span style="color:#2CE402">${text}</span>`;

type Thing = readonly [icon: string, rare: number, count: number];

const goods = (things: readonly Thing[]) =>
  things.map(([icon, rare, count]) => ({
    frame: frames[rare],
    icon: `uiRes/goods/${icon}.png`,
    num: `x${count}`,
  }));

const pearls = (bought: number, of: number) =>
  Array.from({ length: of }, (_, i) => ({ dot: i < bought ? 'uiRes/common2/ty_hslid_round_02.png' : '' }));

const pack = (
  name: string,
  icon: string,
  title: string,
  [bought, of]: readonly [number, number],
  things: readonly Thing[],
) => ({
  icon: `uiRes/goods/${icon}.png`,
  name_bg: { name },
  title,
  dropList: goods(things),
  box_buy: { list_dot: pearls(bought, of), lab_buy: `再购买${green(of - bought)}次可领取大礼` },
});

const price = (old: number, now: number, dot = false) => ({
  oldprice: { hbox: { icon: diamond, price: String(old) } },
  btnprice: { hbox: { icon: diamond, price: String(now) }, dot },
});

export default async function sample(): Promise<Node> {
  const view = await inFrame(
    'Scenes/shop/GiftShopView.scene',
    '每日礼包',
    [
      ['礼包商店', 'libao', true],
      ['道具商店', 'daoju'],
      ['基因商店', 'jiyin'],
    ],
    {
      restTime: '礼包每天5点补货',
      says: '今天到了三箱，\n卖完不补。',
      giftList: [
        {
          ...pack(
            '加餐箱',
            'supply_box',
            '都拿了？这个也带上',
            [3, 3],
            [
              ['crystal', 4, 10],
              ['exp_card', 3, 1],
            ],
          ),
          box_buy: { list_dot: pearls(3, 3), lab_buy: '可领取超值大礼' },
          oldprice: false,
          btnprice: {
            skin: 'uiRes/common2/ty_btn_yellow_small.png',
            label: '免费领取',
            hbox: false,
            dot: true,
          },
        },
        {
          ...pack(
            '合金箱',
            'patrol_box',
            '刚到的合金，多装了一半',
            [1, 3],
            [
              ['alloy', 2, 120],
              ['gears', 2, 40],
              ['gold', 2, 5],
            ],
          ),
          ...price(30, 20),
        },
        {
          ...pack(
            '白芷的箱子',
            'elite_box',
            '她试过了，只掉了点头发',
            [0, 4],
            [
              ['sample', 3, 30],
              ['serum', 3, 5],
              ['gene', 4, 1],
            ],
          ),
          ...price(60, 40),
        },
        {
          ...pack(
            '夜班箱',
            'refit_box_1',
            '汤还热着，早点回来',
            [2, 2],
            [
              ['rations', 1, 10],
              ['bandage', 1, 10],
            ],
          ),
          box_buy: { list_dot: pearls(2, 2), lab_buy: '今日已售罄' },
          grey: true,
          oldprice: false,
          btnprice: false,
          img_mask: true,
          soldOut: true,
        },
      ],
    },
  );
  const gifts = view.findDeep('giftList');
  const claim = gifts instanceof List ? gifts.cells[0]?.findDeep('btnprice') : null;
  if (claim instanceof Button) set(claim.labelStyle, { color: '#3a1d02' });
  return view;
}
