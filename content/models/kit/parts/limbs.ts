import { at, block, loft, on, pair, type Solid, turned } from '../../../kit/solids';
import type { Part } from './Wearer';

/** A closed hand; what it holds goes through its middle. */
const fist = (t: number): Solid =>
  at([0, -0.06 * t, 0.005], block('rubber', [0.1 * t, 0.13 * t, 0.13 * t], 0.025 * t));

/** Sleeves and armoured forearms. */
export const arms: Part = ({ body: { upperarm, forearm }, colors: { main, second, trim }, thick: t }) =>
  pair(
    on(
      'upperarm_L',
      loft(second, [
        [-upperarm - 0.02, 0.1 * t, 0.11 * t],
        [-upperarm * 0.5, 0.125 * t, 0.135 * t],
        [0.02, 0.13 * t, 0.15 * t],
        [0.06 * t, 0.08 * t, 0.1 * t],
      ]),
    ),
    on(
      'forearm_L',
      loft(
        [second, trim, main, main],
        [
          [-forearm - 0.01, 0.08 * t, 0.09 * t],
          [-forearm * 0.94, 0.115 * t, 0.13 * t],
          [-forearm * 0.8, 0.12 * t, 0.135 * t],
          [-forearm * 0.2, 0.15 * t, 0.165 * t],
          [0.03, 0.1 * t, 0.11 * t],
        ],
      ),
    ),
    on('hand_L', fist(t)),
  );

/** Gauntlets as thick as the thighs. */
export const bigFists: Part = ({
  body: { upperarm, forearm },
  colors: { main, second, trim, glow },
  thick: t,
}) =>
  pair(
    on(
      'upperarm_L',
      loft(second, [
        [-upperarm - 0.02, 0.105 * t, 0.115 * t],
        [-upperarm * 0.5, 0.13 * t, 0.14 * t],
        [0.02, 0.135 * t, 0.155 * t],
        [0.06 * t, 0.08 * t, 0.1 * t],
      ]),
    ),
    on(
      'forearm_L',
      loft(
        [trim, main, main, trim, second],
        [
          [-forearm * 1.02, 0.16 * t, 0.18 * t],
          [-forearm * 0.86, 0.18 * t, 0.2 * t],
          [-forearm * 0.5, 0.19 * t, 0.21 * t],
          [-forearm * 0.18, 0.16 * t, 0.17 * t],
          [-forearm * 0.08, 0.14 * t, 0.15 * t],
          [0.03, 0.1 * t, 0.11 * t],
        ],
      ),
      at([0.09 * t, -forearm * 0.55, 0], block(glow, [0.03 * t, forearm * 0.4, 0.05 * t], 0.008)),
    ),
    on('hand_L', at([0, -0.07 * t, 0.005], block('rubber', [0.14 * t, 0.15 * t, 0.16 * t], 0.03 * t))),
  );

/** Trousers, knee plates, greaves and boots. */
export const legs: Part = ({ body: { thigh, shin, ankle }, colors: { main, second }, thick: t }) =>
  pair(
    on(
      'thigh_L',
      loft(second, [
        [-thigh - 0.03, 0.13 * t, 0.14 * t],
        [-thigh * 0.55, 0.165 * t, 0.18 * t],
        [-0.04, 0.185 * t, 0.21 * t],
        [0.05 * t, 0.13 * t, 0.16 * t],
      ]),
    ),
    on(
      'shin_L',
      loft(
        [second, main, main, main],
        [
          [-shin * 0.96, 0.115 * t, 0.125 * t, -0.005],
          [-shin * 0.78, 0.13 * t, 0.155 * t, -0.005],
          [-shin * 0.34, 0.16 * t, 0.19 * t, -0.012],
          [-shin * 0.06, 0.14 * t, 0.16 * t],
          [0.02, 0.1 * t, 0.11 * t],
        ],
        'keel',
      ),
      at([0, 0.01, 0.075 * t], turned([10, 0, 0], block(main, [0.13 * t, 0.15 * t, 0.06 * t], 0.022))),
    ),
    on(
      'foot_L',
      loft(
        ['rubber', second, second],
        [
          [-ankle, 0.15 * t, 0.34 * t, 0.055 * t],
          [-ankle + 0.035, 0.15 * t, 0.335 * t, 0.055 * t],
          [-ankle + 0.085 * t, 0.135 * t, 0.25 * t, 0.025 * t],
          [0.07, 0.135 * t, 0.155 * t, -0.012],
        ],
      ),
    ),
  );
