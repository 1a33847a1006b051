import type { IPos } from './MapFile';

/** A cell that a search has reached. */
export class Point implements IPos {
  parentPoint: Point | null = null;
  /** Cost from the root, estimated cost to the goal, and their sum. */
  g = 0;
  h = 0;
  f = 0;

  constructor(
    readonly x: number,
    readonly y: number,
  ) {}

  calcF(): void {
    this.f = this.g + this.h;
  }
}

/** Unique for the cells of any map and those around it. */
const keyOf = (x: number, y: number): number => x * 0x10000 + y;

/** Nodes in order, found by their cells. */
export class PointList {
  readonly items: Point[] = [];
  private readonly byCell = new Map<number, Point>();

  get length(): number {
    return this.items.length;
  }

  at(x: number, y: number): Point | undefined {
    return this.byCell.get(keyOf(x, y));
  }

  push(point: Point): void {
    this.items.push(point);
    this.byCell.set(keyOf(point.x, point.y), point);
  }

  /** Takes out the node with the lowest `f`; of equal ones that which came first. */
  takeNearest(): Point | undefined {
    this.sort();
    const point = this.items.shift();
    if (point) this.byCell.delete(keyOf(point.x, point.y));
    return point;
  }

  /** By `f`, keeping the order of equal ones. Few are out of place, so each is moved to where it belongs. */
  private sort(): void {
    const { items } = this;
    for (const [i, point] of items.entries()) {
      let place = i;
      for (let before = items[place - 1]; before && before.f > point.f; before = items[place - 1])
        items[place--] = before;
      if (place < i) items[place] = point;
    }
  }

  clear(): void {
    this.items.length = 0;
    this.byCell.clear();
  }
}
