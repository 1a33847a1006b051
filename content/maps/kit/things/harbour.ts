import { at, ball, block, loft, type Solid, turned } from '../../../kit/solids';
import { beam, box, column, drum } from '../solids';
import { type Thing, thing } from '../Thing';

/** A freighter on dry ground, 30 long, its bow in front; a lamp still burns on its mast. */
export const freighter: Thing = thing(
  [8, 30],
  [
    turned(
      [0, 0, 6],
      loft(
        ['rustDark', 'redDark', 'bone', 'steelDark', 'steelDark', 'rust'],
        [
          [-0.6, 4.4, 24],
          [0.6, 6.4, 26.4],
          [2, 7.2, 28],
          [2.3, 7.3, 28.2],
          [3.6, 7.6, 29, 0.3],
          [4.9, 7.8, 30, 0.6],
          [5, 7, 28.6, 0.5],
        ],
        'keel',
      ),
      // holds, and the house at the stern
      ...[-2.4, 2.4, 7].map((z) => at([0, 5.2, z], block(z > 5 ? 'teal' : 'rustDark', [4.4, 0.7, 3.6]))),
      at([0, 6.3, -8.6], block('bone', [5.6, 2.8, 4.4], 0.1)),
      at([0, 8.5, -8.8], block('bone', [4.8, 1.7, 3.4], 0.1)),
      box('ink', [4.9, 0.6, 2.4], [0, 8.5, -8.4]),
      ...[-1.8, -0.6, 0.6, 1.8].map((x) => box('glowAmber', [0.5, 0.5, 0.04], [x, 6.4, -6.36])),
      ...[-9.8, -8.6, -7.4].map((z) => box('ink', [0.04, 0.6, 0.6], [2.82, 6.3, z])),
      at([0, 9.6, -11.2], turned([-8, 0, 0], column('red', 1.5, 2.2, [0, -1, 0], 1.3, 'round'))),
      column('steelLight', 0.24, 7, [0, 5, 5], 0.14),
      beam('steelLight', [0, 7, 5], [0, 9.4, 0.6], 0.14),
      box('glowRed', [0.4, 0.4, 0.4], [0, 12, 5]),
      beam('ink', [0, 11.8, 5], [0, 9.2, -7.4], 0.05),
      box('bone', [0.04, 0.5, 4], [3.84, 3.9, 6.4]),
    ),
  ],
);

/** A buoy that waits for water. */
export const buoy: Thing = thing(
  [1.8, 1.8],
  [
    at(
      [0, 0.1, 0],
      turned(
        [0, 0, 16],
        loft(
          ['redDark', 'red', 'bone', 'red'],
          [
            [0, 1, 1],
            [0.4, 1.7, 1.7],
            [0.8, 1.7, 1.7],
            [1.1, 1.5, 1.5],
            [1.3, 0.8, 0.8],
          ],
          'round',
        ),
        ...[0, 120, 240].map((yaw) => turned([0, yaw, 0], beam('red', [0, 1.2, 0.4], [0, 2.8, 0.1], 0.08))),
        at([0, 2.9, 0], block('glowAmber', [0.26, 0.3, 0.26])),
      ),
    ),
  ],
  { at: [0, 0, 0.6], color: '#ffb45e', radius: 2.2 },
);

/** A beacon of the radio lane on its tower; its light can be seen from every ship. */
export const beacon: Thing = thing(
  [3.6, 3.6],
  [
    loft(
      ['concreteDark', 'white', 'red', 'white', 'red', 'white'],
      [
        [0, 3.6, 3.6],
        [0.5, 2.6, 2.6],
        [2, 2.4, 2.4],
        [3.5, 2.2, 2.2],
        [5, 2, 2],
        [6.5, 1.8, 1.8],
        [7.4, 1.7, 1.7],
      ],
      'round',
    ),
    column('steelDark', 2.6, 0.2, [0, 7.4, 0], 2.6, 'round'),
    column('glowAmber', 1.2, 1.1, [0, 7.6, 0], 1.2, 'six'),
    column('red', 1.8, 0.7, [0, 8.7, 0], 0.2, 'round'),
    box('ink', [0.9, 1.7, 0.1], [0, 0.3, 1.3]),
  ],
  { at: [0, 0, 3], color: '#ffcf8a', radius: 6 },
);

/** A crane on rails that has nothing left to lift. */
export const gantry: Thing = thing(
  [5, 7],
  [
    ...[-2.1, 2.1].flatMap((x) =>
      [-3, 3].flatMap((z): Solid[] => [
        box('steelDark', [0.8, 0.5, 1.2], [x, 0, z]),
        beam('yellow', [x, 0.4, z], [x * 0.8, 7.6, z * 0.5], 0.36),
      ]),
    ),
    ...[-1.9, 1.9].map((x) => beam('yellow', [x, 3.4, -2.4], [x, 3.4, 2.4], 0.26)),
    at([0, 7.9, 0], block('yellow', [4.2, 0.7, 4])),
    at([0, 8.9, -1], block('rust', [2.4, 1.5, 2])),
    beam('yellow', [0, 8.3, 0], [0, 11.4, 9.5], 0.44),
    beam('iron', [0, 10.8, -1], [0, 11.6, 9.3], 0.08),
    beam('ink', [0, 11.2, 9.2], [0, 5.6, 9.2], 0.06),
    at([0, 5.4, 9.2], block('steelDark', [0.7, 0.5, 0.5])),
  ],
);

/** An anchor as tall as a man, with some of its chain. */
export const anchor: Thing = thing(
  [2.4, 1.4],
  [
    beam('steelDark', [0, 0.2, 0], [0.7, 2.6, -0.2], 0.26),
    beam('steelDark', [0, 0.2, 0], [-1.2, 0.9, 0.1], 0.26),
    beam('steelDark', [0, 0.2, 0], [1.1, 0.5, 0.5], 0.26),
    beam('rust', [0.1, 2.3, -0.6], [1, 2.1, 0.3], 0.16),
    ...[0, 1, 2, 3, 4].map((i) =>
      at(
        [0.9 + i * 0.42, 0.16, -0.5 + (i % 2) * 0.16],
        turned([0, i * 70, 0], drum('rustDark', 0.3, 0.12, [0, -0.1, 0])),
      ),
    ),
  ],
);

/** Salt that somebody has raked together. */
export const saltHeap: Thing = thing(
  [2.6, 2.4],
  [
    loft(
      ['canvas', 'white', 'white'],
      [
        [-0.1, 2.6, 2.4],
        [0.5, 1.9, 1.7],
        [1.2, 0.5, 0.5, 0.1],
        [1.3, 0.1, 0.1, 0.1],
      ],
      'keel',
    ),
    at([1.1, 0, 0.9], ball('white', 0.7, 0.5, 'six')),
  ],
);
