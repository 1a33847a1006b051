/** The task with which the main chain begins, as a row of `cfg_mission`. */
export const firstTask = 310001;
