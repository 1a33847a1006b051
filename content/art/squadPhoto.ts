import { dusk } from './daylight';
import { fog, gradient, shine, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { glow } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { city, heaven, type Land } from './land';
import { paint } from './palette';

/** The photograph that is taken when a squad is complete; the people are put into it by the page. */

const [width, height] = [702, 600];
/** The print inside its white edge. */
const [x, y, w, h] = [22, 22, 658, 496];
const land: Land = { seed: 45, light: dusk, sun: [420, 930] };

const tape = (cx: number, cy: number, turn: number) =>
  `<g transform="translate(${cx},${cy}) rotate(${turn})">${rect(-52, -15, 104, 30, '#d9b56ab3')}${rect(-52, -15, 104, 4, '#fff3')}</g>`;

const gate =
  `<path d="M${x + 40},${y + 400}V${y + 42}H${x + w - 40}V${y + 400}H${x + w - 84}V${y + 94}H${x + 84}V${y + 400}Z" fill="#2b2a30"/>` +
  rect(x + 40, y + 42, w - 80, 6, '#ffdca6') +
  `<text x="${x + w / 2}" y="${y + 81}" font-size="30" letter-spacing="14" text-anchor="middle" fill="#ffc778">黎明前哨</text>`;

pictures(
  'uiRes/team-task',
  {
    'photo.png': drawing(
      width,
      height,
      [
        `<g transform="translate(0,-560)">${heaven(land)}${city(land, 'far', 960, 100)}${city({ ...land, seed: 46 }, 'middle', 970, 120, (at) => 0.3 + Math.abs(at - 0.5))}</g>`,
        fog(330, 120, dusk.fog, 47, 0.7),
        gate,
        wash(y + 396, 140, [
          [0, '#8a5a3c'],
          [1, '#33261f'],
        ]),
        shine(x + w / 2, y + 420, 360, 50, [
          [0, '#ffd79a', 0.6],
          [1, '#ffd79a', 0],
        ]),
        // the paper around it
        gradient('paper', [
          [0, '#f4ecd8'],
          [1, '#d8c9a8'],
        ]),
        `<path d="M0,0H${width}V${height}H0ZM${x},${y}V${y + h}H${x + w}V${y}Z" fill="url(#paper)"/>`,
        `<path d="M${x},${y}H${x + w}V${y + h}H${x}Z" fill="none" stroke="#6b5a44" stroke-width="2"/>`,
        tape(56, 10, -32),
        tape(width - 56, 10, 32),
      ].join(''),
    ),
    /** It stands before them, and it is lit. */
    lantern: drawing(
      200,
      200,
      glow(100, 110, 98, '#ffb84d', 0.9) + glyph('old-lantern', 48, 50, 104, paint('gold')),
    ),
  },
  { atlas: null },
);
