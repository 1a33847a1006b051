import { Container } from 'pixi.js';
import { furthestEdge } from './extent';
import { Node } from './Node';
import type { Size } from './Placed';

/** Holds other nodes. Without a set size it reaches to the furthest right and lower edge of its visible children. */
export class Box extends Node {
  constructor() {
    super(new Container());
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
}
