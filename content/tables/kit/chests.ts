import { alloy, crystals, fuel, gears, samples, serum } from './goods';
import { chests } from './odds';
import { pack } from './offers';

/** A chest holds one of these, as much as it is worth. */
export const chestThings = [alloy, samples, gears, crystals, serum, fuel];

/** All kinds of chests, by their row in `cfg_identifyTreasures`. */
export const chestKinds = chests.flatMap(({ effect, shake, percent, worth }, look) =>
  chestThings.map((item, i) => ({
    id: chestThings.length * look + i + 1,
    effect,
    shake,
    percent: percent / chestThings.length,
    holds: [pack(item, worth)],
  })),
);
