import { List, type Node, type Point } from '#engine';

/** A list whose cells may start at its right or lower edge. */
export class ReverseListRunTime<N extends Node = Node, Record = unknown> extends List<N, Record> {
  private isMirrored = { x: false, y: false };
  private isInColumns = false;

  /** `isVertical` fills line by line; otherwise each column is filled before the next one. */
  init(mirrorX = true, mirrorY = false, isVertical = false): void {
    this.isMirrored = { x: mirrorX, y: mirrorY };
    this.isInColumns = !isVertical;
    this.gridChanged();
  }

  /** Size of a cell, for lists that are as large as their number asks. */
  getOneCell(): { readonly width: number; readonly height: number } {
    return this.cellSize;
  }

  protected override get sideways(): boolean {
    return super.sideways || this.isInColumns;
  }

  protected override placeOf(index: number): Point {
    const { x, y } = super.placeOf(index);
    const { width, height } = this.cellSize;
    return {
      x: this.isMirrored.x ? this.settledWidth - width - x : x,
      y: this.isMirrored.y ? this.settledHeight - height - y : y,
    };
  }
}
