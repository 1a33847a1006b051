import { at, ball, block, loft, lying, tube, turned } from '../../../../kit/solids';
import { inHand, onBack } from '../thing';
import { disc, handle } from './shapes';

// What people gather, grow, dig up and serve.

/** It has drawn the same lines for thirty years. */
export const rake = inHand(
  handle('wood', -0.6, 1.1, 0.055),
  at(
    [0, 1.12, 0],
    block('wood', [0.9, 0.1, 0.1]),
    ...[-0.4, -0.24, -0.08, 0.08, 0.24, 0.4].map((x) =>
      at([x, 0.02, 0.14], block('bone', [0.05, 0.06, 0.22])),
    ),
  ),
);

/** A little each, every day. */
export const wateringCan = inHand(
  at(
    [0, 0.08, 0.2],
    loft(
      'teal',
      [
        [-0.26, 0.42, 0.5],
        [0.16, 0.36, 0.44],
        [0.22, 0.2, 0.26],
      ],
      'round',
    ),
    tube(
      'teal',
      [
        [0, -0.1, 0.2, 0.1],
        [0, 0.2, 0.62, 0.06],
      ],
      6,
    ),
    at(
      [0, 0.24, 0.68],
      turned(
        [50, 0, 0],
        loft(
          'chrome',
          [
            [-0.03, 0.1, 0.1],
            [0.05, 0.24, 0.24],
          ],
          'round',
        ),
      ),
    ),
  ),
);

/** One ring more. */
export const log = onBack(
  at(
    [0, 0.36, -0.24],
    turned(
      [0, 90, 0],
      lying(
        ['woodDark', 'woodDark'],
        [
          [-0.7, 0.44, 0.44],
          [0, 0.48, 0.48],
          [0.7, 0.42, 0.42],
        ],
        'round',
      ),
      ...[0.72, -0.72].map((z) => at([0, 0, z], disc('bone', 0.36, 0.02), disc('wood', 0.2, 0.04))),
    ),
    at(
      [0.2, 0.3, 0],
      loft(
        'green',
        [
          [-0.08, 0.06, 0.06],
          [0.12, 0.2, 0.14],
        ],
        'six',
      ),
    ),
  ),
);

const basket = loft(
  ['wood', 'khaki', 'wood'],
  [
    [-0.34, 0.44, 0.34],
    [-0.1, 0.6, 0.44],
    [0.14, 0.7, 0.5],
    [0.22, 0.74, 0.54],
  ],
  'round',
);

/** These can be eaten. */
export const mushrooms = onBack(
  at(
    [0, 0.06, -0.28],
    basket,
    ...(
      [
        [-0.2, 0.34, 0.44, 'red'],
        [0.18, 0.4, 0.52, 'amber'],
        [0, 0.56, 0.4, 'glowGreen'],
      ] as const
    ).map(([x, y, width, paint]) =>
      at(
        [x, y, 0],
        loft(
          ['bone', paint, paint],
          [
            [-0.2, 0.12, 0.12],
            [0, 0.14, 0.14],
            [0.02, width, width],
            [0.18, width * 0.4, width * 0.4],
          ],
          'round',
        ),
      ),
    ),
  ),
);

/** Not this one. This one neither. */
export const ore = onBack(
  at(
    [0, 0.06, -0.28],
    basket,
    ...(
      [
        [-0.2, 0.3, 0.3, 'rock'],
        [0.16, 0.32, 0.34, 'rockDark'],
        [0, 0.46, 0.28, 'glowCyan'],
      ] as const
    ).map(([x, y, width, paint]) =>
      at([x, y, 0], turned([20, width * 300, 14], ball(paint, width, width, 'six'))),
    ),
  ),
);

/** He waits for his own command. */
export const detonator = inHand(
  at(
    [0, -0.1, 0.16],
    block('red', [0.5, 0.5, 0.4], 0.03),
    at([0, 0, 0.21], block('yellow', [0.34, 0.2, 0.02])),
    at([0, 0.46, 0], block('chrome', [0.06, 0.5, 0.06])),
    at([0, 0.72, 0], block('ink', [0.6, 0.1, 0.1])),
  ),
);

/** Stand straight, and don't move. */
export const levellingStaff = inHand(
  ...Array.from({ length: 9 }, (_, i) =>
    at([0, -0.6 + i * 0.26, 0], block(i % 2 ? 'red' : 'white', [0.26, 0.26, 0.06], 0)),
  ),
);

/** One more layer, and nothing gets through. */
export const cotton = onBack(
  ...(
    [
      [-0.26, 0.1, 0.5],
      [0.26, 0.12, 0.52],
      [0, 0.42, 0.6],
      [-0.18, 0.74, 0.42],
      [0.2, 0.72, 0.38],
    ] as const
  ).map(([x, y, width]) => at([x, y, -0.26], ball('white', width))),
  at([0, 0.28, -0.26], block('cloth', [0.86, 0.06, 0.6])),
);

/** Chicken or noodles. */
export const mealTray = inHand(
  at(
    [0, 0.3, 0.1],
    loft(
      'chrome',
      [
        [-0.03, 0.9, 0.66],
        [0.03, 0.96, 0.72],
      ],
      'cut',
    ),
  ),
  at(
    [0, 0.33, 0.1],
    loft(
      ['steelLight', 'steelLight', 'amber'],
      [
        [0, 0.6, 0.6],
        [0.2, 0.5, 0.5],
        [0.32, 0.16, 0.16],
        [0.4, 0.1, 0.1],
      ],
      'round',
    ),
  ),
  handle('ink', -0.1, 0.3, 0.08),
);
