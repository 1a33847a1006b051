import { copyFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import type { Report, Step } from '../../build/Step';
import { Products } from '../Products';
import { allCharacters, type Characters, loginCharacters, textFolders } from './characters';
import { drawingFont, licence, shippedFonts, wholeFont } from './files';
import { Sfnt } from './Sfnt';
import { woff2 } from './woff2';

/** For vertical writing, other forms of letters and kerning, which change nothing on the screens here. */
const unusedTables = ['vmtx', 'vhea', 'VORG', 'BASE', 'GSUB', 'GPOS'];

/** Cuts the shipped sans down to the characters that players may see. */
export const fontsStep: Step = {
  name: 'fonts',
  inputs: [...textFolders, 'tools/art/fonts'],
  outputs: [...Object.values(shippedFonts), drawingFont, licence.shipped],
  async run(report) {
    const all = allCharacters();
    const login = loginCharacters();
    const products = new Products('build/cache/fonts.json', 'tools/art/fonts');
    await Promise.all([
      makeFont(products, 'Regular', all, shippedFonts.regular),
      makeFont(products, 'Bold', all, shippedFonts.bold, drawingFont),
      makeFont(products, 'Regular', login, shippedFonts.loginRegular),
      makeFont(products, 'Bold', login, shippedFonts.loginBold),
    ]);
    products.finish();
    copyFileSync(licence.source, licence.shipped);
    reportMissing(all, report);
  },
};

async function makeFont(
  products: Products,
  weight: 'Regular' | 'Bold',
  characters: Characters,
  webFile: string,
  drawingFile?: string,
): Promise<void> {
  const text = [...characters.keys()].sort().join('');
  await products.make(webFile, text, async () => {
    const font = await subsetFont(wholeFont(weight), text, {
      targetFormat: 'sfnt',
      dropTables: unusedTables,
      noHinting: true,
    });
    const files = new Map([[webFile, await woff2(new Sfnt(font))]]);
    if (drawingFile) files.set(drawingFile, font);
    return files;
  });
}

function reportMissing(characters: Characters, report: Report): void {
  const font = new Sfnt(wholeFont('Regular'));
  for (const [character, file] of characters) {
    if (file && !font.has(character)) report.missing('character', character, file);
  }
}
