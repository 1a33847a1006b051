import { afterglow } from './daylight';
import { gradient, height, shine, stops, wash, width } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { brassIn, bulb } from './kit/fairground';
import { glyph } from './kit/icons';
import { letters } from './kit/lettering';
import { glow, lot } from './kit/light';
import { cut, drawing, rect } from './kit/shapes';
import { heaven, type Land } from './land';
import { color } from './palette';

/** The wandering trader sells out of the side of his van; each thing has a place of its own, and a story. */

const land: Land = { seed: 83, light: afterglow, sun: [610, 930] };
/** Upper edge of the hatch, the counter, and the lower end of the shelves. */
const [hatch, counter, floor] = [430, 712, 1388];

/** What hangs under the roof of the van, each on its string. */
const hanging = (
  [
    ['old-lantern', 52, 24, 62],
    ['violin', 128, 8, 92],
    ['pocket-watch', 226, 30, 48],
    ['binoculars', 292, 14, 56],
    ['coffee-pot', 362, 34, 56],
    ['compass', 438, 12, 46],
    ['photo-camera', 640, 26, 54],
  ] as const
)
  .map(
    ([name, x, long, size]) =>
      `<path d="M${x + size / 2},${hatch}v${long + 44}" stroke="#2a1408" stroke-width="2.5"/>` +
      glyph(name, x, hatch + long + 36, size, '#4a2410'),
  )
  .join('');

/** Cloth over the hatch, with a round hem. */
const awning = Array.from({ length: 13 }, (_, i) => {
  const [top, next] = [14 + i * 55.6, 14 + (i + 1) * 55.6];
  const [from, to] = [-6 + i * 58.7, -6 + (i + 1) * 58.7];
  const light = 0.6 + 0.4 * Math.sin(((i + 1.5) / 15) * Math.PI);
  const tint = i % 2 ? [205, 176, 131] : [47, 111, 120];
  const fill = `rgb(${tint.map((part) => Math.round(part * light)).join()})`;
  const at = (value: number) => value.toFixed(1);
  return (
    `<path d="M${at(top)},376H${at(next)}L${at(to)},446a29.4,17 0 0 1 -58.7,0Z" fill="${fill}"/>` +
    `<path d="M${at(from)},446a29.4,17 0 0 0 58.7,0" fill="none" stroke="#05080c" stroke-width="2.5" stroke-opacity="0.45"/>`
  );
}).join('');

/** What he has tied to the roof. */
const luggage =
  rect(70, 214, 150, 66, '#5a3a22', 6) +
  rect(70, 236, 150, 8, '#34200f') +
  rect(110, 214, 9, 66, brassIn(0.5)) +
  rect(172, 214, 9, 66, brassIn(0.5)) +
  rect(232, 232, 92, 48, '#3d4d3a', 6) +
  `<path d="M348,280V196a34,34 0 0 1 68,0V280Z" fill="#33475a"/><path d="M348,220H416" stroke="#1b2834" stroke-width="5"/>` +
  `<path d="M640,282V96M600,128L640,112L690,140M612,160L640,150L676,170" stroke="#1b222c" stroke-width="5" fill="none"/>` +
  glow(640, 94, 26, '#ff5a3c', 0.9) +
  `<circle cx="640" cy="94" r="5" fill="#ffd0b0"/>`;

const worn = Array.from({ length: 26 }, (_, i) => {
  const [x, y] = [lot(i + 5) * width, counter + 4 + lot(i + 45) * 20];
  return `<path d="M${x.toFixed(0)},${y.toFixed(0)}h${(16 + lot(i + 85) * 70).toFixed(0)}" stroke="#2a1a0d" stroke-opacity="0.4" stroke-width="1.5"/>`;
}).join('');

const bulbs = [
  ...Array.from({ length: 17 }, (_, i) => bulb(20 + i * 44.4, 384 + (i % 2) * 4, 5.6, lot(i + 12) > 0.12)),
  ...Array.from({ length: 15 }, (_, i) => bulb(11, counter + 58 + i * 44, 4.8, lot(i + 31) > 0.14)),
  ...Array.from({ length: 15 }, (_, i) => bulb(739, counter + 58 + i * 44, 4.8, lot(i + 57) > 0.14)),
].join('');

pictures(
  'uiRes/shop',
  {
    'van.jpg': drawing(
      width,
      height,
      `<g transform="translate(0,-540)">${heaven(land)}</g>` +
        gradient('shell', [
          [0, '#a9b4b2'],
          [0.06, '#7d8f94'],
          [0.6, '#46565f'],
          [1, '#232e38'],
        ]) +
        gradient('room', [
          [0, '#7a4016'],
          [0.45, '#d98a35'],
          [1, '#ffc674'],
        ]) +
        gradient('board', [
          [0, '#b98452'],
          [1, '#6d4728'],
        ]) +
        luggage +
        `<path d="M-20,1490V350Q-20,276 70,276H680Q770,276 770,350V1490Z" fill="url(#shell)" stroke="#05080c" stroke-width="4"/>` +
        '<path d="M14,318Q26,292 76,290H674Q724,292 736,318" fill="none" stroke="#fff" stroke-opacity="0.35" stroke-width="4"/>' +
        rect(0, 336, width, 26, '#b5532f') +
        rect(0, 336, width, 4, '#e8a072') +
        // the hatch
        rect(8, hatch - 30, 734, counter - hatch + 34, '#1a0f0a', 6) +
        rect(16, hatch - 24, 718, counter - hatch + 30, 'url(#room)') +
        glow(250, 640, 250, '#ffe2a8', 0.75) +
        hanging +
        awning +
        // the shelves
        rect(0, counter + 28, width, floor - counter - 12, '#0d0906') +
        rect(22, counter + 34, 706, floor - counter - 28, '#1c110a') +
        `<path d="M0,${counter}H750V${counter + 28}H0Z" fill="url(#board)"/>` +
        rect(0, counter, width, 3, '#f0c28a') +
        worn +
        rect(0, counter + 28, width, 8, '#05080c') +
        // below them
        rect(0, floor + 12, width, 4, '#8a5e38') +
        wash(floor + 16, height - floor - 16, [
          [0, '#1a2028'],
          [0.25, color.ink],
          [1, color.ink],
        ]) +
        shine(375, floor + 66, 420, 50, [
          [0, '#ffb04a', 0.3],
          [1, '#ffb04a', 0],
        ]) +
        bulbs,
    ),
    /** Place of one thing on his shelves, lit from above. */
    niche: drawing(
      226,
      206,
      gradient('wood', [
        [0, '#20130b'],
        [1, '#3a2414'],
      ]) +
        `<radialGradient id="lamp" gradientUnits="userSpaceOnUse" cx="113" cy="6" r="170">${stops([
          [0, '#ffcf82', 0.62],
          [0.4, '#d98a35', 0.26],
          [1, '#d98a35', 0],
        ])}</radialGradient>` +
        rect(0, 0, 226, 206, '#0a0705') +
        rect(4, 4, 218, 152, 'url(#wood)') +
        rect(4, 4, 218, 152, 'url(#lamp)') +
        '<path d="M4,4H222L206,16H20Z" fill="#05080c" fill-opacity="0.55"/>' +
        '<path d="M4,4L20,16V146L4,156ZM222,4L206,16V146L222,156Z" fill="#05080c" fill-opacity="0.3"/>' +
        '<ellipse cx="113" cy="10" rx="20" ry="5" fill="#fff3d0"/>' +
        '<path d="M4,156L20,146H206L222,156Z" fill="#7a5231"/>' +
        gradient('edge', [
          [0, '#8a5e38'],
          [1, '#4a2f1a'],
        ]) +
        rect(0, 156, 226, 50, 'url(#edge)') +
        rect(0, 156, 226, 2, '#e3b27a') +
        rect(0, 202, 226, 4, '#05080c'),
    ),
  },
  { atlas: null },
);

pictures('uiRes/shop', {
  /** Hangs on what one rarely sees. */
  rare_goods: drawing(
    66,
    40,
    cut([1, 4, 64, 32, 8], { fill: '#3a1d02', line: brassIn(0.7), lineWidth: 2.5 }) +
      letters('稀有', 33, 28, { size: 22, fill: color.gold, outline: '#3a1d02' }, 'middle'),
  ),
});
