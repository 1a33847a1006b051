import type { Paint } from '../../../../kit/paint';
import { at, block, loft, lying, type Point, pair, type Solid } from '../../../../kit/solids';

// What the things of many jobs are made of.

/** A straight handle from one height to another. */
export const handle = (paint: Paint, from: number, to: number, width = 0.045): Solid =>
  loft(
    paint,
    [
      [from, width, width],
      [to, width, width],
    ],
    'six',
  );

/** A disc that faces the front. */
export const disc = (paint: Paint | readonly Paint[], width: number, depth: number): Solid =>
  lying(
    paint,
    [
      [-depth / 2, width, width],
      [depth / 2, width, width],
    ],
    'round',
  );

/** A block without cut edges. */
export const plain = (paint: Paint, [x, y, z]: Point): Solid =>
  loft(
    paint,
    [
      [-y / 2, x, z],
      [y / 2, x, z],
    ],
    'square',
  );

/** A round glass in its frame. */
const lens = (paint: Paint, frame: Paint, width: number): Solid =>
  lying(
    [frame, paint],
    [
      [0, width, width],
      [0.08, width, width],
      [0.1, width * 0.7, width * 0.7],
    ],
    'six',
  );

/** Thick glasses. */
export const spectacles = [
  pair(at([0.2, 0.46, 0.42], lens('glowCyan', 'ink', 0.36))),
  at([0, 0.5, 0.48], block('ink', [0.16, 0.05, 0.05])),
];

/** The points of a ring that faces the front, and how thick it is there. */
export const ring = (width: number, thick: number) =>
  Array.from({ length: 13 }, (_, i) => {
    const angle = (i * Math.PI) / 6;
    return [Math.cos(angle) * width, Math.sin(angle) * width, 0, thick] as const;
  });
