import type { Size } from '../nodes/Placed';
import { breakLines } from './breakLines';
import { type Align, shareBefore, type TextStyle } from './TextStyle';
import { widthOf } from './widths';

/** Text in one style, or a picture that stands in the text. */
export interface Run {
  /** `pictureMark` for a picture. */
  readonly text: string;
  readonly style: TextStyle;
  readonly picture?: Size;
}

/** A part of one run that stands in one line. */
export interface Piece<R extends Run = Run> {
  readonly run: R;
  readonly text: string;
  readonly width: number;
  x: number;
  /** Upper edge of its letters or picture. */
  y: number;
}

/** A text in its lines. */
export interface Flow<R extends Run = Run> extends Size {
  readonly pieces: readonly Piece<R>[];
}

/** What an empty text comes to. */
export const noText: Flow<never> = { width: 0, height: 0, pieces: [] };

interface FlowOptions {
  /** Lines are broken at this width; null breaks none. */
  readonly wrapWidth: number | null;
  readonly align: Align;
  /** Room between two lines. */
  readonly leading: number;
  /** From line to line, whatever stands in them; null goes by the tallest thing and `leading`. */
  readonly lineHeight: number | null;
}

interface Line<R extends Run> {
  readonly pieces: Piece<R>[];
  /** Gives an empty line its height. */
  readonly style: TextStyle;
}

/** Height of ideographs above the baseline, as a share of the font size; the rest lies below. */
export const ascent = 7 / 8;
/** Pictures are centred on ideographs. */
const middle = ascent - 0.5;
/** Measured widths that come back as a set width are not exact to the last digit. */
const tolerance = 0.01;

/** Breaks runs into lines and places their parts. */
export function flowText<R extends Run>(runs: readonly R[], options: FlowOptions): Flow<R> {
  const lines = splitLines(runs).flatMap((line) => wrapLine(line, options.wrapWidth));
  const flow = { width: 0, height: 0, pieces: lines.flatMap((line) => line.pieces) };
  if (flow.pieces.length === 0) return noText;
  let top = 0;
  for (const { pieces, style } of lines) {
    const above = pieces.length > 0 ? Math.max(...pieces.map(heightAbove)) : textAbove(style);
    const below = pieces.length > 0 ? Math.max(...pieces.map(depthBelow)) : textBelow(style);
    let x = 0;
    for (const piece of pieces) {
      piece.x = x;
      piece.y = top + above - heightAbove(piece);
      x += piece.width;
    }
    flow.width = Math.max(flow.width, x);
    flow.height = top + above + below;
    top += options.lineHeight ?? above + below + options.leading;
  }
  const share = shareBefore(options.align);
  if (share > 0 && lines.length > 1) {
    for (const { pieces } of lines) {
      const rest = flow.width - lengthOf(pieces);
      for (const piece of pieces) piece.x += rest * share;
    }
  }
  return flow;
}

/** One line for each that the text itself begins. */
function splitLines<R extends Run>(runs: readonly R[]): Line<R>[] {
  const lines: Line<R>[] = [];
  let pieces: Piece<R>[] = [];
  for (const run of runs) {
    run.text.split('\n').forEach((text, index) => {
      if (index > 0 || lines.length === 0) {
        pieces = [];
        lines.push({ pieces, style: run.style });
      }
      if (text) pieces.push(makePiece(run, text));
    });
  }
  return lines;
}

function wrapLine<R extends Run>(line: Line<R>, wrapWidth: number | null): Line<R>[] {
  const { pieces, style } = line;
  if (wrapWidth === null || lengthOf(pieces) <= wrapWidth + tolerance) return [line];
  const text = pieces.map((piece) => piece.text).join('');
  const measure = (from: number, to: number): number => {
    let width = 0;
    forEachPart(pieces, from, to, ({ run }, part) => {
      width += run.picture?.width ?? widthOf(part, run.style, true);
    });
    return width;
  };
  return breakLines(text, wrapWidth + tolerance, measure).map(([from, to]) => {
    const parts: Piece<R>[] = [];
    forEachPart(pieces, from, to, ({ run }, part) => parts.push(makePiece(run, part)));
    return { pieces: parts, style };
  });
}

/** Calls for each piece that lies in a stretch of the line's text, with the text that does. */
function forEachPart<R extends Run>(
  pieces: readonly Piece<R>[],
  from: number,
  to: number,
  use: (piece: Piece<R>, part: string) => void,
): void {
  let start = 0;
  for (const piece of pieces) {
    const part = piece.text.slice(Math.max(0, from - start), Math.max(0, to - start));
    if (part) use(piece, part);
    start += piece.text.length;
    if (start >= to) return;
  }
}

const makePiece = <R extends Run>(run: R, text: string): Piece<R> => ({
  run,
  text,
  width: run.picture?.width ?? widthOf(text, run.style),
  x: 0,
  y: 0,
});

const lengthOf = (pieces: readonly Piece[]): number => pieces.reduce((sum, piece) => sum + piece.width, 0);

const textAbove = ({ bitmap, fontSize, rise }: TextStyle): number =>
  bitmap ? bitmap.lineHeight : fontSize * ascent + rise;
/** Lowered letters stick out of the line like tails, and don't make it higher. */
const textBelow = ({ bitmap, fontSize, rise }: TextStyle): number =>
  bitmap ? 0 : fontSize * (1 - ascent) - Math.max(0, rise);

const heightAbove = ({ run: { picture, style } }: Piece): number =>
  picture ? picture.height / 2 + style.fontSize * middle : textAbove(style);
const depthBelow = ({ run: { picture, style } }: Piece): number =>
  picture ? picture.height / 2 - style.fontSize * middle : textBelow(style);
