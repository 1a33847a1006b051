import { dusk } from './daylight';
import { blurred, fog, mist, shine, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { word } from './kit/lettering';
import { lot } from './kit/light';
import { drawing } from './kit/shapes';
import type { Point } from './kit/silhouette';
import { block, gable, lamp, line, onLeft, onRight, pillar, round, seen, shadow, sheet } from './kit/solids';
import { city, type Land } from './land';
import { color, paint } from './palette';

/** The training yard: a way past nine exams, from the desk where one reports to the lamp under which one graduates. */

/** A tall screen shows more above and below. */
const [width, height] = [750, 1040];

/** Where the exams stand, in their order. */
export const exams: readonly (readonly [name: string, x: number, y: number])[] = [
  ['报到', 118, 768],
  ['负重', 372, 800],
  ['射击', 624, 746],
  ['急救', 596, 586],
  ['排雷', 356, 612],
  ['夜行', 120, 578],
  ['协同', 140, 412],
  ['断后', 372, 440],
  ['毕业', 604, 400],
];

const land: Land = { seed: 41, light: dusk, sun: [90, 170] };
const steel = '#6d8296';
const rust = '#96583d';
const wood = '#96714a';
const bag = '#a08a62';

const somebody = (x: number, y: number, clothes: string) =>
  shadow([x, y, 0, 9, 9, 46], 0.35) +
  block('#252c34', [x, y, 0, 10, 9, 18]) +
  block(clothes, [x - 1, y - 1, 18, 12, 11, 19]) +
  block('#d8a67c', [x + 2, y + 1, 37, 7, 7, 9]) +
  block('#2b333c', [x + 1, y, 45, 9, 9, 4]);

const sack = (x: number, y: number, z: number) => block(bag, [x, y, z, 26, 14, 9]);

/** What each exam is made of, around the point where it stands. */
const sets: readonly (() => string)[] = [
  // a desk under an awning, and who writes the names down
  () =>
    shadow([-50, -40, 0, 90, 60, 60]) +
    line('#2a333d', 4, [-50, -40, 0], [-50, -40, 74]) +
    line('#2a333d', 4, [44, -40, 0], [44, -40, 74]) +
    somebody(-6, -26, '#7d8658') +
    block(wood, [-34, 0, 0, 64, 22, 24]) +
    sheet('#f1ead6', [
      [-10, 5, 24.5],
      [8, 5, 24.5],
      [8, 17, 24.5],
      [-10, 17, 24.5],
    ]) +
    line('#2a333d', 4, [-50, 34, 0], [-50, 34, 62]) +
    line('#2a333d', 4, [44, 34, 0], [44, 34, 62]) +
    block('#b0663a', [-56, -46, 66, 106, 84, 5]) +
    lamp([0, 10, 50], [80, 56]),
  // sacks and logs to carry
  () =>
    shadow([-46, -20, 0, 84, 44, 34]) +
    [0, 1, 2].map((i) => block(wood, [-48, -34 + i * 12, 0, 96, 11, 11])).join('') +
    [0, 1].map((i) => block(wood, [-48, -28 + i * 12, 11, 96, 11, 11])).join('') +
    [0, 1, 2].map((i) => sack(-44 + i * 30, 18, 0)).join('') +
    [0, 1].map((i) => sack(-30 + i * 30, 18, 9)).join('') +
    somebody(52, 26, '#8a4a3a') +
    block(bag, [46, 22, 34, 24, 14, 12]),
  // targets before a bank of earth
  () =>
    [0, 1, 2]
      .map((i) => {
        const x = -58 + i * 42;
        const [sx, sy] = seen([x + 13, -20, 44]);
        const disc = (r: number, fill: string) =>
          `<ellipse cx="${sx}" cy="${sy}" rx="${r * 0.87}" ry="${r}" transform="skewY(0)" fill="${fill}"/>`;
        return (
          shadow([x, -22, 0, 26, 4, 60]) +
          line('#3a2d22', 4, [x + 13, -20, 0], [x + 13, -20, 30]) +
          disc(19, '#e9dcc0') +
          disc(13, '#b8432c') +
          disc(7, '#e9dcc0') +
          disc(3, '#b8432c')
        );
      })
      .join('') +
    block(wood, [-62, 38, 0, 130, 12, 18]) +
    somebody(-26, 56, '#4f7f9a') +
    line('#1d232a', 3, [-18, 54, 30], [-20, 34, 32]),
  // a tent with a cross
  () =>
    shadow([-44, -30, 0, 88, 64, 54]) +
    gable('#b3afa2', [-44, -30, 0, 88, 64, 62], 'x', 2) +
    sheet('#c23a2c', [
      [-8, 16, 30],
      [8, 16, 30],
      [8, 26, 10],
      [-8, 26, 10],
    ]) +
    sheet('#c23a2c', [
      [-20, 18.5, 25],
      [20, 18.5, 25],
      [20, 23.5, 15],
      [-20, 23.5, 15],
    ]) +
    sheet('#ffdc9a', onRight(46.5, [-12, 14, 0, 34])) +
    lamp([50, 4, 14], [60, 42]) +
    block('#3f6a7a', [54, 30, 0, 40, 16, 9]),
  // little flags beside what one must not step on
  () =>
    sheet(
      '#1a1512',
      [
        [-70, -50, 0],
        [70, -50, 0],
        [70, 60, 0],
        [-70, 60, 0],
      ],
      0.35,
    ) +
    [
      [-50, -30],
      [0, -36],
      [44, -20],
      [-26, 4],
      [22, 14],
      [-52, 36],
      [0, 44],
      [50, 40],
    ]
      .map(([x = 0, y = 0], i) =>
        i % 3 === 1
          ? pillar('#4a5058', round(x, y, 9, 8), 0, 5, 0.7) + lamp([x, y, 8], [16, 11], '#ff5a3c', 0.95)
          : line('#d9dde0', 2.5, [x, y, 0], [x, y, 34]) + sheet('#e0562c', onLeft(y, [x, x + 16, 22, 34])),
      )
      .join(''),
  // a tunnel without light
  () =>
    shadow([-50, -44, 0, 90, 84, 56]) +
    block('#4a5560', [-50, -44, 0, 96, 84, 50]) +
    block('#39434d', [-56, -50, 50, 108, 96, 8]) +
    sheet('#04070b', onLeft(40.5, [-32, 28, 0, 42])) +
    sheet('#c9e04a', onLeft(41, [-8, -3, 26, 30])) +
    sheet('#c9e04a', onLeft(41, [4, 9, 26, 30])) +
    sheet('#e0a02c', onRight(46.5, [-30, 26, 30, 36])),
  // a wall that nobody gets over alone
  () =>
    shadow([-60, -8, 0, 120, 14, 84]) +
    block(wood, [-60, -8, 0, 120, 12, 88]) +
    [22, 44, 66].map((z) => sheet('#0b0f15', onLeft(4.5, [-60, 60, z, z + 2]), 0.4)).join('') +
    line('#e3d3a8', 3, [-20, 6, 90], [-20, 8, 6]) +
    somebody(20, 22, '#8a4a3a') +
    somebody(-40, 10, '#4f7f9a') +
    somebody(36, 34, '#7d8658'),
  // sandbags against whatever follows
  () =>
    shadow([-64, -4, 0, 124, 18, 30]) +
    [0, 1, 2]
      .map((row) =>
        Array.from({ length: 5 - row }, (_, i) => sack(-66 + row * 13 + i * 27, 0, row * 9)).join(''),
      )
      .join('') +
    line('#39434d', 5, [-70, -34, 0], [-40, -34, 40]) +
    line('#39434d', 5, [-40, -34, 0], [-70, -34, 40]) +
    line('#39434d', 5, [40, -34, 0], [70, -34, 40]) +
    line('#39434d', 5, [70, -34, 0], [40, -34, 40]) +
    somebody(-4, 24, '#a88448'),
  // the gate with its lamp, and a pot of soup
  () =>
    shadow([-60, -20, 0, 112, 22, 130]) +
    block(steel, [-60, -20, 0, 20, 20, 112]) +
    block(steel, [36, -20, 0, 20, 20, 112]) +
    block(rust, [-68, -24, 112, 132, 28, 18]) +
    sheet('#c8701c', onLeft(4.5, [-30, 26, 52, 112])) +
    `<g transform="translate(${seen([-30, 4.5, 108]).join()}) matrix(0.87 0.43 0 0.94 0 0)">${glyph('steelwing-emblem', 8, 6, 40, '#3a1d02')}</g>` +
    pillar('#ffe7b0', round(-2, -10, 12, 8), 130, 18) +
    lamp([-2, -10, 140], [150, 105], '#ffe2a0', 0.95) +
    pillar('#39434d', round(-2, -10, 16, 8), 148, 10, 0.2) +
    lamp([66, 50, 10], [60, 42], '#ff9a4c', 0.85) +
    pillar('#39434d', round(66, 50, 16, 10), 6, 20, 1.15) +
    somebody(86, 34, '#b0663a'),
];

const way = ((): string => {
  const points = exams.map(([, x, y]): Point => [x, y + 16]);
  const curves = points.slice(1).map(([x, y], i) => {
    const [fromX, fromY] = points[i] ?? [0, 0];
    const isTurn = i === 2 || i === 5;
    const out = i === 2 ? 92 : -92;
    return isTurn
      ? `C${fromX + out},${fromY - 10} ${x + out},${y + 30} ${x},${y}`
      : `Q${(fromX + x) / 2},${(fromY + y) / 2 + 26} ${x},${y}`;
  });
  return `M-30,840L${points[0]?.join()}${curves.join('')}`;
})();

const trodden = (thickness: number, tint: string, opacity: number, more = '') =>
  `<path d="${way}" fill="none" stroke="${tint}" stroke-width="${thickness}" stroke-opacity="${opacity}" stroke-linejoin="round" stroke-linecap="round" ${more}/>`;

const earth = wash(0, height, [
  [0, '#c89060'],
  [0.28, '#8a6446'],
  [0.62, '#63493a'],
  [0.86, '#443732'],
  [1, '#1a1f27'],
]);

const stones = Array.from({ length: 60 }, (_, i) => {
  const [x, y, size] = [lot(i + 5) * width, 270 + lot(i + 80) * 660, 3 + lot(i + 33) * 8];
  return `<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="${size.toFixed(1)}" ry="${(size * 0.45).toFixed(1)}" fill="${lot(i) < 0.5 ? '#2a211d' : '#c0946a'}" fill-opacity="0.4"/>`;
}).join('');

/** A fence along the far end, before the evening. */
const fence = Array.from({ length: 26 }, (_, i) => {
  const x = i * 30;
  const top = 246 - lot(i + 3) * 14;
  return `<rect x="${x}" y="${top}" width="5" height="${300 - top}" fill="#2c2a2d"/>`;
}).join('');

const yard = [
  earth,
  mist(`<rect width="${width}" height="${height}" fill="#fff"/>`, {
    seed: 14,
    color: '#20191a',
    grain: [0.008, 0.02],
    edge: [0.44, 0.74],
    opacity: 0.5,
  }),
  shine(90, 190, 560, 240, [
    [0, '#ffdc9c', 0.75],
    [0.5, '#ffb066', 0.3],
    [1, '#ffb066', 0],
  ]),
  wash(0, 200, [
    [0, '#3a3f52'],
    [0.45, '#b0705a'],
    [1, '#ffc27a'],
  ]),
  city(land, 'far', 206, 64),
  fog(120, 110, dusk.fog, 3, 0.7),
  fence,
  `<path d="M0,254H${width}M0,278H${width}" stroke="#2c2a2d" stroke-width="2.5"/>`,
  fog(190, 150, dusk.fog, 6, 0.7),
  stones,
  blurred(trodden(52, '#e8bd8c', 0.34) + trodden(26, '#f4d2a4', 0.25), 4),
  trodden(3, '#ffe7c0', 0.55, 'stroke-dasharray="2 16"'),
  ...exams
    .map(([, x, y], i) => ({ x, y, draw: sets[i] }))
    .sort((a, b) => a.y - b.y)
    .map(({ x, y, draw }) => `<g transform="translate(${x},${y})">${draw?.() ?? ''}</g>`),
  wash(height - 110, 110, [
    [0, color.ink, 0],
    [1, color.ink],
  ]),
].join('');

pictures(
  'uiRes/teamTrial',
  {
    img_trial_big: drawing(width, height, yard),
    lab_trial_big: word('异血九杀', { size: 76, fill: paint('gold'), outline: '#5a2503' }),
  },
  { atlas: null },
);
