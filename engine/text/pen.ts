import { fontFamily } from '../assets/fonts';
import type { TextStyle } from './TextStyle';

/** Texts are drawn here, part by part, and copied to where they are shown from. */
export const penWidth = 2048;
export const penHeight = 512;

export const pen = makePen();

function makePen(): CanvasRenderingContext2D {
  const canvas = document.createElement('canvas');
  canvas.width = penWidth;
  canvas.height = penHeight;
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('The browser gives no 2D canvas.');
  context.lineJoin = 'round';
  return context;
}

/** CSS fonts by size; those of other cuts lie far beyond every size. */
const fonts = new Map<number, string>();
const boldFrom = 100_000;
const italicFrom = 200_000;
/** "" when the pen must look its font up again. */
let currentFont = '';
let currentSpacing = 0;

/** The font of a style as CSS writes it. */
export function cssFont({ fontSize, bold, italic }: Pick<TextStyle, 'fontSize' | 'bold' | 'italic'>): string {
  const key = fontSize + (bold ? boldFrom : 0) + (italic ? italicFrom : 0);
  let font = fonts.get(key);
  if (!font) {
    font = `${italic ? 'italic ' : ''}${bold ? 700 : 400} ${fontSize}px ${fontFamily}, sans-serif`;
    fonts.set(key, font);
  }
  return font;
}

/** Makes the pen write in a style; what it has already costs nothing. */
export function takeFont(style: TextStyle): void {
  const font = cssFont(style);
  if (font !== currentFont) {
    pen.font = font;
    currentFont = font;
  }
  if (style.letterSpacing !== currentSpacing) {
    pen.letterSpacing = `${style.letterSpacing}px`;
    currentSpacing = style.letterSpacing;
  }
}

/** The same name may stand for another font now. */
export function forgetFont(): void {
  currentFont = '';
}
