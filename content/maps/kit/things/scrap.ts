import type { Paint } from '../../../kit/paint';
import { at, block, loft, type Solid, tube, turned } from '../../../kit/solids';
import { beam, box, column, drum } from '../solids';
import { type Thing, thing } from '../Thing';

/** A car that the press has had. */
const flatCar = (paint: Paint, dark: Paint): Solid[] => [
  loft(
    [dark, paint, paint],
    [
      [0, 1.6, 3.6],
      [0.18, 1.75, 3.8],
      [0.5, 1.7, 3.7],
      [0.62, 1.5, 3.4],
    ],
    'box',
  ),
  at([0.05, 0.6, -0.2], turned([2, 3, 0], block('ink', [1.4, 0.24, 1.7]))),
  at([0.05, 0.74, -0.2], turned([2, 3, 0], block(paint, [1.3, 0.14, 1.3]))),
  ...[-1, 1].flatMap((x) => [1.1, -1.1].map((z) => drum('rubber', 0.5, 0.16, [x * 0.84, -0.05, z]))),
];

/** Wrecks on each other, as high as the crane left them. */
export const carStack = (...paints: readonly Paint[]): Thing =>
  thing(
    [2.4, 4.2],
    paints.map((paint, i) =>
      at(
        [(i % 2) * 0.2 - 0.1, i * 0.86, (i % 3) * 0.14],
        turned([0, (i * 37) % 13, 0], ...flatCar(paint, i % 2 ? 'steelDark' : 'rustDark')),
      ),
    ),
  );

/** A crane with a magnet; a wreck hangs from it. */
export const magnetCrane: Thing = thing(
  [3.4, 3.4],
  [
    block('concreteDark', [3.2, 0.5, 3.2]),
    ...[-1, 1].flatMap((x) => [-1, 1].map((z) => beam('yellow', [x, 0.2, z], [x * 0.7, 5.6, z * 0.7], 0.18))),
    ...[0, 1, 2, 3].flatMap((i) =>
      [-1, 1].flatMap((s) => [
        beam(
          'yellow',
          [-1 + i * 0.07, 0.3 + i * 1.3, s * 0.95],
          [0.95 - i * 0.07, 1.6 + i * 1.3, s * 0.88],
          0.08,
        ),
        beam('yellow', [s * 0.95, 0.3 + i * 1.3, 0.95], [s * 0.88, 1.6 + i * 1.3, -0.9], 0.08),
      ]),
    ),
    // it has swung aside
    turned(
      [0, 40, 0],
      at([0, 6, 0], block('rust', [2, 0.9, 1.7])),
      box('glowAmber', [0.9, 0.4, 0.05], [0, 5.85, 0.86]),
      beam('yellow', [0, 6.4, 0.6], [0, 7.2, 7], 0.34),
      beam('iron', [0, 7.4, -0.4], [0, 7.3, 6.8], 0.06),
      beam('ink', [0, 7.1, 6.6], [0, 4, 6.6], 0.05),
      column('steelDark', 1.3, 0.3, [0, 3.7, 6.6], 1, 'round'),
      at([0, 2.9, 6.6], turned([6, 30, 4], ...flatCar('blue', 'steelDark'))),
    ),
  ],
);

/** Iron of all kinds, thrown together. */
export const scrapHeap: Thing = thing(
  [4, 3],
  [
    loft(
      ['rustDark', 'rust'],
      [
        [-0.1, 4, 3],
        [0.6, 3.2, 2.4],
        [1.3, 1.8, 1.4, 0.2, 0.1],
        [1.7, 0.6, 0.5, 0.2, 0.2],
      ],
      'keel',
    ),
    at([0.9, 0.9, 0.7], turned([30, 20, 24], block('steel', [1.2, 0.14, 0.8]))),
    at([-0.9, 0.8, 0.6], turned([-20, 40, -30], block('yellow', [0.9, 0.1, 1.1]))),
    at([0.1, 1.5, 0.1], turned([50, 0, 10], block('iron', [0.5, 0.5, 0.9]))),
    at([-0.6, 1.1, -0.5], turned([10, 70, 40], block('teal', [1, 0.12, 0.7]))),
    drum('rubber', 0.8, 0.26, [1.5, 0.1, 1]),
    tube(
      'steelLight',
      [
        [-1.4, 0.5, 0.9, 0.16],
        [-0.3, 1.3, 1, 0.16],
        [0.5, 2.2, 0.6, 0.16],
      ],
      6,
    ),
    beam('rust', [0.6, 1, -0.4], [1.6, 2.4, -0.6], 0.1),
  ],
);
