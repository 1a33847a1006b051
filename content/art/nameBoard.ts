import { shine, stops, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { lot } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { color } from './palette';

/** The wall behind the radio desk, on which is written down what people call each other. */

const [width, height] = [750, 380];

/** A slip of paper that somebody has pinned up, with his lines on it. */
function slip(i: number): string {
  const [column, row] = [i % 9, Math.floor(i / 9)];
  const [w, h] = [54 + lot(i) * 34, 38 + lot(i + 50) * 26];
  const [x, y] = [column * 88 + lot(i + 9) * 26 - 20, row * 78 + lot(i + 19) * 22 + 6];
  const paper = ['#d9cba6', '#c9bb9b', '#b7c3c4', '#d8b98a'][i % 4];
  const lines = Array.from({ length: Math.floor(h / 11) - 1 }, (_, n) =>
    rect(7, 10 + n * 10, (w - 14) * (0.5 + lot(i * 7 + n) * 0.5), 3, '#4a3a2c99'),
  ).join('');
  return (
    `<g transform="translate(${x.toFixed(1)},${y.toFixed(1)}) rotate(${((lot(i + 31) - 0.5) * 14).toFixed(1)})">` +
    rect(3, 4, w, h, '#05080c73') +
    rect(0, 0, w, h, paper ?? '') +
    lines +
    `<circle cx="${(w / 2).toFixed(1)}" cy="4" r="4" fill="#b3262b"/></g>`
  );
}

pictures(
  'uiRes/epithet',
  {
    'board.jpg': drawing(
      width,
      height,
      [
        wash(0, height, [
          [0, '#4a3626'],
          [1, '#2a1f18'],
        ]),
        ...Array.from({ length: 7 }, (_, i) => rect(0, i * 58, width, 2, '#05080c59')),
        ...Array.from({ length: 45 }, (_, i) => slip(i)),
        `<radialGradient id="dim" gradientUnits="userSpaceOnUse" cx="242" cy="170" r="520">${stops([
          [0, '#0d131b', 0.5],
          [0.4, '#0d131b', 0.62],
          [1, '#0d131b', 0.88],
        ])}</radialGradient>${rect(0, 0, width, height, 'url(#dim)')}`,
        shine(242, 190, 260, 230, [
          [0, '#ffd08a', 0.36],
          [1, '#ffd08a', 0],
        ]),
        wash(300, 80, [
          [0, color.ink, 0],
          [1, color.ink, 0.85],
        ]),
      ].join(''),
    ),
  },
  { atlas: null },
);
