import { bothSides, middle } from './bones';
import type { Rig } from './Rig';

/** What flies without wings: a body with a pod on each side, in which a fan may turn. */
export const floaterRig = (height: number, width: number, sides: readonly string[] = ['pod']): Rig => ({
  bones: [
    middle('root', null, 0),
    middle('body', 'root', height),
    middle('skull', 'body', height, width * 0.3),
    middle('back', 'body', height + width * 0.3),
    ...bothSides(
      sides,
      'body',
      sides.map(() => [width * 0.5, height, 0]),
    ),
  ],
  limbs: [],
});

/** Two wings with a joint half-way; places count from where they are fastened. */
export const wingsRig = (span: number): Rig => ({
  bones: [
    middle('root', null, 0),
    ...bothSides(['wing', 'tip'], 'root', [
      [0.06, 0.02, -0.06],
      [span * 0.5, 0.16, -0.16],
    ]),
  ],
  limbs: [],
});

/** One piece that does not move by itself. */
export const stillRig: Rig = { bones: [middle('root', null, 0)], limbs: [] };
