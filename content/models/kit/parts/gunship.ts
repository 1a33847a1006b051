import { at, ball, block, lying, on, pair, type Solid, sheet, tube, turned } from '../../../kit/solids';
import type { Colors } from './Wearer';

/** A drone to be looked at from near: a hull between two ducted fans, one large lens, twin guns below. */
export function gunship({ main, second, trim, glow }: Colors, size: number): Solid[] {
  const s = size;
  const rim = (radius: number, y: number) =>
    Array.from({ length: 9 }, (_, i) => {
      const angle = (i * Math.PI) / 4;
      return [Math.sin(angle) * radius, y, Math.cos(angle) * radius] as const;
    });
  return [
    on(
      'body',
      lying(
        [second, main, main, main, second],
        [
          [-s * 0.66, s * 0.16, s * 0.14, -s * 0.04],
          [-s * 0.4, s * 0.36, s * 0.3, -s * 0.02],
          [-s * 0.06, s * 0.54, s * 0.44],
          [s * 0.28, s * 0.5, s * 0.42],
          [s * 0.46, s * 0.38, s * 0.34],
          [s * 0.52, s * 0.32, s * 0.28],
        ],
      ),
      // belly, back plate with vents, and the lens in its ring
      at([0, -s * 0.16, 0], block(second, [s * 0.36, s * 0.18, s * 0.66], s * 0.05)),
      at([0, s * 0.21, -s * 0.1], block(trim, [s * 0.2, s * 0.06, s * 0.44], s * 0.02)),
      pair(at([s * 0.16, s * 0.2, -s * 0.16], block('ink', [s * 0.06, s * 0.04, s * 0.2]))),
      at(
        [0, 0, s * 0.5],
        lying(
          trim,
          [
            [-s * 0.06, s * 0.34, s * 0.34],
            [s * 0.05, s * 0.3, s * 0.3],
          ],
          'round',
        ),
      ),
      at(
        [0, 0, s * 0.54],
        lying(
          ['ink', glow, glow],
          [
            [-s * 0.04, s * 0.26, s * 0.26],
            [s * 0.02, s * 0.24, s * 0.24],
            [s * 0.05, s * 0.2, s * 0.2],
            [s * 0.08, s * 0.1, s * 0.1],
          ],
          'round',
        ),
      ),
      // fins
      pair(
        at(
          [s * 0.1, s * 0.08, -s * 0.62],
          turned([-30, 0, -28], block(main, [s * 0.04, s * 0.34, s * 0.16])),
          turned([-30, 0, -28], at([0, s * 0.18, 0], block(trim, [s * 0.05, s * 0.08, s * 0.16]))),
        ),
        at(
          [s * 0.3, s * 0.02, 0],
          turned([0, 0, 6], block(second, [s * 0.26, s * 0.08, s * 0.16], s * 0.02)),
        ),
        // guns
        at(
          [s * 0.08, -s * 0.34, s * 0.1],
          turned(
            [90, 0, 0],
            tube(
              second,
              [
                [0, -s * 0.1, 0, s * 0.1],
                [0, s * 0.16, 0, s * 0.09],
                [0, s * 0.17, 0, s * 0.05],
                [0, s * 0.42, 0, s * 0.045],
              ],
              6,
            ),
          ),
        ),
      ),
      at([0, -s * 0.28, s * 0.06], ball(main, s * 0.24, s * 0.2, 'six')),
      tube(
        'rubber',
        [
          [-s * 0.12, s * 0.2, -s * 0.3, s * 0.03],
          [-s * 0.16, s * 0.56, -s * 0.4, s * 0.012],
        ],
        4,
      ),
    ),
    pair(
      on(
        'pod_L',
        sheet(main, [rim(s * 0.27, -s * 0.08), rim(s * 0.29, s * 0.03), rim(s * 0.26, s * 0.09)], s * 0.035),
        at([0, -s * 0.04, 0], block(second, [s * 0.52, s * 0.03, s * 0.05])),
        at([s * 0.28, 0, 0], block(trim, [s * 0.05, s * 0.12, s * 0.14])),
        at([s * 0.31, 0, 0], block(glow, [s * 0.02, s * 0.05, s * 0.08])),
      ),
      on(
        'fan_L',
        ball(second, s * 0.11, s * 0.1, 'six'),
        ...[0, 60, 120].map((turn) =>
          turned([0, turn, 0], turned([14, 0, 0], block('steelLight', [s * 0.48, s * 0.014, s * 0.08]))),
        ),
      ),
    ),
  ];
}
