import { at, block, group, loft, lying, on, pair, type Solid, tube, turned } from '../../../kit/solids';
import type { BeastBody } from '../rigs/beast';
import type { Colors } from './Wearer';

/** Something that a four-legged figure is made of. */
export type BeastPart = (body: BeastBody, colors: Colors) => Solid;

/** Deep chest, thin waist, strong hips. */
export const lean: BeastPart = ({ length, height, build }, { main, second }) => {
  const w = 0.34 * build;
  const d = height * 0.5;
  return group(
    on(
      'chest',
      lying(
        [second, main, main, main],
        [
          [-length * 0.52, w * 0.8, d * 0.72, d * 0.04],
          [-length * 0.3, w, d * 0.95, d * 0.1],
          [-length * 0.02, w * 1.16, d * 1.06, d * 0.08],
          [length * 0.16, w * 0.98, d * 0.84, -d * 0.02],
          [length * 0.28, w * 0.6, d * 0.5, -d * 0.1],
        ],
      ),
    ),
    on(
      'spine',
      lying(second, [
        [-length * 0.36, w * 0.68, d * 0.56, -d * 0.04],
        [0, w * 0.72, d * 0.6, -d * 0.02],
        [length * 0.2, w * 0.8, d * 0.7, d * 0.02],
      ]),
    ),
    on(
      'hips',
      lying(main, [
        [-length * 0.24, w * 0.44, d * 0.36, -d * 0.06],
        [-length * 0.12, w * 0.82, d * 0.66, 0],
        [length * 0.12, w * 0.92, d * 0.76, 0],
        [length * 0.28, w * 0.66, d * 0.52, -d * 0.04],
      ]),
    ),
  );
};

export const beastLegs: BeastPart = ({ fore, hind, build, height }, { main, second }) => {
  const t = build * height * 0.22;
  const half = fore.length / 2;
  const rear = hind.length / 2;
  const paw = (ankle: number, back: number, sole: number): Solid[] => [
    loft(
      [second, main],
      [
        [-ankle, t * 0.86, t * 1.5, sole],
        [-ankle + t * 0.34, t * 0.78, t * 1.2, sole * 0.8],
        [-ankle + t * 0.5, t * 0.56, t * 0.62, sole * 0.5 + back * 0.4],
        [t * 0.2, t * 0.56, t * 0.62, back],
      ],
    ),
    pair(at([t * 0.2, -ankle + t * 0.14, sole + t * 0.74], block('bone', [t * 0.18, t * 0.2, t * 0.4]))),
  ];
  return pair(
    on(
      'upperarm_L',
      loft(main, [
        [-half - 0.02, t * 0.62, t * 0.74],
        [-half * 0.4, t * 0.98, t * 1.4],
        [t * 0.5, t * 0.9, t * 1.7],
        [t * 0.9, t * 0.4, t * 0.9],
      ]),
    ),
    on(
      'forearm_L',
      loft(main, [
        [-half, t * 0.5, t * 0.54],
        [-half * 0.4, t * 0.62, t * 0.72],
        [0.02, t * 0.6, t * 0.74],
      ]),
    ),
    on('foot1_L', ...paw(fore.ankle, 0, t * 0.3)),
    on(
      'thigh_L',
      loft(main, [
        [-rear - 0.02, t * 0.66, t * 0.84],
        [-rear * 0.5, t * 1.02, t * 1.6],
        [t * 0.3, t * 1.0, t * 1.9],
        [t * 0.8, t * 0.5, t * 1.1],
      ]),
    ),
    on(
      'shin_L',
      loft(main, [
        [-rear - 0.01, t * 0.44, t * 0.5],
        [-rear * 0.4, t * 0.6, t * 0.8],
        [0.02, t * 0.62, t * 0.84],
      ]),
    ),
    on('foot2_L', ...paw(hind.ankle, 0, t * 0.5)),
  );
};

/** A heavy head with an open jaw and eyes that glow. */
export const fangs: BeastPart = ({ head: h, build }, { main, second, skin, glow }) =>
  group(
    on(
      'neck',
      turned(
        [-38, 0, 0],
        lying(main, [
          [-h * 0.5, 0.34 * build, h * 0.96],
          [h * 0.2, 0.28 * build, h * 0.8],
          [h * 0.62, 0.22 * build, h * 0.62],
        ]),
      ),
    ),
    on(
      'skull',
      lying(
        [main, main, main, skin],
        [
          [-h * 0.34, h * 0.5, h * 0.48, -h * 0.04],
          [-h * 0.06, h * 0.72, h * 0.62, -h * 0.06],
          [h * 0.26, h * 0.6, h * 0.46, h * 0.0],
          [h * 0.78, h * 0.36, h * 0.3, h * 0.04],
          [h * 0.92, h * 0.26, h * 0.18, h * 0.05],
        ],
      ),
      pair(
        at([h * 0.25, h * 0.13, h * 0.26], turned([0, 24, -14], block(glow, [h * 0.14, h * 0.13, h * 0.2]))),
        at(
          [h * 0.24, h * 0.32, -h * 0.16],
          turned(
            [-34, 16, -14],
            tube(
              second,
              [
                [0, 0, 0, h * 0.24],
                [0, h * 0.5, 0, h * 0.03],
              ],
              4,
            ),
          ),
        ),
        at(
          [h * 0.13, -h * 0.17, h * 0.68],
          turned(
            [180, 0, 0],
            tube(
              'bone',
              [
                [0, 0, 0, h * 0.1],
                [0, h * 0.2, 0, 0.004],
              ],
              4,
            ),
          ),
        ),
      ),
    ),
    on(
      'jaw',
      lying(
        [second, skin],
        [
          [-h * 0.22, h * 0.44, h * 0.16, h * 0.02],
          [h * 0.3, h * 0.32, h * 0.16, h * 0.04],
          [h * 0.68, h * 0.2, h * 0.1, h * 0.03],
        ],
      ),
      at([0, h * 0.06, h * 0.2], block(glow, [h * 0.24, h * 0.04, h * 0.5])),
      pair(
        at(
          [h * 0.1, h * 0.04, h * 0.58],
          tube(
            'bone',
            [
              [0, 0, 0, h * 0.09],
              [0, h * 0.18, 0, 0.004],
            ],
            4,
          ),
        ),
      ),
    ),
  );

/** Bone spikes along the back, and a tail. */
export const spikes: BeastPart = ({ length, height, head: h, build }, { main, glow }) => {
  const spike = (z: number, y: number, size: number): Solid =>
    at(
      [0, y, z],
      turned(
        [-30, 0, 0],
        tube(
          'bone',
          [
            [0, -0.04, 0, size * 0.5],
            [0, size, 0, 0.004],
          ],
          4,
        ),
      ),
    );
  const top = height * 0.24;
  const crack = (z: number, y: number, long: number): Solid => at([0, y, z], block(glow, [0.05, 0.03, long]));
  return group(
    on('chest', spike(length * 0.06, top, 0.24 * build), spike(-length * 0.22, top, 0.28 * build)),
    on('spine', crack(0, top * 0.84, length * 0.4), spike(-length * 0.06, top * 0.7, 0.22 * build)),
    on('hips', spike(length * 0.08, top * 0.8, 0.18 * build)),
    on(
      'tail1',
      tube(
        main,
        [
          [0, 0, 0.1, h * 0.3],
          [0, 0.02, -h * 0.92, h * 0.2],
        ],
        5,
      ),
    ),
    on(
      'tail2',
      tube(
        main,
        [
          [0, 0, 0.02, h * 0.2],
          [0, -0.02, -h * 0.7, h * 0.12],
          [0, 0, -h, 0.01],
        ],
        5,
      ),
    ),
  );
};
