import { at, ball, block, group, loft, lying, on, pair, tube, turned } from '../../../kit/solids';
import type { Part } from './Wearer';

/** An officer's cap with a short peak. */
export const cap: Part = ({ body: { head: h }, colors: { main, hair, trim } }) =>
  on(
    'skull',
    loft(hair, [
      [h * 0.3, h * 0.66, h * 0.52, -h * 0.16],
      [h * 0.66, h * 0.72, h * 0.76, -h * 0.05],
    ]),
    loft(
      [trim, main, main],
      [
        [h * 0.66, h * 0.72, h * 0.86, h * 0.01],
        [h * 0.78, h * 0.74, h * 0.88, h * 0.01],
        [h * 1.06, h * 0.96, h * 1.08, -h * 0.02],
        [h * 1.14, h * 0.7, h * 0.8, -h * 0.06],
      ],
      'round',
    ),
    at([0, h * 0.68, h * 0.46], turned([16, 0, 0], block('ink', [h * 0.6, h * 0.06, h * 0.34]))),
    at([0, h * 0.92, h * 0.5], block('amber', [h * 0.14, h * 0.14, h * 0.06])),
  );

/** Short hair, a beard, and goggles pushed up. */
export const beard: Part = ({ body: { head: h }, colors: { hair } }) =>
  on(
    'skull',
    loft(
      hair,
      [
        [h * 0.34, h * 0.66, h * 0.44, -h * 0.2],
        [h * 0.62, h * 0.76, h * 0.74, -h * 0.08],
        [h * 0.8, h * 0.76, h * 0.9, 0],
        [h * 1.08, h * 0.42, h * 0.54, -h * 0.06],
      ],
      'keel',
    ),
    loft(
      hair,
      [
        [-h * 0.16, h * 0.3, h * 0.24, h * 0.3],
        [h * 0.06, h * 0.56, h * 0.56, h * 0.18],
        [h * 0.24, h * 0.66, h * 0.66, h * 0.12],
      ],
      'keel',
    ),
    loft('leather', [
      [h * 0.74, h * 0.78, h * 0.94],
      [h * 0.84, h * 0.78, h * 0.94],
    ]),
    pair(
      at(
        [h * 0.18, h * 0.8, h * 0.44],
        turned([-14, 22, 0], block('steelLight', [h * 0.3, h * 0.24, h * 0.12])),
      ),
    ),
  );

/** Hair tied in a knot, and a white mask below the eyes. */
export const surgeon: Part = ({ body: { head: h }, colors: { hair, main } }) =>
  on(
    'skull',
    loft(
      hair,
      [
        [h * 0.2, h * 0.62, h * 0.42, -h * 0.2],
        [h * 0.56, h * 0.76, h * 0.68, -h * 0.1],
        [h * 0.78, h * 0.78, h * 0.92, 0],
        [h * 1.1, h * 0.38, h * 0.5, -h * 0.06],
      ],
      'keel',
    ),
    at([0, h * 0.92, -h * 0.5], ball(hair, h * 0.4, h * 0.4, 'six')),
    loft(
      main,
      [
        [-h * 0.03, h * 0.4, h * 0.44, h * 0.16],
        [h * 0.12, h * 0.56, h * 0.74, h * 0.11],
        [h * 0.34, h * 0.66, h * 0.84, h * 0.06],
      ],
      'keel',
    ),
  );

/** A round helmet with a lamp. */
export const fieldHelmet: Part = ({ body: { head: h }, colors: { main, second, glow } }) =>
  on(
    'skull',
    loft(
      [main, main, main],
      [
        [h * 0.52, h * 0.98, h * 1.1, -h * 0.01],
        [h * 0.6, h * 0.94, h * 1.04, -h * 0.01],
        [h * 0.92, h * 0.78, h * 0.88, -h * 0.02],
        [h * 1.14, h * 0.4, h * 0.48, -h * 0.03],
      ],
      'round',
    ),
    pair(at([h * 0.37, h * 0.3, h * 0.06], block(second, [h * 0.06, h * 0.56, h * 0.12]))),
    at([h * 0.3, h * 0.84, h * 0.42], block(glow, [h * 0.14, h * 0.12, h * 0.14])),
  );

/** A heavy spanner. */
export const spanner: Part = ({ thick: t }) =>
  on(
    'hand_R',
    at(
      [0, -0.06 * t, 0.01],
      lying('steelLight', [
        [-0.16, 0.05, 0.035],
        [0.3, 0.05, 0.035],
      ]),
      at([0, 0, 0.34], block('steelLight', [0.05, 0.16, 0.1], 0.015)),
      at([0, 0.055, 0.42], block('steelLight', [0.05, 0.05, 0.1])),
      at([0, -0.055, 0.42], block('steelLight', [0.05, 0.05, 0.1])),
    ),
  );

/** A case with a red sign on each side. */
export const medicineBag: Part = ({ thick: t }) =>
  on(
    'back',
    at([0, -0.04 * t, -0.05 * t], block('white', [0.32 * t, 0.3 * t, 0.15 * t], 0.03)),
    at([0, -0.03 * t, -0.13 * t], block('red', [0.16 * t, 0.05 * t, 0.02 * t])),
    at([0, -0.03 * t, -0.13 * t], block('red', [0.05 * t, 0.16 * t, 0.02 * t])),
  );

/** An apron of leather with tools in it. */
export const apron: Part = ({ thick: t, body: { thigh }, colors: { trim } }) =>
  group(
    on(
      'hips',
      at(
        [0, -thigh * 0.3, 0.135 * t],
        turned([-5, 0, 0], block('leather', [0.3 * t, thigh * 0.72, 0.03 * t])),
        at([0.07 * t, thigh * 0.12, 0.02 * t], block(trim, [0.1 * t, 0.09 * t, 0.03 * t])),
      ),
    ),
    on('chest', at([0, 0.02 * t, 0.145 * t], block('leather', [0.22 * t, 0.24 * t, 0.02 * t]))),
  );

/** Something to call the other end of the world with. */
export const headset: Part = ({ body: { head: h }, colors: { glow } }) =>
  on(
    'skull',
    pair(at([h * 0.4, h * 0.44, 0], block('rubber', [h * 0.14, h * 0.3, h * 0.3]))),
    tube(
      'rubber',
      [
        [h * 0.42, h * 0.36, h * 0.1, h * 0.06],
        [h * 0.26, h * 0.12, h * 0.52, h * 0.05],
      ],
      4,
    ),
    at([h * 0.46, h * 0.44, 0], block(glow, [h * 0.06, h * 0.12, h * 0.12])),
  );
