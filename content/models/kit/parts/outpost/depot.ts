import { at, ball, block, loft, on, pair, turned } from '../../../../kit/solids';
import { inHand, inLeftHand, onBack, onHead } from '../thing';
import type { Part } from '../Wearer';

/** A scarf around the hair, tied above the brow, and a pencil behind the ear. */
export const headscarf: Part = (wearer) =>
  onHead(
    loft(
      [wearer.colors.hair, wearer.colors.trim],
      [
        [0.3, 0.66, 0.46, -0.18],
        [0.58, 0.76, 0.8, -0.06],
        [0.74, 0.8, 0.94, 0],
        [1, 0.62, 0.78, -0.06],
        [1.12, 0.3, 0.4, -0.12],
      ],
      'keel',
    ),
    at([0, 1.02, 0.36], ball(wearer.colors.trim, 0.2, 0.2, 'six')),
    pair(
      at(
        [0.08, 1.06, 0.36],
        turned(
          [0, 0, -50],
          loft(
            wearer.colors.trim,
            [
              [0, 0.08, 0.08],
              [0.22, 0.24, 0.1],
              [0.34, 0.1, 0.04],
            ],
            'cut',
          ),
        ),
      ),
    ),
    at([0.42, 0.62, 0.1], turned([70, 0, 0], block('yellow', [0.06, 0.7, 0.06]))),
  )(wearer);

/** Rounds on a strap across the chest. */
export const bandolier: Part = ({ body: { chest }, thick: t }) =>
  on(
    'chest',
    at(
      [0, chest * 0.45, 0.01 * t],
      turned(
        [0, 0, 42],
        loft('leather', [
          [-0.035 * t, 0.46 * t, 0.34 * t],
          [0.035 * t, 0.46 * t, 0.34 * t],
        ]),
        ...[-0.14, -0.07, 0, 0.07, 0.14].map((x) =>
          at([x * t, 0.005, 0.178 * t], block('amber', [0.036 * t, 0.1 * t, 0.03 * t])),
        ),
      ),
    ),
  );

/** A board with lists on it, to be signed. */
export const clipboard = inLeftHand(
  at([0, 0.08, 0.1], block('woodDark', [0.26, 0.02, 0.36])),
  at([0, 0.095, 0.08], block('white', [0.22, 0.015, 0.3])),
  at([0, 0.105, 0.25], block('steelLight', [0.12, 0.03, 0.05])),
);

export const pencil = inHand(at([0, -0.02, 0.06], turned([-30, 0, 0], block('yellow', [0.025, 0.2, 0.025]))));

/** A soft hat with a wide brim. */
export const brimHat: Part = (wearer) =>
  onHead(
    loft(
      [wearer.colors.main, wearer.colors.main, wearer.colors.trim, wearer.colors.main],
      [
        [0.6, 1.44, 1.5, 0],
        [0.72, 1.2, 1.3, 0],
        [0.78, 0.82, 0.96, 0],
        [0.9, 0.8, 0.92, 0],
        [1.22, 0.6, 0.7, -0.04],
      ],
      'round',
    ),
  )(wearer);

/** Everything that he sells, and all of it rattles. */
export const peddlersPack = onBack(
  at([0, 0.06, -0.14], block('canvas', [0.44, 0.5, 0.26], 0.04)),
  at(
    [0, 0.4, -0.14],
    turned(
      [0, 0, 90],
      loft(
        ['redDark', 'red'],
        [
          [-0.32, 0.16, 0.16],
          [0, 0.18, 0.18],
          [0.32, 0.16, 0.16],
        ],
        'six',
      ),
    ),
  ),
  pair(at([0.13, 0.06, -0.14], block('leather', [0.05, 0.53, 0.29]))),
  at([0.27, -0.02, -0.14], ball('chrome', 0.18, 0.2, 'six')),
  at(
    [-0.28, 0, -0.14],
    block('steelDark', [0.1, 0.05, 0.12]),
    at([0, -0.1, 0], ball('glowAmber', 0.12, 0.14, 'six')),
    at([0, -0.18, 0], block('steelDark', [0.12, 0.04, 0.12])),
  ),
);
