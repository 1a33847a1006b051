import { at, ball, block, loft, lying, pair, tube, turned } from '../../../../kit/solids';
import { inHand, onBack, onHead } from '../thing';
import { disc, handle, ring } from './shapes';

// Whoever watches, at sea, at night or at the border.

/** Its light goes round. It must not go out. */
export const lighthouse = onHead(
  loft(
    ['white', 'red', 'white', 'ink', 'glowAmber', 'red'],
    [
      [0.9, 0.9, 0.9],
      [1.16, 0.8, 0.8],
      [1.42, 0.72, 0.72],
      [1.66, 0.66, 0.66],
      [1.72, 0.84, 0.84],
      [2.06, 0.56, 0.56],
      [2.34, 0.06, 0.06],
    ],
    'round',
  ),
);

/** Whoever isn't asleep is seen. */
export const torch = inHand(
  handle('ink', -0.2, 0.1, 0.13),
  at(
    [0, 0.26, 0],
    loft(
      ['ink', 'chrome', 'glowAmber'],
      [
        [-0.2, 0.16, 0.16],
        [0.1, 0.18, 0.18],
        [0.26, 0.4, 0.4],
        [0.3, 0.34, 0.34],
      ],
      'round',
    ),
  ),
);

/** Something is coming down. */
export const binoculars = onHead(
  pair(
    at(
      [0.22, 0.48, 0.5],
      lying(
        ['ink', 'ink', 'glowCyan'],
        [
          [-0.1, 0.3, 0.3],
          [0.2, 0.34, 0.34],
          [0.66, 0.46, 0.46],
          [0.68, 0.38, 0.38],
        ],
        'round',
      ),
    ),
  ),
  at([0, 0.52, 0.6], block('steel', [0.2, 0.12, 0.3])),
);

/** It turns, and has never found anybody. */
export const radarDish = onBack(
  at([0, 0.4, -0.18], block('steel', [0.1, 0.8, 0.1])),
  at(
    [0, 1, -0.1],
    turned(
      [-24, 0, 0],
      lying(
        ['white', 'steelLight'],
        [
          [-0.08, 0.3, 0.2],
          [0.1, 1.1, 0.66],
          [0.06, 0.9, 0.5],
        ],
        'round',
      ),
      at([0, 0, 0.34], ball('glowRed', 0.12)),
    ),
  ),
);

/** Anything to declare? */
export const magnifier = inHand(
  handle('woodDark', -0.26, 0.3, 0.1),
  at([0, 0.68, 0], tube('amber', ring(0.36, 0.08), 6), disc('glowCyan', 0.62, 0.03)),
);

/** The traffic ahead is slow. */
export const aerial = onBack(
  at(
    [0, 0.1, -0.22],
    block('olive', [0.56, 0.62, 0.26], 0.03),
    at([0.1, 0.14, -0.14], disc('glowAmber', 0.16, 0.03)),
  ),
  tube(
    'ink',
    [
      [0.2, 0.3, -0.24, 0.05],
      [0.24, 1.2, -0.26, 0.035],
      [0.5, 1.9, -0.3, 0.02],
    ],
    4,
  ),
);
