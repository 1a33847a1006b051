import { gradient, shine, wash, washAcross } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { letters } from './kit/lettering';
import { lot } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { limb, part, polygon, rimLight } from './kit/silhouette';
import { color } from './palette';

/** Where a boss sees one squad at a time: a waiting room whose door has just opened. */

const [width, height] = [696, 548];
const floor = 342;
const door = { x: 418, y: 40, width: 190, height: floor - 40 } as const;
const middle = door.x + door.width / 2;

/** Somebody who has been sitting there for thirty years, turned to the door; 100 high, his feet on y = 0. */
function sitting(x: number, size: number, seed: number): string {
  const r = (n: number) => lot(seed * 7 + n);
  const bow = 4 + r(1) * 12;
  const body =
    limb([2 + bow, -92 + bow * 0.5, 8], [4 + bow, -88 + bow * 0.5, 7]) +
    limb([bow * 0.7, -78, 5], [0, -70, 8], [-4, -38, 10]) +
    limb([-4, -36, 8], [26, -36, 6.4], [28, -6, 4.6], [38, -3, 3.6]) +
    limb([-2, -36, 7], [22, -34, 6], [20, -5, 4.6], [30, -2, 3.6]) +
    limb([2, -68, 4.6], [8, -50, 3.8], [24, -46, 3.2]);
  const luggage = r(2) < 0.6 ? polygon('12,-62 34,-62 34,-44 12,-44') : '';
  return `<path transform="translate(${x},${floor + 8}) scale(${size})" d="${body}${luggage}"/>`;
}

const seats = Array.from({ length: 6 }, (_, i) => {
  const x = 24 + i * 62;
  return (
    polygon(
      `${x - 22},${floor - 40} ${x + 28},${floor - 40} ${x + 28},${floor - 33} ${x - 22},${floor - 33}`,
    ) +
    polygon(
      `${x - 24},${floor - 92} ${x - 18},${floor - 92} ${x - 14},${floor - 34} ${x - 22},${floor - 34}`,
    ) +
    limb([x - 14, floor - 34, 2], [x - 14, floor + 6, 2]) +
    limb([x + 22, floor - 34, 2], [x + 22, floor + 6, 2])
  );
}).join('');

const panels = Array.from({ length: 12 }, (_, i) => rect(i * 60 + 8, 214, 2, floor - 214, '#0b0f14')).join(
  '',
);

const light = (x: number, y: number, reach: number, opacity: number) =>
  shine(x, y, reach, reach * 0.9, [
    [0, '#ffdf9c', opacity],
    [0.4, '#ffb65c', opacity * 0.42],
    [1, '#ffb65c', 0],
  ]);

/** The light of the open door, as it lies on the floor. */
const pool =
  gradient('pool', [
    [0, '#ffd890', 0.85],
    [0.5, '#e8953e', 0.34],
    [1, '#e8953e', 0],
  ]) +
  `<path d="M${door.x + 6},${floor}H${door.x + door.width - 6}L${door.x + door.width + 74},${height}H${door.x - 210}Z" fill="url(#pool)"/>`;

/** Calls the next number. */
const sign =
  rect(254, 70, 98, 34, '#05080c', 3) +
  rect(257, 73, 92, 28, '#2a1206', 2) +
  letters('下一位', 303, 95, { size: 23, fill: '#ffb04a', outline: '#5a2503', outlineWidth: 1 }, 'middle');

pictures(
  'uiRes/bossCopy',
  {
    'waiting_room.jpg': drawing(
      width,
      height,
      [
        wash(0, floor, [
          [0, '#1c2a2e'],
          [0.62, '#2c3f3f'],
          [0.63, '#1d2a2c'],
          [1, '#16201f'],
        ]),
        panels,
        rect(0, 210, width, 5, '#4a5a50'),
        wash(floor, height - floor, [
          [0, '#2b2a26'],
          [0.4, '#171a1d'],
          [1, color.ink],
        ]),
        light(middle, 200, 420, 0.62),
        pool,
        rect(door.x - 14, door.y - 2, door.width + 28, door.height + 2, '#2b2119'),
        rect(door.x, door.y + 8, door.width, door.height - 8, '#ffd48a'),
        `<clipPath id="door"><rect x="${door.x}" y="${door.y + 8}" width="${door.width}" height="${door.height - 8}"/></clipPath><g clip-path="url(#door)">`,
        shine(middle, floor - 120, 130, 200, [
          [0, '#fffbe8'],
          [0.6, '#ffd890', 0.8],
          [1, '#f0a04a', 0.9],
        ]),
        '</g>',
        rimLight('rim', 1, '#ffd890', '#7f9fb8', 0.95, 0.7),
        part(
          '#241b14',
          polygon(
            `${door.x + door.width},${door.y + 8} ${door.x + door.width + 58},${door.y - 16} ${door.x + door.width + 58},${floor + 34} ${door.x + door.width},${floor}`,
          ),
        ),
        sign,
        part('#10161a', seats),
        `<g fill="#12181b" filter="url(#rim)">${[0, 1, 2, 4].map((i) => sitting(18 + i * 62, 1.12, i + 2)).join('')}</g>`,
        washAcross(width, height, [
          [0, color.ink, 0.8],
          [0.36, color.ink, 0.46],
          [0.6, color.ink, 0],
        ]),
        wash(0, height, [
          [0, color.ink, 0.3],
          [0.2, color.ink, 0],
          [0.62, color.ink, 0],
          [0.74, color.ink, 0.66],
          [1, color.ink, 0.9],
        ]),
        `<path d="M1,1H${width - 1}V${height - 1}H1Z" fill="none" stroke="${color.edge}" stroke-width="2"/>`,
      ].join(''),
    ),
  },
  { atlas: null },
);
