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
export const coatSkirts: Part = ({ colors: { main, second }, body: { thigh }, thick: t }) =>
  pair(
    on(
      'tail_L',
      sheet(
        main,
        [
          [
            [0.12 * t, -thigh * 1.25, 0.06],
            [0.13 * t, -thigh * 1.3, -0.1 * t],
            [-0.06 * t, -thigh * 1.3, -0.14 * t],
          ],
          [
            [0.1 * t, -thigh * 0.5, 0.1 * t],
            [0.11 * t, -thigh * 0.55, -0.06 * t],
            [-0.08 * t, -thigh * 0.55, -0.12 * t],
          ],
          [
            [0.075 * t, 0.03, 0.13 * t],
            [0.08 * t, 0.03, -0.06 * t],
            [-0.085 * t, 0.03, -0.095 * t],
          ],
        ].map((row) => row.toReversed().map(([x = 0, y = 0, z = 0]) => [x, y, z] as const)),
        0.025,
      ),
      loft(second, [
        [-thigh * 0.1, 0.02, 0.02],
        [0, 0.02, 0.02],
      ]),
    ),
  );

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
