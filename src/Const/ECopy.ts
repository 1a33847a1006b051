/** Kinds of instances. */
export enum ECopy {
  /** The tower. */
  Dungeons = 1,
  WorldBoss = 2,
  PersonalBoss = 3,
  /** The radiation jungle. */
  RedJungle = 7,
  MainLine = 8,
  /** A fight that a task asks for. */
  TaskFight = 9,
  NeutralBoss = 10,
  TeamTrial = 11,
  GuildBoss = 12,
  DungeonsExp = 13,
  /** The zombie lair. */
  Hangouts = 14,
  /** A cave of the hunt. */
  Cave = 15,
  Arena = 101,
}
