import { heroFrame } from './kit/controls';
import { pictures } from './kit/Drawing';
import { glyph, icon } from './kit/icons';
import { word } from './kit/lettering';
import { type Cut, cut, drawing, plate } from './kit/shapes';
import { color, paint } from './palette';

/** Sign and name of each class. */
const classes = {
  tanke: ['riot-shield', '铁卫'],
  cike: ['daggers', '刺客'],
  kongzhizhe: ['delivery-drone', '控制者'],
  leiting: ['tesla-coil', '雷霆'],
  nvqiangshou: ['winchester-rifle', '狙击手'],
} as const;

const all = Object.entries(classes);

pictures(
  'uiRes/common1',
  Object.fromEntries(all.map(([name, [sign]]) => [`cj_icon_${name}`, icon(sign, color.gold, 48)])),
);

/** Where the player chooses whom to take along. */
pictures(
  'uiRes/createRole',
  {
    ...Object.fromEntries(
      all.flatMap(([name, [sign, title]]) => [
        [`type_${name}`, icon(sign, paint('brass'), 64)],
        [`title_${name}`, word(title, { size: 60, fill: paint('gold'), outline: '#5a2503' })],
      ]),
    ),
    lab_create_head: heroFrame(),
    lab_create_head_02: plate(8, { fill: '#33240f', line: color.amber }),
    dice: icon('perspective-dice-six-faces-random', paint('iron'), 48),
  },
  { atlas: 'res/atlas/uiRes/newHero.atlas' },
);

const [width, height] = [118, 270];
const slot: Cut = [0, 0, width, height, 14];

/** A place of the squad without a hero: the next one is lit and waits, the others are locked. */
pictures('uiRes/login', {
  unlock_ground_0: drawing(width, height, cut(slot, { fill: '#1b2a39', line: color.edge, lineWidth: 3 })),
  unlock_ground_1: drawing(width, height, cut(slot, { fill: '#22303d', line: color.edge, lineWidth: 3 })),
  img_unlock_outline_01: drawing(
    width,
    height,
    cut(slot, { fill: paint('amberDark'), line: color.amber, lineWidth: 3 }) +
      glyph('person', 4, 74, 110, paint('gold')),
  ),
  img_unlock_outline_02: drawing(
    width,
    height,
    cut(slot, { fill: '#101820', line: '#26374a', lineWidth: 3 }) + glyph('padlock', 37, 108, 44, color.edge),
  ),
});
