import type { Paint } from '../../../../kit/paint';
import {
  at,
  ball,
  block,
  group,
  loft,
  on,
  pair,
  type Solid,
  sheet,
  slab,
  tube,
  turned,
} from '../../../../kit/solids';
import { inHand, inLeftHand, onBack, onHead } from '../thing';
import type { Part } from '../Wearer';
import { handle } from './shapes';

// Dogs, gardens, beaches and the weather.

/** A fur hat whose flaps stand up like the ears of a dog. */
export const earflapHat = onHead(
  loft(
    ['hide', 'hide', 'leather'],
    [
      [0.54, 0.98, 1.1],
      [0.84, 1.04, 1.16],
      [0.88, 0.84, 0.96],
      [1.2, 0.66, 0.76],
    ],
    'round',
  ),
  at([0, 0.78, 0.56], turned([-10, 0, 0], block('hide', [0.6, 0.34, 0.16]))),
  pair(
    at(
      [0.46, 0.86, 0],
      turned(
        [0, 0, -22],
        loft('hide', [
          [-0.1, 0.16, 0.5],
          [0.3, 0.16, 0.46],
          [0.66, 0.05, 0.1],
        ]),
        at([0, 0.22, 0.2], block('flesh', [0.1, 0.36, 0.1])),
      ),
    ),
  ),
);

/** Leads without dogs; the collars still fit. */
export const leads = inLeftHand(
  ...(
    [
      [-0.16, -0.26, 0.3, 'red'],
      [0.16, -0.34, 0.14, 'amber'],
      [0.04, -0.2, 0.44, 'red'],
    ] as const
  ).flatMap(([x, y, z, paint]) => [
    tube(
      'leather',
      [
        [0, 0, 0.04, 0.035],
        [x * 0.6, y * 0.3, z * 0.8, 0.03],
        [x, y + 0.1, z, 0.03],
      ],
      4,
    ),
    at(
      [x, y - 0.02, z],
      turned(
        [70, 0, x * 90],
        tube(
          paint,
          Array.from({ length: 7 }, (_, i) => {
            const angle = (i * Math.PI) / 3;
            return [Math.cos(angle) * 0.12, 0, Math.sin(angle) * 0.12, 0.05] as const;
          }),
          4,
        ),
      ),
    ),
  ]),
);

/** Something to chew on. */
export const giantBone = onBack(
  at(
    [0, 0.12, -0.16],
    turned(
      [0, 0, -52],
      loft(
        'bone',
        [
          [-0.62, 0.17, 0.15],
          [0, 0.13, 0.12],
          [0.62, 0.17, 0.15],
        ],
        'six',
      ),
      ...[0.68, -0.68].flatMap((y) => [0.1, -0.1].map((x) => at([x, y, 0], ball('bone', 0.27, 0.27, 'six')))),
    ),
  ),
  at([0, 0.1, -0.1], block('leather', [0.4, 0.34, 0.14])),
);

export const strawHat = onHead(
  loft(
    ['khaki', 'sand', 'red', 'sand', 'sand'],
    [
      [0.6, 2.1, 2.1],
      [0.68, 2.1, 2.1],
      [0.8, 0.98, 1.1],
      [0.94, 0.94, 1.06],
      [1.22, 0.8, 0.9],
      [1.34, 0.5, 0.56],
    ],
    'round',
  ),
);

/** It has dug deeper than it should. */
export const shovel = inHand(
  handle('wood', -0.5, 0.74, 0.05),
  at([0, -0.5, 0], block('wood', [0.2, 0.05, 0.06])),
  at(
    [0, 0.72, 0],
    slab(
      'steelLight',
      [
        [-0.15, 0],
        [0.15, 0],
        [0.17, 0.34],
        [0, 0.5],
        [-0.17, 0.34],
      ],
      0.05,
    ),
    at([0, 0.22, 0.035], ball('mud', 0.2, 0.26, 'six')),
  ),
);

const flower = (x: number, y: number, z: number, size: number, petals: Paint): Solid =>
  group(
    tube(
      'green',
      [
        [x * 0.5, 0.1, -0.2, 0.05],
        [x, y, z, 0.035],
      ],
      4,
    ),
    at(
      [x, y, z],
      turned(
        [50, x * 60, 0],
        loft(
          [petals, petals, 'glowAmber'],
          [
            [-0.02, size * 0.3, size * 0.3],
            [0.07, size, size],
            [0.06, size * 0.42, size * 0.42],
            [0.1, size * 0.3, size * 0.3],
          ],
          'six',
        ),
      ),
    ),
  );

/** What he has buried comes up again. */
export const flowerBed = onBack(
  at([0, -0.02, -0.2], block('woodDark', [0.62, 0.34, 0.32], 0.02)),
  at([0.12, 0.22, -0.2], ball('bush', 0.42, 0.34, 'six')),
  at([-0.16, 0.2, -0.2], ball('green', 0.38, 0.36, 'six')),
  flower(0.5, 0.52, -0.16, 0.32, 'red'),
  flower(0.16, 0.8, -0.24, 0.38, 'violet'),
  flower(-0.36, 0.5, -0.2, 0.28, 'yellow'),
);

/** A band with a long peak. */
export const sunVisor = onHead(
  loft('red', [
    [0.62, 0.86, 1],
    [0.82, 0.84, 0.98],
  ]),
  at([0, 0.66, 0.66], turned([14, 0, 0], block('red', [0.8, 0.06, 0.5]))),
);

/** A red flag: nobody swims today. */
export const redFlag = inHand(
  handle('white', -0.46, 1.3, 0.045),
  sheet(
    'red',
    [0.76, 1.26].map((y) =>
      [0, 0.18, 0.38, 0.6].map((x, i) => [-0.02 - x, y - x * 0.1, (i % 2) * 0.09 - 0.02] as const),
    ),
    0.02,
  ),
  at([0, 1.32, 0], ball('amber', 0.09, 0.09, 'six')),
);

/** A ring for those who didn't listen. */
export const lifebuoy: Part = ({ body: { chest }, thick: t }) => {
  const part = (i: number): Solid => {
    const knot = (share: number) => {
      const angle = ((i + share) * Math.PI) / 4;
      return [Math.cos(angle) * 0.42 * t, 0, Math.sin(angle) * 0.36 * t, 0.19 * t] as const;
    };
    return tube(i % 2 ? 'white' : 'red', [knot(0), knot(0.5), knot(1)], 6);
  };
  return on(
    'chest',
    at([0, chest * 0.42, 0], turned([10, 0, 34], ...Array.from({ length: 8 }, (_, i) => part(i)))),
  );
};

/** Yellow oilcloth, long at the neck. */
export const rainHat = onHead(
  loft(
    ['yellow', 'yellow', 'yellow'],
    [
      [0.52, 1.4, 1.72, -0.12],
      [0.74, 0.98, 1.14, -0.02],
      [1.08, 0.78, 0.9, -0.04],
      [1.2, 0.36, 0.42, -0.06],
    ],
    'round',
  ),
);

/** It rains every day, as forecast. */
export const umbrella = inHand(
  handle('woodDark', -0.4, 1.3, 0.045),
  loft(
    ['ink', 'red', 'red', 'red', 'red'],
    [
      [1.02, 1.02, 1.02],
      [0.98, 1.12, 1.12],
      [1.16, 0.9, 0.9],
      [1.28, 0.5, 0.5],
      [1.33, 0.06, 0.06],
    ],
    'round',
  ),
  ...[0, 45, 90, 135].map((turn) =>
    turned(
      [0, turn + 22.5, 0],
      tube(
        'bone',
        [
          [-0.56, 0.98, 0, 0.03],
          [-0.45, 1.17, 0, 0.03],
          [0, 1.36, 0, 0.03],
          [0.45, 1.17, 0, 0.03],
          [0.56, 0.98, 0, 0.03],
        ],
        4,
      ),
    ),
  ),
);

/** Slats that keep the sun out, and four cups that run after the wind. */
export const weatherBox = onBack(
  at(
    [0, 0.02, -0.16],
    block('white', [0.5, 0.5, 0.28], 0.02),
    ...[-0.15, -0.05, 0.05, 0.15].map((y) => at([0, y, -0.14], block('steel', [0.42, 0.04, 0.03]))),
    at([0, 0.29, 0], turned([12, 0, 0], block('red', [0.6, 0.06, 0.4]))),
  ),
  tube(
    'steelDark',
    [
      [0.26, 0.2, -0.16, 0.045],
      [0.36, 0.92, -0.18, 0.04],
    ],
    5,
  ),
  at(
    [0.36, 0.94, -0.18],
    ...[0, 90, 180, 270].map((turn) =>
      turned(
        [0, turn + 20, 0],
        at([0.13, 0, 0], block('steelLight', [0.26, 0.03, 0.03])),
        at([0.28, 0, 0], ball('red', 0.15, 0.15, 'six')),
      ),
    ),
  ),
);
