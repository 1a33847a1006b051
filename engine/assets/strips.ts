import { Rectangle, Texture } from 'pixi.js';
import { Texture2D } from './Texture2D';

/** Equal parts of a picture, made once for each picture and cut. */
const cuts = new WeakMap<Texture2D, Map<string, Texture2D[]>>();

/** One of several equal parts that lie beside or below one another in a picture. */
export function partOf(
  picture: Texture2D,
  axis: 'across' | 'down',
  count: number,
  index: number,
): Texture2D | null {
  const known = cuts.get(picture) ?? new Map<string, Texture2D[]>();
  cuts.set(picture, known);
  const key = `${axis}${count}`;
  const parts = known.get(key) ?? Array.from({ length: count }, (_, i) => cutPart(picture, axis, count, i));
  known.set(key, parts);
  return parts[index] ?? null;
}

function cutPart({ texture }: Texture2D, axis: 'across' | 'down', count: number, index: number): Texture2D {
  if (!texture) return new Texture2D(null);
  const { frame, orig, trim, source } = texture;
  const width = axis === 'across' ? orig.width / count : orig.width;
  const height = axis === 'down' ? orig.height / count : orig.height;
  const x = axis === 'across' ? width * index : 0;
  const y = axis === 'down' ? height * index : 0;
  // what the page holds of this part; the rest was cut away because it is empty
  const kept = trim ?? new Rectangle(0, 0, orig.width, orig.height);
  const left = Math.max(x, kept.x);
  const top = Math.max(y, kept.y);
  const right = Math.min(x + width, kept.x + kept.width);
  const bottom = Math.min(y + height, kept.y + kept.height);
  if (right <= left || bottom <= top) return new Texture2D(null);
  return new Texture2D(
    new Texture({
      source,
      frame: new Rectangle(frame.x + left - kept.x, frame.y + top - kept.y, right - left, bottom - top),
      orig: new Rectangle(0, 0, width, height),
      trim: new Rectangle(left - x, top - y, right - left, bottom - top),
    }),
  );
}
