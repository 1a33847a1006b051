/*
 * Stretches a white texture over the node's settled size and tints it, so a new colour needs a
 * redraw but no new layout.
 */
import { white } from '../assets/Texture2D';
import { toBgr } from '../render/color';
import { Picture } from '../render/Picture';
import { Node } from './Node';

/** One colour over its own size: covers, lines. */
export class Shape extends Node {
  /**
   * Only narrows the type; a real field could overwrite the display that the base constructor
   * assigned.
   */
  declare readonly display: Picture;
  private paint = '#000000';

  constructor() {
    super(new Picture());
    this.display.color = toBgr(this.paint);
  }

  get color(): string {
    return this.paint;
  }
  set color(value: string) {
    this.paint = value;
    this.display.color = toBgr(value);
    this.display.redraw();
  }

  override valueKey(): string {
    return 'color';
  }

  /**
   * Called while settling, only when width or height really differs.
   */
  protected override sizeChanged(width: number, height: number): void {
    this.display.setQuad(white.texture, 0, 0, width, height);
  }
}
