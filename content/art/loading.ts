import { dusk } from './daylight';
import { fog, height, wash, width } from './kit/atmosphere';
import { pictures, repeat } from './kit/Drawing';
import { rubble } from './kit/ground';
import { type Cut, cut, drawing, sliced } from './kit/shapes';
import { rimLight } from './kit/silhouette';
import { city, giant, heaven, type Land } from './land';
import { colossus } from './landmarks';
import { color, paint } from './palette';
import { squad } from './squad';
import { title } from './title';
import { ui } from './ui';

const place: Land = { seed: 31, light: dusk, sun: [520, 820] };

/** The squad on a rise, small before what it has come for. */
const people = (['kongzhizhe', 'nvqiangshou', 'tanke', 'leiting', 'cike'] as const)
  .map((name, i) => {
    const x = 218 + i * 74;
    const y = 1196 + Math.abs(i - 2) * 5;
    return `<g transform="translate(${x},${y}) scale(0.34)" filter="url(#contour)">${squad[name]}</g>`;
  })
  .join('');

const rise = `<path d="M0,1252L90,1226L210,1204L300,1196L440,1196L540,1206L660,1232L750,1244V${height}H0Z" fill="#141519"/>`;

const picture = [
  heaven(place),
  giant(place, colossus, [372, 1150, 1.16]),
  fog(850, 260, dusk.fog, 3, 0.7),
  city({ ...place, seed: 6 }, 'middle', 1130, 340, (x) => 0.2 + 1.3 * Math.abs(x - 0.5)),
  fog(980, 200, dusk.fog, 5, 0.9),
  wash(1000, 260, [
    [0, dusk.fog, 0],
    [0.45, '#e39a5c'],
    [1, '#8a5636'],
  ]),
  rise,
  rubble(8, [-20, width], (x) => 1210 + Math.abs(x - 370) * 0.11, 18, '#141519', dusk.rim),
  rimLight('rim', 1, dusk.middle[1], '#7f9fb8', 0.5),
  rimLight('contour', 1, dusk.rim, '#7f9fb8', 1, 2.4),
  people,
  wash(1210, height - 1210, [
    [0, color.ink, 0],
    [0.3, color.ink, 0.85],
    [1, color.ink],
  ]),
  `<g transform="translate(25,270.5)">${title()}</g>`,
].join('');

const bar: Cut = [0, 0, 606, 14, 5];
/** Slanted gaps that cut the bar into parts. */
const gaps = Array.from({ length: 23 }, (_, i) => `M${(i + 1) * 25.2 + 4},0h3l-8,14h-3Z`).join('');

pictures(
  'uiRes/loadingPre',
  {
    'Img_loading_3.jpg': drawing(width, height, picture),
    Img_loading_bar: drawing(
      606,
      14,
      `${cut(bar, { fill: paint('amber') })}<path d="${gaps}" fill="${color.ink}" fill-opacity="0.55"/>`,
    ),
  },
  { atlas: null },
);

/** What the loading screens show besides. */
export const loading = pictures('uiRes/loadingPre', {
  track: sliced(64, 30, '12,12,12,12', cut([0, 0, 64, 30, 9], { fill: '#0b1017e6', line: color.edge })),
  /** Runs ahead of the bar. */
  head: drawing(
    44,
    44,
    `<radialGradient id="head"><stop stop-color="#fff2d6"/><stop offset="0.3" stop-color="#ffc86b" stop-opacity="0.7"/>
      <stop offset="1" stop-color="#ffc86b" stop-opacity="0"/></radialGradient><circle cx="22" cy="22" r="22" fill="url(#head)"/>`,
  ),
});

repeat('res/atlas/uiRes/loadingPre.atlas', [ui.shade]);
