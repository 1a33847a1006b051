/*
 * Builds cover, walls and wreckage. Straight pieces run along x at a length of about 2, so that
 * copies set 2 apart join up. `prism` takes an outline in x and y and gives it depth along z,
 * which is why the barrier is turned by 90 degrees to lie along x; the same turn sets the second
 * wall of the ruin at a right angle to the first. Rubble and fallen blocks overlap and tilt on
 * purpose, so moving one can open a gap under another.
 */
import type { Paint } from '../../../kit/paint';
import { at, ball, block, type Solid, turned } from '../../../kit/solids';
import { beam, box, prism } from '../solids';
import { type Thing, thing } from '../Thing';

/**
 * `y` is the middle of the bag, so one of 0.24 height lies on the ground at 0.12. Rows follow at
 * 0.35 and 0.57, slightly less than a full height apart, which presses the bags together. The bag
 * is turned about its own middle before it is moved, so `yaw` doesn't shift its place.
 */
const bag = (x: number, y: number, z: number, yaw: number, paint: Paint): Solid =>
  at([x, y, z], turned([0, yaw, 0], block(paint, [0.62, 0.24, 0.36], 0.07)));

/** Sandbags, two high; pieces of 2 join to a line. */
export const sandbags: Thing = thing(
  [2, 0.5],
  [
    ...[-0.68, 0, 0.68].flatMap((x, i) => [
      bag(x, 0.12, 0, (i - 1) * 4, i % 2 ? 'sand' : 'khaki'),
      bag(x * 0.94 + 0.05, 0.35, 0.02, (1 - i) * 5, i % 2 ? 'khaki' : 'canvas'),
    ]),
    bag(-0.3, 0.57, 0, 3, 'khaki'),
    bag(0.36, 0.57, 0, -4, 'sand'),
  ],
);

/** A concrete barrier of 2 with a worn stripe. */
export const barrier: Thing = thing(
  [2, 0.6],
  [
    prism(
      'concrete',
      [
        [-0.3, 0],
        [0.3, 0],
        [0.28, 0.2],
        [0.12, 0.4],
        [0.09, 0.95],
        [-0.09, 0.95],
        [-0.12, 0.4],
        [-0.28, 0.2],
      ],
      1.94,
    ),
  ].map((solid) => turned([0, 90, 0], solid)),
);

/** A piece of 2 of the outer wall: sheets of rusty iron between posts. */
const sheets = (paints: readonly [Paint, Paint, Paint], heights: readonly [number, number, number]): Thing =>
  thing(
    [2, 0.5],
    [
      box('iron', [0.16, 2.5, 0.2], [-0.98, 0, -0.06]),
      ...paints.map((paint, i) =>
        at(
          [(i - 1) * 0.66, 0, (i - 1) * 0.03],
          turned([0, 0, (i - 1) * 1.2], box(paint, [0.7, heights[i] ?? 2, 0.07])),
        ),
      ),
      box('steelDark', [2, 0.12, 0.1], [0, 0.6, 0.08]),
      box('steelDark', [2, 0.12, 0.1], [0, 1.7, 0.08]),
      beam('iron', [0, 1.7, -0.1], [0, 0, -0.7], 0.1),
    ],
  );
/**
 * Variants of one piece; paints and heights pair up by position. Sheets are 0.7 wide but 0.66
 * apart, so they overlap by 0.04, and a step of 0.03 in z keeps the overlaps out of one plane.
 * Keep heights above 1.82, the top of the upper rail, and below the post's 2.5. A piece has a post
 * only at its left end, so the next piece supplies the one at the joint.
 */
export const wallPieces: readonly Thing[] = [
  sheets(['rust', 'rustDark', 'steel'], [2.2, 2.4, 2.1]),
  sheets(['rustDark', 'rust', 'rustDark'], [2.35, 2.1, 2.3]),
  sheets(['steelDark', 'rust', 'rustDark'], [2.1, 2.3, 2.45]),
  sheets(['rust', 'concreteDark', 'rust'], [2.3, 2.2, 2]),
];

/** Steel beams crossed against wheels. */
export const hedgehog: Thing = thing(
  [1.2, 1.2],
  [
    beam('rustDark', [-0.6, 0, -0.3], [0.6, 1.1, 0.3], 0.13),
    beam('rustDark', [0.6, 0, -0.35], [-0.6, 1.1, 0.35], 0.13),
    beam('rust', [0, 0, 0.7], [0, 1.15, -0.6], 0.13),
  ],
);

/** A heap of rubble with bent iron in it. */
export const rubble: Thing = thing(
  [1.9, 1.6],
  [
    at([0, 0.18, 0], turned([8, 20, 4], block('concreteDark', [1.4, 0.5, 1]))),
    at([0.6, 0.14, 0.4], turned([14, 50, -9], block('concrete', [0.9, 0.4, 0.7]))),
    at([-0.6, 0.2, 0.3], turned([-18, 10, 12], block('concrete', [0.8, 0.36, 0.6]))),
    at([0.1, 0.5, -0.2], turned([20, -30, 14], block('brick', [0.7, 0.3, 0.5]))),
    at([-0.3, 0.1, -0.7], ball('concreteDark', 0.5, 0.4, 'six')),
    beam('rust', [0.2, 0.3, 0], [0.5, 1.2, 0.2], 0.04),
    beam('rust', [0.1, 0.3, -0.1], [-0.2, 1, -0.3], 0.04),
  ],
);

/** What is left of a house: two walls at a corner. */
export const ruin: Thing = thing(
  [4.4, 3.4],
  [
    prism(
      'plaster',
      [
        [-2.1, 0],
        [2.1, 0],
        [2.1, 1.1],
        [1.3, 1.3],
        [0.9, 2],
        [-0.4, 2.2],
        [-0.8, 3],
        [-2.1, 3.2],
      ],
      0.3,
      [0, 0, -1.5],
    ),
    at(
      [-1.95, 0, 0],
      turned(
        [0, 90, 0],
        prism(
          'brick',
          [
            [-1.6, 0],
            [1.6, 0],
            [1.6, 3.1],
            [0.6, 2.6],
            [0.2, 1.5],
            [-0.8, 1.2],
            [-1.6, 0.5],
          ],
          0.3,
        ),
      ),
    ),
    box('ink', [0.9, 0.9, 0.06], [0.1, 0.75, -1.34]),
    box('concrete', [1.2, 0.12, 0.16], [0.1, 0.65, -1.32]),
    at([0.6, 0.16, 0], turned([6, 25, 8], block('brick', [1.3, 0.4, 0.9]))),
    at([-0.8, 0.16, 0.8], turned([-9, 60, 4], block('concreteDark', [1, 0.4, 0.8]))),
    at([1.4, 0.12, 0.9], turned([0, 40, 0], block('plaster', [0.6, 0.3, 0.5]))),
  ],
);
