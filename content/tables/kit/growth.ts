import { attack, defense, hp } from './attributes';
import {
  alloy,
  contribution,
  crystals,
  drills,
  droneKits,
  fuel,
  gears,
  manuals,
  pheromone,
  reagents,
  refitBoxes,
  refitParts,
  rods,
  samples,
  serum,
  shards,
  talentGems,
  tapes,
} from './goods';
import { highestLevel } from './promotion';

/** Strength by level alone, as a factor, and in all, in points. */
export const byLevel = (level: number) => 1 + 0.07 * (level - 1);
export const strength = (level: number) => 2900 * byLevel(level) ** 2;
/** The day on which a keen player reaches the level. */
export const days = (level: number) => 30 * (level / 100) ** 3;
/** The level that he has on a day. */
export const levelOn = (day: number) => Math.min(highestLevel, 100 * Math.cbrt(day / 30));

/** Ways to grow: the hero level that opens each, and its full share of the strength in percent. */
export const ways = {
  rank: [1, 3],
  strengthen: [4, 10],
  melting: [6, 2.5],
  genes: [11, 11],
  titles: [15, 1],
  talents: [17, 5],
  tactics: [24, 3],
  reagents: [26, 2],
  tech: [28, 2],
  mounts: [33, 3],
  blood: [36, 3],
  suits: [41, 5],
  stones: [44, 4],
  mecha: [49, 3],
  drones: [53, 2.5],
  refit: [57, 2.5],
  elite: [65, 2.5],
  souls: [78, 2.5],
} as const satisfies { readonly [way: string]: readonly [opens: number, share: number] };
export type Way = keyof typeof ways;

/** The hero level that opens a way: whatever comes with it asks here. */
export const opensAt = (way: Way): number => ways[way][0];

/** A third of the share comes with the opening, all of it 20 levels later. */
const share = ([open, full]: readonly [number, number], level: number) =>
  (full / 100) * Math.min(1, Math.max(0, (level - open + 10) / 30));

/** What a way gives one hero at a level. */
export const points = (way: Way, level: number) =>
  level < opensAt(way) ? 0 : strength(level) * share(ways[way], level);
/** What he wears fills the rest. */
export const gear = (level: number) =>
  strength(level) * (1 - Object.values(ways).reduce((sum, way) => sum + share(way, level), 0)) -
  2900 * byLevel(level);

/** Price of the step between two levels, when a keen day brings `aDay` for so many equal pieces. */
export const cost = (aDay: number, from: number, to: number, pieces = 1) =>
  Math.max(1, Math.round((aDay * (days(to) - days(from))) / pieces));
/** What a keen day brings of each material. */
export const aDay: { readonly [item: number]: number } = {
  [contribution]: 2000,
  [alloy]: 2400,
  [gears]: 200,
  [crystals]: 100,
  [samples]: 2100,
  [manuals]: 40,
  ...Object.fromEntries(talentGems.map((gem) => [gem, 1])),
  ...Object.fromEntries(reagents.map((reagent) => [reagent, 2])),
  [pheromone]: 350,
  [serum]: 120,
  [drills]: 18,
  [shards]: 800,
  [rods]: 50,
  [tapes]: 200,
  [fuel]: 60,
  [refitParts]: 1200,
  [refitBoxes]: 60,
  ...Object.fromEntries(droneKits.map((kit) => [kit, 0.4])),
};

/** Levels of gear; the n-th one drops in the n-th chapter. */
export const tiers = 13;
/** Hero level from which a tier can be worn. */
export const tierLevel = (tier: number) => 8 * tier - 7;
/** The best tier of gear that a hero of the level can wear. */
export const tierOf = (level: number) => Math.min(tiers, Math.max(1, Math.floor((level + 7) / 8)));
/** Item of a piece of gear: quality 1 to 6, position 2 to 12. */
export const gearItem = (tier: number, rare: number, position: number) =>
  400000 + 1000 * tier + 100 * rare + position;

/** Idle experience of one minute at a level; gold is half of it. */
export const minute = (level: number) => 100 + 25 * level;
export const coins = (minutes: number, level: number) => Math.round((minutes * minute(level)) / 2);

/** Points as attributes, in the mix that fights are balanced for. */
export const worth = (points: number): [number, number][] => [
  [hp, Math.round((points * 12) / 29)],
  [attack, Math.round((points * 1.2) / 29)],
  [defense, Math.round((points * 0.5) / 29)],
];
/** The same in one attribute alone. */
export const worthIn = (attribute: number, points: number): [number, number] => [
  attribute,
  Math.round(attribute === hp ? points : points / 10),
];
