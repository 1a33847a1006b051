import { fog, shine, wash } from './kit/atmosphere';
import { crowd } from './kit/crowd';
import { pictures } from './kit/Drawing';
import { lot } from './kit/light';
import { cut, drawing, rect } from './kit/shapes';
import { rimLight } from './kit/silhouette';
import { color } from './palette';

/** The lair's line: the sign of a station, and the train that goes on after a victory. */

const [width, height] = [590, 168];
const [top, foot] = [34, 132];

/** Carriages with people who have been on their way for thirty years. */
const train = [0, 1, 2].map((i) => {
  const x = 14 + i * 196;
  const windows = [0, 1, 2, 3].map((n) => {
    const left = x + 12 + n * 44;
    const isDoor = n === 1;
    return isDoor
      ? rect(left, top + 14, 34, foot - top - 20, '#22323a') + rect(left + 4, top + 20, 26, 40, '#d8e27a', 2)
      : rect(left, top + 20, 36, 34, lot(i * 4 + n) < 0.2 ? '#12191d' : '#d8e27a', 3);
  });
  return (
    rect(x, top, 188, foot - top, '#41555f', 8) +
    rect(x, top + 4, 188, 5, '#6d8792') +
    rect(x, foot - 30, 188, 12, '#a3322a') +
    windows.join('') +
    rect(x + 188, top + 18, 8, foot - top - 30, '#0b1013')
  );
});

const riders = crowd(40, 13, 'waiting', (share, random) => [34 + share * 520 + random * 12, foot - 12, 66]);

pictures('uiRes/hangouts', {
  station_sign: drawing(
    330,
    72,
    cut([0, 0, 330, 72, 12], { fill: '#0f2a3a', line: '#e9f0f4', lineWidth: 3 }) +
      rect(4, 54, 310, 8, color.amber) +
      `<circle cx="34" cy="30" r="18" fill="${color.amber}"/><path d="M26,22h16v13H26ZM28,39l-3,4M40,39l3,4" fill="none" stroke="#0f2a3a" stroke-width="3.4"/>`,
  ),
});

pictures(
  'uiRes/hangouts',
  {
    'next_stop.jpg': drawing(
      width,
      height,
      [
        wash(0, height, [
          [0, '#0b1215'],
          [0.5, '#1b2a2e'],
          [1, '#0b1215'],
        ]),
        shine(width / 2, 80, 340, 90, [
          [0, '#b9d67a', 0.5],
          [1, '#b9d67a', 0],
        ]),
        ...train,
        rimLight('rim', 1, '#e9f5c8', '#7f9fb8', 0.6, 0.4),
        `<g fill="#10181b" fill-opacity="0.92">${riders.join('')}</g>`,
        rect(14, foot - 30, 568, 26, '#a3322a'),
        rect(14, foot - 18, 568, 16, '#2b3b44'),
        rect(0, foot + 2, width, 4, '#c98a2c'),
        rect(0, foot + 6, width, height - foot, '#141d21'),
        fog(60, 110, '#9fb86a', 4, 0.22),
        wash(0, height, [
          [0, '#1c2936'],
          [0.14, '#1c2936', 0],
          [0.8, '#1a2531', 0],
          [1, '#1a2531'],
        ]),
      ].join(''),
    ),
  },
  { atlas: null },
);
