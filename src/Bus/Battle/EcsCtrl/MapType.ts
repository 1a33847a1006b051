/** Kinds of maps, as far as walking about goes. */
export const MAP_TYPE = {
  /** Nobody walks about: a fight, a story, or no map yet. */
  NONE: 0,
  SingleSafeMap: 1,
  /** Shared with other players. */
  MutiSafeMap: 2,
  BattleMap: 3,
} as const;
export type MAP_TYPE = (typeof MAP_TYPE)[keyof typeof MAP_TYPE];
