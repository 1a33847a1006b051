/** Rows of `cfg_general` that client and server read alike. */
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
  /** Minutes for which the idle box fills at most, and seconds for which it stays closed after it was emptied. */
  idleMinutes: 42,
  idlePause: 43,
  /** Stacks that the wishing machine's store holds. */
  wishes: 55,
  /** VIP grades that use experience items at all, and all of them at once. */
  vipItems: 40,
  vipItemsAtOnce: 23,
  /** [currency, amount] to spend for one appraisal. */
  appraisal: 50,
} as const;
