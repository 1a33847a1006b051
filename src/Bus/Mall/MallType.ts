/** Kinds of mystery shops. */
export enum MallType {
  BLACK_MARKET = 1,
  ARENA_MARKET = 2,
  GUILD_MARKET = 3,
}
