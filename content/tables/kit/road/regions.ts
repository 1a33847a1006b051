import { crater } from './crater';
import { cutWires } from './cutWires';
import { dryHarbour } from './dryHarbour';
import { farShore } from './farShore';
import { longBridge } from './longBridge';
import { mistWood } from './mistWood';
import { oldTown } from './oldTown';
import { oneArmValley } from './oneArmValley';
import { platformZero } from './platformZero';
import { ringBones } from './ringBones';
import { scrapyard } from './scrapyard';
import { shaftCity } from './shaftCity';
import { silentTown } from './silentTown';

/** The regions in the order of the road, one a chapter. */
export const regions = [
  scrapyard,
  oldTown,
  dryHarbour,
  cutWires,
  mistWood,
  crater,
  longBridge,
  shaftCity,
  silentTown,
  oneArmValley,
  ringBones,
  platformZero,
  farShore,
];
