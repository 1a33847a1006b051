import { at, block, group, on, pair, type Solid, slab, turned } from '../../../kit/solids';
import type { Colors } from './Wearer';

/** Blades of steel on a folding arm; they begin at a figure's back. */
export function steelWings({ main, second, trim, glow }: Colors, span: number): Solid {
  const feather = (length: number, width: number, turn: number, paint: typeof main): Solid =>
    turned(
      [0, 0, turn],
      slab(
        paint,
        [
          [-width * 0.4, 0.02],
          [-width * 0.5, -length * 0.7],
          [0, -length],
          [width * 0.5, -length * 0.6],
          [width * 0.4, 0.02],
        ],
        0.03,
      ),
    );
  const arm = span * 0.5;
  return group(
    on('root', block(second, [0.2, 0.26, 0.12], 0.03), at([0, 0, -0.07], block(glow, [0.06, 0.16, 0.02]))),
    pair(
      on(
        'wing_L',
        at([arm * 0.5, 0.07, -0.05], turned([0, 12, 17], block(second, [arm * 1.06, 0.08, 0.08], 0.015))),
        at([arm * 0.3, 0, -0.05], feather(0.42, 0.13, 4, main)),
        at([arm * 0.56, 0.06, -0.08], feather(0.56, 0.14, 12, main)),
        at([arm * 0.82, 0.12, -0.1], feather(0.68, 0.15, 20, main)),
      ),
      on(
        'tip_L',
        at([0, 0, 0], block(trim, [0.12, 0.12, 0.1], 0.025)),
        at([arm * 0.34, 0.1, -0.03], turned([0, 10, 20], block(second, [arm * 0.76, 0.06, 0.06], 0.012))),
        at([0.05, 0, -0.02], feather(0.76, 0.15, 28, main)),
        at([arm * 0.3, 0.08, -0.03], feather(0.8, 0.15, 40, main)),
        at([arm * 0.54, 0.16, -0.04], feather(0.74, 0.14, 54, main)),
        at([arm * 0.7, 0.22, -0.05], feather(0.6, 0.12, 70, trim)),
        at([arm * 0.34, 0.12, 0.01], turned([0, 10, 20], block(glow, [arm * 0.6, 0.02, 0.02]))),
      ),
    ),
  );
}
