import type { Point } from '#engine';

/** Raised when monsters die. */
export const ON_ENEMY_DEAD = 'ON_ENEMY_DEAD';

declare global {
  interface GlobalEvents {
    [ON_ENEMY_DEAD]: {
      /** The first one's id. */
      readonly mId?: number;
      readonly mIds?: readonly number[];
      /** Where they stood on the stage. */
      readonly mPos?: readonly Point[];
    };
  }
}
