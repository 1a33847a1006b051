import { at, ball, block, loft, on, tube, turned } from '../../../kit/solids';
import type { Part } from './Wearer';

// What people carried when the Ring fell, and still do.

/** A crate on the back, strapped with a bright band. */
export const crate: Part = ({ thick: t, colors: { trim } }) =>
  on(
    'back',
    at(
      [0, 0.12 * t, -0.2 * t],
      block('wood', [0.5 * t, 0.46 * t, 0.36 * t], 0.02),
      block(trim, [0.52 * t, 0.08 * t, 0.38 * t], 0.01),
      at([0, 0, -0.19 * t], block('woodDark', [0.08 * t, 0.44 * t, 0.02])),
    ),
  );

/** A big round bottle of water on the shoulders. */
export const waterBottle: Part = ({ thick: t, colors: { glow } }) =>
  on(
    'back',
    at(
      [0, 0.18 * t, -0.18 * t],
      loft(
        ['teal', glow, glow, 'teal', 'white'],
        [
          [-0.34 * t, 0.3 * t, 0.3 * t],
          [-0.28 * t, 0.36 * t, 0.36 * t],
          [0, 0.36 * t, 0.36 * t],
          [0.16 * t, 0.36 * t, 0.36 * t],
          [0.3 * t, 0.12 * t, 0.12 * t],
          [0.4 * t, 0.11 * t, 0.11 * t],
        ],
        'round',
      ),
    ),
  );

/** A lamp on a pole, higher than its bearer. */
export const lantern: Part = ({ thick: t, colors: { glow } }) =>
  on(
    'back',
    tube(
      'steelDark',
      [
        [0.14 * t, -0.3 * t, -0.1 * t, 0.06 * t],
        [0.16 * t, 0.9 * t, -0.14 * t, 0.05 * t],
        [0.16 * t, 1.02 * t, 0.1 * t, 0.04 * t],
      ],
      6,
    ),
    at(
      [0.16 * t, 0.86 * t, 0.12 * t],
      ball(glow, 0.24 * t, 0.28 * t, 'six'),
      at([0, 0.15 * t, 0], block('steelDark', [0.26 * t, 0.05 * t, 0.26 * t])),
      at([0, -0.15 * t, 0], block('steelDark', [0.2 * t, 0.04 * t, 0.2 * t])),
    ),
  );

/** The wheel that he never let go of, around his neck. */
export const steeringWheel: Part = ({ thick: t, body: { chest }, colors: { trim } }) => {
  const ring = Array.from({ length: 13 }, (_, i) => {
    const angle = (i * Math.PI) / 6;
    return [Math.cos(angle) * 0.34 * t, 0, Math.sin(angle) * 0.3 * t, 0.07 * t] as const;
  });
  return on('chest', at([0, chest * 1.05, 0.02 * t], turned([16, 0, 0], tube(trim, ring, 5))));
};

/** A suitcase on each side of the pack, with tags on them. */
export const luggage: Part = ({ thick: t, colors: { trim } }) =>
  on(
    'back',
    at(
      [0.16 * t, 0.02 * t, -0.16 * t],
      turned([0, 0, 9], block('leather', [0.3 * t, 0.44 * t, 0.2 * t], 0.03)),
      at([0, 0.1 * t, -0.11 * t], block(trim, [0.08 * t, 0.12 * t, 0.02])),
    ),
    at(
      [-0.18 * t, 0.16 * t, -0.14 * t],
      turned([0, 0, -14], block('redDark', [0.28 * t, 0.36 * t, 0.18 * t], 0.03)),
    ),
  );

/** A tripod with a lens, as surveyors have it. */
export const tripod: Part = ({ thick: t, colors: { glow } }) =>
  on(
    'back',
    ...[-0.16, 0, 0.16].map((x) =>
      tube(
        'yellow',
        [
          [x * t, -0.4 * t, -0.22 * t, 0.05 * t],
          [x * 0.2 * t, 0.62 * t, -0.16 * t, 0.04 * t],
        ],
        4,
      ),
    ),
    at([0, 0.7 * t, -0.14 * t], block('white', [0.2 * t, 0.18 * t, 0.26 * t], 0.03)),
    at([0, 0.7 * t, 0.01 * t], ball(glow, 0.12 * t)),
  );
