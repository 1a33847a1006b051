import { fog, mist, shine, wash } from './kit/atmosphere';
import { crowd } from './kit/crowd';
import { pictures } from './kit/Drawing';
import { icon } from './kit/icons';
import { lot } from './kit/light';
import { circle, drawing, rect } from './kit/shapes';
import { rimLight } from './kit/silhouette';
import { color, paint } from './palette';

/** The metro under the outposts: a platform between a train that has never left and a wall of tiles. */

/** As high as the longest screen leaves room for. */
const [width, height] = [750, 1540];
/** Where all lines of the station meet. */
const [vx, vy] = [375, 350];
const floor = 520;

/** A point by its distance from the middle, downwards, and away: 1 is the picture's own plane. */
const at = (x: number, y: number, z: number) => `${(vx + x / z).toFixed(1)},${(vy + y / z).toFixed(1)}`;
/** A piece of a wall along the station. */
const side = (x: number, [y1, y2]: readonly [number, number], [z1, z2]: readonly [number, number]) =>
  `M${at(x, y1, z1)}L${at(x, y1, z2)}L${at(x, y2, z2)}L${at(x, y2, z1)}Z`;
/** A piece of the floor or the ceiling. */
const flat = (y: number, [x1, x2]: readonly [number, number], [z1, z2]: readonly [number, number]) =>
  `M${at(x1, y, z1)}L${at(x2, y, z1)}L${at(x2, y, z2)}L${at(x1, y, z2)}Z`;
const fill = (tint: string, path: string, opacity = 1) =>
  `<path d="${path}" fill="${tint}" fill-opacity="${opacity}"/>`;

const [near, far] = [0.5, 14];
const steps = Array.from({ length: 16 }, (_, i) => 0.62 * 1.24 ** i);

const tiles = steps
  .map(
    (z, i) => side(-560, [-430, 640], [z, z * 1.006]) + (i % 3 ? '' : side(-560, [-190, -70], [z, z * 1.2])),
  )
  .join('');
const bands = [-300, -60, 180, 420].map((y) => side(-560, [y, y + 5], [near, far])).join('');
const joints = steps.map((z) => flat(floor, [-330, 330], [z, z * 1.008])).join('');
const edge = flat(floor, [-330, -300], [near, far]) + flat(floor, [300, 330], [near, far]);

/** The train: doors and windows, behind some of them the light has stayed on. */
const train = steps.map((z, i) => {
  const isDoor = i % 3 === 1;
  const isLit = lot(i * 3 + 2) < 0.62;
  const glass = isLit ? '#d8e27a' : '#10171c';
  return isDoor
    ? fill('#2b3b44', side(352, [-110, 500], [z * 1.03, z * 1.2])) +
        fill(glass, side(352, [-60, 180], [z * 1.055, z * 1.17]), 0.85)
    : fill(glass, side(352, [-60, 130], [z * 1.03, z * 1.2]), 0.85);
});

const lamps = [0.9, 1.35, 2.05, 3.1, 4.7, 7].map((z, i) => {
  const isOut = i === 1;
  const [x, y] = [vx, vy - 405 / z];
  return (
    (isOut
      ? ''
      : shine(x, y, 330 / z, 120 / z, [
          [0, '#e9f5c8', 0.55],
          [1, '#b9d67a', 0],
        ])) + fill(isOut ? '#2a3538' : '#f6ffe0', flat(-405, [-70, 70], [z, z * 1.1]))
  );
});

const pillars = [5.6, 3.9, 2.7, 1.9].map((z) => {
  const [x, half] = [vx - 262 / z, 24 / z];
  const top = vy - 420 / z;
  const high = (420 + floor) / z;
  return (
    rect(x - half, top, half * 2, high, '#1d2a2e') +
    rect(x + half * 0.5, top, half * 0.5, high, '#4b6258') +
    rect(x - half, top + high * 0.42, half * 2, high * 0.05, color.amber)
  );
});

const queue = crowd(11, 13, 'waiting', (share, random) => {
  const z = 7.5 - share * 5.3;
  return [vx - (206 - random * 40) / z, vy + floor / z, 300 / z];
});

/** Where the next of them stands: a round drain, lit from below. */
const [px, py] = [375, 738];
const plate =
  `<ellipse cx="${px}" cy="${py + 12}" rx="236" ry="54" fill="#05080c" fill-opacity="0.7"/>` +
  `<ellipse cx="${px}" cy="${py}" rx="226" ry="49" fill="#1b262a" stroke="${color.edgeBright}" stroke-width="3"/>` +
  Array.from({ length: 26 }, (_, i) => {
    const [from, to] = [(i / 26) * 2 * Math.PI, ((i + 0.45) / 26) * 2 * Math.PI];
    const on = (angle: number, reach: number) =>
      `${(px + Math.cos(angle) * 222 * reach).toFixed(1)},${(py + Math.sin(angle) * 48 * reach).toFixed(1)}`;
    return `<path d="M${on(from, 0.88)}L${on(from, 0.97)}L${on(to, 0.97)}L${on(to, 0.88)}Z" fill="${color.amber}" fill-opacity="0.8"/>`;
  }).join('') +
  shine(px, py, 190, 39, [
    [0, '#d5f08a', 0.85],
    [0.5, '#6f8a4a', 0.6],
    [1, '#22313a', 0.9],
  ]);

pictures(
  'uiRes/hangouts',
  {
    'platform.jpg': drawing(
      width,
      height,
      [
        rect(0, 0, width, height, '#0b1215'),
        fill('#18262a', side(-560, [-430, 640], [near, far])),
        fill('#0d1619', tiles + bands, 0.8),
        fill('#131d20', flat(-430, [-560, 560], [near, far])),
        fill('#06090c', flat(640, [-560, 560], [near, far])),
        fill('#27353a', flat(floor, [-330, 330], [near, far])),
        fill('#0d1518', joints, 0.9),
        fill('#c98a2c', edge, 0.75),
        fill('#3a4d56', side(352, [-190, 560], [near, far])),
        fill('#a3322a', side(352, [215, 262], [near, far]), 0.85),
        ...train,
        shine(vx, vy + 6, 130, 110, [
          [0, '#d5f08a', 0.95],
          [0.35, '#8fb052', 0.6],
          [1, '#8fb052', 0],
        ]),
        ...lamps,
        ...pillars,
        rimLight('rim', -1, '#d5f08a', '#7f9fb8', 0.8, 0.6),
        `<g fill="#0f171a" filter="url(#rim)">${queue.join('')}</g>`,
        fog(300, 260, '#9fb86a', 4, 0.3),
        mist(
          wash(620, 500, [
            [0, '#fff', 0],
            [0.3, '#fff'],
            [1, '#fff', 0],
          ]),
          { seed: 9, color: '#0b1215', grain: [0.008, 0.05], edge: [0.45, 0.66], opacity: 0.5 },
        ),
        plate,
        wash(0, height, [
          [0, color.ink, 0.75],
          [0.1, color.ink, 0.35],
          [0.2, color.ink, 0],
          [0.48, color.ink, 0],
          [0.6, color.ink, 0.85],
          [1, color.ink, 1],
        ]),
      ].join(''),
    ),
  },
  { atlas: null },
);

const stop = (line: string, ground: string) =>
  drawing(
    56,
    56,
    circle(28, 28, 27, { fill: color.ink }) + circle(28, 28, 25, { fill: ground, line, lineWidth: 4 }),
  );

/** Stops of the line: one is through, one is there, one has yet to come; and the marks on the first two. */
pictures('uiRes/expDungeon', {
  'ss_icon_kill ': stop(color.amber, '#4a3315'),
  ss_icon_killing: stop('#ffe0a6', paint('amber')),
  'ss_icon_nokill ': stop(color.edge, '#16202c'),
  mark_through: icon('check-mark', color.gold, 26),
  mark_here: icon('subway-train', color.onAmber, 34),
});
