import type { Point } from '../../../kit/solids';

/**
 * Where everything is at one moment. A bone's name leads to its angles; the name of a limb's end with `.at` to
 * where it is, with `.turn` to how it is turned there.
 */
export type Pose = Readonly<Record<string, Point>>;

/** A movement of a rig. */
export interface Clip {
  /** Seconds. */
  readonly length: number;
  readonly loop: boolean;
  /** Units a second at which the ground passes by. */
  readonly speed?: number;
  /** Between these shares of the clip the figure is not on the ground, which gets no shadow of it. */
  readonly offGround?: readonly [from: number, to: number];
  /** The pose at a share of the clip, 0 to 1. */
  readonly pose: (share: number) => Pose;
}
