import { getBitmapFont } from '../assets/fonts';
import { settle } from '../nodes/settling';
import { type Flow, flowText, noText } from './flow';
import { StyledText } from './StyledText';
import { type CutBox, uncut } from './TextQuad';
import { shareBefore } from './TextStyle';

/**
 * What becomes of text that is longer than the set box: "clip" shows its beginning, "ellipsis" keeps it on its lines
 * and ends them in "…".
 */
type Overflow = 'visible' | 'clip' | 'ellipsis';

/** Look of a label; the same keys style the label inside other controls. */
export type LabelStyle = Pick<
  StyledText,
  | 'font'
  | 'fontSize'
  | 'color'
  | 'bold'
  | 'underline'
  | 'stroke'
  | 'strokeColor'
  | 'align'
  | 'valign'
  | 'wordWrap'
  | 'leading'
  | 'letterSpacing'
  | 'left'
>;

/** Plain text in one style, never markup: names of players go here. */
export class Label extends StyledText {
  private content = '';
  private cutting: Overflow = 'visible';

  /** A line feed breaks the line, and so do the characters "\" and "n". */
  get text(): string {
    return this.content;
  }
  set text(value: string | number | null | undefined) {
    const text = value === null || value === undefined ? '' : String(value);
    if (text === this.content) return;
    this.content = text;
    this.textChanged();
  }

  get overflow(): Overflow {
    return this.cutting;
  }
  set overflow(value: Overflow) {
    this.cutting = value;
    this.textChanged();
  }

  get textWidth(): number {
    settle();
    return this.lines.width;
  }
  get textHeight(): number {
    settle();
    return this.lines.height;
  }

  override valueKey(): string {
    return 'text';
  }

  protected override get wrapWidth(): number | null {
    return this.wordWrap || this.cutting === 'ellipsis' ? this.setWidth || null : null;
  }

  protected override makeLines(wrapWidth: number | null): Flow {
    const text = this.content.replace(/\\n|\r\n?/g, '\n');
    if (this.cutting !== 'ellipsis' || wrapWidth === null)
      return this.linesOf(text, this.look.color, wrapWidth);
    const lines = text.split('\n').map((line) => this.shorten(line, wrapWidth));
    return this.linesOf(lines.join('\n'), this.look.color, null);
  }

  protected linesOf(text: string, color: string, wrapWidth: number | null): Flow {
    if (text === '') return noText;
    const { align, leading, font } = this.look;
    const style = { ...this.look, color, bitmap: getBitmapFont(font) };
    return flowText([{ text, style }], { wrapWidth, align, leading, lineHeight: null });
  }

  /** As much of a line as there is room for. */
  private shorten(line: string, room: number): string {
    const letters = [...line];
    let shown = line;
    while (letters.length > 0 && this.linesOf(shown, this.look.color, null).width > room) {
      letters.pop();
      shown = `${letters.join('').trimEnd()}…`;
    }
    return shown;
  }

  protected override get textX(): number {
    return this.textStart(this.settledWidth - this.lines.width, shareBefore(this.align));
  }
  protected override get textY(): number {
    return this.textStart(this.settledHeight - this.lines.height, shareBefore(this.valign));
  }

  /** Text that fits is not cut: its tails may stick out of the box. */
  protected override get cutBox(): CutBox {
    if (this.cutting === 'visible') return uncut;
    const { settledWidth, settledHeight, lines } = this;
    return {
      width: lines.width > settledWidth ? settledWidth : null,
      height: lines.height > settledHeight ? settledHeight : null,
    };
  }

  /** `room` is what the text leaves of its box, below 0 when it is longer. */
  private textStart(room: number, share: number): number {
    return room < 0 && this.cutting === 'clip' ? 0 : room * share;
  }
}
