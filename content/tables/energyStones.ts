import type { Rows, Written } from '#src/Its/tables';
import { attack, defense, hp } from './kit/attributes';
import { elements, qualities, stoneItem, stoneParts } from './kit/energyStones';
import { drills, shards } from './kit/goods';
import { opensAt, points, worth, worthIn } from './kit/growth';
import { type ItemPlan, items } from './kit/items';
import { ladder } from './kit/ladder';
import { list } from './kit/list';

const holes = 10;

/** What strengthening, the stones and their sets give of the way's worth. */
const [byLevels, byStones, bySets] = [0.5, 0.3, 0.2];

/** What differs by quality: the hero level at which a squad is full of such stones, their limit and remains, their wave. */
const ranks = {
  3: { level: 60, limit: 20, remains: 5, wave: '长波' },
  4: { level: 85, limit: 30, remains: 12, wave: '中波' },
  5: { level: 110, limit: 40, remains: 30, wave: '短波' },
} as const;

const natures = [
  { name: '火焰', raises: attack, set: '共振' },
  { name: '寒冰', raises: defense, set: '屏障' },
  { name: '融合', raises: hp, set: '回路' },
] as const;

/** Stones of a set that make a tier, and the share of the set's worth that it gives in all. */
const tiers = list([2, 0.15], [4, 0.35], [7, 0.65], [10, 1]);

const setId = (element: number, rare: number) => 10 * element + rare;

/** Every element in every quality. */
const kinds = natures.flatMap((nature, i) =>
  qualities.map((rare) => ({ ...nature, ...ranks[rare], element: i + 1, picture: elements[i], rare })),
);

const stones = kinds.flatMap((kind) =>
  stoneParts.map(([name, icon, part, says], i) => ({
    ...kind,
    id: stoneItem(i + 1, kind.element, kind.rare),
    subclass: i + 1,
    part,
    says,
    name: kind.name + name,
    icon: `${kind.picture}_${icon}`,
  })),
);

/** What the tiers of a set give, the first ones less. */
const gainsOf = (level: number) =>
  tiers.map(([, share = 0]) => worth(share * bySets * points('stones', level)));

/** Stones that heroes wear, in holes that grow. */
export default {
  cfg_item: items(
    Object.fromEntries(
      stones.map(({ id, name, icon, rare, says }): [number, ItemPlan] => [
        id,
        { name, icon, type: 9, rare, des1: says, open_ui: 392011, from: ['jungle', 'neutral'] },
      ]),
    ),
    'uiRes/energyStone',
  ),

  cfg_energystone: Object.fromEntries(
    stones.map((stone): [number, Written<'cfg_energystone'>] => {
      const { id, part, subclass, rare, element, raises, level, limit, remains } = stone;
      return [
        id,
        {
          part,
          subclass,
          rare,
          type: element,
          lv_limit: limit,
          resolve_item: [[shards, remains]],
          conbination_property: setId(element, rare),
          energystone_attribute: [worthIn(raises, (byStones * points('stones', level)) / holes)],
        },
      ];
    }),
  ),

  cfg_energystoneConbination: Object.fromEntries(
    kinds.map(({ element, rare, wave, set, level }): [number, Written<'cfg_energystoneConbination'>] => {
      const [attribute_1 = [], attribute_2, attribute_3, attribute_4] = gainsOf(level);
      const [num_1 = 0, num_2, num_3, num_4] = tiers.map(([needed]) => needed);
      return [
        setId(element, rare),
        {
          type: element,
          rare,
          name: wave + set,
          energystone_id: stoneParts.map((_, i) => stoneItem(i + 1, element, rare)),
          ...{ num_1, attribute_1, num_2, attribute_2, num_3, attribute_3, num_4, attribute_4 },
        },
      ];
    }),
  ),

  /** One attribute: with three, half of the steps would raise only one of them. */
  cfg_energystoneStrengthen: ladder(
    'stones',
    {
      id: 1,
      from: opensAt('stones'),
      every: 2,
      steps: ranks[5].limit - 1,
      parts: holes,
      pieces: 5 * holes,
      pays: shards,
    },
    ({ points, price }) => ({ cost: [[shards, price]], attribute: [worthIn(hp, byLevels * points)] }),
  ),

  cfg_energystoneUnlock: Object.fromEntries(
    Array.from({ length: holes - 1 }, (_, i) => [i, { unlock_cost: [[drills, Math.ceil((i + 1) / 3)]] }]),
  ),
} satisfies Rows;
