import { towerFloors } from '#src/Const/towerFloors';
import { afterglow } from './daylight';
import { fog, shine, wash, washAcross } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { icon } from './kit/icons';
import { letters } from './kit/lettering';
import { lot } from './kit/light';
import { type Cut, cut, drawing, rect, states } from './kit/shapes';
import { limb, part, polygon, rimLight } from './kit/silhouette';
import { city, heaven, type Land } from './land';
import { color, paint } from './palette';

/** A hotel whose lift only goes up. */

const [width, height] = [696, 600];
const [left, top, ground] = [27, 440, 1006];
const street: Land = { seed: 57, light: afterglow, sun: [60, 930] };

/** The house within the picture, and its floors. */
const hotel = { x: 44, foot: 566, width: 300, floor: 492 / towerFloors } as const;
const { x: wall, foot, floor } = hotel;
const rooms = 8;
const shaft = 44;
const room = (hotel.width - shaft - 16) / rooms;

type Window = (x: number, y: number, seed: number) => string;

/** The house with its windows; the lift's shaft runs along its right side. */
const house = (body: string, window: Window, shaftFill: string, slab: string) => {
  const lines = Array.from({ length: towerFloors }, (_, i) => {
    const y = foot - (i + 1) * floor;
    const windows = Array.from({ length: rooms }, (_, n) =>
      window(wall + 10 + n * room, y + 5, i * 17 + n * 3.1),
    );
    return windows.join('') + rect(wall, y, hotel.width, 2, slab);
  });
  const roof = foot - towerFloors * floor;
  return (
    rect(wall, roof, hotel.width, towerFloors * floor, body) +
    rect(wall + hotel.width - shaft + 2, roof, shaft - 10, towerFloors * floor, shaftFill) +
    lines.join('')
  );
};

/** Somebody stands at this window. */
const guest = (x: number, y: number, tint: string) =>
  `<path d="M${x + 8},${y + 12}v-4l2,-1.6a3,3 0 1 1 4.4,0l2,1.6v4Z" fill="${tint}"/>`;

const asleep: Window = (x, y, seed) => {
  const isLit = lot(seed) < 0.13;
  return (
    rect(x, y, room - 5, 12, isLit ? '#7ea23c' : '#0f1520') +
    (isLit && lot(seed + 1) < 0.7 ? guest(x, y, '#10160c') : '')
  );
};
const awake: Window = (x, y, seed) =>
  rect(x, y, room - 5, 12, lot(seed) < 0.2 ? '#7a4f2a' : lot(seed + 5) < 0.5 ? '#ffcf85' : '#f3ab54') +
  (lot(seed + 2) < 0.16 ? guest(x, y, '#4a2a12') : '');

const roof = foot - towerFloors * floor;
const sign = letters(
  '变种危楼',
  wall + 150,
  roof - 10,
  { size: 38, fill: '#ffe3b0', outline: '#a8421c', outlineWidth: 3 },
  'middle',
);

const around = (svg: string) => `<g transform="translate(${-left},${-top})">${svg}</g>`;

const doors = (open: number, light: string, line: string) => {
  const frame: Cut = [2, 2, 68, 68, 10];
  const leaf = (27 * (1 - open)).toFixed(1);
  return (
    cut(frame, { fill: '#0d131b', line }) +
    rect(9, 12, 54, 52, light) +
    `<path d="M9,12h${leaf}v52h-${leaf}ZM63,12h-${leaf}v52h${leaf}Z" fill="${paint('steel')}" stroke="#0d131b" stroke-width="2"/>` +
    `<path d="M36,4l5,5H31Z" fill="${line}"/>`
  );
};

pictures(
  'uiRes/dungeons',
  {
    'hotel.jpg': drawing(
      width,
      height,
      around(
        [
          heaven(street),
          rect(0, 0, 750, 1100, '#0d131b66'),
          city(street, 'far', ground, 200),
          fog(900, 150, afterglow.fog, 5, 0.5),
          rimLight('rim', -1, afterglow.rim, '#7f9fb8', 0.8, 0.6),
          city({ ...street, seed: 60 }, 'middle', ground, 130, (x) => (x > 0.5 ? 0.8 : 0.3)),
          wash(ground, 400, [
            [0, '#5d3a34'],
            [0.1, '#2a1f26'],
            [0.4, '#0d1118'],
          ]),
        ].join(''),
      ) +
        shine(wall + 150, roof - 20, 240, 90, [
          [0, '#ff9a4c', 0.5],
          [1, '#ff9a4c', 0],
        ]) +
        part(
          '#1b2029',
          polygon(
            `${wall - 12},${foot + 4} ${wall - 12},${roof - 4} ${wall + 312},${roof - 4} ${wall + 312},${foot + 4}`,
          ),
        ) +
        part(
          '#1b2029',
          limb([wall + 36, roof, 2], [wall + 36, roof - 30, 2]),
          limb([wall + 264, roof, 2], [wall + 264, roof - 30, 2]),
        ) +
        house('#3d3029', awake, '#59402a', '#1f1a1a') +
        sign +
        washAcross(width, height, [
          [0.46, color.ink, 0],
          [0.6, color.ink, 0.66],
          [1, color.ink, 0.84],
        ]) +
        `<path d="M1,1H${width - 1}V${height - 1}H1Z" fill="none" stroke="${color.edge}" stroke-width="2"/>`,
    ),
    /** The same house where nobody has been yet; shows from the roof down to the best floor. */
    hotel_dark: drawing(
      hotel.width,
      Math.ceil(towerFloors * floor),
      `<g transform="translate(${-wall},${-roof})">${house('#232a35', asleep, '#0a0f16', '#11161e')}</g>`,
    ),
    lift: drawing(
      40,
      30,
      rect(1, 1, 38, 28, color.ink, 3) +
        rect(3, 3, 34, 24, paint('amber'), 2) +
        rect(19, 3, 2, 24, '#4a2503'),
    ),
    /** Doors of the lift before a tier: shut, under a finger, open. */
    tier_door: states(72, 72, '', [
      doors(0, '#0d131b', color.edge),
      doors(0.15, '#7a4f2a', color.edgeBright),
      doors(0.72, '#ffcf85', color.edgeBright),
    ]),
  },
  { atlas: null },
);

/** Stands before the layers of the wall. */
pictures('uiRes/dungeons', { tab_horde: icon('shambling-zombie', paint('iron')) });
