import type { Point } from '../../../kit/solids';
import { bothSides, middle } from './bones';
import type { Rig } from './Rig';

/**
 * A drone: its body hangs at a height, rotors are `fan0`, `fan1` and so on, each on both sides unless it is in the
 * middle, and `barrel` moves with a shot. Places are seen from the body.
 */
export const droneRig = (height: number, fans: readonly Point[], [x, y, z]: Point): Rig => ({
  bones: [
    middle('root', null, 0),
    middle('body', 'root', height),
    { name: 'barrel', parent: 'body', at: [x, height + y, z] },
    ...fans.flatMap(([side, up, ahead], i) =>
      side
        ? bothSides([`fan${i}`], 'body', [[side, height + up, ahead]])
        : [middle(`fan${i}`, 'body', height + up, ahead)],
    ),
  ],
  limbs: [],
});
