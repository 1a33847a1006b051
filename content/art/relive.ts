import { afterglow } from './daylight';
import { fog, shine, wash } from './kit/atmosphere';
import { lying } from './kit/crowd';
import { pictures } from './kit/Drawing';
import { drawing, rect } from './kit/shapes';
import { limb, part, polygon, rimLight } from './kit/silhouette';
import { city, heaven, type Land } from './land';
import { color } from './palette';

/** Where a squad fell: it lies on the ground until the beacon's signal lifts it up again. */

const [width, height] = [596, 344];
const [left, top, ground] = [77, 730, 950];
const field: Land = { seed: 41, light: afterglow, sun: [560, 930] };
const [beaconX, lamp] = [236, 778];

const beacon = [
  part(
    '#1d1f2b',
    polygon(
      `${beaconX - 30},${ground + 6} ${beaconX - 20},${ground + 6} ${beaconX - 4},${lamp + 12} ${beaconX - 9},${lamp + 12}`,
    ),
    polygon(
      `${beaconX + 30},${ground + 6} ${beaconX + 20},${ground + 6} ${beaconX + 4},${lamp + 12} ${beaconX + 9},${lamp + 12}`,
    ),
    ...[0, 1, 2, 3].map((i) => {
      const [y, half] = [ground - 6 - i * 38, 25 - i * 5];
      return (
        limb([beaconX - half, y, 1.6], [beaconX + half - 4, y - 36, 1.6]) +
        limb([beaconX + half, y, 1.6], [beaconX - half + 4, y - 36, 1.6])
      );
    }),
    polygon(
      `${beaconX - 15},${lamp + 14} ${beaconX + 15},${lamp + 14} ${beaconX + 11},${lamp + 6} ${beaconX - 11},${lamp + 6}`,
    ),
  ),
  `<circle cx="${beaconX}" cy="${lamp - 3}" r="9" fill="#fff3d0"/>`,
];

/** The signal spreads. */
const waves = [46, 84, 128, 178, 236]
  .map(
    (radius, i) =>
      `<circle cx="${beaconX}" cy="${lamp - 3}" r="${radius}" fill="none" stroke="#ffd890" stroke-width="${4 - i * 0.6}" stroke-opacity="${0.62 - i * 0.11}" stroke-dasharray="${radius * 0.9} ${radius * 0.25}"/>`,
  )
  .join('');

const fallen = [
  [140, 992, 1],
  [366, 986, -1],
  [238, 1030, 1.15],
  [468, 1016, -1.08],
]
  .map(([x = 0, y = 0, size = 1]) => {
    return `<path transform="translate(${x},${y}) scale(${size},${Math.abs(size)})" d="${lying}"/>`;
  })
  .join('');

pictures(
  'uiRes/bossCommon',
  {
    'fallen.jpg': drawing(
      width,
      height,
      `<g transform="translate(${-left},${-top})">${[
        heaven(field),
        city(field, 'far', ground, 90),
        rect(0, 600, 750, 400, '#0d131b73'),
        fog(880, 120, afterglow.fog, 5, 0.6),
        shine(beaconX, lamp, 260, 230, [
          [0, '#ffdf9c', 0.85],
          [0.3, '#ffb869', 0.35],
          [1, '#ffb869', 0],
        ]),
        waves,
        rimLight('rim', 1, '#ffd890', afterglow.rim, 0.9, 0.7),
        ...beacon,
        wash(ground, 500, [
          [0, '#6b4038'],
          [0.08, '#33242a'],
          [0.3, '#14141c'],
          [1, '#0d1118'],
        ]),
        shine(beaconX + 60, ground + 50, 330, 60, [
          [0, '#ffcf85', 0.5],
          [1, '#ffcf85', 0],
        ]),
        `<g fill="#11131b" filter="url(#rim)">${fallen}</g>`,
      ].join('')}</g>` +
        wash(0, height, [
          [0, color.ink, 0.2],
          [0.3, color.ink, 0],
          [0.72, color.ink, 0],
          [1, '#16202b', 1],
        ]),
    ),
  },
  { atlas: null },
);
