import type { Point } from '../kit/silhouette';

/** The way through a region, and its three places, as they lie on its picture. */
export interface Way {
  readonly route: readonly Point[];
  readonly places: readonly [Point, Point, Point];
}

/** What a region looks like from above. */
export interface Ground {
  /** Size of its hills, as a share of a pixel. */
  readonly grain: number;
  readonly relief?: number;
  /** From the lowest ground to the highest. */
  readonly colors: readonly string[];
  /** Silhouettes that stand for its places. */
  readonly signs: readonly [string, string, string];
  /** What raises (white) and lowers (black) the ground beside the hills. */
  readonly shaping?: (way: Way) => string;
  /** What stands on it. */
  readonly things: (way: Way) => string;
}
