import { gradient } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { word } from './kit/lettering';
import { cut, drawing, rect, sliced } from './kit/shapes';
import { color, paint } from './palette';

/** Ground of the announcements. */
const board = '#0b1118';
const lettering = { size: 44, fill: paint('gold'), outline: '#5a2503' };

/** A colour that comes and goes along the line, by its opacity at even distances. */
const across = (id: string, fill: string, opacities: readonly number[]) =>
  gradient(
    id,
    opacities.map((opacity, i) => [i / (opacities.length - 1), fill, opacity]),
    'x2="1"',
  );

/** What tells the player of something that has happened, and goes by itself. */
export const notices = pictures('uiRes/common2', {
  /** Behind a rise of the fight power. */
  lab_battle_01: drawing(
    640,
    96,
    across('ground', color.ink, [0, 0.92, 0.92, 0]) +
      across('line', color.amber, [0, 1, 0]) +
      rect(0, 0, 640, 96, 'url(#ground)') +
      rect(0, 0, 640, 2, 'url(#line)') +
      rect(0, 94, 640, 2, 'url(#line)'),
  ),
  fclip_battle_01: word('战力', lettering),
  fclip_battle_add: word('+', { ...lettering, size: 52 }),
  /** Behind an attribute that has grown. */
  lab_addition_01: drawing(
    330,
    44,
    across('ground', color.ink, [0.92, 0.7, 0]) +
      rect(0, 0, 330, 44, 'url(#ground)') +
      rect(0, 0, 4, 44, color.gain) +
      glyph('upgrade', 22, 6, 32, color.gain),
  ),
  /** Behind a running announcement, whose text begins at 50. */
  lab_maintcity_01: sliced(
    76,
    58,
    '14,14,14,50',
    cut([0, 0, 76, 58, 10], { fill: board, line: color.edgeBright }) +
      glyph('megaphone', 13, 14, 30, color.amber),
  ),
  /** Hides where the announcement ends; where it begins, it is turned over. */
  lab_growup_moneybg: drawing(48, 40, across('ground', board, [1, 0]) + rect(0, 0, 48, 40, 'url(#ground)')),
});
