import { at, block, lying, on, pair, type Solid, slab, tube, turned } from '../../../kit/solids';
import type { Chassis } from '../rigs/vehicle';
import type { Colors } from './Wearer';
import { drum, lamp, pairAt } from './wheels';

/** Turns in a driver's hands, on a column that leans to him. */
export const helm = (paint: Colors['second'], hub: Colors['trim']): Solid =>
  on(
    'helm',
    turned(
      [-28, 0, 0],
      ...Array.from({ length: 6 }, (_, i) =>
        turned([0, 0, i * 60], at([0, 0.14, 0], block('rubber', [0.17, 0.035, 0.035], 0))),
      ),
      block(paint, [0.27, 0.04, 0.02], 0),
      block(hub, [0.08, 0.08, 0.04], 0),
    ),
  );

/** A low car for bad sight: a nose like a wedge, the engine behind, four lamps on the roll bar. */
export function fogRoadster({ axles, seat }: Chassis, colors: Colors): Solid[] {
  const { main, second, trim, glow } = colors;
  const [front, rear] = axles;
  if (!front || !rear) return [];
  const back = seat[2] - 0.34;
  return [
    on(
      'body',
      at([0, 0.34, 0], block(second, [0.84, 0.12, 1.7], 0.03)),
      // nose
      at(
        [0, 0.54, 0],
        lying(
          [main, main, main, trim],
          [
            [0.38, 0.88, 0.36, 0],
            [0.62, 0.82, 0.34, 0.02],
            [1.1, 0.58, 0.2, 0.08],
            [1.26, 0.5, 0.14, 0.1],
            [1.32, 0.44, 0.08, 0.11],
          ],
          'box',
        ),
      ),
      at([0, 0.73, 0.7], turned([11, 0, 0], block(trim, [0.2, 0.03, 0.74], 0.01))),
      pairAt([0.2, 0.7, 0.86], turned([11, 0, 0], block('ink', [0.1, 0.03, 0.22], 0))),
      // sides of the cockpit
      pair(
        at(
          [0.42, 0.52, -0.12],
          lying(
            main,
            [
              [-0.7, 0.1, 0.3, -0.06],
              [-0.3, 0.12, 0.28, 0],
              [0.2, 0.12, 0.28, 0],
              [0.56, 0.1, 0.34, -0.02],
            ],
            'box',
          ),
          at([0.07, 0.02, 0], block(trim, [0.02, 0.06, 0.9], 0)),
        ),
        // boxes of the rear wheels
        at(
          [rear.track, rear.wheel + 0.1, rear.z],
          lying(
            [main, main, trim, main],
            [
              [-0.54, 0.34, 0.05, 0.14],
              [-0.44, 0.36, 0.07, -0.16],
              [-0.2, 0.36, 0.08, -0.36],
              [0.22, 0.36, 0.08, -0.36],
              [0.54, 0.32, 0.05, 0.0],
            ],
            'box',
          ),
        ),
        // arms of the front wheels, with mudguards
        tube(second, [
          [0.24, 0.42, front.z, 0.07],
          [front.track, front.wheel, front.z, 0.06],
        ]),
        at(
          [front.track, front.wheel * 1.9 + 0.06, front.z],
          lying(
            main,
            [
              [-0.32, 0.2, 0.04, 0.16],
              [-0.14, 0.24, 0.05, 0],
              [0.14, 0.24, 0.05, 0],
              [0.28, 0.2, 0.04, 0.1],
            ],
            'box',
          ),
        ),
        // exhausts
        tube(
          'chrome',
          [
            [0.2, 0.66, back - 0.24, 0.08],
            [0.3, 0.86, back - 0.4, 0.1],
            [0.32, 0.98, back - 0.78, 0.13],
          ],
          6,
        ),
        // roll bar
        tube(second, [
          [0.4, 0.56, back, 0.08],
          [0.38, 1.36, back - 0.08, 0.07],
          [0.3, 1.66, back - 0.1, 0.07],
        ]),
        tube(second, [
          [0.36, 1.4, back - 0.08, 0.05],
          [0.3, 0.62, back - 0.62, 0.05],
        ]),
        ...[0.13, 0.39].map((x) => at([x, 1.76, back - 0.02], lamp(second, glow, 0.21))),
      ),
      at([0, 1.67, back - 0.1], block(second, [0.96, 0.07, 0.07], 0.015)),
      // engine
      at([0, 0.62, back - 0.36], block('iron', [0.42, 0.34, 0.44], 0.05)),
      ...[0, 1, 2].map((i) =>
        at([0, 0.86, back - 0.24 - i * 0.13], block('chrome', [0.24, 0.16, 0.07], 0.012)),
      ),
      at([0, 0.44, back - 0.68], block(second, [0.8, 0.1, 0.1], 0.02)),
      pairAt([0.3, 0.54, back - 0.74], block('glowRed', [0.14, 0.05, 0.03])),
      // bench and screen
      at([0, seat[1] - 0.05, seat[2]], block('leather', [0.56, 0.12, 0.44], 0.03)),
      at([0, seat[1] + 0.24, seat[2] - 0.26], turned([-10, 0, 0], block('leather', [0.54, 0.52, 0.1], 0.03))),
      at(
        [0, 0.84, 0.46],
        turned(
          [-48, 0, 0],
          slab(
            'steelLight',
            [
              [-0.36, -0.12],
              [0.36, -0.12],
              [0.28, 0.14],
              [-0.28, 0.14],
            ],
            0.025,
          ),
        ),
      ),
    ),
    helm(second, trim),
    pair(
      on('wheel0_L', drum(front.wheel, 0.2, trim, second)),
      on('wheel1_L', drum(rear.wheel, 0.32, trim, second)),
    ),
  ];
}
