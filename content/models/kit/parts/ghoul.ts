import { at, ball, block, group, loft, on, pair, type Solid, tube, turned } from '../../../kit/solids';
import type { Part } from './Wearer';

/** A starved trunk in the rest of a shirt; something glows between the ribs. */
export const gaunt: Part = ({ body: { chest }, colors: { main, second, glow }, thick: t }) => {
  const rib = (y: number, width: number): Solid =>
    at([0, chest * y, 0.02 * t], block(main, [width * t, 0.035 * t, 0.235 * t]));
  return group(
    on(
      'hips',
      loft(second, [
        [-0.13 * t, 0.14 * t, 0.13 * t],
        [-0.05 * t, 0.29 * t, 0.2 * t],
        [0.07 * t, 0.27 * t, 0.19 * t],
        [0.11 * t, 0.2 * t, 0.15 * t],
      ]),
    ),
    on(
      'spine',
      loft(main, [
        [-0.08 * t, 0.18 * t, 0.13 * t],
        [0.14 * t, 0.2 * t, 0.15 * t],
      ]),
    ),
    on(
      'chest',
      loft(glow, [
        [chest * 0.08, 0.24 * t, 0.15 * t],
        [chest * 0.6, 0.28 * t, 0.19 * t],
      ]),
      rib(0.12, 0.27),
      rib(0.32, 0.3),
      rib(0.52, 0.32),
      loft(
        [main, second, second],
        [
          [chest * 0.62, 0.34 * t, 0.25 * t],
          [chest * 0.72, 0.38 * t, 0.27 * t],
          [chest * 0.9, 0.37 * t, 0.24 * t, -0.02 * t],
          [chest * 1.08, 0.18 * t, 0.16 * t, -0.01 * t],
        ],
      ),
      // the shirt is torn off the left half of the back, where the spine shines through
      at(
        [-0.07 * t, chest * 0.35, -0.1 * t],
        loft(second, [
          [-chest * 0.5, 0.14 * t, 0.06 * t],
          [chest * 0.4, 0.2 * t, 0.08 * t],
        ]),
      ),
      at(
        [0.07 * t, chest * 0.4, -0.09 * t],
        loft(main, [
          [-chest * 0.44, 0.13 * t, 0.07 * t],
          [chest * 0.36, 0.17 * t, 0.07 * t],
        ]),
      ),
      ...[0.1, 0.38, 0.66].map((y) =>
        at(
          [0.05 * t, chest * y, -0.135 * t],
          turned([0, 0, 45], block(glow, [0.075 * t, 0.075 * t, 0.06 * t])),
        ),
      ),
    ),
  );
};

/** Thin arms with long claws. */
export const clawedArms: Part = ({ body: { upperarm, forearm }, colors: { main, second }, thick: t }) => {
  const claw = (x: number): Solid =>
    at(
      [x * t, -0.12 * t, 0.03 * t],
      turned(
        [190, 0, x * -60],
        tube(
          'bone',
          [
            [0, 0, 0, 0.035 * t],
            [0, 0.15 * t, 0, 0.006],
          ],
          4,
        ),
      ),
    );
  return pair(
    on(
      'upperarm_L',
      loft(main, [
        [-upperarm - 0.02, 0.08 * t, 0.085 * t],
        [-upperarm * 0.4, 0.1 * t, 0.11 * t],
        [0.02, 0.12 * t, 0.13 * t],
        [0.06 * t, 0.07 * t, 0.08 * t],
      ]),
      loft(second, [
        [-upperarm * 0.5, 0.12 * t, 0.13 * t],
        [0.03, 0.14 * t, 0.15 * t],
      ]),
    ),
    on(
      'forearm_L',
      loft(main, [
        [-forearm, 0.07 * t, 0.075 * t],
        [-forearm * 0.4, 0.115 * t, 0.12 * t],
        [0.02, 0.09 * t, 0.1 * t],
      ]),
    ),
    on(
      'hand_L',
      at([0, -0.05 * t, 0], block(main, [0.1 * t, 0.12 * t, 0.07 * t])),
      claw(-0.035),
      claw(0),
      claw(0.035),
    ),
  );
};

/** Torn trousers and bare feet. */
export const tornLegs: Part = ({ body: { thigh, shin, ankle }, colors: { main, second }, thick: t }) =>
  pair(
    on(
      'thigh_L',
      loft(second, [
        [-thigh - 0.02, 0.15 * t, 0.16 * t],
        [-thigh * 0.5, 0.15 * t, 0.165 * t],
        [-0.03, 0.165 * t, 0.185 * t],
        [0.05 * t, 0.11 * t, 0.14 * t],
      ]),
    ),
    on(
      'shin_L',
      loft(
        [main, main, second, second],
        [
          [-shin * 0.96, 0.08 * t, 0.09 * t],
          [-shin * 0.5, 0.1 * t, 0.115 * t],
          [-shin * 0.42, 0.15 * t, 0.16 * t],
          [-shin * 0.1, 0.15 * t, 0.16 * t],
          [0.02, 0.1 * t, 0.11 * t],
        ],
      ),
    ),
    on(
      'foot_L',
      loft(main, [
        [-ankle, 0.12 * t, 0.27 * t, 0.05 * t],
        [-ankle + 0.05 * t, 0.11 * t, 0.2 * t, 0.03 * t],
        [0.05, 0.08 * t, 0.1 * t],
      ]),
    ),
  );

/** A bald skull with a hanging jaw and one burning eye. */
export const ghoul: Part = ({ body: { head: h, neck }, colors: { main, skin, glow }, thick: t }) =>
  group(
    on(
      'neck',
      loft(main, [
        [-0.05, 0.12 * t, 0.12 * t],
        [neck + 0.03, 0.1 * t, 0.11 * t],
      ]),
    ),
    on(
      'skull',
      loft(main, [
        [h * 0.18, h * 0.5, h * 0.56, h * 0.08],
        [h * 0.4, h * 0.62, h * 0.76, h * 0.04],
        [h * 0.6, h * 0.78, h * 0.92, h * 0.0],
        [h * 0.86, h * 0.7, h * 0.82, -h * 0.05],
        [h * 1.04, h * 0.38, h * 0.46, -h * 0.08],
      ]),
      // brows over deep sockets
      at([0, h * 0.58, h * 0.38], turned([-14, 0, 0], block(main, [h * 0.66, h * 0.1, h * 0.2]))),
      at([0, h * 0.45, h * 0.36], block('ink', [h * 0.56, h * 0.17, h * 0.1])),
      at([h * 0.16, h * 0.45, h * 0.39], ball(glow, h * 0.2, h * 0.18, 'six')),
      at([0, h * 0.34, h * 0.42], block('ink', [h * 0.1, h * 0.1, h * 0.06])),
      // the mouth hangs open
      at([0, h * 0.14, h * 0.24], block('ink', [h * 0.4, h * 0.24, h * 0.3])),
      at([0, h * 0.22, h * 0.37], block('bone', [h * 0.32, h * 0.07, h * 0.05])),
      at(
        [0, h * 0.02, h * 0.14],
        turned(
          [18, 0, 5],
          loft(
            [main, skin],
            [
              [-h * 0.16, h * 0.34, h * 0.34, h * 0.08],
              [-h * 0.02, h * 0.48, h * 0.5, h * 0.06],
              [h * 0.04, h * 0.46, h * 0.48, h * 0.06],
            ],
          ),
          at([0, h * 0.06, h * 0.26], block('bone', [h * 0.28, h * 0.08, h * 0.05])),
        ),
      ),
    ),
  );
