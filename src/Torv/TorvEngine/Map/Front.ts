import type { IPos } from './MapFile';
import { Point } from './Point';
import { WaitingLine } from './WaitingLine';

/** One side of a search: it grows from its root towards the root of the other side. */
export class Front {
  readonly open = new WaitingLine();
  /** In the order of closing. */
  readonly close: Point[] = [];
  /** It has come to a cell that waits on the other side. */
  meets = false;
  private readonly reached = new Map<number, Point>();

  constructor(
    root: IPos,
    readonly target: IPos,
  ) {
    this.wait(new Point(root.x, root.y));
  }

  /** What is known of a cell, whether it waits or is closed. */
  at(x: number, y: number): Point | undefined {
    return this.reached.get(keyOf(x, y));
  }

  wait(point: Point): void {
    this.reached.set(keyOf(point.x, point.y), point);
    this.open.push(point);
  }

  shut(point: Point): void {
    point.isClosed = true;
    this.reached.set(keyOf(point.x, point.y), point);
    this.close.push(point);
  }
}

/** Unique for the cells of any map and those around it. */
export const keyOf = (x: number, y: number): number => x * 0x10000 + y;
