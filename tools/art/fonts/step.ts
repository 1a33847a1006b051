/*
 * Gathers three sets of characters and cuts each from the Regular and the Bold whole font, which
 * gives six web files; the bold cut of all texts is also written for drawing pictures. The licence
 * is written next to them. At the end, characters used in texts are looked up in the whole Regular
 * font, and those it lacks are reported.
 */
import { readFileSync } from 'node:fs';
import type { Job } from '../../build/Job';
import { versionOfPath } from '../../load.mjs';
import { type Characters, characters, textFolders } from './characters';
import { cutFont, type FontFiles } from './cutFont';
import { drawingFont, fontVersion, licence, shippedFonts, wholeFont } from './files';
import { Sfnt } from './Sfnt';

/** Cuts the shipped sans down to the characters that players may see. */
export default function cutFonts(job: Job): void {
  job.watch(...textFolders, fontVersion);
  const { all, more, login } = characters();
  const { regular, bold, moreRegular, moreBold, loginRegular, loginBold } = shippedFonts;
  cut('Regular', all, { web: regular });
  cut('Bold', all, { web: bold, drawing: drawingFont });
  cut('Regular', more, { web: moreRegular });
  cut('Bold', more, { web: moreBold });
  cut('Regular', login, { web: loginRegular });
  cut('Bold', login, { web: loginBold });
  job.write(licence.shipped, readFileSync(licence.source));

  const font = new Sfnt(wholeFont('Regular'));
  for (const [character, file] of all) {
    // The path is empty for characters that come from the fixed sets alone, so these are not
    // reported.
    if (file && !font.has(character)) job.missing('character', character, file);
  }

  function cut(weight: 'Regular' | 'Bold', characters: Characters, files: FontFiles): void {
    // Sorted, so the same characters give the same text whatever order the files were read in.
    const text = [...characters.keys()].sort().join('');
    const version = job.versionOf('tools/art/fonts/cutFont.ts') + versionOfPath(fontVersion);
    job.part(files.web, version + text, (part) => cutFont(weight, text, files, part));
  }
}
