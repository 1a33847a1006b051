/** How far a fight has come that is set up first, and starts when its feature says so. */
export enum FIGHT_STATE {
  NONE = 0,
  /** The fight is being set up. */
  INIT_FIGHT_START = 1,
  /** The fighters stand and wait. */
  INIT_FIGHT_END = 2,
  FIGHTING = 3,
  /** All has been fought out; the fighters are still there. */
  FIGHT_END = 4,
}
