import { at, block, loft, lying, pair, turned } from '../../../../kit/solids';
import { inHand, onBack, onHead } from '../thing';
import type { Part } from '../Wearer';

/** Short hair with a lock that turned green, and round goggles on the brow. */
export const greenLock: Part = (wearer) => {
  const { hair, glow, second } = wearer.colors;
  return onHead(
    loft(
      hair,
      [
        [0.02, 0.74, 0.5, -0.22],
        [0.3, 0.86, 0.66, -0.14],
        [0.66, 0.82, 0.86, -0.06],
        [0.8, 0.8, 0.96, 0],
        [1.12, 0.44, 0.58, -0.04],
      ],
      'keel',
    ),
    pair(
      at(
        [0.37, 0.26, 0.14],
        turned(
          [0, 0, 4],
          loft(
            hair,
            [
              [-0.26, 0.1, 0.22],
              [0.36, 0.14, 0.34],
            ],
            'cut',
          ),
        ),
      ),
    ),
    at(
      [-0.26, 0.6, 0.4],
      turned(
        [-8, 0, 16],
        loft(
          'green',
          [
            [-0.5, 0.03, 0.04],
            [0.36, 0.18, 0.12],
          ],
          'blade',
        ),
      ),
    ),
    pair(
      at(
        [0.19, 0.86, 0.42],
        turned(
          [62, 16, 0],
          loft(
            [second, second, glow],
            [
              [-0.08, 0.34, 0.34],
              [0.08, 0.34, 0.34],
              [0.1, 0.25, 0.25],
              [0.11, 0.2, 0.2],
            ],
            'six',
          ),
        ),
      ),
    ),
  )(wearer);
};

/** A jar in which something sleeps. */
export const specimenJar = onBack(
  at([0, -0.02, -0.04], block('steelDark', [0.3, 0.3, 0.08])),
  at(
    [0, 0.06, -0.2],
    loft(
      ['steel', 'glowGreen', 'steel'],
      [
        [-0.26, 0.3, 0.3],
        [-0.18, 0.28, 0.28],
        [0.2, 0.28, 0.28],
        [0.28, 0.3, 0.3],
      ],
      'six',
    ),
    at([0, 0.3, 0], block('amber', [0.12, 0.06, 0.12])),
    ...[0, 1, 2].map((i) =>
      at([0, -0.1 + i * 0.11, 0], block('oliveDark', [0.29 - i * 0.03, 0.035, 0.29 - i * 0.03])),
    ),
  ),
);

/** A syringe that shines. */
export const syringe = inHand(
  lying(
    ['steelLight', 'glowGreen', 'white'],
    [
      [-0.1, 0.03, 0.03],
      [0, 0.07, 0.07],
      [0.16, 0.07, 0.07],
      [0.2, 0.03, 0.03],
    ],
    'six',
  ),
  at([0, 0, -0.12], block('white', [0.1, 0.1, 0.02])),
  at([0, 0, 0.28], block('chrome', [0.015, 0.015, 0.18])),
);
