import { at, block, turned } from '../../../kit/solids';
import { beam, box, column } from '../solids';
import { type Thing, thing } from '../Thing';

const wide = 5.4;
const high = 4.4;

/** A pillar of concrete with a lamp that looks down on whoever comes. */
const pillar = (x: number) => [
  at([x, 2.5, 0], block('concreteDark', [1.3, 5, 1.5], 0.12)),
  box('concrete', [1.5, 0.3, 1.7], [x, 4.9, 0]),
  beam('steelDark', [x, 4.5, 0.7], [x, 4.7, 1.5], 0.1),
  at([x, 4.62, 1.6], turned([24, 0, 0], block('steelDark', [0.6, 0.2, 0.5]))),
  at([x, 4.5, 1.58], turned([24, 0, 0], box('glowAmber', [0.46, 0.05, 0.38]))),
];

/** Half of the door, with its ribs. */
const wing = (side: number) => [
  box('steel', [wide / 2 - 0.06, high, 0.24], [(side * wide) / 4, 0, 0]),
  ...[0.5, 1.6, 2.7, 3.8].map((y) =>
    box('steelDark', [wide / 2 - 0.2, 0.16, 0.12], [(side * wide) / 4, y, 0.16]),
  ),
  beam('steelDark', [side * 0.3, 0.6, 0.18], [side * (wide / 2 - 0.3), 3.8, 0.18], 0.13),
  box('yellow', [wide / 2 - 0.16, 0.24, 0.03], [(side * wide) / 4, 0.12, 0.15]),
];

/** The gate of the outpost. Where its paint has come off, an old number shows. */
export const gate: Thing = {
  ...thing(
    [wide + 2.6, 1.6],
    [
      ...[-1, 1].flatMap((side) => [...pillar(side * (wide / 2 + 0.65)), ...wing(side)]),
      box('steelDark', [wide, 0.5, 0.9], [0, high, 0]),
      box('amber', [wide - 1.4, 0.26, 0.04], [0, high + 0.12, 0.47]),
      // the number of a boarding gate
      box('bone', [1.3, 0.3, 0.05], [0, 2.9, 0.26]),
      at([0.12, 2.05, 0.27], turned([0, 0, -17], block('bone', [0.3, 1.9, 0.05], 0.01))),
      column('glowRed', 0.16, 0.16, [0, high + 0.5, 0.3]),
    ],
  ),
  glows: [
    { at: [-wide / 2 - 0.65, 0, 2.6], color: '#ffdca0', radius: 3.6, beam: 4.4 },
    { at: [wide / 2 + 0.65, 0, 2.6], color: '#ffdca0', radius: 3.6, beam: 4.4 },
  ],
};
