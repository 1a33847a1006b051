import type { Point } from '#engine';

/** Raised when monsters die. */
export const ON_ENEMY_DEAD = 'ON_ENEMY_DEAD';

/** Raised when the player closes the result of a fight for a stage; true for a victory. */
export const ON_MAIN_BATTLE_END = 'ON_MAIN_BATTLE_END';

declare global {
  interface GlobalEvents {
    [ON_MAIN_BATTLE_END]: boolean;
    [ON_ENEMY_DEAD]: {
      /** The first one's id. */
      readonly mId?: number;
      readonly mIds?: readonly number[];
      /** Where they stood on the stage. */
      readonly mPos?: readonly Point[];
    };
  }
}
