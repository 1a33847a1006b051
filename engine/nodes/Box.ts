import { white } from '../assets/Texture2D';
import { toBgr } from '../render/color';
import { Picture } from '../render/Picture';
import { furthestEdge } from './extent';
import { Node } from './Node';
import type { Size } from './Placed';

/** Holds other nodes. Without a set size it reaches to the furthest right and lower edge of its visible children. */
export class Box extends Node {
  declare readonly display: Picture;
  private ground: string | null = null;

  constructor() {
    super(new Picture());
  }

  /** Colour over the own size; null is none. */
  get background(): string | null {
    return this.ground;
  }
  set background(color: string | null) {
    this.ground = color;
    this.drawGround(this.width, this.height);
  }

  /** Drawn by itself: what comes and goes in here doesn't have all around it put together anew. */
  get apart(): boolean {
    return this.display.isRenderGroup;
  }
  set apart(value: boolean) {
    this.display.isRenderGroup = value;
  }

  override childChanged(): void {
    if (this.setWidth === null || this.setHeight === null) this.contentChanged();
  }

  protected override measure(): Size {
    const size = { width: 0, height: 0 };
    for (const child of this.children) {
      if (!child.visible) continue;
      child.settleSize();
      const edge = furthestEdge(child);
      size.width = Math.max(size.width, edge.x);
      size.height = Math.max(size.height, edge.y);
    }
    return size;
  }

  protected override sizeChanged(width: number, height: number): void {
    if (this.ground) this.drawGround(width, height);
  }

  private drawGround(width: number, height: number): void {
    this.display.color = toBgr(this.ground ?? 'white');
    this.display.setQuad(this.ground ? white.texture : null, 0, 0, width, height);
  }
}
