/*
 * Builds three permanent boosters from one list, which feeds both the item rows and the rows with
 * their effect. The points meant for reagents are turned into use limits, and all three rows share
 * that one table of limits.
 */
import type { Rows, Written } from '#src/Its/tables';
import { attack, defense, hp } from './kit/attributes';
import { points, worthIn } from './kit/growth';
import { type ItemPlan, items } from './kit/items';

/** What one use adds, in points. */
const dose = 20;
/**
 * Rank n reads the points of level 10 * n, so the last entry rests on level 120.
 */
const ranks = 12;

/**
 * The length divides the limits: 600 points would allow 600 / (3 * 20) = 10 uses each, and a
 * fourth reagent would lower that to 7.
 */
const reagents = [
  { id: 20901, raises: hp, name: '生命试剂', icon: 'reagent_life', des1: '一针，慢慢推。永久提升全队生命。' },
  {
    id: 20902,
    raises: attack,
    name: '攻击试剂',
    icon: 'reagent_attack',
    des1: '手会抖一下，正常。永久提升全队攻击。',
  },
  {
    id: 20903,
    raises: defense,
    name: '防御试剂',
    icon: 'reagent_defense',
    des1: '推完别洗冷水。永久提升全队防御。',
  },
];

/** Each rank allows so many more uses that all three together fill the way's share. */
const limits = Array.from({ length: ranks }, (_, i): [rank: number, uses: number] => [
  i + 1,
  Math.floor(points('reagents', 10 * (i + 1)) / (reagents.length * dose)),
]);

export default {
  cfg_item: items(
    Object.fromEntries(
      reagents.map(({ id, name, icon, des1 }): [number, ItemPlan] => [
        id,
        { name, type: 12, rare: 3, icon, des1, from: ['idle', 'mystery'] },
      ]),
    ),
  ),

  cfg_reagent: Object.fromEntries(
    reagents.map(({ id, raises }): [number, Written<'cfg_reagent'>] => [
      id,
      { up_limit: limits, attribute: [worthIn(raises, dose)] },
    ]),
  ),
} satisfies Rows;
