import { at, ball, block, loft, lying, on, pair, tube, turned } from '../../../../kit/solids';
import { inHand, inLeftHand, onBack, onHead } from '../thing';
import type { Part } from '../Wearer';
import { disc, handle, ring } from './shapes';

// Lorries, boats and planes, and whoever keeps them going.

/** A turning light: the road is his. */
export const beacon = onHead(
  at(
    [0, 1.08, 0],
    loft(
      'ink',
      [
        [0, 0.66, 0.66],
        [0.1, 0.6, 0.6],
      ],
      'round',
    ),
  ),
  at(
    [0, 1.16, 0],
    loft(
      ['glowAmber', 'glowAmber', 'amber'],
      [
        [0, 0.5, 0.5],
        [0.34, 0.46, 0.46],
        [0.48, 0.2, 0.2],
      ],
      'round',
    ),
  ),
);

/** The spare one. */
export const tyre = onBack(
  at(
    [0, 0.14, -0.26],
    disc('rubber', 1.06, 0.26),
    ...[0.14, -0.14].map((z) => at([0, 0, z], disc('chrome', 0.52, 0.03), disc('ink', 0.16, 0.05))),
  ),
);

/** One of its four ends fits every wheel. */
export const crossWrench = inHand(
  handle('chrome', -0.3, 0.9, 0.07),
  at(
    [0, 0.56, 0],
    block('chrome', [0.7, 0.07, 0.07]),
    ...[0.35, -0.35].map((x) => at([x, 0, 0], ball('steel', 0.14, 0.14, 'six'))),
  ),
  at([0, 0.92, 0], ball('steel', 0.15, 0.15, 'six')),
);

/** For crates, and for whoever doesn't lend a hand. */
export const cargoHook = inHand(
  handle('woodDark', -0.14, 0.16, 0.13),
  tube(
    'chrome',
    [
      [0, 0.1, 0, 0.09],
      [0, 0.5, 0, 0.09],
      [0, 0.86, 0.12, 0.1],
      [0, 0.9, 0.42, 0.09],
      [0, 0.62, 0.54, 0.07],
      [0, 0.48, 0.46, 0.02],
    ],
    6,
  ),
);

/** The lake has gone; he still rows. */
export const oar = inHand(
  handle('wood', -0.8, 1, 0.07),
  at(
    [0, 1.3, 0],
    loft(
      ['wood', 'red', 'bone'],
      [
        [-0.34, 0.1, 0.07],
        [-0.1, 0.34, 0.05],
        [0.12, 0.36, 0.05],
        [0.4, 0.28, 0.04],
      ],
    ),
  ),
);

/** Three blades, which still turn in the wind. */
export const propeller = onBack(
  at(
    [0, 0.22, -0.3],
    lying(
      ['steel', 'yellow'],
      [
        [-0.26, 0.08, 0.08],
        [-0.08, 0.3, 0.3],
        [0.1, 0.34, 0.34],
      ],
      'round',
    ),
    ...[0, 120, 240].map((roll) =>
      turned(
        [0, 0, roll],
        at(
          [0, 0.46, -0.06],
          turned(
            [0, 24, 0],
            loft(
              ['chrome', 'red'],
              [
                [-0.34, 0.14, 0.06],
                [0.2, 0.26, 0.05],
                [0.36, 0.2, 0.04],
              ],
            ),
          ),
        ),
      ),
    ),
  ),
);

/** This way, please. One for each hand. */
const stick = [
  handle('ink', -0.14, 0.12, 0.1),
  at(
    [0, 0.5, 0],
    loft(
      ['glowRed', 'glowAmber'],
      [
        [-0.38, 0.1, 0.1],
        [0.3, 0.14, 0.14],
        [0.36, 0.06, 0.06],
      ],
      'six',
    ),
  ),
] as const;
export const glowStick = inHand(...stick);
export const otherGlowStick = inLeftHand(...stick);

/** It is under your seat. */
export const lifeVest: Part = ({ thick: t, body: { chest } }) =>
  on(
    'chest',
    at([0, chest * 0.98, 0.02 * t], turned([-74, 0, 0], tube('yellow', ring(0.25 * t, 0.15 * t), 6))),
    pair(at([0.12 * t, chest * 0.4, 0.19 * t], block('yellow', [0.18 * t, chest * 1.1, 0.1 * t]))),
    at([0.12 * t, chest * 0.5, 0.25 * t], block('red', [0.06 * t, 0.12 * t, 0.02 * t])),
  );

/** Thirty, in a zone of ten. */
export const speedGun = inHand(
  handle('ink', -0.2, 0.16, 0.13),
  at(
    [0, 0.3, 0.1],
    lying(
      ['ink', 'white', 'ink', 'glowRed'],
      [
        [-0.26, 0.28, 0.28],
        [-0.2, 0.34, 0.34],
        [0.3, 0.34, 0.34],
        [0.42, 0.5, 0.5],
        [0.44, 0.42, 0.42],
      ],
      'round',
    ),
    at([0, 0.22, -0.1], block('glowGreen', [0.24, 0.1, 0.16])),
  ),
);
