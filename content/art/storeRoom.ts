import { wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glow, lot } from './kit/light';
import { cut, drawing, rect } from './kit/shapes';
import { color, paint } from './palette';

/** Where the parcels wait that a code opens: shelves full of crates, one of them under the lamp. */

const [width, height] = [702, 840];
const bays = 3;
const bay = width / bays;
const rows = 6;
const row = height / rows;
/** The one that waits for somebody. */
const [litRow, litBay] = [3, 1];

const wood = ['#33424f', '#41402f', '#4b3d2c', '#2c3a47', '#3b4638', '#52432f'];

const crate = (x: number, foot: number, wide: number, high: number, seed: number) => {
  const top = foot - high;
  const number = String(Math.floor(lot(seed + 9) * 90) + 10);
  return (
    cut([x, top, wide, high, 8], { fill: wood[Math.floor(lot(seed) * wood.length)] ?? '', line: '#0b1118' }) +
    rect(x + 3, top + 14, wide - 6, 2, '#05080c66') +
    rect(x + 3, top + 3, wide - 12, 2, '#ffffff1a') +
    `<text x="${x + wide / 2}" y="${foot - high * 0.3}" font-size="20" text-anchor="middle" fill="${color.bone}" fill-opacity="0.35">${number}</text>`
  );
};

/** A bay has room for three crates; now and then one is out. */
function filled(left: number, foot: number, seed: number): string {
  const shares = [0, 1, 2].map((i) => 1 + lot(seed + i));
  const unit = (bay - 36) / shares.reduce((sum, share) => sum + share);
  let x = left + 14;
  return shares
    .map((share, i) => {
      const isOut = lot(seed + i + 50) < 0.12;
      const svg = isOut ? '' : crate(x, foot, share * unit - 5, 62 + lot(seed + i + 20) * 46, seed + i);
      x += share * unit;
      return svg;
    })
    .join('');
}

const lit = (left: number, foot: number): string => {
  const [wide, high] = [124, 92];
  const x = left + (bay - wide) / 2;
  return (
    glow(x + wide / 2, foot - high / 2, 190, color.gold, 0.4) +
    cut([x, foot - high, wide, high, 12], { fill: paint('bone'), line: '#6d6350', lineWidth: 3 }) +
    rect(x + 4, foot - high + 20, wide - 8, 3, '#6d635099') +
    rect(x + wide / 2 - 9, foot - high + 12, 18, 22, '#6d6350', 3) +
    `<text x="${x + wide / 2}" y="${foot - 18}" font-size="34" text-anchor="middle" fill="#2b2a26">7</text>`
  );
};

const shelves = Array.from({ length: rows * bays }, (_, i) => {
  const [line, place] = [Math.floor(i / bays), i % bays];
  const foot = (line + 1) * row - 12;
  const isLit = line === litRow && place === litBay;
  return (isLit ? lit : filled)(place * bay, foot, i * 31 + 5);
}).join('');

const boards = Array.from(
  { length: rows },
  (_, i) =>
    rect(0, (i + 1) * row - 12, width, 12, '#22313f') + rect(0, (i + 1) * row - 12, width, 2, '#5e7f9e66'),
).join('');

const posts = Array.from(
  { length: bays + 1 },
  (_, i) => rect(i * bay - 6, 0, 12, height, '#1b2834') + rect(i * bay - 6, 0, 2, height, '#5e7f9e4d'),
).join('');

const shadow = wash(0, height, [
  [0, color.ink, 0.5],
  [0.4, color.ink, 0],
  [0.75, color.ink, 0],
  [1, color.ink, 0.7],
]);

pictures(
  'uiRes/activa',
  {
    'store.jpg': drawing(
      width,
      height,
      rect(0, 0, width, height, '#0f1720') +
        shelves +
        boards +
        posts +
        shadow +
        `<path d="M1,1H${width - 1}V${height - 1}H1Z" fill="none" stroke="${color.edge}" stroke-width="2"/>`,
    ),
  },
  { atlas: null },
);
