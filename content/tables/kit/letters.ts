/** What the server writes to players about: rows of `cfg_mail`. */
export const letters = {
  /** What the bag had no room for. */
  leftBehind: 1,
  arenaSeason: 3,
  /** What the arena has paid and nobody has claimed. */
  honour: 4,
  manuals: 5,
  /** How an exam went for whoever isn't there. */
  exam: 6,
  /** A share of a boss, for whoever has left before it fell. */
  bossShare: 7,
  guildDissolved: 8,
  guildExpelled: 9,
  signIn: 30,
  levelRewards: 31,
  vip: 32,
  purchase: 33,
  parcel: 34,
  corps: 35,
  appraisal: 36,
  wishes: 39,
  huntTickets: 40,
  survey: 49,
  /** The one after the first chapter; each chapter has its own. */
  chapters: 101,
} as const;
