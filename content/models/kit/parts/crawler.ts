import { at, ball, block, group, loft, lying, on, pair, type Solid, tube, turned } from '../../../kit/solids';
import { type CrawlerBody, pairsOfLegs } from '../rigs/crawler';
import type { Colors } from './Wearer';

/** Something that a six-legged figure is made of. */
export type CrawlerPart = (body: CrawlerBody, colors: Colors) => Solid;

/** Overlapping plates from the head to the tail. */
export const shell: CrawlerPart = ({ length: l, width: w, height }, { main, second, glow }) => {
  const d = height * 0.62;
  const plate = (z: number, width: number, size: number): Solid =>
    at(
      [0, d * 0.2, z],
      turned(
        [-10, 0, 0],
        lying(main, [
          [-size * 0.6, width * 0.66, d * 0.5],
          [-size * 0.2, width, d * 0.84],
          [size * 0.4, width * 0.86, d * 0.6, d * 0.04],
        ]),
      ),
    );
  return on(
    'body',
    lying(second, [
      [-l * 0.52, w * 0.3, d * 0.4],
      [-l * 0.2, w * 0.76, d * 0.7],
      [l * 0.3, w * 0.8, d * 0.7],
      [l * 0.5, w * 0.4, d * 0.4],
    ]),
    plate(-l * 0.34, w * 0.74, l * 0.28),
    plate(-l * 0.08, w * 0.96, l * 0.3),
    plate(l * 0.2, w * 1.0, l * 0.32),
    pair(at([w * 0.2, d * 0.62, l * 0.02], turned([0, 0, -14], block(glow, [0.05, 0.03, l * 0.3])))),
  );
};

/** One round shell over everything, with something that has grown on it. */
export const carapace: CrawlerPart = ({ length: l, width: w, height }, { main, trim, glow }) =>
  on(
    'body',
    at(
      [0, 0, -l * 0.04],
      loft(
        [trim, main, main, main],
        [
          [-height * 0.1, w * 1.0, l * 0.9],
          [height * 0.14, w * 1.24, l * 1.16],
          [height * 0.3, w * 1.2, l * 1.1],
          [height * 0.72, w * 0.84, l * 0.76],
          [height * 0.92, w * 0.3, l * 0.3],
        ],
        'six',
      ),
      pair(at([w * 0.26, height * 0.74, 0], turned([0, 20, -24], ball(trim, w * 0.24, w * 0.3, 'six')))),
      at([0, height * 0.8, -l * 0.26], turned([-30, 0, 0], ball(glow, w * 0.16, w * 0.2, 'six'))),
    ),
  );

/** A flat head with a row of eyes. */
export const manyEyes: CrawlerPart = ({ width: w, height }, { main, second, glow }) => {
  const d = height * 0.5;
  return on(
    'skull',
    lying(
      [main, main, second],
      [
        [-w * 0.2, w * 0.7, d * 0.9],
        [w * 0.14, w * 0.62, d * 0.8],
        [w * 0.34, w * 0.4, d * 0.4, d * 0.16],
      ],
    ),
    pair(
      at([w * 0.12, d * 0.26, w * 0.26], ball(glow, w * 0.13, w * 0.13, 'six')),
      at([w * 0.26, d * 0.2, w * 0.16], ball(glow, w * 0.1, w * 0.1, 'six')),
      at(
        [w * 0.1, -d * 0.3, w * 0.34],
        turned(
          [96, 0, 10],
          tube(
            'bone',
            [
              [0, 0, 0, w * 0.1],
              [0, w * 0.2, 0, 0.006],
            ],
            4,
          ),
        ),
      ),
    ),
  );
};

/** Arms that end in open pincers. */
export const pincers: CrawlerPart = ({ width: w, length: l }, { main, second, trim }) =>
  pair(
    on(
      'arm_L',
      tube(second, [
        [0, 0, -0.06, w * 0.2],
        [w * 0.14, 0.02, l * 0.18, w * 0.24],
        [w * 0.3, 0, l * 0.36, w * 0.2],
      ]),
    ),
    on(
      'claw_L',
      lying(main, [
        [-w * 0.12, w * 0.24, w * 0.22],
        [w * 0.14, w * 0.5, w * 0.34],
        [w * 0.42, w * 0.4, w * 0.26],
      ]),
      at(
        [w * 0.14, 0, w * 0.34],
        turned(
          [90, -10, 0],
          tube(
            trim,
            [
              [0, 0, 0, w * 0.24],
              [0.02, w * 0.3, 0, w * 0.16],
              [-w * 0.12, w * 0.56, 0, 0.01],
            ],
            5,
          ),
        ),
      ),
      at(
        [-w * 0.14, 0, w * 0.34],
        turned(
          [90, 12, 0],
          tube(
            trim,
            [
              [0, 0, 0, w * 0.2],
              [-0.01, w * 0.26, 0, w * 0.13],
              [w * 0.1, w * 0.46, 0, 0.01],
            ],
            5,
          ),
        ),
      ),
    ),
  );

/** Six thin legs, each with a knee above the back. */
export const stilts: CrawlerPart = ({ leg, width: w }, { main, second }) => {
  const [upper, lower] = [leg.length * 0.45, leg.length * 0.55];
  return group(
    ...pairsOfLegs.map((_, i) =>
      pair(
        on(
          `thigh${i + 1}_L`,
          loft(
            main,
            [
              [-upper - 0.02, w * 0.13, w * 0.13],
              [-upper * 0.5, w * 0.17, w * 0.2],
              [0.03, w * 0.11, w * 0.13],
            ],
            'six',
          ),
        ),
        on(
          `shin${i + 1}_L`,
          loft(
            [second, second, main],
            [
              [-lower, 0.012, 0.012],
              [-lower * 0.5, w * 0.09, w * 0.1],
              [-lower * 0.1, w * 0.13, w * 0.14],
              [0.03, w * 0.1, w * 0.1],
            ],
            'six',
          ),
        ),
      ),
    ),
  );
};

/** A jointed tail with a sting that shines. */
export const sting: CrawlerPart = ({ width: w, length: l }, { main, second, glow }) => {
  const knot = (size: number, up: number, back: number): Solid =>
    tube(main, [
      [0, 0, 0, w * size],
      [0, up * 0.5, back * 0.5, w * size * 1.16],
      [0, up, back, w * size * 0.8],
    ]);
  return group(
    on('tail1', knot(0.36, l * 0.2, -l * 0.22)),
    on('tail2', knot(0.32, l * 0.27, l * 0.06)),
    on('tail3', knot(0.28, l * 0.16, l * 0.36)),
    on(
      'tail4',
      ball(second, w * 0.42, w * 0.38, 'six'),
      tube(
        glow,
        [
          [0, 0, w * 0.12, w * 0.26],
          [0, -w * 0.06, w * 0.36, w * 0.18],
          [0, -w * 0.34, w * 0.58, 0.008],
        ],
        5,
      ),
    ),
  );
};
