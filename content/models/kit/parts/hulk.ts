import { at, ball, block, group, loft, on, pair, type Solid, tube, turned } from '../../../kit/solids';
import type { Part } from './Wearer';

/** A trunk like a boulder, with growths on its back and a core that burns through the skin. */
export const hulk: Part = ({
  body: { chest, belly, head: h },
  colors: { main, second, trim, glow },
  thick: t,
}) => {
  const rock = (x: number, y: number, z: number, size: number, turn: number): Solid =>
    at(
      [x * t, chest * y, z * t],
      turned([-24, turn, turn * 0.6], ball(trim, size * t, size * 1.15 * t, 'six')),
    );
  return group(
    on(
      'hips',
      loft(second, [
        [-0.15 * t, 0.16 * t, 0.15 * t],
        [-0.07 * t, 0.32 * t, 0.26 * t],
        [0.05 * t, 0.34 * t, 0.28 * t],
        [0.1 * t, 0.3 * t, 0.25 * t],
      ]),
      at([0, -0.1 * t, 0.12 * t], block(second, [0.16 * t, 0.2 * t, 0.03 * t])),
    ),
    on(
      'spine',
      loft(main, [
        [-belly * 0.4, 0.3 * t, 0.25 * t],
        [belly * 0.8, 0.36 * t, 0.3 * t, 0.01 * t],
      ]),
    ),
    on(
      'chest',
      loft(
        main,
        [
          [-chest * 0.1, 0.34 * t, 0.29 * t],
          [chest * 0.3, 0.48 * t, 0.38 * t],
          [chest * 0.7, 0.6 * t, 0.42 * t, -0.01 * t],
          [chest * 1.0, 0.54 * t, 0.38 * t, -0.05 * t],
          [chest * 1.22, 0.28 * t, 0.24 * t, -0.08 * t],
        ],
        'cut',
      ),
      // the skin has burst over the core
      at([0, chest * 0.42, 0.17 * t], ball(glow, 0.14 * t, 0.18 * t, 'six')),
      pair(
        at(
          [0.14 * t, chest * 0.82, 0.163 * t],
          turned(
            [-12, 12, -7],
            loft(main, [
              [-0.1 * t, 0.14 * t, 0.05 * t, -0.01 * t, -0.03 * t],
              [-0.05 * t, 0.23 * t, 0.1 * t, 0, -0.01 * t],
              [0.04 * t, 0.26 * t, 0.1 * t],
              [0.1 * t, 0.2 * t, 0.04 * t, -0.02 * t, 0.02 * t],
            ]),
          ),
        ),
        at([0.1 * t, chest * 0.2, 0.165 * t], turned([0, 12, 6], block(main, [0.14 * t, 0.1 * t, 0.08 * t]))),
        at(
          [0.1 * t, chest * 0.46, 0.19 * t],
          turned([0, 16, 34], block(glow, [0.12 * t, 0.022 * t, 0.03 * t])),
        ),
        at(
          [0.05 * t, chest * 0.1, 0.19 * t],
          turned([0, 0, -20], block(glow, [0.02 * t, 0.12 * t, 0.03 * t])),
        ),
      ),
      rock(0.14, 0.95, -0.2, 0.2, 20),
      rock(-0.12, 0.8, -0.22, 0.24, -34),
      rock(0.02, 0.5, -0.24, 0.17, 8),
    ),
    on(
      'skull',
      loft(
        [main, main, second, second],
        [
          [-h * 0.1, h * 0.62, h * 0.66, h * 0.16],
          [h * 0.24, h * 0.86, h * 0.92, h * 0.14],
          [h * 0.54, h * 0.82, h * 0.94, h * 0.08],
          [h * 0.66, h * 0.92, h * 1.04, h * 0.08],
          [h * 0.96, h * 0.5, h * 0.62, -h * 0.02],
        ],
        'keel',
      ),
      pair(
        at([h * 0.2, h * 0.46, h * 0.44], turned([0, 26, -10], block(glow, [h * 0.2, h * 0.1, h * 0.14]))),
      ),
      pair(
        at(
          [h * 0.2, h * 0.04, h * 0.5],
          tube(
            'bone',
            [
              [0, 0, 0, h * 0.12],
              [h * 0.04, h * 0.26, 0.02, 0.005],
            ],
            4,
          ),
        ),
      ),
    ),
  );
};

/** Arms that reach the ground, one of them grown over with rock. */
export const boulderArms: Part = ({
  body: { upperarm, forearm },
  colors: { main, trim, glow },
  thick: t,
}) => {
  const fist = (paint: typeof main): Solid =>
    at([0, -0.08 * t, 0.01 * t], block(paint, [0.2 * t, 0.19 * t, 0.22 * t], 0.04 * t));
  const arm = (side: 'L' | 'R'): Solid[] => [
    on(
      `upperarm_${side}`,
      loft(main, [
        [-upperarm - 0.03, 0.13 * t, 0.14 * t],
        [-upperarm * 0.4, 0.19 * t, 0.2 * t],
        [0.02, 0.22 * t, 0.24 * t],
        [0.1 * t, 0.12 * t, 0.15 * t],
      ]),
    ),
    on(
      `forearm_${side}`,
      loft(main, [
        [-forearm, 0.15 * t, 0.16 * t],
        [-forearm * 0.6, 0.21 * t, 0.22 * t],
        [0.03, 0.14 * t, 0.15 * t],
      ]),
    ),
    on(`hand_${side}`, fist(side === 'R' ? trim : main)),
  ];
  return group(
    ...arm('L'),
    ...arm('R'),
    on(
      'forearm_R',
      loft(
        trim,
        [
          [-forearm * 1.02, 0.24 * t, 0.25 * t],
          [-forearm * 0.6, 0.29 * t, 0.3 * t],
          [-forearm * 0.2, 0.2 * t, 0.21 * t],
        ],
        'six',
      ),
      at([-0.13 * t, -forearm * 0.6, 0.04 * t], block(glow, [0.04 * t, forearm * 0.5, 0.05 * t])),
    ),
    on('upperarm_R', at([-0.04 * t, 0.04 * t, 0], turned([0, 0, 16], ball(trim, 0.32 * t, 0.26 * t, 'six')))),
    on('upperarm_L', at([0.05 * t, 0.05 * t, 0], turned([0, 0, -16], ball(trim, 0.22 * t, 0.18 * t, 'six')))),
  );
};

/** Short, thick legs. */
export const stumps: Part = ({ body: { thigh, shin, ankle }, colors: { main, second }, thick: t }) =>
  pair(
    on(
      'thigh_L',
      loft(second, [
        [-thigh - 0.03, 0.16 * t, 0.17 * t],
        [-thigh * 0.4, 0.2 * t, 0.22 * t],
        [0.03 * t, 0.18 * t, 0.2 * t],
      ]),
    ),
    on(
      'shin_L',
      loft(
        [main, main, second],
        [
          [-shin * 0.95, 0.15 * t, 0.16 * t],
          [-shin * 0.5, 0.18 * t, 0.2 * t],
          [-shin * 0.2, 0.19 * t, 0.2 * t],
          [0.04, 0.13 * t, 0.14 * t],
        ],
      ),
    ),
    on(
      'foot_L',
      loft(main, [
        [-ankle, 0.2 * t, 0.3 * t, 0.04 * t],
        [-ankle + 0.06 * t, 0.19 * t, 0.25 * t, 0.03 * t],
        [0.04 * t, 0.14 * t, 0.15 * t],
      ]),
    ),
  );
