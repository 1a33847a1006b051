import type { Paint } from '../kit/paint';
import { type Knot, type Solid, tube } from '../kit/solids';
import { wall } from '../kit/surfaces';
import { effects } from './kit/Effect';
import { emitter, lasting, stays } from './kit/emitters';
import { tints } from './kit/tints';

/** So far away, a hundred stage units of the gene page are one unit: what stands on the page moves with the strand. */
const far = -13.65;
/** Units for one turn of the strands, and from rung to rung. */
const pitch = 3.4;
const step = pitch / 11;
const radius = 0.72;
const top = 9;
const bottom = -11;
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
    heights.map((y): Knot => [...pointAt(y, side), 0.13]),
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
        [...end, 0.07],
        [...middle, 0.07],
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
        at: [0.1, 0, far],
        solids: [strand(0, 'steelLight'), strand(1, 'teal'), ...heights.flatMap(rung)],
      },
    ],
  },
  /** What lies behind it: the wall of a culture tank, and what floats in it. */
  jiyinzu_dna_bg: {
    parts: [
      {
        at: [0, 1, far - 2],
        surface: wall(15, 15, 4, 4),
        emitter: lasting(9, { tile: 'cells', face: 'mesh', blend: 'add', size: stays(1) }, 'energy', 0.15),
      },
      { at: [0, 1.2, far - 1.5], emitter: lasting(7, { tile: 'haze', size: stays(14) }, 'energy', 0.42) },
      {
        at: [0, 0.4, far + 2],
        emitter: emitter({
          tile: 'bubble',
          rate: 9,
          duration: 1,
          loop: true,
          delay: -5,
          shape: 'box',
          extent: [3.6, 5.5, 1],
          speed: [0.2, 0.7],
          life: [3, 5],
          size: [
            [0, 0],
            [0.2, 0.16],
            [1, 0.26],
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
