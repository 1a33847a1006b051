import { netting, warning, water } from '../../../kit/panes';
import { at, block, turned } from '../../../kit/solids';
import { plane } from '../../../kit/surfaces';
import { beam, box, column } from '../solids';
import { type Thing, thing } from '../Thing';

/** Tells everybody to stay away. */
export const warningBoard: Thing = {
  ...thing(
    [2.1, 0.4],
    [
      ...[-0.75, 0.75].map((x) => column('iron', 0.1, 2, [x, 0, -0.1])),
      box('steelDark', [2.16, 1.14, 0.08], [0, 0.98, -0.03]),
    ],
  ),
  panes: [{ shape: plane(2.06, 1.03), material: warning, at: [0, 1.55, 0.025] }],
};

/** Wire between posts, 2 cells of a fence. */
export const wireFence: Thing = {
  ...thing(
    [2, 0.2],
    [
      column('iron', 0.1, 2.1, [-1, 0, 0]),
      column('iron', 0.1, 2.1, [1, 0, 0]),
      beam('iron', [-1, 2, 0], [1, 2, 0], 0.06),
      beam('rust', [-1, 0.12, 0], [1, 0.12, 0], 0.05),
    ],
  ),
  panes: [{ shape: plane(1.96, 1.86), material: netting(11, 10), at: [0, 1.06, 0] }],
};

/** A hole in the ground full of what has run out of the old works. */
export const toxicPool: Thing = {
  ...thing(
    [3.3, 3.3],
    [
      column('mud', 3.7, 0.07, [0, 0, 0], 3.3, 'round'),
      ...Array.from({ length: 7 }, (_, i) =>
        turned(
          [0, i * 51 + (i % 3) * 9, 0],
          at(
            [0, 0.07, 1.6],
            turned([4, i * 37, 7], block('rockDark', [0.5 + (i % 3) * 0.22, 0.3, 0.42], 0.08)),
          ),
        ),
      ),
      at([0.5, 0.2, -0.3], turned([70, 40, 0], column('rustDark', 0.56, 0.86, [0, -0.4, 0], 0.56, 'round'))),
    ],
    { at: [0, 0, 0], color: '#9fd13a', radius: 3.4 },
  ),
  panes: [
    {
      shape: [column('green', 3, 0.02, [0, 0.075, 0], 3, 'round')],
      material: water(3.2, [0.75, 1, 0.3]),
    },
  ],
};
