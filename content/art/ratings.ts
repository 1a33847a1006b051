import { shine } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { letters } from './kit/lettering';
import { drawing } from './kit/shapes';
import { color, paint } from './palette';

/** How well a squad holds the wall, from F to SSS: letters cut out of steel that get warmer, and shine at last. */

const [width, height] = [300, 176];
const [cx, cy] = [width / 2, 92];

/** Light behind a letter, in beams from `reach` on. */
const beams = (count: number, reach: number, tint: string) =>
  Array.from({ length: count }, (_, i) => {
    const turn = (i / count) * 2 * Math.PI;
    const at = (angle: number, far: number) =>
      `${(cx + Math.cos(angle) * far * 1.5).toFixed(1)},${(cy + Math.sin(angle) * far * 0.9).toFixed(1)}`;
    return `<path d="M${at(turn, 20)}L${at(turn - 0.05, reach)}L${at(turn + 0.05, reach)}Z" fill="${tint}" fill-opacity="0.5"/>`;
  }).join('');

interface Grade {
  readonly fill: string;
  readonly edge: string;
  /** How far it shines, 0 to 1. */
  readonly light?: number;
}

function rating(word: string, { fill, edge, light = 0 }: Grade) {
  const size = 150;
  const shift = word.length * 4;
  const letter = (x: number, y: number, look: Parameters<typeof letters>[3]) =>
    `<g letter-spacing="-10">${letters(word, cx + x - shift, 146 + y, look, 'middle')}</g>`;
  return drawing(
    width,
    height,
    (light > 0
      ? shine(cx, cy, 146, 84, [
          [0, '#ffd890', 0.8 * light],
          [0.5, '#ff9a3c', 0.35 * light],
          [1, '#ff9a3c', 0],
        ]) + beams(18, 60 + light * 32, '#ffe3b0')
      : '') +
      letter(5, 7, { size, fill: color.ink, outline: color.ink, outlineWidth: 7 }) +
      letter(0, 0, { size, fill, outline: edge, outlineWidth: 6 }),
  );
}

const steel: Grade = { fill: paint('steelLight'), edge: '#22313f' };
const brass: Grade = { fill: paint('brass'), edge: '#4a2a0c' };
const gold: Grade = { fill: paint('gold'), edge: '#5a2503' };

pictures('uiRes/expDungeon', {
  img_flatfont_score_F: rating('F', { fill: paint('gray'), edge: '#1c232a' }),
  img_flatfont_score_E: rating('E', steel),
  img_flatfont_score_D: rating('D', steel),
  img_flatfont_score_C: rating('C', brass),
  img_flatfont_score_B: rating('B', brass),
  img_flatfont_score_A: rating('A', { ...gold, light: 0.4 }),
  img_flatfont_score_S: rating('S', { ...gold, light: 0.7 }),
  img_flatfont_score_doubleS: rating('SS', { ...gold, light: 0.85 }),
  img_flatfont_score_3S: rating('SSS', { ...gold, light: 1 }),
});
