import type { Daylight } from './daylight';
import { fog, height, shine, wash, width } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { bulb } from './kit/fairground';
import { lot } from './kit/light';
import { drawing } from './kit/shapes';
import { limb, polygon } from './kit/silhouette';
import { city, giant, heaven, type Land } from './land';
import type { Landmark } from './landmarks';

/** The fairground behind the old town, after sunset: its machines still pay. */

const nightfall: Daylight = {
  sky: [
    [0, '#0a1018'],
    [0.3, '#0d1722'],
    [0.42, '#15293a'],
    [0.52, '#2b4a5c'],
    [0.58, '#7d7463'],
    [0.62, '#b98552'],
    [1, '#231c1c'],
  ],
  cloud: '#0f1a26',
  sun: ['#f5c98a', '#c98f56', '#5c6a70'],
  far: ['#33495a', '#7d7463'],
  middle: ['#1b2b39', '#4d5357'],
  near: ['#111b25', '#2a3138'],
  fog: '#6d7f86',
  rim: '#e8b67c',
  ground: ['#4a4a48', '#1c2128', '#0d131b'],
};

const around = (angle: number, reach: number): readonly [number, number] => [
  Math.cos((angle * Math.PI) / 180) * reach,
  -330 + Math.sin((angle * Math.PI) / 180) * reach,
];
const rim = (radius: number, thick: number) =>
  Array.from({ length: 48 }, (_, i) => i)
    .filter((i) => i !== 7 && i !== 8 && i !== 29)
    .map((i) => limb([...around(i * 7.5, radius), thick], [...around(i * 7.5 + 7.5, radius), thick]))
    .join('');
const spokes = Array.from({ length: 12 }, (_, i) =>
  limb([...around(i * 30, 20), 3], [...around(i * 30, 284), 1.6]),
).join('');
/** Most of its cabins are still there. */
const cabins = Array.from({ length: 12 }, (_, i) => i)
  .filter((i) => i !== 2 && i !== 7)
  .map((i) => {
    const [x, y] = around(i * 30 + 15, 296);
    return `M${x - 3},${y}h6v10h14l4,9v20l-6,8h-30l-6,-8v-20l4,-9h14Z`;
  })
  .join('');

const wheel: Landmark = {
  parts: [
    rim(290, 4) + rim(256, 2.4),
    spokes,
    cabins,
    polygon('-10,-336 10,-336 128,0 104,0 0,-300 -104,0 -128,0') +
      polygon('-70,-150 70,-150 74,-138 -74,-138'),
  ],
  lights: [],
};

const land: Land = { seed: 47, light: nightfall, sun: [120, 1010] };

const stars = Array.from({ length: 90 }, (_, i) => {
  const [x, y] = [lot(i + 3) * width, lot(i + 103) ** 1.4 * 620];
  return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${(0.6 + lot(i + 203) ** 3 * 1.6).toFixed(1)}" fill="#cfe4f2" fill-opacity="${(0.25 + lot(i + 303) * 0.5).toFixed(2)}"/>`;
}).join('');

/** Bulbs on a wire between two masts; some have died. */
function garland(
  [x1, y1]: readonly [number, number],
  [x2, y2]: readonly [number, number],
  sag: number,
): string {
  const count = 13;
  const at = (share: number): [number, number] => [
    x1 + (x2 - x1) * share,
    y1 + (y2 - y1) * share + sag * 4 * share * (1 - share),
  ];
  const [mx, my] = at(0.5);
  const wire = `<path d="M${x1},${y1}Q${mx},${my + sag} ${x2},${y2}" fill="none" stroke="#05080c" stroke-width="3"/>`;
  const bulbs = Array.from({ length: count }, (_, i) => {
    const [x, y] = at((i + 0.5) / count);
    return bulb(x, y + 7, 5, lot(i + x1 + y2) > 0.24);
  });
  return wire + bulbs.join('');
}

/** A tent of faded cloth, far enough to be one colour with the evening. */
const tent = (x: number, y: number, wide: number) => {
  const [left, right, roof, eaves] = [x - wide / 2, x + wide / 2, y - wide * 0.86, y - wide * 0.42];
  const stripes = [0, 2, 4].map((i) => {
    const [from, to] = [left + (wide * i) / 6, left + (wide * (i + 1)) / 6];
    return `M${x},${roof}L${from},${eaves}H${to}ZM${from + 4},${eaves}H${to}V${y}H${from + 4}Z`;
  });
  return (
    `<path d="M${x},${roof}L${left},${eaves}l6,4V${y}H${right - 6}V${eaves + 4}l6,-4Z" fill="#1c2a36"/>` +
    `<path d="${stripes.join('')}" fill="#3b3436"/>` +
    `<path d="M${x},${roof}L${left},${eaves}" stroke="${nightfall.rim}" stroke-width="2" stroke-opacity="0.6"/>` +
    `<path d="M${x},${roof}v-26l18,7l-18,7" fill="#7a2b22" stroke="#1c2a36" stroke-width="3"/>`
  );
};

pictures(
  'uiRes/cashew',
  {
    'fairground.jpg': drawing(
      width,
      height,
      [
        heaven(land),
        stars,
        city(land, 'far', 1010, 110),
        fog(900, 150, nightfall.fog, 48, 0.35),
        giant(land, wheel, [612, 1012, 0.7]),
        fog(930, 130, nightfall.fog, 49, 0.45),
        city({ ...land, seed: 52 }, 'middle', 1020, 70, (x) => 0.3 + Math.abs(x - 0.5)),
        tent(84, 1016, 150),
        tent(204, 1014, 92),
        wash(1010, 657, [
          [0, '#4b4642'],
          [0.08, '#2c2d30'],
          [0.35, '#151b23'],
          [0.62, '#0d131b'],
          [1, '#0d131b'],
        ]),
        shine(375, 1130, 420, 120, [
          [0, '#ffb04a', 0.5],
          [0.5, '#c9731a', 0.2],
          [1, '#c9731a', 0],
        ]),
        fog(960, 110, nightfall.fog, 50, 0.5),
        `<path d="M375,436V1012" stroke="#05080c" stroke-width="6"/>`,
        garland([-20, 510], [375, 440], 70),
        garland([375, 440], [780, 530], 80),
      ].join(''),
    ),
  },
  { atlas: null },
);
