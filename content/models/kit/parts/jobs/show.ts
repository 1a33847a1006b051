import { at, ball, block, loft, lying, pair, tube, turned } from '../../../../kit/solids';
import { inHand, onBack, onHead } from '../thing';
import { handle } from './shapes';

// Pictures, voices and parties.

/** He has looked through it for so long that it stayed. */
export const cameraHead = onHead(
  at([0, 0.52, 0.02], block('leather', [1.24, 0.98, 0.78], 0.06)),
  at([0, 1.1, -0.04], block('ink', [0.56, 0.24, 0.44])),
  at([0, 0.52, 0.4], block('ink', [1, 0.8, 0.1])),
  at(
    [0, 0.5, 0.42],
    lying(
      ['ink', 'rubber', 'amber', 'ink', 'glowCyan'],
      [
        [0, 0.8, 0.8],
        [0.16, 0.62, 0.62],
        [0.3, 0.7, 0.7],
        [0.38, 0.7, 0.7],
        [0.42, 0.62, 0.62],
        [0.4, 0.5, 0.5],
      ],
      'round',
    ),
  ),
  at([0.44, 0.92, 0.42], block('glowRed', [0.14, 0.1, 0.08])),
);

/** One more, with a smile. */
export const flashPan = inHand(
  handle('steelDark', -0.24, 1.02, 0.05),
  at([0, 1.06, 0], block('steelLight', [0.7, 0.05, 0.22])),
  at([0, 1.1, 0.02], block('glowCyan', [0.6, 0.06, 0.15])),
  at([0, 1.22, -0.1], turned([14, 0, 0], block('chrome', [0.78, 0.36, 0.03]))),
);

/** Two reels of film, which turn when nobody looks. */
export const filmReels = onHead(
  at([0, 0.98, -0.02], block('ink', [0.84, 0.34, 0.7])),
  ...[0.62, -0.62].map((x) =>
    at(
      [x, 1.62, -0.02],
      lying(
        ['steelLight', 'ink', 'steelLight'],
        [
          [-0.14, 1.16, 1.16],
          [-0.09, 0.98, 0.98],
          [0.09, 0.98, 0.98],
          [0.14, 1.16, 1.16],
        ],
        'round',
      ),
      ...[0, 120, 240].map((turn) =>
        turned(
          [0, 0, turn],
          at(
            [0, 0.32, 0],
            lying(
              'ink',
              [
                [-0.15, 0.26, 0.26],
                [0.15, 0.26, 0.26],
              ],
              'six',
            ),
          ),
        ),
      ),
      at([0, 0, 0], block('amber', [0.14, 0.14, 0.36])),
    ),
  ),
  at(
    [0, 0.5, 0.4],
    lying(
      ['ink', 'steelLight', 'glowAmber'],
      [
        [0, 0.6, 0.6],
        [0.36, 0.6, 0.6],
        [0.44, 0.74, 0.74],
        [0.45, 0.5, 0.5],
      ],
      'six',
    ),
  ),
);

/** A top hat with a flower in its ribbon. */
export const topHat = onHead(
  loft(
    ['ink', 'ink', 'red', 'ink'],
    [
      [0.66, 1.36, 1.5],
      [0.72, 1.36, 1.5],
      [0.74, 0.88, 1.02],
      [0.92, 0.86, 1],
      [1.6, 0.98, 1.12],
    ],
    'round',
  ),
);

export const microphone = inHand(
  handle('steelDark', -0.5, 0.8, 0.045),
  at(
    [0, -0.5, 0],
    loft(
      'steelDark',
      [
        [-0.03, 0.36, 0.36],
        [0.03, 0.3, 0.3],
      ],
      'round',
    ),
  ),
  at(
    [0, 0.96, 0],
    ball('chrome', 0.34, 0.4, 'round'),
    loft(
      'amber',
      [
        [-0.035, 0.37, 0.37],
        [0.035, 0.37, 0.37],
      ],
      'round',
    ),
  ),
);

/** He hears everything but an answer. */
export const headphones = onHead(
  loft('ink', [
    [0.5, 0.84, 0.22],
    [0.96, 0.74, 0.2],
    [1.14, 0.4, 0.18],
  ]),
  pair(
    at(
      [0.44, 0.44, 0],
      turned(
        [0, 0, 90],
        loft(
          ['ink', 'ink', 'glowRed'],
          [
            [-0.14, 0.36, 0.36],
            [-0.08, 0.48, 0.48],
            [0.06, 0.48, 0.48],
            [0.08, 0.4, 0.4],
          ],
          'six',
        ),
      ),
    ),
  ),
);

/** Four horns, for whoever is still missing. */
export const loudspeakers = onBack(
  tube(
    'steelDark',
    [
      [0, -0.3, -0.14, 0.1],
      [0, 0.9, -0.16, 0.08],
    ],
    5,
  ),
  ...(
    [
      [0.34, 0.34, 24],
      [-0.34, 0.4, -24],
      [0.26, 0.86, 16],
      [-0.26, 0.92, -16],
    ] as const
  ).map(([x, y, turn]) =>
    at(
      [x, y, -0.06],
      turned(
        [-6, turn, 0],
        lying(
          ['steelDark', 'steelLight', 'white', 'ink', 'steelDark'],
          [
            [-0.34, 0.16, 0.16],
            [-0.2, 0.18, 0.18],
            [0, 0.24, 0.24],
            [0.2, 0.52, 0.52],
            [0.14, 0.4, 0.4],
            [0.1, 0.12, 0.12],
          ],
          'six',
        ),
        at([0, 0, 0.12], ball('glowRed', 0.13, 0.13, 'six')),
      ),
    ),
  ),
);
