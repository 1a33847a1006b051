import type { Paint } from '../../../kit/paint';
import { at, ball, loft, type Point, pair, type Solid, sheet, turned } from '../../../kit/solids';

/** A block with sharp edges. */
const cube = (paint: Paint, [x, y, z]: Point): Solid =>
  loft(
    paint,
    [
      [-y / 2, x, z],
      [y / 2, x, z],
    ],
    'square',
  );

/** Blocks of a tread, around an axle that stands upright. */
const tread = (count: number, radius: number, size: Point): Solid[] =>
  Array.from({ length: count }, (_, i) =>
    turned([0, ((i + 0.5) * 360) / count, 0], at([0, 0, radius], cube('ink', size))),
  );

/** A closed wheel around its axle; the side with the hub cap looks to the left. */
export const drum = (radius: number, width: number, cap: Paint, nut: Paint = 'steelDark'): Solid =>
  turned(
    [0, 0, 90],
    loft(
      'rubber',
      [
        [-width * 0.5, radius * 1.6, radius * 1.6],
        [-width * 0.32, radius * 2, radius * 2],
        [width * 0.32, radius * 2, radius * 2],
        [width * 0.5, radius * 1.6, radius * 1.6],
      ],
      'round',
    ),
    at(
      [0, -width * 0.52, 0],
      loft(
        [cap, nut],
        [
          [-width * 0.08, radius * 0.5, radius * 0.5],
          [width * 0.02, radius * 1.2, radius * 1.2],
        ],
        'six',
      ),
      at([0, -width * 0.12, 0], cube(nut, [radius * 0.3, width * 0.12, radius * 0.3])),
    ),
    ...tread(8, radius * 0.96, [radius * 0.3, width * 0.9, radius * 0.2]),
  );

/** A wheel with spokes that one sees through, for bikes. */
export function spoked(radius: number, width: number, rim: Paint): Solid {
  const circle = (r: number, y: number): Point[] =>
    Array.from({ length: 13 }, (_, i) => {
      const angle = (i * Math.PI) / 6;
      return [Math.sin(angle) * r, y, Math.cos(angle) * r];
    });
  return turned(
    [0, 0, 90],
    sheet(
      'rubber',
      [circle(radius * 0.9, -width / 2), circle(radius, 0), circle(radius * 0.9, width / 2)],
      radius * 0.24,
    ),
    ...tread(12, radius * 0.97, [radius * 0.16, width * 0.86, radius * 0.14]),
    ball('steelDark', radius * 0.4, width * 1.2, 'six'),
    ...[0, 60, 120].map((turn) =>
      turned([0, turn, 0], cube(rim, [radius * 1.5, width * 0.2, radius * 0.09])),
    ),
  );
}

/** A wide racing wheel with a disc on both sides. */
export const disc = (radius: number, width: number, plate: Paint, hub: Paint): Solid =>
  turned(
    [0, 0, 90],
    loft(
      'rubber',
      [
        [-width * 0.5, radius * 1.7, radius * 1.7],
        [-width * 0.3, radius * 2, radius * 2],
        [width * 0.3, radius * 2, radius * 2],
        [width * 0.5, radius * 1.7, radius * 1.7],
      ],
      'round',
    ),
    ...[1, -1].map((side) =>
      at(
        [0, side * width * 0.5, 0],
        loft(
          plate,
          [
            [-width * 0.05, radius * 1.3, radius * 1.3],
            [width * 0.05, radius * 1.3, radius * 1.3],
          ],
          'round',
        ),
        ball(hub, radius * 0.5, width * 0.28, 'six'),
      ),
    ),
    ...tread(8, radius * 0.97, [radius * 0.1, width * 0.7, radius * 0.12]),
  );

/** A lamp that shines to the front. */
export const lamp = (case_: Paint, light: Paint, size: number): Solid =>
  turned(
    [90, 0, 0],
    loft(
      [case_, case_, light],
      [
        [-size * 0.5, size * 0.6, size * 0.6],
        [0, size, size],
        [size * 0.16, size, size],
        [size * 0.2, size * 0.8, size * 0.8],
      ],
      'six',
    ),
  );

/** The same on both sides. */
export const pairAt = (place: Point, ...solids: readonly Solid[]): Solid => pair(at(place, ...solids));
