import { blurred, stops } from '../kit/atmosphere';
import { pictures } from '../kit/Drawing';
import { lot } from '../kit/light';
import { drawing } from '../kit/shapes';
import { block, lamp, pillar, round, shadow, sheet } from '../kit/solids';
import { color } from '../palette';

/** What members put on the table in the hall. */

const [width, height] = [300, 150];

const table = (tint: string) =>
  block('#7a5a3a', [-120, -70, -12, 240, 140, 12]) +
  [-46, -22, 2, 26, 50]
    .map((y) =>
      sheet(
        '#0b0f15',
        [
          [-120, y, 0.2],
          [120, y, 0.2],
          [120, y + 2, 0.2],
          [-120, y + 2, 0.2],
        ],
        0.35,
      ),
    )
    .join('') +
  lamp([0, 0, 0], [150, 99], tint, 0.7);

const on = (tint: string, things: string) =>
  drawing(
    width,
    height,
    `<radialGradient id="room" cx="0.5" cy="0.6" r="0.75">${stops([
      [0, '#3a2f2a'],
      [0.6, '#1d2129'],
      [1, color.ink],
    ])}</radialGradient><rect width="${width}" height="${height}" fill="url(#room)"/><g transform="translate(${width / 2},96)">${table(tint)}${things}</g>`,
  );

/** Coins one on the other. */
const coins = (x: number, y: number, count: number, seed: number) =>
  shadow([x - 11, y - 11, 0, 22, 22, count * 5]) +
  Array.from({ length: count }, (_, i) =>
    pillar(
      i % 2 ? '#e0962c' : '#ffbe4c',
      round(x + lot(seed + i) * 3, y + lot(seed + i + 20) * 3, 12, 10),
      i * 5,
      5,
    ),
  ).join('');

const crystal = (x: number, y: number, size: number, high: number) =>
  pillar('#6fd0ee', round(x, y, size * 0.8, 6), 14, high * 0.7, 1.2) +
  pillar('#c8f4ff', round(x, y, size * 0.96, 6), 14 + high * 0.7, high * 0.4, 0.05);

const board = (x: number, y: number, wide: number, deep: number) =>
  block('#9a7448', [x, y, 0, wide, deep, 26]);

pictures(
  'uiRes/guild',
  {
    'gift_gold.jpg': on(
      '#ffb45c',
      coins(-52, -20, 4, 3) +
        coins(-14, -34, 8, 9) +
        coins(24, -30, 6, 14) +
        coins(-34, 12, 7, 21) +
        coins(4, 2, 11, 30) +
        coins(44, 4, 5, 43) +
        coins(12, 38, 3, 51) +
        lamp([4, 2, 60], [90, 59], '#ffe2a0', 0.6),
    ),
    'gift_diamond.jpg': on(
      '#4cc3e8',
      shadow([-46, -30, 0, 92, 66, 30]) +
        board(-46, -30, 92, 6) +
        board(-46, -30, 6, 66) +
        blurred(lamp([0, 0, 24], [100, 66], '#7fe4ff', 0.9), 3) +
        crystal(-22, -8, 11, 44) +
        crystal(14, -12, 13, 62) +
        crystal(-4, 10, 12, 50) +
        crystal(30, 8, 9, 34) +
        board(40, -30, 6, 66) +
        board(-46, 30, 92, 6) +
        lamp([4, 0, 60], [90, 59], '#d8f8ff', 0.5),
    ),
  },
  { atlas: null },
);
