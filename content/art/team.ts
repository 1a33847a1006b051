import { gradient, type Stop, stops, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { arc } from './kit/light';
import { cut, drawing, foot, sliced } from './kit/shapes';
import { yard } from './outpost';
import { color, paint } from './palette';

/** The party: four places before the gate. */

const [width, height] = [654, 430];
const seats = 4;
const step = width / seats;

/** Light on the ground for each of the four. */
const pools = Array.from({ length: seats }, (_, i) => {
  const x = (i + 0.5) * step;
  return `<ellipse cx="${x}" cy="336" rx="78" ry="20" fill="url(#pool)"/><ellipse cx="${x}" cy="336" rx="66" ry="15" fill="none" stroke="${color.amber}" stroke-opacity="0.55" stroke-width="2"/>`;
}).join('');

const light = (id: string, list: readonly Stop[]) =>
  `<radialGradient id="${id}">${stops(list)}</radialGradient>`;

pictures(
  'uiRes/make-team',
  {
    'gate.jpg': drawing(
      width,
      height,
      `<g transform="translate(-62,-742)">${yard.join('')}</g>${light('pool', [
        [0, '#ffca85', 0.5],
        [0.6, '#c98a52', 0.25],
        [1, '#c98a52', 0],
      ])}${wash(0, height, [
        [0, color.ink, 0.35],
        [0.3, color.ink, 0],
        [0.68, color.ink, 0.1],
        [1, color.ink, 0.92],
      ])}${pools}`,
    ),
  },
  { atlas: null },
);

pictures('uiRes/make-team', {
  /** A free place: who could stand there. */
  free: drawing(
    150,
    236,
    gradient('ghost', [
      [0, '#cfe2f0', 0.62],
      [1, '#8fb4d0', 0.12],
    ]) + glyph('person', -43, 0, 236, 'url(#ghost)'),
  ),
  /** Under a head in the ready check: waiting, and lit once its owner agrees. */
  waits: drawing(148, 148, arc(74, 74, [62, 68], [0, 359.9], color.edge, 0.8)),
  ready: drawing(
    148,
    148,
    `${light('lit', [
      [0.55, color.gain, 0.5],
      [1, color.gain, 0],
    ])}<circle cx="74" cy="74" r="74" fill="url(#lit)"/>${arc(74, 74, [61, 69], [0, 359.9], color.gain)}`,
  ),
  captain: sliced(
    64,
    30,
    '10,10,10,10',
    cut([0, 0, 64, 30, 8], { fill: paint('amberDark'), line: color.amber }) +
      foot([0, 0, 64, 30, 8], 3, { fill: color.amber, opacity: 0.4 }),
  ),
});
