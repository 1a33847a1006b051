/** Ranks whose last duty is a fight against the instructor's machines. */
export const drillRanks = [2, 4, 6, 8, 10];

/** The fight that leads out of a rank; it has a number of its own, since each is to be won. */
export const drillOf = (rank: number): number => 230_000 + rank;
