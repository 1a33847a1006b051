import { cellOf, type IPos, type WalkGrid } from './MapFile';
import { Point, PointList } from './Point';
import { floyd } from './sight';

const STEP = 1;
const OBLIQUE = 1.4;

/** Nodes that one side of a search may close; a route that needs more is given up. */
const mostClosed = 500;

/** The eight cells around one, in the order in which they are visited. */
const around = [-1, 0, 1].flatMap((x) => [-1, 0, 1].map((y) => [x, y] as const)).filter(([x, y]) => x || y);

/** One side of a search: it grows from its root towards the root of the other side. */
interface Front {
  readonly open: PointList;
  readonly close: PointList;
  readonly target: IPos;
  /** It has come to a cell that waits in the open list of the other side. */
  meets: boolean;
}

/** The nodes of both sides at the root of one, when they have gone past each other in a narrow passage. */
function passed({ x, y }: IPos, ahead: Front, back: Front): [Point, Point] | null {
  const first = ahead.close.at(x, y);
  const last = back.close.at(x, y);
  return first && last ? [first, last] : null;
}

/**
 * Finds routes on the walk grid of a map by growing from both ends at once. A start or a goal that is walled in
 * still gives a route: a side that can't grow on jumps over the nearest wall.
 */
export class Finder<MapData extends { readonly data: WalkGrid } = { readonly data: WalkGrid }> {
  private readonly mazeMap: WalkGrid;
  private readonly openArray = new PointList();
  private readonly closeArray = new PointList();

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
    this.clear();
    const start = cellOf(sp);
    const end = cellOf(ep);
    const ahead: Front = { open: this.openArray, close: this.closeArray, target: end, meets: false };
    const back: Front = { open: new PointList(), close: new PointList(), target: start, meets: false };
    ahead.open.push(new Point(start.x, start.y));
    back.open.push(new Point(end.x, end.y));
    const sides = [
      [ahead, back],
      [back, ahead],
    ] as const;
    while (ahead.open.length > 0 || back.open.length > 0) {
      for (const [front, other] of sides) {
        const met = front.open.length === 0 && passed(front.target, ahead, back);
        if (met) return this.assemble(...met, ep);
        if (!this.advance(front, other.open)) return null;
      }
      if (!ahead.meets && !back.meets) continue;
      for (const last of back.open.items) {
        const first = ahead.open.at(last.x, last.y);
        if (first) return this.assemble(first, last, ep);
      }
    }
    const met = passed(end, ahead, back);
    return met && this.assemble(...met, ep);
  }

  private clear(): void {
    this.openArray.clear();
    this.closeArray.clear();
  }

  /** Closes one more node of a side; false when it can't go on. */
  private advance(front: Front, others: PointList): boolean {
    const point = front.open.takeNearest() ?? this.substitute(front.close, front.target);
    if (!point) return false;
    front.close.push(point);
    if (front.close.length > mostClosed) return false;
    this.search(point, front, others);
    return true;
  }

  /** Reaches out to the cells around a node. */
  private search(from: Point, front: Front, others: PointList): void {
    const { open, close, target } = front;
    for (const [dx, dy] of around) {
      const x = from.x + dx;
      const y = from.y + dy;
      if (!this.isCanReachByElement(from, x, y, close)) continue;
      const g = this.calcG(from, x, y);
      const known = open.at(x, y);
      if (known && g >= known.g) continue;
      const point = known ?? new Point(x, y);
      if (!known) {
        point.h = this.calcH(target, point);
        open.push(point);
        front.meets ||= others.at(x, y) !== undefined;
      }
      point.parentPoint = from;
      point.g = g;
      point.calcF();
    }
  }

  /** Slanting steps never cut the corner of a blocked cell. */
  private isCanReachByElement(from: IPos, x: number, y: number, close: PointList): boolean {
    if (!this.isCanReachByIndex(x, y) || close.at(x, y)) return false;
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
  private substitute(close: PointList, target: IPos): Point | undefined {
    const byDistance = (a: Point, b: Point): number => a.h - b.h;
    const [root, nearest = root] = close.items.sort(byDistance);
    if (!nearest) return undefined;
    const walls = new PointList();
    this.getSurroundBarrier(walls, nearest, target);
    const [wall] = walls.items.sort(byDistance);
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
  private getSurroundBarrier(walls: PointList, cell: IPos, target: IPos): void {
    const isBetween = (value: number, a: number, b: number): boolean =>
      value >= Math.min(a, b) && value <= Math.max(a, b);
    for (const [dx, dy] of around) {
      const x = cell.x + dx;
      const y = cell.y + dy;
      if (!isBetween(x, cell.x, target.x) || !isBetween(y, cell.y, target.y)) continue;
      if (this.isCanReachByIndex(x, y) || walls.at(x, y)) continue;
      const wall = new Point(x, y);
      wall.h = this.calcH(target, cell);
      walls.push(wall);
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
