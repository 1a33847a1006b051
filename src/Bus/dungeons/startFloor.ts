/** So many floors below the best one a climb begins. */
const runUp = 7;

/** Where the next climb of a tier begins, by the highest floor that was passed there. */
export const startFloor = (best: number): number => Math.max(1, best - runUp);
