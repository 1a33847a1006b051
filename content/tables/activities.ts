import type { Rows, Written } from '#src/Its/tables';
import {
  alloy,
  crystals,
  diamonds,
  drills,
  eliteBox,
  experienceCard,
  fuel,
  gears,
  manuals,
  orderSlip,
  patrolBox,
  pheromone,
  refitParts,
  samples,
  serum,
} from './kit/goods';
import { list } from './kit/list';
import { pack } from './kit/offers';
import { weekCard } from './kit/supplyCards';
import { doubledFor, signInDays } from './kit/vip';

/** Diamonds that a signed day is worth. */
const aDayGives = 20;

/** What the days give in turn. */
const gifts = [alloy, samples, diamonds, pheromone, manuals];

/** Days of a week that bring an order slip. */
const slipDays = [4, 0];

const totals: { readonly [day: number]: [item: number, count: number] } = {
  3: [patrolBox, 1],
  7: [eliteBox, 1],
  14: [experienceCard, 1],
  21: [eliteBox, 2],
  30: [diamonds, 100],
};

const signIn = (day: number): Written<'cfg_signIn'> => {
  const gift = gifts[(day - 1) % gifts.length] ?? diamonds;
  const award: [number, number] = gift === diamonds ? [diamonds, aDayGives] : pack(gift, aDayGives);
  const grade = doubledFor(day);
  return {
    award: day === signInDays ? [weekCard, 1] : slipDays.includes(day % 7) ? [orderSlip, 1] : award,
    vip_award: grade ? [grade, 2] : undefined,
    add_award: totals[day],
    state: `第${day}天`,
  };
};

/** So many heroes at a level bring 100 diamonds' worth: two materials, and diamonds. */
const levelAward = (
  heroes: number,
  level: number,
  ...materials: readonly [number, number]
): Written<'cfg_levelAward'> => ({
  level: [heroes, level],
  quota: 1,
  awards: list(...materials.map((material) => pack(material, 30)), [diamonds, 40]),
});

export default {
  cfg_signIn: Object.fromEntries(Array.from({ length: signInDays }, (_, i) => [i + 1, signIn(i + 1)])),

  cfg_activity: { 1: { type: 1, cost: [diamonds, 20] } },

  cfg_levelAward: {
    1: levelAward(1, 30, alloy, samples),
    2: levelAward(1, 40, gears, serum),
    3: levelAward(1, 50, crystals, drills),
    4: levelAward(3, 60, fuel, refitParts),
    5: levelAward(3, 70, crystals, serum),
  },
} satisfies Rows;
