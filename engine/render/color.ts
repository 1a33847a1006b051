import { Color } from 'pixi.js';

const known = new Map<string, number>();

/** "#rgb", "#rrggbb" or a plain name as the number that the batcher takes. */
export function toBgr(color: string): number {
  let bgr = known.get(color);
  if (bgr === undefined) {
    bgr = Color.isColorLike(color) ? new Color(color).toBgrNumber() : 0xffffff;
    known.set(color, bgr);
  }
  return bgr;
}

/** Colours a picture whose own colour and opacity stand in one number. */
export function paint(colorAlpha: number, bgr: number): number {
  if (bgr === 0xffffff) return colorAlpha;
  const blue = (((colorAlpha >>> 16) & 0xff) * ((bgr >>> 16) & 0xff)) / 255;
  const green = (((colorAlpha >>> 8) & 0xff) * ((bgr >>> 8) & 0xff)) / 255;
  const red = ((colorAlpha & 0xff) * (bgr & 0xff)) / 255;
  return ((colorAlpha & 0xff000000) | (blue << 16) | (green << 8) | red) >>> 0;
}
