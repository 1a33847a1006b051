/** Floors of a tier of the tower, before that of the rewards. */
export const towerFloors = 24;
