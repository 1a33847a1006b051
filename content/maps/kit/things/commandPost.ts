import { at, block, loft, turned } from '../../../kit/solids';
import { box, column, drum } from '../solids';
import { type Thing, thing } from '../Thing';
import { door, window } from './openings';

/** Concrete command post: sloping walls, a lit slit all around, a dish and masts on its roof. */
export const commandPost: Thing = thing(
  [8.2, 6.4],
  [
    loft(
      ['concreteDark', 'concrete'],
      [
        [0, 8.2, 6.4],
        [0.5, 8, 6.2],
        [2.2, 7.2, 5.4],
      ],
      'box',
    ),
    at(
      [0, 2.2, 0],
      loft(
        'steelDark',
        [
          [0, 7.5, 5.7],
          [0.22, 7.5, 5.7],
        ],
        'box',
      ),
    ),
    at(
      [0.9, 2.4, -0.5],
      loft(
        'concrete',
        [
          [0, 4.6, 3.6],
          [1.3, 4.1, 3.1],
        ],
        'box',
      ),
    ),
    at(
      [0.9, 3.05, -0.5],
      loft(
        'glowAmber',
        [
          [0, 4.42, 3.42],
          [0.26, 4.34, 3.34],
        ],
        'box',
      ),
    ),
    at(
      [0.9, 3.7, -0.5],
      loft(
        'steelDark',
        [
          [0, 4.5, 3.5],
          [0.2, 4.5, 3.5],
        ],
        'box',
      ),
    ),
    at([-2.2, 0, 2.92], turned([-13, 0, 0], door([0, 0, 0], 1.3, 1.8))),
    ...[0.2, 1.5, 2.8].map((x) => at([x, 1.2, 2.92], turned([-13, 0, 0], window(0.8, [0, 0, 0], 0.3)))),
    box('yellow', [2.4, 0.1, 0.3], [-2.2, 2.24, 2.96]),
    // dish
    column('steelDark', 0.34, 0.9, [1.9, 3.9, -0.9]),
    at(
      [1.9, 5.1, -0.9],
      turned(
        [48, 40, 0],
        loft(
          ['steelLight', 'chrome'],
          [
            [-0.3, 0.5, 0.5],
            [0, 1.7, 1.7],
            [0.22, 2.3, 2.3],
          ],
          'round',
        ),
        at(
          [0, 0.23, 0],
          loft(
            'steel',
            [
              [0, 2.05, 2.05],
              [0.01, 2.05, 2.05],
            ],
            'round',
          ),
        ),
        column('rust', 0.08, 0.9, [0, 0.2, 0]),
        at([0, 1.1, 0], block('red', [0.2, 0.2, 0.2])),
      ),
    ),
    column('iron', 0.08, 3.4, [-0.6, 3.9, -1.6], 0.04),
    column('iron', 0.06, 2.3, [-1, 3.9, -1.2], 0.03),
    at([-0.6, 7.3, -1.6], block('glowRed', [0.14, 0.14, 0.14])),
    at([-2.6, 2.4, -1.4], block('iron', [1.1, 0.6, 1])),
    at([-2.6, 2.4, 0.5], block('steel', [0.9, 0.45, 0.9])),
    drum('steelDark', 0.3, 2, [-1.8, 2.42, -0.4]),
  ],
  { at: [-2.2, 0, 4], color: '#ffb45e', radius: 3.4 },
  { at: [2, 0, 4], color: '#ffb45e', radius: 2.6 },
);
