import { stops } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { drawing } from './kit/shapes';
import { plate } from './kit/silhouette';

/** The letters of the game's name, 100 high, with the corners that everything here has: how wide, and their outlines. */
const letters = [
  [90, '0,0 27,0 46,68 63,0 90,0 58,100 33,100'],
  [88, '18,0 88,0 88,82 70,100 0,100 0,18', '24,24 24,76 64,76 64,24'],
  [86, '18,0 84,0 84,48 70,62 88,100 60,100 45,66 24,66 24,100 0,100 0,18', '24,22 24,45 60,45 60,22'],
  [70, '0,0 24,0 24,77 70,77 70,82 52,100 0,100'],
  [92, '33,0 59,0 92,100 65,100 59,80 33,80 27,100 0,100', '46,32 39,59 53,59'],
  [88, '18,0 30,0 64,54 64,0 88,0 88,82 70,100 61,100 24,42 24,100 0,100 0,18'],
  [72, '18,0 72,0 72,23 24,23 24,39 62,39 62,61 24,61 24,77 72,77 72,82 54,100 0,100 0,18'],
] as const;

/** Distance to the next letter; slanting sides move closer together. */
const gaps = [4, 11, 10, 0, 8, 12, 0];

const width = 700;
const height = 214;

function outline(): string {
  let x = 0;
  return letters
    .map(([wide, ...shapes], i) => {
      const path = shapes.map((shape) =>
        plate(shape.replaceAll(/([\d.]+),([\d.]+)/g, (_, px, py) => `${Number(px) + x},${py}`)),
      );
      x += wide + (gaps[i] ?? 0);
      return path.join('');
    })
    .join('');
}

const length = letters.reduce((sum, [wide], i) => sum + wide + (gaps[i] ?? 0), 0);

/** The name of the game, metal in the evening sun, over what it is about; 700 wide, 214 high. */
export function title(): string {
  const path = outline();
  const name = (attributes: string) => `<path d="${path}" fill-rule="evenodd" ${attributes}/>`;
  const metal = stops([
    [0, '#fffaf0'],
    [0.3, '#ffe2ab'],
    [0.56, '#ffb957'],
    [0.57, '#c9690f'],
    [0.8, '#f0942c'],
    [1, '#ffd084'],
  ]);
  const rule = (from: number, to: number) =>
    `<linearGradient id="rule${from}" x1="${from < to ? 0 : 1}" x2="${from < to ? 1 : 0}">${stops([
      [0, '#ffc86b', 0],
      [1, '#ffc86b'],
    ])}</linearGradient><rect x="${Math.min(from, to)}" y="183" width="${Math.abs(to - from)}" height="2.5" fill="url(#rule${from})"/>`;
  return (
    `<linearGradient id="metal" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="100">${metal}</linearGradient>` +
    `<g transform="translate(${(width - length) / 2},34)">` +
    name(
      'fill="#120b08" stroke="#120b08" stroke-width="13" stroke-linejoin="round" transform="translate(0,4)"',
    ) +
    name('fill="#5a2f0e" stroke="#5a2f0e" stroke-width="5"') +
    name('fill="url(#metal)"') +
    name('fill="none" stroke="#fff6e0" stroke-opacity="0.55" stroke-width="1.6"') +
    '</g>' +
    rule(70, 196) +
    rule(630, 504) +
    '<text x="354" y="193" font-size="27" letter-spacing="8" text-anchor="middle" fill="#ffe6bd" stroke="#120b08" stroke-width="6" stroke-linejoin="round" paint-order="stroke">废土的第一道防线</text>'
  );
}

pictures('uiRes', { login_name: drawing(width, height, title()) }, { atlas: null });
