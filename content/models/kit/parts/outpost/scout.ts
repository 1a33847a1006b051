import { at, ball, group, loft, lying, on, type Solid, sheet, sized, turned } from '../../../../kit/solids';
import { hoodRow } from '../heads';
import { inHand } from '../thing';
import type { Part } from '../Wearer';

const feather = (paint: 'ink' | 'steelDark', length: number): Solid =>
  loft(
    paint,
    [
      [-length, 0.012, 0.01],
      [-length * 0.55, 0.1, 0.03],
      [0.02, 0.06, 0.03],
    ],
    'blade',
  );

/** A hood that leaves the face free, over a mantle of raven's feathers. */
export const ravenHood: Part = ({ body: { head: h, chest }, colors: { main, hair }, thick: t }) => {
  const row = hoodRow(h);
  const ring = (
    count: number,
    y: number,
    width: number,
    depth: number,
    length: number,
    paint: 'ink' | 'steelDark',
  ) =>
    Array.from({ length: count }, (_, i) => {
      const turn = 50 + (260 * i) / (count - 1);
      const angle = (turn * Math.PI) / 180;
      return at(
        [Math.sin(angle) * width * t, chest * y, Math.cos(angle) * depth * t],
        turned([-34, turn, 0], feather(paint, length * t)),
      );
    });
  return group(
    on(
      'skull',
      loft(hair, [
        [h * 0.4, h * 0.66, h * 0.5, -h * 0.16],
        [h * 1.04, h * 0.6, h * 0.7, -h * 0.04],
      ]),
      sheet(
        main,
        [
          row(-0.24, [0.42, 0.16], 0.6, [0.36, -0.6]),
          row(0.4, [0.5, 0.36], 0.64, [0.44, -0.64]),
          row(0.92, [0.42, 0.56], 0.54, [0.34, -0.5]),
          row(1.3, [0, 0.7], 0, [0, -0.3]),
        ],
        0.03,
      ),
    ),
    on('chest', ...ring(9, 0.92, 0.2, 0.15, 0.34, 'steelDark'), ...ring(8, 1.04, 0.15, 0.12, 0.24, 'ink')),
  );
};

/** It came along one day, and stayed on his left shoulder. */
export const raven: Part = ({ body: { chest, shoulders }, thick: t }) =>
  on(
    'chest',
    at(
      [shoulders / 2 + 0.04 * t, chest * 0.86 + 0.17 * t, 0.02 * t],
      sized(
        t * 1.25,
        turned(
          [52, 20, 0],
          loft(
            ['ink', 'steelDark', 'steelDark'],
            [
              [-0.3, 0.08, 0.015, -0.02],
              [-0.12, 0.1, 0.08, -0.02],
              [0.02, 0.14, 0.14],
              [0.14, 0.08, 0.09, 0.01],
            ],
            'six',
          ),
        ),
        at(
          [0.04, 0.13, 0.12],
          ball('steelDark', 0.12, 0.11, 'six'),
          turned(
            [84, 20, 0],
            loft(
              'amber',
              [
                [0.03, 0.05, 0.045],
                [0.16, 0.01, 0.01],
              ],
              'blade',
            ),
          ),
        ),
      ),
    ),
  );

/** Pulled out, to look far. */
export const spyglass = inHand(
  lying(
    ['leather', 'amber', 'leather', 'amber'],
    [
      [-0.12, 0.05, 0.05],
      [0.06, 0.05, 0.05],
      [0.09, 0.075, 0.075],
      [0.28, 0.075, 0.075],
      [0.33, 0.095, 0.095],
    ],
    'six',
  ),
);
