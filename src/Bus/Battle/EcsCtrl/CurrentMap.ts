/** Kinds of maps, as far as walking about goes. */
export const MAP_TYPE = {
  /** Nobody walks about: a fight, a story, or no map yet. */
  NONE: 0,
  SingleSafeMap: 1,
  /** Shared with other players. */
  MutiSafeMap: 2,
  /** Nobody is ever on one: fights are `NONE`. */
  BattleMap: 3,
} as const;
export type MAP_TYPE = (typeof MAP_TYPE)[keyof typeof MAP_TYPE];

/** The map that the player is on. */
export class CurrentMap {
  id: number | undefined;
  type: MAP_TYPE = MAP_TYPE.NONE;

  get isInSafeMap(): boolean {
    return this.type === MAP_TYPE.SingleSafeMap || this.isInMutiSafeMap;
  }

  get isInMutiSafeMap(): boolean {
    return this.type === MAP_TYPE.MutiSafeMap;
  }
}
