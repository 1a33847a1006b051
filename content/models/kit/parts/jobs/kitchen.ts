import { at, ball, block, loft, lying, pair, slab, tube, turned } from '../../../../kit/solids';
import { inHand, inLeftHand, onBack, onHead } from '../thing';
import { disc, handle } from './shapes';

// Kitchens and dairies.

/** As tall as a cook is proud. */
export const toque = onHead(
  loft(
    ['bone', 'white', 'white', 'white', 'white'],
    [
      [0.62, 0.88, 1.02],
      [0.96, 0.88, 1.02],
      [1, 0.98, 1.12],
      [1.5, 1.36, 1.46, -0.04],
      [1.8, 1.24, 1.34, -0.08],
      [1.94, 0.7, 0.8, -0.1],
    ],
    'round',
  ),
);

/** A flat white cap, as in every canteen. */
export const canteenCap = onHead(
  loft(
    ['blue', 'white', 'white'],
    [
      [0.62, 0.86, 1],
      [0.74, 0.87, 1.01],
      [0.98, 0.9, 1.04],
      [1.06, 0.76, 0.9],
    ],
    'round',
  ),
);

/** Keeps the hair out of the soup. */
export const bathingCap = onHead(
  loft(
    ['white', 'white', 'bone', 'white'],
    [
      [0.5, 0.86, 1],
      [0.56, 1.02, 1.16, -0.02],
      [0.9, 1.12, 1.22, -0.06],
      [1.2, 0.74, 0.84, -0.08],
      [1.28, 0.2, 0.24, -0.08],
    ],
    'round',
  ),
);

/** For bones. */
export const cleaver = inHand(
  handle('woodDark', -0.16, 0.16, 0.06),
  at(
    [0, 0.18, 0],
    turned(
      [0, -90, 0],
      slab(
        'chrome',
        [
          [-0.06, 0],
          [0.16, 0],
          [0.34, 0.06],
          [0.34, 0.66],
          [-0.06, 0.7],
        ],
        0.05,
        0.02,
      ),
      at([0.2, 0.56, 0], disc('ink', 0.09, 0.056)),
    ),
  ),
);

/** Still warm from the stove. */
export const pan = inLeftHand(
  lying('ink', [
    [-0.08, 0.05, 0.05],
    [0.36, 0.05, 0.05],
  ]),
  at(
    [0, 0.02, 0.6],
    loft(
      ['ink', 'iron', 'glowAmber'],
      [
        [-0.06, 0.4, 0.4],
        [0.05, 0.56, 0.56],
        [0.06, 0.46, 0.46],
        [0.04, 0.4, 0.4],
      ],
      'round',
    ),
  ),
);

/** One for each; there has always been enough. */
export const bigLadle = inHand(
  handle('steelLight', -0.26, 0.78, 0.05),
  tube(
    'steelLight',
    [
      [0, 0.74, 0, 0.05],
      [0, 0.88, 0.04, 0.05],
    ],
    5,
  ),
  at(
    [0, 0.86, 0.22],
    turned(
      [-10, 0, 0],
      loft(
        ['steelLight', 'chrome', 'chrome', 'rustDark'],
        [
          [-0.17, 0.16, 0.16],
          [-0.08, 0.36, 0.36],
          [0.05, 0.42, 0.42],
          [0.05, 0.36, 0.36],
          [0.02, 0.3, 0.3],
        ],
        'round',
      ),
      at([0.04, 0.03, 0.02], ball('glowAmber', 0.12, 0.08, 'six')),
    ),
  ),
);

/** The lid of the big pot. */
export const potLid = inLeftHand(
  at(
    [0, 0, 0.1],
    lying(
      ['steel', 'steelLight', 'steelLight'],
      [
        [-0.03, 0.86, 0.86],
        [0.03, 0.88, 0.88],
        [0.12, 0.5, 0.5],
        [0.15, 0.2, 0.2],
      ],
      'round',
    ),
    at([0, 0, 0.2], block('ink', [0.2, 0.08, 0.1])),
  ),
);

/** Soup for four hundred. */
export const soupPot = onBack(
  at(
    [0, 0.16, -0.27],
    loft(
      ['steel', 'steelLight', 'steel', 'steelLight', 'rustDark'],
      [
        [-0.38, 0.46, 0.46],
        [-0.34, 0.54, 0.54],
        [0.28, 0.54, 0.54],
        [0.31, 0.62, 0.62],
        [0.36, 0.62, 0.62],
        [0.34, 0.52, 0.52],
      ],
      'round',
    ),
    pair(at([0.32, 0.16, 0], block('ink', [0.08, 0.08, 0.24]))),
    at([0.1, 0.35, 0.08], ball('glowAmber', 0.16, 0.1, 'six')),
    at([-0.12, 0.35, -0.04], ball('green', 0.14, 0.1, 'six')),
    at([0.04, 0.35, -0.14], ball('bone', 0.12, 0.1, 'six')),
  ),
);

/** It leans, and has never fallen. */
export const plateTower = onBack(
  ...Array.from({ length: 11 }, (_, i) =>
    at(
      [Math.sin(i * 0.9) * 0.05 + i * 0.012, -0.12 + i * 0.11, -0.26],
      loft(
        i % 4 === 2 ? 'blue' : 'white',
        [
          [-0.04, 0.3, 0.3],
          [0.04, 0.56, 0.56],
        ],
        'six',
      ),
    ),
  ),
);

/** Empty ones are to stand before the door. */
export const milkCrate = onBack(
  at([0, 0, -0.22], block('blue', [0.74, 0.34, 0.36], 0.02)),
  ...[-0.24, 0, 0.24].flatMap((x) =>
    [-0.12, -0.32].map((z) =>
      at(
        [x, 0.2, z],
        loft(
          ['white', 'white', 'white', 'steelLight'],
          [
            [-0.1, 0.19, 0.19],
            [0.22, 0.19, 0.19],
            [0.34, 0.1, 0.1],
            [0.42, 0.1, 0.1],
            [0.48, 0.13, 0.13],
          ],
          'six',
        ),
      ),
    ),
  ),
);

/** Today's, thirty years ago. */
export const milkBottle = inHand(
  loft(
    ['white', 'white', 'white', 'white', 'blue'],
    [
      [-0.1, 0.1, 0.1],
      [0.16, 0.13, 0.13],
      [0.36, 0.36, 0.36],
      [0.86, 0.36, 0.36],
      [0.9, 0.3, 0.3],
      [0.88, 0.2, 0.2],
    ],
    'round',
  ),
);
