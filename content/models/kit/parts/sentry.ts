import { at, ball, block, loft, lying, on, pair, type Solid, tube, turned } from '../../../kit/solids';
import type { Colors } from './Wearer';

/** An old guard machine: one large eye behind cracked plates, a gun on each side, torn cables below. */
export const sentry = ({ main, second, trim, glow }: Colors, size: number): Solid[] => [
  on(
    'body',
    ball(second, size * 0.86, size * 0.8, 'round'),
    // two halves of armour that no longer close
    at(
      [0, size * 0.16, -size * 0.04],
      turned(
        [-6, 0, 5],
        loft(
          [main, main, trim, main],
          [
            [-size * 0.06, size * 1.06, size * 1.0],
            [size * 0.08, size * 1.02, size * 0.96],
            [size * 0.14, size * 0.96, size * 0.9],
            [size * 0.18, size * 0.92, size * 0.86],
            [size * 0.36, size * 0.44, size * 0.42],
          ],
          'round',
        ),
      ),
    ),
    at(
      [0, -size * 0.2, 0],
      turned(
        [8, 0, -3],
        loft(
          main,
          [
            [-size * 0.24, size * 0.44, size * 0.42],
            [-size * 0.1, size * 0.86, size * 0.8],
            [size * 0.04, size * 0.96, size * 0.9],
          ],
          'round',
        ),
      ),
    ),
    at(
      [0, 0, size * 0.4],
      lying(
        [trim, glow],
        [
          [-size * 0.1, size * 0.52, size * 0.52],
          [size * 0.06, size * 0.46, size * 0.46],
          [size * 0.11, size * 0.26, size * 0.26],
        ],
        'round',
      ),
    ),
    tube(
      second,
      [
        [size * 0.16, size * 0.4, -size * 0.14, 0.05],
        [size * 0.22, size * 0.96, -size * 0.24, 0.016],
      ],
      4,
    ),
    tube(
      'rubber',
      [
        [-size * 0.1, -size * 0.36, -size * 0.1, 0.06],
        [-size * 0.16, -size * 0.66, -size * 0.2, 0.045],
        [-size * 0.08, -size * 0.9, -size * 0.16, 0.02],
      ],
      5,
    ),
    tube(
      'rubber',
      [
        [size * 0.12, -size * 0.34, -size * 0.06, 0.05],
        [size * 0.1, -size * 0.7, -size * 0.12, 0.02],
      ],
      5,
    ),
  ),
  pair(
    on(
      'pod_L',
      at([size * 0.1, 0, 0], block(second, [size * 0.34, size * 0.12, size * 0.14])),
      at(
        [size * 0.26, -size * 0.02, 0],
        lying(main, [
          [-size * 0.3, size * 0.18, size * 0.22],
          [-size * 0.2, size * 0.28, size * 0.34],
          [size * 0.16, size * 0.28, size * 0.34],
          [size * 0.26, size * 0.18, size * 0.22],
        ]),
      ),
      at(
        [size * 0.26, -size * 0.02, 0],
        turned(
          [90, 0, 0],
          tube(
            'ink',
            [
              [0, 0, 0, size * 0.13],
              [0, size * 0.56, 0, size * 0.11],
            ],
            6,
          ),
        ),
      ),
      at([size * 0.26, size * 0.18, -size * 0.06], block(trim, [size * 0.1, size * 0.08, size * 0.3])),
    ),
  ),
];
