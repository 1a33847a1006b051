import { expect, it } from 'vitest';
import { inspireCost } from './inspireCost';

const steps = (...prices: number[]): [number, number][] => prices.map((price, i) => [i + 1, price]);
const tenDiamonds = steps(...Array.from({ length: 10 }, () => 10));
const both = { inspire1: tenDiamonds, inspire2: steps(100, 200, 300) };

interface Case {
  readonly that: string;
  readonly of: Parameters<typeof inspireCost>;
  /** Steps that it pays, and their price. */
  readonly gold: readonly [number, number];
  readonly diamonds: readonly [number, number];
}

it.each<Case>([
  { that: 'gold pays its steps, diamonds the rest', of: [both, 5, 1], gold: [3, 600], diamonds: [2, 20] },
  { that: 'diamonds pay what the gold lacks', of: [both, 5, 1, 250], gold: [1, 100], diamonds: [4, 40] },
  { that: 'gold that just suffices pays all', of: [both, 5, 1, 600], gold: [3, 600], diamonds: [2, 20] },
  { that: 'gold may be enough alone', of: [both, 2, 1], gold: [2, 300], diamonds: [0, 0] },
  { that: 'each entry of the fight costs', of: [both, 5, 3, 299], gold: [0, 0], diamonds: [5, 150] },
  {
    that: 'one price stands for all ten steps',
    of: [{ inspire1: steps(50) }, 10, 2],
    gold: [0, 0],
    diamonds: [10, 100],
  },
])('$that', ({ of, gold: [countGold, costGold], diamonds: [countDiamonds, costDiamonds] }) => {
  expect(inspireCost(...of)).toMatchObject({ countGold, costGold, countDiamonds, costDiamonds });
});
