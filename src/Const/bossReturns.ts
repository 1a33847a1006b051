/** Seconds until a fallen world boss is back, and one of the jungle. */
export const [worldBossReturns, jungleBossReturns] = [15 * 60, 10 * 60];
