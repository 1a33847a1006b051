import type { Paint } from '../../../kit/paint';
import { at, block, loft, lying, on, pair, type Solid, slab, tube, turned } from '../../../kit/solids';
import { steeringLean } from '../rigs/steering';
import type { Colors } from './Wearer';

/** Radius of the rim. */
const radius = 0.62;

/** Part of the rim, between two angles that count from the top to the left. */
const arc = (paint: Paint, from: number, to: number, width: number): Solid => {
  const steps = Math.max(1, Math.round((to - from) / 20));
  return tube(
    paint,
    Array.from({ length: steps + 1 }, (_, i) => {
      const angle = ((from + ((to - from) * i) / steps) * Math.PI) / 180;
      return [Math.sin(angle) * radius, Math.cos(angle) * radius, 0, width] as const;
    }),
    6,
  );
};

/** The wheel of an old lorry with a piece of its dashboard: taped grips, a plane on the horn, two dials. */
export const steeringWheel = ({ main, second, trim, glow }: Colors): Solid[] => [
  on(
    'root',
    at(
      [0, 0, 0.2],
      // foot, and the column in its bellows
      at([0, 0.05, -0.42], block(second, [0.86, 0.1, 0.56], 0.03)),
      pair(
        at([0.34, 0.11, -0.24], block('chrome', [0.07, 0.03, 0.07], 0)),
        at([0.34, 0.11, -0.6], block('chrome', [0.07, 0.03, 0.07], 0)),
      ),
      ...[0, 1, 2].map((i) =>
        at(
          [0, 0.15 + i * 0.09, -0.42 + i * 0.03],
          loft('rubber', [
            [-0.045, 0.24 - i * 0.03, 0.24 - i * 0.03],
            [0, 0.32 - i * 0.04, 0.32 - i * 0.04],
            [0.045, 0.24 - i * 0.03, 0.24 - i * 0.03],
          ]),
        ),
      ),
      tube(
        second,
        [
          [0, 0.36, -0.36, 0.16],
          [0, 1.18, -0.08, 0.14],
        ],
        6,
      ),
      // dashboard with two dials
      at(
        [0, 1.3, -0.3],
        turned(
          [steeringLean, 0, 0],
          lying(
            [second, main, main],
            [
              [-0.16, 0.7, 0.3],
              [-0.08, 0.92, 0.42],
              [0.02, 0.96, 0.46],
              [0.06, 0.88, 0.38],
            ],
            'box',
          ),
          pair(
            at(
              [0.21, 0.01, 0.06],
              lying(
                ['chrome', 'ink'],
                [
                  [-0.02, 0.32, 0.32],
                  [0.02, 0.32, 0.32],
                  [0.025, 0.27, 0.27],
                ],
                'round',
              ),
              ...[-100, -50, 0, 50, 100].map((turn) =>
                turned(
                  [0, 0, turn],
                  at([0, 0.1, 0.03], block(turn < 0 ? glow : 'bone', [0.016, 0.034, 0.01], 0)),
                ),
              ),
            ),
          ),
          at([0, -0.15, 0.07], block(glow, [0.1, 0.035, 0.02], 0)),
        ),
      ),
      // lever, with a tag that somebody left there
      tube(
        second,
        [
          [-0.06, 1.06, -0.1, 0.04],
          [-0.42, 1.0, -0.1, 0.035],
          [-0.76, 1.12, -0.06, 0.035],
        ],
        5,
      ),
      at([-0.78, 1.13, -0.055], block(trim, [0.1, 0.08, 0.08], 0.02)),
    ),
  ),
  on(
    'tag',
    tube(
      'chrome',
      [
        [0, 0, 0, 0.014],
        [0, -0.14, 0, 0.014],
      ],
      4,
    ),
    at(
      [0, -0.21, 0],
      slab(
        'chrome',
        [
          [-0.05, -0.08],
          [0.05, -0.08],
          [0.05, 0.05],
          [0.025, 0.08],
          [-0.025, 0.08],
          [-0.05, 0.05],
        ],
        0.02,
      ),
    ),
  ),
  ...[1, -1].map((side) =>
    on(side > 0 ? 'needle_L' : 'needle_R', at([0, 0.04, 0], block('glowRed', [0.02, 0.13, 0.012], 0))),
  ),
  on(
    'helm',
    // rim: bare on top and below, taped where hands lie
    arc('rubber', -28, 28, 0.1),
    arc('rubber', 152, 208, 0.1),
    pair(arc('leather', 48, 132, 0.125), arc('bone', 28, 48, 0.115), arc('bone', 132, 152, 0.115)),
    at([0, radius, 0], block(trim, [0.07, 0.12, 0.12], 0.015)),
    // spokes
    pair(
      turned([0, 0, 8], at([0.34, 0, -0.02], block('chrome', [0.46, 0.1, 0.035], 0.01))),
      at([0.36, 0.055, 0.0], block('ink', [0.14, 0.03, 0.03], 0)),
    ),
    at([0, -0.34, -0.02], block('chrome', [0.11, 0.46, 0.035], 0.01)),
    // horn
    lying(
      [second, second, trim, trim],
      [
        [-0.1, 0.26, 0.26],
        [0.0, 0.4, 0.4],
        [0.03, 0.36, 0.36],
        [0.05, 0.34, 0.34],
        [0.075, 0.24, 0.24],
      ],
      'round',
    ),
    // the plane of the outpost
    at(
      [0, 0, 0.085],
      block('bone', [0.035, 0.2, 0.02], 0),
      pair(
        slab(
          'bone',
          [
            [0, -0.02],
            [0.1, -0.05],
            [0.1, -0.025],
            [0, 0.045],
          ],
          0.02,
          0,
        ),
      ),
      at([0, -0.08, 0], block('bone', [0.09, 0.022, 0.02], 0)),
    ),
  ),
];
