import { at, block, loft, lying, type Solid, slab, tube, turned } from '../../../kit/solids';
import { digit } from '../digits';
import { beam, box, column, drum, prism } from '../solids';
import { type Thing, thing } from '../Thing';

/** A belt between two posts; pieces of 2 join to a line. */
export const belt: Thing = thing(
  [2, 0.3],
  [
    column('steelDark', 0.36, 0.05, [-1, 0, 0], 0.3),
    column('chrome', 0.07, 0.92, [-1, 0.05, 0]),
    column('amber', 0.11, 0.07, [-1, 0.97, 0]),
    box('amber', [1.96, 0.09, 0.02], [0, 0.84, 0]),
  ],
);

/** A steel barrier as it stands before crowds. */
export const crowdBarrier: Thing = thing(
  [2, 0.5],
  [
    box('steelLight', [1.9, 0.06, 0.06], [0, 1.04, 0]),
    box('steelLight', [1.9, 0.06, 0.06], [0, 0.2, 0]),
    ...[-0.92, -0.61, -0.31, 0, 0.31, 0.61, 0.92].map((x) =>
      box('steelLight', [0.045, 0.84, 0.045], [x, 0.2, 0]),
    ),
    ...[-0.7, 0.7].map((x) => box('iron', [0.08, 0.05, 0.6], [x, 0, 0])),
    ...[-0.7, 0.7].map((x) => box('iron', [0.05, 0.2, 0.05], [x, 0, 0])),
    box('red', [0.9, 0.34, 0.03], [0, 0.5, 0.04]),
    box('bone', [0.9, 0.1, 0.035], [0, 0.62, 0.04]),
  ],
);

/** A gate of the terminal: doors that stay shut, its number, and a board on which all flights wait. */
export const boardingGate = (number: number): Thing =>
  thing(
    [6, 2],
    [
      box('concreteDark', [6, 4.3, 0.6], [0, 0, -0.7]),
      ...[-2.8, 2.8].map((x) => box('concrete', [0.5, 4.5, 1.3], [x, 0, -0.2])),
      prism(
        'steelDark',
        [
          [-3, 0],
          [3, 0],
          [3, 0.28],
          [-3, 0.4],
        ],
        2.6,
        [0, 4.3, 0.1],
      ),
      box('amber', [6, 0.1, 0.06], [0, 4.34, 1.42]),
      // doors
      box('steelDark', [2.5, 2.36, 0.16], [-0.9, 0, -0.36]),
      ...[-0.56, 0.56].flatMap((x) => [
        box('teal', [1, 2.2, 0.06], [x - 0.9, 0.1, -0.26]),
        box('steelLight', [0.05, 0.9, 0.08], [x * 0.2 - 0.9, 0.7, -0.2]),
      ]),
      beam('wood', [-2, 0.5, -0.16], [0.2, 1.9, -0.16], 0.14),
      // number
      box('steelDark', [1.9, 1.2, 0.3], [-0.9, 2.42, -0.2]),
      box('glowAmber', [1.7, 1, 0.06], [-0.9, 2.52, -0.03]),
      digit('ink', number, 0.66, [-0.9, 3.02, 0.02]),
      // board
      box('ink', [2, 1.7, 0.14], [1.45, 1.66, -0.34]),
      ...[0, 1, 2, 3].flatMap((i) => [
        box('glowAmber', [0.34, 0.1, 0.04], [0.8, 2.96 - i * 0.34, -0.26]),
        box(i === 1 ? 'glowRed' : 'amber', [0.94 - (i % 2) * 0.26, 0.1, 0.04], [1.6, 2.96 - i * 0.34, -0.26]),
      ]),
      box('bone', [1.2, 0.5, 0.04], [1.45, 0.9, -0.38]),
    ],
    { at: [-0.9, 0, 1.4], color: '#ffb45e', radius: 3.4 },
  );

/** Where passes are read: a desk and a lamp that never turns green. */
export const gateDesk: Thing = thing(
  [1.5, 0.9],
  [
    at([0, 0.52, 0], block('steel', [1.4, 1.04, 0.6], 0.05)),
    box('steelLight', [1.5, 0.08, 0.74], [0, 1.04, 0]),
    box('amber', [1.42, 0.16, 0.03], [0, 0.7, 0.31]),
    at([-0.35, 1.3, -0.05], turned([-14, 0, 0], block('ink', [0.5, 0.36, 0.07]))),
    column('steelDark', 0.07, 0.7, [0.5, 1.1, -0.1]),
    box('glowRed', [0.2, 0.16, 0.16], [0.5, 1.8, -0.1]),
    box('bone', [0.26, 0.04, 0.2], [0.12, 1.12, 0.12]),
  ],
  { at: [0.5, 0, 0.4], color: '#ff6a4a', radius: 1.5 },
);

const fuselage = 3.5;
const middle = 3;

/** An airliner that has waited for its last passenger so long that its tyres are flat. */
export const airliner: Thing = thing(
  [3.8, 24],
  [
    at(
      [0, middle, 0],
      lying(
        ['steelLight', 'white', 'white', 'white', 'white', 'white', 'white', 'steelLight'],
        [
          [-12.4, 0.5, 0.6, -1.3],
          [-9.6, 1.9, 2, -0.7],
          [-6, 3.1, 3.2, -0.15],
          [-3, fuselage, fuselage],
          [3, fuselage, fuselage],
          [8, fuselage, fuselage],
          [9.8, 3, 2.9, 0.2],
          [11.2, 1.9, 1.8, 0.45],
          [11.9, 0.7, 0.7, 0.6],
        ],
        'round',
      ),
    ),
    // livery, and what the weather has left of it
    ...[-1, 1].flatMap((side) => [
      box('amber', [0.05, 0.34, 13.4], [side * 1.74, middle - 0.42, 1.4]),
      box('rust', [0.05, 0.5, 2.2], [side * 1.7, middle - 0.95, -2.2]),
      box('steelDark', [0.06, 0.16, 11], [side * 1.75, middle - 0.7, 1.2]),
      ...Array.from({ length: 14 }, (_, i) =>
        box(
          i === 4 || i === 9 ? 'glowAmber' : 'ink',
          [0.06, 0.4, 0.32],
          [side * 1.7, middle + 0.2, -3.6 + i * 0.76],
        ),
      ),
      // cockpit
      at([side * 0.62, middle + 0.62, 10.1], turned([-38, side * 30, 0], block('ink', [0.9, 0.5, 0.1]))),
      // wings and engines
      at(
        [side * 1.2, middle - 1.1, 0.4],
        turned(
          [90, 0, 0],
          slab(
            'steelLight',
            side > 0
              ? [
                  [0, -2.4],
                  [6.4, -3.4],
                  [6.4, -2.2],
                  [0, 2],
                ]
              : [
                  [0, 2],
                  [-9, -2.6],
                  [-9, -3.8],
                  [0, -2.4],
                ],
            0.24,
            0.05,
          ),
        ),
      ),
      at(
        [side * 3.5, middle - 1.7, 1.4],
        lying(
          ['steelDark', 'steel', 'steel', 'amber'],
          [
            [-1.5, 0.7, 0.7],
            [-0.9, 1.1, 1.1],
            [0.5, 1.3, 1.3],
            [1, 1.24, 1.24],
            [1.1, 1.1, 1.1],
          ],
          'round',
        ),
        at(
          [0, 0, 1.1],
          lying(
            'ink',
            [
              [0, 0.96, 0.96],
              [0.03, 0.9, 0.9],
            ],
            'round',
          ),
        ),
      ),
      drum('rubber', 0.9, 0.5, [side * 1.2, 0, -1]),
      box('iron', [0.16, 1, 0.16], [side * 1.2, 0.5, -1]),
      at([side * 1.6, middle + 1, -10.4], turned([0, 0, side * 5], box('steelLight', [2.8, 0.12, 1.3]))),
    ]),
    // tail
    at(
      [0, middle + 1, -9.4],
      turned(
        [0, -90, 0],
        slab(
          'amber',
          [
            [-2.6, 0],
            [1.6, 0],
            [-1.2, 3.2],
            [-2.8, 3.2],
          ],
          0.22,
          0.04,
        ),
      ),
    ),
    drum('rubber', 0.7, 0.4, [0, 0, 8.4]),
    box('iron', [0.14, 0.9, 0.14], [0, 0.5, 8.4]),
    // the door is open, and it is dark inside
    box('steelDark', [0.08, 1.76, 1.16], [1.73, middle - 0.82, 7]),
    box('ink', [0.1, 1.6, 0.96], [1.75, middle - 0.76, 7]),
    box('glowAmber', [0.06, 0.08, 0.5], [1.8, middle + 0.9, 7]),
    at([1.8, middle + 0.05, 8.1], turned([0, -12, 0], block('white', [0.1, 1.66, 0.98], 0.02))),
  ],
  { at: [3, 0, 7], color: '#ffb45e', radius: 2.6 },
);

/** Height of the airliner's door, and steps that lead up to it. */
const doorSill = middle - 0.86;
const treads = 9;
/** Where one stands on a step, from the door: how far away, and how high. */
export const onStep = (step: number): readonly [away: number, lift: number] => [
  0.5 + step * 0.36,
  doorSill - (step * doorSill) / treads,
];

/** Steps on wheels, against what they lead up to. */
export const airstairs: Thing = thing(
  [1.9, 4.2],
  [
    box('steelLight', [1.5, 0.1, 0.9], [0, doorSill - 0.1, -1.6]),
    ...Array.from({ length: treads }, (_, i) => {
      const [away, lift] = onStep(i + 1);
      return box('steelLight', [1.5, 0.08, 0.38], [0, lift - 0.08, away - 2.1 + 0.2]);
    }),
    ...[-0.8, 0.8].flatMap((x) => [
      beam('yellow', [x, doorSill - 0.2, -1.3], [x, 0.1, 1.75], 0.16),
      beam('steelLight', [x, doorSill + 0.9, -1.3], [x, 1.1, 1.75], 0.06),
      beam('steelLight', [x, doorSill + 0.9, -2], [x, doorSill + 0.9, -1.3], 0.06),
      ...[0, 1, 2, 3].map((i) =>
        box('steelLight', [0.05, 1, 0.05], [x, doorSill - 0.1 - i * 0.62, -1.3 + i * 1.01]),
      ),
      drum('rubber', 0.5, 0.2, [x, 0, -1.2]),
      beam('iron', [x, 0.3, -1.4], [x, doorSill - 0.1, -1.4], 0.12),
    ]),
  ],
);

/** A small tractor with two carts of luggage that nobody claimed. */
export const baggageTrain: Thing = thing(
  [1.7, 7.4],
  [
    ...[2.6, 0, -2.4].flatMap((z) =>
      [-0.6, 0.6].flatMap((x) => [-0.6, 0.6].map((dz) => drum('rubber', 0.44, 0.18, [x, 0, z + dz]))),
    ),
    at([0, 0.6, 2.6], block('yellow', [1.3, 0.6, 1.9], 0.08)),
    at([0, 1.05, 2], block('ink', [0.9, 0.4, 0.5])),
    box('steelDark', [1.2, 0.06, 0.9], [0, 1.9, 2.1]),
    ...[-0.52, 0.52].map((x) => box('steelDark', [0.06, 1, 0.06], [x, 0.9, 1.75])),
    beam('iron', [0, 0.35, 1.7], [0, 0.35, -3.2], 0.08),
    ...[0, -2.4].flatMap((z, i): Solid[] => [
      box('steel', [1.5, 0.12, 2], [0, 0.42, z]),
      at([-0.36, 0.8, z + 0.5], turned([0, 8, 0], block('leather', [0.5, 0.5, 0.74], 0.04))),
      at([0.34, 0.74, z + 0.3], turned([0, -6, 0], block(i ? 'teal' : 'redDark', [0.56, 0.4, 0.9], 0.04))),
      at([-0.2, 0.76, z - 0.5], turned([0, 84, 0], block('oliveDark', [0.5, 0.44, 0.8], 0.04))),
      at(
        [0.1, 1.2, z],
        turned([0, 30 + i * 40, 4], block(i ? 'brick' : 'steelDark', [0.5, 0.34, 0.8], 0.04)),
      ),
    ]),
  ],
);

/** Luggage left standing. */
export const suitcases: Thing = thing(
  [1.2, 0.9],
  [
    at([-0.25, 0.34, 0], turned([0, 20, 0], block('leather', [0.62, 0.68, 0.24], 0.04))),
    at([0.32, 0.24, 0.1], turned([0, -30, 0], block('redDark', [0.6, 0.48, 0.2], 0.04))),
    at([0.1, 0.12, 0.4], turned([0, 70, 0], block('teal', [0.4, 0.24, 0.56], 0.04))),
    box('bone', [0.1, 0.14, 0.02], [-0.22, 0.4, 0.14]),
  ],
);

export const cone: Thing = thing(null, [
  box('ink', [0.42, 0.05, 0.42]),
  loft(
    ['amber', 'bone', 'amber'],
    [
      [0.05, 0.3, 0.3],
      [0.26, 0.2, 0.2],
      [0.4, 0.14, 0.14],
      [0.62, 0.05, 0.05],
    ],
    'six',
  ),
]);

/** A light at the edge of the way to the runway. */
export const taxiLight: Thing = thing(
  null,
  [column('steelDark', 0.26, 0.14, [0, 0, 0], 0.18), column('glowCyan', 0.17, 0.14, [0, 0.14, 0], 0.1)],
  { at: [0, 0, 0], color: '#3f9fe0', radius: 1.3 },
);

/** It still shows where the wind comes from. */
export const windsock: Thing = thing(
  [0.6, 0.6],
  [
    column('steelLight', 0.12, 4.2, [0, 0, 0], 0.08),
    at(
      [0, 4.05, 0.1],
      turned(
        [12, 0, 0],
        lying(
          ['red', 'bone', 'red', 'bone'],
          [
            [0, 0.6, 0.6],
            [0.5, 0.54, 0.54],
            [1, 0.46, 0.46, 0.05],
            [1.5, 0.38, 0.36, 0.14],
            [1.9, 0.3, 0.26, 0.26],
          ],
          'six',
        ),
      ),
    ),
  ],
);

/** A hose and its reel, long dry. */
export const fuelPit: Thing = thing(null, [
  column('steelDark', 1, 0.05, [0, 0, 0], 0.94, 'round'),
  box('yellow', [0.5, 0.02, 0.12], [0, 0.05, 0]),
  tube(
    'rubber',
    [
      [0.3, 0.06, 0, 0.1],
      [1, 0.06, 0.5, 0.1],
      [1.5, 0.06, 0, 0.1],
      [2.2, 0.06, 0.3, 0.1],
    ],
    5,
  ),
]);
