import { eveningHorizon, eveningPath } from '../art/evening';
import { glow } from '../effects/kit/emitters';
import { at, block, type Solid, tube, turned } from '../kit/solids';
import { plane } from '../kit/surfaces';
import { beam, box, column, drum } from '../maps/kit/solids';
import { tuft } from '../maps/kit/things/nature';
import { places, shots } from './kit/lorryShots';
import { filmSet, type Piece } from './kit/SetSource';

/** The hold from its middle: half its width, where its doors are, and where it ends behind the camera. */
const [half, doors, end] = [1.75, -3.6, 4.4];
const [doorWidth, doorHeight] = [1.1, 2.5];

const planks = Array.from({ length: 12 }, (_, i): Solid => {
  const x = -half + (i + 0.5) * ((half * 2) / 12);
  const paint = i % 3 === 1 ? 'woodDark' : 'wood';
  return box(paint, [(half * 2) / 12 - 0.015, 0.06, end - doors], [x, -0.06, (end + doors) / 2]);
});

/** Ribs, straps and a bench along one side. */
const side = (way: 1 | -1): Solid[] => [
  box('oliveDark', [0.08, 2.9, end - doors], [way * half, -0.06, (end + doors) / 2]),
  ...[-3, -1.8, -0.6, 0.6, 1.8, 3].flatMap((z) => [
    box('olive', [0.08, 2.9, 0.12], [way * (half - 0.07), 0, z]),
    box('steelDark', [0.05, 0.1, 0.18], [way * (half - 0.12), 1.55, z]),
  ]),
  box('steelDark', [0.05, 0.05, end - doors], [way * (half - 0.13), 1.58, (end + doors) / 2]),
  box('wood', [0.3, 0.05, 2], [way * (half - 0.22), 0.46, -0.6]),
  ...[-1.4, 0.2].map((z) => box('steelDark', [0.24, 0.46, 0.06], [way * (half - 0.2), 0, z])),
];

/** The wall around the doors, with the canvas above it. */
const back: Solid[] = [
  ...[-1, 1].map((way) =>
    box('olive', [half - doorWidth, doorHeight, 0.14], [(way * (half + doorWidth)) / 2, 0, doors]),
  ),
  box('oliveDark', [half * 2, 0.2, 0.2], [0, doorHeight, doors]),
  box('canvas', [half * 2 + 3, 5, 0.06], [0, doorHeight + 0.2, doors]),
  box('amber', [0.9, 0.07, 0.02], [0, doorHeight + 0.06, doors + 0.11]),
];

/** A field radio on a crate: dials, a lit scale, an aerial. */
const set: Solid = at(
  [0, 0, 0.95],
  at([0, 0.2, 0], block('oliveDark', [0.62, 0.4, 0.44], 0.02)),
  box('khaki', [0.64, 0.05, 0.46], [0, 0.28, 0]),
  at([0, 0.55, 0], block('steelDark', [0.46, 0.28, 0.26], 0.02)),
  box('glowAmber', [0.18, 0.07, 0.02], [-0.08, 0.57, 0.13]),
  ...[0.07, 0.16].map((x) => drum('chrome', 0.05, 0.02, [x, 0.47, 0.14])),
  at([0.13, 0.6, 0.135], block('ink', [0.12, 0.1, 0.02])),
  tube('steelLight', [
    [-0.18, 0.68, -0.06, 0.016],
    [-0.22, 1.2, -0.1, 0.008],
  ]),
);

const leaf = (way: 1 | -1): Piece => ({
  at: [way * doorWidth, 0, doors],
  solids: [
    box('steel', [doorWidth - 0.015, doorHeight - 0.04, 0.07], [(-way * doorWidth) / 2, 0.01, 0]),
    ...[0.35, 1.2, 2.05].map((y) =>
      box('steelDark', [doorWidth - 0.14, 0.16, 0.1], [(-way * doorWidth) / 2, y, 0]),
    ),
    ...[0.3, 2].map((y) => box('iron', [0.16, 0.14, 0.14], [0, y, 0])),
    box('iron', [0.05, 2.2, 0.14], [-way * (doorWidth - 0.1), 0.12, 0]),
  ],
});

/** A lantern on a chain, and its light. */
const lantern: Piece = {
  solids: [
    beam('iron', [0.1, 5.5, -2.6], [0.1, 3, -2.6], 0.02),
    column('steelDark', 0.2, 0.05, [0.1, 2.98, -2.6]),
    column('glowAmber', 0.13, 0.2, [0.1, 2.78, -2.6]),
    column('steelDark', 0.2, 0.04, [0.1, 2.74, -2.6]),
  ],
  fumes: [
    {
      at: [0.1, 2.88, -2.6],
      emitter: glow(2, { tile: 'haze', size: [[0, 2.2]], tint: [[0, '#ffb45e', 0.4]] }),
    },
    {
      at: [0, 0.02, -0.2],
      emitter: glow(2, { tile: 'haze', size: [[0, 6]], tint: [[0, '#ffa54f', 0.3]], face: 'ground' }),
    },
  ],
};

const scenery = 46;
const tall = 60;

/** The road by which the lorry has come, under the evening sky. */
const outside: Piece = {
  at: [0, -1.05, doors],
  solids: [
    box('dustDark', [60, 0.1, scenery], [0, -0.1, -scenery / 2]),
    box('asphalt', [3.4, 0.02, scenery], [0, 0, -scenery / 2]),
    ...Array.from({ length: 9 }, (_, i) => box('bone', [0.12, 0.01, 1.2], [0, 0.02, -3 - i * 4])),
    ...[-6, -14, -24].flatMap((z, i) => [
      column('woodDark', 0.16, 4.6, [i % 2 ? 4.4 : -4, 0, z]),
      box('woodDark', [1.4, 0.1, 0.1], [i % 2 ? 4.4 : -4, 4.1, z]),
    ]),
    ...[
      [-2.6, -4],
      [2.8, -6.5],
      [-3.2, -10],
      [3, -13],
    ].map(([x = 0, z = 0]) => at([x, 0, z], ...tuft.solids)),
    at(
      [3.2, 0.2, -9],
      turned(
        [0, 24, 0],
        block('rust', [1.7, 0.7, 3.4], 0.2),
        at([0, 0.5, 0.2], block('rustDark', [1.4, 0.5, 1.6], 0.16)),
      ),
    ),
  ],
  panes: [
    {
      shape: plane((tall * 750) / 1667, tall),
      material: { type: 'd3.Unlit', values: { _MainTex: eveningPath } },
      at: [0, (eveningHorizon - 0.5) * tall, -scenery],
    },
  ],
};

/** The hold of the lorry in which the recruits wait, and what lies behind its doors. */
export default filmSet({
  scene: 'lorry_hold',
  light: {
    ambient: '#6d6f86',
    sun: { color: '#b98350', direction: [0.3, -0.86, -0.4] },
    fog: { color: '#d8806a', start: 13, range: 34 },
    clear: '#0b1017',
  },
  fieldOfView: 40,
  marks: places,
  pieces: {
    hold: { solids: [...planks, ...side(1), ...side(-1), ...back, set] },
    lantern,
    door_L: leaf(-1),
    door_R: leaf(1),
    outside,
  },
  shots,
});
