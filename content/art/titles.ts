import { titles } from '../tables/kit/titles';
import { type Drawing, pictures } from './kit/Drawing';
import { letters } from './kit/lettering';
import { cut, drawing } from './kit/shapes';
import { color, paint } from './palette';

const [width, height] = [216, 52];

/** Ground, line and letters of each category. */
const looks: Readonly<Record<number, readonly [fill: string, line: string, text: string]>> = {
  1: ['#0f3448', color.energy, '#d6f4ff'],
  2: ['#17391f', '#7fd46a', '#e6ffd6'],
  3: ['#2f2a22', '#c9bb9b', '#fffdf5'],
  4: ['#4a2a08', color.gold, paint('gold')],
};

/** Strokes at both ends, one more for every second title of a category. */
const strokes = (count: number, line: string): string =>
  Array.from({ length: count }, (_, i) => {
    const x = 8 + 7 * i;
    const stroke = `M${x},14L${x + 5},26L${x},38`;
    return `<path d="${stroke}" fill="none" stroke="${line}" stroke-width="3"/>`;
  }).join('');

/** A name as it hangs over the leader's head. */
function plate(name: string, type: number, place: number): Drawing {
  const [fill = '', line = '', text = ''] = looks[type] ?? [];
  const side = strokes(1 + Math.floor(place / 2), line);
  return drawing(
    width,
    height,
    cut([0, 4, width, height - 8, 12], { fill, line, lineWidth: 2 }) +
      side +
      `<g transform="translate(${width},0) scale(-1,1)">${side}</g>` +
      letters(name, width / 2, 35, { size: 25, fill: text, outline: color.ink }, 'middle'),
  );
}

pictures(
  'uiRes/epithet',
  Object.fromEntries(titles.map(({ id, name, type }) => [`title_${id}`, plate(name, type, (id % 100) - 1)])),
);
