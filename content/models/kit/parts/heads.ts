import { at, block, group, loft, on, type Point, pair, sheet, tube, turned } from '../../../kit/solids';
import type { Part } from './Wearer';

/** Neck and face; hair, hoods and helmets go over it. */
export const face: Part = ({ body: { neck, head: h }, colors: { skin, second }, thick: t }) =>
  group(
    on(
      'neck',
      loft(second, [
        [-0.05, 0.14 * t, 0.14 * t],
        [neck + 0.03, 0.12 * t, 0.13 * t],
      ]),
    ),
    on(
      'skull',
      loft(
        skin,
        [
          [-h * 0.02, h * 0.32, h * 0.36, h * 0.16],
          [h * 0.1, h * 0.48, h * 0.62, h * 0.1],
          [h * 0.42, h * 0.64, h * 0.78, h * 0.04],
          [h * 0.8, h * 0.62, h * 0.78],
          [h, h * 0.36, h * 0.46, -h * 0.03],
        ],
        'keel',
      ),
      pair(
        at(
          [h * 0.15, h * 0.47, h * 0.36],
          turned([0, 30, 0], block('ink', [h * 0.13, h * 0.07, h * 0.05], 0.004)),
        ),
      ),
      at([0, h * 0.34, h * 0.43], block(skin, [h * 0.1, h * 0.18, h * 0.1], 0.012)),
    ),
  );

/** A cap and a cloth mask that leave only the eyes free. */
export const mask: Part = ({ body: { head: h }, colors: { main, second } }) =>
  on(
    'skull',
    loft(
      main,
      [
        [-h * 0.06, h * 0.46, h * 0.54, h * 0.15],
        [h * 0.1, h * 0.64, h * 0.84, h * 0.12],
        [h * 0.37, h * 0.76, h * 0.97, h * 0.07],
        [h * 0.41, h * 0.68, h * 0.86, h * 0.06],
      ],
      'keel',
    ),
    loft(
      second,
      [
        [h * 0.56, h * 0.7, h * 0.88, h * 0.02],
        [h * 0.62, h * 0.76, h * 0.94, h * 0.01],
        [h * 0.86, h * 0.7, h * 0.84, -h * 0.02],
        [h * 1.06, h * 0.36, h * 0.46, -h * 0.04],
      ],
      'keel',
    ),
    loft(second, [
      [h * 0.1, h * 0.7, h * 0.5, -h * 0.14],
      [h * 0.62, h * 0.74, h * 0.56, -h * 0.16],
    ]),
  );

/** Corners of a hood at a height, from the left of the face round the back to its right, in heads of this size. */
export const hoodRow =
  (head: number) =>
  (y: number, front: readonly [number, number], side: number, back: readonly [number, number]): Point[] => {
    const half = [front, [side, -0.06], back] as const;
    return [...half, ...half.toReversed().map(([x, z]) => [-x, z] as const)].map(([x, z]) => [
      x * head,
      y * head,
      z * head,
    ]);
  };

/** A deep cowl with a glow inside, and a mantle over the shoulders. */
export const cowl: Part = ({ body: { head: h, chest }, colors: { main, second, glow }, thick: t }) => {
  const row = hoodRow(h);
  return group(
    on(
      'skull',
      sheet(
        main,
        [
          row(-0.2, [0.44, 0.2], 0.6, [0.36, -0.6]),
          row(0.4, [0.54, 0.5], 0.68, [0.44, -0.66]),
          row(0.92, [0.4, 0.62], 0.54, [0.34, -0.5]),
          row(1.3, [0, 0.74], 0, [0, -0.24]),
        ],
        0.03,
      ),
      loft('ink', [
        [-h * 0.05, h * 0.6, h * 0.6, -h * 0.05],
        [h * 0.5, h * 0.84, h * 0.7, -h * 0.08],
        [h * 0.95, h * 0.6, h * 0.6, -h * 0.04],
        [h * 1.1, h * 0.2, h * 0.4, h * 0.05],
      ]),
      pair(at([h * 0.18, h * 0.5, h * 0.3], turned([0, 0, 12], block(glow, [h * 0.26, h * 0.1, h * 0.1])))),
    ),
    on(
      'chest',
      loft(
        [second, main, main, main],
        [
          [chest * 0.46, 0.62 * t, 0.46 * t],
          [chest * 0.52, 0.62 * t, 0.46 * t],
          [chest * 0.82, 0.54 * t, 0.42 * t],
          [chest * 1.0, 0.38 * t, 0.3 * t],
          [chest * 1.25, 0.22 * t, 0.22 * t, -0.02],
        ],
        'six',
      ),
    ),
  );
};

/** Hair to the ears and a long tail behind, goggles over the eyes. */
export const ponytail: Part = ({ body: { head: h }, colors: { hair, glow } }) =>
  group(
    on(
      'skull',
      loft(
        hair,
        [
          [h * 0.18, h * 0.6, h * 0.4, -h * 0.2],
          [h * 0.5, h * 0.78, h * 0.66, -h * 0.12],
          [h * 0.72, h * 0.82, h * 0.96, h * 0.01],
          [h * 0.96, h * 0.66, h * 0.8, -h * 0.02],
          [h * 1.12, h * 0.34, h * 0.46, -h * 0.08],
        ],
        'keel',
      ),
      // strands that frame the face
      pair(
        tube(
          hair,
          [
            [h * 0.1, h * 0.94, h * 0.34, h * 0.2],
            [h * 0.3, h * 0.72, h * 0.42, h * 0.2],
            [h * 0.36, h * 0.34, h * 0.36, h * 0.13],
            [h * 0.3, -h * 0.04, h * 0.38, 0.004],
          ],
          4,
        ),
      ),
      loft('leather', [
        [h * 0.44, h * 0.74, h * 0.88, h * 0.01],
        [h * 0.54, h * 0.76, h * 0.9, h * 0.01],
      ]),
      pair(
        at(
          [h * 0.18, h * 0.49, h * 0.4],
          turned([0, 26, 0], block('ink', [h * 0.32, h * 0.24, h * 0.14], 0.012)),
        ),
      ),
      pair(
        at(
          [h * 0.18, h * 0.49, h * 0.44],
          turned([0, 26, 0], block(glow, [h * 0.22, h * 0.14, h * 0.12], 0.01)),
        ),
      ),
      at([0, h * 0.9, -h * 0.46], block('leather', [h * 0.24, h * 0.24, h * 0.14], 0.015)),
    ),
    on(
      'hair1',
      tube(hair, [
        [0, 0, h * 0.06, h * 0.2],
        [0, h * 0.04, -h * 0.2, h * 0.34],
        [0, -h * 0.56, -h * 0.54, h * 0.4],
      ]),
    ),
    on(
      'hair2',
      tube(hair, [
        [0, h * 0.08, 0, h * 0.36],
        [0, -h * 0.7, -h * 0.02, h * 0.34],
        [0, -h * 1.5, h * 0.08, h * 0.05],
      ]),
    ),
  );
