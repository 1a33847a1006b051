import { gradient } from './kit/atmosphere';
import { crystal, crystalSides } from './kit/crystals';
import { pictures } from './kit/Drawing';
import { brassIn, bulb, token } from './kit/fairground';
import { icon } from './kit/icons';
import { letters } from './kit/lettering';
import { glow, lot } from './kit/light';
import { type Cut, cut, drawing, rect } from './kit/shapes';
import { paint } from './palette';

/** A fairground machine with a crystal in it that hears wishes; what it can give lies behind its glass. */
const [width, height] = [700, 770];

const looks =
  gradient(
    'body',
    [
      [0, '#3a1512'],
      [0.12, '#7c2f25'],
      [0.5, '#8e382b'],
      [0.86, '#6a261e'],
      [1, '#2c100e'],
    ],
    '',
  ) +
  gradient('trim', [
    [0, brassIn(0.95)],
    [0.5, brassIn(0.55)],
    [1, brassIn(0.25)],
  ]) +
  gradient('dark', [
    [0, '#0b1017', 0.55],
    [0.25, '#0b1017', 0],
    [1, '#0b1017', 0.6],
  ]);

const framed = ([x, y, wide, high, corner]: Cut, fill: string) =>
  cut([x - 9, y - 9, wide + 18, high + 18, corner + 4], { fill: '#1b0d0a' }) +
  cut([x - 7, y - 7, wide + 14, high + 14, corner + 3], { fill: 'url(#trim)' }) +
  cut([x, y, wide, high, corner], { fill, line: '#05080c', lineWidth: 3 });

/** Folds of a curtain, lit from its middle. */
const curtain = ([left, top, wide, high]: readonly number[] & { length: 4 }) => {
  const [x0 = 0, y0 = 0, w = 0, h = 0] = [left, top, wide, high];
  const folds = Array.from({ length: 26 }, (_, i) => {
    const x = x0 + (i * w) / 26;
    const near = 1 - Math.abs(i - 12.5) / 13;
    const tint = i % 2 ? [18, 34, 52] : [12, 22, 36];
    const [r = 0, g = 0, b = 0] = tint.map((part) => Math.round(part * (0.7 + 0.9 * near)));
    return rect(+x.toFixed(1), y0, +(w / 26 + 0.6).toFixed(1), h, `rgb(${r},${g},${b})`);
  });
  return folds.join('');
};

/** The awning: cloth in two colours with a round hem. */
const awning = Array.from({ length: 15 }, (_, i) => {
  const [from, to] = [38 + i * 41.6, 38 + (i + 1) * 41.6];
  const [top1, top2] = [78 + i * 36.3, 78 + (i + 1) * 36.3];
  const light = 0.62 + 0.38 * Math.sin(((i + 2) / 18) * Math.PI);
  const tint = i % 2 ? [214, 190, 146] : [156, 50, 38];
  const fill = `rgb(${tint.map((part) => Math.round(part * light)).join()})`;
  const x = (value: number) => value.toFixed(1);
  return (
    `<path d="M${x(top1)},92H${x(top2)}L${x(to)},136a20.8,16 0 0 1 -41.6,0Z" fill="${fill}"/>` +
    `<path d="M${x(from)},136a20.8,16 0 0 0 41.6,0" fill="none" stroke="#05080c" stroke-width="2" stroke-opacity="0.5"/>`
  );
}).join('');

const row = (from: number, to: number, y: number, count: number, radius = 5.5) =>
  Array.from({ length: count }, (_, i) =>
    bulb(from + ((to - from) * i) / (count - 1), y, radius, lot(i * 5 + y) > 0.12),
  ).join('');
const column = (x: number, from: number, to: number, count: number) =>
  Array.from({ length: count }, (_, i) =>
    bulb(x, from + ((to - from) * i) / (count - 1), 5.5, lot(i * 7 + x) > 0.12),
  ).join('');

const glass: Cut = [70, 166, 560, 346, 18];
const tray: Cut = [70, 534, 560, 104, 12];
const plate: Cut = [104, 660, 492, 78, 12];

const tokens = Array.from({ length: 46 }, (_, i) => {
  const r = (n: number) => lot(i * 9 + n);
  const [angle, reach] = [r(0) * 2 * Math.PI, Math.sqrt(r(1))];
  return [130 + Math.cos(angle) * reach * 104, 296 + Math.sin(angle) * reach * 20, r(2), r(3)] as const;
})
  .sort((a, b) => a[1] - b[1])
  .map(([x, y, turn, light]) => token(x, y, 12, 0.74, (turn - 0.5) * 46, 0.42 + light * 0.5))
  .join('');

pictures(
  'uiRes/pray',
  {
    machine: drawing(
      width,
      height,
      looks +
        `<ellipse cx="350" cy="752" rx="344" ry="17" fill="#05080c" fill-opacity="0.75"/>` +
        cut([40, 120, 620, 632, 0], { fill: 'url(#body)', line: '#05080c', lineWidth: 3 }) +
        cut([40, 120, 620, 632, 0], { fill: 'url(#dark)' }) +
        rect(28, 738, 644, 18, '#2b3948') +
        rect(28, 738, 644, 3, '#8aa2b7') +
        framed(glass, '#0b1420') +
        curtain([73, 169, 554, 340]) +
        glow(350, 340, 250, '#4cc3e8', 0.55) +
        rect(73, 169, 554, 26, '#05080c66') +
        framed(tray, '#0d141d') +
        framed(plate, '#0d141d') +
        column(52, 182, 720, 15) +
        column(648, 182, 720, 15) +
        awning +
        rect(74, 88, 552, 6, brassIn(0.55)) +
        cut([176, 4, 348, 88, 16], { fill: '#1b0d0a' }) +
        cut([179, 7, 342, 82, 15], { fill: '#3a2412', line: brassIn(0.6), lineWidth: 3 }) +
        row(196, 504, 16, 15, 4.6) +
        row(196, 504, 80, 15, 4.6) +
        letters('许愿机', 350, 67, { size: 50, fill: paint('gold'), outline: '#5a2503' }, 'middle'),
    ),
    crystal: drawing(
      260,
      330,
      crystalSides +
        glow(130, 170, 130, '#8fe6ff', 0.75) +
        crystal(64, 292, 46, 130, -24) +
        crystal(200, 292, 48, 150, 22) +
        crystal(98, 296, 54, 190, -10) +
        crystal(172, 298, 50, 176, 11) +
        crystal(132, 304, 82, 286, 1) +
        tokens,
    ),
    /** Light on the pane, over all that lies behind it. */
    glass: drawing(
      554,
      340,
      `<path d="M60,0H170L20,340H0V136ZM210,0H246L96,340H60Z" fill="#fff" fill-opacity="0.055"/><path d="M470,0H500L350,340H320Z" fill="#fff" fill-opacity="0.035"/>`,
    ),
  },
  { atlas: null },
);

pictures('uiRes/pray', { icon_luck: icon('shamrock', paint('leaf')) });
