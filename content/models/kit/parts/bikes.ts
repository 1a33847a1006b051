import { at, block, loft, lying, on, pair, type Solid, slab, tube, turned } from '../../../kit/solids';
import type { Chassis } from '../rigs/vehicle';
import type { Colors } from './Wearer';
import { disc, lamp, pairAt, spoked } from './wheels';

/** Folds up from the left side. */
const sideStand = (length: number): Solid =>
  on(
    'stand',
    tube('steelDark', [
      [0, 0, 0, 0.05],
      [0.14, -length * 0.96, 0.02, 0.035],
    ]),
    at([0.15, -length, 0.02], block('steelDark', [0.1, 0.03, 0.08])),
  );

/** A trail bike, as light as a fox: ears over the lamp, a pointed snout for a mudguard, a brush behind. */
export function foxBike({ axles, seat, stand }: Chassis, { main, second, trim, glow }: Colors): Solid[] {
  const [front, rear] = axles;
  if (!front || !rear) return [];
  const top = seat[1];
  return [
    on(
      'body',
      // frame, engine and tank
      tube(second, [
        [0, top + 0.16, front.z - 0.34, 0.09],
        [0, 0.44, front.z - 0.44, 0.07],
        [0, 0.32, rear.z + 0.36, 0.07],
        [0, top - 0.08, seat[2] - 0.3, 0.06],
      ]),
      at([0, 0.46, 0.06], block('iron', [0.26, 0.24, 0.4], 0.05)),
      ...[0, 1, 2].map((i) => at([0, 0.61 + i * 0.055, 0.13], block('chrome', [0.24, 0.028, 0.24], 0))),
      at([0, 0.66, 0.13], block(second, [0.16, 0.2, 0.16], 0)),
      at(
        [0, top + 0.02, 0],
        lying(
          [second, main, main, trim],
          [
            [-0.12, 0.15, 0.1, 0.02],
            [0.0, 0.24, 0.2, 0],
            [0.2, 0.32, 0.26, -0.02],
            [0.34, 0.2, 0.2, -0.03],
            [0.42, 0.1, 0.1, -0.04],
          ],
        ),
      ),
      at(
        [0, top - 0.05, seat[2]],
        lying('leather', [
          [-0.34, 0.12, 0.07, -0.08],
          [-0.22, 0.24, 0.11, -0.03],
          [0.12, 0.22, 0.11, 0],
          [0.22, 0.14, 0.08, -0.01],
        ]),
      ),
      // exhaust on the right, swinging arm
      tube('chrome', [
        [-0.12, 0.56, 0.24, 0.06],
        [-0.17, 0.38, 0.2, 0.07],
        [-0.18, 0.42, -0.24, 0.08],
        [-0.2, 0.66, -0.66, 0.13],
        [-0.2, 0.72, -0.84, 0.11],
      ]),
      pair(
        tube(second, [
          [0.1, 0.4, -0.1, 0.06],
          [0.12, rear.wheel, rear.z, 0.05],
        ]),
        at([0.2, 0.42, 0.02], block(second, [0.18, 0.04, 0.09], 0.01)),
        // fork
        tube('chrome', [
          [0.11, front.wheel, front.z, 0.06],
          [0.11, top + 0.24, front.z - 0.36, 0.055],
        ]),
        // bars
        tube(
          'rubber',
          [
            [0, top + 0.27, front.z - 0.42, 0.05],
            [0.17, top + 0.36, front.z - 0.44, 0.045],
            [0.42, top + 0.31, front.z - 0.54, 0.055],
          ],
          5,
        ),
      ),
      // snout
      at(
        [0, front.wheel * 2 + 0.1, front.z],
        lying(
          [main, main, main, trim],
          [
            [-0.42, 0.1, 0.05, -0.1],
            [-0.22, 0.22, 0.07, -0.07],
            [0.1, 0.22, 0.07, 0],
            [0.3, 0.13, 0.06, 0.07],
            [0.44, 0.04, 0.04, 0.13],
          ],
          'blade',
        ),
      ),
      // face with ears
      at(
        [0, top + 0.16, front.z - 0.18],
        lamp(second, glow, 0.2),
        at(
          [0, 0, -0.04],
          turned(
            [-14, 0, 0],
            pair(
              slab(
                main,
                [
                  [0.02, 0.1],
                  [0.08, -0.13],
                  [0.2, 0.02],
                  [0.23, 0.36],
                  [0.1, 0.16],
                ],
                0.05,
              ),
              at(
                [0, 0, 0.03],
                slab(
                  trim,
                  [
                    [0.13, 0.12],
                    [0.18, 0.08],
                    [0.21, 0.28],
                  ],
                  0.02,
                ),
              ),
            ),
          ),
        ),
      ),
      // brush
      at(
        [0, top - 0.04, seat[2] - 0.3],
        turned(
          [24, 0, 0],
          lying([main, main, main, trim].toReversed(), [
            [-0.74, 0.05, 0.04, -0.02],
            [-0.56, 0.2, 0.12, 0],
            [-0.3, 0.24, 0.14, 0.02],
            [-0.08, 0.16, 0.08, 0],
            [0.08, 0.12, 0.06, 0],
          ]),
        ),
      ),
      at([0, top - 0.1, rear.z - 0.2], block('glowRed', [0.1, 0.05, 0.04])),
    ),
    ...(stand ? [sideStand(stand[1] - 0.02)] : []),
    on('wheel0', spoked(front.wheel, 0.13, 'steelLight')),
    on('wheel1', spoked(rear.wheel, 0.17, 'steelLight')),
  ];
}

/** A long bike that stoops over its front wheel: a hooked beak, eyes, and wings laid back. */
export function falconBike({ axles, seat, stand }: Chassis, { main, second, trim, glow }: Colors): Solid[] {
  const [front, rear] = axles;
  if (!front || !rear) return [];
  const top = seat[1];
  return [
    on(
      'body',
      // hull from the tail to the head
      at(
        [0, 0.6, 0],
        lying(
          [second, second, main, main, main],
          [
            [-0.5, 0.2, 0.2, 0.04],
            [-0.24, 0.34, 0.34, 0.06],
            [0.14, 0.4, 0.5, 0.02],
            [0.5, 0.44, 0.44, -0.12],
            [0.86, 0.36, 0.3, -0.24],
            [1.1, 0.22, 0.2, -0.26],
          ],
        ),
      ),
      // beak and eyes
      at(
        [0, 0.84, 1.06],
        lying(
          [trim, trim, second],
          [
            [-0.02, 0.24, 0.2, 0],
            [0.16, 0.16, 0.18, 0.03],
            [0.28, 0.08, 0.14, 0.12],
            [0.3, 0.03, 0.06, 0.22],
          ],
          'keel',
        ),
      ),
      pairAt([0.135, 0.88, 0.95], turned([0, 14, -24], block(glow, [0.05, 0.07, 0.15]))),
      // windscreen
      at(
        [0, 1.0, 0.62],
        turned(
          [-52, 0, 0],
          slab(
            'steelDark',
            [
              [-0.2, -0.16],
              [0.2, -0.16],
              [0.12, 0.2],
              [-0.12, 0.2],
            ],
            0.03,
          ),
        ),
      ),
      // bars
      pair(
        tube(
          'rubber',
          [
            [0.1, top + 0.16, 0.4, 0.05],
            [0.36, top + 0.2, 0.26, 0.055],
          ],
          5,
        ),
        at([0.24, 0.42, -0.1], block(second, [0.2, 0.05, 0.12], 0.012)),
        // arms of the wheels
        tube(second, [
          [0.18, 0.5, 0.4, 0.1],
          [0.2, front.wheel, front.z, 0.07],
        ]),
        tube(second, [
          [0.16, 0.46, -0.3, 0.12],
          [0.2, rear.wheel, rear.z, 0.08],
        ]),
        // exhausts
        tube(
          'chrome',
          [
            [0.16, 0.6, -0.34, 0.1],
            [0.22, 0.72, -0.86, 0.14],
            [0.22, 0.74, -1.0, 0.11],
          ],
          6,
        ),
        at(
          [0.22, 0.74, -1.0],
          turned(
            [86, 0, 0],
            loft(
              glow,
              [
                [-0.012, 0.07, 0.07],
                [0.012, 0.07, 0.07],
              ],
              'six',
            ),
          ),
        ),
        // wings, laid back
        at(
          [0.2, 0.74, -0.06],
          turned(
            [0, -11, -50],
            turned(
              [90, 0, 0],
              slab(
                main,
                [
                  [-0.02, 0.34],
                  [-0.04, -0.1],
                  [0.16, -0.62],
                  [0.3, -0.98],
                  [0.32, -0.5],
                  [0.2, 0.1],
                ],
                0.05,
              ),
              at(
                [0, 0, -0.03],
                slab(
                  trim,
                  [
                    [0.2, -0.62],
                    [0.3, -0.98],
                    [0.32, -0.5],
                    [0.27, -0.36],
                  ],
                  0.04,
                ),
              ),
            ),
          ),
        ),
      ),
      // seat with a hump behind it
      at(
        [0, top - 0.05, seat[2]],
        lying('leather', [
          [-0.24, 0.2, 0.12, -0.04],
          [-0.14, 0.28, 0.12, 0],
          [0.14, 0.24, 0.11, 0],
          [0.24, 0.14, 0.08, 0],
        ]),
      ),
      at(
        [0, top + 0.0, seat[2] - 0.42],
        lying(
          [trim, main, main],
          [
            [-0.52, 0.06, 0.04, -0.12],
            [-0.3, 0.2, 0.12, -0.06],
            [0.0, 0.26, 0.2, 0],
            [0.2, 0.2, 0.14, 0.05],
          ],
        ),
      ),
    ),
    ...(stand ? [sideStand(stand[1] - 0.02)] : []),
    on('wheel0', disc(front.wheel, 0.24, main, trim)),
    on('wheel1', disc(rear.wheel, 0.32, main, trim)),
  ];
}
