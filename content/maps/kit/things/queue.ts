import type { Paint } from '../../../kit/paint';
import { at, block, loft, pair, type Solid, tube, turned } from '../../../kit/solids';
import { box, column } from '../solids';
import { type Thing, thing } from '../Thing';

// Those who wait. They came with what they could carry, and none of them has let go of it.

interface Passenger {
  readonly coat: Paint;
  readonly trousers: Paint;
  /** Of hair or hat. */
  readonly head: Paint;
  /** A brim makes the hat. */
  readonly isHat?: true;
  readonly height?: number;
  readonly carries: readonly Solid[];
}

const arm = (coat: Paint, lean: number): Solid =>
  at(
    [0.24, 1.4, 0],
    turned(
      [lean, 0, 8],
      loft(
        [coat, coat],
        [
          [-0.5, 0.1, 0.11],
          [-0.24, 0.12, 0.13],
          [0.02, 0.14, 0.16],
        ],
        'six',
      ),
      box('rot', [0.08, 0.16, 0.09], [0, -0.66, 0]),
    ),
  );

/** One of the dead in line: shoulders down, head forward. */
function passenger({ coat, trousers, head, isHat, height = 1, carries }: Passenger): Thing {
  const body = [
    pair(
      at(
        [0.1, 0, 0],
        loft(
          trousers,
          [
            [0.08, 0.12, 0.14],
            [0.46, 0.15, 0.16],
            [0.86, 0.19, 0.21],
          ],
          'six',
        ),
        box('ink', [0.12, 0.1, 0.28], [0.01, 0, 0.05]),
      ),
      arm(coat, -6),
    ),
    loft(coat, [
      [0.66, 0.42, 0.3],
      [0.96, 0.37, 0.25],
      [1.24, 0.44, 0.28, 0.02],
      [1.42, 0.4, 0.24, 0.01],
      [1.5, 0.18, 0.17, 0.02],
    ]),
    at(
      [0, 1.47, 0.04],
      turned(
        [26, 0, 0],
        loft('rot', [
          [-0.02, 0.12, 0.13],
          [0.06, 0.17, 0.2, 0.03],
          [0.16, 0.22, 0.25, 0.01],
          [0.27, 0.18, 0.21, -0.01],
        ]),
        loft(head, [
          [0.17, 0.25, 0.27, -0.01],
          [0.26, 0.23, 0.26, -0.02],
          [0.33, 0.12, 0.14, -0.03],
        ]),
        ...(isHat ? [column(head, 0.4, 0.03, [0, 0.18, 0], 0.36, 'round')] : []),
        box('ink', [0.17, 0.045, 0.04], [0, 0.11, 0.12]),
        box('glowGreen', [0.045, 0.035, 0.03], [0.045, 0.115, 0.135]),
      ),
    ),
  ];
  const size = height;
  return thing([0.6, 0.6], [{ kind: 'group', size: [size, size, size], solids: [...body, ...carries] }]);
}

const suitcase = (paint: Paint, side = 1): Solid =>
  at(
    [side * 0.36, 0.36, 0.02],
    turned(
      [0, 0, side * 3],
      block(paint, [0.16, 0.42, 0.56], 0.03),
      box('ink', [0.03, 0.07, 0.2], [0, 0.21, 0]),
      box('bone', [0.02, 0.14, 0.1], [side * 0.08, -0.02, 0.1]),
    ),
  );
const rucksack = (paint: Paint): Solid =>
  at(
    [0, 1.16, -0.24],
    block(paint, [0.36, 0.52, 0.24], 0.05),
    at([0, 0.3, 0], block('khaki', [0.44, 0.14, 0.16])),
  );
const umbrella: Solid = at(
  [-0.3, 0.78, 0.1],
  turned(
    [-4, 0, 3],
    column('ink', 0.035, 1.35),
    loft(
      ['red', 'redDark'],
      [
        [1.12, 1.06, 1.06],
        [1.26, 0.8, 0.8],
        [1.42, 0.06, 0.06],
      ],
      'six',
    ),
  ),
);
const cakeBox: Solid = at(
  [0, 1.02, 0.32],
  block('bone', [0.36, 0.2, 0.32], 0.01),
  box('red', [0.38, 0.21, 0.04], [0, -0.1, 0]),
  box('red', [0.04, 0.21, 0.34], [0, -0.1, 0]),
);
const trolley: readonly Solid[] = [
  at(
    [0.34, 0.46, -0.36],
    turned(
      [-16, 0, 0],
      block('teal', [0.42, 0.7, 0.26], 0.04),
      box('ink', [0.3, 0.4, 0.03], [0, 0.34, 0.08]),
    ),
  ),
  box('ink', [0.4, 0.1, 0.1], [0.34, 0, -0.3]),
];
/** A child's hand in his own, and the child. */
const child: Solid = at(
  [-0.44, 0, 0.04],
  loft(
    ['redDark', 'yellow', 'yellow', 'yellow'],
    [
      [0.02, 0.2, 0.16],
      [0.34, 0.24, 0.2],
      [0.5, 0.28, 0.22],
      [0.72, 0.26, 0.18],
      [0.8, 0.1, 0.1],
    ],
    'six',
  ),
  loft('rot', [
    [0.78, 0.12, 0.13],
    [0.88, 0.2, 0.22],
    [1.02, 0.12, 0.14],
  ]),
  loft('yellow', [
    [0.9, 0.24, 0.26, -0.02],
    [1.02, 0.18, 0.2, -0.02],
    [1.12, 0.04, 0.04, -0.02],
  ]),
  tube(
    'yellow',
    [
      [0.12, 0.7, 0, 0.07],
      [0.2, 0.78, 0, 0.06],
    ],
    4,
  ),
);

/** Eight who stand one behind the other. */
export const passengers: readonly Thing[] = [
  passenger({
    coat: 'cloth',
    trousers: 'steelDark',
    head: 'woodDark',
    isHat: true,
    carries: [suitcase('leather')],
  }),
  passenger({ coat: 'brick', trousers: 'ink', head: 'hairDark', height: 0.94, carries: [umbrella] }),
  passenger({ coat: 'steel', trousers: 'steelDark', head: 'hairDark', height: 1.05, carries: trolley }),
  passenger({ coat: 'olive', trousers: 'cloth', head: 'hairRed', carries: [rucksack('rustDark')] }),
  passenger({ coat: 'ink', trousers: 'ink', head: 'hairLight', height: 1.02, carries: [cakeBox] }),
  passenger({ coat: 'teal', trousers: 'leather', head: 'hairDark', height: 0.97, carries: [child] }),
  passenger({
    coat: 'khaki',
    trousers: 'oliveDark',
    head: 'khaki',
    isHat: true,
    height: 1.04,
    carries: [suitcase('redDark', -1), suitcase('leather')],
  }),
  passenger({
    coat: 'plaster',
    trousers: 'iron',
    head: 'hairDark',
    height: 0.92,
    carries: [suitcase('steelDark')],
  }),
];
