/*
 * Builds camp props by listing painted solids in a local frame, with y up from the ground, and
 * handing the list to `thing`. Most props are constants built once when the module loads; `banner`
 * is a function because its paints vary. The numbers put a `box` position at the middle of its
 * underside and a `block` position at its centre: the table's legs are 0.74 high, its top fills
 * 0.74 to 0.82, and the dishes start at 0.82. Parts nested in one `turned` tilt together, and `at`
 * then moves the group.
 */
import type { Paint } from '../../../kit/paint';
import { at, block, type Solid, sheet, turned } from '../../../kit/solids';
import { beam, box, column, drum } from '../solids';
import { type Thing, thing } from '../Thing';

/** A banner on a pole; it hangs in the wind. */
export function banner(paint: Paint, mark: Paint): Thing {
  // One level of the cloth, as four points from x 0.08, just clear of the pole, out to 1.43.
  // Height falls by `droop` a step, so the hem `row(3.5, 0.1)` ends at 3.2. The z wave depends
  // only on the index (0, 0.13, -0.09, -0.08), so the levels share it and the folds run straight
  // down. `as const` keeps each point a tuple of three numbers instead of a loose array.
  const row = (y: number, droop: number) =>
    [0, 0.45, 0.9, 1.35].map((x, i) => [0.08 + x, y - droop * i, Math.sin(i * 1.9) * 0.14] as const);
  // The levels run from hem to top, and the last starts at 5, just under the pole's end at 5.1.
  // The pair 0.5 by 0.5 matches the concrete foot, not the cloth above it. The mark's box is
  // lowered by half its 0.4 height so that the 45 degree turn spins it about its own middle into a
  // diamond. Its z of 0.16 clears the deepest fold of 0.13; a stronger wave needs a larger z here.
  return thing(
    [0.5, 0.5],
    [
      at([0, 0.1, 0], block('concreteDark', [0.5, 0.2, 0.5])),
      column('steelLight', 0.1, 5, [0, 0.1, 0], 0.07),
      sheet(paint, [row(3.5, 0.1), row(4.25, 0.07), row(5, 0.03)], 0.03),
      at([0.5, 4.2, 0.16], turned([0, -10, 45], box(mark, [0.4, 0.4, 0.03], [0, -0.2, 0]))),
    ],
  );
}

/** A table with benches; someone has just eaten. */
export const table: Thing = thing(
  [2, 1.9],
  [
    box('wood', [1.9, 0.08, 0.8], [0, 0.74, 0]),
    ...[-0.75, 0.75].map((x) => box('woodDark', [0.1, 0.74, 0.6], [x, 0, 0])),
    ...[-0.72, 0.72].flatMap((z) => [
      box('wood', [1.7, 0.06, 0.28], [0, 0.42, z]),
      ...[-0.6, 0.6].map((x) => box('woodDark', [0.08, 0.42, 0.2], [x, 0, z])),
    ]),
    column('steelLight', 0.16, 0.14, [-0.4, 0.82, 0.1], 0.18),
    column('red', 0.14, 0.18, [0.3, 0.82, -0.15]),
    box('bone', [0.3, 0.02, 0.22], [0.55, 0.82, 0.18]),
  ],
);

/** A figure of planks to shoot at. */
export const target: Thing = thing(
  [0.9, 0.5],
  [
    box('woodDark', [0.1, 1.2, 0.08], [0, 0, -0.05]),
    beam('woodDark', [0, 0.9, -0.06], [0, 0, -0.6], 0.08),
    box('wood', [0.7, 0.85, 0.06], [0, 0.75, 0.02]),
    box('wood', [0.34, 0.36, 0.06], [0, 1.62, 0.02]),
    box('bone', [0.42, 0.42, 0.02], [0, 0.96, 0.05]),
    box('red', [0.2, 0.2, 0.02], [0, 1.07, 0.065]),
  ],
);

/** A board with the way to go. */
export const signpost: Thing = thing(
  [0.5, 0.5],
  [
    column('iron', 0.1, 2.4),
    at([0.3, 2, 0.06], turned([0, 6, 2], box('amber', [1.2, 0.36, 0.05]))),
    at([-0.2, 1.5, 0.06], turned([0, -10, -3], box('steelLight', [1.1, 0.32, 0.05]))),
    box('ink', [0.5, 0.1, 0.07], [0.3, 2.13, 0.07]),
    box('ink', [0.5, 0.08, 0.07], [-0.2, 1.62, 0.07]),
  ],
);

/** A lit mark at the edge of a landing pad. */
export const padLight: Thing = thing(
  null,
  [column('steelDark', 0.4, 0.08, [0, 0, 0], 0.3), column('glowAmber', 0.2, 0.06, [0, 0.08, 0], 0.14)],
  { at: [0, 0, 0], color: '#ffa53f', radius: 1.5 },
);

/** Beds in a row under the sky. */
export const stretchers: Thing = thing(
  [2.2, 2],
  [-0.6, 0.6].flatMap((x) => [
    box('steelLight', [0.8, 0.05, 1.9], [x, 0.45, 0]),
    at([x, 0.54, -0.05], block('bone', [0.72, 0.12, 1.7])),
    at([x, 0.64, -0.7], block('white', [0.5, 0.12, 0.34])),
    at([x, 0.62, 0.3], block(x > 0 ? 'olive' : 'teal', [0.76, 0.1, 1])),
    ...[-0.8, 0.8].map((z) => box('iron', [0.7, 0.45, 0.05], [x, 0, z])),
  ]),
);

/** A fighting machine brought home in pieces: it kneels, one arm on the ground. */
export const hulk: Thing = thing(
  [3.8, 3.4],
  [
    at(
      [0, 2.1, -0.2],
      turned(
        [14, 0, 3],
        block('steel', [2, 1.5, 1.5], 0.2),
        at([0, 0.1, 0.78], block('amber', [1.1, 0.5, 0.1])),
      ),
    ),
    at(
      [0, 3.05, 0.15],
      turned(
        [20, -14, 0],
        block('steelDark', [0.8, 0.6, 0.8]),
        box('glowRed', [0.5, 0.08, 0.06], [0, 0, 0.39]),
      ),
    ),
    at([0, 1.2, -0.3], block('steelDark', [1.3, 0.7, 1.1])),
    ...[-1, 1].flatMap((x): Solid[] => [
      at([x * 1.35, 2.55, -0.1], turned([0, 0, x * -12], block('steel', [0.9, 0.8, 1.1], 0.14))),
      at([x * 0.6, 0.75, 0.5], turned([70, x * 8, 0], block('steelDark', [0.6, 1.3, 0.6]))),
      at([x * 0.7, 0.35, 0.1], turned([82, x * 6, 0], block('steel', [0.7, 1.6, 0.6]))),
    ]),
    at([1.5, 1.5, 0.4], turned([-24, 0, 6], block('steelDark', [0.5, 1.6, 0.5]))),
    at([1.6, 0.5, 1], turned([-30, 0, 4], block('steel', [0.8, 1, 0.8], 0.12))),
    at([-1.7, 0.3, 1.1], turned([90, 35, 0], block('steelDark', [0.6, 1.5, 0.6]))),
    at([-1.1, 0.36, 1.6], turned([90, 60, 0], block('steel', [0.8, 0.9, 0.7], 0.12))),
    drum('rubber', 0.2, 1.4, [0, 1.6, -0.9]),
  ],
  { at: [0, 0, 1.6], color: '#ff6a4a', radius: 1.8 },
);
