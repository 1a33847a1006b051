import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import type { AtlasFrame } from '#engine';
import { type Area, type Bitmap, copy, emptyBitmap, visibleArea } from './Bitmap';

const pageSize = 2048;

/** A picture as it is to be packed. */
export interface Part {
  readonly path: string;
  readonly bitmap: Bitmap;
  /** Its clear border counts. */
  readonly whole: boolean;
}

/** A part and its place on a page, with the repeated edge. */
type Packed = { part: Part; area: Area; x: number; y: number; width: number; height: number };

/** Puts pictures side by side on as few pages as they need. */
export function packAtlas(parts: readonly Part[]): { pages: Bitmap[]; frames: Record<string, AtlasFrame> } {
  const packer = new MaxRectsPacker<Packed>(pageSize, pageSize, 0, {
    smart: true,
    pot: false,
    square: false,
  });
  for (const part of parts) {
    const { width, height } = part.bitmap;
    const area = part.whole ? { x: 0, y: 0, width, height } : visibleArea(part.bitmap);
    packer.add({ part, area, x: 0, y: 0, width: area.width + 2, height: area.height + 2 });
  }
  const frames: Record<string, AtlasFrame> = {};
  const pages = packer.bins.map((bin, page) => {
    const bitmap = emptyBitmap(bin.width, bin.height);
    for (const { part, area, x, y } of bin.rects) {
      const { path, bitmap: source } = part;
      copyWithEdge(source, area, bitmap, x + 1, y + 1);
      const place = [page, x + 1, y + 1, area.width, area.height] as const;
      const whole = area.width === source.width && area.height === source.height;
      frames[path] = whole ? place : [...place, area.x, area.y, source.width, source.height];
    }
    return bitmap;
  });
  return { pages, frames: Object.fromEntries(Object.entries(frames).sort(([a], [b]) => (a < b ? -1 : 1))) };
}

/** Repeats the outermost pixels once around the picture, so that it doesn't take on its neighbours' colours. */
function copyWithEdge(from: Bitmap, area: Area, to: Bitmap, x: number, y: number): void {
  const { width, height } = area;
  const right = area.x + width - 1;
  copy(from, area, to, x, y);
  copy(from, { ...area, width: 1 }, to, x - 1, y);
  copy(from, { ...area, x: right, width: 1 }, to, x + width, y);
  const row = { x: x - 1, width: width + 2, height: 1 };
  copy(to, { ...row, y }, to, x - 1, y - 1);
  copy(to, { ...row, y: y + height - 1 }, to, x - 1, y + height);
}
