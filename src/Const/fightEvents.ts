import type { Point } from '#engine';

/** Raised when monsters of the idle field die. */
export const ON_ENEMY_DEAD = 'ON_ENEMY_DEAD';

declare global {
  interface GlobalEvents {
    /** Where they stood on the stage. */
    [ON_ENEMY_DEAD]: { readonly mPos?: readonly Point[] };
  }
}
