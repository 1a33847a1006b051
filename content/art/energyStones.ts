import { blurred, gradient, shine } from './kit/atmosphere';
import { type Drawing, pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { arc, around, ring } from './kit/light';
import { drawing } from './kit/shapes';
import { color } from './palette';

/** Stones that still hear the broadcast, and the receiver that they sit in: one in the middle, nine around it. */

const size = 644;
const middle = size / 2;
/** From the middle to the nine. */
export const reach = 236;
/** Where the nine stand, in degrees clockwise from the top; the last three, at the foot, take stones of another kind. */
export const angles = [260, 300, 340, 20, 60, 100, 140, 180, 220] as const;

const place = (angle: number, distance: number) =>
  around(middle, middle, angle, distance)
    .map((at) => at.toFixed(1))
    .join();

/** The wave that runs through the nine; `share` of the circle from an angle on. */
const wave = (from: number, to: number, at: (angle: number, distance: number) => string, height: number) =>
  Array.from({ length: Math.ceil((to - from) / 0.5) + 1 }, (_, i) => {
    const angle = from + i * 0.5;
    return `${i ? 'L' : 'M'}${at(angle, reach + Math.sin(((angle - 20) / 40) * 6 * Math.PI) * height)}`;
  }).join('');

const ticks = (count: number, inner: number, outer: number) =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * 360;
    return `M${place(angle, i % 5 ? inner + 7 : inner)}L${place(angle, outer)}`;
  }).join('');

const socket = (x: number, y: number, radius: number, line: string) =>
  `<circle cx="${x + 3}" cy="${y + 6}" r="${radius}" fill="#000" fill-opacity="0.5"/>` +
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#rim)" stroke="${line}" stroke-width="2"/>` +
  `<circle cx="${x}" cy="${y}" r="${radius - 9}" fill="#0a1017" stroke="#05080c" stroke-width="3"/>`;

const spokes = angles
  .map((angle) => {
    const path = `M${place(angle, 84)}L${place(angle, reach - 44)}`;
    const coil = Array.from({ length: 9 }, (_, i) => {
      const at = 106 + i * 8;
      return `M${place(angle - 5.5 + i * 0.22, at)}L${place(angle + 5.5 - i * 0.22, at + 3)}`;
    }).join('');
    return (
      `<path d="${path}" stroke="#05080c" stroke-width="20"/><path d="${path}" stroke="#26384a" stroke-width="13"/>` +
      `<path d="${coil}" stroke="#c98342" stroke-width="4"/><path d="${coil}" stroke="#ffd7a0" stroke-opacity="0.5" stroke-width="1.4"/>`
    );
  })
  .join('');

const receiver = drawing(
  size,
  size,
  `${gradient('rim', [
    [0, '#5f7d96'],
    [1, '#1c2a38'],
  ])}${gradient('disk', [
    [0, '#2a3b4b'],
    [0.5, '#18222d'],
    [1, '#10171f'],
  ])}` +
    `<circle cx="${middle}" cy="${middle + 8}" r="312" fill="#000" fill-opacity="0.5"/>` +
    `<circle cx="${middle}" cy="${middle}" r="312" fill="url(#rim)"/>` +
    `<circle cx="${middle}" cy="${middle}" r="302" fill="#0d141c"/>` +
    `<path d="${ticks(180, 282, 297)}" stroke="#8fa3b5" stroke-opacity="0.7" stroke-width="2"/>` +
    arc(middle, middle, [297, 302], [121, 239], color.amber, 0.9) +
    `<circle cx="${middle}" cy="${middle}" r="276" fill="url(#disk)" stroke="${color.edge}" stroke-width="2"/>` +
    ring(middle, middle, reach, 74, '#0b1118', 0.75) +
    ring(middle, middle, reach + 38, 2, color.edge) +
    ring(middle, middle, reach - 38, 2, color.edge) +
    spokes +
    `<path d="${wave(0, 360, place, 15)}" fill="none" stroke="#05080c" stroke-width="9"/>` +
    `<path d="${wave(0, 360, place, 15)}" fill="none" stroke="#3d6279" stroke-width="4"/>` +
    angles.map((angle) => socket(...around(middle, middle, angle, reach), 56, color.edgeBright)).join('') +
    shine(middle, middle, 150, 150, [
      [0, '#ffd9a0', 0.9],
      [0.5, '#f0a34a', 0.4],
      [1, '#f0a34a', 0],
    ]) +
    socket(middle, middle, 84, '#ffce8a') +
    ring(middle, middle, 73, 3, color.amber, 0.9),
);

/** A ninth of the wave, lit, as it stands at the top. */
const lit = (() => {
  const [width, height] = [168, 92];
  const at = (angle: number, distance: number) => {
    const [x, y] = around(width / 2, height / 2 + reach, angle, distance);
    return `${x.toFixed(1)},${y.toFixed(1)}`;
  };
  const path = wave(-20, 20, at, 15);
  const line = (tint: string, breadth: number) =>
    `<path d="${path}" fill="none" stroke="${tint}" stroke-width="${breadth}" stroke-linecap="round"/>`;
  return drawing(
    width,
    height,
    blurred(line(color.energy, 12), 6) + line(color.energy, 6) + line('#e8fbff', 2.4),
  );
})();

pictures('uiRes/energyStone', { receiver }, { atlas: null });
pictures('uiRes/energyStone', {
  wave: lit,
  chosen: drawing(124, 124, blurred(ring(62, 62, 55, 7, color.amber), 4) + ring(62, 62, 55, 4, '#ffd59a')),
});

/** What a stone was part of, once. */
const signs = {
  fuse: 'dynamite',
  wick: 'candle-flame',
  furnace: 'furnace',
  prism: 'prism',
  needle: 'magnet',
  pendulum: 'pendulum-swing',
  fork: '',
  spring: 'spring',
  string: 'harp',
  compass: 'compass',
  electrode: 'electrical-socket',
} as const;

/** Outlines of the elements around the middle, lit from the upper left; and their colours from light to dark. */
const elements = {
  fire: {
    corners: '0,-42 24,-22 36,8 22,34 -22,34 -36,8 -24,-22',
    tints: ['#ffe0a0', '#ff9a3c', '#c9471c', '#6e1c10'],
  },
  ice: {
    corners: '-18,-38 18,-38 38,-8 30,24 0,40 -30,24 -38,-8',
    tints: ['#e6fbff', '#7fd8f2', '#2f8fb8', '#143f5c'],
  },
  fused: {
    corners: '0,-40 34,-24 38,14 16,38 -16,38 -38,14 -34,-24',
    tints: ['#f3e2ff', '#bd8cf0', '#7546b8', '#33195e'],
  },
} as const;

const tuningFork =
  'M150,40h56v170a50,50 0 0 0 100,0V40h56v170a106,106 0 0 1 -78,102v160h-56V312a106,106 0 0 1 -78,-102z';

function stone({ corners, tints }: (typeof elements)[keyof typeof elements], sign: string): Drawing {
  const points = corners.split(' ').map((point) => point.split(',').map(Number) as [number, number]);
  const at = ([x, y]: readonly [number, number], scale = 1) => `${44 + x * scale},${43 + y * scale}`;
  const [bright, light, dark, deep] = tints;
  const facets = points.map((from, i) => {
    const to = points[(i + 1) % points.length] ?? from;
    const facing = (from[0] + to[0]) * 0.5 + (from[1] + to[1]) * 0.9;
    const tint = facing < -26 ? bright : facing < 0 ? light : facing < 24 ? dark : deep;
    return `<path d="M${at(from)}L${at(to)}L${at(to, 0.62)}L${at(from, 0.62)}Z" fill="${tint}"/>`;
  });
  const outline = `M${points.map((point) => at(point)).join('L')}Z`;
  const table = `M${points.map((point) => at(point, 0.64)).join('L')}Z`;
  const mark = sign
    ? glyph(sign, 25, 24, 38, '#fff')
    : `<path d="${tuningFork}" transform="translate(25,24) scale(0.0742)" fill="#fff"/>`;
  return drawing(
    88,
    88,
    `<path d="${outline}" transform="translate(0,4)" fill="#05080c" fill-opacity="0.6"/>${facets.join('')}` +
      gradient(
        'table',
        [
          [0, light],
          [1, dark],
        ],
        'x2="0.6" y2="1"',
      ) +
      `<path d="${table}" fill="url(#table)"/><g opacity="0.3" transform="translate(0,2)">${mark.replaceAll('#fff', '#05080c')}</g>${mark}` +
      `<path d="${outline}" fill="none" stroke="${bright}" stroke-opacity="0.8" stroke-width="1.6"/>`,
  );
}

pictures(
  'uiRes/energyStone',
  Object.fromEntries(
    Object.entries(elements).flatMap(([element, look]) =>
      Object.entries(signs).map(([part, sign]) => [`${element}_${part}`, stone(look, sign)]),
    ),
  ),
);
