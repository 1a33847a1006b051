import { dusk } from './daylight';
import { fog, shine, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { drawing } from './kit/shapes';
import { limb, part, polygon, rimLight } from './kit/silhouette';
import { city, giant, heaven, type Land } from './land';
import { ring } from './landmarks';
import { color } from './palette';

/** A squad that has been asked whether it can take one more fight. */

const [width, height] = [596, 250];
const [left, top, ground] = [77, 758, 950];
const hill: Land = { seed: 23, light: dusk, sun: [372, 900] };

/** Upright with one arm in the air; 100 high to the head, his feet on y = 0. */
const body =
  limb([0, -94, 8], [1, -90, 7.6]) +
  polygon('-19,-82 -12,-44 12,-44 19,-82') +
  limb([-6, -46, 7.8], [-13, -25, 6.2], [-16, -3, 5], [-25, -2, 3.6]) +
  limb([6, -46, 7.8], [13, -25, 6.2], [15, -3, 5], [24, -2, 3.6]) +
  limb([16, -78, 6.4], [26, -95, 5.2], [28, -116, 4.4]) +
  limb([-16, -78, 6.4], [-28, -62, 5], [-18, -48, 4.2]);

const rifle = polygon('22,-166 25,-104 26,-80 37,-82 32,-104 28,-166');
const shield = polygon('-50,-84 -48,-22 -33,-8 -17,-24 -20,-90');
const blades = polygon('25,-112 31,-110 46,-160 39,-158') + polygon('-20,-52 -46,-18 -42,-10 -14,-46');
const coils =
  limb([-11, -84, 3.6], [-18, -116, 3]) +
  limb([11, -84, 3.6], [6, -116, 3]) +
  polygon('-17,-86 -14,-54 14,-54 17,-86');
const drone = polygon('30,-138 52,-126 74,-136 52,-146') + limb([20, -142, 1.8], [86, -140, 1.8]);
const pole = limb([27, -40, 2.6], [28, -214, 2]);

const figures = [
  [92, 0.84, 1, shield],
  [182, 0.86, -1, rifle],
  [298, 1.02, 1, pole],
  [398, 0.84, 1, coils],
  [476, 0.8, 1, blades],
  [548, 0.78, -1, drone],
] as const;
const foot = (x: number) => 222 - Math.sin((x / width) * Math.PI) * 24;

/** The cloth of gate 7, torn at its end. */
const flag =
  '<path d="M326,-4C356,-18 384,12 418,0C436,-6 452,0 462,6L444,20L458,34L438,46L452,66C430,56 414,62 396,66C368,74 350,54 327,64Z" fill="#a8481c"/>' +
  '<path d="M364,12L400,14L399,24L384,56L372,54L385,25L363,23Z" fill="#f1ead6"/>';

pictures(
  'uiRes/bossCommon',
  {
    'rally.jpg': drawing(
      width,
      height,
      `<g transform="translate(${-left},${-top})">${[
        heaven(hill),
        giant(hill, ring, [590, ground, 0.5]),
        city(hill, 'far', ground, 90),
        fog(870, 120, dusk.fog, 4, 0.8),
      ].join('')}</g>` +
        shine(298, 150, 300, 190, [
          [0, '#fff0c8', 0.75],
          [0.4, '#ffcf85', 0.34],
          [1, '#ffcf85', 0],
        ]) +
        rimLight('rim', -1, dusk.rim, '#7f9fb8', 0.95, 0.55) +
        `<g transform="translate(0,14)" filter="url(#rim)">${flag}</g>` +
        part(
          '#1d1a1e',
          polygon(`0,${height} 0,226 90,212 190,200 300,194 410,200 500,212 ${width},228 ${width},${height}`),
        ) +
        `<g fill="#17151a" filter="url(#rim)">${figures
          .map(
            ([x, size, side, thing]) =>
              `<path transform="translate(${x},${foot(x).toFixed(1)}) scale(${size * side},${size})" d="${body}${thing}"/>`,
          )
          .join('')}</g>` +
        wash(0, height, [
          [0, color.ink, 0.3],
          [0.25, color.ink, 0],
          [0.78, color.ink, 0],
          [1, '#1a2531', 1],
        ]) +
        wash(0, 2, [
          [0, color.edge],
          [1, color.edge],
        ]),
    ),
  },
  { atlas: null },
);
