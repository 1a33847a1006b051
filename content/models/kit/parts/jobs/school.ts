import { at, ball, block, loft, pair, tube, turned } from '../../../../kit/solids';
import { inHand, onBack, onHead } from '../thing';
import { handle, plain, spectacles } from './shapes';

// Schools, libraries and sports grounds.

/** Hair that has taken part in every concert. */
export const maneAndGlasses = onHead(
  ...spectacles,
  loft(
    'white',
    [
      [0.08, 0.9, 0.5, -0.34],
      [0.5, 1.2, 0.8, -0.24],
      [0.86, 1.16, 1, -0.14],
      [1.14, 0.74, 0.8, -0.16],
      [1.24, 0.3, 0.34, -0.2],
    ],
    'six',
  ),
);

/** Torn out of the piano, from the first note to the last. */
export const keyboard = inHand(
  handle('ink', -0.2, 0.2, 0.07),
  at([0, 0.74, 0], block('ink', [0.12, 1.24, 0.32], 0.02)),
  at([0, 0.74, 0.13], block('bone', [0.15, 1.18, 0.18])),
  ...Array.from({ length: 10 }, (_, i) =>
    at(
      [0, 0.2 + i * 0.118, 0.1],
      block('ink', [0.18, i % 3 === 2 ? 0.016 : 0.055, i % 3 === 2 ? 0.25 : 0.13]),
    ),
  ),
);

/** Thick glasses, and a grey knot that nothing has ever loosened. */
export const bunAndGlasses = onHead(
  ...spectacles,
  loft(
    'steelLight',
    [
      [0.3, 0.74, 0.5, -0.22],
      [0.64, 0.86, 0.9, -0.06],
      [0.98, 0.7, 0.82, -0.08],
      [1.12, 0.3, 0.36, -0.12],
    ],
    'keel',
  ),
  at([0, 1.16, -0.22], ball('steelLight', 0.5, 0.44, 'six')),
  at([0, 1.18, -0.22], turned([0, 0, 66], block('amber', [0.06, 0.9, 0.06]))),
);

/** Everything is overdue. */
export const dateStamp = inHand(
  handle('woodDark', -0.24, 0.72, 0.06),
  at(
    [0, 0.76, 0],
    loft(
      'wood',
      [
        [-0.08, 0.1, 0.1],
        [0.04, 0.22, 0.22],
        [0.1, 0.26, 0.26],
      ],
      'six',
    ),
  ),
  at([0, 0.93, 0], block('steelDark', [0.46, 0.16, 0.34], 0.02)),
  at([0, 1.02, 0], block('glowRed', [0.4, 0.04, 0.28])),
);

const spines = ['red', 'teal', 'bone', 'blue', 'leather', 'green', 'yellow', 'violet'] as const;

/** All that was never brought back. */
export const bookshelf = onBack(
  at(
    [0, 0.5, -0.18],
    pair(at([0.45, 0, 0], plain('wood', [0.06, 1.24, 0.28]))),
    ...[-0.6, -0.2, 0.2, 0.6].map((y) => at([0, y, 0], plain('wood', [0.9, 0.05, 0.28]))),
    ...[-0.6, -0.2, 0.2].flatMap((y, row) =>
      [0, 1, 2, 3, 4].map((i) => {
        const high = 0.24 + ((i * 3 + row) % 4) * 0.03;
        return at(
          [-0.33 + i * 0.165, y + 0.03 + high / 2, 0],
          plain(spines[(i + row * 3) % spines.length] ?? 'red', [0.15, high, 0.24]),
        );
      }),
    ),
    at([-0.18, 0.68, 0], turned([0, 0, 6], block('teal', [0.4, 0.1, 0.24]))),
    at([-0.14, 0.78, 0], turned([0, 0, -4], block('red', [0.34, 0.09, 0.22]))),
  ),
);

/** Keeps the sweat out of the eyes. */
export const sweatband = onHead(
  loft('red', [
    [0.6, 0.86, 1],
    [0.78, 0.84, 0.98],
  ]),
  loft('hairDark', [
    [0.78, 0.8, 0.94, -0.02],
    [1.08, 0.66, 0.8, -0.04],
  ]),
  tube(
    'rubber',
    [
      [0.3, -0.1, 0.3, 0.04],
      [0, -0.6, 0.5, 0.04],
      [-0.3, -0.1, 0.3, 0.04],
    ],
    4,
  ),
);

/** Nobody has ever been allowed to stay. */
export const redCard = inHand(
  at([0, 0.32, 0.02], block('white', [0.44, 0.6, 0.03]), block('glowRed', [0.38, 0.54, 0.05])),
);

/** A cap with the colours of the school. */
export const schoolCap = onHead(
  loft(
    ['white', 'red', 'white'],
    [
      [0.62, 0.88, 1.02],
      [0.72, 0.9, 1.04],
      [1, 0.8, 0.92, -0.02],
      [1.16, 0.4, 0.46, -0.04],
    ],
    'round',
  ),
  at([0, 0.66, 0.68], turned([10, 0, 0], block('white', [0.74, 0.07, 0.5]))),
);

/** It comes from above. */
export const basketball = inHand(
  at(
    [0, 0.3, 0.04],
    ball('amber', 0.62, 0.62, 'round'),
    ...(
      [
        [0, 0, 0],
        [90, 0, 0],
        [0, 0, 90],
      ] as const
    ).map((turn) =>
      turned(
        turn,
        loft(
          'ink',
          [
            [-0.02, 0.645, 0.645],
            [0.02, 0.645, 0.645],
          ],
          'round',
        ),
      ),
    ),
  ),
);
