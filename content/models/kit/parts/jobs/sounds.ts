import { at, ball, block, loft, tube } from '../../../../kit/solids';
import { inHand, onBack } from '../thing';
import { disc, handle } from './shapes';

// Bells and notes, in a town that wants none.

/** It is stuffed with cloth, and hangs still. */
export const bell = onBack(
  at([0, 0.98, -0.28], block('woodDark', [1, 0.1, 0.12])),
  at(
    [0, 0.46, -0.28],
    loft(
      ['yellow', 'yellow', 'amber', 'yellow'],
      [
        [-0.36, 0.82, 0.7],
        [-0.26, 0.7, 0.6],
        [0.1, 0.52, 0.46],
        [0.34, 0.4, 0.36],
        [0.46, 0.14, 0.14],
      ],
      'round',
    ),
    at([0, -0.42, 0], ball('canvas', 0.34)),
  ),
);

/** All are asleep. */
export const gong = inHand(
  handle('woodDark', -0.24, 0.3, 0.07),
  at(
    [0, 0.66, 0],
    disc('yellow', 0.8, 0.08),
    at([0, 0, 0.05], disc('amber', 0.34, 0.06)),
    at([0, 0.42, 0], block('woodDark', [0.5, 0.08, 0.08])),
  ),
);

/** Half a note too high. */
export const tuningFork = inHand(
  handle('chrome', -0.2, 0.4, 0.09),
  ...[1, -1].map((side) =>
    tube(
      'chrome',
      [
        [0, 0.38, 0, 0.1],
        [side * 0.16, 0.5, 0, 0.1],
        [side * 0.17, 1.24, 0, 0.09],
      ],
      4,
    ),
  ),
  at([0, 0.9, 0], block('glowCyan', [0.04, 0.4, 0.03])),
);

/** The eighth exercise, thirty years on. */
export const boombox = onBack(
  at(
    [0, 0.52, -0.24],
    block('steelDark', [1.12, 0.6, 0.28], 0.04),
    ...[1, -1].flatMap((side) =>
      [-0.34, 0.34].map((x) => at([x, 0, side * 0.15], disc('chrome', 0.4, 0.03), disc('ink', 0.3, 0.06))),
    ),
    at([0, 0.04, 0.15], block('glowGreen', [0.2, 0.1, 0.03])),
    at([0, 0.4, 0], block('steel', [0.9, 0.06, 0.08])),
  ),
);
