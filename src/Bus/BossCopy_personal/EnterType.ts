/** What the player can do with a boss. */
export const EnterType = {
  fight: 1,
  /** He has beaten it before: it pays without a fight. */
  sweep: 2,
  /** He has left a fight that he paid for, and the boss waits. */
  goOn: 3,
} as const;
