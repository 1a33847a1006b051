import type { Written } from '#src/Its/tables';
import { firstMecha, mecha, type Part } from './gearParts';
import {
  alloy,
  crystals,
  drills,
  fuel,
  gears,
  gold,
  largeRefitBoxes,
  manuals,
  mediumRefitBoxes,
  pheromone,
  refitBoxes,
  rods,
  samples,
  serum,
  shards,
  tapes,
} from './goods';
import { coins, gearItem, tierLevel } from './growth';
import { pack } from './offers';

export type Recipe = Written<'cfg_compound'>;

/** In which qualities a piece can be made. */
export const qualitiesOf = ({ position }: Part): readonly number[] =>
  position === mecha ? [1, 2, 3, 4, 5, 6] : [4, 5, 6];

/** What a piece is worth at the workbench: more gold with quality and tier. */
const work = (tier: number, rare: number): Recipe['cost'] => [gold, coins(20 * rare, tierLevel(tier))];

/** Three alike make a piece of the next quality. */
export function ofThree(tier: number, rare: number, { position }: Part): Recipe {
  const worse = [gearItem(tier, rare - 1, position)];
  return {
    item_id: gearItem(tier, rare, position),
    equipments: [worse, worse, worse],
    cost: work(tier, rare),
    probability: 10000,
  };
}

/** Chances of jewellery by quality, in 1/10000; the best wants crystals too. */
const chances: { readonly [rare: number]: number } = { 4: 10000, 5: 8000, 6: 6000 };
const core: { readonly [rare: number]: number } = { 5: 5, 6: 20 };

/** Three alike, under the lens. */
export function jewel(tier: number, rare: number, part: Part): Recipe {
  const stones = core[rare];
  return {
    ...ofThree(tier, rare, part),
    ...(stones && { props: [[crystals, stones]] }),
    probability: chances[rare],
    show_prob: 1,
  };
}

/** Diamonds' worth of alloy that a weapon takes, by quality. */
const metal: { readonly [rare: number]: number } = { 1: 3, 4: 12, 5: 36, 6: 120 };

/** A weapon is made of the one before it, worn or not; the plainest of alloy alone. */
export function weapon(tier: number, rare: number, { position }: Part): Recipe {
  return {
    item_id: gearItem(tier, rare, position),
    ...(rare > 1 ? { equipments: [[gearItem(tier, rare - 1, position)]], choose_wear: 1 } : { max: 1 }),
    props: [pack(alloy, metal[rare] ?? 0)],
    cost: work(tier, rare),
    probability: 10000,
    show_prob: 1,
  };
}

/** Armour grows out of what a hero wears: a quality better, or the same of the next tier. */
export function armour(tier: number, rare: number): Recipe {
  const before = [
    ...(rare > 1 ? [gearItem(tier, rare - 1, mecha)] : []),
    ...(tier > firstMecha ? [gearItem(tier - 1, rare, mecha)] : []),
  ];
  return {
    item_id: gearItem(tier, rare, mecha),
    // the first ones are one for each hero
    ...(before.length > 0 ? { equipments: [before], choose_wear: 1 } : { max: 5 }),
    props: [pack(alloy, 2 * rare + 4)],
    cost: work(tier, rare),
    probability: 10000,
    show_appearance: 1,
  };
}

/** Small boxes in a middle one, and middle ones in a large one. */
const joined = new Map([
  [mediumRefitBoxes, [refitBoxes, 5]],
  [largeRefitBoxes, [mediumRefitBoxes, 4]],
] as const);

/** What each material is made of: something that there is more of. */
const changed = new Map([
  [gears, alloy],
  [crystals, gears],
  [alloy, samples],
  [pheromone, samples],
  [manuals, alloy],
  [serum, pheromone],
  [fuel, alloy],
  [drills, shards],
  [rods, gears],
  [tapes, shards],
]);

/** Minutes of gold that a small thing costs to make. */
const moment: Recipe['cost'] = [gold, coins(1, 30)];

/** Another material, worth twice as much, goes for a new one; boxes are only packed anew. */
export const materials: readonly Recipe[] = [
  ...[...changed].map(([item_id, from]): Recipe => {
    const [, more] = pack(from, 2 * 120);
    const [, daily] = pack(item_id, 120);
    return { item_id, props: [[from, Math.ceil(more / daily)]], cost: moment, probability: 10000 };
  }),
  ...[...joined].map(
    ([item_id, [box, count]]): Recipe => ({
      item_id,
      props: [[box, count]],
      cost: moment,
      probability: 10000,
    }),
  ),
];

/** What the bag offers to make of a material. */
export const madeOf = (item: number): number | undefined =>
  materials.find(({ props }) => props?.[0]?.[0] === item)?.item_id;

/** Whether a material can be made of another one. */
export const isMade = (item: number): boolean => materials.some(({ item_id }) => item_id === item);

/** A mount's key, the dearer the later it comes. It starts one mount, once. */
export const key = (item_id: number, place: number): Recipe => ({
  item_id,
  props: [pack(alloy, 20 * place), pack(fuel, 12 * place)],
  cost: [gold, coins(120 * place, 33)],
  max: 1,
  probability: 10000,
  show_appearance: 1,
});
