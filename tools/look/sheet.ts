import { type Bitmap, blend } from '../art/Bitmap';
import { rasterise } from '../art/rasterise';

/** Something to look at, with its name. */
export interface Exhibit {
  readonly name: string;
  readonly bitmap: Bitmap;
}

const gap = 24;
const caption = 22;

/** All exhibits side by side on a dark ground. */
export function sheet(exhibits: readonly Exhibit[], zoom: number): Bitmap {
  const sheetWidth = Math.max(1600, ...exhibits.map(({ bitmap }) => bitmap.width * zoom + gap * 2));
  const places: { x: number; y: number; bitmap: Bitmap }[] = [];
  let captions = '';
  let x = gap;
  let y = gap;
  let rowHeight = 0;
  for (const { name, bitmap } of exhibits) {
    const width = Math.max(bitmap.width * zoom, name.length * 8);
    if (x > gap && x + width + gap > sheetWidth) {
      x = gap;
      y += rowHeight + caption + gap;
      rowHeight = 0;
    }
    places.push({ x, y, bitmap });
    captions += `<text x="${x}" y="${y + bitmap.height * zoom + 16}">${name.replaceAll('&', '&amp;')}</text>`;
    x += width + gap;
    rowHeight = Math.max(rowHeight, bitmap.height * zoom);
  }
  const ground = rasterise(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${sheetWidth}" height="${y + rowHeight + caption + gap}">` +
      `<rect width="100%" height="100%" fill="#1a2430"/><g font-size="13" fill="#8fa3b5">${captions}</g></svg>`,
  );
  for (const { x, y, bitmap } of places) blend(bitmap, ground, x, y, zoom);
  return ground;
}
