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

/** A vehicle on four wheels; `seat` is where a rider's feet would be if he stood on it. */
export const wheelsRig = ({ axle, wheel, track, seat }: Wheels): Rig => ({
  bones: [
    middle('root', null, 0),
    middle('body', 'root', wheel),
    { name: 'Point Ass', parent: 'body', at: seat },
    middle('steer', 'body', seat[1] + 0.16, axle * 0.23),
    ...bothSides(['front'], 'root', [[track, wheel, axle * 0.5]]),
    ...bothSides(['rear'], 'root', [[track, wheel, -axle * 0.5]]),
  ],
  limbs: [],
});

export interface Wheels {
  /** From front to rear axle. */
  readonly axle: number;
  /** Radius of a wheel. */
  readonly wheel: number;
  /** From the middle to a wheel. */
  readonly track: number;
  readonly seat: readonly [x: number, y: number, z: number];
}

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
