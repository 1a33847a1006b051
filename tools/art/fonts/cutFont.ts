import subsetFont from 'subset-font';
import type { Work } from '../../build/Work';
import { wholeFont } from './files';
import { Sfnt } from './Sfnt';
import { woff2 } from './woff2';

/** For vertical writing, other forms of letters and kerning, which change nothing on the screens here. */
const unusedTables = ['vmtx', 'vhea', 'VORG', 'BASE', 'GSUB', 'GPOS'];

/** Where a font goes: to the client, and in the form that pictures are drawn with. */
export interface FontFiles {
  readonly web: string;
  readonly drawing?: string;
}

/** Writes the shipped sans with the characters of a text, and no others. */
export async function cutFont(
  weight: 'Regular' | 'Bold',
  text: string,
  { web, drawing }: FontFiles,
  part: Work,
): Promise<void> {
  const font = await subsetFont(wholeFont(weight), text, {
    targetFormat: 'sfnt',
    dropTables: unusedTables,
    noHinting: true,
  });
  part.write(web, await woff2(new Sfnt(font)));
  if (drawing) part.write(drawing, font);
}
