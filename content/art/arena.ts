import { gradient } from './kit/atmosphere';
import { steelPlate } from './kit/controls';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { letters } from './kit/lettering';
import { drawing } from './kit/shapes';
import { color, paint } from './palette';

/** What the badges of the tiers are made of, from the lowest: light, middle and dark. */
const metals = [
  ['#d9a988', '#8c5a40', '#3c241a'],
  ['#ffd79a', '#b87a2e', '#4d2c0c'],
  ['#ffffff', '#9fb1c1', '#3c4b5a'],
  ['#fff3c4', '#f0a51e', '#6a3a05'],
  ['#e4fff9', '#4fc4b2', '#0f4b4a'],
  ['#dbeeff', '#3f8fe8', '#102f66'],
  ['#ffe9b8', '#f0552a', '#5c1010'],
] as const;

/** Middle of each badge's stars: its effects twinkle there. */
const stars: readonly (readonly (readonly [x: number, y: number])[])[] = [
  [],
  [[88, 46]],
  [
    [42, 46],
    [132, 46],
  ],
  [
    [55, 37],
    [124, 37],
    [88, 18],
  ],
  [[88, 37]],
  [
    [45, 26],
    [132, 26],
  ],
  [
    [45, 23],
    [132, 23],
    [88, 14],
  ],
];

/** Feathers of one wing, like plates of armour, the longest on top. */
const wing = (count: number) =>
  Array.from({ length: count }, (_, i) => {
    const y = 84 + i * 19;
    const end = 8 + i * 9;
    return `<path d="M52,${y + 12}L${end + 14},${y - 16}L${end},${y - 14}L${end + 8},${y + 2}L52,${y + 28}Z"/>`;
  }).join('');

/** A fist on a plate; wings and stars grow with the tier. Half as large again as it usually shows. */
function badge(tier: number) {
  const [light = '', middle = '', dark = ''] = metals[tier - 1] ?? [];
  const metal = gradient(
    'metal',
    [
      [0, light],
      [0.5, middle],
      [1, dark],
    ],
    'x1="0.2" x2="0.6" y2="1"',
  );
  const plate = (grow: number) =>
    `M${54 - grow},${62 - grow}H${122 + grow}L${132 + grow},${76 - grow}V${130 + grow / 2}L88,${176 + grow}L${44 - grow},${130 + grow / 2}V${76 - grow}Z`;
  const feathers = tier < 3 ? '' : wing(Math.min(4, tier - 1));
  const wings = `<g fill="url(#metal)" stroke="${color.ink}" stroke-width="3" stroke-linejoin="round">${feathers}<g transform="translate(176,0) scale(-1,1)">${feathers}</g></g>`;
  const marks = (stars[tier - 1] ?? []).map(([x, y]) =>
    glyph('round-star', x - 17, y - 17, 34, paint('gold')),
  );
  return drawing(
    264,
    276,
    `<g transform="scale(1.5)">${metal}${wings}<path d="${plate(6)}" fill="${color.ink}"/><path d="${plate(2)}" fill="url(#metal)"/>` +
      `<path d="${plate(-8)}" fill="${dark}"/><path d="${plate(-8)}" fill="#05080c" fill-opacity="0.35"/>` +
      glyph('fist', 56, 80, 64, light) +
      `${marks.join('')}</g>`,
  );
}

pictures('uiRes/arena', Object.fromEntries(metals.map((_, i) => [`icon_badges_0${7 - i}`, badge(i + 1)])));

/** The first three places: ground of their row, edge of it, and what their medal is made of. */
const podium = [
  { fill: '#3b2d12', line: '#b8862b', metal: 'gold' },
  { fill: '#2b3642', line: '#93a7b8', metal: 'steelLight' },
  { fill: '#33241a', line: '#a8683a', metal: 'dusk' },
] as const;

const medal = (place: number, metal: (typeof podium)[number]['metal']) =>
  drawing(
    64,
    64,
    `<path d="M32,2L58,17V47L32,62L6,47V17Z" fill="${color.ink}"/><path d="M32,5L55,18.5V45.5L32,59L9,45.5V18.5Z" fill="${paint(metal)}"/>` +
      `<path d="M32,12L49,22V42L32,52L15,42V22Z" fill="${color.ink}" fill-opacity="0.55"/>` +
      letters(String(place), 32, 43, { size: 32, fill: '#ffffff', outline: color.ink }, 'middle'),
  );

for (const [i, { fill, line, metal }] of podium.entries()) {
  const place = i + 1;
  const ground = steelPlate(14, { fill, line });
  pictures('uiRes/arena', {
    [`lab_ranking_no${place}`]: ground,
    [`lab_ranking_no${place}_badge`]: medal(place, metal),
  });
}
