import { at, block, loft, pair, type Solid, tube, turned } from '../../../../kit/solids';
import { inLeftHand, onHead } from '../thing';
import type { Part } from '../Wearer';

/** Hair that no comb has seen, under large headphones. */
export const headphones: Part = (wearer) => {
  const { hair, trim, glow } = wearer.colors;
  const tuft = (x: number, z: number, turn: readonly [number, number, number]): Solid =>
    at(
      [x, 0.98, z],
      turned(
        turn,
        loft(
          hair,
          [
            [-0.1, 0.3, 0.3],
            [0.3, 0.02, 0.02],
          ],
          'blade',
        ),
      ),
    );
  return onHead(
    loft(
      hair,
      [
        [0.26, 0.64, 0.44, -0.2],
        [0.6, 0.78, 0.76, -0.08],
        [0.8, 0.78, 0.94, 0],
        [1.08, 0.44, 0.56, -0.04],
      ],
      'keel',
    ),
    tuft(0.14, 0.24, [24, 0, -20]),
    tuft(-0.14, 0.2, [14, 0, 24]),
    tuft(0.1, -0.1, [-10, 0, -24]),
    tuft(-0.06, -0.3, [-50, 0, 10]),
    tube(
      trim,
      [
        [0.46, 0.5, -0.04, 0.1],
        [0.44, 0.96, -0.04, 0.1],
        [0.2, 1.2, -0.04, 0.12],
        [-0.2, 1.2, -0.04, 0.12],
        [-0.44, 0.96, -0.04, 0.1],
        [-0.46, 0.5, -0.04, 0.1],
      ],
      4,
    ),
    pair(
      at(
        [0.45, 0.44, -0.02],
        turned(
          [0, 0, 90],
          loft(
            ['rubber', trim, glow],
            [
              [-0.12, 0.34, 0.34],
              [0, 0.44, 0.44],
              [0.08, 0.38, 0.38],
              [0.1, 0.2, 0.2],
            ]
              .map(([y = 0, width = 0, depth = 0]) => [-y, width, depth] as const)
              .toReversed(),
            'six',
          ),
        ),
      ),
    ),
  )(wearer);
};

/** An open notebook, nearly full. */
export const notebook = inLeftHand(
  ...[1, -1].flatMap((side) => [
    at([0.085 * side, 0.08, 0.1], turned([0, 0, -14 * side], block('redDark', [0.18, 0.02, 0.28]))),
    at([0.08 * side, 0.096, 0.1], turned([0, 0, -14 * side], block('bone', [0.15, 0.02, 0.25]))),
  ]),
);
