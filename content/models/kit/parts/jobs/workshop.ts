import { at, ball, block, loft, lying, pair, tube, turned } from '../../../../kit/solids';
import { inHand, onBack } from '../thing';
import { disc, handle, ring } from './shapes';

// Cables, drills and boilers, and what one works on them with.

/** Only a small hole. */
export const drill = inHand(
  handle('ink', -0.16, 0.22, 0.13),
  at(
    [0, 0.32, 0.06],
    lying(
      ['yellow', 'yellow', 'ink', 'chrome', 'chrome'],
      [
        [-0.24, 0.22, 0.24],
        [-0.1, 0.28, 0.3],
        [0.24, 0.26, 0.28],
        [0.34, 0.14, 0.14],
        [0.42, 0.07, 0.07],
        [0.98, 0.03, 0.03],
      ],
      'six',
    ),
  ),
);

/** On. */
export const knifeSwitch = inHand(
  at(
    [0, 0.32, 0],
    block('steelDark', [0.4, 0.8, 0.12], 0.02),
    ...[0.1, -0.1].map((x) => at([x, 0.1, 0.14], turned([24, 0, 0], block('chrome', [0.05, 0.56, 0.05])))),
    at([0, 0.36, 0.27], turned([24, 0, 0], block('red', [0.36, 0.12, 0.12]))),
    at([0, -0.24, 0.08], block('glowCyan', [0.26, 0.08, 0.06])),
  ),
);

/** He counts from the flash on. */
export const lightningRod = onBack(
  at([0, 0.1, -0.18], block('steel', [0.4, 0.4, 0.2], 0.03)),
  at(
    [0, 0.2, -0.2],
    loft(
      ['chrome', 'ink', 'chrome', 'ink', 'chrome'],
      [
        [0, 0.1, 0.1],
        [0.5, 0.08, 0.08],
        [0.58, 0.2, 0.2],
        [0.66, 0.07, 0.07],
        [0.74, 0.18, 0.18],
        [1.5, 0.03, 0.03],
      ],
      'six',
    ),
    at([0, 1.5, 0], ball('glowCyan', 0.16)),
  ),
);

/** Wire for a whole plain, and nobody at its end. */
export const cableReel = onBack(
  at(
    [0, 0.2, -0.34],
    turned(
      [0, 90, 0],
      disc('ink', 0.66, 0.44),
      ...[-0.25, 0.25].map((z) => at([0, 0, z], disc('wood', 0.98, 0.07), disc('yellow', 0.26, 0.1))),
    ),
  ),
);

/** It turns from both ends, and into everything. */
export const auger = inHand(
  at([0, 0, 0], block('yellow', [0.62, 0.1, 0.1])),
  handle('steel', -0.3, 1.3, 0.08),
  ...Array.from({ length: 6 }, (_, i) =>
    at(
      [0, 0.4 + i * 0.16, 0],
      turned(
        [14, i * 60, 0],
        loft(
          'chrome',
          [
            [-0.02, 0.36, 0.36],
            [0.02, 0.36, 0.36],
          ],
          'six',
        ),
      ),
    ),
  ),
  at(
    [0, 1.4, 0],
    loft(
      'rust',
      [
        [-0.08, 0.2, 0.2],
        [0.14, 0.02, 0.02],
      ],
      'six',
    ),
  ),
);

/** As long as the repair takes. */
export const giantWrench = inHand(
  handle('steelLight', -0.3, 0.84, 0.12),
  at(
    [0, 1, 0],
    disc('steelLight', 0.46, 0.12),
    ...[1, -1].map((side) =>
      at([side * 0.14, 0.22, 0], turned([0, 0, side * -8], block('steelLight', [0.14, 0.32, 0.12]))),
    ),
  ),
  at([0, 0.1, 0.05], block('red', [0.1, 0.3, 0.06])),
);

/** Air for one, for a while. */
export const gasTank = onBack(
  pair(
    at(
      [0.17, 0.1, -0.22],
      loft(
        ['green', 'white', 'green', 'chrome'],
        [
          [-0.4, 0.28, 0.28],
          [0.06, 0.3, 0.3],
          [0.2, 0.3, 0.3],
          [0.34, 0.26, 0.26],
          [0.46, 0.08, 0.08],
        ],
        'round',
      ),
    ),
  ),
  at([0, 0.56, -0.22], disc('white', 0.26, 0.08), at([0, 0, -0.05], disc('glowGreen', 0.14, 0.02))),
);

/** It will boil soon. */
export const kettle = inHand(
  at(
    [0, -0.12, 0.2],
    loft(
      ['iron', 'iron', 'rust'],
      [
        [-0.3, 0.5, 0.5],
        [-0.1, 0.62, 0.62],
        [0.2, 0.4, 0.4],
        [0.28, 0.14, 0.14],
      ],
      'round',
    ),
    tube(
      'iron',
      [
        [0, 0, 0.26, 0.13],
        [0, 0.26, 0.56, 0.07],
      ],
      6,
    ),
    at(
      [0, -0.32, 0],
      loft(
        'glowAmber',
        [
          [-0.04, 0.4, 0.4],
          [0.02, 0.44, 0.44],
        ],
        'round',
      ),
    ),
  ),
);

/** One for each door, and he has tried them all. */
export const keyRing = inHand(
  at(
    [0, 0.34, 0],
    tube('chrome', ring(0.34, 0.06), 5),
    ...[-40, -14, 14, 40].map((roll, i) =>
      turned(
        [0, 0, roll],
        at(
          [0, 0.6, 0],
          block(i % 2 ? 'yellow' : 'steelLight', [0.08, 0.5, 0.05]),
          at([0.08, 0.18, 0], block('yellow', [0.12, 0.1, 0.05])),
        ),
      ),
    ),
  ),
);
