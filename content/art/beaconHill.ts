import { afterglow, type Daylight } from './daylight';
import { fog, gradient, height, shine, stops, wash, washAcross, width } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { rubble } from './kit/ground';
import { each, lit } from './kit/icons';
import { glow, lot } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { type Point, rimLight } from './kit/silhouette';
import { city, heaven, type Land } from './land';
import { color, type Material, paint } from './palette';
import { squad } from './squad';

/** All squads climb to the same beacon, each with its lantern; the farther up, the fewer. */

const light: Daylight = { ...afterglow, near: ['#1b1f2c', '#3a2f3d'] };
const land: Land = { seed: 61, light, sun: [250, 930] };

const peak: Point = [486, 486];
/** Bends of the road from the foot of the hill to its top. */
const bends: readonly Point[] = [
  [150, 840],
  [560, 790],
  [690, 748],
  [420, 716],
  [318, 690],
  [520, 664],
  [630, 640],
  [470, 612],
  [392, 592],
  [500, 570],
  [556, 552],
  [474, 532],
  [440, 516],
  [482, 502],
  peak,
];

const along = (share: number): Point => {
  const at = share * (bends.length - 1);
  const [from, to] = [bends[Math.floor(at)] ?? peak, bends[Math.floor(at) + 1] ?? peak];
  const part = at - Math.floor(at);
  return [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part];
};

const road = bends
  .slice(1)
  .map((to, i) => {
    const from = bends[i] ?? to;
    const thick = 15 * (1 - i / bends.length) ** 1.5 + 1.6;
    return `<path d="M${from}L${to}" stroke="#8a5f56" stroke-width="${thick.toFixed(1)}" stroke-linecap="round" stroke-opacity="0.75"/>`;
  })
  .join('');

const lanterns = Array.from({ length: 130 }, (_, i) => {
  const share = (i / 130) ** 0.72 * 0.985;
  if (lot(i + 7) < share ** 2 * 0.9) return '';
  const [x, y] = along(share);
  const size = 4.4 * (1 - share) ** 1.1 + 1.2;
  const high = y - size * 2.2;
  return (
    glow(x, high, size * 4.6, '#ffb84d', 0.6) +
    `<circle cx="${x.toFixed(1)}" cy="${high.toFixed(1)}" r="${size.toFixed(1)}" fill="#fff0c4"/>`
  );
}).join('');

const hill =
  gradient(
    'slope',
    [
      [0, '#2a2735'],
      [0.5, '#4a3542'],
      [1, '#2b2530'],
    ],
    `gradientUnits="userSpaceOnUse" x1="0" y1="${peak[1]}" x2="0" y2="860"`,
  ) +
  `<path d="M-20,880V800L60,772L150,742L214,690L286,656L330,604L392,566L430,512L456,494L486,484L518,492L548,524L606,556L640,606L700,640L770,668V880Z" fill="url(#slope)"/>` +
  '<path d="M150,742L214,690L286,656L330,604L392,566L430,512L456,494L486,484" fill="none" stroke="#ffc8a4" stroke-opacity="0.7" stroke-width="3" stroke-linejoin="round"/>' +
  '<path d="M456,494L470,560L440,640L470,720M548,524L530,590L570,660M330,604L350,660L300,730M640,606L620,680L660,740" fill="none" stroke="#05080c" stroke-opacity="0.22" stroke-width="7"/>';

/** The hill lies lower than it is drawn, so that its beacon shows on every screen. */
const [foot, flat] = [806, 0.78];
const lower = (svg: string) =>
  `<g transform="translate(0,${(foot * (1 - flat)).toFixed(1)}) scale(1,${flat})">${svg}</g>`;
const [x, y] = [peak[0], Math.round(foot - (foot - peak[1]) * flat)];

const tower =
  `<path d="M${x - 17},${y + 4}L${x - 6},${y - 104}H${x + 6}L${x + 17},${y + 4}M${x - 14},${y - 26}L${x + 12},${y - 52}M${x + 14},${y - 26}L${x - 12},${y - 52}M${x - 10},${y - 58}L${x + 8},${y - 84}M${x + 10},${y - 58}L${x - 8},${y - 84}" fill="none" stroke="#14131c" stroke-width="4"/>` +
  `<path d="M${x - 14},${y - 104}H${x + 14}L${x + 10},${y - 130}H${x - 10}Z" fill="#fff3d0" stroke="#14131c" stroke-width="3"/><path d="M${x - 16},${y - 130}L${x},${y - 146}L${x + 16},${y - 130}Z" fill="#14131c"/>`;

/** Two beams that turn over the land. */
const beams =
  `<radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y - 117}" r="520">${stops([
    [0, '#ffe9b0', 0.85],
    [0.4, '#ffd08a', 0.3],
    [1, '#ffd08a', 0],
  ])}</radialGradient>` +
  `<path d="M${x},${y - 122}L-20,${y - 250}V${y - 120}L${x},${y - 112}ZM${x},${y - 122}L770,${y - 190}V${y - 90}L${x},${y - 112}Z" fill="url(#beam)"/>`;

const people = (
  [
    ['leiting', 60, 806, 0.36],
    ['nvqiangshou', 262, 802, 0.36],
    ['cike', 128, 818, 0.38],
    ['tanke', 196, 826, 0.4],
  ] as const
)
  .map(
    ([name, left, foot, scale]) =>
      `<g transform="translate(${left},${foot}) scale(${scale})" filter="url(#contour)">${squad[name]}</g>`,
  )
  .join('');

pictures(
  'uiRes/corps',
  {
    'hill.jpg': drawing(
      width,
      height,
      [
        `<g transform="translate(0,-210)">${heaven(land)}${city(land, 'far', 960, 90)}</g>`,
        fog(650, 130, light.fog, 62, 0.6),
        lower(hill + road),
        beams,
        tower,
        glow(x, y - 117, 84, '#ffe9b0', 1),
        lower(lanterns),
        fog(730, 130, light.fog, 63, 0.3),
        rubble(5, [-20, width], () => 826, 26, '#15131b', light.rim),
        rect(0, 826, width, height - 826, '#15131b'),
        rimLight('rim', 1, '#b0645a', '#7f9fb8', 0.5),
        rimLight('contour', 1, light.rim, '#7f9fb8', 1, 2),
        people,
        shine(x, y - 117, 300, 240, [
          [0, '#ffd08a', 0.3],
          [1, '#ffd08a', 0],
        ]),
        wash(760, height - 760, [
          [0, color.ink, 0],
          [0.09, color.ink, 0.9],
          [1, color.ink],
        ]),
      ].join(''),
    ),
  },
  { atlas: null },
);

/** What a squad carries: the farther it has come, the more light. */
const tier = ([name, material, line]: readonly [string, Material, string]) =>
  drawing(
    96,
    96,
    `<path d="M48,3L88,20V58C88,76 70,88 48,93C26,88 8,76 8,58V20Z" fill="${paint('cell')}" stroke="${line}" stroke-width="4"/>` +
      glow(48, 42, 38, '#ffb84d', 0.4) +
      lit(name, 21, 15, 54, material),
  );

pictures(
  'uiRes/corps',
  each(
    {
      tier_1: ['lighthouse', 'brass', '#ffc332'],
      tier_2: ['torch', 'brass', '#f08a28'],
      tier_3: ['old-lantern', 'bone', '#a65cf0'],
      tier_4: ['candle-holder', 'bone', '#4797f9'],
      tier_5: ['match-tip', 'bone', '#7d8b99'],
    } as const,
    tier,
  ),
);
pictures('uiRes/corps', {
  /** Behind the name of a tier. */
  tier_head: drawing(
    420,
    36,
    washAcross(420, 36, [
      [0, '#3c556d', 0],
      [0.5, '#3c556d', 0.7],
      [1, '#3c556d', 0],
    ]),
  ),
});
