/** What a gift in gold brings its giver and the guild. */
export const goldGift = { contribution: 80, funds: 20 } as const;
