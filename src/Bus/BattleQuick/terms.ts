import type { IT_quickbattle } from '#tables';

// The server reckons with these too.

/** Quick battles that a VIP grade allows in a day. */
export function usesADay({ use_num }: IT_quickbattle, vipGrade: number): number {
  return (use_num[vipGrade] ?? use_num.at(-1))?.[1] ?? 0;
}

/** The first VIP grade that allows more of them than this one does. */
export function gradeWithMore(row: IT_quickbattle, vipGrade: number): number {
  const uses = usesADay(row, vipGrade);
  return row.use_num.find(([, more]) => more > uses)?.[0] ?? Number.POSITIVE_INFINITY;
}

/** Diamonds for the next one, after so many on the same day. */
export function priceAfter({ use_cost }: IT_quickbattle, usesToday: number): number {
  return (use_cost[usesToday] ?? use_cost.at(-1))?.[1] ?? 0;
}

/** Seconds that the next one gives on top of `time`, after so many ever. */
export function extraTime({ time, time_add, time_limit }: IT_quickbattle, usesEver: number): number {
  return Math.min(usesEver * time_add, time_limit - time);
}
