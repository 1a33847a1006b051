/** How a fight has ended for the player, as messages carry it. */
export const Outcome = { won: 1, draw: 2, lost: 3 } as const;
export type Outcome = (typeof Outcome)[keyof typeof Outcome];
