import type { Paint } from '../../kit/paint';
import type { Thing } from './Thing';

/** A place on a map, in cells from the corner of the first one. */
export type Place = readonly [x: number, y: number];
/** Places one after the other: x, y, x, y … */
export type Line = readonly number[];
export type Rect = readonly [x: number, y: number, width: number, height: number];
export type Side = 'x-' | 'x+' | 'y-' | 'y+';

/** What the ground is made of. */
export type Ground = 'dust' | 'mud' | 'gravel' | 'grass' | 'salt' | 'slabs' | 'asphalt' | 'plates' | 'planks';

export interface Floor {
  readonly rect: Rect;
  readonly ground: Ground;
  /** Height of a terrace; 0 for a floor that only looks different. */
  readonly height: number;
}

/** Steps that lead up to a terrace, along one of its sides. */
export interface Stairs {
  readonly side: Side;
  /** The ground that they take, outside the terrace. */
  readonly rect: Rect;
  readonly height: number;
}

/** A strip along a line: a road, ruts, a painted mark, a crack, a ditch; or a stain at each point. */
export interface Strip {
  readonly kind: 'road' | 'ruts' | 'mark' | 'crack' | 'ditch' | 'stain';
  readonly points: readonly Place[];
  readonly width: number;
  readonly paint: Paint;
}

export interface Placed {
  readonly thing: Thing;
  readonly at: Place;
  /** Degrees: 0 looks to greater y, 90 to smaller x. */
  readonly yaw: number;
  readonly size: number;
  /** Height above the ground. */
  readonly lift: number;
}

/** Things that are put wherever there is room. */
export interface Scattering {
  readonly things: readonly Thing[];
  readonly rect: Rect;
  readonly count: number;
}

export interface PointCell {
  readonly id: number;
  readonly x: number;
  readonly y: number;
  readonly yaw?: number;
}

/** Length of a step; each rises by 0.1 at most. */
const stepLength = 0.34;
const stepHeight = 0.1;

/** Takes down what a map is made of. Things that are put later lie over earlier ones. */
export class MapDraft {
  readonly floors: Floor[] = [];
  readonly stairs: Stairs[] = [];
  readonly strips: Strip[] = [];
  readonly things: Placed[] = [];
  readonly scatterings: Scattering[] = [];
  readonly points: PointCell[] = [];
  /** Cells that are closed though nothing stands on them. */
  readonly closed: Rect[] = [];

  floor(rect: Rect, ground: Ground): void {
    this.floors.push({ rect, ground, height: 0 });
  }

  /** Raised ground; `stairs` leads up to the middle of one of its sides, or as far off it as `shift` says. */
  terrace(rect: Rect, height: number, ground: Ground) {
    this.floors.push({ rect, ground, height });
    const draft = this;
    return {
      stairs(side: Side, width: number, shift = 0) {
        draft.stairs.push({ side, height, rect: besides(rect, side, width, lengthOfStairs(height), shift) });
        return this;
      },
    };
  }

  road(line: Line, width: number): void {
    this.strips.push({ kind: 'road', points: placesOf(line), width, paint: 'asphalt' });
  }

  /** The tracks of wheels. */
  ruts(line: Line, width = 1.5): void {
    this.strips.push({ kind: 'ruts', points: placesOf(line), width, paint: 'dustDark' });
  }

  /** A worn line of paint on the floor. */
  mark(paint: Paint, line: Line, width = 0.14): void {
    this.strips.push({ kind: 'mark', points: placesOf(line), width, paint });
  }

  /** The ground has torn open; `paint` shines up from below. */
  crack(paint: Paint, line: Line, width = 0.6): void {
    this.strips.push({ kind: 'crack', points: placesOf(line), width, paint });
  }

  /** A torn trench that one has to jump, with `paint` at its bottom; the camera looks at it from the line's right. */
  ditch(paint: Paint, line: Line, width: number): void {
    this.strips.push({ kind: 'ditch', points: placesOf(line), width, paint });
  }

  /** Where oil was spilt, or something burnt. */
  stain(paint: Paint, line: Line, width = 1.6): void {
    this.strips.push({ kind: 'stain', points: placesOf(line), width, paint });
  }

  put(thing: Thing, at: Place, yaw = 0, { size = 1, lift = 0 } = {}): void {
    this.things.push({ thing, at, yaw, size, lift });
  }

  /** The same thing at several places. */
  putAll(thing: Thing, line: Line, yaw = 0): void {
    for (const place of placesOf(line)) this.put(thing, place, yaw);
  }

  /** Sets pieces side by side along a line; each is `length` long from left to right and faces the line's left. */
  wall(pieces: readonly Thing[], length: number, line: Line): void {
    const points = placesOf(line);
    let count = 0;
    for (const [i, [toX, toY]] of points.entries()) {
      const [fromX, fromY] = points[i - 1] ?? [toX, toY];
      const distance = Math.hypot(toX - fromX, toY - fromY);
      const many = Math.round(distance / length);
      const yaw = (Math.atan2(toY - fromY, toX - fromX) * 180) / Math.PI;
      for (let k = 0; k < many; k++) {
        const share = (k + 0.5) / many;
        const piece = pieces[count++ % pieces.length];
        if (piece) this.put(piece, [fromX + (toX - fromX) * share, fromY + (toY - fromY) * share], yaw);
      }
    }
  }

  /** Puts small things wherever there is room for them. */
  scatter(things: readonly Thing[], rect: Rect, count: number): void {
    this.scatterings.push({ things, rect, count });
  }

  /** Nobody can walk here. */
  close(rect: Rect): void {
    this.closed.push(rect);
  }

  /** A point for code to find, by its id in `cfg_monster`; who stands there faces `yaw`. */
  point(id: number, [x, y]: Place, yaw?: number): void {
    this.points.push({ id, x, y, ...(yaw !== undefined && { yaw }) });
  }
}

/** A line around a place. */
export const circle = ([x, y]: Place, radius: number): Line =>
  Array.from({ length: 25 }, (_, i) => (i / 24) * Math.PI * 2).flatMap((angle) => [
    x + Math.cos(angle) * radius,
    y + Math.sin(angle) * radius,
  ]);

export const placesOf = (line: Line): Place[] =>
  line.flatMap((x, i) => (i % 2 === 0 ? [[x, line[i + 1] ?? 0] as const] : []));

export const treadsOf = (height: number): number => Math.ceil(height / stepHeight - 1e-6) - 1;

/** In whole cells. */
const lengthOfStairs = (height: number): number =>
  Math.max(1, Math.ceil(treadsOf(height) * stepLength - 1e-6));

/** The ground next to one side of a rectangle. */
function besides(
  [x, y, width, height]: Rect,
  side: Side,
  across: number,
  length: number,
  shift: number,
): Rect {
  // on whole cells, or their edges would be steps
  const alongX = Math.round(x + (width - across) / 2 + shift);
  const alongY = Math.round(y + (height - across) / 2 + shift);
  switch (side) {
    case 'x-':
      return [x - length, alongY, length, across];
    case 'x+':
      return [x + width, alongY, length, across];
    case 'y-':
      return [alongX, y - length, across, length];
    case 'y+':
      return [alongX, y + height, across, length];
  }
}
