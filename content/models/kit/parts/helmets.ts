import { at, block, group, loft, on, pair, slab, tube, turned } from '../../../kit/solids';
import type { Part } from './Wearer';

/** A closed helmet with a glowing slit, a crest and an aerial. */
export const slitHelmet: Part = ({
  body: { head: h, neck },
  colors: { main, second, trim, glow },
  thick: t,
}) =>
  group(
    on(
      'neck',
      loft(second, [
        [-0.05, 0.16 * t, 0.16 * t],
        [neck + 0.03, 0.14 * t, 0.15 * t],
      ]),
    ),
    on(
      'skull',
      loft(
        [second, main, main, main],
        [
          [-h * 0.08, h * 0.5, h * 0.56, h * 0.1],
          [h * 0.1, h * 0.74, h * 0.92, h * 0.08],
          [h * 0.4, h * 0.84, h * 1.02, h * 0.04],
          [h * 0.84, h * 0.78, h * 0.94, -h * 0.02],
          [h * 1.08, h * 0.42, h * 0.54, -h * 0.04],
        ],
        'keel',
      ),
      at([0, h * 0.5, h * 0.3], block('ink', [h * 0.84, h * 0.2, h * 0.5], 0.02)),
      at([0, h * 0.5, h * 0.36], block(glow, [h * 0.7, h * 0.09, h * 0.42], 0.008)),
      at(
        [0, h * 0.95, -h * 0.06],
        turned(
          [0, 90, 0],
          slab(
            trim,
            [
              [-h * 0.5, 0],
              [h * 0.5, -h * 0.5],
              [h * 0.56, -h * 0.1],
              [h * 0.1, h * 0.28],
              [-h * 0.4, h * 0.2],
            ],
            h * 0.1,
          ),
        ),
      ),
      at([h * 0.43, h * 0.42, -h * 0.04], block(second, [h * 0.1, h * 0.34, h * 0.34], 0.012)),
      tube(
        'rubber',
        [
          [h * 0.46, h * 0.5, -h * 0.14, 0.022],
          [h * 0.48, h * 1.7, -h * 0.2, 0.014],
        ],
        4,
      ),
    ),
  );

/** A round helmet with one wide visor. */
export const visorHelmet: Part = ({
  body: { head: h, neck },
  colors: { main, second, trim, glow },
  thick: t,
}) =>
  group(
    on(
      'neck',
      loft(second, [
        [-0.05, 0.17 * t, 0.17 * t],
        [neck + 0.04, 0.15 * t, 0.16 * t],
      ]),
    ),
    on(
      'skull',
      loft(
        [second, main, main, main, trim],
        [
          [-h * 0.08, h * 0.52, h * 0.6, h * 0.06],
          [h * 0.08, h * 0.8, h * 0.94, h * 0.04],
          [h * 0.45, h * 0.94, h * 1.04, h * 0.01],
          [h * 0.84, h * 0.8, h * 0.9],
          [h * 1.05, h * 0.46, h * 0.54],
          [h * 1.12, h * 0.3, h * 0.36],
        ],
      ),
      at([0, h * 0.48, h * 0.34], block('ink', [h * 0.78, h * 0.46, h * 0.46], 0.03)),
      at([0, h * 0.5, h * 0.38], block(glow, [h * 0.64, h * 0.26, h * 0.42], 0.025)),
      pair(at([h * 0.46, h * 0.42, 0], block(trim, [h * 0.14, h * 0.36, h * 0.36], 0.02))),
    ),
  );
