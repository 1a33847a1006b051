/*
 * Loads built fonts in a browser and measures "2024" at 100 pixels, where the width must be within
 * half a pixel of the expected one.
 */
import { expect, test } from 'vitest';

test.each([
  ['vorlane-regular', 222],
  ['vorlane-bold', 235.6],
  ['login-regular', 222],
  ['login-bold', 235.6],
])('browsers read %s', async (name, widthOf2024) => {
  const face = new FontFace(name, `url(/fonts/${name}.woff2)`);
  document.fonts.add(await face.load());
  const context = document.createElement('canvas').getContext('2d');
  if (!context) throw new Error('no canvas');
  context.font = `100px ${name}`;
  expect(context.measureText('2024').width).toBeCloseTo(widthOf2024, 0);
});
