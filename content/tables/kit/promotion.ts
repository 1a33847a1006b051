/** Tasks between two ranks. */
const steps = 3;

/** The tasks that lead from a rank to the next one, in their order. */
export const promotionTasks = (rank: number): number[] =>
  Array.from({ length: steps }, (_, step) => 330_001 + 10 * (rank - 1) + step);
