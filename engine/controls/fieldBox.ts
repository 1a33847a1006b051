import { cssFont } from '../text/pen';
import type { Look } from '../text/StyledText';

/** Where the page's field lies on a text input, and the CSS of its size and text. */
export interface FieldBox {
  readonly top: number;
  readonly css: Partial<CSSStyleDeclaration>;
}

/** Sets the text of the page's field as a label draws it, from `textTop` down. */
export function fieldBox(
  look: Look,
  width: number,
  height: number,
  textTop: number,
  multiline: boolean,
): FieldBox {
  const { fontSize, leading, stroke } = look;
  // tails stick out of a line that is as high as its font, and the browser would cut them off
  const tail = fontSize / 2;
  const lineHeight = multiline ? fontSize + leading : fontSize + tail * 2;
  const css = {
    font: cssFont(look),
    lineHeight: `${lineHeight}px`,
    letterSpacing: `${look.letterSpacing}px`,
    color: look.color || 'white',
    textAlign: look.align,
    width: `${width}px`,
    height: `${multiline ? height - textTop + tail * 2 : lineHeight}px`,
    padding: `${multiline ? tail - leading / 2 : 0}px 0`,
    webkitTextStroke: `${stroke}px ${look.strokeColor}`,
    paintOrder: 'stroke',
  };
  return { top: textTop - tail, css };
}
