/*
 * Runs a fresh Curve per case through rising times and compares the values exactly.
 */
import { expect, it } from 'vitest';
import { Curve } from './curves';

const key = (time: number, value: number, slope = 0) => ({
  time,
  value,
  inTangent: slope,
  outTangent: slope,
});

// At 1000 ms of the second case t is 0.5: the end value gives 4 * 0.5 = 2, its slope (0.125 -
// 0.25) * 2 * 2 = -0.5, together 1.5.
it.each([
  ['a single key holds from the first moment', [key(5, 0.5)], [[0, 0.5]]],
  [
    'between two keys it bends by their slopes',
    [key(0, 0), key(2, 4, 2)],
    [
      [1000, 1.5],
      [2000, 4],
    ],
  ],
  [
    'a long frame passes one key',
    [key(0, 0), key(1, 1), key(2, 2)],
    [
      [2500, 1],
      [2516, 2],
    ],
  ],
  [
    'keys at the same time jump',
    [key(0, 1), key(0, 3), key(1, 3)],
    [
      [0, 3],
      [500, 3],
    ],
  ],
  [
    'nothing before the first key of several',
    [key(1, 7), key(2, 8)],
    [
      [500, undefined],
      [1000, 7],
    ],
  ],
] as const)('%s', (_, keys, values) => {
  // One curve serves the whole case, since at() remembers which key it has passed.
  const curve = new Curve(keys);
  for (const [elapsed, value] of values) expect(curve.at(elapsed)).toBe(value);
});
