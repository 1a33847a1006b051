import { RichText, Script, set } from '#engine';
import { parseBBCode } from '#src/Torv/TorvEngine/EngineUI/richText/bbCode';
import { convertAll } from '#src/Torv/TorvEngine/EngineUI/richText/tags';

/** Fills the rich text in a box from BB code. The box is as large as the text, and stands in its parent by `valign`. */
export class BBCodeComp extends Script {
  bbcode = '';
  family = 'MicrosoftYaHei';
  fontSize = 22;
  color = '#E5E5E5';
  /** The text; the child called "html" when it isn't set. */
  htmlDiv: RichText | null = null;
  align: 'left' | 'center' | 'right' = 'left';
  valign: 'top' | 'middle' | 'bottom' = 'top';
  leading: number | null = null;
  /** Where lines break. */
  width: number | null = null;
  private isInit = false;

  override onAwake(): void {
    if (this.isInit) return;
    this.isInit = true;
    const child = this.owner.getChildByName('html');
    if (child instanceof RichText) this.htmlDiv ??= child;
    const { family, fontSize, color, align, valign, leading, width } = this;
    if (this.htmlDiv) {
      set(this.htmlDiv.style, { family, fontSize, color, align, valign, width });
      this.setLeading(leading);
      if (this.bbcode.trim()) this.htmlDiv.markup = parseBBCode(this.bbcode);
    }
    const top = valign === 'top' ? 0 : null;
    const centerY = valign === 'middle' ? 0 : null;
    const bottom = valign === 'bottom' ? 0 : null;
    set(this.owner, { top, centerY, bottom });
  }

  setBBCode(bbcode: string): void {
    this.onAwake();
    this.bbcode = bbcode;
    if (this.htmlDiv) this.htmlDiv.markup = parseBBCode(convertAll(bbcode));
  }

  /** An absent value changes nothing. */
  setLeading(value: number | null | undefined): void {
    if (this.htmlDiv && typeof value === 'number') this.htmlDiv.style.leading = value;
  }

  /** An absent value changes nothing. */
  setLetterSpacing(value: number | null | undefined): void {
    if (this.htmlDiv && typeof value === 'number') this.htmlDiv.style.letterSpacing = value;
  }

  getStyle(): RichText['style'] | undefined {
    return this.htmlDiv?.style;
  }

  setBoxAlign(value: 'left' | 'center' | 'right'): void {
    const left = value === 'left' ? 0 : null;
    const centerX = value === 'center' ? 0 : null;
    const right = value === 'right' ? 0 : null;
    set(this.owner, { left, centerX, right });
  }
}
