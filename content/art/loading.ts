import { heroBodies } from './heroBodies';
import { pictures } from './kit/Drawing';
import { keyPicture } from './kit/scenery';
import { type Cut, cut, drawing, rect, sliced } from './kit/shapes';
import { color, paint } from './palette';

const width = 750;
const height = 1667;

/** Against the light: dark, with a rest of the own colours. */
const silhouette = `<filter id="silhouette" color-interpolation-filters="sRGB">
  <feColorMatrix values="0.26 0 0 0 0.03  0 0.24 0 0 0.04  0 0 0.26 0 0.06  0 0 0 1 0"/></filter>`;

/** The squad on a rise, the tallest in the middle. */
const squad = (
  [
    ['kongzhizhe', 36, 1196, 0.74],
    ['nvqiangshou', 478, 1200, 0.74],
    ['cike', 142, 1216, 0.8],
    ['leiting', 360, 1216, 0.8],
    ['tanke', 236, 1230, 0.92],
  ] as const
)
  .map(
    ([hero, x, foot, scale]) =>
      `<g transform="translate(${x},${foot - heroBodies[hero].height * scale}) scale(${scale})">${heroBodies[hero].svg}</g>`,
  )
  .join('');

/** Haze before the sun, which lets the squad stand out. */
const haze = `<radialGradient id="haze"><stop stop-color="#ffe6b5" stop-opacity="0.8"/>
  <stop offset="0.45" stop-color="#ffc983" stop-opacity="0.35"/><stop offset="1" stop-color="#ffc983" stop-opacity="0"/></radialGradient>
  <ellipse cx="375" cy="860" rx="460" ry="330" fill="url(#haze)"/>`;

const rise = `<g transform="translate(0,-42)"><path d="M0,1262L120,1206L300,1184L470,1190L640,1222L750,1248V${height}H0Z" fill="#12171d"/>
  <path d="M0,1262L120,1206L300,1184L470,1190L640,1222L750,1248V1256L636,1232L466,1200L304,1194L128,1216L0,1272Z" fill="#6b5034"/></g>`;

/** Ground on which the bar and its text can be read. */
const foot = `<linearGradient id="foot" x2="0" y2="1"><stop stop-color="${color.ink}" stop-opacity="0"/>
  <stop offset="0.45" stop-color="${color.ink}" stop-opacity="0.9"/><stop offset="1" stop-color="${color.ink}"/></linearGradient>
  ${rect(0, 1230, width, height - 1230, 'url(#foot)')}`;

const dusk = { seed: 8, sky: ['#1f3040', '#76695c', '#eda854'], ground: '#1a1d22', horizon: 0.64 } as const;

const bar: Cut = [0, 0, 606, 14, 5];
/** Slanted gaps that cut the bar into parts. */
const gaps = Array.from({ length: 23 }, (_, i) => `M${(i + 1) * 25.2 + 4},0h3l-8,14h-3Z`).join('');

pictures(
  'uiRes/loadingPre',
  {
    'Img_loading_3.jpg': keyPicture(
      width,
      height,
      dusk,
      `${haze}${silhouette}<g filter="url(#silhouette)">${squad}</g>${rise}${foot}`,
    ),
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
