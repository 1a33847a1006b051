import type { Point } from '../../../kit/solids';
import { bothSides, middle } from './bones';
import type { Rig } from './Rig';

/** What hangs on a back and has joints on both sides; places count from where it is fastened. */
export const harnessRig = (joints: Readonly<Record<string, Point>>): Rig => ({
  bones: [middle('root', null, 0), ...bothSides(Object.keys(joints), 'root', Object.values(joints))],
  limbs: [],
});
