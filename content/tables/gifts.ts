import type { Rows, Written } from '#src/Its/tables';
import {
  alloy,
  crystals,
  diamonds,
  experienceCard,
  fuel,
  gears,
  manuals,
  patrolBox,
  pheromone,
  samples,
  shards,
  wages,
} from './kit/goods';
import { items } from './kit/items';
import { list } from './kit/list';
import { pack } from './kit/offers';

type Things = [item: number, count: number][];

/** A box on the counter: its name, its picture, and what is told of it. */
type Box = readonly [name: string, icon: string, explain: string];

/** Two boxes that are bought one after the other, and what comes on top. */
interface Chain {
  readonly boxes: readonly [small: Box, large: Box];
  /** What lies in a box that is worth so many diamonds. */
  readonly holds: (worth: number) => Things;
  readonly extra: readonly [item: number, explain: string];
}

const both =
  (...materials: readonly [number, number]) =>
  (worth: number): Things =>
    materials.map((material) => pack(material, worth / 2));

/** Four of the first pay for two hours. */
const nightShift = (worth: number): Things =>
  worth > 30 ? list([wages, 4], [experienceCard, 1]) : [[wages, 4]];

const chains: readonly Chain[] = [
  {
    boxes: [
      ['合金箱', 'patrol_box', '刚到的合金，多装了一半'],
      ['合金大箱', 'supply_box', '搬得动就都拿走'],
    ],
    holds: both(alloy, crystals),
    extra: [crystals, '都拿了？这个也带上'],
  },
  {
    boxes: [
      ['白芷的箱子', 'elite_box', '她试过了，只掉了点头发'],
      ['白芷的大箱', 'elite_box', '大的这箱贴着「勿舔」'],
    ],
    holds: both(samples, pheromone),
    extra: [pheromone, '她说谢谢，写在便签上'],
  },
  {
    boxes: [
      ['夜班箱', 'supply_box', '汤还热着，早点回来'],
      ['夜班大箱', 'patrol_box', '替你留了一盏灯'],
    ],
    holds: nightShift,
    extra: [alloy, '天亮了，这个拿着'],
  },
  {
    boxes: [
      ['石磊的教案', 'supply_box', '他写字用力，纸都穿了'],
      ['全套教案', 'elite_box', '看完要考试'],
    ],
    holds: both(manuals, samples),
    extra: [manuals, '考过了，再奖几本'],
  },
  {
    boxes: [
      ['老铁的零件', 'refit_box_1', '擦过油，别穿白衣服'],
      ['老铁的铁柜', 'refit_box_3', '柜子不卖，里面的拿走'],
    ],
    holds: both(gears, alloy),
    extra: [gears, '他又多塞了一把'],
  },
  {
    boxes: [
      ['油桶箱', 'refit_box_2', '别在旁边点烟'],
      ['油桶大箱', 'refit_box_3', '两个人抬，轻点放'],
    ],
    holds: both(fuel, shards),
    extra: [shards, '桶底粘着的，归你'],
  },
];

/** What a box is worth, and what it costs: half as much again lies in it. */
const sizes = [
  { worth: 30, cost: 20, rare: 3 },
  { worth: 60, cost: 40, rare: 4 },
] as const;
const extraWorth = 10;

const boxes = chains.flatMap(({ boxes, holds }, chain) =>
  boxes.map(([name, icon, explain], i) => {
    const size = sizes[i] ?? sizes[0];
    const id = 30020 + 2 * chain + i;
    return { id, drop: id - 29000, chain, name, icon, explain, holds: holds(size.worth), ...size };
  }),
);

/** The boxes of a chain, then its extra gift. */
const chainOf = (
  { extra: [item, explain] }: Chain,
  chain: number,
): Omit<Written<'cfg_marketGift'>, 'grid_num'>[] => [
  ...boxes
    .filter((box) => box.chain === chain)
    .map(({ id, explain, worth, cost }) => ({
      shop_grid: chain + 1,
      explain,
      item: [[id, 1]] satisfies Things,
      price: [[diamonds, worth]] satisfies Things,
      discount: [[diamonds, cost]] satisfies Things,
      daily_purchase: 1,
    })),
  {
    shop_grid: chain + 1,
    type_id: 1,
    explain,
    item: [pack(item, extraWorth)],
    discount: [[diamonds, 0]],
    daily_purchase: 1,
  },
];

/** The first chain begins with what the day gives to everybody. */
const present: Omit<Written<'cfg_marketGift'>, 'grid_num'> = {
  shop_grid: 1,
  explain: '今天的一份，不用钱',
  item: [[patrolBox, 1]],
  discount: [[diamonds, 0]],
  daily_purchase: 1,
};

/** The gifts on the counter of the shop. */
export default {
  cfg_item: items(
    Object.fromEntries(
      boxes.map(({ id, name, icon, rare, explain, drop }) => [
        id,
        {
          name,
          type: 1,
          rare,
          icon,
          des1: `打开后获得：#${explain}。`,
          dropid: drop,
          use_id: 1,
          use_tips: 1,
          from: ['shop'],
        },
      ]),
    ),
  ),

  cfg_drop: Object.fromEntries(boxes.map(({ drop, holds }) => [drop, { show_item: holds }])),

  cfg_marketGift: Object.fromEntries(
    chains
      .flatMap((chain, i) =>
        [...(i === 0 ? [present] : []), ...chainOf(chain, i)].map((gift, place) => ({
          ...gift,
          grid_num: place + 1,
        })),
      )
      .map((gift, i) => [i + 1, gift]),
  ),
} satisfies Rows;
