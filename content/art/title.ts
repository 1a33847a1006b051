import { gradient } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { drawing } from './kit/shapes';
import file from './title.svg?raw';

const width = 700;
const height = 214;
/** The letters, which the page shows too before the client has loaded. */
const letters = file.slice(file.indexOf('>') + 1, file.lastIndexOf('<'));

/** The name of the game, metal in the evening sun, over what it is about; 700 wide, 214 high. */
export function title(): string {
  const rule = (from: number, to: number) =>
    `${gradient(
      `rule${from}`,
      [
        [0, '#ffc86b', 0],
        [1, '#ffc86b'],
      ],
      `x1="${from < to ? 0 : 1}" x2="${from < to ? 1 : 0}"`,
    )}<rect x="${Math.min(from, to)}" y="183" width="${Math.abs(to - from)}" height="2.5" fill="url(#rule${from})"/>`;
  return (
    `<g transform="translate(34.5,34)">${letters}</g>` +
    rule(70, 196) +
    rule(630, 504) +
    '<text x="354" y="193" font-size="27" letter-spacing="8" text-anchor="middle" fill="#ffe6bd" stroke="#120b08" stroke-width="6" stroke-linejoin="round" paint-order="stroke">废土的第一道防线</text>'
  );
}

pictures('uiRes', { login_name: drawing(width, height, title()) }, { atlas: null });
