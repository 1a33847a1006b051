import { group, loft, on, pair, sheet } from '../../../kit/solids';
import type { Part } from './Wearer';

/** A cloth around the neck; its end flies behind. */
export const neckCloth: Part = ({ colors: { main, trim }, body: { chest }, thick: t }) =>
  group(
    on(
      'chest',
      loft(main, [
        [chest * 0.9, 0.26 * t, 0.26 * t, 0.01],
        [chest * 1.04, 0.29 * t, 0.3 * t, 0.012],
        [chest * 1.2, 0.2 * t, 0.22 * t, 0.012],
      ]),
    ),
    on('scarf1', ribbon(main, [0, 0, 0.02], [0.02, -0.27, -0.1], 0.1, 0.15)),
    on(
      'scarf2',
      ribbon(main, [0, 0.01, 0], [0, -0.26, -0.03], 0.15, 0.17),
      ribbon(trim, [0, -0.25, -0.03], [0, -0.34, -0.04], 0.17, 0.14),
    ),
  );

/** The long skirts of a coat, open in front. */
export const coatSkirts: Part = ({ colors: { main }, body: { thigh }, thick: t }) => {
  // from the inner edge behind round to the thigh
  const row = (y: number, side: readonly [number, number], corner: readonly [number, number], back: number) =>
    [
      [-0.085 * t, y, back * t],
      [corner[0] * t, y, corner[1] * t],
      [side[0] * t, y, side[1] * t],
    ] as const;
  return group(
    on(
      'hips',
      loft(main, [
        [-0.05 * t, 0.385 * t, 0.22 * t, -0.08 * t],
        [0.05 * t, 0.36 * t, 0.2 * t, -0.07 * t],
        [0.11 * t, 0.29 * t, 0.16 * t, -0.05 * t],
      ]),
    ),
    pair(
      on(
        'tail_L',
        sheet(
          main,
          [
            row(-thigh * 1.3, [0.12, 0.06], [0.13, -0.1], -0.14),
            row(-thigh * 0.55, [0.11, 0.1], [0.11, -0.06], -0.1),
            row(0.02, [0.08, 0.11], [0.08, -0.05], -0.075),
          ],
          0.025,
        ),
      ),
    ),
  );
};

function ribbon(
  paint: Parameters<typeof sheet>[0],
  from: readonly [number, number, number],
  to: readonly [number, number, number],
  fromWidth: number,
  toWidth: number,
) {
  const row = ([x, y, z]: readonly [number, number, number], width: number) =>
    [
      [x + width / 2, y, z],
      [x, y, z - width * 0.16],
      [x - width / 2, y, z],
    ] as const;
  return sheet(paint, [row(to, toWidth), row(from, fromWidth)], 0.018);
}
