/*
 * Crosses three sizes with the four cuts of bold and italic and expects twelve different strings
 * from `cssFont`.
 */
import { expect, test } from 'vitest';
import { cssFont } from './pen';

test('each size has fonts of its own, also between two whole ones', () => {
  const cuts = [false, true].flatMap((bold) => [false, true].map((italic) => ({ bold, italic })));
  const fonts = [20, 20.25, 20.5].flatMap((fontSize) => cuts.map((cut) => cssFont({ fontSize, ...cut })));
  expect(new Set(fonts).size).toBe(fonts.length);
});
