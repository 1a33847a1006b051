import type { Rows, Written } from '#src/Its/tables';
import {
  alloy,
  crystals,
  diamonds,
  drills,
  droneKits,
  eliteBox,
  experienceCard,
  fuel,
  gears,
  gold,
  huntTicket,
  largeRefitBoxes,
  manuals,
  masterTape,
  pheromone,
  reagents,
  refitBoxes,
  refitParts,
  resetBook,
  rods,
  samples,
  serum,
  shards,
  strongPheromone,
  talentGems,
  trainingTicket,
  wages,
} from './kit/goods';
import { coins } from './kit/growth';
import { pack } from './kit/offers';

type Prize = readonly [item: number, count: number];

interface Layer {
  /** Of which the player hides one himself … */
  readonly grand: readonly Prize[];
  /** … and three of these; none of them lies among the others. */
  readonly top: readonly Prize[];
  /** As many as the other hatches of the board, by how often each lies there. */
  readonly others: readonly (readonly [times: number, prize: Prize])[];
}

const [swift, shrike, heron] = droneKits;
const [fire, , guard] = talentGems;
const [healing, strength, protection] = reagents;

/** The upper layer: worth 200 diamonds, 60, and 15. */
const upper: Layer = {
  grand: [[shrike, 1], pack(guard, 200), [strongPheromone, 60]],
  top: [
    [eliteBox, 2],
    [experienceCard, 2],
    [resetBook, 1],
    [trainingTicket, 3],
    [healing, 1],
  ],
  others: [
    [3, pack(alloy, 15)],
    [3, pack(samples, 15)],
    [2, pack(pheromone, 15)],
    [2, pack(manuals, 15)],
    [2, pack(fuel, 15)],
    [2, pack(serum, 15)],
    [2, pack(crystals, 15)],
    [2, pack(gears, 15)],
    [2, [diamonds, 15]],
  ],
};

/** The lower one: worth 300 diamonds, 120, and 20. */
const lower: Layer = {
  grand: [
    [heron, 1],
    [masterTape, 50],
    [largeRefitBoxes, 8],
  ],
  top: [pack(fire, 120), pack(strength, 120), pack(protection, 120), [eliteBox, 4], [experienceCard, 4]],
  others: [
    [3, pack(gears, 20)],
    [3, pack(crystals, 20)],
    [3, pack(shards, 20)],
    [2, pack(drills, 20)],
    [2, pack(rods, 20)],
    [2, pack(refitBoxes, 20)],
    [2, pack(refitParts, 20)],
    [3, [diamonds, 20]],
  ],
};

const rowsOf = ({ grand, top, others }: Layer, lv: number): Written<'cfg_treasurefever'>[] => {
  const row =
    (type: number) =>
    ([item, count]: Prize): Written<'cfg_treasurefever'> => ({ lv, type, reward: [item, count] });
  const rest = others.flatMap(([times, prize]) => Array.from({ length: times }, () => prize));
  return [...grand.map(row(1)), ...top.map(row(2)), ...rest.map(row(3))];
};

const ware = (goods_id: number, frequency: number, price: [number, number]) => ({
  goods_id,
  frequency,
  price,
});

/** What lies on the prize board, and what the trader sells who has followed the hunt. */
export default {
  cfg_treasurefever: Object.fromEntries(
    [upper, lower].flatMap((layer, i) =>
      rowsOf(layer, i + 1).map((row, n) => [100 * (i + 1) + n + 1, row] as const),
    ),
  ),

  /** A third cheaper than elsewhere, but few of each. */
  cfg_treasureshop: {
    1: ware(huntTicket, 5, [diamonds, 40]),
    2: ware(fire, 1, [diamonds, 80]),
    3: ware(swift, 1, [diamonds, 200]),
    4: ware(eliteBox, 3, [diamonds, 20]),
    5: ware(largeRefitBoxes, 3, [diamonds, 27]),
    6: ware(trainingTicket, 2, [diamonds, 14]),
    7: ware(masterTape, 10, [diamonds, 4]),
    8: ware(drills, 10, [gold, coins(25, 60)]),
    9: ware(wages, 8, [diamonds, 5]),
  },
} satisfies Rows;
