import { bothSides, middle } from './bones';
import type { Rig } from './Rig';

/** Degrees that a steering wheel leans away from its driver. */
export const steeringLean = -20;

/** A steering wheel with what moves beside it: the needles of two dials, and a tag on the lever. */
export const steeringRig: Rig = {
  bones: [
    middle('root', null, 0),
    middle('helm', 'root', 1.16, 0.26),
    { name: 'tag', parent: 'root', at: [-0.62, 1.07, 0.12] },
    ...bothSides(['needle'], 'root', [[0.21, 1.33, -0.01]]),
  ],
  limbs: [],
};
