/** Things that can be made at once. */
export const mostCrafted = 99;
