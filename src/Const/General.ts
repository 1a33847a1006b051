/** Rows of `cfg_general`, a table of single rules. */
export const General = {
  /** Stacks that bag and warehouse hold. */
  bag: 1,
  warehouse: 2,
  /** Genes that no hero carries. */
  genes: 3,
  letters: 8,
  friends: 11,
  contacts: 12,
  /** Players of whom somebody hears nothing. */
  blocked: 13,
  /** Energy stones that no hero wears. */
  stones: 24,
  /** Stacks that the wishing machine's store holds. */
  wishes: 55,

  /** Full-screen stunts of one fight, and the seconds between two. */
  stunts: 6,
  stuntPause: 7,
  /** Monsters left when the next wave comes. */
  nextWave: 34,
  /** ms from the last blow to the result. */
  lastMoment: 38,
  /** [squad size, field of view] */
  fieldOfView: 39,
  /** Radius of the fighting ground by squad size: on idle fields, and where the camera stands still. */
  idleGround: 56,
  fightGround: 48,
  /** Other players who show in a boss fight. */
  otherPlayers: 57,
  /** Map units between two fighters of a row. */
  rowGap: 62,
  /** Clips of heroes: entering a fight, on the creation screen, in the gene scan. */
  enteringClip: 25,
  creationClip: 26,
  scanClip: 32,
  /** Effects: the first is that of a death. */
  deathEffect: 1001,

  /** Task that ends the time in the newbie village. */
  villageEnd: 21,
  /** Stages that open the hero slots 2 to 5. */
  heroSlots: 58,
  /** Highest hero levels at which every new gene pops up, and every one with stars. */
  genePopups: 33,
  /** [1, hero level] for each of the three drone slots. */
  droneSlots: 67,
  /** Positions that are strengthened one after the other: weapons, jewellery, armour. */
  forgeGroups: 66,

  /** Minutes for which the idle box fills at most, and seconds for which it stays closed after it was emptied. */
  idleMinutes: 42,
  idlePause: 43,
  /** Idle seconds from which the box looks fuller. */
  idleStages: 46,

  /** Views that lead to experience, and those that show when a level-up lacks it. */
  poolWays: 27,
  levelWays: 28,
  /** Goods of the supply shop: the helper who adds to the experience pool, and the cards. */
  poolHelper: 29,
  poolCards: 30,
  /** Views that lead to more for a place: clothes, weapons and jewellery, mecha armour, pets. */
  clothesWays: 51,
  weaponWays: 52,
  mechaWays: 53,
  petWays: 54,

  /** VIP grades that use experience items at all, and all of them at once. */
  vipItems: 40,
  vipItemsAtOnce: 23,

  /** Seconds until the list of parties can be asked for again. */
  partyPause: 14,
  /** Seconds after which the search for an opponent gives up. */
  searchTime: 35,
  /** [currency, amount] to spend for one appraisal. */
  appraisal: 50,
  /** Tickets for the prize board that a day brings. */
  boardTickets: 61,
} as const;
