import { type Node, RichText, type RichTextStyle, set } from '#engine';
import { toSpans } from './segments';

/** A block of text to be made. What is absent, 0 or empty takes its default. */
export interface divItem {
  readonly parent: Node;
  /** Segment markup. */
  readonly txt?: string;
  /** Name of the node; "div". */
  readonly div_name?: string;
  /** 26 */
  readonly fontsize?: number;
  /** 12 */
  readonly leading?: number;
  /** Width; that of the parent. */
  readonly w?: number;
  readonly color?: string;
  readonly x?: number;
  readonly y?: number;
  /** Width units in a line; as many as fit. */
  readonly word_num?: number;
}

/** Text that goes by `divItem`, on its parent, as high as its lines. */
export function createDiv(item: divItem): RichText {
  const element = new RichText();
  element.name = item.div_name || 'div';
  element.x = item.x ?? 0;
  element.y = item.y ?? 0;
  const width = item.w || item.parent.width;
  setBlockStyle(element, { width, fontSize: item.fontsize, leading: item.leading, color: item.color });
  item.parent.addChild(element);
  return changeContent(element, item);
}

/** Gives a block another text; its style stays. */
export function changeContent(element: RichText, { txt = '', word_num }: divItem): RichText {
  const { fontSize } = element.style;
  const perLine = word_num || Math.floor((element.width - 2 * element.x) / fontSize);
  const { innerHtml, hang_num } = changeTxt(txt, perLine);
  element.markup = innerHtml;
  fitHeight(element, hang_num);
  return element;
}

/** Segment markup as markup, and how many lines it takes; "<br/>" ends a paragraph. */
export function changeTxt(text: string, perLine: number): { innerHtml: string; hang_num: number } {
  let innerHtml = '';
  let hang_num = 0;
  for (const paragraph of text.split('<br/>')) {
    const { markup, length } = toSpans(paragraph, false);
    innerHtml += innerHtml && '<br/>';
    innerHtml += markup;
    hang_num += Math.ceil(length / Math.max(1, perLine));
  }
  return { innerHtml, hang_num };
}

/** The look that all blocks share. */
export function setBlockStyle(
  element: RichText,
  { width, fontSize, leading, color }: Partial<RichTextStyle>,
): void {
  const size = fontSize || 26;
  const room = leading || 12;
  set(element.style, {
    family: 'Microsoft YaHei',
    valign: 'middle',
    width,
    fontSize: size,
    leading: room,
    lineHeight: size + room,
    color: color || '#fcf5f5',
  });
}

/** Room for so many lines, and for more when the text takes more. */
export function fitHeight(element: RichText, lines: number): void {
  const { fontSize, leading } = element.style;
  element.height = Math.max(0, lines * (fontSize + leading) - leading, element.contentHeight);
}
