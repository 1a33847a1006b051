import { at, ball, block, loft, on, pair, tube, turned } from '../../../kit/solids';
import type { Part } from './Wearer';

/** A power cell with a light. */
export const cell: Part = ({ colors: { second, glow }, thick: t }) =>
  on(
    'back',
    block(second, [0.24 * t, 0.26 * t, 0.12 * t], 0.025),
    at([0, 0.02 * t, -0.06 * t], block(glow, [0.05 * t, 0.14 * t, 0.03 * t], 0.008)),
  );

/** Two coils that reach over the head. */
export const coils: Part = ({ colors: { second, glow, trim, main }, thick: t, body: { height } }) => {
  const top = height * 0.33;
  const rings = [0.3, 0.45, 0.6, 0.75].map((share) =>
    loft(
      'rust',
      [
        [top * share, (0.17 - share * 0.08) * t, (0.17 - share * 0.08) * t],
        [top * (share + 0.085), (0.17 - share * 0.08) * t, (0.17 - share * 0.08) * t],
      ],
      'round',
    ),
  );
  return on(
    'back',
    at([0, 0.02 * t, -0.05 * t], block(second, [0.4 * t, 0.36 * t, 0.2 * t], 0.04)),
    at([0, 0.04 * t, -0.15 * t], block(main, [0.2 * t, 0.26 * t, 0.08 * t], 0.03)),
    at([0, 0.04 * t, -0.19 * t], block(glow, [0.09 * t, 0.15 * t, 0.02 * t], 0.008)),
    pair(
      at(
        [0.17 * t, 0.1 * t, -0.07 * t],
        turned(
          [-8, 0, -16],
          tube(
            trim,
            [
              [0, -0.05, 0, 0.13 * t],
              [0, top * 0.25, 0, 0.12 * t],
              [0, top * 0.98, 0, 0.05 * t],
            ],
            8,
          ),
          ...rings,
          at([0, top * 1.05, 0], ball(glow, 0.13 * t)),
        ),
      ),
    ),
  );
};

/** A box of radio gear with two aerials. */
export const radio: Part = ({ colors: { second, trim, glow }, thick: t }) =>
  on(
    'back',
    at([0, -0.02 * t, -0.05 * t], block(second, [0.28 * t, 0.34 * t, 0.14 * t], 0.03)),
    at([0, 0.06 * t, -0.125 * t], block(glow, [0.14 * t, 0.04 * t, 0.02 * t], 0.006)),
    pair(
      tube(
        trim,
        [
          [0.1 * t, 0.12 * t, -0.08 * t, 0.03],
          [0.13 * t, 0.5 * t, -0.14 * t, 0.014],
        ],
        4,
      ),
    ),
  );
