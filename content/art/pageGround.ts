import { stops, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { drawing, rect } from './kit/shapes';
import { color } from './palette';

/** The wall of the command post, behind every page. It ends in the colour that a tall screen goes on in. */

const [width, height] = [750, 1334];
/** Seams between the plates of the wall, from top to bottom. */
const seams = [236, 532, 828, 1110];

const seam = (y: number) => rect(0, y, width, 2, '#05080c99') + rect(0, y + 2, width, 1, '#ffffff12');
const joint = (x: number, from: number, to: number) =>
  rect(x, from, 2, to - from, '#05080c80') + rect(x + 2, from, 1, to - from, '#ffffff0d');
const bolt = (x: number, y: number) =>
  `<circle cx="${x}" cy="${y + 1}" r="4" fill="#05080c" fill-opacity="0.6"/><circle cx="${x}" cy="${y}" r="3.4" fill="#3d5265" fill-opacity="0.7"/>`;

function plates(): string {
  let svg = '';
  let above = 92;
  for (const [i, y] of [...seams, 1214].entries()) {
    const x = i % 2 ? 250 : 500;
    svg += joint(x, above, y);
    for (const at of [14, x - 14, x + 16, width - 14]) svg += bolt(at, above + 16) + bolt(at, y - 16);
    svg += seam(y);
    above = y;
  }
  return svg;
}

/** Light of a lamp that hangs above the page's head. */
const lamp = (x: number, radius: number, strength: number) => {
  const id = `lamp${x}`;
  const light = stops([
    [0, '#ffc98a', strength],
    [0.45, '#ffb35c', strength * 0.34],
    [1, '#ffb35c', 0],
  ]);
  const size = `gradientUnits="userSpaceOnUse" cx="${x}" cy="40" r="${radius}"`;
  return `<radialGradient id="${id}" ${size}>${light}</radialGradient>${rect(0, 0, width, height, `url(#${id})`)}`;
};

pictures(
  'uiRes',
  {
    'page_ground.jpg': drawing(
      width,
      height,
      wash(0, height, [
        [0, color.ink],
        [0.08, '#22313f'],
        [0.34, '#1d2a37'],
        [0.8, '#131c26'],
        [1, color.ink],
      ]) +
        plates() +
        lamp(375, 760, 0.26),
    ),
  },
  { atlas: null },
);
