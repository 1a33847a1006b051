import { aDay, cost, opensAt } from './growth';

/** Hero levels at which the mounts are due, in the order of their rows from 1 on. */
export const mountLevels = [opensAt('mounts'), 37, 42, 51, 59, 68];
/** Mounts that somebody of a level drives. */
export const mountsDue = (level: number): number => mountLevels.filter((due) => due <= level).length;
/** The key that starts a mount. */
export const mountKey = (mount: number): number => 30200 + mount;

/** Steps of driving and refits that cost the same and need equally many mounts. */
export const stretch = 10;

/** Price of a step at a stretch of a ladder whose steps are a hero level apart; the first one is nearly free. */
export function stretchPrice(item: number, from: number, n: number, pieces = 1): number {
  if (n === 0) return 1;
  const start = from + n - (n % stretch);
  return cost(aDay[item] ?? 0, start, start + stretch, stretch * pieces);
}
