import type { Point } from './Point';

const isBefore = (a: Point, b: Point): boolean => a.key < b.key || (a.key === b.key && a.rank < b.rank);

/**
 * Nodes that wait for their turn: the one with the lowest `f` comes first, of equal ones that which has had this value
 * for longest. What changes takes effect when the next one is taken.
 */
export class WaitingLine {
  /** Each node comes before those at twice its place and one or two more. */
  private readonly heap: Point[] = [];
  private readonly changed: Point[] = [];
  private readonly added: Point[] = [];
  private ranks = 0;

  get length(): number {
    return this.heap.length + this.added.length;
  }

  push(point: Point): void {
    this.added.push(point);
  }

  /** The `f` of a node that waits has fallen. */
  update(point: Point): void {
    this.changed.push(point);
  }

  take(): Point | undefined {
    this.settle();
    const [first] = this.heap;
    const last = this.heap.pop();
    if (first && last && first !== last) this.sink(last);
    return first;
  }

  /** The first one for which a test holds, in the order before the last changes. */
  find(test: (point: Point) => boolean): Point | undefined {
    let found: Point | undefined;
    for (const point of this.heap) if ((!found || isBefore(point, found)) && test(point)) found = point;
    return found ?? this.added.find(test);
  }

  private settle(): void {
    const { heap, changed, added } = this;
    if (changed.length > 1) changed.sort((a, b) => (isBefore(a, b) ? -1 : 1));
    for (const point of changed) if (point.f !== point.key) this.rise(point, point.place);
    for (const point of added) this.rise(point, heap.length);
    changed.length = 0;
    added.length = 0;
  }

  /** Puts a node where its `f` belongs, from a place on that is free or its own. */
  private rise(point: Point, from: number): void {
    const { heap } = this;
    point.key = point.f;
    point.rank = this.ranks++;
    let place = from;
    while (place > 0) {
      const above = (place - 1) >> 1;
      const other = heap[above];
      if (!other || !isBefore(point, other)) break;
      heap[place] = other;
      other.place = place;
      place = above;
    }
    heap[place] = point;
    point.place = place;
  }

  /** Fills the first place. */
  private sink(point: Point): void {
    const { heap } = this;
    let place = 0;
    for (let next = 1; next < heap.length; next = place * 2 + 1) {
      const [left, right] = [heap[next], heap[next + 1]];
      if (!left) break;
      const other = right && isBefore(right, left) ? right : left;
      if (!isBefore(other, point)) break;
      heap[place] = other;
      const free = other.place;
      other.place = place;
      place = free;
    }
    heap[place] = point;
    point.place = place;
  }
}
