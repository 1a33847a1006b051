import { blurred, gradient, wash } from './kit/atmosphere';
import { hazard } from './kit/controls';
import { pictures } from './kit/Drawing';
import { letters } from './kit/lettering';
import { glow, lot } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { color } from './palette';

/** The counter where the quartermaster hands out what has come in: shelves behind it, and one lamp. */
const [width, height] = [750, 420];

type Shades = readonly [front: string, side: string, top: string];
const woods: readonly Shades[] = [
  ['#6b5036', '#453220', '#8a6a48'],
  ['#4b5a44', '#303b2c', '#66775c'],
  ['#46586b', '#2d3a48', '#637a91'],
  ['#75603f', '#4b3c26', '#947b54'],
  ['#6b3d30', '#43251d', '#8a5544'],
];

/** A crate from the front and a little from above; its band names what is in it. */
function crate(x: number, foot: number, wide: number, high: number, seed: number): string {
  const [front, side, top] = woods[Math.floor(lot(seed) * woods.length)] ?? ['', '', ''];
  const [deep, up] = [9, 7];
  const y = foot - high;
  const number = String(Math.floor(lot(seed + 9) * 90) + 10);
  return (
    `<path d="M${x},${y}l${deep},${-up}h${wide}l${-deep},${up}Z" fill="${top}"/>` +
    `<path d="M${x + wide},${y}l${deep},${-up}v${high}l${-deep},${up}Z" fill="${side}"/>` +
    rect(x, y, wide, high, front) +
    `<path d="M${x},${y + high * 0.24}h${wide}M${x},${y + high * 0.8}h${wide}" stroke="${side}" stroke-width="3"/>` +
    rect(x + 5, y + 3, wide - 10, 2, '#ffffff26') +
    `<text x="${x + wide / 2}" y="${y + high * 0.63}" font-size="${Math.min(24, high * 0.36)}" text-anchor="middle" fill="${color.bone}" fill-opacity="0.5">${number}</text>`
  );
}

/** Where the posts part the shelves. */
const bays = [
  [22, 240],
  [266, 494],
  [520, 732],
] as const;

const shelf = (foot: number, seed: number, low: number, high: number) => {
  const crates = bays.map(([from, to], bay) => {
    const shares = [0, 1, 2].map((i) => 0.6 + lot(seed + bay * 7 + i));
    const unit = (to - from) / shares.reduce((sum, share) => sum + share);
    let x = from;
    return shares.map((share, i) => {
      const [left, size] = [x, share * unit - 16];
      x += share * unit;
      const isOut = lot(seed + bay * 5 + i + 60) < 0.14;
      return isOut
        ? ''
        : crate(left, foot, size, low + lot(seed + bay + i * 9) * (high - low), seed + bay * 31 + i * 11);
    });
  });
  return (
    crates.flat().join('') +
    rect(0, foot, width, 12, '#2f4358') +
    rect(0, foot, width, 2, '#8aa2b7') +
    rect(0, foot + 12, width, 12, '#05080c73')
  );
};

const posts = [0, 246, 500, 738]
  .map((x) => rect(x, 0, 12, height, '#22313f') + rect(x, 0, 2, height, '#5e7f9e80'))
  .join('');

const lamp = (x: number) =>
  gradient('beam', [
    [0, '#ffd089', 0.5],
    [0.6, '#ffb35c', 0.14],
    [1, '#ffb35c', 0],
  ]) +
  blurred(`<path d="M${x - 24},50L${x - 170},420H${x + 170}L${x + 24},50Z" fill="url(#beam)"/>`, 16) +
  glow(x, 48, 120, '#ffd089', 0.7) +
  `<path d="M${x - 2},0h4v20h-4ZM${x - 14},20h28l26,24h-80Z" fill="#2b3948" stroke="#05080c" stroke-width="2"/>` +
  `<ellipse cx="${x}" cy="45" rx="30" ry="6" fill="#fff3d0"/>`;

/** Boards of the counter, worn by thirty years of boxes. */
const [wide, high] = [750, 96];
const worn = Array.from({ length: 26 }, (_, i) => {
  const [x, y] = [lot(i) * wide, 5 + lot(i + 40) * 22];
  return `<path d="M${x.toFixed(0)},${y.toFixed(0)}h${(16 + lot(i + 80) * 70).toFixed(0)}" stroke="#2a1a0d" stroke-opacity="0.4" stroke-width="1.5"/>`;
}).join('');

pictures(
  'uiRes/shop',
  {
    'store.jpg': drawing(
      width,
      height,
      rect(0, 0, width, height, '#111a24') +
        shelf(112, 3, 46, 84) +
        shelf(232, 61, 52, 88) +
        shelf(352, 27, 56, 90) +
        posts +
        wash(0, height, [
          [0, color.ink, 0.35],
          [0.5, color.ink, 0.3],
          [1, color.ink, 0.75],
        ]) +
        lamp(150),
    ),
    counter: drawing(
      wide,
      high,
      gradient('board', [
        [0, '#a9794a'],
        [1, '#6d4728'],
      ]) +
        gradient('front', [
          [0, '#22313f'],
          [1, '#0d131b'],
        ]) +
        `<path d="M0,4H750V32H0Z" fill="url(#board)"/>` +
        rect(0, 3, wide, 2, '#e3b27a') +
        worn +
        rect(0, 32, wide, 7, '#3a2414') +
        rect(0, 39, wide, high - 39, 'url(#front)') +
        `<g transform="translate(28,54)">${hazard(22, color.amber)}</g>` +
        letters('军需处', 128, 74, { size: 25, fill: color.caption, outline: color.ink }, 'middle'),
    ),
  },
  { atlas: null },
);
