import {
  at,
  ball,
  block,
  lying,
  on,
  type Point,
  pair,
  type Solid,
  sheet,
  slab,
  tube,
  turned,
} from '../../../kit/solids';
import type { Colors } from './Wearer';

/** Blades around a hub. */
const rotor = (radius: number, blades: number, paint: Colors['main'], hub: Colors['main']): Solid[] => [
  at([0, 0.01, 0], block(hub, [0.09, 0.07, 0.09], 0)),
  ...Array.from({ length: blades }, (_, i) =>
    turned(
      [0, (i * 360) / blades, 0],
      at([0, 0.03, radius * 0.52], turned([0, 0, 12], block(paint, [0.09, 0.014, radius * 0.96], 0))),
    ),
  ),
];

/** Four open rotors around a small body with a hooked bill, and under it a lance as long as itself. */
export const shrikeDrone = ({ main, second, trim, glow }: Colors, fans: readonly Point[]): Solid[] => [
  on(
    'body',
    lying(
      [second, main, main, main],
      [
        [-0.44, 0.1, 0.08, -0.04],
        [-0.2, 0.28, 0.24, 0],
        [0.12, 0.36, 0.32, 0],
        [0.34, 0.3, 0.27, -0.01],
        [0.46, 0.18, 0.18, 0],
      ],
    ),
    // bill
    at(
      [0, -0.01, 0.5],
      lying(
        trim,
        [
          [-0.08, 0.15, 0.14, 0],
          [0.08, 0.09, 0.1, 0.02],
          [0.16, 0.03, 0.08, 0.08],
        ],
        'keel',
      ),
    ),
    // mask with the eyes
    at([0, 0.03, 0.3], block('ink', [0.35, 0.1, 0.2], 0.012)),
    pair(
      at([0.165, 0.03, 0.35], block(glow, [0.03, 0.05, 0.09], 0)),
      // arms to the rotors
      ...fans.map(([x, y, z]) =>
        tube(
          second,
          [
            [0.1, 0.04, z * 0.3, 0.09],
            [x, y - 0.06, z, 0.06],
          ],
          5,
        ),
      ),
      ...fans.map(([x, y, z]) => at([x, y - 0.06, z], block(trim, [0.12, 0.11, 0.12], 0.02))),
    ),
    // tail
    at(
      [0, 0.03, -0.68],
      turned(
        [-8, 0, 0],
        lying(
          [trim, second, main],
          [
            [-0.34, 0.22, 0.03, 0],
            [-0.22, 0.2, 0.035, 0],
            [0.2, 0.1, 0.04, 0],
            [0.3, 0.08, 0.05, 0],
          ],
          'square',
        ),
      ),
    ),
    at([0, -0.2, 0], block(second, [0.14, 0.14, 0.46], 0.03)),
  ),
  on(
    'barrel',
    tube(
      'steelLight',
      [
        [0, 0, -0.5, 0.08],
        [0, 0, 0.5, 0.07],
        [0, 0, 0.52, 0.1],
        [0, 0, 0.6, 0.09],
        [0, 0, 1.06, 0.012],
      ],
      6,
    ),
    ...[-0.36, -0.24, 0.34].map((z) => at([0, 0, z], block(trim, [0.12, 0.12, 0.05], 0))),
  ),
  ...fans.map((_, i) =>
    pair(on(`fan${i}_L`, turned([0, 35 + i * 70, 0], ...rotor(0.34, 2, 'steelLight', second)))),
  ),
];

/** One large fan between bent wings; a neck that ends in a long bill, and legs laid back. */
export function heronDrone({ main, second, trim, glow }: Colors): Solid[] {
  const ring = (radius: number, y: number): Point[] =>
    Array.from({ length: 11 }, (_, i) => {
      const angle = (i * Math.PI) / 5;
      return [Math.sin(angle) * radius, y, Math.cos(angle) * radius];
    });
  return [
    on(
      'body',
      at(
        [0, 0.02, -0.12],
        sheet(second, [ring(0.36, -0.1), ring(0.39, 0.02), ring(0.35, 0.1)], 0.05),
        ...[0, 90].map((turn) =>
          turned([0, turn, 0], at([0, -0.08, 0], block(second, [0.7, 0.03, 0.05], 0))),
        ),
      ),
      // breast and back
      at(
        [0, -0.02, 0.34],
        lying(
          [trim, main, main],
          [
            [-0.16, 0.34, 0.2, 0],
            [0, 0.36, 0.28, 0],
            [0.16, 0.26, 0.26, 0],
            [0.28, 0.14, 0.16, 0.02],
          ],
        ),
      ),
      at(
        [0, 0.02, -0.58],
        lying(
          [trim, main],
          [
            [-0.3, 0.3, 0.04, 0],
            [-0.16, 0.26, 0.08, 0],
            [0.14, 0.3, 0.16, 0],
          ],
        ),
      ),
      pair(
        sheet(
          main,
          [
            [
              [0.32, 0.0, -0.42],
              [0.66, 0.17, -0.42],
              [1.02, 0.02, -0.62],
            ],
            [
              [0.32, 0.06, -0.1],
              [0.66, 0.23, -0.12],
              [1.0, 0.06, -0.4],
            ],
            [
              [0.32, 0.02, 0.2],
              [0.64, 0.18, 0.12],
              [0.92, 0.04, -0.16],
            ],
          ],
          0.045,
        ),
        at([0.66, 0.2, 0.12], turned([0, 0, 0], block(glow, [0.12, 0.03, 0.03], 0))),
        at(
          [0.98, 0.04, -0.44],
          turned(
            [90, 0, 0],
            turned(
              [0, 28, 14],
              slab(
                trim,
                [
                  [-0.06, -0.26],
                  [0.2, -0.42],
                  [0.08, 0.24],
                  [-0.06, 0.28],
                ],
                0.03,
              ),
            ),
          ),
        ),
        // legs
        tube(
          trim,
          [
            [0.1, -0.1, -0.3, 0.05],
            [0.11, -0.2, -0.66, 0.035],
            [0.12, -0.18, -1.06, 0.03],
          ],
          4,
        ),
        at([0.12, -0.18, -1.1], block(second, [0.1, 0.03, 0.14], 0)),
      ),
    ),
    on(
      'barrel',
      // neck, head, bill
      tube(
        'steelLight',
        [
          [0, 0.02, -0.04, 0.15],
          [0, -0.16, 0.1, 0.13],
          [0, -0.2, 0.26, 0.11],
          [0, -0.06, 0.4, 0.11],
        ],
        6,
      ),
      at(
        [0, -0.01, 0.5],
        lying(
          [main, main, trim],
          [
            [-0.14, 0.1, 0.1, -0.03],
            [0, 0.18, 0.17, 0],
            [0.1, 0.16, 0.14, 0],
            [0.16, 0.1, 0.09, 0.01],
          ],
        ),
        tube(
          'chrome',
          [
            [0, -0.01, 0.14, 0.08],
            [0, -0.01, 0.5, 0.055],
            [0, -0.01, 0.51, 0.08],
            [0, -0.01, 0.58, 0.075],
          ],
          6,
        ),
        pair(at([0.085, 0.02, 0.06], ball(glow, 0.05, 0.06, 'six'))),
        // plume
        tube(
          trim,
          [
            [0, 0.07, -0.08, 0.025],
            [0, 0.13, -0.26, 0.02],
            [0, 0.08, -0.46, 0.008],
          ],
          4,
        ),
      ),
    ),
    on('fan0', ...rotor(0.33, 5, 'steelLight', main)),
  ];
}
