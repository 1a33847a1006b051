/** What texts promise and the server keeps. */

/** Level of a recruit, as a share of the highest one in the squad. */
export const recruitLevel = 0.7;

/** Hero level from which a personal boss that was beaten needs no fight. */
export const sweepLevel = 30;

/** Times a week that helping others through their trial pays. */
export const assistsAWeek = 20;
