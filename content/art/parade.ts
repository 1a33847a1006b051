import { afterglow } from './daylight';
import { fog, gradient, shine, stops, wash } from './kit/atmosphere';
import { stamp } from './kit/controls';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { glow } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { rimLight } from './kit/silhouette';
import { city, heaven, type Land } from './land';
import { color, paint } from './palette';
import { squad } from './squad';

/** The yard where ranks are given out: colours hang from the gantry, and the squad stands in line. */

/** What lies above the gantry shows on tall screens only. */
const [width, height, above] = [750, 790, 290];
const land: Land = { seed: 74, light: afterglow, sun: [375, 905] };
/** How far the sky is moved up, so that the sun stands over the wall. */
const raise = 410;

const gantry =
  [24, 694]
    .map(
      (x) =>
        `<path d="M${x},${-above}h32v${above + 700}h-32Z" fill="#151a24"/><path d="M${x + 4},${-above}v${above + 700}M${x + 28},${-above}v${above + 700}" stroke="#33404f" stroke-width="3"/>` +
        Array.from(
          { length: 13 },
          (_, i) =>
            `<path d="M${x + 5},${i * 76 - 224}l22,38l-22,38" fill="none" stroke="#2a3441" stroke-width="4"/>`,
        ).join(''),
    )
    .join('') +
  rect(0, 18, width, 42, '#151b25') +
  rect(0, 18, width, 3, '#4a5d70') +
  rect(0, 57, width, 3, '#05080c');

const lamp = (x: number) =>
  `<path d="M${x - 20},18L${x - 12},4H${x + 12}L${x + 20},18Z" fill="#2a3441"/>` +
  glow(x, 20, 90, '#ffd08a', 0.55);

/** Who stands where, from behind: left foot, scale. */
const line = [
  ['cike', 58, 0.62],
  ['tanke', 196, 0.62],
  ['leiting', 566, 0.62],
  ['nvqiangshou', 690, 0.62],
] as const;

pictures(
  'uiRes/advanced',
  {
    'parade.jpg': drawing(
      width,
      above + height,
      [
        `<g transform="translate(0,${above})">`,
        `<g transform="translate(0,${-raise})">${heaven(land)}${city(land, 'far', 960, 80)}${city({ ...land, seed: 77 }, 'middle', 975, 110, (x) => 0.25 + Math.abs(x - 0.5))}</g>`,
        fog(470, 130, afterglow.fog, 75, 0.7),
        wash(560, height - 560, [
          [0, '#6a4244'],
          [0.4, '#2b2530'],
          [1, '#10141c'],
        ]),
        shine(375, 590, 300, 60, [
          [0, '#ffc08a', 0.6],
          [1, '#ffc08a', 0],
        ]),
        gantry,
        lamp(192),
        lamp(558),
        rimLight('rim', 1, '#b0645a', '#7f9fb8', 0.5),
        rimLight('contour', 1, afterglow.rim, '#7f9fb8', 1, 2),
        ...line.map(
          ([name, x, scale]) =>
            `<g transform="translate(${x},742) scale(${scale})" filter="url(#contour)">${squad[name]}</g>`,
        ),
        wash(560, height - 560, [
          [0, color.ink, 0],
          [1, color.ink, 0.95],
        ]),
        '</g>',
      ].join(''),
    ),
  },
  { atlas: null },
);

const [broad, long] = [240, 420];
const cloth = 'M8,6H232V408L120,356L8,408Z';
const hem = 'M20,6V386L120,340L220,386V6';

/** The colours of a rank, with a wreath for its badge. */
function flag(tint: string) {
  const folds = gradient(
    'folds',
    [
      [0, '#05080c', 0.5],
      [0.12, '#fff', 0.1],
      [0.26, '#05080c', 0.22],
      [0.42, '#fff', 0.13],
      [0.6, '#05080c', 0.16],
      [0.78, '#fff', 0.1],
      [0.9, '#05080c', 0.2],
      [1, '#05080c', 0.5],
    ],
    'x2="1" y2="0"',
  );
  const fall = gradient('fall', [
    [0, '#05080c', 0.5],
    [0.16, '#05080c', 0],
    [0.7, '#05080c', 0.05],
    [1, '#05080c', 0.55],
  ]);
  return drawing(
    broad,
    long,
    `${folds}${fall}<path d="${cloth}" fill="${tint}"/><path d="${hem}" fill="none" stroke="${color.gold}" stroke-width="4" stroke-opacity="0.75"/>` +
      glyph('laurels', 22, 50, 196, paint('gold')) +
      `<path d="${cloth}" fill="url(#folds)"/><path d="${cloth}" fill="url(#fall)"/>` +
      rect(0, 0, broad, 11, paint('brass'), 5),
  );
}

/** Light that falls on them from above. */
function beam(tint: string) {
  const light = `<radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="120" cy="0" r="330">${stops([
    [0, tint, 0.6],
    [0.5, tint, 0.18],
    [1, tint, 0],
  ])}</radialGradient>`;
  return drawing(broad, long, `${light}<path d="M88,8H152L226,330H14Z" fill="url(#beam)"/>`);
}

/** Behind the flag of a rank that can be had now. */
function burst() {
  const fade = `<radialGradient id="burst" gradientUnits="userSpaceOnUse" cx="230" cy="230" r="230">${stops([
    [0, '#fff0c4', 1],
    [0.55, color.gold, 0.7],
    [1, color.amber, 0],
  ])}</radialGradient>`;
  const beams = Array.from({ length: 18 }, (_, i) => {
    const reach = i % 2 ? 190 : 230;
    return `<path d="M230,230L${230 - reach * 0.11},${230 - reach}H${230 + reach * 0.11}Z" transform="rotate(${i * 20} 230 230)" fill="url(#burst)"/>`;
  }).join('');
  return drawing(460, 460, fade + glow(230, 230, 220, '#ffc332', 0.5) + beams);
}

const colors = { gray: '#5d6b78', bule: '#2456a0', violet: '#63309e', orange: '#b0560f', red: '#a01f26' };
const lights = { gray: '#e6edf2', bule: '#bfdcff', violet: '#e6d0ff', orange: '#ffe4bd' };

pictures('uiRes/advanced', {
  ...Object.fromEntries(Object.entries(colors).map(([name, tint]) => [`jx_lab_${name}`, flag(tint)])),
  ...Object.fromEntries(Object.entries(lights).map(([name, tint]) => [`jx_light_${name}`, beam(tint)])),
  rays: burst(),
  promoted: stamp('已晋升', color.gold),
});
