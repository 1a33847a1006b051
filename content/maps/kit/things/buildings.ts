import type { Paint } from '../../../kit/paint';
import { at, block, group, loft, type Point, type Solid, slab, tube, turned } from '../../../kit/solids';
import { arch, beam, box, column, drum, gable, prism } from '../solids';
import { type Thing, thing } from '../Thing';

const window = (width: number, place: Point, height = 0.42): Solid =>
  group(
    box('steelDark', [width + 0.14, height + 0.14, 0.08], [place[0], place[1] - 0.07, place[2]]),
    box('glowAmber', [width, height, 0.06], [place[0], place[1], place[2] + 0.03]),
  );

const door = (place: Point, width = 1, height = 1.9): Solid =>
  group(
    box('steelDark', [width + 0.24, height + 0.12, 0.16], place),
    box('rustDark', [width, height, 0.1], [place[0], 0, place[2] + 0.06]),
    box('glowAmber', [width * 0.5, 0.08, 0.1], [place[0], height + 0.2, place[2] + 0.08]),
  );

/** A half-round hall of corrugated iron. */
export function barracks(length = 7, paint: Paint = 'olive', dark: Paint = 'oliveDark'): Thing {
  const width = 4.6;
  const ribs = Math.round(length / 1.1);
  const rib = (i: number): Solid =>
    arch(dark, width + 0.16, 2.58, 0.16, [0, 0, (i / ribs - 0.5) * (length - 0.16)], 8);
  return thing(
    [width + 0.2, length + 0.2],
    [
      arch(paint, width, 2.5, length, [0, 0, 0], 8),
      ...Array.from({ length: ribs + 1 }, (_, i) => rib(i)),
      door([0, 0, length / 2]),
      window(0.6, [-1.25, 1, length / 2]),
      window(0.6, [1.25, 1, length / 2]),
      block('concreteDark', [width + 0.5, 0.2, length + 0.3]),
      column('steelDark', 0.24, 3.2, [1.1, 0, -length / 4]),
      column('iron', 0.4, 0.18, [1.1, 3.2, -length / 4], 0.1),
      at([-0.7, 2.42, length / 5], block('iron', [0.8, 0.34, 0.8])),
    ],
    { at: [0, 0, length / 2 + 0.9], color: '#ffb45e', radius: 2.6 },
  );
}

/** Concrete command post: sloping walls, a lit slit all around, a dish and masts on its roof. */
export const commandPost: Thing = thing(
  [8.2, 6.4],
  [
    loft(
      ['concreteDark', 'concrete'],
      [
        [0, 8.2, 6.4],
        [0.5, 8, 6.2],
        [2.2, 7.2, 5.4],
      ],
      'box',
    ),
    at(
      [0, 2.2, 0],
      loft(
        'steelDark',
        [
          [0, 7.5, 5.7],
          [0.22, 7.5, 5.7],
        ],
        'box',
      ),
    ),
    at(
      [0.9, 2.4, -0.5],
      loft(
        'concrete',
        [
          [0, 4.6, 3.6],
          [1.3, 4.1, 3.1],
        ],
        'box',
      ),
    ),
    at(
      [0.9, 3.05, -0.5],
      loft(
        'glowAmber',
        [
          [0, 4.42, 3.42],
          [0.26, 4.34, 3.34],
        ],
        'box',
      ),
    ),
    at(
      [0.9, 3.7, -0.5],
      loft(
        'steelDark',
        [
          [0, 4.5, 3.5],
          [0.2, 4.5, 3.5],
        ],
        'box',
      ),
    ),
    at([-2.2, 0, 2.92], turned([-13, 0, 0], door([0, 0, 0], 1.3, 1.8))),
    ...[0.2, 1.5, 2.8].map((x) => at([x, 1.2, 2.92], turned([-13, 0, 0], window(0.8, [0, 0, 0], 0.3)))),
    box('yellow', [2.4, 0.1, 0.3], [-2.2, 2.24, 2.96]),
    // dish
    column('steelDark', 0.34, 0.9, [1.9, 3.9, -0.9]),
    at(
      [1.9, 5.1, -0.9],
      turned(
        [48, 40, 0],
        loft(
          ['steelLight', 'chrome'],
          [
            [-0.3, 0.5, 0.5],
            [0, 1.7, 1.7],
            [0.22, 2.3, 2.3],
          ],
          'round',
        ),
        at(
          [0, 0.23, 0],
          loft(
            'steel',
            [
              [0, 2.05, 2.05],
              [0.01, 2.05, 2.05],
            ],
            'round',
          ),
        ),
        column('rust', 0.08, 0.9, [0, 0.2, 0]),
        at([0, 1.1, 0], block('red', [0.2, 0.2, 0.2])),
      ),
    ),
    column('iron', 0.08, 3.4, [-0.6, 3.9, -1.6], 0.04),
    column('iron', 0.06, 2.3, [-1, 3.9, -1.2], 0.03),
    at([-0.6, 7.3, -1.6], block('glowRed', [0.14, 0.14, 0.14])),
    at([-2.6, 2.4, -1.4], block('iron', [1.1, 0.6, 1])),
    at([-2.6, 2.4, 0.5], block('steel', [0.9, 0.45, 0.9])),
    drum('steelDark', 0.3, 2, [-1.8, 2.42, -0.4]),
  ],
  { at: [-2.2, 0, 4], color: '#ffb45e', radius: 3.4 },
  { at: [2, 0, 4], color: '#ffb45e', radius: 2.6 },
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

/** An army tent with open front and a lamp within. */
export function tent(paint: Paint = 'canvas', dark: Paint = 'cloth', cross = false): Thing {
  const [width, length, eaves, ridge] = [4.4, 5, 1.5, 2.7];
  const roof = (side: number): Solid =>
    slab(
      paint,
      side > 0
        ? [
            [0, ridge - 0.08],
            [width / 2 + 0.3, eaves - 0.3],
            [width / 2 + 0.3, eaves - 0.22],
            [0, ridge],
          ]
        : [
            [0, ridge],
            [-width / 2 - 0.3, eaves - 0.22],
            [-width / 2 - 0.3, eaves - 0.3],
            [0, ridge - 0.08],
          ],
      length,
      0,
    );
  const corners = [-1, 1].flatMap((x) => [-1, 1].map((z) => [x, z] as const));
  return thing(
    [width, length],
    [
      roof(1),
      roof(-1),
      box(dark, [0.06, eaves - 0.1, length - 0.2], [width / 2 - 0.1, 0, 0]),
      box(dark, [0.06, eaves - 0.1, length - 0.2], [0.1 - width / 2, 0, 0]),
      prism(
        dark,
        [
          [-width / 2 + 0.1, 0],
          [width / 2 - 0.1, 0],
          [width / 2 - 0.1, eaves - 0.15],
          [0, ridge - 0.12],
          [-width / 2 + 0.1, eaves - 0.15],
        ],
        0.06,
        [0, 0, -length / 2 + 0.4],
      ),
      ...corners.map(([x, z]) =>
        beam(
          'wood',
          [x * (width / 2 + 0.25), eaves - 0.3, (z * length) / 2],
          [x * (width / 2 + 0.9), 0, z * (length / 2 + 0.3)],
          0.05,
        ),
      ),
      box('woodDark', [0.1, ridge, 0.1], [0, 0, length / 2 - 0.2]),
      at([-1.1, 0.35, 0.3], block(cross ? 'white' : 'olive', [0.9, 0.3, 2])),
      at([1.1, 0.35, 0], block('steel', [0.9, 0.7, 1.2])),
      at([0, 2.1, 0.8], block('glowAmber', [0.24, 0.24, 0.24])),
      ...(cross
        ? [
            at([1.25, 2.0, 0.4], turned([0, 0, -29.6], box('red', [1, 0.02, 0.34], [0, 0, 0]))),
            at([1.25, 2.0, 0.4], turned([0, 0, -29.6], box('red', [0.34, 0.02, 1], [0, 0, 0]))),
            at([-1.25, 2.0, 0.4], turned([0, 0, 29.6], box('red', [1, 0.02, 0.34], [0, 0, 0]))),
            at([-1.25, 2.0, 0.4], turned([0, 0, 29.6], box('red', [0.34, 0.02, 1], [0, 0, 0]))),
          ]
        : [box(dark, [width * 0.5, 0.03, 0.5], [0, ridge - 0.1, 0.6])]),
    ],
    { at: [0, 0, 2.2], color: '#ffb45e', radius: 3 },
  );
}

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

/** A shed with a gable roof. */
export const shed: Thing = thing(
  [3, 3.6],
  [
    box('plaster', [2.8, 2, 3.4]),
    gable('rustDark', 3.4, 1, 3.9, [0, 1.95, 0]),
    box('rust', [0.16, 0.14, 3.95], [0, 2.88, 0]),
    door([0.3, 0, 1.72], 0.9, 1.6),
    column('iron', 0.2, 1.4, [-0.8, 2.2, -0.8]),
  ],
);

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
