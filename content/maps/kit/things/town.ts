import type { Paint } from '../../../kit/paint';
import { at, block, type Solid, turned } from '../../../kit/solids';
import { beam, box, column, drum, prism } from '../solids';
import { type Thing, thing } from '../Thing';

const storey = 1.5;

/** What is left of a wall: its upper edge is broken in steps. */
function brokenWall(paint: Paint, width: number, height: number, seed: number): Solid {
  const steps = Math.max(3, Math.round(width / 1.2));
  const top = Array.from({ length: steps + 1 }, (_, i) => {
    const lost = ((i * 7 + seed * 5) % 11) / 11;
    return [width / 2 - (i / steps) * width, height - lost * lost * height * 0.5] as const;
  });
  return prism(paint, [[-width / 2, 0], [width / 2, 0], ...top], 0.3);
}

/** The shell of a house; its windows look at the camera's side. */
export function shell(
  [width, depth]: readonly [number, number],
  storeys: number,
  paint: Paint,
  seed: number,
): Thing {
  const height = storeys * storey + 0.4;
  const windows = (length: number): Solid[] =>
    Array.from({ length: storeys }, (_, level) => level).flatMap((level) =>
      Array.from({ length: Math.floor(length / 1.5) }, (_, i) => i)
        .filter((i) => level < storeys - 1 || (i * 3 + seed) % 4 > 1)
        .map((i) =>
          box(
            (i * 5 + level * 3 + seed) % 13 === 0 ? 'glowAmber' : 'ink',
            [0.7, 0.8, 0.05],
            [(i + 0.5 - Math.floor(length / 1.5) / 2) * 1.5, 0.5 + level * storey, 0.16],
          ),
        ),
    );
  return thing(
    [width, depth],
    [
      at([0, 0, depth / 2 - 0.15], brokenWall(paint, width, height, seed), ...windows(width - 0.6)),
      at(
        [width / 2 - 0.15, 0, 0],
        turned([0, 90, 0], brokenWall(paint, depth, height * 0.94, seed + 3), ...windows(depth - 0.6)),
      ),
      at([0, 0, 0.15 - depth / 2], brokenWall('concreteDark', width, height, seed + 5)),
      at([0.15 - width / 2, 0, 0], turned([0, 90, 0], brokenWall('concreteDark', depth, height, seed + 7))),
      ...Array.from({ length: storeys }, (_, level) =>
        box(
          level % 2 ? 'concrete' : 'concreteDark',
          [width * (0.92 - level * 0.12), 0.16, depth * (0.92 - level * 0.14)],
          [-width * level * 0.05, (level + 1) * storey - 0.3, -depth * level * 0.06],
        ),
      ),
      at([width * 0.2, 0.3, depth * 0.6], turned([10, 30 + seed * 20, 8], block(paint, [1.6, 0.7, 1.1]))),
      at(
        [width * 0.62, 0.24, depth * 0.1],
        turned([-8, seed * 31, 10], block('concreteDark', [1.2, 0.6, 0.9])),
      ),
      beam('rust', [width * 0.3, height * 0.7, 0], [width * 0.42, height * 1.1, 0.4], 0.07),
    ],
  );
}

/** A city bus on flat tyres. */
export const bus: Thing = thing(
  [2.6, 8.4],
  [
    ...[-1.05, 1.05].flatMap((x) => [2.7, -2.4].map((z) => drum('rubber', 0.9, 0.3, [x, -0.06, z]))),
    at([0, 1.5, 0], block('teal', [2.4, 2.3, 8.2], 0.16)),
    at([0, 2.72, 0], block('bone', [2.2, 0.2, 7.8])),
    ...[-3, -1.8, -0.6, 0.6, 1.8].map((z) => box('ink', [0.04, 0.8, 1], [1.2, 1.45, z])),
    box('ink', [2, 1, 0.04], [0, 1.3, 4.1]),
    box('rust', [0.04, 0.5, 3.4], [1.21, 0.5, -1.6]),
    box('yellow', [2.44, 0.16, 8.22], [0, 1.1, 0]),
    at([0.3, 2.86, -1.4], block('steelDark', [1.1, 0.3, 1.6])),
  ],
);

/** Lights of a crossing, long out but for one. */
export const trafficLight: Thing = thing(
  [0.5, 0.5],
  [
    column('steelDark', 0.16, 3.6, [0, 0, 0], 0.12),
    beam('steelDark', [0, 3.5, 0], [0, 3.7, 2.2], 0.09),
    at(
      [0, 3.4, 2.1],
      turned([0, 0, 9], block('ink', [0.34, 0.9, 0.26]), box('glowRed', [0.18, 0.18, 0.04], [0, 0.16, 0.14])),
    ),
  ],
  { at: [0, 0, 2.2], color: '#ff6a4a', radius: 1.8 },
);

/** An old board with half of its picture. */
export const billboard: Thing = thing(
  [4.4, 1],
  [
    ...[-1.6, 1.6].map((x) => box('iron', [0.2, 2.2, 0.2], [x, 0, 0])),
    box('steelDark', [4.4, 2.3, 0.14], [0, 1.9, 0]),
    box('canvas', [4.1, 2, 0.04], [0, 2.05, 0.08]),
    prism(
      'red',
      [
        [-2, 0],
        [0.4, 0],
        [-0.3, 1.1],
        [-0.9, 1.5],
        [-2, 1.9],
      ],
      0.03,
      [0, 2.1, 0.11],
    ),
    at([1, 2.9, 0.12], turned([0, 0, 45], box('ink', [0.7, 0.7, 0.02], [0, -0.35, 0]))),
    box('amber', [1.4, 0.2, 0.03], [1, 2.2, 0.12]),
  ],
);
