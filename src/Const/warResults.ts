/** How a fight for a boss has ended: won, lost, or won in the jungle. */
export const WarRes = { won: 1, lost: 2, wonInJungle: 3 } as const;
export type WarRes = (typeof WarRes)[keyof typeof WarRes];
