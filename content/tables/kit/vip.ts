export const signature = 30111;
export const storePass = 30112;

/** VIP experience that items bring, by their ids. */
export const vipItems: Readonly<Record<number, number>> = { [signature]: 100, [storePass]: 500 };

/** Quick battles a day, and entries to each kind of instance that can be bought. */
export const quickBattles = (grade: number): number => 2 + Math.floor(grade / 2);
export const entriesOnSale = (grade: number): number => 1 + Math.floor(grade / 3);

/** [grade, how many may speed up a bounty of somebody who has it] */
export const bountyHelpers: [number, number][] = [
  [0, 3],
  [3, 5],
];

/** The grade for which a day of the sign-in gives twice as much: every seventh day, each time a higher one. */
export const doubledFor = (day: number): number | undefined => (day % 7 === 2 ? (day + 5) / 7 : undefined);
export const signInDays = 30;

/** Grades from which on something else is granted. */
export const opening = {
  /** One stage is fought after the other. */
  stages: 1,
  itemsAtOnce: 3,
  inspires: 4,
  /** What is marked on supply cards. */
  cards: 4,
  /** Two entries for a fight, and three. */
  double: 5,
  triple: 10,
};
