/** A rectangle by its upper left corner. */
export interface Area {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

interface Edges {
  readonly left: number;
  readonly right: number;
  readonly top: number;
  readonly bottom: number;
}

interface Taken extends Area {
  /** Moment from which on it is free again. */
  readonly until: number;
}

/** Steps aside in widths and upwards in heights, the shortest first. */
const steps = [0, 1, 2, 3, 4]
  .flatMap((rise) => [0, -0.5, 0.5, -1, 1, -1.5, 1.5, -2, 2].map((aside) => ({ aside, rise })))
  .sort((a, b) => wayOf(a) - wayOf(b));

function wayOf({ aside, rise }: { readonly aside: number; readonly rise: number }): number {
  return Math.hypot(aside * 2.5, rise);
}

/** Keeps numbers from covering each other: each takes the place that is nearest to its own and free. */
export class StandingRoom {
  private taken: Taken[] = [];

  /** How many stand there. */
  crowd(now: number): number {
    this.taken = this.taken.filter((place) => place.until > now);
    return this.taken.length;
  }

  /**
   * Takes a place until a moment, within `edges`. Others lie above the wanted one, or below it for what goes down, as
   * far as there is room; else on the other side.
   */
  take(wish: Area, isDown: boolean, { left, right, top, bottom }: Edges, until: number): Area {
    const { width, height } = wish;
    const wanted = { ...wish, y: Math.max(top, Math.min(wish.y, bottom - height)) };
    let best: Area = wanted;
    let least = Number.POSITIVE_INFINITY;
    for (const { aside, rise } of steps) {
      const x = Math.max(left, Math.min(wanted.x + aside * width, right - width));
      const [above, below] = [wanted.y - rise * height, wanted.y + rise * height];
      const goesDown = isDown ? below + height <= bottom : above < top;
      const y = goesDown ? below : above;
      const place = { x, y, width, height };
      const covered = this.taken.reduce((sum, other) => sum + overlap(place, other), 0);
      if (covered >= least) continue;
      best = place;
      least = covered;
      if (covered === 0) break;
    }
    this.taken.push({ ...best, until });
    return best;
  }
}

export function overlap(a: Area, b: Area): number {
  const width = Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x);
  const height = Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y);
  return width > 0 && height > 0 ? width * height : 0;
}
