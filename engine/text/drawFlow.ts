import { ascent, type Flow, type Piece } from './flow';
import { pen, penHeight, penWidth, takeFont } from './pen';
import type { Place } from './Sheet';

/** How a text is brought to pixels. */
export interface Raster {
  /** Pixels for one unit. */
  readonly scale: number;
  /** Room around the text for tails and outlines, in pixels. */
  readonly margin: number;
  readonly width: number;
  readonly height: number;
}

/** Larger sides are not had on every device; such a text is drawn smaller and stretched. */
const maxSide = 8192;

export function rasterOf(flow: Flow, pixelScale: number): Raster {
  const scale = Math.min(pixelScale, maxSide / (flow.width + 64), maxSide / (flow.height + 64));
  let room = 0;
  for (const { run } of flow.pieces) {
    const { fontSize, italic, stroke } = run.style;
    room = Math.max(room, fontSize * (italic ? 0.25 : 0.15) + stroke / 2);
  }
  const margin = Math.ceil(room * scale) + 1;
  return {
    scale,
    margin,
    width: Math.ceil(flow.width * scale) + margin * 2,
    height: Math.ceil(flow.height * scale) + margin * 2,
  };
}

/** Draws a text and copies it to its place, in parts when it is larger than the pen's canvas. */
export function drawFlow(flow: Flow, { scale, margin, width, height }: Raster, place: Place): void {
  for (let top = 0; top < height; top += penHeight) {
    for (let left = 0; left < width; left += penWidth) {
      const partWidth = Math.min(penWidth, width - left);
      const partHeight = Math.min(penHeight, height - top);
      pen.setTransform(1, 0, 0, 1, 0, 0);
      pen.clearRect(0, 0, partWidth, partHeight);
      pen.setTransform(scale, 0, 0, scale, margin - left, margin - top);
      drawPieces(flow.pieces, scale);
      place.sheet.source.copy(place.x + left, place.y + top, partWidth, partHeight);
    }
  }
}

/** Outlines first, so that none lies over its neighbour's letters. */
function drawPieces(pieces: readonly Piece[], scale: number): void {
  for (const piece of pieces) if (piece.run.style.stroke > 0 && !piece.run.picture) drawOutline(piece, scale);
  for (const piece of pieces) if (!piece.run.picture) drawLetters(piece, scale);
}

function drawOutline(piece: Piece, scale: number): void {
  const { style } = piece.run;
  takeFont(style);
  pen.lineWidth = style.stroke;
  pen.strokeStyle = 'black';
  pen.strokeStyle = style.strokeColor;
  pen.strokeText(piece.text, piece.x, baseline(piece, scale));
}

function drawLetters(piece: Piece, scale: number): void {
  const { style } = piece.run;
  const y = baseline(piece, scale);
  takeFont(style);
  // a colour that the browser doesn't know leaves the one before
  pen.fillStyle = 'white';
  pen.fillStyle = style.color;
  pen.fillText(piece.text, piece.x, y);
  if (!style.underline) return;
  const thickness = Math.max(1, Math.round((style.fontSize * scale) / 14)) / scale;
  pen.fillRect(piece.x, y + Math.round(style.fontSize * scale * 0.1) / scale, piece.width, thickness);
}

/** On a whole pixel, so that letters stay crisp and lines even. */
const baseline = ({ y, run }: Piece, scale: number): number =>
  Math.round((y + run.style.fontSize * ascent) * scale) / scale;
