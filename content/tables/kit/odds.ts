import {
  alloy,
  crystals,
  droneKits,
  gears,
  manuals,
  pheromone,
  reagents,
  samples,
  serum,
  talentGems,
} from './goods';
import { pack } from './offers';

/** What can be won, and in how many of a hundred draws. */
export type Odds = readonly (readonly [prize: [item: number, count: number], percent: number])[];

const [, shrikeKit, heronKit] = droneKits;
const [, lifeGem, guardGem] = talentGems;
const [, attackReagent] = reagents;

/** What the wishing machine gives: the best of it, and all else. */
export const wishes = {
  best: [
    [pack(heronKit, 300), 0.7],
    [pack(shrikeKit, 300), 0.8],
    [pack(guardGem, 120), 1.5],
    [pack(lifeGem, 120), 1.5],
    [pack(crystals, 150), 1.5],
    [pack(attackReagent, 180), 1.5],
  ],
  others: [
    [pack(alloy, 20), 20],
    [pack(samples, 20), 20],
    [pack(pheromone, 20), 15],
    [pack(gears, 20), 15],
    [pack(serum, 20), 12.5],
    [pack(manuals, 20), 10],
  ],
} satisfies { readonly [kind: string]: Odds };

/** Chests of the appraisal by their looks: what shines brighter and shakes longer is worth more diamonds. */
export const chests = [
  { effect: 'yellow', shake: '1', percent: 5, worth: 40 },
  { effect: 'yellow', shake: '0', percent: 15, worth: 25 },
  { effect: 'white', shake: '1', percent: 30, worth: 12 },
  { effect: 'white', shake: '0', percent: 50, worth: 5 },
] as const;
