import { type RichText, type RichTextStyle, set } from '#engine';
import { bbcodeValueMap, parseBBCode } from './richText/bbCode';
import * as blocks from './richText/blocks';
import * as segments from './richText/segments';
import * as skillText from './richText/skillText';
import * as tags from './richText/tags';

export type { divItem } from './richText/blocks';

export const RichTextAlignType = { left: 'left', right: 'right', center: 'center' } as const;
export const RichTextVAlignType = { top: 'top', bottom: 'bottom', middle: 'middle' } as const;

/**
 * Turns the markups of tables and features into that of the engine's rich text. Nothing is escaped: what players and
 * servers contribute goes through `escapeMarkup` first.
 */
export class RichTxt {
  static readonly bbcodeValueMap = bbcodeValueMap;

  static readonly createDiv = blocks.createDiv;
  static readonly changeContent = blocks.changeContent;
  static readonly changeTxt = blocks.changeTxt;
  static readonly txtSpan = segments.txtSpan;
  static readonly returnTxtLen = segments.returnTxtLen;
  static readonly returnTxtStyleItem = segments.returnTxtStyleItem;

  static readonly convertIMG = tags.convertIMG;
  static readonly convertItemID = tags.convertItemID;
  static readonly convertColor = tags.convertColor;
  static readonly convertAll = tags.convertAll;
  static readonly parseBBCode = parseBBCode;

  static readonly convertTable = skillText.convertTable;
  static readonly convertFormula = skillText.convertFormula;
  static readonly convertSkillDesByLv = skillText.convertSkillDesByLv;

  /** A text in one style; `isBreak` ends the line. */
  static HtmlDivFont(
    text: string | number,
    color = '#FFFFFF',
    isBreak = false,
    fontSize = 26,
    family = 'Microsoft YaHei',
    bold = false,
  ): string {
    const style = `${bold ? 'font-weight:bold;' : ''}font:${fontSize}px ${family}`;
    return `<span style='${style}' color='${color}'>${text}</span>${isBreak ? '<br>' : ''}`;
  }

  /** The usual look of a rich text, changed by what the given style names. */
  static setStyle(element: RichText, style?: Partial<RichTextStyle>): void {
    set(element.style, {
      family: 'MicrosoftYaHei',
      fontSize: 22,
      color: '#E5E5E5',
      leading: 16,
      ...style,
    });
  }
}
