import { type Stop, stops } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { drawing } from './kit/shapes';
import { color } from './palette';

/** What a hero stands on in front of the command post's wall: a lit platform under a lamp. */

const [width, height] = [520, 700];
const [x, y] = [width / 2, 632];

const light = (id: string, [cx, cy, r]: readonly number[], list: readonly Stop[]) =>
  `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${cx}" cy="${cy}" r="${r}">${stops(list)}</radialGradient>`;

const ring = (rx: number, ry: number, fill: string, line = 'none', lineWidth = 0, lower = 0) =>
  `<ellipse cx="${x}" cy="${y + lower}" rx="${rx}" ry="${ry}" fill="${fill}" stroke="${line}" stroke-width="${lineWidth}"/>`;

/** Marks around the rim, as on a landing pad. */
const marks = Array.from({ length: 24 }, (_, i) => {
  const at = (angle: number, reach: number) =>
    `${x + Math.cos(angle) * 216 * reach},${y + Math.sin(angle) * 46 * reach}`;
  const [from, to] = [(i / 24) * 2 * Math.PI, ((i + 0.42) / 24) * 2 * Math.PI];
  return `M${at(from, 0.9)}L${at(from, 0.98)}L${at(to, 0.98)}L${at(to, 0.9)}Z`;
}).join('');

pictures(
  'uiRes',
  {
    hero_stand: drawing(
      width,
      height,
      light(
        'halo',
        [x, 330, 330],
        [
          [0, '#8fb4d0', 0.34],
          [0.5, '#5b84a3', 0.15],
          [1, '#5b84a3', 0],
        ],
      ) +
        light(
          'floor',
          [x, y, 216],
          [
            [0, '#ffca85', 0.75],
            [0.45, '#8a6a45', 0.7],
            [1, '#1d2a37', 1],
          ],
        ) +
        glyph('steelwing-emblem', 20, 150, 480, '#1e2c3a') +
        `<rect width="${width}" height="${height}" fill="url(#halo)"/>` +
        ring(232, 52, '#05080c', 'none', 0, 14) +
        ring(228, 50, '#16202c', color.edge, 2, 8) +
        ring(220, 47, '#22313f', color.edgeBright, 3) +
        `<path d="${marks}" fill="${color.amber}" fill-opacity="0.75"/>` +
        ring(186, 38, 'url(#floor)', color.edge, 2),
    ),
  },
  { atlas: null },
);
