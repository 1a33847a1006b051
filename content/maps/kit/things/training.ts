import type { Paint } from '../../../kit/paint';
import { netting } from '../../../kit/panes';
import { at, ball, block, loft, type Solid, sheet, tube, turned } from '../../../kit/solids';
import { plane } from '../../../kit/surfaces';
import { digit } from '../digits';
import { embers, fire, smoke } from '../fumes';
import { arch, beam, box, column, drum } from '../solids';
import { type Thing, thing } from '../Thing';

// Each stands for one thing that a recruit has to learn. All of it was something else before.

/** The number of an exam, painted on the ground. */
export const groundNumber = (value: number): Thing =>
  thing(null, [turned([-90, 0, 0], digit('bone', value, 1.7, [0, 0, 0]))]);

/** A board with a tag for everybody; one hook is empty. */
export const rollCall: Thing = thing(
  [4.2, 1.9],
  [
    ...[-1.9, 1.9].flatMap((x) => [
      box('woodDark', [0.16, 3, 0.16], [x, 0, -0.7]),
      box('woodDark', [0.14, 2.5, 0.14], [x, 0, 0.8]),
    ]),
    at(
      [0, 2.86, 0.02],
      turned([17, 0, 0], box('canvas', [4.3, 0.08, 2]), box('olive', [4.3, 0.1, 0.34], [0, 0, 0.86])),
    ),
    box('wood', [3, 1.9, 0.1], [0, 0.8, -0.7]),
    ...Array.from({ length: 9 }, (_, i) => {
      const [x, y] = [((i % 3) - 1) * 0.86, 2.2 - Math.floor(i / 3) * 0.56];
      return i === 7
        ? box('iron', [0.06, 0.1, 0.08], [x, y, -0.62])
        : box(i % 2 ? 'amber' : 'bone', [0.56, 0.34, 0.05], [x, y - 0.14, -0.62]);
    }),
    at([0.7, 0.42, 0.5], block('steelDark', [1.5, 0.84, 0.6], 0.04)),
    at([0.6, 0.88, 0.5], turned([0, 10, 0], block('bone', [0.6, 0.06, 0.4], 0.01))),
    column('amber', 0.26, 0.2, [1.2, 0.84, 0.5], 0.12, 'round'),
  ],
  { at: [0, 0, 1], color: '#ffb45e', radius: 2.4 },
);

/** An axle with its wheels, to be lifted; and what is left for those who can't. */
export const weights: Thing = thing(
  [3.8, 2],
  [
    ...[-1.3, 1.3].flatMap((x) => [
      drum('rubber', 1.2, 0.36, [x, 0, -0.3]),
      drum('steelLight', 0.5, 0.42, [x, 0.35, -0.3]),
    ]),
    drum('iron', 0.14, 3, [0, 0.53, -0.3]),
    ...[-0.8, -0.1, 0.6].flatMap((x, i): Solid[] => [
      at([x, 0.2 + i * 0.04, 0.72], ball('ink', 0.4 + i * 0.1, 0.4 + i * 0.1, 'six')),
      box('iron', [0.2, 0.07, 0.07], [x, 0.44 + i * 0.1, 0.72]),
    ]),
  ],
);

/** Trunks on trestles, as heavy as they look. */
export const logs: Thing = thing(
  [4.2, 1.4],
  [
    ...[-1.4, 1.4].flatMap((x) => [
      beam('wood', [x, 0, -0.6], [x, 0.9, 0.2], 0.12),
      beam('wood', [x, 0, 0.6], [x, 0.9, -0.2], 0.12),
    ]),
    drum('woodDark', 0.5, 4, [0, 0.62, 0], 'six'),
    drum('leather', 0.44, 3.6, [0.1, 0, 0.9], 'six'),
    ...[-1, 0, 1].map((x) => drum('khaki', 0.53, 0.12, [x, 0.6, 0], 'six')),
  ],
);

/** It stands in for whoever is to be fought, and has been mended often. */
export const dummy: Thing = thing(
  [0.8, 0.8],
  [
    column('woodDark', 0.14, 1.9),
    box('woodDark', [0.9, 0.1, 0.9], [0, 0, 0]),
    loft(
      ['canvas', 'khaki', 'canvas'],
      [
        [0.74, 0.34, 0.28],
        [1, 0.46, 0.34],
        [1.2, 0.48, 0.34],
        [1.44, 0.3, 0.24],
      ],
    ),
    drum('canvas', 0.2, 1.4, [0, 1.2, 0], 'six'),
    at([0, 1.68, 0], ball('canvas', 0.36, 0.42, 'six')),
    box('red', [0.22, 0.22, 0.03], [0, 1.02, 0.18]),
    box('ink', [0.06, 0.06, 0.03], [-0.07, 1.7, 0.17]),
    box('ink', [0.06, 0.06, 0.03], [0.07, 1.7, 0.17]),
  ],
);

/** Planks to get over, with ropes for those who wait to be pulled. */
export const climbWall: Thing = thing(
  [4.4, 1.7],
  [
    ...[-2, 0, 2].flatMap((x) => [
      box('woodDark', [0.2, 3.3, 0.2], [x, 0, -0.1]),
      beam('woodDark', [x, 2.6, -0.2], [x, 0, -0.9], 0.14),
    ]),
    ...[0, 1, 2, 3, 4].map((i) =>
      box(i % 2 ? 'wood' : 'cloth', [4.3 - (i % 2) * 0.1, 0.58, 0.12], [0, 0.1 + i * 0.6, 0.06]),
    ),
    drum('wood', 0.24, 4.4, [0, 3.05, 0.02], 'six'),
    ...[-1.1, 0.9].map((x) =>
      tube(
        'sand',
        [
          [x, 3.2, 0.1, 0.09],
          [x + 0.04, 1.8, 0.2, 0.09],
          [x - 0.04, 0.5, 0.22, 0.09],
          [x + 0.2, 0.04, 0.6, 0.09],
        ],
        4,
      ),
    ),
    ...[-1.1, 0.9].flatMap((x) => [0.9, 1.6, 2.3].map((y) => box('sand', [0.15, 0.12, 0.15], [x, y, 0.2]))),
  ],
);

/** Two towers and the planks between them, which hold as long as somebody stands on both ends. */
export const ropeBridge: Thing = thing(
  [8.6, 1.9],
  [
    ...[-3.4, 3.4].flatMap((x): Solid[] => [
      ...[-0.7, 0.7].flatMap((dx) =>
        [-0.7, 0.7].map((z) => box('woodDark', [0.16, 3.2, 0.16], [x + dx, 0, z])),
      ),
      box('wood', [1.7, 0.12, 1.7], [x, 2, 0]),
      beam('wood', [x - 0.7, 0.1, 0.74], [x + 0.7, 1.9, 0.74], 0.1),
      ...[0.4, 0.8, 1.2, 1.6].map((y) => box('wood', [0.6, 0.08, 0.08], [x, y, 0.8])),
      box(x > 0 ? 'blue' : 'red', [1.7, 0.3, 0.06], [x, 1.7, 0.84]),
    ]),
    ...Array.from({ length: 9 }, (_, i) => {
      const x = -2.4 + i * 0.6;
      const sag = 0.5 * (1 - (x / 2.6) ** 2);
      return box(i % 3 ? 'wood' : 'cloth', [0.46, 0.07, 1], [x, 2 - sag, 0]);
    }),
    ...[-0.55, 0.55].map((z) =>
      tube(
        'sand',
        [
          [-2.7, 3, z, 0.08],
          [-1.3, 2.6, z, 0.08],
          [0, 2.46, z, 0.08],
          [1.3, 2.6, z, 0.08],
          [2.7, 3, z, 0.08],
        ],
        4,
      ),
    ),
  ],
);

/** A hall of black cloth in which it is always night; somebody has sewn stars on it. */
export const nightHall: Thing = thing(
  [6, 3.4],
  [
    arch('ink', 5.8, 3, 3.2, [0, 0, 0], 8),
    arch('steelDark', 6, 3.12, 0.2, [0, 0, 1.56], 8),
    arch('steelDark', 6, 3.12, 0.2, [0, 0, -1.56], 8),
    box('rubber', [1.6, 2, 0.1], [0, 0, 1.66]),
    at([-0.5, 1, 1.74], turned([0, 12, 3], box('asphalt', [0.8, 1.96, 0.05], [0, -1, 0]))),
    ...(
      [
        [-1.9, 1.2],
        [-1.3, 2.1],
        [-0.4, 2.6],
        [0.7, 2.4],
        [1.4, 1.9],
        [2.1, 0.9],
        [1.3, 1],
      ] as const
    ).map(([x, y], i) =>
      at([x, y, 1.68], turned([0, 0, 45], box(i === 2 ? 'glowCyan' : 'glowAmber', [0.13, 0.13, 0.04]))),
    ),
    // the moon is a hubcap
    at([1.7, 2.9, 1.5], turned([80, 0, 0], column('chrome', 0.7, 0.08, [0, 0, 0], 0.5, 'round'))),
    box('iron', [0.06, 0.9, 0.06], [1.7, 2.1, 1.5]),
  ],
  { at: [0, 0, 2.4], color: '#5a8fd0', radius: 2.2 },
);

/** Lids, flags, and a hole where somebody was too quick. */
export const mineField: Thing = thing(
  [4.6, 3],
  [
    ...(
      [
        [-1.7, 0.7],
        [-0.5, -0.6],
        [0.5, 0.9],
        [1.8, -0.4],
        [1.5, 1],
      ] as const
    ).flatMap(([x, z], i): Solid[] => [
      column('oliveDark', 0.5, 0.1, [x, 0, z], 0.4, 'six'),
      column(i === 1 ? 'glowRed' : 'iron', 0.14, 0.06, [x, 0.1, z]),
      column('steelLight', 0.04, 0.9, [x + 0.34, 0, z]),
      box(i % 2 ? 'amber' : 'red', [0.36, 0.24, 0.03], [x + 0.54, 0.64, z]),
    ]),
    column('ink', 1.3, 0.05, [-1.4, 0, -0.8], 1.1, 'six'),
    ...[0, 60, 130, 190, 260, 320].map((yaw, i) =>
      at(
        [-1.4, 0.08, -0.8],
        turned([0, yaw, 0], at([0, 0, 0.66], turned([-20, i * 30, 0], block('mud', [0.5, 0.26, 0.3], 0.06)))),
      ),
    ),
    ...[-2.2, 2.2].flatMap((x) => [-1.4, 1.4].map((z) => box('wood', [0.08, 0.8, 0.08], [x, 0, z]))),
    ...[-1.4, 1.4].map((z) => box('red', [4.4, 0.06, 0.02], [0, 0.66, z])),
    ...[-2.2, 2.2].map((x) => box('red', [0.02, 0.06, 2.8], [x, 0.66, 0])),
  ],
  { at: [-0.5, 0, -0.6], color: '#ff6a4a', radius: 1.2 },
);

/** A net over mud, low enough for nobody to stand up. */
export const crawlNet: Thing = {
  ...thing(
    [3, 4.4],
    [
      box('mud', [2.8, 0.06, 4.2]),
      ...[-1.4, 1.4].flatMap((x) => [-2, 0, 2].map((z) => box('woodDark', [0.12, 0.7, 0.12], [x, 0, z]))),
      ...[-2, 0, 2].map((z) => box('wood', [2.9, 0.08, 0.08], [0, 0.62, z])),
    ],
  ),
  panes: [{ shape: plane(2.8, 4), material: netting(12, 17), at: [0, 0.68, 0], turn: [-90, 0, 0] }],
};

/** Doors, tyres and a siren: what one holds until the others are through. */
export const barricade: Thing = thing(
  [5, 1.8],
  [
    at(
      [-1.5, 0.9, 0],
      turned(
        [-14, 6, 4],
        block('teal', [1.3, 1.9, 0.1], 0.02),
        at([0.4, 0, 0.07], block('chrome', [0.08, 0.2, 0.06])),
      ),
    ),
    at([-0.1, 0.8, 0.1], turned([-18, -8, -6], block('brick', [1.2, 1.8, 0.1], 0.02))),
    at([1.4, 0.86, 0], turned([-12, 4, 88], block('steel', [1.1, 2.2, 0.1], 0.02))),
    ...[-2.1, -0.9, 0.7, 2].flatMap((x, i) => [
      drum('rubber', 0.86, 0.28, [x, 0, 0.6 + (i % 2) * 0.1]),
      beam('rustDark', [x, 0, -0.9], [x + 0.2, 1.4, -0.1], 0.12),
    ]),
    ...[-0.4, 0.3].map((x) =>
      at([x, 1.62, 0], turned([0, x * 30, 4], block('sand', [0.62, 0.24, 0.36], 0.07))),
    ),
    column('steelDark', 0.1, 2.6, [2.3, 0, -0.4]),
    at([2.3, 2.7, -0.4], turned([90, 0, 0], column('red', 0.24, 0.5, [0, -0.1, 0], 0.6, 'round'))),
    box('glowRed', [0.2, 0.2, 0.2], [2.3, 2.95, -0.4]),
  ],
  { at: [2, 0, 0.4], color: '#ff6a4a', radius: 2.4 },
);

/** Nine lamps; those who have passed all of them walk through below. */
export const lampArch: Thing = thing(
  [5.6, 1.4],
  [
    ...[-2.4, 2.4].flatMap((x) => [
      at([x, 0.2, 0], block('concreteDark', [0.8, 0.4, 0.8])),
      box('steelDark', [0.3, 2.9, 0.3], [x, 0.4, 0]),
      box('amber', [0.34, 0.24, 0.34], [x, 2.3, 0]),
    ]),
    ...Array.from({ length: 9 }, (_, i): Solid[] => {
      const angle = ((i + 0.5) / 9) * Math.PI;
      const [x, y] = [-Math.cos(angle) * 2.4, 3.2 + Math.sin(angle) * 0.9];
      return [
        at(
          [x, y, 0],
          turned([0, 0, 90 - (angle * 180) / Math.PI], box('steelDark', [0.9, 0.18, 0.26], [0, -0.1, 0])),
        ),
        at([x, y - 0.1, 0.2], ball(i < 8 ? 'glowAmber' : 'steelLight', 0.32, 0.36, 'six')),
      ];
    }).flat(),
    box('wood', [4.2, 0.2, 1.3], [0, 0, 0]),
    box('cloth', [1.2, 0.03, 1.32], [0, 0.2, 0]),
    sheet(
      'amber',
      [
        [
          [-0.5, 2.2, 0],
          [0, 2.1, 0.08],
          [0.5, 2.2, 0],
        ],
        [
          [-0.6, 3.7, 0],
          [0, 3.7, 0.04],
          [0.6, 3.7, 0],
        ],
      ],
      0.03,
    ),
  ],
  { at: [0, 0, 1], color: '#ffb45e', radius: 3.4 },
);

/** A trailer with a pot on it. Whoever has shouted all morning stirs it. */
export const fieldKitchen: Thing = {
  ...thing(
    [3.4, 1.8],
    [
      ...[-0.8, 0.8].map((z) => at([0, 0, z], turned([0, 90, 0], drum('rubber', 0.8, 0.22, [0, 0, 0])))),
      at([0, 0.84, 0], block('olive', [2.6, 0.6, 1.3], 0.06)),
      beam('iron', [1.2, 0.6, 0], [2, 0.2, 0], 0.1),
      column('steelLight', 1.04, 0.5, [-0.5, 1.1, 0], 1.1, 'round'),
      column('amber', 0.94, 0.02, [-0.5, 1.6, 0], 0.94, 'round'),
      beam('wood', [-0.6, 1.5, 0.1], [-0.1, 2.3, 0.3], 0.06),
      column('iron', 0.2, 1.5, [0.9, 1.1, -0.3]),
      box('glowAmber', [0.5, 0.2, 0.05], [-0.5, 0.72, 0.65]),
      ...[0.3, 0.6, 0.9].map((x, i) => column('bone', 0.2, 0.1 + i * 0.06, [x, 1.14, 0.34], 0.26)),
    ],
    { at: [-0.5, 0, 1.2], color: '#ffa04a', radius: 2.4 },
  ),
  fumes: [fire([-0.5, 0.66, 0.6], 0.4), smoke([0.9, 2.6, -0.3], 0.8), embers([-0.5, 1, 0.7])],
};

/** Bars to pull oneself up, each higher than the one before. */
export const pullUpBars: Thing = thing(
  [5, 0.6],
  [-2.3, -0.8, 0.8, 2.3].flatMap((x, i, all): Solid[] => {
    const next = all[i + 1];
    const high = 2 + i * 0.3;
    return [
      box('woodDark', [0.18, high + 0.4, 0.18], [x, 0, 0]),
      ...(next === undefined ? [] : [drum('steelLight', 0.08, next - x, [(x + next) / 2, high, 0], 'six')]),
    ];
  }),
);

/** Packs in a row, one for each recruit, all of the same weight but one. */
export const packs: Thing = thing(
  [3.2, 0.7],
  (['olive', 'khaki', 'olive', 'redDark', 'olive'] as const satisfies readonly Paint[]).flatMap(
    (paint, i) => [
      at([-1.3 + i * 0.65, 0.3, 0], turned([-8, i * 5 - 10, 0], block(paint, [0.46, 0.6, 0.34], 0.07))),
      at(
        [-1.3 + i * 0.65, 0.66, -0.02],
        turned([0, i * 5 - 10, 0], block('canvas', [0.56, 0.16, 0.2], 0.05)),
      ),
    ],
  ),
);
