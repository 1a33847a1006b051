import {
  type MapDraft,
  type Place,
  type Rect,
  type Stairs,
  type Strip,
  treadsOf,
} from '../../content/maps/kit/MapDraft';
import { waves } from './ground/noise';

/** A flat piece of ground that one can stand on. */
export interface Level {
  readonly rect: Rect;
  readonly height: number;
}

/** How high the ground is: a floor at 0, terraces on it, and the treads between them. */
export class Terrain {
  /** From the highest to the lowest, so that the first one found at a place is its ground. */
  readonly levels: readonly Level[];
  private readonly roads: readonly Strip[];

  constructor(
    { floors, stairs, strips }: MapDraft,
    private readonly size: readonly [columns: number, rows: number],
  ) {
    this.roads = strips.filter(({ kind }) => kind === 'road');
    const [columns, rows] = size;
    const terraces = floors.filter(({ height }) => height > 0);
    const ground: Level = { rect: [0, 0, columns, rows], height: 0 };
    this.levels = [...terraces, ...stairs.flatMap(levelsOf), ground].sort((a, b) => b.height - a.height);
  }

  heightAt([x, y]: Place): number {
    return this.levels.find(({ rect }) => isIn(rect, x, y))?.height ?? this.duneAt([x, y]);
  }

  /** Around the grid the ground rises, once it is out of reach; roads run through level. */
  duneAt([x, y]: Place): number {
    const [columns, rows] = this.size;
    const away = Math.max(-x, -y, x - columns, y - rows);
    if (away < 2) return 0;
    const beside = Math.min(6, ...this.roads.map((road) => distanceTo(road, [x, y]) - road.width / 2));
    return (away - 2) * 0.22 * waves(x / 3.5, y / 3.5, 10) * Math.max(0, (beside - 1) / 5);
  }
}

/** From a place to the middle of a strip. */
const distanceTo = ({ points }: Strip, [x, y]: Place): number =>
  Math.min(
    ...points.map(([toX, toY], i) => {
      const [fromX, fromY] = points[i - 1] ?? [toX, toY];
      const [dx, dy] = [toX - fromX, toY - fromY];
      const along = ((x - fromX) * dx + (y - fromY) * dy) / (dx * dx + dy * dy || 1);
      const share = Math.max(0, Math.min(1, along));
      return Math.hypot(x - fromX - dx * share, y - fromY - dy * share);
    }),
  );

export const isIn = ([left, top, width, height]: Rect, x: number, y: number): boolean =>
  x >= left && x < left + width && y >= top && y < top + height;

/** The treads of some stairs, from the lowest to the highest; each runs on beneath the next. */
export function levelsOf({ side, rect, height }: Stairs): Level[] {
  const [x, y, width, depth] = rect;
  const count = treadsOf(height);
  return Array.from({ length: count }, (_, i) => {
    const share = (count - i) / count;
    const [w, d] = [width * share, depth * share];
    const treads: Record<typeof side, Rect> = {
      'x-': [x + width - w, y, w, depth],
      'x+': [x, y, w, depth],
      'y-': [x, y + depth - d, width, d],
      'y+': [x, y, width, d],
    };
    return { rect: treads[side], height: ((i + 1) * height) / (count + 1) };
  });
}
