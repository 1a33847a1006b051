import type { Paint } from '../../../kit/paint';
import { at, block, loft, type Solid, tube, turned } from '../../../kit/solids';
import { beam, box, column, drum } from '../solids';
import { type Thing, thing } from '../Thing';

const wheel = (x: number, z: number, size = 0.9): Solid => drum('rubber', size, 0.34, [x, 0, z]);

/** An army lorry with a canvas cover. */
export const lorry: Thing = thing(
  [2.5, 6.2],
  [
    ...[-1, 1].flatMap((x) => [2, -1, -2.1].map((z) => wheel(x, z))),
    box('ink', [1.8, 0.3, 5.8], [0, 0.55, 0]),
    at([0, 1.35, 2.15], block('olive', [2.1, 1.1, 1.5], 0.14)),
    at(
      [0, 1.95, 1.7],
      loft(
        'oliveDark',
        [
          [-0.1, 2, 1.1],
          [0.5, 1.8, 0.8],
        ],
        'box',
      ),
    ),
    box('steelDark', [1.7, 0.36, 0.06], [0, 1.98, 2.2]),
    ...[-0.75, 0.75].map((x) => box('glowAmber', [0.26, 0.2, 0.06], [x, 1.1, 2.9])),
    box('oliveDark', [2.3, 0.5, 3.7], [0, 0.85, -1.05]),
    at(
      [0, 1.3, -1.05],
      loft(
        ['canvas', 'canvas', 'khaki'],
        [
          [0, 2.2, 3.6],
          [0.9, 2.2, 3.6],
          [1.3, 1.5, 3.4],
          [1.4, 0.6, 3.4],
        ],
        'box',
      ),
    ),
  ],
);

/** A burnt-out car. */
export const carWreck: Thing = thing(
  [2, 4],
  [
    ...[-0.8, 0.8].flatMap((x) => [1.2, -1.2].map((z) => drum('iron', 0.6, 0.2, [x, -0.08, z]))),
    at(
      [0, 0.55, 0],
      loft(
        'rust',
        [
          [-0.3, 1.7, 3.8],
          [0.1, 1.8, 3.9],
          [0.28, 1.66, 3.7],
        ],
        'box',
      ),
    ),
    at(
      [0, 0.83, -0.25],
      loft(
        ['ink', 'rustDark'],
        [
          [0, 1.56, 2.1],
          [0.42, 1.3, 1.4],
          [0.5, 1.2, 1.3],
        ],
        'box',
      ),
    ),
    at([0.1, 0.9, 1.3], turned([-16, 4, 3], box('rustDark', [1.3, 0.05, 1.1]))),
  ],
);

const rotor = (side: number): Solid =>
  at(
    [side * 3.1, 2.35, -0.1],
    turned(
      [0, 0, side * 4],
      tube(
        'steelDark',
        Array.from({ length: 13 }, (_, i) => {
          const angle = (i / 12) * Math.PI * 2;
          return [Math.cos(angle) * 1.5, 0, Math.sin(angle) * 1.5, 0.42] as const;
        }),
        4,
      ),
      ...[0, 60, 120].map((yaw) =>
        turned([0, yaw + side * 12, 0], box('steel', [2.8, 0.05, 0.22], [0, 0.02, 0])),
      ),
      column('amber', 0.5, 0.4, [0, -0.2, 0], 0.2, 'round'),
    ),
  );

/** A gunship on its skids: two ducted rotors, glass nose, open ramp. */
export function gunship(main: Paint, second: Paint, mark: Paint): Thing {
  return thing(
    [2.6, 7.6],
    [
      at(
        [0, 1.5, 0],
        turned(
          [90, 0, 0],
          loft(
            [second, main, main, main, main, second],
            [
              [-3.9, 0.5, 0.4, -0.7],
              [-2.6, 1.3, 1.2, -0.3],
              [-1.2, 2, 1.9],
              [1.6, 2, 1.9],
              [2.7, 1.7, 1.5, 0.1],
              [3.5, 1.1, 0.9, 0.3],
              [3.9, 0.5, 0.4, 0.4],
            ],
          ),
        ),
      ),
      at(
        [0, 1.95, 2.3],
        turned(
          [68, 0, 0],
          loft(
            'blue',
            [
              [-0.9, 1.1, 0.7],
              [0.4, 1.3, 0.7],
              [1.1, 0.6, 0.3],
            ],
            'cut',
          ),
        ),
      ),
      box(mark, [2.04, 0.5, 0.4], [0, 1.4, 0.9]),
      box(mark, [0.5, 0.03, 2.2], [0, 2.44, -0.2]),
      at([0, 2.5, -0.9], block(second, [1, 0.4, 1.6])),
      beam(main, [-2.2, 2.2, -0.1], [2.2, 2.2, -0.1], 0.34),
      rotor(1),
      rotor(-1),
      at([0, 2.1, -3.6], turned([-14, 0, 0], box(main, [0.16, 1.5, 0.9]))),
      box(second, [2.6, 0.1, 0.7], [0, 3.3, -4]),
      ...[-1.1, 1.1].flatMap((x) => [
        beam('steelDark', [x, 0.1, -2], [x, 0.1, 2.4], 0.12),
        beam('steelDark', [x, 0.1, 1.3], [x * 0.7, 0.9, 1.1], 0.1),
        beam('steelDark', [x, 0.1, -1.2], [x * 0.7, 0.9, -1], 0.1),
        drum('ink', 0.3, 0.4, [x * 1.15, 0.95, 1.6]),
      ]),
      box('glowRed', [0.12, 0.12, 0.12], [-4.5, 2.5, -0.1]),
      box('glowGreen', [0.12, 0.12, 0.12], [4.5, 2.5, -0.1]),
    ],
  );
}
