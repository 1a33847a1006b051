import { at, block, loft, lying, on, pair, type Solid, tube, turned } from '../../../kit/solids';
import type { Chassis } from '../rigs/vehicle';
import type { Colors } from './Wearer';
import { drum } from './wheels';

/** A sand buggy for one rider, who sits astride; its places count from the height of the axles. */
export function sandBuggy({ axles, seat }: Chassis, { main, second, trim, glow }: Colors): Solid[] {
  const [front, rear] = axles;
  if (!front || !rear) return [];
  const { track, wheel: r } = front;
  const axle = front.z - rear.z;
  const top = seat[1] - r;
  const fender = (z: number, size: number): Solid =>
    at(
      [track, r * 0.72, z],
      lying(
        [main, trim, main],
        [
          [-r * size, 0.3, 0.05, r * 0.34],
          [-r * size * 0.5, 0.34, 0.07, -r * 0.16],
          [r * size * 0.5, 0.34, 0.07, -r * 0.16],
          [r * size, 0.3, 0.05, r * 0.34],
        ],
        'box',
      ),
    );
  return [
    on(
      'body',
      at(
        [0, r, 0],
        // frame, tank and seat
        at([0, -0.04, 0], block(second, [0.34, 0.16, axle * 1.02], 0.03)),
        at(
          [0, top * 0.5, 0],
          lying(
            [second, main, main, second],
            [
              [-axle * 0.5, 0.24, top * 0.5, 0],
              [-axle * 0.2, 0.34, top * 0.7, 0],
              [axle * 0.2, 0.36, top * 0.9, -0.03],
              [axle * 0.46, 0.46, top * 0.7, 0.02],
              [axle * 0.6, 0.34, top * 0.44, 0.06],
            ],
          ),
        ),
        at(
          [0, top - 0.05, -axle * 0.16],
          lying('leather', [
            [-axle * 0.3, 0.2, 0.1, -0.05],
            [-axle * 0.2, 0.3, 0.14, -0.01],
            [axle * 0.16, 0.26, 0.13, 0],
            [axle * 0.26, 0.16, 0.1, -0.02],
          ]),
        ),
        // engine with exhausts behind
        at([0, top * 0.36, -axle * 0.52], block(second, [0.4, 0.3, 0.24], 0.04)),
        pair(
          tube(
            'chrome',
            [
              [0.14, top * 0.2, -axle * 0.5, 0.09],
              [0.22, top * 0.5, -axle * 0.66, 0.1],
              [0.24, top * 1.1, -axle * 0.78, 0.12],
            ],
            6,
          ),
          // footrests
          at([track * 0.62, -0.02, axle * 0.08], block(second, [track * 0.6, 0.05, 0.2], 0.012)),
          // lamps
          at(
            [0.15, top * 0.62, axle * 0.62],
            turned(
              [90, 0, 0],
              loft(
                [second, glow],
                [
                  [-0.1, 0.16, 0.16],
                  [0.03, 0.18, 0.18],
                  [0.05, 0.14, 0.14],
                ],
                'six',
              ),
            ),
          ),
          fender(axle * 0.5, 1.06),
          fender(-axle * 0.5, 1.1),
        ),
        at([0, -0.02, axle * 0.68], block(second, [track * 1.5, 0.09, 0.08], 0.02)),
        at([0, top * 0.5 + 0.02, axle * 0.56], block(trim, [0.5, 0.05, 0.05])),
        // handlebar
        at(
          [0, top + 0.16, axle * 0.23],
          tube(second, [
            [0, -0.2, 0.12, 0.07],
            [0, 0.06, 0, 0.06],
          ]),
          pair(
            tube('rubber', [
              [0, 0.05, 0, 0.05],
              [0.2, 0.1, 0, 0.045],
              [0.36, 0.08, -0.08, 0.055],
            ]),
          ),
        ),
      ),
    ),
    pair(on('wheel0_L', drum(r, 0.24, trim)), on('wheel1_L', drum(rear.wheel, 0.3, trim))),
  ];
}
