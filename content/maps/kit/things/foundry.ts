import { molten } from '../../../kit/panes';
import { at, block, loft, type Solid, tube, turned } from '../../../kit/solids';
import { embers, smoke } from '../fumes';
import { beam, box, column, drum } from '../solids';
import { type Thing, thing } from '../Thing';

/** A blast furnace whose mouth still burns. */
export const furnace: Thing = {
  ...thing(
    [5.6, 5.6],
    [
      loft(
        ['brick', 'rustDark', 'rust', 'rustDark'],
        [
          [0, 5, 5],
          [1.3, 4.8, 4.8],
          [1.5, 4.3, 4.3],
          [4, 3.4, 3.4],
          [5.6, 2.2, 2.2],
        ],
        'round',
      ),
      ...[1.9, 3, 4].map((y, i) =>
        column('steelDark', 4.5 - i * 0.42, 0.18, [0, y, 0], 4.46 - i * 0.42, 'round'),
      ),
      // mouth and channel
      at([0, 0.75, 2.25], block('concreteDark', [2, 1.5, 0.9], 0.1)),
      box('glowAmber', [1.2, 0.9, 0.1], [0, 0.1, 2.7]),
      box('glowRed', [1.4, 0.16, 0.08], [0, 1, 2.7]),
      ...[-1, 1].map((x) => box('concreteDark', [0.24, 0.26, 2.6], [x * 0.56, 0, 3.9])),
      ...[0, 1, 2, 3].map((i) => turned([0, i * 90 + 45, 0], box('iron', [0.24, 4.6, 0.24], [0, 0, 2.6]))),
      tube(
        'steel',
        [
          [2, 1, -0.6, 0.6],
          [3.2, 1.4, -0.8, 0.6],
          [3.4, 3.4, -0.9, 0.6],
          [1, 5, -0.4, 0.6],
        ],
        7,
      ),
    ],
    { at: [0, 0, 3.8], color: '#ff8a30', radius: 5 },
  ),
  fumes: [embers([0, 1.2, 2.9]), smoke([0, 5.6, 0], 1.6)],
  panes: [{ shape: [box('amber', [0.9, 0.1, 2.6], [0, 0.02, 3.9])], material: molten }],
};

/** A ladle that pours on a cart. */
export const ladle: Thing = thing(
  [2.2, 2.8],
  [
    box('ink', [1.6, 0.24, 2.6], [0, 0.4, 0]),
    ...[-0.7, 0.7].flatMap((x) => [-0.9, 0.9].map((z) => drum('iron', 0.6, 0.16, [x, 0, z]))),
    at(
      [0, 1.3, 0],
      turned(
        [16, 0, 0],
        loft(
          ['steelDark', 'rustDark'],
          [
            [-0.7, 1, 1],
            [0.4, 1.6, 1.6],
            [0.7, 1.7, 1.7],
          ],
          'round',
        ),
        column('glowAmber', 1.4, 0.03, [0, 0.69, 0], 1.4, 'round'),
      ),
    ),
    ...[-1, 1].map((x) => box('yellow', [0.16, 1.3, 0.4], [x * 0.94, 0.6, 0])),
  ],
  { at: [0, 0, 0], color: '#ff8a30', radius: 2.6 },
);

/** Pipes on trestles, one length of 6. */
export const pipeRack: Thing = thing(
  [6, 1.8],
  [
    ...[-2.6, 0, 2.6].flatMap((x): Solid[] => [
      box('iron', [0.2, 2.3, 0.2], [x, 0, -0.7]),
      box('iron', [0.2, 2.3, 0.2], [x, 0, 0.7]),
      box('iron', [0.2, 0.2, 1.7], [x, 2.2, 0]),
    ]),
    drum('rust', 0.7, 6, [0, 2.4, -0.45]),
    drum('steel', 0.5, 6, [0, 2.4, 0.2]),
    drum('yellow', 0.3, 6, [0, 2.4, 0.62]),
    ...[-1.5, 1.4].map((x) => drum('rustDark', 0.84, 0.2, [x, 2.33, -0.45])),
    column('red', 0.4, 0.1, [-0.6, 2.95, 0.2], 0.4, 'round'),
  ],
);

/** Bars that never left the works. */
export const ingots: Thing = thing(
  [2, 1.6],
  [0, 1, 2].flatMap((layer) =>
    Array.from({ length: 4 - layer }, (_, i) =>
      at(
        [((i + layer / 2) / 3 - 0.5) * 1.4, 0.14 + layer * 0.27, 0],
        block(layer === 1 ? 'steel' : 'iron', [0.4, 0.26, 1.4], 0.05),
      ),
    ),
  ),
);

/** Chimney of bricks, broken off. */
export const chimney: Thing = thing(
  [2.8, 2.8],
  [
    at([0, 0.4, 0], block('concreteDark', [2.8, 0.8, 2.8])),
    loft(
      ['brick', 'brick', 'bone', 'brick'],
      [
        [0.6, 2.2, 2.2],
        [3, 2, 2],
        [3.6, 1.95, 1.95],
        [4.1, 1.9, 1.9],
        [6.4, 1.7, 1.5, 0.1, 0.1],
      ],
      'round',
    ),
    ...Array.from({ length: 9 }, (_, i) =>
      box('iron', [0.5, 0.05, 0.16], [0, 1.2 + i * 0.5, 1.1 - i * 0.02]),
    ),
    beam('rust', [0.4, 6, 0.2], [0.7, 7, 0.3], 0.06),
  ],
);
