import { at, ball, block, group, loft, on, pair, type Solid, turned } from '../../../kit/solids';
import type { Colors, Part } from './Wearer';

/** A flying helper with one eye and two thrusters; `size` is the width of its body. */
const droneBody = ({ main, second, trim, glow }: Colors, size: number): Solid =>
  group(
    turned(
      [90, 0, 0],
      loft(
        [second, main, main, trim],
        [
          [-size * 0.62, size * 0.34, size * 0.26],
          [-size * 0.4, size * 0.72, size * 0.56],
          [size * 0.1, size, size * 0.72],
          [size * 0.46, size * 0.7, size * 0.52],
          [size * 0.54, size * 0.5, size * 0.38],
        ],
        'six',
      ),
    ),
    at([0, 0, size * 0.5], ball(glow, size * 0.34, size * 0.34, 'six')),
    pair(
      at(
        [size * 0.78, size * 0.06, -size * 0.1],
        turned(
          [0, 0, -14],
          loft(
            [glow, second, main],
            [
              [-size * 0.26, size * 0.24, size * 0.24],
              [-size * 0.2, size * 0.4, size * 0.4],
              [size * 0.12, size * 0.44, size * 0.44],
              [size * 0.24, size * 0.26, size * 0.26],
            ],
            'six',
          ),
        ),
        at([-size * 0.24, 0, 0], block(trim, [size * 0.34, size * 0.12, size * 0.16])),
      ),
    ),
    at(
      [0, size * 0.44, -size * 0.2],
      turned([-24, 0, 0], block(trim, [size * 0.08, size * 0.36, size * 0.3], size * 0.02)),
    ),
  );

/** A drone on a bone of its own. */
export const escort: Part = ({ colors }) =>
  on('drone', droneBody({ ...colors, main: colors.trim, second: 'steelDark', trim: colors.main }, 0.34));
