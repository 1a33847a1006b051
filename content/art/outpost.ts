import { dusk } from './daylight';
import { fog, height, mist, shine, wash, width } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { longShadow, rubble } from './kit/ground';
import { lot } from './kit/light';
import { drawing } from './kit/shapes';
import { limb, part, polygon, rimLight } from './kit/silhouette';
import { city, giant, heaven, type Land } from './land';
import { ring } from './landmarks';

const place: Land = { seed: 17, light: dusk, sun: [250, 760] };

const steel = '#232c36';
const dark = '#181e26';
const rust = '#3a2a24';

/** A watchtower on four legs with a lit cabin; it stands on `y`. */
function tower(x: number, y: number, size: number): string {
  const legs = part(dark, polygon('0,0 14,0 30,-330 18,-330'), polygon('146,0 160,0 142,-330 130,-330'));
  const braces = [-40, -130, -220].map((top) =>
    part(dark, limb([12, top, 3], [146, top - 78, 3]), limb([146, top, 3], [14, top - 78, 3])),
  );
  const cabin =
    part(steel, polygon('-18,-326 178,-326 178,-342 -18,-342')) +
    part(steel, polygon('-8,-340 168,-340 168,-440 -8,-440')) +
    part(rust, polygon('-26,-438 186,-438 150,-480 10,-480')) +
    part(dark, limb([140, -480, 2], [144, -580, 1.4]), limb([20, -480, 2], [20, -540, 1.4])) +
    `<path d="${polygon('8,-420 74,-420 74,-372 8,-372')}${polygon('88,-420 152,-420 152,-372 88,-372')}" fill="#ffcf85"/>` +
    part(dark, polygon('38,-420 43,-420 43,-372 38,-372'), polygon('118,-420 123,-420 123,-372 118,-372'));
  const lamp = shine(80, -396, 190, 130, [
    [0, '#ffd890', 0.6],
    [1, '#ffd890', 0],
  ]);
  return `<g transform="translate(${x},${y}) scale(${size})">${legs}${braces.join('')}${cabin}${lamp}</g>`;
}

/** What is on a plate of the wall: ribs, a patch, or a slit to look through. */
const surfaces = [
  (x: number, y: number) =>
    Array.from(
      { length: 6 },
      (_, i) =>
        `<rect x="${x + 10 + i * 10}" y="${y - 88}" width="3" height="84" fill="#0d1118" fill-opacity="0.55"/>`,
    ).join(''),
  (x: number, y: number) =>
    part(rust, polygon(`${x + 16},${y - 74} ${x + 60},${y - 78} ${x + 64},${y - 36} ${x + 14},${y - 30}`)) +
    part(dark, polygon(`${x + 6},${y - 18} ${x + 72},${y - 18} ${x + 72},${y - 10} ${x + 6},${y - 10}`)),
  (x: number, y: number) =>
    part(dark, polygon(`${x + 12},${y - 84} ${x + 66},${y - 84} ${x + 66},${y - 66} ${x + 12},${y - 66}`)) +
    `<rect x="${x + 17}" y="${y - 79}" width="44" height="7" fill="#ffcf85" fill-opacity="0.9"/>` +
    part(dark, polygon(`${x + 6},${y - 40} ${x + 72},${y - 40} ${x + 72},${y - 32} ${x + 6},${y - 32}`)),
] as const;

/** Plates that were once cars and ships, each of another height, under barbed wire; the gate is in the middle. */
function wall(y: number): string {
  const plates = Array.from({ length: 11 }, (_, i) => {
    const x = i * 74 - 30;
    const top = y - 100 - lot(i + 7) * 50;
    const tint = [steel, rust, dark][Math.floor(lot(i + 30) * 3)] ?? steel;
    const body = polygon(`${x},${y} ${x},${top + 14} ${x + 14},${top} ${x + 78},${top} ${x + 78},${y}`);
    return part(tint, body) + (surfaces[Math.floor(lot(i + 51) * 3)]?.(x, y) ?? '');
  });
  const wire = Array.from({ length: 26 }, (_, i) => {
    const place = `cx="${i * 30 - 8}" cy="${y - 150}"`;
    return `<ellipse ${place} rx="17" ry="13" fill="none" stroke="#14181e" stroke-width="1.8"/>`;
  });
  const stripes = Array.from({ length: 7 }, (_, i) =>
    polygon(
      `${302 + i * 22},${y - 8} ${312 + i * 22},${y - 8} ${320 + i * 22},${y - 24} ${310 + i * 22},${y - 24}`,
    ),
  );
  const gate =
    part(dark, polygon(`284,${y} 284,${y - 176} 300,${y - 188} 460,${y - 188} 476,${y - 176} 476,${y}`)) +
    part(
      steel,
      polygon(`298,${y} 298,${y - 164} 376,${y - 164} 376,${y}`),
      polygon(`384,${y} 384,${y - 164} 462,${y - 164} 462,${y}`),
    ) +
    part(steel, limb([306, y - 36, 4], [368, y - 152, 4]), limb([454, y - 36, 4], [392, y - 152, 4])) +
    `<path d="${stripes.join('')}" fill="#d98a2c" fill-opacity="0.85"/>` +
    shine(380, y - 196, 70, 40, [
      [0, '#ffd890', 0.9],
      [1, '#ffd890', 0],
    ]) +
    part(dark, polygon(`366,${y - 204} 394,${y - 204} 390,${y - 192} 370,${y - 192}`));
  return wire.join('') + plates.join('') + gate;
}

/** The yard of the outpost at dusk, behind its wall the land that it guards. */
export const yard = [
  heaven(place),
  city(place, 'far', 960, 260),
  giant(place, ring, [420, 960, 0.8]),
  fog(800, 220, dusk.fog, 4, 0.9),
  rimLight('rim', -1, dusk.rim, '#7f9fb8', 0.9),
  tower(28, 1000, 0.9),
  tower(580, 984, 0.78),
  wall(1030),
  wash(1024, height - 1024, [
    [0, '#5d4231'],
    [0.1, '#3d2d25'],
    [0.4, '#1b1b1f'],
    [1, '#0d1118'],
  ]),
  // The tower's lamp on the ground where somebody stands.
  shine(375, 1190, 400, 150, [
    [0, '#c98a52', 0.5],
    [0.5, '#a36a40', 0.28],
    [1, '#a36a40', 0],
  ]),
  mist(
    wash(1030, 420, [
      [0, '#fff'],
      [1, '#fff', 0],
    ]),
    {
      seed: 12,
      color: '#0d1118',
      grain: [0.008, 0.06],
      edge: [0.44, 0.66],
      opacity: 0.5,
    },
  ),
  ...[60, 210, 380, 560, 700].map((x) => longShadow(x, 1030, 110, 250)),
  fog(980, 130, dusk.fog, 6, 0.5),
  rubble(3, [-20, 190], () => 1064, 24, '#1a1a1e', dusk.middle[1]),
  rubble(5, [590, 770], () => 1070, 28, '#1a1a1e', dusk.middle[1]),
];

pictures(
  'uiRes',
  {
    'outpost.jpg': drawing(width, height, yard.join('')),
  },
  { atlas: null },
);
