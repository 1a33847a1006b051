import { at, ball, block, loft, type Solid, turned } from '../../../kit/solids';
import { embers, fire } from '../fumes';
import { beam, box, column, drum } from '../solids';
import { type Thing, thing } from '../Thing';

const vein = (height: number, width: number): Solid =>
  loft(
    ['yellow', 'glowAmber', 'glowAmber'],
    [
      [-0.1, width * 0.8, width * 0.7],
      [height * 0.35, width, width * 0.8],
      [height * 0.8, width * 0.6, width * 0.5],
      [height, 0.05, 0.05],
    ],
    'six',
  );

/** Ore that the miners came for. */
export const ore: Thing = thing(
  [1.7, 1.4],
  [
    at([0, 0.3, 0], ball('rockDark', 1.6, 1, 'six')),
    at([0.1, 0.4, 0], turned([10, 0, -8], vein(1.1, 0.44))),
    at([0.5, 0.2, 0.3], turned([26, 30, 20], vein(0.8, 0.3))),
    at([-0.4, 0.2, 0.4], turned([30, -40, -14], vein(0.7, 0.28))),
  ],
  { at: [0, 0, 0.3], color: '#ffae42', radius: 2.8 },
);

/** The mouth of a mine in a cliff: timber, a lantern, and a gleam from far inside. */
export const mineMouth: Thing = thing(
  [9, 6],
  [
    loft(
      ['rockDark', 'rock', 'rock'],
      [
        [-0.2, 9.4, 6],
        [2.4, 8.8, 5.6, -0.1],
        [4.6, 7, 4.4, -0.5, 0.3],
        [6.2, 3.6, 2.4, -0.9, 0.6],
      ],
      'cut',
    ),
    at(
      [-4, 0, 1.6],
      turned(
        [0, 40, 0],
        loft(
          'rockDark',
          [
            [-0.2, 3, 2.4],
            [1.8, 2.6, 2],
            [2.9, 1, 0.8],
          ],
          'keel',
        ),
      ),
    ),
    at(
      [4.1, 0, 1.4],
      turned(
        [0, 150, 0],
        loft(
          'rock',
          [
            [-0.2, 2.6, 2.6],
            [2.4, 2.2, 2],
            [3.6, 0.8, 0.8],
          ],
          'keel',
        ),
      ),
    ),
    box('ink', [2.8, 2.9, 0.3], [0, 0, 2.82]),
    at([-0.6, 0, 2.95], turned([8, 0, -10], vein(1.3, 0.4))),
    at([0.5, 0, 2.95], turned([8, 0, 14], vein(0.9, 0.34))),
    ...[-1.5, 1.5].map((x) => box('wood', [0.36, 3.2, 0.5], [x, 0, 3.1])),
    box('wood', [4, 0.42, 0.56], [0, 3.1, 3.1]),
    beam('woodDark', [-1.4, 2.3, 3.3], [-0.7, 3.1, 3.3], 0.16),
    beam('woodDark', [1.4, 2.3, 3.3], [0.7, 3.1, 3.3], 0.16),
    box('glowAmber', [0.24, 0.34, 0.24], [1, 2.5, 3.5]),
  ],
  { at: [0, 0, 4.4], color: '#ffae42', radius: 5.4 },
);

/** A cart full of ore. */
export const mineCart: Thing = thing(
  [1.4, 2],
  [
    ...[-0.5, 0.5].flatMap((x) => [-0.6, 0.6].map((z) => drum('ink', 0.42, 0.1, [x, 0.02, z]))),
    loft(
      ['rustDark', 'rust', 'rustDark'],
      [
        [0.32, 0.8, 1.3],
        [1.05, 1.25, 1.85],
        [1.15, 1.3, 1.9],
        [1.16, 1.1, 1.7],
      ],
      'box',
    ),
    at([0, 1.12, 0], ball('rockDark', 1, 0.5, 'six')),
    at([0.1, 1.2, 0.4], turned([30, 20, 0], vein(0.5, 0.26))),
    at([-0.2, 1.2, -0.3], turned([-30, 60, 10], vein(0.55, 0.3))),
  ],
  { at: [0, 0, 0], color: '#ffae42', radius: 1.6 },
);

/** A bowl of fire on three legs, for evenings with spectators. */
export const brazier: Thing = {
  ...thing(
    [0.9, 0.9],
    [
      ...[0, 120, 240].map((yaw) => turned([0, yaw, 0], beam('iron', [0, 0, 0.4], [0, 1.2, 0.14], 0.08))),
      loft(
        ['ink', 'rustDark'],
        [
          [1.05, 0.4, 0.4],
          [1.4, 0.95, 0.95],
          [1.44, 0.8, 0.8],
        ],
        'round',
      ),
      column('glowAmber', 0.76, 0.04, [0, 1.42, 0], 0.7, 'round'),
    ],
    { at: [0, 0, 0], color: '#ff9a3c', radius: 4 },
  ),
  fumes: [fire([0, 1.36, 0], 1.1), embers([0, 1.7, 0])],
};

/** Planks on crates for those who watch. */
export const stand: Thing = thing(
  [3.4, 1],
  [
    box('wood', [3.4, 0.1, 0.5], [0, 0.5, 0]),
    ...[-1.3, 0, 1.3].map((x) => at([x, 0.25, 0], block('woodDark', [0.5, 0.5, 0.44]))),
    at([0.8, 0.7, 0], block('red', [0.4, 0.26, 0.3])),
  ],
);

/** What is left to be cut: a block of stone with the marks of wedges. */
export const stoneBlock: Thing = thing(
  [2.4, 1.8],
  [
    at([0, 0.7, 0], block('plaster', [2.2, 1.4, 1.6], 0.06)),
    ...[-0.8, -0.4, 0, 0.4, 0.8].map((x) => box('concreteDark', [0.08, 0.4, 0.04], [x, 1, 0.8])),
    at([0.4, 1.65, -0.1], turned([0, 18, 0], block('plaster', [1.1, 0.5, 0.9], 0.04))),
  ],
);
