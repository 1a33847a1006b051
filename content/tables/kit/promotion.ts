export const rankNames = [
  '列兵',
  '上等兵',
  '下士',
  '中士',
  '上士',
  '准尉',
  '少尉',
  '中尉',
  '上尉',
  '少校',
  '中校',
  '上校',
];
export const levelsOfRank = 10;
/** Heroes rise up to this level. */
export const highestLevel = levelsOfRank * rankNames.length;

/** Tasks between two ranks. */
const steps = 3;

/** The tasks that lead from a rank to the next one, in their order. */
export const promotionTasks = (rank: number): number[] =>
  Array.from({ length: steps }, (_, step) => 330_001 + 10 * (rank - 1) + step);
