/*
 * Sends painted pictures through indexedPng and back through decode. One has few enough colours to
 * return exactly; the other has far more than 256, so only its averages over small areas are
 * compared.
 */
import { expect, test } from 'vitest';
import { type Bitmap, emptyBitmap } from './Bitmap';
import { indexedPng } from './indexedPng';
import { decode } from './pictureFiles';

const paint = (width: number, height: number, colorAt: (x: number, y: number) => number[]): Bitmap => {
  const bitmap = emptyBitmap(width, height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) bitmap.data.set(colorAt(x, y), (y * width + x) * 4);
  }
  return bitmap;
};

test('a picture of few colours comes back as it was', () => {
  // Pixels are either fully clear with zero colours or fully opaque, so converting to and from
  // alpha-multiplied colours loses nothing.
  const flag = paint(5, 3, (x, y) => (x > y ? [0, 0, 0, 0] : [x * 50, 200, y * 50, 255]));
  const { width, height, data } = decode(indexedPng(flag), '.png');
  expect([width, height, ...data]).toEqual([5, 3, ...flag.data]);
});

test('a gradient stays even: areas have the colour that they had', () => {
  // Colours stay at or below alpha, as multiplied ones must: x = 127, y = 127 gives 254, 127, 0,
  // 254.
  const light = paint(128, 128, (x, y) => [x * 2 * (y / 127), x * (y / 127), 0, y * 2].map(Math.round));
  const { data } = decode(indexedPng(light), '.png');
  const mean = (pixels: Uint8Array, left: number, top: number, channel: number) => {
    let sum = 0;
    for (let i = 0; i < 64; i++) {
      // Walks an 8 by 8 block: i = 10 is row 1, column 2.
      sum += pixels[((top + (i >> 3)) * 128 + left + (i & 7)) * 4 + channel] ?? 0;
    }
    return sum / 64;
  };
  for (let top = 0; top < 128; top += 8) {
    for (let left = 0; left < 128; left += 8) {
      for (const channel of [0, 1, 2, 3]) {
        const difference = mean(data, left, top, channel) - mean(light.data, left, top, channel);
        expect(Math.abs(difference)).toBeLessThan(4);
      }
    }
  }
});
