import { at, ball, loft, type Solid, tube, turned } from '../../../kit/solids';
import { type Thing, thing } from '../Thing';

const stone = (width: number, height: number, dark = false): Solid =>
  loft(
    [dark ? 'rockDark' : 'rock', dark ? 'rockDark' : 'rock', 'rock'],
    [
      [-0.2, width, width * 0.8],
      [height * 0.45, width * 1.04, width * 0.78, width * 0.04],
      [height * 0.85, width * 0.62, width * 0.5, width * -0.03, width * 0.06],
      [height, width * 0.28, width * 0.24, 0, width * 0.1],
    ],
    'keel',
  );

export const rocks: Thing = thing(
  [2.2, 1.8],
  [
    stone(1.6, 1.3),
    at([0.9, 0, 0.5], turned([0, 70, 0], stone(0.8, 0.6, true))),
    at([-0.8, 0, 0.6], turned([0, 160, 8], stone(0.6, 0.4))),
  ],
);
export const boulder: Thing = thing(
  [3, 2.6],
  [stone(2.8, 2.6), at([1.2, 0, 1], turned([0, 40, 0], stone(1.1, 0.8, true)))],
);
export const pebbles: Thing = thing(null, [
  stone(0.3, 0.18),
  at([0.4, 0, 0.1], turned([0, 50, 0], stone(0.2, 0.12, true))),
  at([-0.2, 0, 0.35], turned([0, 110, 0], stone(0.16, 0.1))),
]);

export const deadTree: Thing = thing(
  [0.7, 0.7],
  [
    tube(
      'woodDark',
      [
        [0, 0, 0, 0.42],
        [0.05, 0.9, 0.05, 0.3],
        [-0.1, 2, 0, 0.22],
        [0.1, 3.1, -0.1, 0.12],
        [0.3, 3.9, -0.1, 0.04],
      ],
      5,
    ),
    tube(
      'woodDark',
      [
        [-0.05, 1.5, 0, 0.16],
        [-0.7, 2.2, 0.2, 0.1],
        [-1.1, 3, 0.2, 0.03],
      ],
      4,
    ),
    tube(
      'woodDark',
      [
        [-0.05, 2, 0, 0.14],
        [0.6, 2.6, 0.4, 0.09],
        [1.2, 2.9, 0.5, 0.03],
      ],
      4,
    ),
    tube(
      'woodDark',
      [
        [0.05, 2.6, 0, 0.1],
        [-0.3, 3.2, -0.5, 0.06],
        [-0.4, 3.8, -0.8, 0.02],
      ],
      4,
    ),
  ],
);

export const bush: Thing = thing(null, [
  at([0, 0.22, 0], ball('bush', 0.8, 0.6, 'six')),
  at([0.4, 0.14, 0.2], ball('grass', 0.5, 0.36, 'six')),
  at([-0.3, 0.12, 0.3], ball('oliveDark', 0.46, 0.34, 'six')),
]);

const blade = (yaw: number, lean: number, height: number): Solid =>
  turned(
    [lean, yaw, 0],
    loft(
      'grass',
      [
        [0, 0.09, 0.03],
        [height, 0.01, 0.01],
      ],
      'blade',
    ),
  );
export const tuft: Thing = thing(
  null,
  [0, 55, 115, 170, 235, 300].map((yaw, i) => blade(yaw, 16 + (i % 3) * 9, 0.34 + (i % 2) * 0.14)),
);
