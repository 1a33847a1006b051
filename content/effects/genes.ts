import type { Paint } from '../kit/paint';
import { type Knot, type Solid, tube } from '../kit/solids';
import { wall } from '../kit/surfaces';
import { effects } from './kit/Effect';
import { emitter, lasting, stays } from './kit/emitters';
import { tints } from './kit/tints';

/** Units for one turn of the strands, and from rung to rung. */
const pitch = 2.2;
const step = pitch / 11;
const radius = 0.42;
const top = 4;
const bottom = -9;
const rungs: readonly (readonly [Paint, Paint])[] = [
  ['glowCyan', 'glowAmber'],
  ['glowGreen', 'glowRed'],
  ['glowAmber', 'glowCyan'],
  ['glowRed', 'glowGreen'],
];

const pointAt = (y: number, side: 0 | 1): readonly [x: number, y: number, z: number] => {
  const angle = (y / pitch + side * 0.4) * Math.PI * 2;
  return [Math.sin(angle) * radius, y, Math.cos(angle) * radius];
};

const heights = Array.from({ length: Math.round((top - bottom) / step) + 1 }, (_, i) => bottom + i * step);

const strand = (side: 0 | 1, paint: Paint): Solid =>
  tube(
    paint,
    heights.map((y): Knot => [...pointAt(y, side), 0.09]),
    5,
  );

/** Each rung has two halves, as bases pair up. */
const rung = (y: number, i: number): Solid[] => {
  const ends = [pointAt(y, 0), pointAt(y, 1)] as const;
  const middle = [(ends[0][0] + ends[1][0]) / 2, y, (ends[0][2] + ends[1][2]) / 2] as const;
  const paints = rungs[i % rungs.length] ?? rungs[0];
  return ends.map((end, half) =>
    tube(
      paints?.[half] ?? 'glowCyan',
      [
        [...end, 0.05],
        [...middle, 0.05],
      ],
      4,
    ),
  );
};

effects({
  /** The strand that the gene screen scrolls along. */
  jiyinzu_dna: {
    clips: {
      turn: {
        loop: true,
        moves: [
          {
            part: 'strands',
            what: 'turn',
            keys: [0, 90, 180, 270, 360].map((yaw) => [yaw / 18, [0, yaw, 0]] as const),
          },
        ],
      },
    },
    parts: [
      {
        name: 'strands',
        at: [0, 0, -1.2],
        solids: [strand(0, 'steelLight'), strand(1, 'teal'), ...heights.flatMap(rung)],
      },
    ],
  },
  /** What lies behind it: the wall of a culture tank, and what floats in it. */
  jiyinzu_dna_bg: {
    parts: [
      {
        at: [0, 1, -4],
        surface: wall(10.7, 9.25, 4, 4),
        emitter: lasting(9, { tile: 'cells', face: 'mesh', blend: 'add', size: stays(1) }, 'energy', 0.22),
      },
      { at: [0, 1.2, -3.6], emitter: lasting(7, { tile: 'haze', size: stays(7) }, 'energy', 0.55) },
      {
        at: [0, 0.4, -2.4],
        emitter: emitter({
          tile: 'bubble',
          rate: 9,
          duration: 1,
          loop: true,
          delay: -5,
          shape: 'box',
          extent: [2.2, 2.4, 0.8],
          speed: [0.12, 0.4],
          life: [3, 5],
          size: [
            [0, 0],
            [0.2, 0.09],
            [1, 0.14],
          ],
          tint: [
            [0, tints.cyan.full, 0],
            [0.2, tints.cyan.full, 0.8],
            [0.8, tints.cyan.full, 0.6],
            [1, tints.cyan.full, 0],
          ],
        }),
      },
    ],
  },
});
