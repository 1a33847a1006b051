/** Levels of a talent. */
export const talentLevels = 10;
/** `frame` of a talent that takes a gem. */
export const gemFrame = 2;
