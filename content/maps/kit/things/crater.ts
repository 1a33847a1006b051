/*
 * Builds the crash site from two tapering shapes, `shard` and `layers`, each repeated at several
 * sizes and tilts. Both begin below y 0, which keeps their feet in the ground when they lean.
 */
import { at, loft, type Solid, turned } from '../../../kit/solids';
import { smoke } from '../fumes';
import { type Thing, thing } from '../Thing';

/**
 * Widest at 30% of the height: a shard of 2 by 0.6 swells to 0.6 at y 0.6, then narrows to a tip
 * of 0.04.
 */
const shard = (height: number, width: number): Solid =>
  loft(
    ['green', 'glowGreen', 'glowGreen'],
    [
      [-0.1, width * 0.7, width * 0.6],
      [height * 0.3, width, width * 0.8],
      [height * 0.75, width * 0.7, width * 0.5, 0.04],
      [height, 0.04, 0.04, 0.1],
    ],
    'six',
  );

/** Crystals that have grown where the star came down. */
export const crystals: Thing = thing(
  [1.8, 1.6],
  [
    turned([8, 0, -6], shard(2, 0.6)),
    at([0.5, 0, 0.2], turned([14, 30, 22], shard(1.3, 0.42))),
    at([-0.5, 0, 0.1], turned([10, 80, -24], shard(1.1, 0.4))),
    at([0.1, 0, 0.6], turned([34, 10, 4], shard(0.8, 0.3))),
    at([-0.2, 0.05, -0.5], turned([-26, 0, -8], shard(0.9, 0.34))),
  ],
  { at: [0, 0, 0], color: '#8fe04a', radius: 3 },
);

/** Black stone with light between its layers. */
const layers = (width: number, height: number): Solid => {
  // A share of the height, so a seam is 0.07 thick on any stone once scaled.
  const seam = 0.07 / height;
  const steps = [0.24, 0.52, 0.78];
  const rings = steps.flatMap((y, i) => {
    // Narrows faster towards the top: 0.97, 0.88, then 0.73.
    const size = 1 - y ** 2 * 0.45;
    return [
      [y, size, (i % 2) * 0.1],
      [y + seam, size * 0.97, (i % 2) * 0.1],
    ] as const;
  });
  // Three steps give six rings, and foot and top make eight, so seven paints are needed. Another
  // step needs two more, or the glow leaves the seams.
  return loft(
    ['ink', 'glowGreen', 'rockDark', 'glowGreen', 'ink', 'glowGreen', 'rockDark'],
    [[-0.1, 0.92, 0] as const, ...rings, [1, 0.32, 0.1] as const].map(([y, size, off]) => [
      y * height,
      width * size,
      width * size * 0.86,
      off,
      -off,
    ]),
    'keel',
  );
};

/** The star that came down. */
export const fallenStar: Thing = {
  ...thing(
    [7, 6],
    [
      turned([6, 10, -8], layers(4.6, 4)),
      at([2, -0.2, 0.6], turned([14, 80, -24], layers(2.8, 2.6))),
      at([-2.1, -0.2, 0.4], turned([10, -50, 22], layers(2.6, 2.3))),
      at([0.3, 0, 2.4], turned([30, 150, 6], layers(1.6, 1.2))),
      at([2.7, 0, 1.9], turned([20, 30, -20], shard(2, 0.6))),
      at([-2.9, 0, 1.7], turned([24, -20, 18], shard(1.6, 0.5))),
    ],
    { at: [0, 0, 2], color: '#8fe04a', radius: 6 },
  ),
  fumes: [smoke([0.3, 3.8, 0.3], 2)],
};
