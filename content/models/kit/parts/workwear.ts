import type { Paint } from '../../../kit/paint';
import { at, ball, block, group, loft, on, pair, sheet, turned } from '../../../kit/solids';
import type { Part } from './Wearer';

// What people wore on the day the Ring fell. Nobody has changed since.

/** A shirt, and the belt below it; `paunch` runs from 0 to 1. */
export const shirt =
  (paunch = 0): Part =>
  ({ body: { chest, belly }, colors: { main, second }, thick: t }) =>
    group(
      on(
        'hips',
        loft(second, [
          [-0.14 * t, 0.15 * t, 0.14 * t],
          [-0.07 * t, 0.31 * t, 0.24 * t],
          [0.05 * t, (0.32 + 0.03 * paunch) * t, (0.24 + 0.06 * paunch) * t, 0.03 * paunch * t],
        ]),
        loft('leather', [
          [0.02 * t, (0.34 + 0.04 * paunch) * t, (0.26 + 0.08 * paunch) * t, 0.03 * paunch * t],
          [0.075 * t, (0.34 + 0.05 * paunch) * t, (0.26 + 0.09 * paunch) * t, 0.035 * paunch * t],
        ]),
      ),
      on(
        'spine',
        loft(main, [
          [-belly * 0.5, (0.3 + 0.08 * paunch) * t, (0.22 + 0.14 * paunch) * t, 0.04 * paunch * t],
          [belly * 0.5, (0.3 + 0.14 * paunch) * t, (0.22 + 0.24 * paunch) * t, 0.07 * paunch * t],
          [belly * 1.5, (0.32 + 0.08 * paunch) * t, (0.24 + 0.14 * paunch) * t, 0.04 * paunch * t],
        ]),
      ),
      on(
        'chest',
        loft(main, [
          [-0.04 * t, (0.3 + 0.08 * paunch) * t, (0.22 + 0.12 * paunch) * t, 0.03 * paunch * t],
          [chest * 0.45, (0.38 + 0.04 * paunch) * t, (0.28 + 0.04 * paunch) * t],
          [chest * 0.84, 0.4 * t, 0.26 * t, -0.01 * t],
          [chest * 1.06, 0.22 * t, 0.19 * t, -0.01 * t],
        ]),
      ),
    );

/** Sleeves rolled up over the dead arms. */
export const rolledSleeves: Part = ({ body: { upperarm, forearm }, colors: { main, skin }, thick: t }) =>
  pair(
    on(
      'upperarm_L',
      loft(main, [
        [-upperarm - 0.02, 0.12 * t, 0.13 * t],
        [-upperarm * 0.5, 0.15 * t, 0.16 * t],
        [0.03, 0.16 * t, 0.18 * t],
        [0.08 * t, 0.09 * t, 0.11 * t],
      ]),
    ),
    on(
      'forearm_L',
      loft(
        [skin, skin, main],
        [
          [-forearm - 0.01, 0.1 * t, 0.11 * t],
          [-forearm * 0.45, 0.155 * t, 0.165 * t],
          [-forearm * 0.28, 0.16 * t, 0.17 * t],
          [0.03, 0.13 * t, 0.14 * t],
        ],
      ),
    ),
    on('hand_L', at([0, -0.06 * t, 0.005], block(skin, [0.13 * t, 0.14 * t, 0.15 * t], 0.03 * t))),
  );

/** Long sleeves with cuffs, and gloves. */
export const longSleeves: Part = ({ body: { upperarm, forearm }, colors: { main, trim, hair }, thick: t }) =>
  pair(
    on(
      'upperarm_L',
      loft(main, [
        [-upperarm - 0.02, 0.12 * t, 0.13 * t],
        [-upperarm * 0.5, 0.14 * t, 0.15 * t],
        [0.03, 0.16 * t, 0.18 * t],
        [0.08 * t, 0.09 * t, 0.11 * t],
      ]),
    ),
    on(
      'forearm_L',
      loft(
        [trim, main, main],
        [
          [-forearm - 0.01, 0.14 * t, 0.15 * t],
          [-forearm * 0.78, 0.14 * t, 0.15 * t],
          [-forearm * 0.76, 0.125 * t, 0.135 * t],
          [0.03, 0.125 * t, 0.135 * t],
        ],
      ),
    ),
    on('hand_L', at([0, -0.06 * t, 0.005], block(hair, [0.12 * t, 0.14 * t, 0.14 * t], 0.03 * t))),
  );

/** Trousers with turn-ups, and heavy shoes. */
export const trousers: Part = ({ body: { thigh, shin, ankle }, colors: { second }, thick: t }) =>
  pair(
    on(
      'thigh_L',
      loft(second, [
        [-thigh - 0.03, 0.15 * t, 0.16 * t],
        [-thigh * 0.5, 0.175 * t, 0.19 * t],
        [-0.03, 0.185 * t, 0.215 * t],
        [0.05 * t, 0.13 * t, 0.16 * t],
      ]),
    ),
    on(
      'shin_L',
      loft(second, [
        [-shin * 0.92, 0.16 * t, 0.175 * t],
        [-shin * 0.8, 0.16 * t, 0.175 * t],
        [-shin * 0.4, 0.145 * t, 0.16 * t],
        [0.03, 0.14 * t, 0.15 * t],
      ]),
    ),
    on(
      'foot_L',
      loft('rubber', [
        [-ankle, 0.16 * t, 0.34 * t, 0.055 * t],
        [-ankle + 0.05 * t, 0.155 * t, 0.31 * t, 0.05 * t],
        [0.06 * t, 0.12 * t, 0.14 * t],
      ]),
    ),
  );

/** A waistcoat that shines in headlights. */
export const brightVest: Part = ({ body: { chest, belly }, colors: { trim }, thick: t }) =>
  group(
    on(
      'spine',
      loft(
        [trim, 'white', trim],
        [
          [-belly * 0.3, 0.34 * t, 0.26 * t],
          [belly * 0.3, 0.345 * t, 0.265 * t],
          [belly * 0.85, 0.35 * t, 0.27 * t],
          [belly * 1.4, 0.36 * t, 0.28 * t],
        ],
      ),
    ),
    on(
      'chest',
      loft(trim, [
        [-0.02 * t, 0.35 * t, 0.27 * t],
        [chest * 0.45, 0.42 * t, 0.31 * t],
        [chest * 0.86, 0.4 * t, 0.285 * t, -0.01 * t],
        [chest * 1.02, 0.28 * t, 0.23 * t, -0.01 * t],
      ]),
      pair(at([0.12 * t, chest * 0.46, 0], block('white', [0.05 * t, chest * 0.9, 0.315 * t]))),
    ),
  );

/** Cloth that lies around the front: its rows are heights, with how far out and how wide it is there. */
const around = (
  paint: Paint,
  t: number,
  rows: readonly (readonly [y: number, out: number, width: number])[],
) =>
  sheet(
    paint,
    rows.map(([y, out, width]) =>
      [-1, -0.5, 0, 0.5, 1].map((x) => [(x * width * t) / 2, y, (out - x * x * width * 0.1) * t] as const),
    ),
    0.025 * t,
  );

/** An apron of cloth over the clothes, with a pocket. */
export const bib =
  (paint: Paint, paunch = 0): Part =>
  ({ body: { thigh, chest, belly }, colors: { trim }, thick: t }) => {
    const out = 0.16 + 0.155 * paunch;
    const wide = 0.36 + 0.1 * paunch;
    return group(
      on(
        'hips',
        around(paint, t, [
          [-thigh * 0.72, out + 0.05, wide + 0.06],
          [-thigh * 0.2, out + 0.03, wide + 0.04],
          [0.08 * t, out, wide],
        ]),
        at(
          [0, -thigh * 0.2, (out + 0.035) * t],
          turned([-6, 0, 0], block(trim, [0.2 * t, 0.1 * t, 0.03 * t])),
        ),
      ),
      on(
        'spine',
        around(paint, t, [
          [-belly * 0.6, out, wide],
          [belly * 0.5, out + 0.01 * paunch, wide],
          [belly * 1.7, out - 0.04 * paunch, wide * 0.9],
        ]),
      ),
      on(
        'chest',
        around(paint, t, [
          [-0.02 * t, 0.165 + 0.1 * paunch, wide * 0.9],
          [chest * 0.3, 0.165 + 0.05 * paunch, 0.3],
          [chest * 0.7, 0.165 + 0.01 * paunch, 0.26],
        ]),
      ),
    );
  };

/** Upright stripes on whatever is below. */
export const stripes =
  (paint: Paint): Part =>
  ({ body: { chest, belly }, thick: t }) =>
    group(
      on(
        'chest',
        ...[-0.17, -0.102, -0.034, 0.034, 0.102, 0.17].map((x) =>
          at(
            [x * t, chest * 0.42, -0.002 * t],
            block(paint, [0.034 * t, chest * 0.92, (0.322 - Math.abs(x) * 0.3) * t]),
          ),
        ),
      ),
      on(
        'spine',
        ...[-0.13, -0.034, 0.034, 0.13].map((x) =>
          at([x * t, belly * 0.4, 0], block(paint, [0.045 * t, belly * 1.8, (0.25 - Math.abs(x) * 0.1) * t])),
        ),
      ),
    );

/** Buttons in two rows, and a stiff collar. */
export const buttons: Part = ({ body: { chest }, colors: { trim }, thick: t }) =>
  on(
    'chest',
    loft(trim, [
      [chest * 0.98, 0.25 * t, 0.22 * t],
      [chest * 1.2, 0.23 * t, 0.21 * t, -0.01 * t],
    ]),
    pair(
      ...[0.1, 0.4, 0.7].map((y) =>
        at(
          [0.08 * t, chest * y, 0.142 * t],
          turned([0, 0, 45], block(trim, [0.045 * t, 0.045 * t, 0.03 * t])),
        ),
      ),
    ),
  );

/** Every big one has it around his neck. */
export const boardingPass: Part = ({ body: { chest }, thick: t }) =>
  on(
    'chest',
    at(
      [-0.04 * t, chest * 0.5, 0.168 * t],
      turned(
        [-6, 0, 8],
        block('bone', [0.11 * t, 0.17 * t, 0.02 * t]),
        at([0, 0.045 * t, 0.006 * t], block('blue', [0.11 * t, 0.045 * t, 0.02 * t])),
        at(
          [0.03 * t, 0.17 * t, -0.02 * t],
          turned([-8, 0, -14], block('leather', [0.007 * t, 0.2 * t, 0.007 * t])),
        ),
        at(
          [-0.03 * t, 0.17 * t, -0.02 * t],
          turned([-8, 0, 14], block('leather', [0.007 * t, 0.2 * t, 0.007 * t])),
        ),
      ),
    ),
  );

/** A lantern at the belt, for the way home in the morning. */
export const beltLantern: Part = ({ thick: t }) =>
  on(
    'hips',
    at(
      [0.23 * t, -0.06 * t, 0.1 * t],
      block('steelDark', [0.13 * t, 0.04 * t, 0.13 * t]),
      at([0, -0.09 * t, 0], ball('glowAmber', 0.15 * t, 0.17 * t, 'six')),
      at([0, -0.18 * t, 0], block('steelDark', [0.13 * t, 0.04 * t, 0.13 * t])),
    ),
  );
