import { glass, radar } from '../../../kit/panes';
import { at, ball, block, loft, tube, turned } from '../../../kit/solids';
import { plane } from '../../../kit/surfaces';
import { beam, box, column, drum } from '../solids';
import { type Thing, thing } from '../Thing';

/** A lamp on a mast, as they stand along the paths. */
export const lamp: Thing = thing(
  [0.5, 0.5],
  [
    at([0, 0.12, 0], block('concreteDark', [0.5, 0.24, 0.5])),
    column('steelDark', 0.13, 3, [0, 0.2, 0], 0.1),
    beam('steelDark', [0, 3.1, 0], [0, 3.4, 0.7], 0.08),
    at([0, 3.36, 0.85], turned([8, 0, 0], block('steelDark', [0.34, 0.14, 0.6]))),
    at([0, 3.26, 0.86], turned([8, 0, 0], box('glowAmber', [0.26, 0.05, 0.5]))),
  ],
  { at: [0, 0, 0.9], color: '#ffb45e', radius: 3.6, beam: 3.2 },
);

/** Four floodlights on a frame with its own generator. */
export const floodlight: Thing = thing(
  [1.5, 1.2],
  [
    at([0, 0.45, 0], block('yellow', [1.3, 0.7, 0.9])),
    box('ink', [0.9, 0.3, 0.04], [0, 0.3, 0.46]),
    column('steelDark', 0.14, 2.8, [0, 0.8, 0]),
    box('steelDark', [1.5, 0.1, 0.1], [0, 3.2, 0]),
    ...[-0.55, 0.55].flatMap((x) =>
      [3.02, 3.48].map((y) =>
        at(
          [x, y, 0.12],
          turned(
            [22, 0, 0],
            block('steelDark', [0.46, 0.36, 0.2]),
            box('glowAmber', [0.36, 0.26, 0.04], [0, -0.13, 0.1]),
          ),
        ),
      ),
    ),
  ],
  { at: [0, 0, 2.6], color: '#ffe0a8', radius: 4.6 },
);

export const generator: Thing = thing(
  [2.6, 1.6],
  [
    box('ink', [2.4, 0.16, 1.3]),
    at([0, 0.85, 0], block('oliveDark', [2.3, 1.35, 1.25], 0.08)),
    ...[-0.6, -0.3, 0, 0.3].map((x) => box('ink', [0.16, 0.7, 0.04], [x, 0.5, 0.63])),
    at([0.85, 1, 0.64], block('steelLight', [0.4, 0.4, 0.05])),
    at([0.85, 1.05, 0.68], block('glowGreen', [0.1, 0.1, 0.04])),
    column('iron', 0.18, 0.7, [-0.8, 1.5, 0.2]),
    drum('steelDark', 0.4, 1, [0.4, 1.5, -0.2]),
  ],
);

/** A tank for water on its side. */
export const tank: Thing = thing(
  [4.4, 2.2],
  [
    at([0, 0.45, 0], drum('steelLight', 1.9, 3.8, [0, 0, 0])),
    ...[-1.5, 0, 1.5].map((x) => drum('steel', 1.98, 0.12, [x, 0.41, 0])),
    ...[-1.2, 1.2].map((x) => box('concreteDark', [0.4, 0.7, 1.8], [x, 0, 0])),
    column('iron', 0.5, 0.25, [0.3, 2.3, 0], 0.4, 'round'),
    tube(
      'rust',
      [
        [1.95, 1.3, 0, 0.14],
        [2.2, 1.3, 0, 0.14],
        [2.2, 0, 0, 0.14],
      ],
      6,
    ),
  ],
);

/** A lattice mast with dishes and a red light. */
export const radioMast: Thing = thing(
  [2, 2],
  [
    at([0, 0.15, 0], block('concreteDark', [1.9, 0.3, 1.9])),
    ...[-1, 1].flatMap((x) =>
      [-1, 1].map((z) => beam('rust', [x * 0.7, 0.3, z * 0.7], [x * 0.16, 9, z * 0.16], 0.1)),
    ),
    ...Array.from({ length: 7 }, (_, i) => {
      const [low, high] = [0.7 - (i / 8) * 0.54, 0.7 - ((i + 1) / 8) * 0.54];
      const [y, top] = [0.3 + i * 1.09, 0.3 + (i + 1) * 1.09];
      return [-1, 1].flatMap((s) => [
        beam('rustDark', [-low, y, s * low], [high, top, s * high], 0.05),
        beam('rustDark', [s * low, y, low], [s * high, top, -high], 0.05),
      ]);
    }).flat(),
    at(
      [0.5, 4.4, 0.4],
      turned(
        [70, 30, 0],
        loft(
          'chrome',
          [
            [0, 0.4, 0.4],
            [0.2, 1.1, 1.1],
          ],
          'round',
        ),
      ),
    ),
    at(
      [-0.45, 3.2, 0.4],
      turned(
        [80, -40, 0],
        loft(
          'steelLight',
          [
            [0, 0.3, 0.3],
            [0.16, 0.9, 0.9],
          ],
          'round',
        ),
      ),
    ),
    at([0, 9.1, 0], block('glowRed', [0.24, 0.3, 0.24])),
  ],
);

/** Panels that catch the last sun. */
export const solarPanels: Thing = thing(
  [3, 2],
  [
    ...[-1.2, 1.2].map((x) => box('iron', [0.1, 1, 0.1], [x, 0, -0.5])),
    at(
      [0, 0.85, 0],
      turned(
        [28, 0, 0],
        box('steelDark', [3, 0.08, 2]),
        ...[-1, 0, 1].flatMap((x) =>
          [-0.48, 0.48].map((z) => box('blue', [0.92, 0.03, 0.9], [x * 0.98, 0.08, z])),
        ),
      ),
    ),
  ],
);

/** A glass cylinder in which something grows. */
export const geneTank: Thing = {
  ...thing(
    [1.5, 1.5],
    [
      column('steelDark', 1.5, 0.4, [0, 0, 0], 1.3, 'round'),
      column('glowCyan', 0.9, 0.04, [0, 0.4, 0], 0.9, 'round'),
      at(
        [0, 1.02, 0.04],
        turned([18, 0, 6], ball('flesh', 0.5, 0.62), at([0, 0.4, 0.1], ball('bone', 0.34))),
      ),
      at([0.12, 0.74, 0.2], ball('flesh', 0.22)),
      at([-0.16, 0.78, 0.18], ball('flesh', 0.2)),
      column('steelDark', 1.24, 0.16, [0, 2.1, 0], 1.3, 'round'),
      column('steel', 1.2, 0.3, [0, 2.26, 0], 0.7, 'round'),
      ...[0, 1, 2].map((i) =>
        turned([0, i * 120 + 30, 0], box('steelDark', [0.12, 1.8, 0.12], [0, 0.35, 0.55])),
      ),
      tube(
        'rubber',
        [
          [0.3, 2.5, 0, 0.12],
          [0.8, 2.7, 0, 0.12],
          [0.95, 1.4, 0, 0.12],
          [0.9, 0, 0, 0.12],
        ],
        5,
      ),
    ],
    { at: [0, 0, 0], color: '#3fb6e0', radius: 3 },
  ),
  panes: [
    { shape: [column('chrome', 1, 1.7, [0, 0.4, 0], 1, 'round')], material: glass([0.5, 1.2, 1.5], 0.42) },
  ],
};

/** A desk under a big round screen that watches the wasteland. */
export const radarDesk: Thing = {
  ...thing(
    [1.9, 1.2],
    [
      at([0, 0.36, 0], block('oliveDark', [1.8, 0.72, 0.9], 0.06)),
      at([0, 0.78, 0.28], turned([24, 0, 0], block('steelDark', [1.7, 0.1, 0.5], 0.03))),
      ...[-0.6, -0.3, 0, 0.3].map((x, i) =>
        box(i % 2 ? 'glowAmber' : 'steelLight', [0.12, 0.05, 0.1], [x, 0.83, 0.3]),
      ),
      at([0, 1.42, -0.12], turned([-16, 0, 0], block('steel', [1.5, 1.4, 0.22], 0.08))),
    ],
    { at: [0, 0, 0.6], color: '#3fb6c8', radius: 1.8 },
  ),
  panes: [{ shape: plane(1.24), material: radar, at: [0, 1.42, 0.02], turn: [-16, 0, 0] }],
};
