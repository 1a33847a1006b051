import { at, block, group, loft, on, pair, tube, turned } from '../../../../kit/solids';
import { inHand, onHead } from '../thing';
import type { Part } from '../Wearer';

/** A stiff hat with a wide flat brim, and a moustache below it. */
export const drillHat: Part = (wearer) => {
  const { hair, main } = wearer.colors;
  return onHead(
    loft(hair, [
      [0.4, 0.66, 0.5, -0.16],
      [0.7, 0.72, 0.76, -0.05],
    ]),
    at([0, 0.24, 0.42], turned([0, 0, 0], block(hair, [0.4, 0.12, 0.14]))),
    pair(at([0.2, 0.2, 0.36], turned([0, 24, 26], block(hair, [0.16, 0.1, 0.12])))),
    loft(
      [main, main, 'leather', main, main],
      [
        [0.68, 1.5, 1.66, 0.02],
        [0.73, 1.5, 1.66, 0.02],
        [0.75, 0.84, 0.96, 0],
        [0.88, 0.82, 0.94, 0],
        [1.14, 0.68, 0.78, 0],
        [1.36, 0.2, 0.26, 0],
      ],
      'round',
    ),
  )(wearer);
};

/** Bare arms, and a bandage around the left one. */
export const bareArms: Part = ({ body: { upperarm, forearm }, colors: { skin, second }, thick: t }) =>
  group(
    pair(
      on(
        'upperarm_L',
        loft(
          [skin, skin, second],
          [
            [-upperarm - 0.02, 0.1 * t, 0.11 * t],
            [-upperarm * 0.5, 0.15 * t, 0.155 * t],
            [-upperarm * 0.16, 0.15 * t, 0.16 * t],
            [0.03, 0.15 * t, 0.16 * t],
            [0.07 * t, 0.08 * t, 0.1 * t],
          ],
        ),
      ),
      on(
        'forearm_L',
        loft(skin, [
          [-forearm - 0.01, 0.085 * t, 0.09 * t],
          [-forearm * 0.4, 0.125 * t, 0.135 * t],
          [0.03, 0.1 * t, 0.11 * t],
        ]),
      ),
      on('hand_L', at([0, -0.06 * t, 0.005], block(skin, [0.1 * t, 0.13 * t, 0.13 * t], 0.025 * t))),
    ),
    on(
      'forearm_L',
      loft('bone', [
        [-forearm * 0.86, 0.12 * t, 0.13 * t],
        [-forearm * 0.5, 0.145 * t, 0.155 * t],
      ]),
    ),
  );

/** For soup, and for whoever is late. */
export const ladle = inHand(
  tube(
    'steelLight',
    [
      [0, -0.14, 0, 0.035],
      [0, 0.46, 0, 0.035],
      [0, 0.56, 0.03, 0.035],
    ],
    5,
  ),
  at(
    [0, 0.56, 0.11],
    turned(
      [-12, 0, 0],
      loft(
        ['steelLight', 'chrome'],
        [
          [-0.09, 0.1, 0.1],
          [-0.03, 0.2, 0.2],
          [0.03, 0.22, 0.22],
        ],
        'six',
      ),
    ),
  ),
);
