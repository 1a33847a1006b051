/*
 * Pins getYAngle at its default offset: towards (1, 0) the arctangent gives 180, less 90 is 90.
 */
import { expect, test } from 'vitest';
import { getYAngle } from './D3Util';

test.each([
  [0, 1, 0],
  [1, 0, 90],
  [0, -1, 180],
  [-1, 0, 270],
  [0, 0, undefined],
])('towards (%i, %i): %s degrees', (x, y, angle) => {
  expect(getYAngle({ x: 0, y: 0 }, { x, y })).toBe(angle);
});
