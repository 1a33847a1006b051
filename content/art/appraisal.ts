import { afterglow } from './daylight';
import { gradient, height, shine, wash, width } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { brassIn, bulb } from './kit/fairground';
import { glow, lot } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { city, heaven, type Land } from './land';
import { color } from './palette';

/** The wandering trader has spread his carpet beside the road: sixteen suitcases that nobody has claimed for thirty years. */

const land: Land = { seed: 71, light: afterglow, sun: [150, 960] };
/** Where the ground begins. */
const horizon = 690;

/** The carpet, wider where it is nearer: a place on it by its shares, across and towards the viewer. */
const [back, front] = [722, 1418];
const on = (across: number, near: number) => {
  const [left, right] = [42 - 62 * near, 708 + 62 * near];
  return `${(left + (right - left) * across).toFixed(1)},${(back + (front - back) * near).toFixed(1)}`;
};
const field = (u1: number, v1: number, u2: number, v2: number, fill: string, more = '') =>
  `<path d="M${on(u1, v1)}L${on(u2, v1)}L${on(u2, v2)}L${on(u1, v2)}Z" fill="${fill}" ${more}/>`;
const rhomb = (u: number, v: number, du: number, dv: number, fill: string) =>
  `<path d="M${on(u - du, v)}L${on(u, v - dv)}L${on(u + du, v)}L${on(u, v + dv)}Z" fill="${fill}"/>`;

const fringe = Array.from({ length: 74 }, (_, i) => {
  const u = (i + 0.5) / 74;
  return `M${on(u, 0.998)}L${on(u + (lot(i) - 0.5) * 0.006, 1.026)}`;
}).join('');

const hem = (from: number, to: number, count: number, place: (share: number) => readonly [number, number]) =>
  Array.from({ length: count }, (_, i) => {
    const [u, v] = place(from + ((to - from) * (i + 0.5)) / count);
    return rhomb(u, v, 0.013, 0.013, i % 2 ? '#d8b070' : '#3f7f86');
  }).join('');

const carpet = [
  `<path d="M${on(-0.01, 0)}L${on(1.01, 0)}L${on(1.012, 1.04)}L${on(-0.012, 1.04)}Z" fill="#05080c" fill-opacity="0.55"/>`,
  `<path d="${fringe}" stroke="#cdb083" stroke-width="3"/>`,
  field(0, 0, 1, 1, '#5a1f1c'),
  field(0.012, 0.012, 0.988, 0.988, '#b98a4e'),
  field(0.02, 0.02, 0.98, 0.98, '#2a2530'),
  hem(0.03, 0.97, 42, (share) => [share, 0.042]),
  hem(0.03, 0.97, 42, (share) => [share, 0.958]),
  hem(0.07, 0.93, 38, (share) => [0.042, share]),
  hem(0.07, 0.93, 38, (share) => [0.958, share]),
  field(0.065, 0.065, 0.935, 0.935, '#b98a4e'),
  field(0.072, 0.072, 0.928, 0.928, '#7c2a25'),
  ...Array.from({ length: 16 }, (_, i) => {
    const [u, v] = [0.148 + (i % 4) * 0.2347, 0.165 + Math.floor(i / 4) * 0.234];
    return (
      rhomb(u, v, 0.074, 0.092, '#5a1f1c') +
      rhomb(u, v, 0.066, 0.082, '#b98a4e') +
      rhomb(u, v, 0.06, 0.075, '#8f352c') +
      rhomb(u, v, 0.04, 0.04, '#2a2530') +
      rhomb(u, v, 0.022, 0.022, '#3f7f86')
    );
  }),
  ...Array.from({ length: 9 }, (_, i) =>
    rhomb(0.2654 + (i % 3) * 0.2347, 0.282 + Math.floor(i / 3) * 0.234, 0.018, 0.022, '#d8b070'),
  ),
].join('');

/** His caravan: he sells out of its side. */
const caravan = [
  '<ellipse cx="300" cy="722" rx="300" ry="18" fill="#05080c" fill-opacity="0.6"/>',
  `<path d="M52,700V520Q52,446 126,440H470Q560,440 572,540V700Z" fill="url(#shell)" stroke="#05080c" stroke-width="3"/>`,
  '<path d="M52,612H572V640H52Z" fill="#b5532f"/><path d="M52,612H572V616H52Z" fill="#e8a072"/>',
  '<path d="M66,470Q80,452 126,450H470Q530,452 548,494" fill="none" stroke="#fff" stroke-opacity="0.3" stroke-width="4"/>',
  rect(96, 500, 300, 106, '#1a0f0a', 8),
  rect(102, 506, 288, 94, 'url(#room)', 5),
  // what hangs and stands in it
  ...Array.from({ length: 9 }, (_, i) => {
    const [x, high] = [120 + i * 31, 18 + lot(i + 4) * 30];
    return `<path d="M${x},506v${(8 + lot(i) * 12).toFixed(0)}" stroke="#2a1408" stroke-width="2"/>${rect(x - 9, 596 - high, 18, high, lot(i + 9) > 0.5 ? '#5a3018' : '#3a2012', 2)}`;
  }),
  rect(86, 600, 320, 12, '#8a5a34'),
  rect(86, 600, 320, 3, '#d8a070'),
  // the flap over it
  ...Array.from({ length: 10 }, (_, i) => {
    const [from, to] = [82 + i * 33, 82 + (i + 1) * 33];
    return `<path d="M${96 + i * 30},486H${96 + (i + 1) * 30}L${to},528a16.5,9 0 0 1 -33,0Z" fill="${i % 2 ? '#cdb083' : '#2f6f78'}"/><path d="M${from},528a16.5,9 0 0 0 33,0" fill="none" stroke="#05080c" stroke-opacity="0.4" stroke-width="2"/>`;
  }),
  '<circle cx="150" cy="704" r="34" fill="#0b0d12"/><circle cx="150" cy="704" r="17" fill="#5b6a78"/><circle cx="150" cy="704" r="6" fill="#0b0d12"/>',
  '<circle cx="470" cy="704" r="34" fill="#0b0d12"/><circle cx="470" cy="704" r="17" fill="#5b6a78"/><circle cx="470" cy="704" r="6" fill="#0b0d12"/>',
  ...Array.from({ length: 15 }, (_, i) =>
    bulb(70 + i * 35, 452 + Math.abs(i - 7) * 1.2 + (i % 2) * 5, 4.6, lot(i + 31) > 0.15),
  ),
].join('');

pictures(
  'uiRes/appraise',
  {
    'stall.jpg': drawing(
      width,
      height,
      `<g transform="translate(0,-310)">${heaven(land)}${city(land, 'far', 1004, 90)}${city({ ...land, seed: 75 }, 'middle', 1010, 60, (x) => 0.3 + Math.abs(x - 0.4))}</g>` +
        wash(horizon, height - horizon, [
          [0, '#8a5048'],
          [0.05, '#4a3236'],
          [0.3, '#261f27'],
          [0.74, '#14161e'],
          [1, color.ink],
        ]) +
        gradient('shell', [
          [0, '#b9c4c4'],
          [0.5, '#7d8f94'],
          [1, '#3f4f5a'],
        ]) +
        gradient('room', [
          [0, '#ffcf82'],
          [1, '#c9731a'],
        ]) +
        caravan +
        carpet +
        shine(330, 930, 520, 330, [
          [0, '#ffc06a', 0.34],
          [0.5, '#ffb04a', 0.12],
          [1, '#ffb04a', 0],
        ]) +
        wash(1180, 300, [
          [0, color.ink, 0],
          [1, color.ink, 0.82],
        ]) +
        rect(0, 1480, width, height - 1480, color.ink),
    ),
  },
  { atlas: null },
);

/** An old suitcase; `light` shines out of its gap when it is shaken. */
function suitcase(light?: string): string {
  const [x, y, wide, high] = [16, 46, 116, 82];
  const strap = (left: number) =>
    rect(left, y - 9, 13, high + 9, '#4a2a16') +
    rect(left + 2, y - 9, 2, high + 9, '#8a5a34') +
    rect(left - 2, y + 32, 17, 13, brassIn(0.72), 2) +
    rect(left + 3, y + 35, 7, 7, '#4a2a16');
  const corner = (cx: number, cy: number, sx: number, sy: number) =>
    `<path transform="translate(${cx},${cy}) scale(${sx},${sy})" d="M0,0H22L0,20Z" fill="${brassIn(0.62)}" stroke="#3a1d02" stroke-width="1.5"/>`;
  const shadow = `<ellipse cx="76" cy="130" rx="66" ry="9" fill="#05080c" fill-opacity="0.6"/>`;
  const gap = light
    ? glow(74, y + 4, 74, light, 0.95) +
      `<path d="M${x - 6},${y - 4}L${x - 20},2H${x + wide + 20}L${x + wide + 6},${y - 4}Z" fill="${light}" fill-opacity="0.28"/>`
    : '';
  return (
    gradient('hide', [
      [0, '#a86c3e'],
      [0.5, '#8a5430'],
      [1, '#56321c'],
    ]) +
    shadow +
    gap +
    `<path d="M54,${y - 10}V${y - 24}Q54,${y - 31} 62,${y - 31}H86Q94,${y - 31} 94,${y - 24}V${y - 10}" fill="none" stroke="#2a1408" stroke-width="8"/><path d="M54,${y - 12}V${y - 24}Q54,${y - 31} 62,${y - 31}H86Q94,${y - 31} 94,${y - 24}V${y - 12}" fill="none" stroke="#8a5a34" stroke-width="4"/>` +
    `<path d="M${x + 10},${y - 12}H${x + wide - 10}L${x + wide},${y}H${x}Z" fill="#c08a56" stroke="#2a1408" stroke-width="2"/>` +
    `<rect x="${x}" y="${y}" width="${wide}" height="${high}" rx="7" fill="url(#hide)" stroke="#2a1408" stroke-width="2.5"/>` +
    rect(x + 5, y + 4, wide - 10, 2, '#ffffff33') +
    (light
      ? rect(x + 1, y + 9, wide - 2, 7, light) + rect(x + 1, y + 11, wide - 2, 3, '#ffffff')
      : rect(x + 1, y + 11, wide - 2, 3, '#2a1408')) +
    strap(x + 20) +
    strap(x + wide - 33) +
    corner(x, y, 1, 1) +
    corner(x + wide, y, -1, 1) +
    corner(x, y + high, 1, -1) +
    corner(x + wide, y + high, -1, -1) +
    `<path d="M68,${y + 28}L86,${y + 22}L94,${y + 48}L76,${y + 54}Z" fill="#efe4c8" stroke="#5a4a30" stroke-width="1.5"/><path d="M76,${y + 34}l10,-3M78,${y + 40}l10,-3M79,${y + 46}l7,-2" stroke="#7a6a50" stroke-width="2"/>`
  );
}

pictures('uiRes/appraise', {
  icon_appraisal_box: drawing(148, 142, suitcase()),
  icon_appraisal_box2: drawing(148, 142, suitcase('#e8f6ff')),
  icon_appraisal_box3: drawing(148, 142, suitcase('#ffd24a')),
});
