import { dusk } from './daylight';
import { fog, mist, shine, wash, washAcross } from './kit/atmosphere';
import { crowd } from './kit/crowd';
import { pictures } from './kit/Drawing';
import { each, freeIcon } from './kit/icons';
import { drawing, rect } from './kit/shapes';
import { limb, part, polygon, rimLight } from './kit/silhouette';
import { city, giant, heaven, type Land } from './land';
import { ring } from './landmarks';
import { color } from './palette';

/** Where the shared bosses stand: an apron on which a queue has been waiting for thirty years. */

const [width, height] = [696, 548];
/** The part of the land that shows, and where its ground begins. */
const [left, top, ground] = [27, 640, 950];
const apron: Land = { seed: 23, light: dusk, sun: [372, 880] };

/** The last plane, with its door open. */
const plane =
  polygon('118,934 108,922 128,908 420,904 452,914 466,926 452,936 200,940') +
  polygon('112,920 82,846 106,846 152,906') +
  polygon('122,914 80,900 92,896 150,906') +
  polygon('250,930 196,962 222,962 330,930') +
  polygon('262,944 300,944 296,956 266,956') +
  limb([180, 938, 3], [180, 958, 3]) +
  limb([410, 934, 3], [410, 958, 3]);
const stairs = polygon('430,918 444,918 506,958 486,958');
const windows = Array.from({ length: 15 }, (_, i) => rect(168 + i * 15, 914, 7, 5, '#ffd890')).join('');

/** Posts with a rope between them, which lead the queue. */
const barrier = (y: number, from: number, size: number) =>
  Array.from({ length: 8 }, (_, i) => {
    const x = from + i * 92 * size;
    const post =
      limb([x, y, 2.4 * size], [x, y - 44 * size, 2.4 * size]) +
      limb([x - 7 * size, y, 2 * size], [x + 7 * size, y, 2 * size]);
    const rope = `<path d="M${x},${y - 40 * size}q${46 * size},${20 * size} ${92 * size},0" fill="none" stroke="#a3322a" stroke-width="${3.4 * size}"/>`;
    return rope + part('#1a1d24', post);
  }).join('');

const queue = (seed: number, count: number, [from, to]: readonly [number, number], y: number, size: number) =>
  `<g fill="#1b1c24" filter="url(#rim)">${crowd(seed, count, 'waiting', (share, random) => [
    from + (to - from) * share + random * 8,
    y + random * 5,
    size * (0.92 + random * 0.16),
  ]).join('')}</g>`;

pictures(
  'uiRes/bossCopy',
  {
    'apron.jpg': drawing(
      width,
      height,
      `<g transform="translate(${-left},${-top})">${[
        heaven(apron),
        city(apron, 'far', ground, 120),
        giant(apron, ring, [590, ground, 0.62]),
        fog(860, 130, dusk.fog, 4, 0.9),
        rimLight('rim', 1, dusk.rim, '#7f9fb8', 0.9, 0.6),
        part('#2b2a31', plane),
        windows,
        part('#22232b', stairs),
        wash(ground, 700, [
          [0, '#7a5236'],
          [0.06, '#46332a'],
          [0.3, '#1d1c20'],
          [1, '#0d1118'],
        ]),
        shine(420, ground + 14, 330, 60, [
          [0, '#ffcf85', 0.6],
          [1, '#ffcf85', 0],
        ]),
        queue(3, 15, [300, 500], 968, 46),
        barrier(990, 40, 0.9),
        queue(31, 13, [-10, 420], 1006, 84),
        fog(930, 120, dusk.fog, 8, 0.35),
        mist(
          wash(ground, 260, [
            [0, '#fff'],
            [1, '#fff', 0],
          ]),
          { seed: 12, color: '#0d1118', grain: [0.008, 0.06], edge: [0.44, 0.66], opacity: 0.5 },
        ),
      ].join('')}</g>` +
        washAcross(width, height, [
          [0, color.ink, 0.82],
          [0.4, color.ink, 0.5],
          [0.66, color.ink, 0],
        ]) +
        wash(0, height, [
          [0, color.ink, 0.35],
          [0.25, color.ink, 0],
          [0.58, color.ink, 0],
          [0.7, color.ink, 0.72],
          [1, color.ink, 0.9],
        ]) +
        `<path d="M1,1H${width - 1}V${height - 1}H1Z" fill="none" stroke="${color.edge}" stroke-width="2"/>`,
    ),
  },
  { atlas: null },
);

/** Signs over a fight for a boss: whose he is, and who can be fought for him. */
pictures('uiRes/worldBoss', {
  icon_owner: freeIcon('queen-crown'),
  icon_snatch: freeIcon('crossed-swords', 'bone', 48),
});
pictures('uiRes/common2', { icon_attribute_attack: freeIcon('sword-clash', 'brass', 48) });
pictures('uiRes/guild', { icon_chat: freeIcon('conversation', 'bone') });
pictures(
  'uiRes/headicon',
  each(
    {
      icon_hearten: 'trumpet-flag',
      icon_shield_02: 'cross-shield',
      icon_chat: 'conversation',
      icon_yaoshui: 'death-skull',
    },
    (name: string) => freeIcon(name, 'bone'),
  ),
);
