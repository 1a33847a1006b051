/** Chests that lie before the player in an appraisal. */
export const dealtChests = 16;
