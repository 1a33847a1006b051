/*
 * Turns the drawn letters of a font into one page and a text of metrics, both written under
 * uiRes/bmfonts. Place and size of a letter come from its packed frame, found by its character.
 * How far the pen moves on comes from a real font file instead.
 */
import type { BitmapFont } from '../../content/art/kit/BitmapFont';
import type { Work } from '../build/Work';
import { wholeFont } from './fonts/files';
import { Sfnt } from './fonts/Sfnt';
import { packAtlas } from './packAtlas';
import { encode } from './pictureFiles';
import { rasterise } from './rasterise';

/**
 * Made with the first font and kept, so later fonts don't read the file again.
 */
let sans: Sfnt | undefined;

/** Writes a bitmap font: its letters on a page, and the text file that says where they are and how they are set. */
export async function writeBitmapFont(
  { name, size, margin, spacing, letters }: BitmapFont,
  part: Work,
): Promise<void> {
  sans ??= new Sfnt(wholeFont('Bold'));
  const { pages, frames } = packAtlas(
    letters.map(({ character, svg }) => ({ path: character, bitmap: rasterise(svg), whole: false })),
  );
  const [page] = pages;
  // The lines below name page 0 for all letters, so a second page could not be reached. No page at
  // all ends here too.
  if (!page || pages.length > 1) throw new Error(`The letters of "${name}" don't fit on one page.`);
  const tops = Object.values(frames).map(([, , , , , , top = 0]) => top);
  const bottoms = Object.values(frames).map(([, , , , height, , top = 0]) => top + height);
  // With tops 4 and 10 and heights 30 and 20, the line begins at 4 and ends at 34: lineHeight is
  // 30, and the yoffsets are 0 and 6.
  const top = Math.min(...tops);
  const lineHeight = Math.max(...bottoms) - top;
  const lines = letters.map(({ character, text }) => {
    const [, x, y, width, height, offsetX = 0, offsetY = 0] = frames[character] ?? [0, 0, 0, 0, 0];
    // A character may stand for a longer text, so the advances of all its letters add up. With
    // spacing 2, size 40 and advances 0.5 and 0.6 it is 2 + 20 + 24 = 46. Half of the spacing goes
    // before the letter, by way of xoffset.
    const advance = [...text].reduce((sum, letter) => sum + (sans?.advance(letter) ?? 0) * size, spacing);
    return (
      `char id=${character.codePointAt(0)} x=${x} y=${y} width=${width} height=${height} ` +
      `xoffset=${Math.round(offsetX - margin + spacing / 2)} yoffset=${offsetY - top} ` +
      `xadvance=${Math.round(advance)} page=0 chnl=15`
    );
  });
  const file = [
    `info face="${name}" size=${size}`,
    `common lineHeight=${lineHeight} base=${lineHeight} scaleW=${page.width} scaleH=${page.height} pages=1 packed=0`,
    `page id=0 file="${name}.png"`,
    `chars count=${lines.length}`,
    ...lines,
    '',
  ].join('\n');
  const path = `uiRes/bmfonts/${name}`;
  part.writeResource(`${path}.fnt`, file);
  part.writeResource(`${path}.png`, await encode(page, '.png'));
}
