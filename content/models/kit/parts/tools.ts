import { at, block, loft, on, pair, type Solid, tube, turned } from '../../../kit/solids';
import type { Colors } from './Wearer';

// What old machines were built to do; each fits the body of a sentry.

/** Round brushes below, as wide as the machine itself. */
export const brushes = ({ trim }: Colors, size: number): Solid =>
  on(
    'body',
    pair(
      at(
        [size * 0.42, -size * 0.5, size * 0.2],
        loft(
          [trim, 'rubber'],
          [
            [-size * 0.16, size * 0.74, size * 0.74],
            [-size * 0.04, size * 0.5, size * 0.5],
            [size * 0.12, size * 0.16, size * 0.16],
          ],
          'round',
        ),
      ),
    ),
  );

/** Two long prongs before the body. */
export const forks = ({ trim, second }: Colors, size: number): Solid =>
  on(
    'body',
    at([0, -size * 0.42, size * 0.5], block(second, [size * 1.1, size * 0.24, size * 0.1], 0.02)),
    pair(
      at([size * 0.34, -size * 0.54, size * 0.96], block(trim, [size * 0.16, size * 0.09, size * 0.9], 0.01)),
    ),
  );

/** A burner on a bent arm, and a mask over the eye. */
export const torch = ({ second, glow }: Colors, size: number): Solid =>
  on(
    'body',
    tube(
      second,
      [
        [0, size * 0.36, 0, size * 0.16],
        [0, size * 0.76, size * 0.3, size * 0.14],
        [0, size * 0.5, size * 0.86, size * 0.1],
      ],
      6,
    ),
    at([0, size * 0.4, size * 0.94], turned([40, 0, 0], block(glow, [size * 0.08, size * 0.3, size * 0.08]))),
  );

/** Glowing wands that show planes their way. */
export const wands = ({ glow }: Colors, size: number): Solid =>
  pair(
    on(
      'pod_L',
      tube(
        'ink',
        [
          [size * 0.26, size * 0.1, 0, size * 0.1],
          [size * 0.34, size * 0.36, 0.04, size * 0.1],
        ],
        6,
      ),
      tube(
        glow,
        [
          [size * 0.34, size * 0.36, 0.04, size * 0.12],
          [size * 0.52, size * 0.96, 0.12, size * 0.07],
        ],
        6,
      ),
    ),
  );
