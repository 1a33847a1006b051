/** Minutes for which the fight against a personal boss that was left waits for the player. */
export const personalBossWaits = 3;
