/*
 * Pins the exact sequence of one seed, then checks how evenly the draws spread.
 */
import { expect, it } from 'vitest';
import { SeededRandom } from './MathUtil';

it('draws the same numbers from the same seed, evenly and with both ends', () => {
  const random = new SeededRandom();
  const draw = (seed: number, count: number) => {
    random.seed = seed;
    return Array.from({ length: count }, () => random.seededRandomInt(1, 6));
  };
  // Battle reports depend on these very numbers.
  expect(draw(2024, 10)).toEqual([5, 5, 4, 5, 4, 4, 3, 1, 3, 5]);
  // The setter keeps the low 32 bits, so both seeds are 2024.
  expect(draw(2 ** 32 + 2024, 10)).toEqual(draw(2024, 10));
  const throws = draw(7, 60_000);
  for (let side = 1; side <= 6; side++) {
    // Each side may miss its 10,000 expected throws by less than 500.
    expect(throws.filter((value) => value === side).length / 10_000).toBeCloseTo(1, 1);
  }
});
