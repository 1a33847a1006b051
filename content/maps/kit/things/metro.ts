import { at, block, loft, type Solid, turned } from '../../../kit/solids';
import { beam, box, column, drum, prism } from '../solids';
import { type Thing, thing } from '../Thing';

const doors = [-4.6, 0, 4.6];

/** A carriage of the last train; its lights are on and its doors stand open on its left. */
export const carriage: Thing = thing(
  [2.9, 14],
  [
    box('ink', [2.2, 0.5, 13], [0, 0.1, 0]),
    at([0, 1.95, 0], block('steelLight', [2.7, 2.7, 13.8], 0.22)),
    box('teal', [2.74, 0.34, 13.82], [0, 0.95, 0]),
    at([0, 3.34, 0], block('steel', [2, 0.2, 13])),
    ...[-3, 3].map((z) => at([0, 3.5, z], block('steelDark', [1.3, 0.3, 2.2]))),
    ...doors.flatMap((z): Solid[] => [
      box('ink', [0.06, 2.1, 1.7], [1.35, 0.8, z]),
      box('glowAmber', [0.06, 1.8, 1.1], [1.37, 0.85, z]),
      box('steelDark', [0.08, 0.9, 0.06], [1.39, 0.85, z + 0.1]),
    ]),
    ...[-2.7, -1.9, 1.9, 2.7].map((z) => box('glowAmber', [0.05, 0.7, 0.6], [1.35, 1.75, z])),
    // driver's end
    box('ink', [2, 0.95, 0.06], [0, 1.75, 6.9]),
    box('glowRed', [0.9, 0.2, 0.06], [0, 2.85, 6.9]),
    ...[-0.9, 0.9].map((x) => box('glowAmber', [0.3, 0.18, 0.06], [x, 1.1, 6.9])),
  ],
  ...doors.map((z) => ({ at: [2.6, 0, z] as const, color: '#ffb45e', radius: 3 })),
);

/** Where the rails end. */
export const bufferStop: Thing = thing(
  [2.4, 1.6],
  [
    box('red', [2.3, 0.4, 0.3], [0, 0.9, 0.4]),
    ...[-0.8, 0.8].flatMap((x) => [
      beam('iron', [x, 0, -0.6], [x, 1.2, 0.3], 0.2),
      box('iron', [0.2, 1, 0.2], [x, 0, 0.3]),
      drum('steelDark', 0.34, 0.2, [x, 0.92, 0.66]),
    ]),
    box('bone', [0.4, 0.4, 0.02], [0, 0.9, 0.56]),
  ],
);

/** The lift of the hotel above. It only goes up. */
export const lift: Thing = thing(
  [3.4, 3.4],
  [
    box('concreteDark', [3.4, 0.16, 3.4]),
    ...[-1.45, 1.45].flatMap((x) => [-1.45, 1.45].map((z) => box('steelDark', [0.2, 9, 0.2], [x, 0.1, z]))),
    ...[3.4, 5.2, 7, 8.9].flatMap((y) => [
      box('steelDark', [3, 0.16, 0.16], [0, y, 1.45]),
      box('steelDark', [0.16, 0.16, 3], [1.45, y, 0]),
      box('steelDark', [3, 0.16, 0.16], [0, y, -1.45]),
      box('steelDark', [0.16, 0.16, 3], [-1.45, y, 0]),
    ]),
    ...[3.5, 5.3, 7.1].flatMap((y) => [
      beam('steel', [-1.4, y, 1.45], [1.4, y + 1.7, 1.45], 0.07),
      beam('steel', [1.45, y, 1.4], [1.45, y + 1.7, -1.4], 0.07),
    ]),
    at([0, 1.6, -0.1], block('redDark', [2.5, 2.9, 2.5], 0.08)),
    box('glowAmber', [1.5, 2.2, 0.06], [0, 0.2, 1.16]),
    box('yellow', [0.5, 2.3, 0.08], [-0.72, 0.2, 1.2]),
    box('yellow', [0.24, 2.3, 0.08], [0.82, 0.2, 1.2]),
    box('glowAmber', [0.06, 0.7, 1.4], [1.26, 1.6, -0.1]),
    beam('ink', [0, 3, 0], [0, 9, 0], 0.08),
    // the way it goes
    box('ink', [1.3, 1.2, 0.12], [0, 3.6, 1.56]),
    prism(
      'glowRed',
      [
        [-0.42, 0],
        [0.42, 0],
        [0, 0.66],
      ],
      0.04,
      [0, 3.9, 1.64],
    ),
  ],
  { at: [0, 0, 2.8], color: '#ffb45e', radius: 4.4 },
  { at: [0, 0, 1.6], color: '#ff6a4a', radius: 2.4 },
);

/** A tube of cold light over the platform's edge. */
export const tubeLamp: Thing = thing(
  [0.5, 0.5],
  [
    column('steelDark', 0.14, 3.2, [0, 0, 0], 0.12),
    box('steelDark', [0.16, 0.1, 2.4], [0, 3.2, 0.7]),
    box('glowCyan', [0.12, 0.06, 2.2], [0, 3.15, 0.7]),
  ],
  { at: [0, 0, 1.4], color: '#9fdce4', radius: 4.6, beam: 3 },
);

/** A pillar with tiles around its foot; what it carried is gone. */
export const platformPillar: Thing = thing(
  [1, 1],
  [
    loft(
      ['teal', 'white', 'white', 'concrete'],
      [
        [0, 0.95, 0.95],
        [0.9, 0.95, 0.95],
        [1, 0.9, 0.9],
        [2.6, 0.9, 0.9],
        [4.4, 0.86, 0.8, 0.06, 0.05],
      ],
      'box',
    ),
    beam('rust', [0.2, 4.3, 0.2], [0.34, 5, 0.1], 0.05),
    beam('rust', [-0.2, 4.3, 0], [-0.3, 4.8, 0.2], 0.05),
  ],
);

/** Suitcases of who has gone on waiting. */
export const luggage: Thing = thing(
  [1.2, 0.7],
  [
    at([-0.32, 0.34, 0], turned([0, 8, 0], block('leather', [0.5, 0.66, 0.24], 0.05))),
    box('ink', [0.2, 0.06, 0.05], [-0.32, 0.68, 0]),
    at([0.3, 0.25, 0.05], turned([0, -12, 0], block('redDark', [0.56, 0.48, 0.2], 0.05))),
    box('ink', [0.18, 0.05, 0.05], [0.3, 0.5, 0.05]),
  ],
);

/** Two seats back to back, and a clock that stands. */
export const platformBench: Thing = thing(
  [2.4, 1],
  [
    box('wood', [2.2, 0.08, 0.8], [0, 0.42, 0]),
    box('wood', [2.2, 0.4, 0.07], [0, 0.55, 0]),
    ...[-0.9, 0.9].map((x) => box('iron', [0.08, 0.42, 0.7], [x, 0, 0])),
  ],
);

/** A length of 6 of the tunnel's wall. */
export const tunnelWall = (poster: 'amber' | 'redDark' | 'teal'): Thing =>
  thing(
    [6, 0.6],
    [
      box('concreteDark', [6, 4.4, 0.5], [0, 0, -0.1]),
      box('white', [6, 1.5, 0.1], [0, 1.6, 0.18]),
      box('teal', [6, 0.24, 0.12], [0, 1.4, 0.18]),
      box('teal', [6, 0.24, 0.12], [0, 3.1, 0.18]),
      at([1.2, 2.35, 0.26], turned([0, 0, 3], box(poster, [1.5, 1.1, 0.03], [0, -0.5, 0]))),
      box('iron', [0.4, 4.7, 0.3], [-2.9, 0, 0.2]),
      drum('rust', 0.3, 6, [0, 3.7, 0.3]),
    ],
  );
