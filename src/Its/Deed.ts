/** What achievements have in their `condition`: so much more than a deed, or this for one certain stage. */
export const AchievementCondition = { deed: 1000, stage: 1008 } as const;

/** What goals count, as tasks name it in `target1_type`. None is number 8, which achievements have for something else. */
export enum Deed {
  /** A talk, a story or a place seen to the end. */
  talk = 1,
  /** Monsters slain, of one kind with `of`. */
  kill = 2,
  winStage = 3,
  openIdleBox = 4,
  strengthen = 5,
  melt = 6,
  wear = 7,
  promote = 9,
  raiseHero = 10,
  quickBattle = 11,
  /** Entries to fights, by the kind of instance. */
  enter = 12,
  /** Fights won, by the kind of instance. */
  win = 13,
  injectGene = 14,
  raiseGene = 15,
  fuseGene = 16,
  craft = 17,
  forge = 18,
  raiseTalent = 19,
  raiseTactics = 20,
  useReagent = 21,
  raiseSuit = 22,
  raiseStone = 23,
  raiseBloodline = 24,
  /** The fight of a task won. */
  winTask = 25,
  raiseSoulMachine = 26,
  refineArmour = 27,
  raiseDrone = 28,
  raiseDriving = 29,
  refitMount = 30,
  donate = 31,
  finishBounty = 32,
  helpMember = 33,
  chat = 34,
  befriend = 35,
  signIn = 36,
  buy = 37,
  /** Amounts paid, by currency. */
  pay = 38,
  wish = 39,
  shakeTree = 40,
  claimDailyTask = 41,
  claimSquadTask = 42,
  claimAchievement = 43,
  showTitle = 44,

  /** Read as they stand: the highest hero level, heroes (with `of`, those of the level), power, stages won. */
  level = 51,
  heroes = 52,
  power = 53,
  stages = 54,
}
