import { Front, keyOf } from './Front';
import { cellOf, type IPos, type WalkGrid } from './MapFile';
import { Point } from './Point';
import { floyd } from './sight';

const STEP = 1;
const OBLIQUE = 1.4;

/** Nodes that one side of a search may close; a route that needs more is given up. */
const mostClosed = 500;

/** The eight cells around one, in the order in which they are visited. */
const around = [-1, 0, 1].flatMap((x) => [-1, 0, 1].map((y) => [x, y] as const)).filter(([x, y]) => x || y);

/** The nodes of both sides at the root of one, when they have gone past each other in a narrow passage. */
function passed({ x, y }: IPos, ahead: Front, back: Front): [Point, Point] | null {
  const first = ahead.at(x, y);
  const last = back.at(x, y);
  return first?.isClosed && last?.isClosed ? [first, last] : null;
}

/**
 * Finds routes on the walk grid of a map by growing from both ends at once. A start or a goal that is walled in
 * still gives a route: a side that can't grow on jumps over the nearest wall.
 */
export class Finder<MapData extends { readonly data: WalkGrid } = { readonly data: WalkGrid }> {
  private readonly mazeMap: WalkGrid;

  constructor(readonly mapData: MapData) {
    this.mazeMap = mapData.data;
  }

  readonly isCanReachByIndex = (x: number, y: number): boolean => this.mazeMap[x]?.[y] === 0;

  /**
   * Corners of the way between two places, from the first one after the start to the goal; null without a way. All
   * but the goal are corners of cells, not their centres.
   */
  onFindPath(sp: IPos, ep: IPos | null | undefined): IPos[] | null {
    if (!ep || (sp.x === ep.x && sp.y === ep.y)) return null;
    const start = cellOf(sp);
    const end = cellOf(ep);
    const ahead = new Front(start, end);
    const back = new Front(end, start);
    const sides = [
      [ahead, back],
      [back, ahead],
    ] as const;
    while (ahead.open.length > 0 || back.open.length > 0) {
      for (const [front, other] of sides) {
        const met = front.open.length === 0 && passed(front.target, ahead, back);
        if (met) return this.assemble(...met, ep);
        if (!this.advance(front, other)) return null;
      }
      if (!ahead.meets && !back.meets) continue;
      const waits = ({ x, y }: IPos): boolean => ahead.at(x, y)?.isClosed === false;
      const last = back.open.find(waits);
      const first = last && ahead.at(last.x, last.y);
      if (first) return this.assemble(first, last, ep);
    }
    const met = passed(end, ahead, back);
    return met && this.assemble(...met, ep);
  }

  /** Closes one more node of a side; false when it can't go on. */
  private advance(front: Front, other: Front): boolean {
    const point = front.open.take() ?? this.substitute(front.close, front.target);
    if (!point) return false;
    front.shut(point);
    if (front.close.length > mostClosed) return false;
    this.search(point, front, other);
    return true;
  }

  /** Reaches out to the cells around a node. */
  private search(from: Point, front: Front, other: Front): void {
    const { open, target } = front;
    for (const [dx, dy] of around) {
      const x = from.x + dx;
      const y = from.y + dy;
      if (!this.isCanReachByElement(from, x, y)) continue;
      const known = front.at(x, y);
      const g = this.calcG(from, x, y);
      if (known && (known.isClosed || g >= known.g)) continue;
      const point = known ?? new Point(x, y);
      if (!known) point.h = this.calcH(target, point);
      point.parentPoint = from;
      point.g = g;
      point.calcF();
      if (known) {
        open.update(point);
        continue;
      }
      front.wait(point);
      front.meets ||= other.at(x, y)?.isClosed === false;
    }
  }

  /** Slanting steps never cut the corner of a blocked cell. */
  private isCanReachByElement(from: IPos, x: number, y: number): boolean {
    if (!this.isCanReachByIndex(x, y)) return false;
    return (
      x === from.x || y === from.y || (this.isCanReachByIndex(from.x, y) && this.isCanReachByIndex(x, from.y))
    );
  }

  private calcG(from: Point, x: number, y: number): number {
    return from.g + (x === from.x || y === from.y ? STEP : OBLIQUE);
  }

  private calcH(target: IPos, { x, y }: IPos): number {
    return (Math.abs(x - target.x) + Math.abs(y - target.y)) * STEP;
  }

  /** A new root behind the wall that is nearest to the target, for a side that is shut in. */
  private substitute(close: Point[], target: IPos): Point | undefined {
    const byDistance = (a: Point, b: Point): number => a.h - b.h;
    const [root, nearest = root] = close.sort(byDistance);
    if (!nearest) return undefined;
    const walls = new Map<number, Point>();
    this.getSurroundBarrier(walls, nearest, target);
    const [wall] = [...walls.values()].sort(byDistance);
    if (!wall) return undefined;
    const dx = wall.x - target.x;
    const dy = wall.y - target.y;
    const alongX = Math.abs(dx) > Math.abs(dy);
    const move = (alongX ? dx : dy) > 0 ? -1 : 1;
    const moved = alongX ? new Point(wall.x + move, wall.y) : new Point(wall.x, wall.y + move);
    moved.h = wall.h;
    return moved;
  }

  /** Collects the blocked cells that join each other from a cell towards the target. */
  private getSurroundBarrier(walls: Map<number, Point>, cell: IPos, target: IPos): void {
    const isBetween = (value: number, a: number, b: number): boolean =>
      value >= Math.min(a, b) && value <= Math.max(a, b);
    for (const [dx, dy] of around) {
      const x = cell.x + dx;
      const y = cell.y + dy;
      if (!isBetween(x, cell.x, target.x) || !isBetween(y, cell.y, target.y)) continue;
      if (this.isCanReachByIndex(x, y) || walls.has(keyOf(x, y))) continue;
      const wall = new Point(x, y);
      wall.h = this.calcH(target, cell);
      walls.set(keyOf(x, y), wall);
      this.getSurroundBarrier(walls, wall, target);
    }
  }

  /** Joins both sides where they have met. */
  private assemble(first: Point, last: Point, ep: IPos): IPos[] {
    const cells: IPos[] = [];
    for (let point = first.parentPoint; point; point = point.parentPoint) cells.unshift(point);
    for (let point: Point | null = last; point; point = point.parentPoint) cells.push(point);
    const path = floyd(cells, this.isCanReachByIndex).map(({ x, y }) => ({ x: 0 - x, y }));
    const goal = path.at(-1);
    if (goal && Math.abs(goal.x - ep.x) < 1 && Math.abs(goal.y - ep.y) < 1)
      Object.assign(goal, { x: ep.x, y: ep.y });
    return path;
  }
}
