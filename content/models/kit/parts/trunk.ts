import { at, block, group, loft, on, pair, type Solid, slab, turned } from '../../../kit/solids';
import type { Part } from './Wearer';

/** Trousers at the hips, with a belt and its pouches. */
export const belt: Part = ({ colors: { second, trim }, thick: t }) =>
  on(
    'hips',
    loft(second, [
      [-0.13 * t, 0.13 * t, 0.13 * t],
      [-0.07 * t, 0.3 * t, 0.22 * t],
      [0.05 * t, 0.31 * t, 0.23 * t],
      [0.1 * t, 0.26 * t, 0.2 * t],
    ]),
    loft('leather', [
      [0.015 * t, 0.33 * t, 0.25 * t],
      [0.075 * t, 0.32 * t, 0.24 * t],
    ]),
    at([0, 0.045 * t, 0.125 * t], block(trim, [0.085 * t, 0.07 * t, 0.03 * t])),
    pair(
      at(
        [0.15 * t, 0.01 * t, 0.07 * t],
        turned([0, 55, 0], block('leather', [0.09 * t, 0.11 * t, 0.06 * t])),
      ),
      at([0.1 * t, 0.02 * t, -0.12 * t], block('leather', [0.09 * t, 0.09 * t, 0.05 * t])),
    ),
  );

const waist: Part = ({ colors: { second }, thick: t }) =>
  on(
    'spine',
    loft(second, [
      [-0.06 * t, 0.24 * t, 0.18 * t],
      [0.12 * t, 0.27 * t, 0.2 * t],
    ]),
  );

/** A small light on the chest. */
const badge = (y: number, z: number, t: number, glow: Parameters<typeof block>[0]): Solid =>
  at([0, y, z], turned([-12, 0, 0], block(glow, [0.1 * t, 0.03 * t, 0.03 * t], 0.006)));

/** A heavy breastplate with ribs below it and a raised collar. */
export const cuirass: Part = (wearer) => {
  const { body, colors, thick: t } = wearer;
  const { chest } = body;
  const { main, second, trim, glow } = colors;
  return group(
    waist(wearer),
    on(
      'chest',
      loft(second, [
        [-0.02 * t, 0.29 * t, 0.22 * t],
        [chest * 0.3, 0.34 * t, 0.25 * t],
      ]),
      loft(
        main,
        [
          [chest * 0.12, 0.3 * t, 0.24 * t, 0.02 * t],
          [chest * 0.22, 0.37 * t, 0.29 * t, 0.02 * t],
          [chest * 0.55, 0.44 * t, 0.34 * t, 0.02 * t],
          [chest * 0.86, 0.42 * t, 0.29 * t, 0.005 * t],
          [chest * 1.0, 0.28 * t, 0.2 * t, -0.01 * t],
        ],
        'keel',
      ),
      badge(chest * 0.66, 0.165 * t, t, glow),
      loft(trim, [
        [chest * 0.94, 0.27 * t, 0.235 * t, -0.01 * t],
        [chest * 1.0, 0.28 * t, 0.245 * t, -0.01 * t],
      ]),
      loft(main, [
        [chest * 0.98, 0.25 * t, 0.22 * t, -0.01 * t],
        [chest * 1.18, 0.24 * t, 0.23 * t, -0.02 * t],
      ]),
    ),
  );
};

/** A close jacket with a plate on the chest. */
export const jacket: Part = (wearer) => {
  const { body, colors, thick: t } = wearer;
  const { chest } = body;
  const { main, second, trim, glow } = colors;
  return group(
    waist(wearer),
    on(
      'chest',
      loft(second, [
        [-0.02 * t, 0.27 * t, 0.2 * t],
        [chest * 0.5, 0.36 * t, 0.26 * t],
        [chest * 0.84, 0.38 * t, 0.24 * t],
        [chest * 1.02, 0.2 * t, 0.16 * t],
      ]),
      loft(
        main,
        [
          [chest * 0.18, 0.24 * t, 0.2 * t, 0.05 * t],
          [chest * 0.4, 0.32 * t, 0.22 * t, 0.055 * t],
          [chest * 0.8, 0.31 * t, 0.2 * t, 0.04 * t],
          [chest * 0.93, 0.22 * t, 0.15 * t, 0.03 * t],
        ],
        'keel',
      ),
      badge(chest * 0.62, 0.155 * t, t, glow),
      pair(
        at(
          [0.1 * t, chest * 0.5, 0],
          turned([0, 0, -4], block(trim, [0.035 * t, chest * 0.95, 0.27 * t], 0.008)),
        ),
      ),
    ),
  );
};

/** A coat that is open over a vest. */
export const coat: Part = ({ body: { chest }, colors: { main, second, trim, glow }, thick: t }) =>
  group(
    on(
      'spine',
      loft(main, [
        [-0.1 * t, 0.27 * t, 0.21 * t],
        [0.12 * t, 0.285 * t, 0.215 * t],
      ]),
    ),
    on(
      'chest',
      loft(main, [
        [-0.03 * t, 0.285 * t, 0.21 * t],
        [chest * 0.5, 0.37 * t, 0.27 * t],
        [chest * 0.84, 0.38 * t, 0.25 * t],
        [chest * 1.04, 0.22 * t, 0.18 * t],
      ]),
      loft(
        second,
        [
          [-0.02 * t, 0.13 * t, 0.2 * t, 0.02 * t],
          [chest * 0.45, 0.18 * t, 0.2 * t, 0.06 * t],
          [chest * 0.86, 0.2 * t, 0.16 * t, 0.06 * t],
          [chest * 1.02, 0.14 * t, 0.1 * t, 0.04 * t],
        ],
        'keel',
      ),
      badge(chest * 0.62, 0.158 * t, t, glow),
      loft(trim, [
        [chest * 0.96, 0.26 * t, 0.22 * t],
        [chest * 1.16, 0.24 * t, 0.22 * t, -0.01],
      ]),
    ),
  );

/** Plates that hang from the belt over the thighs. */
export const tassets: Part = ({ colors: { main }, thick: t }) =>
  on(
    'hips',
    pair(
      at(
        [0.15 * t, -0.06 * t, 0.03 * t],
        turned(
          [0, 62, 12],
          slab(
            main,
            [
              [-0.075 * t, 0.07 * t],
              [-0.085 * t, -0.07 * t],
              [-0.03 * t, -0.13 * t],
              [0.05 * t, -0.13 * t],
              [0.085 * t, -0.07 * t],
              [0.075 * t, 0.07 * t],
            ],
            0.035 * t,
          ),
        ),
      ),
    ),
  );
