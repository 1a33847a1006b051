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
