import { at, block, loft, on, pair, turned } from '../../../kit/solids';
import type { Part } from './Wearer';

/** Three layers of plate on each shoulder. */
export const heavyPauldrons: Part = ({ colors: { main, trim, second }, thick: t }) =>
  pair(
    on(
      'upperarm_L',
      at(
        [0.01 * t, 0.02 * t, 0],
        turned(
          [0, 0, 14],
          loft(second, [
            [-0.17 * t, 0.17 * t, 0.2 * t],
            [-0.05 * t, 0.19 * t, 0.22 * t],
          ]),
          loft(
            [trim, main, main],
            [
              [-0.1 * t, 0.225 * t, 0.27 * t, 0, 0.01 * t],
              [-0.075 * t, 0.235 * t, 0.28 * t, 0, 0.01 * t],
              [0.05 * t, 0.21 * t, 0.25 * t],
              [0.1 * t, 0.1 * t, 0.13 * t, 0, -0.02 * t],
            ],
          ),
        ),
      ),
    ),
  );

/** One plate on each shoulder. */
export const lightPauldrons: Part = ({ colors: { main }, thick: t }) =>
  pair(
    on(
      'upperarm_L',
      at(
        [0.012 * t, 0.015 * t, 0],
        turned(
          [0, 0, 12],
          loft(main, [
            [-0.11 * t, 0.15 * t, 0.18 * t, 0, 0.015 * t],
            [-0.03 * t, 0.17 * t, 0.2 * t, 0, 0.005 * t],
            [0.06 * t, 0.12 * t, 0.15 * t, 0, -0.01 * t],
          ]),
        ),
      ),
    ),
  );

/** A single large plate with a raised edge that shields the neck. */
export const guardPlate: Part = ({ colors: { main, trim }, thick: t }) =>
  on(
    'upperarm_L',
    at([0.03 * t, 0.13 * t, 0], turned([0, 0, -24], block(main, [0.045 * t, 0.2 * t, 0.26 * t], 0.015))),
    at([0.0, 0.225 * t, 0], turned([0, 0, -24], block(trim, [0.05 * t, 0.03 * t, 0.26 * t], 0.01))),
  );
