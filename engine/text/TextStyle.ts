import type { BitmapFont } from '../assets/fonts';

/** How a run of text is set. */
export interface TextStyle {
  readonly fontSize: number;
  readonly bold: boolean;
  readonly italic: boolean;
  readonly underline: boolean;
  /** "" is white, or untinted glyphs of a bitmap font. */
  readonly color: string;
  /** Width of the outline; half of it lies outside of the letters. */
  readonly stroke: number;
  readonly strokeColor: string;
  readonly letterSpacing: number;
  /** How far the text stands above the rest of its line. */
  readonly rise: number;
  /** Glyphs in place of the shipped sans. */
  readonly bitmap: BitmapFont | null;
}

export type Align = 'left' | 'center' | 'right';
export type VerticalAlign = 'top' | 'middle' | 'bottom';

const shares: Readonly<Record<Align | VerticalAlign, number>> = {
  left: 0,
  center: 0.5,
  right: 1,
  top: 0,
  middle: 0.5,
  bottom: 1,
};

/** Part of the free room that lies before the text. */
export const shareBefore = (align: Align | VerticalAlign): number => shares[align] ?? 0;
