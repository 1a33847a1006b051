import type { Pose } from './Clip';

/** How somebody carries himself. */
export interface Bearing {
  /** Ready to fight; attacks begin and end here. */
  readonly ready: Pose;
  /** Standing about. */
  readonly relaxed: Pose;
  /** Trunk, head and arms on the move; `swing` runs from −1, with the left leg behind, to 1. */
  readonly moving: (swing: number) => Pose;
  /** Trunk, head and arms in a saddle. */
  readonly riding: Pose;
  /** How the hands lie when all is over; weapons flat on the ground at first. */
  readonly fallen?: Pose;
  /** Units a second. */
  readonly pace: number;
}
