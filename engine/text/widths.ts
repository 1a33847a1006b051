import type { BitmapFont } from '../assets/fonts';
import { cssFont, forgetFont, pen, takeFont } from './pen';
import type { TextStyle } from './TextStyle';

/** Widths of words and ideographs, which come again and again while lines are broken. */
const known = new Map<string, Map<string, number>>();
const maxKnown = 5000;

/** Width of a text that stands in one line. `repeated` keeps the answer. */
export function widthOf(text: string, style: TextStyle, repeated = false): number {
  if (style.bitmap) return bitmapWidth(text, style.bitmap, style.letterSpacing);
  takeFont(style);
  if (!repeated) return pen.measureText(text).width;
  const key = `${cssFont(style)} ${style.letterSpacing}`;
  let widths = known.get(key);
  if (!widths || widths.size > maxKnown) {
    widths = new Map();
    known.set(key, widths);
  }
  let width = widths.get(text);
  if (width === undefined) {
    width = pen.measureText(text).width;
    widths.set(text, width);
  }
  return width;
}

/** Measures anew: the same names may stand for other fonts now. */
export function forgetWidths(): void {
  known.clear();
  forgetFont();
}

function bitmapWidth(text: string, { glyphs }: BitmapFont, letterSpacing: number): number {
  let width = 0;
  for (const letter of text) width += (glyphs.get(letter)?.advance ?? 0) + letterSpacing;
  return width;
}
