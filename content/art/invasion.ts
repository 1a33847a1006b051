import { afterglow } from './daylight';
import { fog, gradient, shine, wash } from './kit/atmosphere';
import { crowd } from './kit/crowd';
import { pictures } from './kit/Drawing';
import { lot } from './kit/light';
import { drawing } from './kit/shapes';
import { limb, part, polygon, rimLight } from './kit/silhouette';
import { city, heaven, type Land } from './land';
import { color } from './palette';

/** The night on which everything comes to the wall, seen from its top. */

const [width, height] = [696, 596];
const horizon = 172;
/** Where the wall begins. */
const edge = 420;
const [left, top] = [27, 950 - horizon];
const land: Land = { seed: 71, light: afterglow, sun: [375, 946] };

/** From the wall's two lamps into the dark. */
const beam = (id: string, from: number, to: number, breadth: number) =>
  `${gradient(
    id,
    [
      [0, '#fff3cf', 0.62],
      [0.5, '#ffe2a0', 0.3],
      [1, '#ffe2a0', 0.05],
    ],
    `gradientUnits="userSpaceOnUse" x1="${from}" y1="${edge + 4}" x2="${to}" y2="${horizon}"`,
  )}<path d="M${from - 10},${edge + 4}L${to - breadth},${horizon + 20}H${to + breadth}L${from + 10},${edge + 4}Z" fill="url(#${id})"/>`;

/** Rows that come nearer; their eyes shine. */
const horde = [0, 1, 2, 3, 4].map((row) => {
  const size = 26 * 1.46 ** row;
  const y = horizon + 28 * 1.76 ** row;
  const count = Math.round(40 / 1.32 ** row);
  const place = (share: number, random: number) =>
    [
      share * (width + 80) - 40 + (random - 0.5) * 24,
      y + (random - 0.5) * size * 0.24,
      size * (0.88 + random * 0.26),
    ] as const;
  const eyes = Array.from({ length: count }, (_, i) => {
    const [x, foot, high] = place(i / (count - 1), lot(row * 90 + i * 3.7));
    if (lot(i * 7 + row) < 0.3) return '';
    const eye = (side: number) =>
      `<circle cx="${(x + side * high * 0.032).toFixed(1)}" cy="${(foot - high * 0.92).toFixed(1)}" r="${(high * 0.015 + 0.4).toFixed(1)}" fill="#d9ff7a"/>`;
    return (
      shine(x, foot - high * 0.92, high * 0.1, high * 0.07, [
        [0, '#a8e03a', 0.5],
        [1, '#a8e03a', 0],
      ]) +
      eye(-1) +
      eye(1)
    );
  }).join('');
  const tint = ['#4a3038', '#33242e', '#221b26', '#16151e', '#0d1017'][row] ?? color.ink;
  return `<g fill="${tint}" filter="url(#rim)">${crowd(row * 90, count, 'coming', place).join('')}</g>${eyes}`;
});

/** The edge of the wall, with its wire and the lamps. */
const wall =
  Array.from({ length: 30 }, (_, i) => {
    const place = `cx="${i * 26 - 12}" cy="${edge - 12}"`;
    return `<ellipse ${place} rx="17" ry="14" fill="none" stroke="#05080c" stroke-width="2.4"/>`;
  }).join('') +
  part(
    '#1b2430',
    polygon(
      `0,${height} 0,${edge} 150,${edge - 6} 330,${edge} 520,${edge - 7} ${width},${edge} ${width},${height}`,
    ),
  ) +
  [96, 590]
    .map((x) => {
      const y = edge - 14;
      return (
        part(
          '#10161f',
          limb([x, y + 20, 4], [x, y - 6, 4]),
          polygon(`${x - 17},${y + 2} ${x + 17},${y + 2} ${x + 13},${y - 22} ${x - 13},${y - 22}`),
        ) +
        shine(x, y - 20, 46, 30, [
          [0, '#fff3cf', 0.95],
          [1, '#fff3cf', 0],
        ])
      );
    })
    .join('');

pictures(
  'uiRes/dungeonsExp',
  {
    'wall.jpg': drawing(
      width,
      height,
      [
        `<g transform="translate(${-left},${-top})">${[
          heaven(land),
          city(land, 'far', 950, 130),
          fog(850, 130, afterglow.fog, 5, 0.7),
          wash(950, 600, [
            [0, '#a0584a'],
            [0.12, '#4a2d30'],
            [0.4, '#16151c'],
            [1, '#0d1118'],
          ]),
        ].join('')}</g>`,
        rimLight('rim', 1, afterglow.rim, '#7f9fb8', 0.7, 0.45),
        beam('left', 96, 250, 96),
        ...horde.slice(0, 3),
        beam('right', 590, 420, 110),
        ...horde.slice(3),
        wall,
        wash(0, height, [
          [0, color.ink, 0.5],
          [0.34, color.ink, 0],
          [0.68, color.ink, 0],
          [0.74, color.ink, 0.7],
          [1, color.ink, 0.85],
        ]),
        `<path d="M1,1H${width - 1}V${height - 1}H1Z" fill="none" stroke="${color.edge}" stroke-width="2"/>`,
      ].join(''),
    ),
  },
  { atlas: null },
);
