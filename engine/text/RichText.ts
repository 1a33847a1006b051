/*
 * Shows markup as runs of text and child pictures. A change of the markup or the style drops the
 * runs; `arrange` reads them anew, settles the pictures and moves them to the room that the flowed
 * lines keep for them. Taps are matched against the pieces of the same lines.
 */
import { Image } from '../controls/Image';
import type { Size } from '../nodes/Placed';
import { settle } from '../nodes/settling';
import type { PointerInfo } from '../pointer/PointerInfo';
import { type Flow, flowText } from './flow';
import { type MarkupImage, type MarkupRun, readMarkup } from './markup';
import { liveStyle, type RichTextStyle } from './RichTextStyle';
import { TextNode } from './TextNode';
import { shareBefore } from './TextStyle';

/** A run whose picture, if it is one, is a child. */
interface RichRun extends MarkupRun {
  readonly picture?: Image;
}

/** Room around a link that still counts as a hit. */
const linkRoom = 8;

/** Text with colours, pictures and links. */
export class RichText extends TextNode<RichRun> {
  /** Every key may be written at any time. */
  readonly style: RichTextStyle = liveStyle(this, () => this.markupChanged());
  private source = '';
  /** Null until the markup is read again. */
  private runs: readonly RichRun[] | null = null;
  private readonly images: Image[] = [];
  /**
   * True while `arrange` moves the pictures, so that their moves don't count as changes of the
   * text.
   */
  private placing = false;
  /**
   * Link under the last press; a click tells an address only if it is the same one.
   */
  private pressedLink: string | null = null;

  get markup(): string {
    return this.source;
  }
  set markup(value: string) {
    const markup = value ?? '';
    if (markup === this.source) return;
    this.source = markup;
    this.markupChanged();
  }

  get contentWidth(): number {
    settle();
    return this.measure().width;
  }
  get contentHeight(): number {
    settle();
    return this.lines.height;
  }

  override valueKey(value: string | number): string | null {
    return typeof value === 'string' ? 'markup' : null;
  }

  override get reacts(): boolean {
    return super.reacts || (this.runs?.some((run) => run.href !== null) ?? false);
  }

  override reactsAt(x: number, y: number): boolean {
    return super.reacts || this.linkAt(x, y) !== null;
  }

  /** A tap on a link tells its address; the layer never opens it. */
  override react({ kind, stageX, stageY }: PointerInfo): void {
    if (kind !== 'down' && kind !== 'click') return;
    const { x, y } = this.fromStage(stageX, stageY);
    const href = this.linkAt(x, y);
    if (kind === 'down') this.pressedLink = href;
    else if (href !== null && href === this.pressedLink) this.emit('link', { href });
  }

  /** A picture came or changed its size. */
  override childChanged(): void {
    if (!this.placing) this.textChanged();
  }

  protected override arrange(): void {
    // The runs come first, since the lines are made of them, and the sizes of the pictures next,
    // since `textX` and `textY` depend on the size of the lines.
    this.runs ??= this.readRuns();
    for (const image of this.images) image.settleSize();
    const { textX, textY } = this;
    this.placing = true;
    for (const { run, x, y } of this.lines.pieces) run.picture?.moveTo(textX + x, textY + y);
    this.placing = false;
  }

  protected override measure(): Size {
    const { width, height } = this.lines;
    return { width: this.style.paddingLeft + width, height };
  }

  protected override get wrapWidth(): number | null {
    const { setWidth, style } = this;
    // A width of 300 with a padding of 20 leaves 280 for the lines.
    return style.wordWrap && setWidth !== null ? setWidth - style.paddingLeft : null;
  }

  protected override makeLines(wrapWidth: number | null): Flow<RichRun> {
    const { align, leading, lineHeight } = this.style;
    return flowText(this.runs ?? [], { wrapWidth, align, leading, lineHeight });
  }

  protected override get textX(): number {
    const { paddingLeft, align } = this.style;
    // With a width of 300, a padding of 20 and lines of 180, the room is 100: text aligned to the
    // right starts at 120 and ends at 300.
    const room = this.setWidth === null ? 0 : this.setWidth - paddingLeft - this.lines.width;
    return paddingLeft + room * shareBefore(align);
  }
  protected override get textY(): number {
    const room = this.setHeight === null ? 0 : this.setHeight - this.lines.height;
    return room * shareBefore(this.style.valign);
  }

  private markupChanged(): void {
    // Runs carry a copy of the style, so a changed key outdates them just as changed markup does.
    this.runs = null;
    this.textChanged();
  }

  /** Reads the markup. Pictures keep their nodes, so that none blinks when only the text around it changes. */
  private readRuns(): RichRun[] {
    const { fontSize, color, bold, letterSpacing, stroke, strokeColor } = this.style;
    const style = { fontSize, color, bold, letterSpacing, stroke, strokeColor, ...upright };
    // Empties `images`, which `showImage` fills again. Pictures are matched by their order: when
    // two become one, the first node takes the new source and the second is destroyed below.
    const former = this.images.splice(0);
    const runs = readMarkup(this.source, style).map((run) =>
      run.image ? { ...run, picture: this.showImage(run.image, former.shift()) } : run,
    );
    for (const image of former) image.destroy();
    return runs;
  }

  /**
   * Adds a child only when no former picture is handed in.
   */
  private showImage({ src, width, height }: MarkupImage, image = this.addChild(new Image())): Image {
    this.images.push(image);
    image.skin = src;
    image.width = width;
    image.height = height;
    return image;
  }

  /** Address of the link at a place of the node. */
  private linkAt(x: number, y: number): string | null {
    const { textX, textY } = this;
    for (const { run, x: left, y: top, width } of this.lines.pieces) {
      // A link of font size 24 that starts at 100, 0 and is 50 wide is hit from 92 to below 158
      // across and from -8 to below 32 down. Where the rooms of two links overlap, the earlier
      // piece wins.
      const height = run.picture?.height ?? run.style.fontSize;
      const inX = x >= textX + left - linkRoom && x < textX + left + width + linkRoom;
      const inY = y >= textY + top - linkRoom && y < textY + top + height + linkRoom;
      if (run.href !== null && inX && inY) return run.href;
    }
    return null;
  }
}

/**
 * The part of a run's style for which `RichTextStyle` has no keys.
 */
const upright = { italic: false, underline: false, rise: 0, bitmap: null };
