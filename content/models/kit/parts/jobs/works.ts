import { at, block, group, loft, on, pair, type Solid, sized, tube, turned } from '../../../../kit/solids';
import type { Extra } from '../../rigs/hanging';
import { inHand, onBack, onHead } from '../thing';
import type { Part } from '../Wearer';
import { handle } from './shapes';

// Cranes and furnaces.

/** Hard, with a ridge from front to back. */
export const hardHat = onHead(
  loft(
    ['yellow', 'yellow', 'yellow', 'yellow'],
    [
      [0.6, 1.16, 1.42, 0.06],
      [0.66, 1.14, 1.38, 0.06],
      [0.7, 0.98, 1.12],
      [1.02, 0.82, 0.96],
      [1.2, 0.42, 0.52],
    ],
    'round',
  ),
  at([0, 0.98, -0.02], block('amber', [0.16, 0.5, 0.96])),
);

/** Where the arm of the crane ends, seen from between the shoulder blades. */
const craneTip = [-0.5, 1.42, 0.3] as const;

/** What hangs from the crane. */
export const craneLoad: Extra = ({ hips, belly, chest, build, height }) => {
  const t = build * (height / 1.72);
  const [x, y, z] = craneTip;
  return [
    {
      name: 'load',
      parent: 'back',
      at: [x * t, hips + belly + chest * 0.66 + y * t, (z - 0.135) * t],
      loose: { end: [0, -0.5 * t, 0], stiffness: 0.1 },
    },
  ];
};

const strut = (
  from: readonly [number, number, number],
  to: readonly [number, number, number],
  width = 0.05,
): Solid =>
  tube(
    'yellow',
    [
      [...from, width],
      [...to, width],
    ],
    4,
  );

/** A crane with a small car on its magnet. */
export const crane: Part = (wearer) => {
  const t = wearer.thick;
  const [x, y, z] = craneTip;
  return group(
    onBack(
      at(
        [0, 0, -0.16],
        block('yellow', [0.5, 0.46, 0.3], 0.03),
        at([0, 0.02, -0.16], block('ink', [0.34, 0.2, 0.02])),
      ),
      pair(strut([0.12, 0.1, -0.2], [0.1, 1.2, -0.18], 0.06)),
      ...[0.36, 0.62, 0.88].map((level, i) =>
        strut([i % 2 ? 0.12 : -0.12, level - 0.1, -0.2], [i % 2 ? -0.12 : 0.12, level + 0.12, -0.19], 0.035),
      ),
      strut([0.06, 1.1, -0.34], [x, y + 0.04, z + 0.06], 0.07),
      strut([0.06, 1.38, -0.18], [x, y + 0.06, z], 0.03),
      strut([0, 1.14, -0.2], [0.04, 1.4, -0.18], 0.06),
      at([0.02, 1.06, -0.42], block('steelDark', [0.26, 0.24, 0.2])),
      at([0.04, 1.42, -0.18], block('glowRed', [0.08, 0.08, 0.08])),
    )(wearer),
    on(
      'load',
      tube(
        'ink',
        [
          [0, 0, 0, 0.025 * t],
          [0, -0.34 * t, 0, 0.025 * t],
        ],
        4,
      ),
      at(
        [0, -0.36 * t, 0],
        loft(
          ['steelDark', 'red'],
          [
            [-0.04 * t, 0.3 * t, 0.3 * t],
            [0, 0.3 * t, 0.3 * t],
            [0.05 * t, 0.14 * t, 0.14 * t],
          ],
          'six',
        ),
      ),
      at(
        [0, -0.5 * t, 0],
        turned(
          [0, 64, 7],
          at([0, -0.02 * t, 0], block('teal', [0.24 * t, 0.11 * t, 0.54 * t])),
          at([0, 0.06 * t, -0.03 * t], block('ink', [0.2 * t, 0.09 * t, 0.28 * t])),
          at([0, 0.105 * t, -0.03 * t], block('teal', [0.21 * t, 0.02 * t, 0.26 * t])),
          at([0, -0.02 * t, 0.272 * t], block('glowAmber', [0.2 * t, 0.03 * t, 0.01 * t])),
          ...[0.16, -0.17].map((along) =>
            at([0, -0.08 * t, along * t], block('rubber', [0.26 * t, 0.09 * t, 0.1 * t])),
          ),
        ),
      ),
    ),
  );
};

/** The door of a small stove, worn over the face. */
export const stoveDoor = onHead(
  loft(
    ['iron', 'steelDark', 'iron'],
    [
      [-0.14, 0.9, 0.9, 0.2],
      [0.1, 1.02, 1.06, 0.14],
      [0.9, 1.02, 1.06, 0.1],
      [1.14, 0.7, 0.76, 0.04],
    ],
    'cut',
  ),
  at([0, 0.36, 0.66], block('ink', [0.76, 0.6, 0.06])),
  ...[0.16, 0.36, 0.56].map((y) => at([0, y, 0.69], block('glowAmber', [0.62, 0.09, 0.05]))),
  at([0.46, 0.36, 0.66], block('rust', [0.1, 0.3, 0.12])),
);

/** A furnace that never went out. */
export const furnace = onBack(
  sized(
    0.68,
    at(
      [0, 0.12, -0.28],
      block('iron', [0.7, 0.66, 0.46], 0.04),
      at([0, -0.02, -0.24], block('glowAmber', [0.36, 0.22, 0.02])),
    ),
    ...[0.2, -0.2].map((x) =>
      at(
        [x, 0.42, -0.28],
        turned(
          [-8, 0, x * -40],
          loft(
            ['steelDark', 'rust', 'steelDark', 'glowAmber'],
            [
              [0, 0.22, 0.22],
              [0.1, 0.2, 0.2],
              [0.56, 0.19, 0.19],
              [0.66, 0.26, 0.26],
              [0.65, 0.18, 0.18],
            ],
            'six',
          ),
        ),
      ),
    ),
  ),
);

/** It has closed the furnace, and other things. */
export const sledge = inHand(
  handle('woodDark', -0.24, 0.6, 0.045),
  at(
    [0, 0.62, 0],
    block('iron', [0.17, 0.17, 0.36], 0.03),
    at([0, 0, 0.18], block('glowAmber', [0.12, 0.12, 0.03])),
  ),
);
