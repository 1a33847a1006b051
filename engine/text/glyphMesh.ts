/*
 * Builds one textured rectangle for each letter that the font has. A first pass walks the pieces
 * and collects glyphs with their positions, so that the second can fill arrays of exactly the
 * right length.
 */
import type { BitmapFont, Glyph } from '../assets/fonts';
import type { PictureMesh } from '../render/Picture';
import type { Piece } from './flow';

/** Letters of a bitmap font as parts of its page, in their own size. */
export function glyphMesh(
  pieces: readonly Piece[],
  font: BitmapFont,
  left: number,
  top: number,
): PictureMesh {
  const letters: { glyph: Glyph; x: number; y: number }[] = [];
  for (const { text, run, x: start, y } of pieces) {
    let x = start;
    for (const letter of text) {
      const glyph = font.glyphs.get(letter);
      if (glyph) letters.push({ glyph, x: left + x + glyph.offsetX, y: top + y + glyph.offsetY });
      // A letter without a glyph draws nothing and moves on by the letter spacing alone.
      x += (glyph?.advance ?? 0) + run.style.letterSpacing;
    }
  }
  const positions = new Float32Array(letters.length * 8);
  const uvs = new Float32Array(letters.length * 8);
  // Corner numbers have to fit into 16 bits, which they do for up to 16384 letters.
  const indices = new Uint16Array(letters.length * 6);
  const { width: pageWidth, height: pageHeight } = font.texture.source;
  letters.forEach(({ glyph, x, y }, index) => {
    const { width, height } = glyph;
    // The third letter has index 2: its corners start at 8, its coordinates at 16 and its indices
    // at 12.
    const corner = index * 4;
    positions.set([x, y, x + width, y, x + width, y + height, x, y + height], corner * 2);
    const u0 = glyph.x / pageWidth;
    const u1 = (glyph.x + width) / pageWidth;
    const v0 = glyph.y / pageHeight;
    const v1 = (glyph.y + height) / pageHeight;
    uvs.set([u0, v0, u1, v0, u1, v1, u0, v1], corner * 2);
    indices.set([corner, corner + 1, corner + 2, corner, corner + 2, corner + 3], index * 6);
  });
  return { positions, uvs, indices };
}
