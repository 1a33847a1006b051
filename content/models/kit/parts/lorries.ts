import { at, ball, block, lying, on, pair, type Solid, slab, tube, turned } from '../../../kit/solids';
import type { Chassis } from '../rigs/vehicle';
import { helm } from './roadster';
import type { Colors } from './Wearer';
import { drum, lamp, pairAt } from './wheels';

/** A lorry that clears its own way: a horn on the plough, a hump of canvas behind the driver. */
export function rhinoLorry({ axles, seat }: Chassis, { main, second, trim, glow }: Colors): Solid[] {
  const [front, rear] = axles;
  if (!front || !rear) return [];
  const bench = seat[2];
  return [
    on(
      'body',
      at([0, 0.56, -0.1], block(second, [0.76, 0.18, 2.7], 0.03)),
      // bonnet and grille
      at(
        [0, 0.96, 0],
        lying(
          [main, main, main],
          [
            [bench + 0.4, 1.1, 0.66, 0],
            [bench + 0.8, 1.04, 0.64, 0.02],
            [1.34, 0.82, 0.52, 0.04],
            [1.4, 0.74, 0.44, 0.04],
          ],
          'box',
        ),
      ),
      ...[-0.2, -0.07, 0.06].map((y) => at([0, 0.96 + y, 1.41], block('ink', [0.56, 0.06, 0.03], 0))),
      // plough with its horns
      at(
        [0, 0.5, 1.46],
        pair(
          turned(
            [-12, 30, 0],
            at(
              [0.34, 0, 0],
              slab(
                trim,
                [
                  [-0.42, -0.26],
                  [0.4, -0.2],
                  [0.4, 0.12],
                  [-0.42, 0.26],
                ],
                0.07,
              ),
            ),
          ),
        ),
      ),
      tube(
        'bone',
        [
          [0, 0.58, 1.62, 0.28],
          [0, 0.84, 1.9, 0.2],
          [0, 1.2, 2.06, 0.11],
          [0, 1.5, 2.08, 0.02],
        ],
        6,
      ),
      tube(
        'bone',
        [
          [0, 1.16, 1.3, 0.18],
          [0, 1.36, 1.46, 0.1],
          [0, 1.54, 1.5, 0.02],
        ],
        6,
      ),
      pair(
        at([0.44, 1.02, 1.34], lamp(second, glow, 0.19)),
        // mudguards
        at(
          [front.track, front.wheel * 2, front.z],
          lying(
            [main, main, main],
            [
              [-0.62, 0.36, 0.05, 0.34],
              [-0.34, 0.4, 0.07, -0.03],
              [0.34, 0.4, 0.07, -0.03],
              [0.56, 0.36, 0.05, 0.2],
            ],
            'box',
          ),
        ),
        // doors with a step
        at([0.56, 1.02, bench + 0.02], block(main, [0.08, 0.5, 0.84], 0.02)),
        at([0.6, 1.06, bench + 0.02], block(trim, [0.03, 0.1, 0.6], 0)),
        at([0.6, 0.6, bench - 0.02], block(second, [0.24, 0.06, 0.5], 0.012)),
        // mirrors like ears
        tube(second, [
          [0.52, 1.3, bench + 0.44, 0.04],
          [0.68, 1.56, bench + 0.42, 0.04],
        ]),
        at([0.72, 1.6, bench + 0.41], turned([0, -14, -12], block(main, [0.14, 0.24, 0.05], 0.012))),
      ),
      // windscreen
      at(
        [0, 1.42, bench + 0.46],
        turned(
          [-14, 0, 0],
          at([0, 0.13, 0], block(second, [1.04, 0.05, 0.05], 0.01)),
          pairAt([0.5, 0, 0], block(second, [0.05, 0.3, 0.05], 0)),
        ),
      ),
      // bench
      at([0, seat[1] - 0.08, bench], block('leather', [0.96, 0.16, 0.44], 0.03)),
      at([0, seat[1] + 0.2, bench - 0.27], turned([-6, 0, 0], block('leather', [0.96, 0.5, 0.1], 0.03))),
      // load under canvas
      at([0, 0.84, bench - 1.02], block(second, [1.3, 0.34, 1.36], 0.03)),
      pairAt([0.66, 0.84, bench - 1.02], block(trim, [0.03, 0.1, 1.24], 0)),
      at(
        [0, 1.37, bench - 1.02],
        lying(
          ['cloth', 'canvas', 'cloth', 'canvas', 'cloth', 'canvas', 'cloth'],
          [
            [-0.7, 1.22, 0.74, 0],
            [-0.6, 1.3, 0.82, 0],
            [-0.26, 1.22, 0.76, 0],
            [-0.18, 1.3, 0.82, 0],
            [0.16, 1.22, 0.76, 0],
            [0.24, 1.3, 0.82, 0],
            [0.58, 1.24, 0.76, 0],
            [0.64, 1.16, 0.7, 0],
          ],
        ),
        at([0, -0.02, -0.7], block('ink', [0.8, 0.48, 0.03], 0)),
      ),
      pairAt([0.5, 0.78, bench - 1.72], block('glowRed', [0.12, 0.07, 0.03])),
      // chimney
      tube(
        'chrome',
        [
          [-0.62, 0.8, bench - 0.38, 0.12],
          [-0.62, 1.86, bench - 0.38, 0.12],
          [-0.62, 2.0, bench - 0.46, 0.1],
        ],
        6,
      ),
    ),
    helm(second, trim),
    pair(
      on('wheel0_L', drum(front.wheel, 0.34, trim, second)),
      on('wheel1_L', drum(rear.wheel, 0.42, trim, second)),
    ),
  ];
}

/** A water carrier on six wheels, driven from its roof: a crane for a trunk, tusks, and guards like ears. */
export function elephantLorry({ axles, seat }: Chassis, { main, second, trim, glow }: Colors): Solid[] {
  const [bow, belly, stern] = axles;
  if (!bow || !belly || !stern) return [];
  const [, roof, middle] = seat;
  return [
    on(
      'body',
      at([0, 0.6, -0.16], block(second, [0.8, 0.2, 3.1], 0.03)),
      // head
      at(
        [0, 1.1, 0],
        lying(
          [second, main, main, main],
          [
            [0.16, 1.1, 0.8, 0],
            [0.26, 1.24, 0.9, 0],
            [0.98, 1.22, 0.9, 0],
            [1.26, 1.0, 0.7, 0.03],
            [1.32, 0.86, 0.56, 0.04],
          ],
          'box',
        ),
      ),
      at([0, 1.32, 1.27], turned([-16, 0, 0], block('steelDark', [0.74, 0.24, 0.05], 0.01))),
      // trunk: a crane with its hook
      tube(
        main,
        [
          [0, 1.06, 1.24, 0.38],
          [0, 1.2, 1.6, 0.32],
          [0, 1.06, 1.92, 0.27],
          [0, 0.7, 2.06, 0.23],
          [0, 0.42, 2.2, 0.2],
          [0, 0.4, 2.42, 0.17],
          [0, 0.58, 2.54, 0.13],
        ],
        6,
      ),
      ...(
        [
          [1.19, 1.56, 0.36, -76],
          [1.1, 1.86, 0.32, -30],
          [0.74, 2.04, 0.28, 8],
        ] as const
      ).map(([y, z, width, turn]) =>
        at([0, y, z], turned([turn, 0, 0], block(trim, [width, 0.06, width], 0))),
      ),
      pair(
        // tusks
        tube(
          'bone',
          [
            [0.36, 0.76, 1.2, 0.17],
            [0.42, 0.62, 1.62, 0.13],
            [0.38, 0.8, 1.96, 0.03],
          ],
          6,
        ),
        at([0.4, 1.04, 1.3], lamp(second, glow, 0.18)),
        // ears
        at(
          [0.6, 1.16, 0.86],
          turned(
            [0, 38, 0],
            slab(
              main,
              [
                [0, -0.3],
                [0.34, -0.46],
                [0.62, -0.1],
                [0.6, 0.34],
                [0.3, 0.5],
                [0, 0.36],
              ],
              0.07,
            ),
            at(
              [0, 0, 0.04],
              slab(
                trim,
                [
                  [0.1, -0.14],
                  [0.3, -0.28],
                  [0.48, -0.04],
                  [0.46, 0.24],
                  [0.28, 0.34],
                  [0.1, 0.22],
                ],
                0.03,
              ),
            ),
          ),
        ),
        // rail around the driver
        tube(
          second,
          [
            [0, roof + 0.34, middle - 0.46, 0.06],
            [0.5, roof + 0.34, middle - 0.4, 0.06],
            [0.54, roof + 0.2, middle + 0.3, 0.06],
          ],
          5,
        ),
        at([0.5, roof + 0.14, middle - 0.4], block(second, [0.05, 0.4, 0.05], 0)),
        at([0.54, roof + 0.06, middle + 0.3], block(second, [0.05, 0.3, 0.05], 0)),
        at([belly.track, 0.98, (belly.z + stern.z) / 2], block(main, [0.44, 0.06, 1.56], 0.015)),
      ),
      // bench in the roof
      at([0, roof - 0.06, middle], block('leather', [0.7, 0.12, 0.5], 0.03)),
      at([0, roof + 0.2, middle - 0.34], turned([-6, 0, 0], block('leather', [0.7, 0.4, 0.09], 0.025))),
      // tank
      at(
        [0, 1.3, 0],
        lying(
          [trim, main, trim, main, trim, main, trim],
          [
            [-1.86, 0.6, 0.6],
            [-1.72, 1.08, 1.08],
            [-1.2, 1.12, 1.12],
            [-1.1, 1.12, 1.12],
            [-0.6, 1.12, 1.12],
            [-0.5, 1.12, 1.12],
            [0.0, 1.08, 1.08],
            [0.1, 0.7, 0.7],
          ],
          'round',
        ),
      ),
      at([0, 1.88, -0.86], ball(second, 0.42, 0.2, 'six')),
      at([0, 0.9, -1.86], block(second, [1.2, 0.12, 0.1], 0.02)),
      pairAt([0.46, 0.9, -1.92], block('glowRed', [0.16, 0.07, 0.03])),
    ),
    helm(second, trim),
    pair(...axles.map(({ wheel }, i) => on(`wheel${i}_L`, drum(wheel, 0.38, trim, second)))),
  ];
}
