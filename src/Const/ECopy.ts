/** Kinds of instances. */
export enum ECopy {
  /** The tower. */
  Dungeons = 1,
  WorldBoss = 2,
  /** The radiation jungle. */
  RedJungle = 7,
  NeutralBoss = 10,
  TeamTrial = 11,
  GuildBoss = 12,
  DungeonsExp = 13,
  /** The zombie lair. */
  Hangouts = 14,
  Arena = 101,
}
