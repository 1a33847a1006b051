import { at, ball, block, loft, lying, pair, tube, turned } from '../../../../kit/solids';
import { inHand, onBack, onHead } from '../thing';
import { disc, handle } from './shapes';

// Whoever tells others what they should know.

/** Please don't hang up. */
export const receiver = inHand(
  tube(
    'red',
    [
      [0, -0.1, 0.2, 0.15],
      [0, 0, 0, 0.16],
      [0, 0.74, 0, 0.16],
      [0, 0.84, 0.2, 0.15],
    ],
    6,
  ),
  ...[-0.1, 0.84].map((y) =>
    at([0, y, 0.26], disc('redDark', 0.36, 0.14), at([0, 0, 0.08], disc('ink', 0.24, 0.02))),
  ),
);

/** Everybody has heard it. */
export const megaphone = inHand(
  handle('ink', -0.12, 0.2, 0.07),
  at(
    [0, 0.3, -0.1],
    lying(
      ['white', 'white', 'red', 'ink'],
      [
        [-0.2, 0.16, 0.16],
        [0.1, 0.24, 0.24],
        [0.6, 0.62, 0.62],
        [0.66, 0.66, 0.66],
        [0.5, 0.4, 0.4],
      ],
      'round',
    ),
  ),
);

/** Tickets for a whole line, in one piece. */
export const ticketRoll = inHand(
  handle('ink', -0.16, 0.3, 0.06),
  at([0, 0.5, 0], turned([0, 90, 0], disc('yellow', 0.56, 0.3), disc('ink', 0.18, 0.34))),
  ...[0, 1, 2, 3].map((i) =>
    at(
      [0, 0.34 - i * 0.2, 0.28 + (i % 2) * 0.03],
      turned([i % 2 ? 8 : -8, 0, 0], block(i % 2 ? 'bone' : 'yellow', [0.28, 0.2, 0.02])),
    ),
  ),
);

/** Stop, until somebody turns it round. Nobody does. */
export const stopPaddle = inHand(
  handle('white', -0.3, 0.5, 0.06),
  at(
    [0, 0.82, 0],
    disc('white', 0.74, 0.05),
    ...[1, -1].flatMap((side) => [
      at([0, 0, side * 0.03], disc('red', 0.64, 0.03)),
      at([0, 0, side * 0.05], block('white', [0.44, 0.12, 0.02])),
    ]),
  ),
);

/** One crate is missing. */
export const clipboard = inHand(
  at(
    [0, 0.4, 0.04],
    block('wood', [0.62, 0.84, 0.05]),
    at([0, -0.02, 0.035], block('bone', [0.52, 0.7, 0.02])),
    at([0, 0.38, 0.04], block('chrome', [0.26, 0.12, 0.06])),
    ...[0.2, 0.08, -0.04, -0.16].map((y, i) =>
      at([-0.04, y, 0.05], block(i === 3 ? 'red' : 'steel', [0.34, 0.04, 0.02])),
    ),
  ),
);

/** The one that everybody has to show, for a giant. */
export const giantPass = inHand(
  at(
    [0, 0.46, 0.02],
    block('bone', [0.5, 1, 0.04]),
    at([0, 0.36, 0.01], block('blue', [0.5, 0.28, 0.04])),
    at([0, -0.34, 0.02], block('glowCyan', [0.34, 0.12, 0.03])),
    ...[0.1, 0, -0.1].map((y) => at([0, y, 0.02], block('steel', [0.36, 0.04, 0.03]))),
  ),
);

/** All words of both languages but one. */
export const openBook = inHand(
  at(
    [0, 0.34, 0.06],
    ...[1, -1].map((side) =>
      at(
        [side * 0.24, 0, 0],
        turned(
          [0, side * -22, 0],
          block('redDark', [0.5, 0.7, 0.05]),
          at([0, 0, 0.05], block('bone', [0.44, 0.62, 0.06])),
        ),
      ),
    ),
    at([0.06, -0.42, 0.04], block('glowGreen', [0.06, 0.2, 0.02])),
  ),
);

/** Here one can ask. */
export const infoSign = onHead(
  at(
    [0, 1.14, 0],
    loft(
      'steel',
      [
        [0, 0.14, 0.14],
        [0.3, 0.14, 0.14],
      ],
      'six',
    ),
  ),
  at(
    [0, 1.86, 0],
    disc('blue', 1.02, 0.16),
    at([0, 0, 0.09], block('white', [0.16, 0.4, 0.03]), at([0, 0.32, 0], ball('white', 0.18))),
  ),
);

/** It types what is said, a little behind. */
export const typewriter = onBack(
  at(
    [0, 0.14, -0.26],
    block('ink', [0.72, 0.34, 0.36], 0.04),
    at([0, 0.24, -0.04], turned([0, 90, 0], disc('steelDark', 0.16, 0.86))),
    at([0, 0.48, -0.06], block('bone', [0.46, 0.44, 0.02])),
    ...[-0.06, 0.04].flatMap((y) =>
      [-0.24, -0.12, 0, 0.12, 0.24].map((x) => at([x, y, -0.2], disc('white', 0.08, 0.04))),
    ),
  ),
);

/** A lamp for each one on duty. Two still burn. */
export const rosterBoard = onBack(
  at(
    [0, 0.3, -0.2],
    block('woodDark', [0.84, 0.92, 0.1], 0.02),
    ...[0.28, 0.08, -0.12, -0.32].flatMap((y, row) =>
      [-0.24, 0, 0.24].map((x, column) =>
        at([x, y, 0.06], block((row * 3 + column) % 7 === 2 ? 'glowGreen' : 'bone', [0.18, 0.12, 0.03])),
      ),
    ),
  ),
);

/** All flights, all late. */
export const departureBoard = onBack(
  at(
    [0, 0.62, -0.16],
    block('ink', [1.24, 0.76, 0.14], 0.02),
    at([0, 0.42, 0], block('yellow', [1.24, 0.08, 0.16])),
    ...[1, -1].flatMap((side) =>
      [0.22, 0.04, -0.14, -0.3].flatMap((y, row) => [
        at([-0.26, y, side * 0.075], block('glowAmber', [0.5, 0.07, 0.02])),
        at([0.34, y, side * 0.075], block(row ? 'glowRed' : 'glowGreen', [0.3, 0.07, 0.02])),
      ]),
    ),
  ),
);

/** Which lane is open. None is. */
export const laneSign = onBack(
  ...[-0.5, 0, 0.5].map((x) =>
    at(
      [x, 0.86, -0.14],
      block('steelDark', [0.42, 0.46, 0.16], 0.02),
      ...[45, -45].map((roll) =>
        at([0, 0, 0.09], turned([0, 0, roll], block('glowRed', [0.36, 0.07, 0.02]))),
      ),
    ),
  ),
  at([0, 0.56, -0.16], block('yellow', [1.5, 0.1, 0.1])),
  pair(at([0.2, 0.24, -0.18], block('steel', [0.08, 0.62, 0.08]))),
);

/** Always follow the little flag. */
export const tourFlag = inHand(
  handle('chrome', -0.3, 1.3, 0.045),
  at(
    [0.26, 1.08, 0],
    turned(
      [0, 0, -90],
      loft(
        ['yellow', 'yellow'],
        [
          [-0.26, 0.44, 0.03],
          [0.34, 0.04, 0.03],
        ],
        'square',
      ),
    ),
  ),
);
