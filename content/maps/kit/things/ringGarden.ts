import type { Paint } from '../../../kit/paint';
import { glass, water } from '../../../kit/panes';
import { at, ball, block, loft, lying, type Solid, sheet, tube, turned } from '../../../kit/solids';
import { embers, smoke } from '../fumes';
import { beam, box, column, drum } from '../solids';
import { type Thing, thing } from '../Thing';

/** Half of the Ring's inner width, to the middle of its hull. */
const bend = 13;
const ribs = 9;
/** Degrees between two ribs. */
const stretch = 10;

/** A place on the hull's curve: how far around, above the ground, and out of the curve. */
const onCurve = (degrees: number, solids: readonly Solid[]): Solid =>
  turned([0, degrees, 0], at([0, 0, -bend], ...solids));

/** A stretch of two decks between two ribs. `isOpen` shows rooms in which the lights are still on. */
const decks = (i: number, isOpen: boolean): Solid[] => {
  const wide = 2 * bend * Math.tan((stretch * Math.PI) / 360) + 0.1;
  const hull: Paint = i % 3 === 1 ? 'bone' : 'white';
  const seat: Paint = i % 2 ? 'teal' : 'red';
  return [
    // outer skin, leaning back over what it held
    at([0, 0, -1.7], turned([8, 0, 0], box(hull, [wide + 0.5, 4.4 - (i % 4) * 0.3, 0.3]))),
    box('steelLight', [wide, 0.5, 2.6], [0, 0, -0.4]),
    box('white', [wide, 0.2, 1.3], [0, 2.2, -1.1]),
    box('amber', [wide, 0.08, 0.04], [0, 2.26, -0.43]),
    ...(isOpen
      ? [
          box('plaster', [wide - 0.3, 1.6, 0.1], [0, 0.5, -1.3]),
          box('glowAmber', [wide * 0.7, 0.56, 0.06], [0, 1.1, -1.2]),
          ...[-0.5, 0.4].map((x) => at([x, 0.76, -0.3], block(seat, [0.6, 0.54, 0.5], 0.08))),
          box('steelLight', [wide - 0.3, 1.2, 0.1], [0, 2.4, -1.46]),
          box('bone', [0.7, 0.9, 0.4], [wide * 0.25, 2.4, -1.1]),
        ]
      : [
          box(hull, [wide - 0.1, 1.6, 0.24], [0, 0.5, 0.6]),
          box('steelDark', [wide * 0.66, 0.62, 0.06], [0, 0.98, 0.72]),
          box(i % 3 === 0 ? 'glowCyan' : 'glowAmber', [wide * 0.56, 0.44, 0.06], [0, 1.07, 0.75]),
          box(hull, [wide - 0.1, 1.1, 0.2], [0, 2.4, -0.6]),
        ]),
  ];
};

const rib = (height: number): Solid[] => [
  box('white', [0.44, height, 0.5], [0, 0, 0.9]),
  box('steelLight', [0.5, 0.44, 3], [0, height - 0.4, -0.3]),
  beam('steelDark', [0, height, -1.7], [0, 0, -2.6], 0.34),
  box('amber', [0.46, 0.3, 0.05], [0, height * 0.6, 1.16]),
];

/** What hangs over the edge of a deck and grows down. */
const vine = (x: number, from: number, long: number, bloom: Paint | null): Solid[] => [
  tube(
    'bush',
    [
      [x, from, 0.6, 0.16],
      [x + 0.14, from - long * 0.2, 1.04, 0.14],
      [x - 0.1, from - long * 0.6, 1.08, 0.1],
      [x + 0.06, from - long, 1.14, 0.05],
    ],
    4,
  ),
  ...[0.3, 0.55, 0.8].map((share, i) =>
    at(
      [x + (i % 2 ? 0.16 : -0.16), from - long * share, 1.16],
      turned([50, i * 40, i % 2 ? 30 : -30], box(i % 2 ? 'green' : 'olive', [0.26, 0.05, 0.44])),
    ),
  ),
  ...(bloom ? [at([x, from - long, 1.2], ball(bloom, 0.22, 0.26, 'six'))] : []),
];

/** A piece of the Ring, as it came to rest: a wall of rooms, curved around whoever stands before it. */
export const ringPiece: Thing = {
  ...thing(
    null,
    [
      ...Array.from({ length: ribs }, (_, i) => {
        const turn = (i - (ribs - 1) / 2) * stretch;
        const isOpen = [1, 2, 4, 5, 7].includes(i);
        return onCurve(-turn, [
          ...decks(i, isOpen),
          ...vine(-0.7, isOpen ? 2.3 : 3.3, 1.5 + (i % 3) * 0.4, i % 2 ? 'violet' : null),
          ...vine(0.6, 3.3, 1 + (i % 2), i % 3 ? null : 'glowGreen'),
        ]);
      }),
      ...Array.from({ length: ribs + 1 }, (_, i) =>
        onCurve(-(i - ribs / 2) * stretch, rib(i % 3 ? 3.7 : 4.3)),
      ),
      // torn ends
      ...[-1, 1].flatMap((side) => [
        onCurve(-side * (ribs / 2 + 0.4) * stretch, [
          beam('steelDark', [0, 0.6, 0], [side * 1.6, 1.1, 0.3], 0.2),
          beam('rust', [0, 2.2, -0.6], [side * 2, 1.8, -0.2], 0.14),
          beam('steelLight', [0, 3.2, -1], [side * 1.1, 3.9, -1.2], 0.16),
          at([side * 1.4, 0.3, 0.9], turned([12, 30 * side, 8], block('white', [1.7, 0.24, 1.1], 0.04))),
        ]),
      ]),
    ],
    ...[-4, -2.4, -0.8, 0.8, 2.4, 4].map((i, n) => {
      const angle = (i * stretch * Math.PI) / 180;
      const near = bend - 0.7;
      return {
        at: [Math.sin(angle) * near, 0, -Math.cos(angle) * near] as const,
        color: n % 3 === 1 ? '#8fd6e8' : '#ffc98a',
        radius: 3.4,
      };
    }),
  ),
};
/** Ground that the piece takes: places around the middle of its curve, and how wide each is. */
export const ringCells = Array.from({ length: ribs * 2 + 3 }, (_, i) => {
  const angle = ((i - ribs - 1) * stretch * Math.PI) / 360;
  return [Math.sin(angle) * (bend + 0.7), Math.cos(angle) * (bend + 0.7)] as const;
});

const leaf = (paint: Paint, yaw: number, lean: number, long: number, wide: number, lift = 0): Solid =>
  at(
    [0, lift, 0],
    turned(
      [0, yaw, 0],
      turned(
        [lean, 0, 0],
        sheet(
          paint,
          [
            [
              [-wide * 0.2, 0, 0],
              [0, 0, 0.05],
              [wide * 0.2, 0, 0],
            ],
            [
              [-wide * 0.5, long * 0.5, 0.06],
              [0, long * 0.5, 0.18],
              [wide * 0.5, long * 0.5, 0.06],
            ],
            [
              [-0.02, long, -long * 0.3],
              [0, long, -long * 0.3],
              [0.02, long, -long * 0.3],
            ],
          ],
          0.03,
        ),
      ),
    ),
  );

/** Leaves as large as a man. */
export const giantFern: Thing = thing(
  [1.4, 1.4],
  [0, 52, 100, 155, 205, 258, 310].map((yaw, i) =>
    leaf(i % 3 === 0 ? 'olive' : 'green', yaw, 34 + (i % 3) * 10, 2.1 + (i % 2) * 0.4, 0.8),
  ),
);

/** It opens at dusk and looks after whoever passes. */
export const eyeFlower = (petals: Paint, heart: Paint = 'glowAmber', glow = '#ffb45e'): Thing =>
  thing(
    [0.9, 0.9],
    [
      tube(
        'bush',
        [
          [0, 0, 0, 0.3],
          [0.14, 0.8, 0.08, 0.22],
          [0, 1.7, 0.2, 0.17],
          [-0.04, 2.2, 0.42, 0.14],
        ],
        5,
      ),
      leaf('green', 70, 60, 1.2, 0.6, 0.1),
      leaf('olive', 200, 56, 1.3, 0.6, 0.14),
      leaf('green', 310, 62, 1.1, 0.6, 0.2),
      at(
        [-0.04, 2.26, 0.5],
        turned(
          [52, 0, 0],
          loft(
            ['olive', petals],
            [
              [-0.2, 0.2, 0.2],
              [0, 0.56, 0.56],
              [0.16, 0.8, 0.8],
            ],
            'six',
          ),
          ...[0, 60, 120, 180, 240, 300].map((yaw) =>
            turned(
              [0, yaw, 0],
              at(
                [0, 0.12, 0.42],
                turned(
                  [62, 0, 0],
                  loft(
                    petals,
                    [
                      [0, 0.36, 0.06],
                      [0.34, 0.44, 0.05],
                      [0.66, 0.1, 0.03],
                    ],
                    'box',
                  ),
                ),
              ),
            ),
          ),
          at([0, 0.2, 0], ball(heart, 0.4, 0.3, 'six')),
        ),
      ),
    ],
    { at: [0, 0, 0.6], color: glow, radius: 1.9 },
  );

/** Caps that have grown one over the other. */
export const caps: Thing = thing(
  [1.3, 1.2],
  (
    [
      [0, 0, 1.5, 1.2],
      [0.6, 0.3, 0.9, 0.8],
      [-0.5, 0.36, 0.66, 0.66],
      [0.1, 0.62, 0.4, 0.5],
    ] as const
  ).flatMap(([x, z, high, wide]): Solid[] => [
    at(
      [x, 0, z],
      loft(
        'bone',
        [
          [0, wide * 0.3, wide * 0.3],
          [high * 0.8, wide * 0.2, wide * 0.2],
        ],
        'six',
      ),
      loft(
        ['glowGreen', 'violet', 'violet'],
        [
          [high * 0.74, wide * 0.9, wide * 0.9],
          [high * 0.78, wide, wide],
          [high * 0.96, wide * 0.72, wide * 0.72],
          [high * 1.1, wide * 0.16, wide * 0.16],
        ],
        'round',
      ),
    ),
  ]),
  { at: [0, 0, 0.3], color: '#9fe04a', radius: 1.6 },
);

/** A tree that took the shape of what it grew around. */
export const ringTree: Thing = thing(
  [1.6, 1.6],
  [
    tube(
      'woodDark',
      [
        [0, -0.1, 0, 1],
        [0.1, 0.8, 0, 0.66],
        [-0.2, 2, 0.1, 0.5],
        [0.2, 3.2, 0, 0.36],
        [0.1, 4.2, -0.1, 0.2],
      ],
      6,
    ),
    ...[30, 150, 260].map((yaw) =>
      turned(
        [0, yaw, 0],
        tube(
          'woodDark',
          [
            [0, 0.5, 0.1, 0.36],
            [0, 0.2, 0.7, 0.26],
            [0.1, -0.1, 1.2, 0.1],
          ],
          5,
        ),
      ),
    ),
    at([0.1, 4.2, 0], ball('green', 3, 1.3, 'six')),
    at([1, 3.6, 0.5], ball('bush', 1.9, 0.9, 'six')),
    at([-1, 3.8, 0.3], ball('olive', 2, 0.9, 'six')),
    at([0.1, 3.6, -1], ball('bush', 1.8, 0.9, 'six')),
    ...[-0.9, 0.2, 1.2].map((x, i) => at([x, 3 - (i % 2) * 0.3, 0.9], ball('glowAmber', 0.24, 0.34, 'six'))),
  ],
  { at: [0, 0, 1], color: '#ffb45e', radius: 2 },
);

/** A bed between planks; something has been planted deep, and labelled. */
export const plantBed = (crop: Paint): Thing =>
  thing(
    [2.6, 1.4],
    [
      ...[-0.62, 0.62].map((z) => box('wood', [2.6, 0.34, 0.1], [0, 0, z])),
      ...[-1.25, 1.25].map((x) => box('woodDark', [0.1, 0.34, 1.2], [x, 0, 0])),
      box('mud', [2.4, 0.24, 1.16]),
      ...[-0.8, 0, 0.8].flatMap((x, i): Solid[] => [
        at([x, 0.24, 0.1], ball('mud', 0.6, 0.3, 'six')),
        at(
          [x, 0.5, 0.1],
          turned(
            [0, i * 50, 10 - i * 9],
            loft(
              ['bush', crop],
              [
                [-0.16, 0.1, 0.1],
                [0.16, 0.14, 0.14],
                [0.42, 0.3, 0.3],
              ],
              'six',
            ),
          ),
        ),
      ]),
      box('wood', [0.05, 0.6, 0.04], [1.05, 0.2, 0.4]),
      box('bone', [0.34, 0.22, 0.04], [1.05, 0.74, 0.42]),
    ],
  );

/** Somebody waters here. */
export const wateringCans: Thing = thing(
  [1.1, 0.7],
  [
    column('teal', 0.44, 0.46, [-0.2, 0, 0], 0.4, 'round'),
    tube(
      'teal',
      [
        [-0.02, 0.1, 0, 0.08],
        [0.34, 0.42, 0, 0.06],
        [0.44, 0.52, 0, 0.12],
      ],
      5,
    ),
    tube(
      'teal',
      [
        [-0.4, 0.4, 0, 0.05],
        [-0.52, 0.56, 0, 0.05],
        [-0.2, 0.66, 0, 0.05],
      ],
      4,
    ),
    beam('wood', [0.5, 0, 0.2], [0.34, 1.2, -0.1], 0.05),
    at([0.5, 0.12, 0.2], block('steelLight', [0.22, 0.3, 0.05])),
  ],
);

/** The chair from which one sees who is in the water. */
export const guardChair: Thing = thing(
  [1.7, 1.6],
  [
    ...[-0.6, 0.6].flatMap((x) => [
      beam('white', [x * 1.2, 0, 0.7], [x, 2.1, 0.3], 0.12),
      beam('white', [x * 1.2, 0, -0.7], [x, 2.1, -0.3], 0.12),
      beam('white', [x, 2.1, -0.3], [x, 3.1, -0.42], 0.1),
    ]),
    ...[0.5, 1, 1.5].map((y) => box('white', [1.3 - y * 0.1, 0.08, 0.1], [0, y, 0.62 - y * 0.17])),
    box('red', [1.3, 0.1, 0.8], [0, 2.1, 0]),
    at([0, 2.66, -0.36], turned([-8, 0, 0], block('red', [1.2, 0.8, 0.1]))),
    column('wood', 0.07, 2.1, [0.7, 2, -0.4]),
    at(
      [0.7, 4, -0.4],
      loft(
        ['bone', 'red'],
        [
          [-0.2, 2.1, 2.1],
          [0.02, 1.3, 1.3],
          [0.22, 0.06, 0.06],
        ],
        'six',
      ),
    ),
    at(
      [-0.86, 1.3, 0.4],
      turned(
        [0, 90, 0],
        tube(
          'amber',
          Array.from({ length: 9 }, (_, i) => {
            const angle = (i / 8) * Math.PI * 2;
            return [Math.cos(angle) * 0.34, Math.sin(angle) * 0.34, 0, 0.15] as const;
          }),
          5,
        ),
      ),
    ),
  ],
);

/** A pool between tiles; nobody may go in. */
export const pool: Thing = {
  ...thing(
    [5.2, 3.6],
    [
      ...[-1.65, 1.65].map((z) => box('white', [5.2, 0.26, 0.34], [0, 0, z])),
      ...[-2.45, 2.45].map((x) => box('white', [0.34, 0.26, 3], [x, 0, 0])),
      ...[-1.65, 1.65].flatMap((z) =>
        [-1.8, -0.6, 0.6, 1.8].map((x) => box('teal', [0.6, 0.02, 0.36], [x, 0.26, z])),
      ),
      ...[-0.3, 0.3].map((z) =>
        tube(
          'chrome',
          [
            [2.9, 0, z, 0.07],
            [2.9, 0.9, z, 0.07],
            [2.3, 0.9, z, 0.07],
            [2.2, 0.1, z, 0.07],
          ],
          5,
        ),
      ),
      at([-0.9, 0.26, 0.5], turned([0, 20, 0], block('red', [0.9, 0.1, 0.5], 0.04))),
      at([0.8, 0.22, -0.6], ball('green', 0.9, 0.08, 'six')),
      at([1.3, 0.22, -0.2], ball('olive', 0.6, 0.08, 'six')),
      at([0.8, 0.3, -0.6], ball('glowAmber', 0.22, 0.2, 'six')),
    ],
    { at: [0, 0, 0], color: '#57c6a0', radius: 3.2 },
  ),
  panes: [{ shape: [box('teal', [4.6, 0.04, 3], [0, 0.16, 0])], material: water(2.6, [0.7, 1, 0.7]) }],
};

/** A painted sky with a bench before it, a lamp, and a camera on three legs. */
export const photoCorner: Thing = thing(
  [4, 1.5],
  [
    ...[-1.7, 1.7].map((x) => box('woodDark', [0.14, 2.9, 0.14], [x, 0, -0.5])),
    box('wood', [3.6, 0.1, 0.12], [0, 2.8, -0.5]),
    box('blue', [3.2, 1.3, 0.05], [0, 1.4, -0.46]),
    box('amber', [3.2, 0.5, 0.05], [0, 0.94, -0.46]),
    box('oliveDark', [3.2, 0.6, 0.06], [0, 0.36, -0.46]),
    // the Ring as it hung there, whole
    at(
      [0.1, 1.2, -0.42],
      tube(
        'white',
        Array.from({ length: 9 }, (_, i) => {
          const angle = (i / 8) * Math.PI;
          return [Math.cos(angle) * 1.35, Math.sin(angle) * 1.2, 0, 0.1] as const;
        }),
        4,
      ),
    ),
    box('wood', [1.7, 0.08, 0.42], [0, 0.44, 0.2]),
    ...[-0.7, 0.7].map((x) => box('woodDark', [0.1, 0.44, 0.36], [x, 0, 0.2])),
    at([0.5, 0.68, 0.2], block('leather', [0.34, 0.4, 0.2], 0.05)),
  ],
  { at: [0, 0, 0.9], color: '#ffe0a8', radius: 2.4 },
);
export const oldCamera: Thing = thing(
  [0.9, 0.9],
  [
    ...[0, 120, 240].map((yaw) => turned([0, yaw, 0], beam('wood', [0, 0, 0.5], [0, 1.2, 0.06], 0.06))),
    at([0, 1.44, 0], block('leather', [0.42, 0.42, 0.36], 0.03)),
    at([0, 1.44, 0.3], turned([90, 0, 0], column('ink', 0.24, 0.2, [0, 0, 0], 0.3, 'round'))),
    at([0, 1.56, -0.3], turned([24, 0, 0], block('ink', [0.5, 0.5, 0.4], 0.08))),
    column('steelDark', 0.05, 0.5, [0.4, 1.4, 0]),
    at([0.4, 2, 0.05], turned([70, 0, 0], column('glowAmber', 0.46, 0.06, [0, 0, 0], 0.36, 'round'))),
  ],
  { at: [0.2, 0, 0.8], color: '#ffe0a8', radius: 2 },
);

/** Panes of a greenhouse; what is inside has found a way out. */
export const greenhouse: Thing = {
  ...thing(
    [4, 3.2],
    [
      ...[-1.9, 0, 1.9].flatMap((x) => [
        ...[-1.5, 1.5].map((z) => box('steelLight', [0.1, 1.8, 0.1], [x, 0, z])),
        beam('steelLight', [x, 1.8, -1.5], [x, 2.9, 0], 0.1),
        beam('steelLight', [x, 1.8, 1.5], [x, 2.9, 0], 0.1),
      ]),
      ...[-1.5, 1.5].map((z) => box('steelLight', [3.9, 0.1, 0.1], [0, 1.76, z])),
      box('steelLight', [3.9, 0.1, 0.12], [0, 2.86, 0]),
      box('brick', [3.9, 0.5, 3], [0, 0, 0]),
      box('mud', [3.6, 0.06, 2.7], [0, 0.5, 0]),
      at([-0.8, 1.3, 0.2], ball('green', 1.6, 1.7, 'six')),
      at([0.9, 1.1, -0.3], ball('bush', 1.5, 1.3, 'six')),
      at([0.3, 2.9, 0.3], ball('olive', 1.5, 1.1, 'six')),
      at([0.9, 3.4, 0.5], ball('violet', 0.6, 0.6, 'six')),
      at([-0.4, 1.8, 1.1], ball('glowAmber', 0.24, 0.3, 'six')),
      at([0.9, 1.6, 0.9], ball('glowAmber', 0.2, 0.26, 'six')),
    ],
    { at: [0, 0, 1.8], color: '#b9e07a', radius: 3 },
  ),
  panes: [
    {
      shape: [
        box('chrome', [3.8, 1.26, 0.04], [0, 0.52, 1.5]),
        box('chrome', [0.04, 1.26, 2.9], [1.92, 0.52, 0]),
        at([0, 2.34, 0.76], turned([36, 0, 0], box('chrome', [1.7, 0.04, 1.8], [-0.96, 0, 0]))),
      ],
      material: glass([0.8, 1.05, 0.8], 0.3),
    },
  ],
};

/** A heart of the station that still beats, with roots around it. */
export const ringCore: Thing = {
  ...thing(
    [4.6, 4],
    [
      loft(
        ['steelDark', 'steel', 'glowGreen', 'white', 'white', 'steelDark'],
        [
          [-0.2, 3, 3],
          [0.5, 2.9, 2.9],
          [0.9, 2.4, 2.4],
          [1.1, 2.4, 2.4],
          [2, 2.6, 2.6],
          [2.9, 2, 2],
          [3.3, 0.9, 0.9],
        ],
        'round',
      ),
      ...[0, 90, 180, 270].map((yaw) =>
        turned(
          [0, yaw + 20, 0],
          box('ink', [0.7, 0.7, 0.1], [0, 1.5, 1.24]),
          box('glowGreen', [0.5, 0.5, 0.06], [0, 1.6, 1.28]),
        ),
      ),
      ...[10, 66, 130, 190, 250, 312].map((yaw, i) =>
        turned(
          [0, yaw, 0],
          tube(
            i % 2 ? 'woodDark' : 'bush',
            [
              [0, 3.1 - (i % 3) * 0.5, 0.7, 0.2],
              [0.2, 2.2, 1.5, 0.3],
              [-0.1, 0.9, 1.7, 0.36],
              [0.1, 0.2, 2.4, 0.3],
              [0.3, -0.1, 3.3, 0.12],
            ],
            5,
          ),
        ),
      ),
      at([0.5, 3.4, 0.2], ball('green', 1.4, 0.8, 'six')),
      at([-0.5, 3.3, 0.3], ball('violet', 0.7, 0.6, 'six')),
    ],
    { at: [0, 0, 1.6], color: '#9fe04a', radius: 5 },
  ),
  fumes: [embers([0, 3.6, 0]), smoke([0, 3.6, 0], 1.2)],
};

/** A seat from the passenger deck, moss on its cushions. */
export const seatRow: Thing = thing(
  [2.2, 1],
  [-0.68, 0, 0.68].flatMap((x, i): Solid[] => [
    at([x, 0.46, 0], block('teal', [0.6, 0.2, 0.6], 0.05)),
    at(
      [x, 0.92, -0.3],
      turned(
        [-12, 0, 0],
        block('teal', [0.58, 0.86, 0.16], 0.05),
        at([0, 0.32, 0.06], block('bone', [0.4, 0.2, 0.08])),
      ),
    ),
    ...(i === 1 ? [at([x, 0.62, 0.06], ball('green', 0.5, 0.24, 'six'))] : []),
    box('iron', [0.1, 0.4, 0.5], [x, 0, 0]),
  ]),
);

/** A pipe that came down with the rest, and carries water now. */
export const brokenPipe: Thing = thing(
  [4.2, 1],
  [
    drum('steelLight', 0.9, 3.8, [0, 0.02, 0]),
    ...[-1.4, 0, 1.4].map((x) => drum('steelDark', 1, 0.16, [x, -0.03, 0])),
    at(
      [1.96, 0.47, 0],
      turned(
        [0, 90, 0],
        lying(
          'ink',
          [
            [-0.05, 0.7, 0.7],
            [0, 0.66, 0.66],
          ],
          'round',
        ),
      ),
    ),
    at([-0.7, 0.9, 0.1], ball('green', 1.1, 0.3, 'six')),
    at([0.8, 0.9, -0.1], ball('olive', 0.8, 0.26, 'six')),
  ],
);
