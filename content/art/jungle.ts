import { fog, mist, shine, wash, washAcross } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { lot } from './kit/light';
import { drawing } from './kit/shapes';
import { limb, part, rimLight } from './kit/silhouette';
import { color } from './palette';

/** A garden that has grown over a piece of the Ring, and shines at night. */

const [width, height] = [696, 548];
const ground = 362;

/** The hull of the Ring, which has come down on its edge: a wide arc with its ribs. */
const [cx, cy, outer, inner] = [250, 560, 520, 408];
const on = (degrees: number, reach: number) => {
  const turn = (degrees * Math.PI) / 180;
  return `${(cx + Math.cos(turn) * reach).toFixed(1)},${(cy - Math.sin(turn) * reach).toFixed(1)}`;
};
const arc = (from: number, to: number, near: number, far: number) =>
  `M${on(from, far)}A${far},${far} 0 0 0 ${on(to, far)}L${on(to, near)}A${near},${near} 0 0 1 ${on(from, near)}Z`;
const hull = arc(14, 152, inner, outer);
const ribs = Array.from({ length: 24 }, (_, i) =>
  arc(17 + i * 5.6, 18 + i * 5.6, inner + 10, outer - 8),
).join('');
const windows = Array.from({ length: 24 }, (_, i) =>
  lot(i * 5) < 0.34 ? '' : arc(18.8 + i * 5.6, 21.6 + i * 5.6, inner + 44, inner + 62),
).join('');

/** A long leaf from its stalk to its tip, bent to one side. */
function leaf(x: number, y: number, length: number, degrees: number, breadth = 0.2): string {
  const turn = (degrees * Math.PI) / 180;
  const [dx, dy] = [Math.cos(turn), -Math.sin(turn)];
  const droop = length * 0.34;
  const at = (far: number, side: number, down: number) =>
    `${(x + dx * length * far - dy * length * side).toFixed(1)},${(y + dy * length * far + dx * length * side + down).toFixed(1)}`;
  return `M${at(0, 0, 0)}Q${at(0.5, breadth, droop * 0.1)} ${at(1, 0, droop)}Q${at(0.5, -breadth, droop * 0.1)} ${at(0, 0, 0)}Z`;
}

/** Leaves around one stalk. */
const bush = (x: number, y: number, size: number, seed: number) =>
  Array.from({ length: 9 }, (_, i) =>
    leaf(x, y, size * (0.7 + lot(seed + i) * 0.5), 14 + i * 19 + lot(seed * 3 + i) * 10, 0.16),
  ).join('');

/** Hangs from the hull, with small leaves on both sides. */
const vine = (degrees: number, length: number, seed: number) => {
  const [x = 0, y = 0] = on(degrees, inner + 6)
    .split(',')
    .map(Number);
  const leaves = Array.from({ length: Math.round(length / 16) }, (_, i) => {
    const side = i % 2 ? 200 : -20;
    return leaf(x + Math.sin(i * 0.5 + seed) * 5, y + 12 + i * 16, 20 + lot(seed + i) * 10, side, 0.26);
  });
  return limb([x, y, 2], [x + 4, y + length / 2, 1.6], [x, y + length, 1]) + leaves.join('');
};

/** A pod that gives light. */
const pod = (x: number, y: number, size: number) =>
  `${shine(x, y, size * 6, size * 5, [
    [0, '#d8ff8a', 0.62],
    [0.4, '#7fd04a', 0.22],
    [1, '#7fd04a', 0],
  ])}<ellipse cx="${x}" cy="${y}" rx="${size * 0.8}" ry="${size}" fill="#efffc4"/>`;

const stalk = (x: number, y: number, high: number, lean: number) =>
  limb([x, y, 3], [x + lean * 0.3, y - high * 0.6, 2.2], [x + lean, y - high, 1.6]);

pictures(
  'uiRes/bossCopy',
  {
    'garden.jpg': drawing(
      width,
      height,
      [
        wash(0, ground, [
          [0, '#0a1a1c'],
          [0.4, '#1f4038'],
          [0.75, '#5f8a4e'],
          [1, '#c2cf74'],
        ]),
        shine(470, ground - 40, 360, 260, [
          [0, '#f2f7b0', 0.8],
          [0.4, '#b9d66a', 0.36],
          [1, '#b9d66a', 0],
        ]),
        rimLight('rim', 1, '#e4f59a', '#7f9fb8', 0.9, 0.7),
        part('#20352f', hull),
        `<path d="${ribs}" fill="#101f1d"/><path d="${windows}" fill="#ffd890" fill-opacity="0.75"/>`,
        fog(190, 190, '#a8c46a', 6, 0.42),
        part(
          '#142a20',
          vine(122, 96, 3),
          vine(108, 150, 8),
          vine(95, 84, 5),
          vine(80, 120, 2),
          vine(63, 64, 9),
        ),
        wash(ground, height - ground, [
          [0, '#4a5f34'],
          [0.14, '#1f2f22'],
          [0.6, '#0d1614'],
          [1, color.ink],
        ]),
        part(
          '#18301f',
          bush(300, ground + 6, 86, 4),
          bush(660, ground + 8, 110, 9),
          bush(210, ground + 14, 70, 15),
        ),
        part(
          '#132418',
          stalk(262, ground + 10, 104, 18),
          stalk(328, ground + 12, 66, -12),
          stalk(664, ground + 10, 150, -22),
        ),
        pod(280, ground - 96, 8),
        pod(316, ground - 56, 6),
        pod(642, ground - 142, 9),
        part('#0b1712', bush(40, ground + 64, 150, 21), bush(690, ground + 70, 130, 33)),
        mist(
          wash(ground - 30, 150, [
            [0, '#fff', 0],
            [0.4, '#fff'],
            [1, '#fff', 0],
          ]),
          { seed: 5, color: '#b9d66a', grain: [0.004, 0.03], edge: [0.4, 0.8], opacity: 0.3 },
        ),
        washAcross(width, height, [
          [0, color.ink, 0.84],
          [0.38, color.ink, 0.5],
          [0.64, color.ink, 0],
        ]),
        wash(0, height, [
          [0, color.ink, 0.35],
          [0.22, color.ink, 0],
          [0.62, color.ink, 0],
          [0.75, color.ink, 0.7],
          [1, color.ink, 0.9],
        ]),
        `<path d="M1,1H${width - 1}V${height - 1}H1Z" fill="none" stroke="${color.edge}" stroke-width="2"/>`,
      ].join(''),
    ),
  },
  { atlas: null },
);
