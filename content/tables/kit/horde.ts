import { enemy } from './enemies';

/** So many come at once. */
export const hordeSize = 12;
/** What each of them bears and deals, of what an ordinary walker does: for four heroes, and for five. */
const four = { health: 1.5, blows: 0.5 };
const five = { health: 2, blows: 0.6 };

/**
 * One of the n-th horde for squads from a hero level on. A squad with all the strength of its level comes to some 80
 * kills in 90 s: "fights hordes" tells.
 */
export function hordeEnemy(level: number, n: number): [number, number][] {
  const { health, blows } = level < 30 ? four : five;
  return enemy('walker', level + 10, health, blows, 0.5 + 0.12 * n);
}
