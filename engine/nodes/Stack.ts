import { Box } from './Box';
import type { Node } from './Node';

/** Places its visible children one after the other along one axis, in child order. */
export abstract class Stack extends Box {
  private space = 0;

  /** Room between two children. */
  get gap(): number {
    return this.space;
  }
  set gap(value: number) {
    this.space = value;
    this.contentChanged();
  }

  override childChanged(): void {
    this.contentChanged();
  }

  /** Where the next child begins after this one was placed. */
  protected abstract put(child: Node, start: number): number;

  protected override arrange(): void {
    let start = 0;
    for (const child of this.children) {
      if (!child.visible) continue;
      child.settleSize();
      start = this.put(child, start) + this.space;
    }
  }
}

/** Children below one another. */
export class VBox extends Stack {
  protected override put(child: Node, start: number): number {
    const length = child.settledHeight * Math.abs(child.scaleY);
    child.moveTo(child.settledX, start + child.display.pivot.y * child.scaleY);
    return start + length;
  }
}

/** Children beside one another. */
export class HBox extends Stack {
  protected override put(child: Node, start: number): number {
    const length = child.settledWidth * Math.abs(child.scaleX);
    child.moveTo(start + child.display.pivot.x * child.scaleX, child.settledY);
    return start + length;
  }
}
