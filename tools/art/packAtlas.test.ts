/*
 * Packs forty squares of different sizes, margins and colours, half of them whole, then finds each
 * one through its frame. Every pixel of the packed area and of the ring around it is compared with
 * what the source picture implies.
 */
import { expect, test } from 'vitest';
import { type Bitmap, emptyBitmap } from './Bitmap';
import { packAtlas } from './packAtlas';

/** One colour in a rectangle, clear around it. */
function picture(size: number, margin: number, value: number): Bitmap {
  const bitmap = emptyBitmap(size, size);
  for (let y = margin; y < size - margin; y++) {
    // All four channels get the same value, so checking the first one is enough later.
    bitmap.data.fill(value, (y * size + margin) * 4, (y * size + size - margin) * 4);
  }
  return bitmap;
}

test('pictures keep their place and colours, with their edge repeated around them', () => {
  const parts = Array.from({ length: 40 }, (_, i) => ({
    path: `${i}`,
    bitmap: picture(12 + i, i % 5, i + 100),
    whole: i % 2 === 0,
  }));
  const { pages, frames } = packAtlas(parts);
  parts.forEach(({ path, bitmap, whole }, i) => {
    const frame = frames[path];
    if (!frame) throw new Error(path);
    const [page, x, y, width, height, offsetX = 0, offsetY = 0, fullWidth = width] = frame;
    const margin = i % 5;
    // Whole pictures keep their margin inside the packed area; the others are trimmed, and their
    // offset equals the margin.
    expect([offsetX, offsetY, fullWidth]).toEqual(
      whole ? [0, 0, bitmap.width] : [margin, margin, bitmap.width],
    );
    const sheet = pages[page];
    const at = (column: number, row: number) => sheet?.data[((y + row) * sheet.width + x + column) * 4];
    const wrong: number[][] = [];
    // From -1 up to and including the size, to take in the repeated edge.
    for (let row = -1; row <= height; row++) {
      for (let column = -1; column <= width; column++) {
        // Clamping maps a ring pixel to the edge pixel it repeats: column -1 of a whole picture
        // becomes 0.
        const inside = [column + offsetX, row + offsetY].map((v) =>
          Math.min(Math.max(v, 0), bitmap.width - 1),
        );
        const clear = whole && inside.some((v) => v < margin || v >= bitmap.width - margin);
        if (at(column, row) !== (clear ? 0 : i + 100)) wrong.push([column, row]);
      }
    }
    expect(wrong, path).toEqual([]);
  });
});
