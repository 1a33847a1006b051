import { type RichText, type RichTextStyle, set } from '#engine';
import { openLink } from './openLink';
import { UBBParser } from './UBBParser';

/** Puts text and style on a rich text. */
export class HtmlUtil {
  static setUBBText(
    element: RichText,
    text: string | null | undefined,
    color?: string,
    size?: number,
    align?: RichTextStyle['align'],
  ): void {
    HtmlUtil.setText(element, UBBParser.inst.parse(text), color, size, align);
  }

  static setText(
    element: RichText,
    text: string,
    color = '#B2B2B2',
    size = 24,
    align: RichTextStyle['align'] = 'left',
  ): void {
    HtmlUtil.setColor(element, color);
    HtmlUtil.setFontSize(element, size);
    HtmlUtil.setAlign(element, align);
    element.style.wordWrap = true;
    element.markup = text;
    element.on('link', openLink, HtmlUtil);
  }

  static setSize(element: RichText, width: number, height: number): void {
    set(element.style, { width, height });
  }

  static setAlign(element: RichText, align: RichTextStyle['align']): void {
    set(element.style, { align, valign: 'top', leading: 5 });
  }

  static setFontSize(element: RichText, fontSize: number): void {
    element.style.fontSize = fontSize;
  }

  static setColor(element: RichText, color: string): void {
    element.style.color = color;
  }

  static setStroke(element: RichText, stroke = 1, strokeColor = '#000000'): void {
    set(element.style, { stroke, strokeColor });
  }

  static addColor(text: string, color = '#4cc84c'): string {
    return `<span style='color:${color};'>${text}</span>`;
  }

  static addLink(text: string, link: string, color = '#4cc84c'): string {
    return `<a href='${link}' style='color:${color};'>${text}</a>`;
  }
}
