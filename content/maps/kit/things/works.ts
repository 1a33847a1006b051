import type { Paint } from '../../../kit/paint';
import { at, block, loft, tube, turned } from '../../../kit/solids';
import { beam, box, column, prism } from '../solids';
import { type Thing, thing } from '../Thing';

/** A workshop open to its front: steel frame, saw-tooth roof, hoist. */
export const workshop: Thing = thing(
  [8, 5.4],
  [
    ...[-3.8, 0, 3.8].flatMap((x) => [
      box('iron', [0.24, 3.1, 0.24], [x, 0, 2.4]),
      box('iron', [0.24, 3.1, 0.24], [x, 0, -2.4]),
    ]),
    box('rustDark', [7.8, 3, 0.12], [0, 0, -2.5]),
    box('rust', [0.12, 2.8, 4.8], [-3.9, 0, 0]),
    ...[-2.6, 0, 2.6].map((x) =>
      prism(
        'rust',
        [
          [-1.36, 0],
          [1.36, 0],
          [-1.2, 0.95],
          [-1.36, 0.95],
        ],
        5.6,
        [x, 3.05, 0],
      ),
    ),
    ...[-2.6, 0, 2.6].map((x) => box('glowCyan', [0.04, 0.42, 4.6], [x - 1.38, 3.3, 0])),
    box('yellow', [7.8, 0.26, 0.26], [0, 2.72, 1.2]),
    box('ink', [0.05, 1, 0.05], [1.1, 1.75, 1.2]),
    at([1.1, 1.45, 1.2], block('yellow', [0.5, 0.5, 0.6])),
    at([-2.4, 0.45, -1.4], block('steelDark', [2, 0.9, 0.9])),
    at([-2.4, 0.98, -1.4], block('red', [0.7, 0.18, 0.5])),
    at([2.6, 0.6, -1.6], block('red', [1, 1.2, 0.7])),
    column('oliveDark', 0.7, 1, [3.2, 0, 0.6], 0.7, 'round'),
  ],
  { at: [0, 0, 2.4], color: '#bfe6ff', radius: 4 },
);

/** A steel container; open ones show their inside. */
export function container(paint: Paint, dark: Paint, mark: Paint = 'white'): Thing {
  const [width, height, length] = [2.3, 2.35, 5.6];
  const ribs = 11;
  return thing(
    [width, length],
    [
      box(paint, [width - 0.1, height - 0.1, length - 0.1], [0, 0.05, 0]),
      ...[-1, 1].flatMap((side) =>
        Array.from({ length: ribs }, (_, i) =>
          box(
            paint,
            [0.07, height - 0.3, 0.26],
            [(side * (width - 0.08)) / 2, 0.15, ((i + 0.5) / ribs - 0.5) * (length - 0.4)],
          ),
        ),
      ),
      ...Array.from({ length: 7 }, (_, i) =>
        box(dark, [width - 0.3, 0.05, 0.3], [0, height - 0.05, ((i + 0.5) / 7 - 0.5) * (length - 0.4)]),
      ),
      ...[-1, 1].flatMap((side) => [
        box(dark, [0.12, height, 0.12], [(side * (width - 0.1)) / 2, 0, (length - 0.1) / 2]),
        box(dark, [0.12, height, 0.12], [(side * (width - 0.1)) / 2, 0, (0.1 - length) / 2]),
        box(dark, [0.1, 0.1, length], [(side * (width - 0.1)) / 2, height - 0.08, 0]),
        box('chrome', [0.05, height - 0.4, 0.06], [side * 0.25, 0.2, length / 2]),
        box('chrome', [0.05, height - 0.4, 0.06], [side * 0.8, 0.2, length / 2]),
      ]),
      box(mark, [0.02, 0.5, 1.5], [width / 2 + 0.02, 1.2, 1.2]),
    ],
  );
}

/** A market stall under an awning. */
export function stall(paint: Paint, goods: readonly [Paint, Paint, Paint]): Thing {
  const stripes = 5;
  return thing(
    [2.8, 1.9],
    [
      box('woodDark', [2.7, 0.85, 0.7], [0, 0, 0.5]),
      box('wood', [2.8, 0.08, 0.84], [0, 0.85, 0.5]),
      ...[-1.3, 1.3].flatMap((x) => [
        box('woodDark', [0.1, 2.1, 0.1], [x, 0, 0.9]),
        box('woodDark', [0.1, 2.5, 0.1], [x, 0, -0.8]),
      ]),
      ...Array.from({ length: stripes }, (_, i) =>
        at(
          [((i + 0.5) / stripes - 0.5) * 3, 2.34, 0.08],
          turned([13, 0, 0], box(i % 2 ? 'bone' : paint, [3 / stripes, 0.07, 2.3])),
        ),
      ),
      ...goods.map((good, i) => at([(i - 1) * 0.85, 1.07, 0.5], block(good, [0.6, 0.3, 0.5]))),
      at([0, 0.45, -0.6], block('wood', [1.8, 0.9, 0.5])),
      at([0, 1.95, 0.7], block('glowAmber', [0.18, 0.2, 0.18])),
    ],
    { at: [0, 0, 1.2], color: '#ffb45e', radius: 2.6 },
  );
}

/** A watchtower on four legs with a searchlight. */
export const watchtower: Thing = thing(
  [2.6, 2.6],
  [
    ...[-1, 1].flatMap((x) =>
      [-1, 1].map((z) => beam('woodDark', [x * 1.15, 0, z * 1.15], [x * 0.85, 3.4, z * 0.85], 0.2)),
    ),
    ...[-1, 1].flatMap((s) => [
      beam('wood', [-1.05, 0.5, s * 1.08], [0.95, 2.6, s * 0.95], 0.1),
      beam('wood', [s * 1.08, 0.5, 1.05], [s * 0.95, 2.6, -0.95], 0.1),
    ]),
    box('wood', [2.5, 0.16, 2.5], [0, 3.4, 0]),
    ...[-1, 1].flatMap((s) => [
      box('rustDark', [2.5, 0.85, 0.1], [0, 3.5, s * 1.2]),
      box('rustDark', [0.1, 0.85, 2.5], [s * 1.2, 3.5, 0]),
    ]),
    ...[-1, 1].flatMap((x) =>
      [-1, 1].map((z) => box('woodDark', [0.12, 1.9, 0.12], [x * 1.1, 3.5, z * 1.1])),
    ),
    at(
      [0, 5.4, 0],
      loft(
        'rust',
        [
          [0, 3.1, 3.1],
          [0.7, 0.5, 0.5],
        ],
        'box',
      ),
    ),
    at([0.7, 4.6, 1.3], turned([60, 0, 0], column('steelDark', 0.5, 0.5, [0, 0, 0], 0.6, 'round'))),
    at([0.7, 4.85, 1.72], turned([60, 0, 0], column('glowAmber', 0.52, 0.04, [0, 0, 0], 0.52, 'round'))),
    tube(
      'wood',
      [
        [-1.3, 0, 1.5, 0.08],
        [-1.3, 3.6, 1.25, 0.08],
      ],
      4,
    ),
    tube(
      'wood',
      [
        [-0.8, 0, 1.5, 0.08],
        [-0.8, 3.6, 1.25, 0.08],
      ],
      4,
    ),
    ...Array.from({ length: 8 }, (_, i) =>
      box('wood', [0.5, 0.06, 0.06], [-1.05, 0.4 + i * 0.4, 1.47 - i * 0.028]),
    ),
  ],
  { at: [0.7, 0, 4.4], color: '#ffe3ae', radius: 3.6 },
);
