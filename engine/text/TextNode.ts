import { fontChanges } from '../assets/fonts';
import { Node } from '../nodes/Node';
import type { Size } from '../nodes/Placed';
import { type LatePainter, Picture } from '../render/Picture';
import { stage } from '../stage/Stage';
import type { Flow, Run } from './flow';
import { TextInk } from './TextInk';
import { type CutBox, uncut } from './TextQuad';
import { forgetWidths } from './widths';

/** A node that shows text: broken into lines when it is measured, drawn when it is seen. */
export abstract class TextNode<R extends Run = Run> extends Node implements LatePainter {
  declare readonly display: Picture;
  private flow: Flow<R> | null = null;
  /** Width at which `flow` was broken into lines. */
  private wrappedAt: number | null = null;
  private ink: TextInk | null = null;
  /** The text has another place in its box. */
  private moved = false;
  /** The fonts that it was measured with. */
  private fonts = fontVersion;

  constructor() {
    super(new Picture());
    this.display.painter = this;
    this.display.roundPixels = true;
  }

  paint(): void {
    this.ink ??= new TextInk(this.display);
    const drawn = this.ink.draw(this.lines, stage.pixelScale);
    if (drawn || this.moved) this.ink.show(this.textX, this.textY, this.cutBox);
    this.moved = false;
  }

  override pixelScaleChanged(): void {
    this.display.redraw();
  }

  /** Measures anew when fonts have come since. */
  followFonts(): void {
    if (this.fonts !== fontVersion) this.textChanged();
  }

  /** The text as it stands at the present width. */
  protected get lines(): Flow<R> {
    const { wrapWidth } = this;
    if (!this.flow || this.wrappedAt !== wrapWidth) {
      this.flow = this.makeLines(wrapWidth);
      this.wrappedAt = wrapWidth;
    }
    return this.flow;
  }

  /** Width at which lines are broken; null breaks none. */
  protected abstract get wrapWidth(): number | null;
  protected abstract makeLines(wrapWidth: number | null): Flow<R>;

  /** Where the text begins in the node. */
  protected abstract get textX(): number;
  protected abstract get textY(): number;

  /** What cuts the text off. */
  protected get cutBox(): CutBox {
    return uncut;
  }

  /** Text or style are others. */
  protected textChanged(): void {
    this.fonts = fontVersion;
    this.flow = null;
    this.contentChanged();
    this.display.redraw();
  }

  /** The text stands elsewhere in its box. */
  protected textMoved(): void {
    this.moved = true;
    this.display.redraw();
  }

  protected override measure(): Size {
    return this.lines;
  }

  protected override sizeChanged(): void {
    this.textMoved();
  }

  protected override enteredStage(): void {
    this.followFonts();
    this.ink?.enteredStage(stage.pixelScale);
  }

  protected override leftStage(): void {
    this.ink?.leftStage();
  }

  protected override release(): void {
    this.ink?.release();
  }
}

/** Grows with each font that comes. */
let fontVersion = 0;

fontChanges.on('change', fontsChanged, fontChanges);

function fontsChanged(): void {
  fontVersion++;
  forgetWidths();
  tellFonts(stage);
}

function tellFonts(node: Node): void {
  if (node instanceof TextNode) node.followFonts();
  for (const child of node.children) tellFonts(child);
}
