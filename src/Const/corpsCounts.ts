/** The counts of a ranking of the corps: after how many days, and the `activity_id` of their rewards. */
export const corpsCounts = [
  { day: 2, activity: 5 },
  { day: 4, activity: 6 },
  { day: 7, activity: 7 },
] as const;
