import type { Paint } from '../../kit/paint';
import { at, loft, type Point, type Solid, slab, turned } from '../../kit/solids';

type Flat = readonly (readonly [x: number, y: number])[];

/** A plain box: width, height, depth, and the middle of its underside. */
export const box = (paint: Paint, [width, height, depth]: Point, place: Point = [0, 0, 0]): Solid =>
  prism(
    paint,
    [
      [-width / 2, 0],
      [width / 2, 0],
      [width / 2, height],
      [-width / 2, height],
    ],
    depth,
    place,
  );

/** An outline, against the clock, that runs from the back to the front. */
export const prism = (paint: Paint, outline: Flat, depth: number, place: Point = [0, 0, 0]): Solid =>
  at(place, slab(paint, outline, depth, 0));

/** A roof with its ridge along the depth. */
export const gable = (paint: Paint, width: number, height: number, depth: number, place: Point): Solid =>
  prism(
    paint,
    [
      [-width / 2, 0],
      [width / 2, 0],
      [0, height],
    ],
    depth,
    place,
  );

/** Half a barrel that lies on the ground. */
export function arch(
  paint: Paint,
  width: number,
  height: number,
  depth: number,
  place?: Point,
  sides = 7,
): Solid {
  const outline = Array.from({ length: sides + 1 }, (_, i) => {
    const angle = (i * Math.PI) / sides;
    return [(Math.cos(angle) * width) / 2, Math.sin(angle) * height] as const;
  });
  return prism(paint, outline, depth, place);
}

/** A standing cylinder; its top may be wider or narrower. */
export const column = (
  paint: Paint,
  width: number,
  height: number,
  place: Point = [0, 0, 0],
  top = width,
  profile: 'six' | 'round' = 'six',
): Solid =>
  at(
    place,
    loft(
      paint,
      [
        [0, width, width],
        [height, top, top],
      ],
      profile,
    ),
  );

/** A cylinder that lies from left to right. */
export const drum = (
  paint: Paint,
  width: number,
  length: number,
  [x, y, z]: Point,
  profile: 'six' | 'round' = 'round',
): Solid =>
  at(
    [x - length / 2, y + width / 2, z],
    turned([0, 0, -90], column(paint, width, length, [0, 0, 0], width, profile)),
  );

/** A beam between two points. */
export function beam(paint: Paint, from: Point, to: Point, width: number): Solid {
  const [x, y, z] = [to[0] - from[0], to[1] - from[1], to[2] - from[2]];
  const flat = Math.hypot(x, z);
  const yaw = (Math.atan2(x, z) * 180) / Math.PI;
  const pitch = (Math.atan2(flat, y) * 180) / Math.PI;
  const length = Math.hypot(flat, y);
  return at(from, turned([pitch, yaw, 0], box(paint, [width, length, width])));
}
