/** How often somebody of a VIP grade can shake the money tree in a day. */
export const shakes = (grade: number): number => 2 + grade;
/** More gold for him, in percent. */
export const goldBonus = (grade: number): number => 5 * grade;

/** Minutes of gold that a shake brings at least. */
export const shakeMinutes = 75;
/** Diamonds for each shake after the first one of a day. */
export const shakePrice = 20;

/** How many times over the gold comes, and in how many of a hundred shakes. */
export const multiples = [
  [1, 70],
  [2, 20],
  [3, 7],
  [5, 2.5],
  [10, 0.5],
] as const;
