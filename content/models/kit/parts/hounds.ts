import { at, block, group, lying, on, pair, tube } from '../../../kit/solids';
import type { BeastPart } from './beast';

/** A machine's head: one band of lenses, and ears that listen. */
export const sensorHead: BeastPart = ({ head: h, build }, { main, second, trim, glow }) =>
  group(
    on(
      'neck',
      tube(second, [
        [0, -h * 0.2, -h * 0.2, 0.2 * build],
        [0, h * 0.4, h * 0.55, 0.14 * build],
      ]),
    ),
    on(
      'skull',
      lying(
        [second, main, main],
        [
          [-h * 0.4, h * 0.56, h * 0.46],
          [-h * 0.1, h * 0.84, h * 0.66],
          [h * 0.34, h * 0.72, h * 0.52],
          [h * 0.6, h * 0.5, h * 0.3, h * 0.06],
        ],
      ),
      at([0, h * 0.08, h * 0.36], block('ink', [h * 0.72, h * 0.22, h * 0.36])),
      at([0, h * 0.08, h * 0.42], block(glow, [h * 0.56, h * 0.1, h * 0.3])),
      pair(
        tube(
          trim,
          [
            [h * 0.28, h * 0.2, -h * 0.16, h * 0.2],
            [h * 0.36, h * 0.74, -h * 0.3, h * 0.04],
          ],
          4,
        ),
      ),
    ),
    on('jaw', at([0, 0, h * 0.16], block(second, [h * 0.4, h * 0.14, h * 0.5]))),
  );

/** An aerial in place of a tail, and a light on the back. */
export const antennaTail: BeastPart = ({ head: h, length, height }, { second, trim, glow }) =>
  group(
    on(
      'tail1',
      tube(
        second,
        [
          [0, 0, 0.08, h * 0.24],
          [0, 0.02, -h * 0.9, h * 0.14],
        ],
        5,
      ),
    ),
    on(
      'tail2',
      tube(
        trim,
        [
          [0, 0, 0.02, h * 0.14],
          [0, -0.02, -h, h * 0.05],
        ],
        4,
      ),
      at([0, -0.02, -h], block(glow, [0.05, 0.05, 0.05])),
    ),
    on('spine', at([0, height * 0.24, 0], block(trim, [0.14, 0.07, length * 0.5]))),
  );
