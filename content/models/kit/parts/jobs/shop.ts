import type { Paint } from '../../../../kit/paint';
import {
  at,
  ball,
  block,
  loft,
  lying,
  on,
  pair,
  type Solid,
  slab,
  tube,
  turned,
} from '../../../../kit/solids';
import { inHand, onBack, onHead } from '../thing';
import type { Part } from '../Wearer';
import { disc, handle } from './shapes';

// Shops in which something is made or cut.

/** Combed every morning, for the customers. */
export const quiff = onHead(
  loft(
    'ink',
    [
      [0.36, 0.8, 0.5, -0.22],
      [0.66, 0.86, 0.9, -0.08],
      [0.9, 0.8, 1.02, 0],
      [1.22, 0.66, 0.94, 0.1],
      [1.36, 0.4, 0.5, 0.2],
    ],
    'keel',
  ),
  pair(at([0.14, 0.27, 0.46], turned([0, 0, 22], block('ink', [0.26, 0.08, 0.08])))),
);

const shear = (side: number): Solid =>
  turned(
    [0, 0, side * 13],
    slab(
      'chrome',
      [
        [-0.035, 0.06],
        [0.045, 0.06],
        [0.06, 0.3],
        [0, 0.98],
        [-0.05, 0.3],
      ],
      0.04,
    ),
    at(
      [-side * 0.02, -0.1, 0],
      tube(
        'red',
        Array.from({ length: 7 }, (_, i) => {
          const angle = (i * Math.PI) / 3;
          return [Math.sin(angle) * 0.09, Math.cos(angle) * 0.13, 0, 0.05] as const;
        }),
        4,
      ),
    ),
  );

/** Hold still. */
export const scissors = inHand(
  at([0, 0.04, 0.02], shear(1), at([0, 0, 0.03], shear(-1)), at([0, 0.3, 0.03], disc('amber', 0.08, 0.09))),
);

const spiral = (paint: Paint, start: number): Solid =>
  tube(
    paint,
    Array.from({ length: 21 }, (_, i) => {
      const angle = start + (i * Math.PI) / 5;
      return [Math.sin(angle) * 0.105, -0.46 + i * 0.051, Math.cos(angle) * 0.105, 0.11] as const;
    }),
    4,
  );

/** It turns as long as the shop is open. */
export const barberPole = onBack(
  at(
    [0.12, 0.16, -0.19],
    turned(
      [-4, 0, -12],
      loft(
        ['steelLight', 'chrome'],
        [
          [-0.64, 0.2, 0.2],
          [-0.58, 0.36, 0.36],
          [-0.48, 0.36, 0.36],
        ],
        'round',
      ),
      loft(
        'white',
        [
          [-0.5, 0.27, 0.27],
          [0.62, 0.27, 0.27],
        ],
        'round',
      ),
      spiral('red', 0),
      spiral('blue', Math.PI),
      loft(
        ['chrome', 'chrome', 'glowCyan'],
        [
          [0.58, 0.36, 0.36],
          [0.66, 0.36, 0.36],
          [0.7, 0.25, 0.25],
          [0.86, 0.18, 0.18],
        ],
        'round',
      ),
    ),
  ),
);

/** A watchmaker's glass, longer than it has to be. */
export const loupe = onHead(
  loft('ink', [
    [0.54, 0.84, 0.98],
    [0.64, 0.84, 0.98],
  ]),
  at(
    [0.17, 0.46, 0.38],
    lying(
      ['ink', 'amber', 'ink', 'glowCyan'],
      [
        [0, 0.28, 0.28],
        [0.2, 0.34, 0.34],
        [0.3, 0.34, 0.34],
        [0.46, 0.44, 0.44],
        [0.48, 0.32, 0.32],
      ],
      'six',
    ),
  ),
  pair(at([0.36, 0.74, -0.2], turned([0, 0, -30], block('white', [0.34, 0.3, 0.5])))),
);

/** A clock that is three seconds slow. */
export const clockFace = onBack(
  at(
    [0, 0.46, -0.2],
    disc('amber', 1.24, 0.16),
    disc('bone', 1.08, 0.19),
    ...[0, 30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330].flatMap((turn) =>
      turned([0, 0, turn], at([0, 0.45, 0], block('ink', [turn % 90 ? 0.03 : 0.06, 0.1, 0.21]))),
    ),
    turned([0, 0, -52], at([0, 0.2, 0], block('ink', [0.06, 0.44, 0.22]))),
    turned([0, 0, 40], at([0, 0.14, 0], block('ink', [0.07, 0.32, 0.22]))),
    turned([0, 0, 160], at([0, 0.18, 0], block('red', [0.03, 0.5, 0.23]))),
    disc('amber', 0.14, 0.26),
  ),
);

/** It swings when he walks, and keeps time with nothing. */
export const pendulum = inHand(
  handle('amber', -0.24, 0.8, 0.04),
  at([0, 0.92, 0], disc('amber', 0.5, 0.1), disc('bone', 0.34, 0.13), disc('amber', 0.12, 0.15)),
  at([0, -0.26, 0], block('woodDark', [0.14, 0.08, 0.1])),
);

/** Pins, to have them at hand. */
export const pinCushion = onHead(
  loft(
    'red',
    [
      [0.66, 0.8, 0.94],
      [0.86, 1, 1.14],
      [1.14, 0.8, 0.94],
      [1.24, 0.4, 0.46],
    ],
    'round',
  ),
  ...[
    [-34, 0],
    [30, -30],
    [20, 30],
    [-10, -46],
    [0, 44],
  ].map(([pitch = 0, roll = 0]) =>
    at(
      [0, 0.8, 0],
      turned(
        [pitch, 0, roll],
        at([0, 0.52, 0], block('chrome', [0.04, 0.34, 0.04])),
        at([0, 0.72, 0], ball('bone', 0.13, 0.13, 'six')),
      ),
    ),
  ),
);

export const needle = inHand(
  loft(
    'chrome',
    [
      [-0.5, 0.01, 0.01],
      [-0.1, 0.05, 0.05],
      [0.8, 0.07, 0.07],
    ],
    'six',
  ),
  ...[1, -1].map((side) => at([0, 0.95, side * 0.05], block('chrome', [0.05, 0.34, 0.035]))),
  at([0, 1.12, 0], block('chrome', [0.05, 0.06, 0.13])),
  tube(
    'red',
    [
      [0, 0.95, 0, 0.035],
      [-0.26, 1.02, -0.1, 0.035],
      [-0.36, 0.5, -0.2, 0.035],
      [-0.2, 0.1, -0.3, 0.035],
      [-0.3, -0.4, -0.26, 0.035],
    ],
    4,
  ),
);

/** Around his neck, and down to the ground. */
export const measuringTape: Part = ({ body: { chest, belly, thigh }, thick: t }) => {
  const low = -belly - thigh * 0.5;
  const side = (x: number): Solid[] =>
    Array.from({ length: 5 }, (_, i) => {
      const from = chest * 0.9 + ((low - chest * 0.9) * i) / 5;
      const to = from + (low - chest * 0.9) * (i % 2 ? 0.05 : 0.35);
      return at(
        [x * t, (from + to) / 2, 0.175 * t],
        block(i % 2 ? 'ink' : 'yellow', [0.07 * t, from - to, 0.015 * t]),
      );
    });
  return on(
    'chest',
    loft('yellow', [
      [chest * 0.92, 0.28 * t, 0.26 * t],
      [chest * 1.04, 0.26 * t, 0.25 * t],
    ]),
    ...side(0.13),
    ...side(-0.13),
  );
};

/** Flat, and never taken off. */
export const flatCap = onHead(
  loft(
    ['khaki', 'khaki'],
    [
      [0.62, 0.86, 1, 0],
      [0.78, 1, 1.2, 0.06],
      [0.98, 0.8, 0.96, -0.02],
    ],
    'round',
  ),
  at([0, 0.66, 0.58], turned([14, 0, 0], block('khaki', [0.66, 0.07, 0.34]))),
);

/** A boot that fits nobody. */
export const giantBoot = inHand(
  handle('wood', -0.3, 0.5, 0.06),
  at(
    [0, 0.62, 0.04],
    loft(
      ['rubber', 'leather', 'leather', 'leather', 'khaki'],
      [
        [-0.2, 0.3, 0.74, 0.12],
        [-0.12, 0.3, 0.74, 0.12],
        [0.06, 0.28, 0.6, 0.06],
        [0.2, 0.26, 0.32, -0.06],
        [0.54, 0.3, 0.34, -0.08],
        [0.6, 0.33, 0.37, -0.08],
      ],
    ),
    at([0, 0.22, 0.14], block('bone', [0.2, 0.03, 0.08])),
    at([0, 0.34, 0.1], block('bone', [0.2, 0.03, 0.08])),
  ),
);
