import { enemy } from './enemies';

/** So many come at once. */
export const hordeSize = 12;
/** Ten ordinary walkers' work is spread over a horde: each stands and strikes less. */
const [health, blows] = [1, 0.4];

/** One of the n-th horde for squads from a hero level on. */
export const hordeEnemy = (level: number, n: number): [number, number][] =>
  enemy('walker', level + 10, health, blows, 0.5 + 0.05 * n);
