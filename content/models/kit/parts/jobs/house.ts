import { at, ball, block, loft, lying, pair, sized, slab, tube, turned } from '../../../../kit/solids';
import { inHand, onBack, onHead } from '../thing';
import { handle } from './shapes';

// Houses, from the door to the lift.

/** It opens every door of the house. */
export const doorKey = inHand(
  handle('amber', -0.1, 0.9, 0.075),
  at(
    [0, -0.24, 0],
    turned(
      [0, 90, 0],
      tube(
        'amber',
        Array.from({ length: 9 }, (_, i) => {
          const angle = (i * Math.PI) / 4;
          return [Math.sin(angle) * 0.15, Math.cos(angle) * 0.15, 0, 0.07] as const;
        }),
        4,
      ),
    ),
  ),
  at([0, 0.72, 0.14], block('amber', [0.06, 0.1, 0.24])),
  at([0, 0.88, 0.17], block('amber', [0.06, 0.1, 0.3])),
  at([0, 0.8, 0.26], block('amber', [0.06, 0.22, 0.07])),
);

/** A padlock on a chain. */
export const padlock = inHand(
  handle('steelDark', -0.2, 0.6, 0.06),
  at(
    [0, 0.78, 0],
    block('amber', [0.54, 0.44, 0.2], 0.03),
    at([0, 0, 0.105], block('ink', [0.08, 0.18, 0.02])),
    tube(
      'steelLight',
      [
        [-0.17, 0.2, 0, 0.08],
        [-0.17, 0.4, 0, 0.08],
        [0, 0.52, 0, 0.08],
        [0.17, 0.4, 0, 0.08],
        [0.17, 0.2, 0, 0.08],
      ],
      5,
    ),
  ),
);

/** A lamp on a band, to see into the lock. */
export const headLamp = onHead(
  loft('ink', [
    [0.62, 0.84, 0.98],
    [0.76, 0.84, 0.98],
  ]),
  at(
    [0, 0.72, 0.46],
    lying(
      ['steelLight', 'glowAmber'],
      [
        [0, 0.26, 0.26],
        [0.16, 0.36, 0.36],
        [0.17, 0.26, 0.26],
      ],
      'six',
    ),
  ),
  pair(at([0.34, 0.2, 0.18], block('hairDark', [0.14, 0.4, 0.34]))),
  at([0, -0.02, 0.32], block('hairDark', [0.56, 0.18, 0.34])),
);

/** Hair in three rolls, since this morning. */
export const curlers = onHead(
  loft('hairDark', [
    [0.4, 0.8, 0.6, -0.2],
    [0.7, 0.86, 0.9, -0.06],
    [1.02, 0.6, 0.74, -0.06],
  ]),
  ...[
    [0.92, 0.36],
    [1.12, 0],
    [0.94, -0.4],
  ].map(([y = 0, z = 0]) =>
    at(
      [0, y, z],
      turned(
        [0, 0, 90],
        loft(
          ['white', 'flesh', 'white'],
          [
            [-0.4, 0.3, 0.3],
            [-0.32, 0.36, 0.36],
            [0.32, 0.36, 0.36],
            [0.4, 0.3, 0.3],
          ],
          'six',
        ),
      ),
    ),
  ),
);

/** A cloth over the hair, knotted on top. */
export const kerchief = onHead(
  loft(
    'yellow',
    [
      [0.56, 0.84, 0.98],
      [0.74, 0.88, 1.02],
      [1, 0.7, 0.84],
      [1.14, 0.34, 0.4],
    ],
    'keel',
  ),
  pair(
    at(
      [0.12, 1.1, 0.3],
      turned(
        [0, 0, -44],
        loft('yellow', [
          [0, 0.1, 0.1],
          [0.34, 0.34, 0.12],
          [0.44, 0.1, 0.06],
        ]),
      ),
    ),
  ),
);

/** It has never been dry. */
export const mop = inHand(
  handle('yellow', -0.56, 1.2, 0.045),
  loft(
    ['cloth', 'canvas', 'bone', 'canvas'],
    [
      [0.86, 0.2, 0.2],
      [0.84, 0.38, 0.38],
      [1.04, 0.42, 0.42],
      [1.2, 0.3, 0.3],
      [1.28, 0.1, 0.1],
    ],
    'round',
  ),
  ...Array.from({ length: 8 }, (_, i) =>
    turned(
      [0, i * 45 + 12, 0],
      at(
        [0, 0.86, 0.17],
        turned(
          [-10, 0, 0],
          loft(
            i % 2 ? 'canvas' : 'bone',
            [
              [-0.16 - (i % 3) * 0.05, 0.05, 0.03],
              [0.02, 0.13, 0.07],
              [0.26, 0.08, 0.04],
            ],
            'square',
          ),
        ),
      ),
    ),
  ),
);

/** Slippery when wet. */
export const wetFloorSign = onBack(
  at(
    [0, 0.12, -0.12],
    turned(
      [-6, 0, 0],
      loft(
        'yellow',
        [
          [-0.5, 0.72, 0.06],
          [0.5, 0.34, 0.06],
          [0.56, 0.24, 0.05],
        ],
        'square',
      ),
      at([0, 0.16, -0.01], block('ink', [0.08, 0.34, 0.07])),
      at([0, -0.12, -0.01], block('ink', [0.08, 0.08, 0.07])),
    ),
  ),
  at(
    [0.34, -0.14, -0.2],
    loft(
      ['red', 'red', 'glowCyan'],
      [
        [-0.16, 0.24, 0.24],
        [0.12, 0.32, 0.32],
        [0.13, 0.26, 0.26],
      ],
      'six',
    ),
  ),
);

/** Two doors, a mirror, and somebody's coats. */
export const wardrobe = onBack(
  sized(
    0.8,
    at(
      [0, 0.22, -0.22],
      turned(
        [0, 0, 5],
        block('wood', [0.94, 1.3, 0.42], 0.03),
        at([0, 0.68, 0], block('woodDark', [1.04, 0.1, 0.5])),
        at([0, -0.66, 0], block('woodDark', [1, 0.08, 0.46])),
        ...[1, -1].flatMap((side) => [
          at([side * 0.23, 0, side * 0.215], block('steelLight', [0.32, 1.06, 0.02])),
          at([side * -0.23, 0, side * 0.215], block('woodDark', [0.34, 1.06, 0.02])),
          at([side * -0.1, 0, side * 0.24], block('amber', [0.06, 0.06, 0.05])),
        ]),
        at([0, 0, 0], block('red', [0.98, 0.08, 0.46])),
      ),
    ),
  ),
);

/** A small round hat, tied under the chin. */
export const pillbox = onHead(
  turned(
    [0, 0, -9],
    loft(
      ['amber', 'red', 'amber'],
      [
        [0.78, 0.84, 0.96],
        [0.88, 0.84, 0.96],
        [1.2, 0.86, 0.98],
        [1.26, 0.8, 0.92],
      ],
      'round',
    ),
  ),
  pair(at([0.4, 0.4, 0.1], block('amber', [0.05, 0.8, 0.06]))),
);

const halfDisc = (radius: number, lift = 0) =>
  Array.from({ length: 9 }, (_, i) => {
    const angle = (i * Math.PI) / 8;
    return [Math.cos(angle) * radius, lift + Math.sin(angle) * radius] as const;
  });

/** Half a dial; its hand always comes back to the same floor. */
export const floorDial = onBack(
  pair(at([0.2, 0.1, -0.1], block('steelDark', [0.07, 0.5, 0.07]))),
  at(
    [0, 0.3, -0.1],
    slab('amber', halfDisc(0.68), 0.12),
    slab('ink', halfDisc(0.58, 0.05), 0.15),
    ...[-72, -43, -14, 14, 43, 72].map((turn) =>
      turned([0, 0, turn], at([0, 0.46, 0], block(turn === 43 ? 'glowRed' : 'bone', [0.1, 0.1, 0.18]))),
    ),
    turned([0, 0, 43], at([0, 0.2, 0], block('red', [0.06, 0.36, 0.18]))),
    at([0, 0.06, 0], block('amber', [0.16, 0.1, 0.2])),
  ),
);

/** A small lever, polished by thirty years of the same hand. */
export const liftLever = inHand(
  handle('steelDark', -0.1, 0.46, 0.06),
  at([0, 0.52, 0], ball('amber', 0.17, 0.17, 'six')),
);
