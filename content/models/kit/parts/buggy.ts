import { at, ball, block, loft, lying, on, pair, type Solid, tube, turned } from '../../../kit/solids';
import type { Wheels } from '../rigs/simple';
import type { Colors } from './Wearer';

/** A wheel with deep treads, around its axle. */
const wheel = (radius: number, width: number, { trim }: Colors): Solid =>
  turned(
    [0, 0, 90],
    loft(
      'rubber',
      [
        [-width * 0.5, radius * 1.56, radius * 1.56],
        [-width * 0.3, radius * 2, radius * 2],
        [width * 0.3, radius * 2, radius * 2],
        [width * 0.5, radius * 1.56, radius * 1.56],
      ],
      'round',
    ),
    at([0, -width * 0.5, 0], ball(trim, radius * 0.9, width * 0.5, 'six')),
    ...Array.from({ length: 8 }, (_, i) =>
      turned(
        [0, i * 45 + 22.5, 0],
        at([0, 0, radius * 0.95], block('ink', [radius * 0.3, width * 0.86, radius * 0.22], 0)),
      ),
    ),
  );

/** A sand buggy for one rider, who sits astride; places count from its frame at the height of the axles. */
export function sandBuggy(wheels: Wheels, colors: Colors): Solid[] {
  const { axle, wheel: r, track, seat } = wheels;
  const { main, second, trim, glow } = colors;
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
    ),
    on(
      'steer',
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
    pair(on('front_L', wheel(r, 0.24, colors)), on('rear_L', wheel(r, 0.3, colors))),
  ];
}
