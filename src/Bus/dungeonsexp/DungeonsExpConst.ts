import type { Image, Node } from '#engine';
import { Language } from '#src/Const/Language';
import { UE } from '#src/Const/UE';
import { letters } from './ratings';

/** Row of `cfg_inspire` with what an inspire raises. */
export const inspireRow = 7;

/** Names of the pictures where they aren't the letters. */
const pictures: { readonly [letter: string]: string } = { SS: 'doubleS', SSS: '3S' };

/** Shows a rating, by its place in `letters`. */
export function setImgRating(image: Image, rating: number): void {
  const letter = letters[rating] ?? letters[0];
  image.skin = `uiRes/expDungeon/img_flatfont_score_${pictures[letter] ?? letter}.png`;
}

/** Has a rating light up that has just changed. */
export function flashRating(image: Image, scanBox: Node): void {
  const middle = ({ width, height }: Node) => ({ x: width / 2, y: height / 2 });
  m.ueMgr.show(UE.UE_BRUSH_SCANNING, scanBox, middle(scanBox));
  m.ueMgr.show(UE.UE_ANI_EQUIP, image, middle(image), () => m.ueMgr.hide(UE.UE_BRUSH_SCANNING, scanBox));
}

/** Experience in whole units: "9999", "1万", "1亿". */
export function formatExp(exp: number): string {
  const whole = Math.round(exp);
  const power = Math.floor((String(whole).length - 1) / 4);
  if (power < 1) return String(whole);
  const unit = m.st.getLanguage(power > 1 ? Language.COM_BILLION : Language.COM_MILLION);
  return Math.round(whole / 10_000 ** power) + unit;
}
