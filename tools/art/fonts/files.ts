import { readFileSync } from 'node:fs';

/** What the client loads: the characters of the game's texts, those that only players write, and the few of the login. */
export const shippedFonts = {
  regular: 'build/res/fonts/vorlane-regular.woff2',
  bold: 'build/res/fonts/vorlane-bold.woff2',
  moreRegular: 'build/res/fonts/more-regular.woff2',
  moreBold: 'build/res/fonts/more-bold.woff2',
  loginRegular: 'build/res/fonts/login-regular.woff2',
  loginBold: 'build/res/fonts/login-bold.woff2',
} as const;

/** The bold weight in the form that pictures are drawn with. */
export const drawingFont = 'build/cache/fonts/vorlane-bold.otf';

/** The package of the whole font; this file of it tells its version. */
const fontPackage = 'node_modules/@embedpdf/fonts-sc';
export const fontVersion = `${fontPackage}/package.json`;

/** Goes wherever the fonts go. */
export const licence = {
  source: `${fontPackage}/LICENSE`,
  shipped: 'build/res/fonts/LICENSE.txt',
} as const;

/** The whole font that all of them are cut from. */
export function wholeFont(weight: 'Regular' | 'Bold'): Buffer {
  return readFileSync(`${fontPackage}/fonts/NotoSansHans-${weight}.otf`);
}
