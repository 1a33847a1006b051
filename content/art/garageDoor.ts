import { dusk } from './daylight';
import { gradient, shine, wash } from './kit/atmosphere';
import { hazard } from './kit/controls';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { glow, lot } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { city, heaven, type Land } from './land';
import { color } from './palette';

/** The workshop with its door half open: something has just been finished, or dropped off. */
const [width, height] = [650, 540];
/** The opening, and where the floor begins. */
const [left, right, top, floor] = [86, 564, 148, 372];

const land: Land = { seed: 37, light: dusk, sun: [420, 900] };

/** What is left of the rolled-up door. */
const slats = Array.from({ length: 5 }, (_, i) => {
  const y = 62 + i * 18;
  return (
    rect(left, y, right - left, 17, i % 2 ? '#3a4f62' : '#435a6f') + rect(left, y, right - left, 2, '#7f99b0')
  );
}).join('');

const tools = (
  [
    ['spanner', 14, 176, 46],
    ['hammer-nails', 20, 236, 44],
    ['car-wheel', 10, 300, 62],
    ['hand-saw', 588, 178, 48],
    ['screwdriver', 592, 240, 42],
    ['jerrycan', 584, 304, 58],
  ] as const
)
  .map(([name, x, y, size]) => glyph(name, x, y, size, '#0f1821'))
  .join('');

/** Light that falls through the door onto the floor. */
const light = `<path d="M${left},${floor}H${right}L${right + 74},${height}H${left - 74}Z" fill="url(#beam)"/>`;

const worn = Array.from({ length: 30 }, (_, i) => {
  const [x, y] = [lot(i) * width, floor + 12 + lot(i + 40) * 150];
  return `<path d="M${x.toFixed(0)},${y.toFixed(0)}h${(20 + lot(i + 80) * 80).toFixed(0)}" stroke="#05080c" stroke-opacity="0.25" stroke-width="2"/>`;
}).join('');

pictures(
  'uiRes/active',
  {
    'garage.jpg': drawing(
      width,
      height,
      `<g transform="translate(-60,-640)">${heaven(land)}${city(land, 'far', 1010, 110)}${city({ ...land, seed: 39 }, 'middle', 1014, 80, (x) => 0.25 + Math.abs(x - 0.5))}</g>` +
        gradient('wall', [
          [0, '#16212c'],
          [1, '#24343f'],
        ]) +
        `<path d="M0,0H${width}V${floor}H${right}V${top}H${left}V${floor}H0Z" fill="url(#wall)"/>` +
        rect(left - 16, 60, 16, floor - 60, '#5e7f9e') +
        rect(left - 16, 60, 4, floor - 60, '#a9c0d3') +
        rect(right, 60, 16, floor - 60, '#2f4358') +
        rect(left - 30, 6, right - left + 60, 56, '#1b2834') +
        rect(left - 30, 6, right - left + 60, 3, '#7f99b0') +
        rect(left - 30, 59, right - left + 60, 3, '#05080c') +
        slats +
        rect(left, 148, right - left, 9, color.amber) +
        Array.from(
          { length: 10 },
          (_, i) => `<g transform="translate(${left + 6 + i * 48},148)">${hazard(9, '#14131c')}</g>`,
        ).join('') +
        tools +
        wash(floor, height - floor, [
          [0, '#4a4038'],
          [0.4, '#2a2c30'],
          [1, '#151e29'],
        ]) +
        gradient('beam', [
          [0, '#ffc778', 0.75],
          [1, '#ffc778', 0.04],
        ]) +
        light +
        worn +
        shine(325, 468, 250, 36, [
          [0, '#05080c', 0.75],
          [0.6, '#05080c', 0.45],
          [1, '#05080c', 0],
        ]) +
        glow(325, 10, 260, '#ffc06a', 0.35) +
        wash(height - 70, 70, [
          [0, '#151e29', 0],
          [1, '#151e29', 1],
        ]),
    ),
  },
  { atlas: null },
);
