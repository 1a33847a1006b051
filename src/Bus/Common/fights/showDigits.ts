import { Image, type Node, set } from '#engine';

/** Places of a pair's digits, and of one that stands alone. */
const [first, second, alone] = [0, 35, 20];

/** Path of a digit's picture. */
export const digitPicture = (digit: number | string): string =>
  `uiRes/neutralBossCopy/fclip_climb_${digit}.png`;

/** Writes a number of up to two digits into a box with a picture for each. */
export function showDigits(box: Node, digits: number | string): void {
  const text = String(digits);
  const pictures = box.children.filter((child) => child instanceof Image);
  for (const [i, picture] of pictures.slice(0, 2).entries()) {
    const digit = text[i];
    picture.skin = digit ? digitPicture(digit) : '';
    const place = i === 1 ? second : text.length > 1 ? first : alone;
    set(picture, { x: place + (picture.height - picture.width) / 2 });
  }
}
