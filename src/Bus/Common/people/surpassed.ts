/** Percent of the others whom somebody has surpassed, with two decimals: messages carry the cube of the share. */
export const surpassed = (rank: number): number => Math.round(10_000 * Math.cbrt(rank / 10_000)) / 100;
