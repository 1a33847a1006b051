import type { Attributes } from './Ladder';

/** Points for each health, attack and defence, and what 1/10000 of an attribute adds to them, in 1/10000. */
const worth: Readonly<Record<number, number>> = { 11003: 1, 11011: 10, 11014: 10 };
const raises: Readonly<Record<number, number>> = {
  11018: 0.4,
  12027: 0.4,
  12061: 0.4,
  12062: 0.4,
  12006: 0.1,
  12019: 0.1,
};

/** Fight power of attributes: a hero's, or those of a piece of gear alone. */
export function fightPower(attributes: Attributes): number {
  let points = 0;
  let rate = 0;
  for (const [id, value] of attributes) {
    points += value * (worth[id] ?? 0);
    rate += value * (raises[id] ?? 0);
  }
  return Math.round((points * (10000 + rate)) / 10000);
}
