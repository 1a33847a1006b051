import type { Paint } from '../../../kit/paint';
import { at, block, type Solid, slab, turned } from '../../../kit/solids';
import { arch, beam, box, column, gable, prism } from '../solids';
import { type Thing, thing } from '../Thing';
import { door, window } from './openings';

/** A half-round hall of corrugated iron. */
export function barracks(length = 7, paint: Paint = 'olive', dark: Paint = 'oliveDark'): Thing {
  const width = 4.6;
  const ribs = Math.round(length / 1.1);
  const rib = (i: number): Solid =>
    arch(dark, width + 0.16, 2.58, 0.16, [0, 0, (i / ribs - 0.5) * (length - 0.16)], 8);
  return thing(
    [width + 0.2, length + 0.2],
    [
      arch(paint, width, 2.5, length, [0, 0, 0], 8),
      ...Array.from({ length: ribs + 1 }, (_, i) => rib(i)),
      door([0, 0, length / 2]),
      window(0.6, [-1.25, 1, length / 2]),
      window(0.6, [1.25, 1, length / 2]),
      block('concreteDark', [width + 0.5, 0.2, length + 0.3]),
      column('steelDark', 0.24, 3.2, [1.1, 0, -length / 4]),
      column('iron', 0.4, 0.18, [1.1, 3.2, -length / 4], 0.1),
      at([-0.7, 2.42, length / 5], block('iron', [0.8, 0.34, 0.8])),
    ],
    { at: [0, 0, length / 2 + 0.9], color: '#ffb45e', radius: 2.6 },
  );
}

/** An army tent with open front and a lamp within. */
export function tent(paint: Paint = 'canvas', dark: Paint = 'cloth', cross = false): Thing {
  const [width, length, eaves, ridge] = [4.4, 5, 1.5, 2.7];
  const roof = (side: number): Solid =>
    slab(
      paint,
      side > 0
        ? [
            [0, ridge - 0.08],
            [width / 2 + 0.3, eaves - 0.3],
            [width / 2 + 0.3, eaves - 0.22],
            [0, ridge],
          ]
        : [
            [0, ridge],
            [-width / 2 - 0.3, eaves - 0.22],
            [-width / 2 - 0.3, eaves - 0.3],
            [0, ridge - 0.08],
          ],
      length,
      0,
    );
  const corners = [-1, 1].flatMap((x) => [-1, 1].map((z) => [x, z] as const));
  return thing(
    [width, length],
    [
      roof(1),
      roof(-1),
      box(dark, [0.06, eaves - 0.1, length - 0.2], [width / 2 - 0.1, 0, 0]),
      box(dark, [0.06, eaves - 0.1, length - 0.2], [0.1 - width / 2, 0, 0]),
      prism(
        dark,
        [
          [-width / 2 + 0.1, 0],
          [width / 2 - 0.1, 0],
          [width / 2 - 0.1, eaves - 0.15],
          [0, ridge - 0.12],
          [-width / 2 + 0.1, eaves - 0.15],
        ],
        0.06,
        [0, 0, -length / 2 + 0.4],
      ),
      ...corners.map(([x, z]) =>
        beam(
          'wood',
          [x * (width / 2 + 0.25), eaves - 0.3, (z * length) / 2],
          [x * (width / 2 + 0.9), 0, z * (length / 2 + 0.3)],
          0.05,
        ),
      ),
      box('woodDark', [0.1, ridge, 0.1], [0, 0, length / 2 - 0.2]),
      at([-1.1, 0.35, 0.3], block(cross ? 'white' : 'olive', [0.9, 0.3, 2])),
      at([1.1, 0.35, 0], block('steel', [0.9, 0.7, 1.2])),
      at([0, 2.1, 0.8], block('glowAmber', [0.24, 0.24, 0.24])),
      ...(cross
        ? [
            at([1.25, 2.0, 0.4], turned([0, 0, -29.6], box('red', [1, 0.02, 0.34], [0, 0, 0]))),
            at([1.25, 2.0, 0.4], turned([0, 0, -29.6], box('red', [0.34, 0.02, 1], [0, 0, 0]))),
            at([-1.25, 2.0, 0.4], turned([0, 0, 29.6], box('red', [1, 0.02, 0.34], [0, 0, 0]))),
            at([-1.25, 2.0, 0.4], turned([0, 0, 29.6], box('red', [0.34, 0.02, 1], [0, 0, 0]))),
          ]
        : [box(dark, [width * 0.5, 0.03, 0.5], [0, ridge - 0.1, 0.6])]),
    ],
    { at: [0, 0, 2.2], color: '#ffb45e', radius: 3 },
  );
}

/** A shed with a gable roof. */
export const shed: Thing = thing(
  [3, 3.6],
  [
    box('plaster', [2.8, 2, 3.4]),
    gable('rustDark', 3.4, 1, 3.9, [0, 1.95, 0]),
    box('rust', [0.16, 0.14, 3.95], [0, 2.88, 0]),
    door([0.3, 0, 1.72], 0.9, 1.6),
    column('iron', 0.2, 1.4, [-0.8, 2.2, -0.8]),
  ],
);
