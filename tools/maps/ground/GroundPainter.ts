import { Vector3 } from 'three';
import type { Paint } from '../../../content/kit/paint';
import type { Place } from '../../../content/maps/kit/MapDraft';
import type { Blocks } from '../mesh/Blocks';

/** Draws on the ground, each layer over the ones below it. */
export class GroundPainter {
  constructor(private readonly blocks: Blocks) {}

  /** A flat shape without dents; `lift` keeps it over what lies below. */
  shape(corners: readonly Place[], height: number, lift: number, paint: Paint, shade: number): void {
    const placed = corners.map(([x, y]) => new Vector3(-x, height + lift, y));
    this.blocks.face(areaOf(corners) > 0 ? placed : placed.reverse(), paint, [shade]);
  }

  /** Ground that need not be level: places with their heights, and a shade for each. */
  slope(
    corners: readonly (readonly [...Place, height: number])[],
    paint: Paint,
    shades: readonly number[],
  ): void {
    const placed = corners.map(([x, y, height]) => new Vector3(-x, height, y));
    if (areaOf(corners) > 0) this.blocks.face(placed, paint, shades);
    else this.blocks.face(placed.reverse(), paint, shades.toReversed());
  }

  /** An upright wall from one place to the next; its front is on the left. */
  side(
    from: Place,
    to: Place,
    [low, high]: readonly [number, number],
    paint: Paint,
    shades: readonly [low: number, high: number],
  ): void {
    const corner = ([x, y]: Place, height: number) => new Vector3(-x, height, y);
    this.blocks.face([corner(from, low), corner(to, low), corner(to, high), corner(from, high)], paint, [
      shades[0],
      shades[0],
      shades[1],
      shades[1],
    ]);
  }
}

/** Positive when the corners run against the clock for who looks down on the scene. */
const areaOf = (corners: readonly (readonly [number, number, ...unknown[]])[]): number =>
  corners.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = corners[(i + 1) % corners.length] ?? [x, y];
    return sum + x * nextY - nextX * y;
  }, 0);
