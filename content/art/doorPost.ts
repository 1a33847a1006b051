import { dusk } from './daylight';
import { gradient } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { letters } from './kit/lettering';
import { glow, lot } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { heaven, type Land } from './land';

/** The kitchen door of the outpost: the instructor draws a line for everybody who has grown. */
const [width, height] = [750, 330];
/** Left and right edge of the post. */
const [left, right] = [530, 636];

const land: Land = { seed: 27, light: dusk, sun: [700, 930] };

const boards = Array.from({ length: 10 }, (_, i) => {
  const x = i * 54 - 6;
  const knots = [0, 1, 2].map((n) => {
    const [kx, ky] = [x + 12 + lot(i * 7 + n) * 30, lot(i * 11 + n + 3) * height];
    return `<path d="M${kx.toFixed(0)},${ky.toFixed(0)}v${(20 + lot(i + n) * 60).toFixed(0)}" stroke="#1a2028" stroke-opacity="0.5" stroke-width="2"/>`;
  });
  return (
    rect(x, 0, 54, height, i % 2 ? '#3a4a54' : '#34434d') +
    rect(x, 0, 2, height, '#0b1017') +
    rect(x + 2, 0, 2, height, '#ffffff14') +
    knots.join('')
  );
}).join('');

/** Lines of pencil, each with a level and who reached it. */
const marks = (
  [
    [58, '70', ''],
    [112, '60', '老铁'],
    [164, '50', '沈锋'],
    [216, '40', '阿满'],
    [268, '30', '小周'],
  ] as const
)
  .map(
    ([y, level, name], i) =>
      `<path d="M${left + 4},${y}L${right - 12 - (i % 2) * 10},${y - 2}" stroke="#3a2414" stroke-width="3.5"/>` +
      `<text x="${left + 10}" y="${y - 8}" font-size="26" fill="#3a2414">${level}</text>` +
      `<text x="${left + 50}" y="${y - 9}" font-size="18" fill="#5f3f25">${name}</text>`,
  )
  .join('');

const pots = (
  [
    ['camp-cooking-pot', 30, 74],
    ['coffee-mug', 118, 44],
    ['coffee-mug', 166, 44],
    ['cooking-pot', 222, 66],
  ] as const
)
  .map(([name, x, size]) => glyph(name, x, 132 - size, size, '#141c24'))
  .join('');

pictures(
  'uiRes/LevelAward',
  {
    lab_levelaward_advertisement: drawing(
      width,
      height,
      `<g transform="translate(0,-690)">${heaven(land)}</g>` +
        gradient('yard', [
          [0, '#7c5440'],
          [1, '#2c2420'],
        ]) +
        rect(right, 268, width - right, height - 268, 'url(#yard)') +
        `<path d="M${right},268V214h18v-30h22v44h20v-22h26v62Z" fill="#5c4549"/>` +
        boards +
        rect(0, 132, 330, 10, '#7a5231') +
        rect(0, 132, 330, 2, '#c9925c') +
        pots +
        glow(420, -10, 330, '#ffc06a', 0.5) +
        gradient(
          'post',
          [
            [0, '#b98a58'],
            [0.7, '#d8ae78'],
            [0.86, '#f5d7a0'],
            [1, '#8a5e38'],
          ],
          'x2="1"',
        ) +
        rect(left - 6, 0, 8, height, '#05080c') +
        rect(left, 0, right - left, height, 'url(#post)') +
        Array.from(
          { length: 9 },
          (_, i) =>
            `<path d="M${left + 8 + i * 11},${(lot(i) * 90).toFixed(0)}v${(90 + lot(i + 5) * 150).toFixed(0)}" stroke="#8a5e38" stroke-opacity="0.35" stroke-width="2"/>`,
        ).join('') +
        marks +
        `<g transform="rotate(-3 160 50)">${letters('站直！踮脚不算。', 26, 52, { size: 32, fill: '#f1ead6', outline: '#2a343c', outlineWidth: 1.2 }, 'start')}</g>`,
    ),
  },
  { atlas: null },
);
