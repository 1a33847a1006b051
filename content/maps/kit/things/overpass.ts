import { at, block, turned } from '../../../kit/solids';
import { beam, box, prism } from '../solids';
import { type Thing, thing } from '../Thing';

/** A pillar of the old motorway. */
export const pillar: Thing = thing(
  [2, 1.6],
  [
    at([0, 2.2, 0], block('concrete', [1.5, 4.4, 1.1], 0.2)),
    at([0, 0.2, 0], block('concreteDark', [2, 0.5, 1.6])),
    prism(
      'concreteDark',
      [
        [-0.9, 4.2],
        [0.9, 4.2],
        [2.8, 5],
        [2.8, 5.5],
        [-2.8, 5.5],
        [-2.8, 5],
      ],
      1.3,
    ),
    box('yellow', [1.54, 0.3, 1.14], [0, 1, 0]),
  ],
);

/** A length of its road that came down and leans on the ground. */
export const fallenRoad: Thing = thing(
  [6.4, 9],
  [
    at(
      [0, 1.2, 0],
      turned(
        [15, 0, 4],
        box('concreteDark', [6, 0.7, 8.6], [0, -0.5, 0]),
        box('asphalt', [5.2, 0.06, 8.6], [0, 0.2, 0]),
        ...[-2.85, 2.85].map((x) => box('concrete', [0.3, 0.7, 8.6], [x, 0.2, 0])),
        ...[-3, -1, 1, 3].map((z) => box('bone', [0.16, 0.02, 1.1], [0, 0.26, z])),
        ...[-2.2, -0.9, 0.6, 1.9].map((x) => beam('rust', [x, -0.2, 4.2], [x + 0.3, 0.2, 5.2], 0.06)),
      ),
    ),
    at([-1.4, 0.3, 5], turned([10, 30, 5], block('concrete', [1.8, 0.7, 1.2]))),
    at([1.6, 0.25, 5.3], turned([-8, 60, 8], block('concreteDark', [1.2, 0.6, 1]))),
  ],
);
