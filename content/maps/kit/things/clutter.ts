/*
 * Builds storage clutter. `crate`, `barrel` and `tyre` return loose solids standing on y 0, which
 * the props spread into `at` and `turned`, so one shape serves many paints, sizes and poses.
 * Stacks rely on the exact heights of these shapes. The fire barrel spreads the result of `thing`
 * and adds fumes to it, placed from the barrel's rim upwards.
 */
import type { Paint } from '../../../kit/paint';
import { at, block, loft, type Solid, tube, turned } from '../../../kit/solids';
import { embers, fire, smoke } from '../fumes';
import { box, column } from '../solids';
import { type Thing, thing } from '../Thing';

/**
 * `size` is the outer edge length. The core is 0.03 smaller on each side and 0.02 lower, so the
 * edges stand proud. At size 1 the posts end at 0.9, where the top rails begin, and two rails are
 * cut to 0.8 to fit between the others. Keep `size` above 0.2, or those rails lose their length.
 */
const crate = (paint: Paint, edge: Paint, size: number): Solid[] => [
  box(paint, [size - 0.06, size - 0.04, size - 0.06], [0, 0.02, 0]),
  ...[-1, 1].flatMap((side) => [
    box(edge, [size, 0.1, 0.1], [0, size - 0.1, (side * (size - 0.1)) / 2]),
    box(edge, [0.1, 0.1, size - 0.2], [(side * (size - 0.1)) / 2, size - 0.1, 0]),
    box(edge, [0.1, size - 0.1, 0.1], [(side * (size - 0.1)) / 2, 0, (size - 0.1) / 2]),
    box(edge, [0.1, size - 0.1, 0.1], [(side * (size - 0.1)) / 2, 0, (0.1 - size) / 2]),
  ]),
];

/**
 * Six rings make five spans, one paint for each, so the two narrow spans get `ring`. The dark lid
 * starts at 0.9, the top of the shell; `fireBarrel` lays its thicker glowing disc at that same
 * height.
 */
const barrel = (paint: Paint, ring: Paint): Solid[] => [
  loft(
    [paint, ring, paint, ring, paint],
    [
      [0, 0.56, 0.56],
      [0.28, 0.6, 0.6],
      [0.34, 0.6, 0.6],
      [0.58, 0.6, 0.6],
      [0.64, 0.6, 0.6],
      [0.9, 0.56, 0.56],
    ],
    'round',
  ),
  column('ink', 0.46, 0.01, [0, 0.9, 0], 0.46, 'round'),
];

/**
 * The small olive crate sits at 0.95, the size of the wooden one below; change both together.
 */
export const crates: Thing = thing(
  [2, 1.7],
  [
    at([-0.45, 0, 0.1], turned([0, 6, 0], ...crate('wood', 'woodDark', 0.95))),
    at([0.55, 0, -0.15], turned([0, -14, 0], ...crate('olive', 'oliveDark', 0.8))),
    at([-0.35, 0.95, 0.1], turned([0, 30, 0], ...crate('olive', 'oliveDark', 0.62))),
    at([0.45, 0, 0.62], turned([0, 20, 0], ...crate('wood', 'woodDark', 0.45))),
  ],
);

/**
 * Each level starts at the sum of the sizes below: 1.2, then 1.2 + 1 = 2.2.
 */
export const crateTower: Thing = thing(
  [1.3, 1.3],
  [
    ...crate('wood', 'woodDark', 1.2),
    at([0.05, 1.2, 0], turned([0, 12, 0], ...crate('wood', 'woodDark', 1))),
    at([-0.05, 2.2, 0.04], turned([0, -25, 0], ...crate('steel', 'steelDark', 0.6))),
  ],
);

/**
 * Barrels are 0.6 wide at most and the closest centres are about 0.63 apart, so they stand free of
 * each other.
 */
export const barrels: Thing = thing(
  [1.5, 1.4],
  [
    at([-0.35, 0, 0.2], ...barrel('rust', 'rustDark')),
    at([0.35, 0, 0.1], ...barrel('teal', 'steelDark')),
    at([0, 0, -0.42], ...barrel('yellow', 'rustDark')),
  ],
);

/** One drum fallen over, one that stands. */
export const oldBarrels: Thing = thing(
  [1.7, 1],
  [
    at([-0.45, 0, 0], ...barrel('rustDark', 'rust')),
    at([0.15, 0.3, 0.1], turned([90, 60, 0], ...barrel('olive', 'oliveDark'))),
  ],
);

/**
 * The loft has no hole; the dark disc on top suggests one. Under another tyre the disc disappears,
 * as it rises only 0.01 into it.
 */
const tyre = (y: number): Solid[] =>
  [
    loft(
      'rubber',
      [
        [0, 0.7, 0.7],
        [0.06, 0.82, 0.82],
        [0.2, 0.82, 0.82],
        [0.26, 0.7, 0.7],
      ],
      'round',
    ),
    column('ink', 0.42, 0.01, [0, 0.26, 0], 0.42, 'round'),
  ].map((solid) => at([0, y, 0], solid));

/**
 * The step of 0.26 is the height of one tyre, so the stacks have no gaps.
 */
export const tyres: Thing = thing(
  [1.6, 1.1],
  [
    at([-0.35, 0, 0], ...tyre(0), ...tyre(0.26), ...tyre(0.52)),
    at([0.42, 0, 0.15], ...tyre(0), ...tyre(0.26)),
  ],
);

/** Drum with a fire in it. */
export const fireBarrel: Thing = {
  ...thing(
    [0.7, 0.7],
    [...barrel('rustDark', 'rust'), column('glowAmber', 0.44, 0.03, [0, 0.9, 0], 0.44, 'round')],
    { at: [0, 0, 0], color: '#ff9a3c', radius: 3.6 },
  ),
  fumes: [fire([0, 0.86, 0], 0.9), embers([0, 1.1, 0]), smoke([0, 1.5, 0], 0.7)],
};

/** Cases of ammunition on a pallet under a net. */
export const supplies: Thing = thing(
  [1.9, 1.5],
  [
    ...[-0.55, 0, 0.55].map((z) => box('woodDark', [1.8, 0.1, 0.2], [0, 0, z])),
    box('wood', [1.8, 0.05, 1.4], [0, 0.1, 0]),
    ...[-0.42, 0.42].flatMap((x) => [
      at([x, 0.36, 0.3], block('oliveDark', [0.78, 0.4, 0.6], 0.04)),
      at([x, 0.36, -0.35], block('olive', [0.78, 0.4, 0.6], 0.04)),
    ]),
    at([-0.1, 0.76, -0.1], turned([0, 8, 0], block('oliveDark', [0.9, 0.36, 0.6], 0.04))),
    box('yellow', [0.4, 0.02, 0.14], [-0.1, 0.94, -0.1]),
  ],
);

/** Jerrycans in a row. */
export const cans: Thing = thing(
  [1.1, 0.5],
  [-0.36, 0, 0.36].flatMap((x, i) => [
    at([x, 0.25, 0], turned([0, i * 7, 0], block(i === 1 ? 'red' : 'olive', [0.3, 0.5, 0.4], 0.05))),
    box('ink', [0.06, 0.07, 0.26], [x, 0.5, 0]),
  ]),
);

/** A cable that lies about. */
export const cable: Thing = thing(null, [
  tube(
    'rubber',
    [
      [-1.4, 0.03, 0.2, 0.06],
      [-0.8, 0.03, -0.15, 0.06],
      [-0.1, 0.03, 0.12, 0.06],
      [0.6, 0.03, -0.1, 0.06],
      [1.4, 0.03, 0.25, 0.06],
    ],
    4,
  ),
]);
