import { gradient, stops } from './kit/atmosphere';
import { bitmapFont } from './kit/BitmapFont';
import { pictures } from './kit/Drawing';
import { brassIn } from './kit/fairground';
import { glyph, icon } from './kit/icons';
import { letters } from './kit/lettering';
import { glow } from './kit/light';
import { parcel, ribbons } from './kit/parcel';
import { cut, drawing } from './kit/shapes';
import { color, paint } from './palette';

/** The sign of regular customers, with room for their level. */
const [width, height] = [320, 216];

const leaf = (x: number, y: number, turn: number, size: number, light: number) =>
  `<path transform="translate(${x.toFixed(1)},${y.toFixed(1)}) rotate(${turn.toFixed(0)}) scale(${size})" d="M0,0C8,-9 9,-24 0,-38C-9,-24 -8,-9 0,0Z" fill="${brassIn(light)}" stroke="#3a1d02" stroke-width="1.6"/>` +
  `<path transform="translate(${x.toFixed(1)},${y.toFixed(1)}) rotate(${turn.toFixed(0)}) scale(${size})" d="M0,-2L0,-32" stroke="${brassIn(light * 0.55)}" stroke-width="1.6"/>`;

/** One branch from its foot upwards; the other is its mirror. */
const branch = Array.from({ length: 9 }, (_, i) => {
  const angle = ((100 + i * 15.5) * Math.PI) / 180;
  const [x, y] = [160 + Math.cos(angle) * 104, 104 + Math.sin(angle) * 92];
  const along = 100 + i * 15.5 + 180;
  const size = 1.3 - i * 0.055;
  return leaf(x, y, along - 26, size, 0.62 + i * 0.04) + leaf(x, y, along + 34, size * 0.92, 0.42 + i * 0.04);
}).join('');

const emblem =
  gradient('steel', [
    [0, '#3a5269'],
    [1, '#0d131b'],
  ]) +
  glow(160, 104, 112, color.gold, 0.5) +
  `<path d="M160,22L232,62V142L160,184L88,142V62Z" fill="#05080c"/>` +
  `<path d="M160,26L228,64V140L160,180L92,140V64Z" fill="url(#steel)" stroke="${brassIn(0.62)}" stroke-width="4"/>` +
  `<path d="M160,38L217,70V134L160,167L103,134V70Z" fill="none" stroke="#ffffff" stroke-opacity="0.14" stroke-width="2"/>` +
  branch +
  `<g transform="translate(320,0) scale(-1,1)">${branch}</g>` +
  cut([106, 172, 108, 40, 10], { fill: '#3a2412', line: brassIn(0.66), lineWidth: 3 }) +
  letters('VIP', 160, 202, { size: 28, fill: paint('gold'), outline: '#3a1d02' }, 'middle');

const rays = `<radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="350" cy="350" r="350">${stops([
  [0, color.gold, 0.5],
  [0.45, color.gold, 0.22],
  [1, color.gold, 0],
])}</radialGradient>${Array.from({ length: 16 }, (_, i) => {
  const wide = i % 2 ? 26 : 42;
  return `<path transform="rotate(${i * 22.5 + 5} 350 350)" d="M350,350L${350 - wide},0H${350 + wide}Z" fill="url(#ray)"/>`;
}).join('')}`;

pictures(
  'uiRes/shop',
  {
    vip_emblem: drawing(width, height, emblem),
    /** The same for the moment in which a level is reached, and the light behind it. */
    vip_emblem_2: drawing(width * 1.5, height * 1.5, `<g transform="scale(1.5)">${emblem}</g>`),
    vip_rays: drawing(700, 700, rays),
    /** What lies ready for a regular. */
    vip_crate: drawing(
      190,
      176,
      glow(95, 92, 90, color.gold, 0.4) + parcel(ribbons.red) + glyph('laurels', 98, 122, 36, brassIn(0.85)),
    ),
  },
  { atlas: null },
);

bitmapFont('vip_grade', { size: 80, fill: paint('gold'), outline: '#3a1d02' }, '0123456789');

pictures('uiRes/shop', {
  icon_regular: icon('laurels', paint('brass')),
  icon_taste: icon('hot-meal', paint('bone')),
});
