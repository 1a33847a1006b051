import {
  at,
  block,
  group,
  loft,
  on,
  type Point,
  type Solid,
  sheet,
  slab,
  tube,
  turned,
} from '../../../kit/solids';
import type { Grip } from '../rigs/human';
import type { Part } from './Wearer';

/** What a hand holds: z runs to where the fist points, y up from the thumb. */
const held = (hand: 'hand_L' | 'hand_R', t: number, ...solids: readonly Solid[]): Solid =>
  on(hand, at([0, -0.06 * t, 0.01], turned([90, 0, 0], ...solids)));

/** A shield from the knees to the chin. */
export const towerShield: Part = ({ colors: { main, second, trim, glow }, thick: t, body: { height } }) => {
  const w = height * 0.2;
  const top = height * 0.3;
  const low = -height * 0.34;
  const row = (y: number, wide: number, bulge = 0) =>
    [-1, -0.55, 0, 0.55, 1].map((x) => [x * w * wide, y, 0.12 - Math.abs(x) ** 1.6 * 0.1 + bulge] as const);
  const band = (from: number, to: number) =>
    sheet(trim, [row(from, 0.97, 0.012), row(to, 0.97, 0.012)], 0.03);
  return held(
    'hand_L',
    t,
    at(
      [0, 0, 0.06],
      sheet(
        second,
        [
          row(low, 0.55, -0.012),
          row(low * 0.72, 1.06, -0.012),
          row(top * 0.8, 1.06, -0.012),
          row(top * 1.03, 0.82, -0.012),
        ],
        0.05,
      ),
      sheet(
        main,
        [row(low * 0.94, 0.5), row(low * 0.7, 0.94), row(top * 0.78, 0.94), row(top * 0.97, 0.74)],
        0.04,
      ),
      band(-0.03 * height, 0.03 * height),
      at(
        [0, 0, 0.14],
        loft(main, [
          [-0.1, 0.1, 0.04],
          [-0.05, 0.16, 0.07],
          [0.05, 0.16, 0.07],
          [0.1, 0.1, 0.04],
        ]),
      ),
      at([0, top * 0.62, 0.125], block(glow, [0.12, 0.03, 0.03], 0.008)),
    ),
    at([0, 0, 0.01], block('rubber', [0.05, 0.2, 0.06], 0.01)),
  );
};

/** A short hammer with a charged head. */
export const maul: Part = ({ colors: { second, trim, glow }, thick: t }) =>
  held(
    'hand_R',
    t,
    tube(
      'rubber',
      [
        [0, -0.16, 0, 0.045],
        [0, 0.5, 0, 0.045],
      ],
      6,
    ),
    at([0, -0.17, 0], block(trim, [0.06, 0.05, 0.06], 0.01)),
    at([0, 0.54, 0], block(second, [0.15, 0.17, 0.3], 0.035)),
    at([0, 0.54, 0.14], block('steelLight', [0.17, 0.19, 0.06], 0.02)),
    at([0, 0.54, -0.01], block(glow, [0.16, 0.05, 0.14], 0.01)),
  );

const blade = (side: number, t: number): Solid =>
  group(
    tube(
      'leather',
      [
        [0, 0, -0.09, 0.042],
        [0, 0, 0.09, 0.042],
      ],
      6,
    ),
    at([0, 0, 0.1], block('steelDark', [0.05, 0.13, 0.035], 0.01)),
    turned(
      [0, -90, 0],
      slab(
        'chrome',
        [
          [0.1, 0.035],
          [0.1, -0.045],
          [0.42, -0.075],
          [0.72, -0.04],
          [0.9, 0.055],
          [0.62, 0.03],
          [0.4, 0.015],
        ],
        0.03,
        0.013,
      ),
    ),
    at([side * 0.001, 0.0, 0.3 * t], block('glowAmber', [0.036, 0.014, 0.3], 0.004)),
  );

/** Two long curved blades. */
export const twinBlades: Part = ({ thick: t }) =>
  group(held('hand_L', t, blade(1, t)), held('hand_R', t, blade(-1, t)));

/** A rifle nearly as long as who carries it. */
export const longRifle: Part = ({ colors: { main, glow }, thick: t }) =>
  held(
    'hand_R',
    t,
    at([0, -0.01, 0], turned([16, 0, 0], block('leather', [0.045, 0.15, 0.06], 0.012))),
    at([0, 0.085, 0.12], block('steelDark', [0.065, 0.1, 0.46], 0.018)),
    at([0, 0.075, 0.44], block(main, [0.07, 0.075, 0.28], 0.018)),
    tube(
      'steelLight',
      [
        [0, 0.09, 0.5, 0.038],
        [0, 0.09, 1.12, 0.034],
      ],
      6,
    ),
    at([0, 0.09, 1.13], block('steelDark', [0.06, 0.065, 0.12], 0.012)),
    turned(
      [0, -90, 0],
      slab(
        'leather',
        [
          [-0.1, 0.12],
          [-0.38, 0.09],
          [-0.42, 0.09],
          [-0.42, -0.08],
          [-0.36, -0.08],
          [-0.1, 0.045],
        ],
        0.055,
      ),
    ),
    tube(
      'rubber',
      [
        [0, 0.185, -0.02, 0.06],
        [0, 0.185, 0.06, 0.042],
        [0, 0.185, 0.2, 0.042],
        [0, 0.185, 0.27, 0.068],
      ],
      6,
    ),
    at([0, 0.185, 0.272], block(glow, [0.036, 0.036, 0.012], 0.005)),
    at([0, -0.02, 0.2], turned([-12, 0, 0], block('steelDark', [0.04, 0.13, 0.08], 0.012))),
  );

/** Where the left hand lies on it, and where its shots leave, both seen from the right hand. */
export const rifleGrip: Grip = { at: [0.03, -0.42, 0], turn: [0, 0, 0] };
export const rifleMuzzle: Point = [0, -1.28, 0.1];
/** The head of the hammer, and the middle of a blade. */
export const maulHead: Point = [0, -0.07, 0.55];
export const bladeMiddle: Point = [0, -0.55, 0.01];
