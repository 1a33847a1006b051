import type { Drawing } from './Drawing';
import { drawing } from './shapes';

/** How large words and numbers are drawn that are pictures: always bold, with an outline. */
export interface Lettering {
  readonly size: number;
  readonly fill: string;
  readonly outline: string;
  /** Thickness of the outline; a thirteenth of the size when not given. */
  readonly outlineWidth?: number;
}

/** Text with its baseline at `y`, centred on `x` or beginning there. */
export function letters(
  text: string,
  x: number,
  y: number,
  style: Lettering,
  anchor: 'start' | 'middle',
): string {
  const { size, fill, outline } = style;
  const width = outlineWidth(style);
  const common = `x="${x}" y="${y}" font-size="${size}" text-anchor="${anchor}"`;
  const line = 'stroke-linejoin="round" paint-order="stroke"';
  return (
    `<text ${common} ${line} fill="#0d131b" stroke="#0d131b" stroke-width="${width * 1.5}" opacity="0.55">${text}</text>` +
    `<text ${common} ${line} fill="${fill}" stroke="${outline}" stroke-width="${width}">${text}</text>`
  );
}

/** Thickness of the whole outline, of which half shows outside the letter. */
export function outlineWidth({ size, outlineWidth = size / 13 }: Lettering): number {
  return outlineWidth * 2;
}

/** A word as a picture, as wide as it needs to be. */
export function word(text: string, style: Lettering): Drawing {
  const { size } = style;
  const widths = [...text].map((letter) => (letter > '\u2e80' ? 1 : 0.62) * size);
  const width = Math.ceil(widths.reduce((sum, each) => sum + each, 0) + outlineWidth(style) * 2);
  const height = Math.ceil(size * 1.3);
  return drawing(width, height, letters(text, width / 2, size * 1.02, style, 'middle'));
}

/** One letter in the middle of a picture of a set size, so that digits can take each other's place. */
export function digit(letter: string | number, width: number, height: number, style: Lettering): Drawing {
  return drawing(width, height, centred(String(letter), width / 2, height, style));
}

/** The digits 0 to 9 side by side, for a clip. */
export function digitStrip(width: number, height: number, style: Lettering): Drawing {
  const digits = Array.from({ length: 10 }, (_, i) => centred(String(i), (i + 0.5) * width, height, style));
  return { ...drawing(width * 10, height, digits.join('')), frames: 10 };
}

/** Digits are 0.73 of the font size high. */
function centred(text: string, x: number, height: number, style: Lettering): string {
  return letters(text, x, height / 2 + style.size * 0.365, style, 'middle');
}
