import { at, ball, block, loft, lying, sheet, tube, turned } from '../../../../kit/solids';
import { inHand, onBack, onHead } from '../thing';
import { handle, spectacles } from './shapes';

// Doctors, also those of animals.

/** A round mirror on the brow, for whoever has to look into the light. */
export const browMirror = onHead(
  ...spectacles,
  loft('ink', [
    [0.66, 0.84, 0.98],
    [0.76, 0.84, 0.98],
  ]),
  at(
    [0.04, 0.86, 0.46],
    turned(
      [-16, 0, 0],
      lying(
        ['steelLight', 'chrome', 'white'],
        [
          [0, 0.5, 0.5],
          [0.08, 0.62, 0.62],
          [0.05, 0.4, 0.4],
        ],
        'round',
      ),
      at([0, 0, 0.06], block('ink', [0.1, 0.1, 0.04])),
    ),
  ),
);

/** Shows the line that nobody can read. */
export const pointer = inHand(
  handle('woodDark', -0.2, 1, 0.04),
  at([0, 1.02, 0], ball('glowRed', 0.1, 0.1, 'six')),
);

/** For whoever can still read the lowest line. */
export const eyeChart = onBack(
  at(
    [0, 0.46, -0.14],
    block('white', [0.84, 1.24, 0.06]),
    at([0, 0.66, 0], block('steelDark', [0.9, 0.08, 0.12])),
    at([0, -0.66, 0], block('steelDark', [0.9, 0.08, 0.12])),
    ...[
      [0.36, 0, 0.3],
      [0.02, 0.17, 0.2],
      [0.02, -0.17, 0.2],
      [-0.22, -0.24, 0.13],
      [-0.22, 0, 0.13],
      [-0.22, 0.24, 0.13],
    ].flatMap(([y = 0, x = 0, size = 0]) => [
      at([x - size * 0.4, y, 0], block('ink', [size * 0.2, size, 0.08])),
      ...[-0.4, 0, 0.4].map((line) =>
        at([x, y + size * line, 0], block('ink', [size * 0.9, size * 0.2, 0.08])),
      ),
    ]),
  ),
);

/** A mirror on the brow, and cloth over the mouth. */
export const dentistMask = onHead(
  loft(
    'teal',
    [
      [-0.18, 0.5, 0.6, 0.12],
      [0.06, 0.68, 0.84, 0.1],
      [0.34, 0.74, 0.92, 0.06],
    ],
    'keel',
  ),
  loft('ink', [
    [0.62, 0.84, 0.98],
    [0.74, 0.84, 0.98],
  ]),
  at(
    [0, 0.86, 0.48],
    turned(
      [-16, 0, 0],
      lying(
        'chrome',
        [
          [0, 0.5, 0.5],
          [0.08, 0.66, 0.66],
          [0.04, 0.3, 0.3],
        ],
        'round',
      ),
    ),
  ),
);

/** The one that hurt. */
export const tooth = inHand(
  ...[1, -1].flatMap((side) => [
    tube(
      'chrome',
      [
        [side * 0.1, -0.34, 0, 0.05],
        [side * 0.04, 0.1, 0, 0.05],
        [side * 0.03, 0.44, 0, 0.06],
        [side * 0.2, 0.62, 0, 0.06],
        [side * 0.17, 0.84, 0, 0.05],
      ],
      5,
    ),
  ]),
  at(
    [0, 0.98, 0],
    loft(
      'white',
      [
        [-0.12, 0.3, 0.3],
        [0.02, 0.42, 0.42],
        [0.16, 0.46, 0.46],
        [0.24, 0.34, 0.34],
        [0.2, 0.14, 0.14],
      ],
      'cut',
    ),
    ...[1, -1].flatMap((x) =>
      [1, -1].map((z) =>
        at(
          [x * 0.09, -0.12, z * 0.09],
          loft(
            'bone',
            [
              [-0.26, 0.03, 0.03],
              [0.04, 0.13, 0.13],
            ],
            'cut',
          ),
        ),
      ),
    ),
  ),
);

/** Starched, with a sign on it. */
export const nurseCap = onHead(
  loft('hairDark', [
    [0.24, 0.78, 0.5, -0.22],
    [0.66, 0.86, 0.9, -0.07],
    [1.06, 0.56, 0.66, -0.06],
  ]),
  at(
    [0, 1.02, 0.16],
    turned([-16, 0, 0], block('white', [0.94, 0.36, 0.3])),
    at(
      [0, 0.05, 0.16],
      turned([-16, 0, 0], block('red', [0.07, 0.2, 0.04]), block('red', [0.2, 0.07, 0.04])),
    ),
  ),
);

/** One drop a minute. */
export const dripStand = inHand(
  handle('chrome', -0.7, 1.2, 0.045),
  at([0, 1.2, 0], block('chrome', [0.56, 0.04, 0.04])),
  at(
    [-0.22, 0.94, 0],
    loft(
      ['glowRed', 'glowRed', 'white'],
      [
        [-0.22, 0.08, 0.06],
        [-0.14, 0.26, 0.15],
        [0.12, 0.28, 0.16],
        [0.2, 0.2, 0.1],
      ],
      'cut',
    ),
  ),
  tube(
    'red',
    [
      [-0.22, 0.72, 0, 0.025],
      [-0.3, 0.3, 0.1, 0.025],
      [-0.1, 0, 0.16, 0.025],
    ],
    4,
  ),
  at([0.22, 1, 0], block('steelLight', [0.03, 0.34, 0.03])),
);

/** A collar that keeps one from licking one's wounds. */
export const coneCollar = onHead(
  turned(
    [24, 0, 0],
    sheet(
      'bone',
      [
        [-0.12, 0.44],
        [0.56, 1.14],
      ].map(([y = 0, radius = 0]) =>
        Array.from({ length: 11 }, (_, i) => {
          const angle = (i * Math.PI) / 5;
          return [Math.sin(angle) * radius, y, Math.cos(angle) * radius] as const;
        }),
      ),
      0.04,
    ),
  ),
);

/** The one for large animals. */
export const giantSyringe = inHand(
  loft(
    ['white', 'steelLight', 'glowGreen', 'white', 'chrome'],
    [
      [-0.42, 0.2, 0.2],
      [-0.38, 0.05, 0.05],
      [0.1, 0.2, 0.2],
      [0.56, 0.2, 0.2],
      [0.66, 0.06, 0.06],
      [1.14, 0.012, 0.012],
    ],
    'six',
  ),
  at([0, 0.08, 0], block('white', [0.34, 0.04, 0.12])),
);
