import { at, ball, block, loft, tube, turned } from '../../../../kit/solids';
import { inHand, onBack, onHead } from '../thing';
import { disc, handle } from './shapes';

// Roads, gates and post offices.

/** It has been down for thirty years. */
export const barrierPole = inHand(
  loft(
    ['steelDark', 'white', 'red', 'white', 'red', 'white', 'red', 'white', 'red'],
    [-0.42, -0.2, 0, 0.2, 0.4, 0.6, 0.8, 1, 1.2, 1.4].map((y) => [y, 0.1, 0.1]),
    'six',
  ),
  at([0, -0.42, 0], block('steelDark', [0.2, 0.2, 0.24])),
  at([0, 1.44, 0], ball('glowRed', 0.15, 0.15, 'six')),
);

/** Red. It has never been anything else. */
export const trafficLight = inHand(
  handle('steelDark', -0.3, 0.5, 0.06),
  at(
    [0, 0.84, 0],
    block('ink', [0.32, 0.84, 0.24], 0.03),
    block('yellow', [0.37, 0.9, 0.06]),
    ...(['glowRed', 'rustDark', 'oliveDark'] as const).flatMap((paint, i) =>
      [1, -1].flatMap((side) => [
        at([0, 0.26 - i * 0.26, side * 0.125], disc(paint, 0.2, 0.03)),
        at([0, 0.37 - i * 0.26, side * 0.17], block('ink', [0.24, 0.03, 0.12])),
      ]),
    ),
  ),
);

/** Whoever drives others home has to get home himself. */
export const scooter = inHand(
  at([0, -0.14, 0], block('ink', [0.6, 0.06, 0.06])),
  at([0, 0.16, 0.05], block('glowCyan', [0.14, 0.12, 0.06])),
  handle('yellow', -0.14, 1.06, 0.065),
  at([0, 1.02, 0.4], block('steelDark', [0.2, 0.07, 0.66])),
  at([0, 0.98, 0.4], block('yellow', [0.12, 0.03, 0.66])),
  ...[0, 0.84].flatMap((z) => [
    at([0, 1.1, z], turned([0, 90, 0], disc('rubber', 0.34, 0.1))),
    at([0, 1.1, z], turned([0, 90, 0], disc('steelLight', 0.16, 0.13))),
  ]),
);

/** A rider's helmet with a lamp on it. */
export const riderHelmet = onHead(
  loft(
    ['yellow', 'ink', 'yellow', 'yellow'],
    [
      [0.56, 1.06, 1.2],
      [0.72, 1.08, 1.22],
      [0.8, 1.04, 1.18],
      [1.06, 0.84, 0.96],
      [1.24, 0.4, 0.5],
    ],
    'round',
  ),
  at([0, 0.68, 0.62], turned([18, 0, 0], block('ink', [0.7, 0.06, 0.3]))),
  at([0, 1, 0.44], turned([-30, 0, 0], block('glowCyan', [0.26, 0.16, 0.12]))),
);

/** It stood in the way. */
export const trafficCone = onHead(
  at([0, 0.7, 0], block('amber', [1.44, 0.1, 1.44])),
  loft(
    ['amber', 'white', 'amber', 'white', 'amber'],
    [
      [0.72, 1.04, 1.04],
      [1.02, 0.86, 0.86],
      [1.24, 0.72, 0.72],
      [1.5, 0.54, 0.54],
      [1.7, 0.42, 0.42],
      [1.96, 0.24, 0.24],
    ],
    'round',
  ),
);

/** It finds everything, and likes nothing. */
export const detector = inHand(
  handle('ink', -0.22, 0.4, 0.07),
  at([0, 0.2, 0.05], block('glowGreen', [0.05, 0.12, 0.03])),
  at(
    [0, 0.74, 0],
    tube(
      'amber',
      Array.from({ length: 9 }, (_, i) => {
        const angle = (i * Math.PI) / 4;
        return [Math.sin(angle) * 0.25, Math.cos(angle) * 0.34, 0, 0.11] as const;
      }),
      5,
    ),
    at([0, 0, 0], block('glowRed', [0.06, 0.56, 0.04])),
  ),
);

/** It has come a long way, and is for you. */
export const letter = inHand(
  at(
    [0, 0.36, 0.02],
    block('bone', [0.86, 0.58, 0.04]),
    ...[1, -1].flatMap((side) => [
      at([side * 0.2, 0.1, 0.022], turned([0, 0, side * 33], block('khaki', [0.48, 0.025, 0.02]))),
      at([0.3, 0.18, side * -0.03], block(side > 0 ? 'teal' : 'red', [0.14, 0.14, 0.02])),
    ]),
    at([0, -0.04, 0.03], block('glowRed', [0.14, 0.14, 0.03])),
  ),
);

/** All that has not arrived yet. */
export const mailBag = onBack(
  at(
    [0, 0.02, -0.22],
    loft(
      ['leather', 'leather', 'khaki'],
      [
        [-0.36, 0.56, 0.3],
        [-0.1, 0.72, 0.42],
        [0.24, 0.6, 0.34],
        [0.3, 0.64, 0.38],
      ],
      'cut',
    ),
    ...(
      [
        [-0.2, 0.42, -14, 'bone'],
        [0.02, 0.5, 6, 'white'],
        [0.2, 0.4, 18, 'bone'],
      ] as const
    ).map(([x, y, roll, paint], i) =>
      at([x, y, i * 0.07 - 0.07], turned([0, 0, roll], block(paint, [0.26, 0.36, 0.03]))),
    ),
  ),
);
