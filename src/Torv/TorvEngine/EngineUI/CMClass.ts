import { type Node, RichText } from '#engine';
import { fitHeight, setBlockStyle } from './richText/blocks';
import { returnTxtLen, returnTxtStyleItem, toSpans, txtSpan } from './richText/segments';

/** Width units in a line, however wide the block is. */
const unitsPerLine = 15;

/** Blocks of text as chat messages have them: one paragraph of styled segments. */
export class CMClass {
  static readonly txtSpan = txtSpan;
  static readonly returnTxtLen = returnTxtLen;
  static readonly returnTxtStyleItem = returnTxtStyleItem;

  /** A block with its text, on its parent; it takes touches. */
  static txtDiv(
    parent: Node,
    text: string,
    color?: string,
    fontSize?: number,
    x?: number,
    y?: number,
    width?: number,
  ): RichText {
    const element = CMClass.createChatDiv(parent, color, fontSize, x, y, width);
    const { innerHtml, font_len } = CMClass.changeTxt(text);
    element.markup = innerHtml;
    fitHeight(element, Math.ceil(font_len / unitsPerLine));
    element.hit = 'area';
    return element;
  }

  static createChatDiv(
    parent: Node,
    color?: string,
    fontSize?: number,
    x = 0,
    y = 0,
    width?: number,
  ): RichText {
    const element = parent.addChild(new RichText());
    element.name = 'div';
    element.x = x;
    element.y = y;
    setBlockStyle(element, { width: width || null, fontSize, color });
    return element;
  }

  /** `font_len` counts the width units. */
  static changeTxt(text: string): { innerHtml: string; font_len: number } {
    const { markup, length } = toSpans(text, true);
    return { innerHtml: markup, font_len: length };
  }

  /** "id=7#" as the name of that monster. */
  static returnMosterName(text: string): string {
    return text.replace(/id=(\d+)#/g, (_, id) => m.st.getMosterName(id) ?? '');
  }
}
