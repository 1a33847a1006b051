import type { Point } from '../../../kit/solids';
import { bothSides, middle } from './bones';
import type { Rig } from './Rig';

/** An axle with a wheel on each side, or one wheel in the middle of a bike. */
export interface Axle {
  /** How far in front of the middle. */
  readonly z: number;
  /** Radius of its wheels. */
  readonly wheel: number;
  /** From the middle to a wheel; 0 for a bike. */
  readonly track: number;
}

export interface Chassis {
  /** From front to rear. */
  readonly axles: readonly Axle[];
  /** Where a rider's feet would be if he stood on it. */
  readonly seat: Point;
  /** A bike leans on its side stand, which folds from here. */
  readonly stand?: Point;
  /** The steering wheel of whoever sits on a bench. */
  readonly helm?: Point;
}

/** A vehicle whose body stands on the ground; its wheels are `wheel0`, `wheel1` and so on. */
export const vehicleRig = ({ axles, seat, stand, helm }: Chassis): Rig => ({
  bones: [
    middle('root', null, 0),
    middle('body', 'root', 0),
    { name: 'Point Ass', parent: 'body', at: seat },
    ...(stand ? [{ name: 'stand', parent: 'body', at: stand }] : []),
    ...(helm ? [{ name: 'helm', parent: 'body', at: helm }] : []),
    ...axles.flatMap(({ z, wheel, track }, i) =>
      track ? bothSides([`wheel${i}`], 'root', [[track, wheel, z]]) : [middle(`wheel${i}`, 'root', wheel, z)],
    ),
  ],
  limbs: [],
});
