import { gradient, shine, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { glow, lot } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { color } from './palette';

/** The infirmary, where the reagents are given: one syringe for everybody, and a lamp over it. */

const [width, height] = [702, 772];
/** Wall above it, which the longest screens show. */
const above = 290;

const tiles = Array.from({ length: 9 * 20 }, (_, i) => {
  const [column, row] = [i % 9, Math.floor(i / 9)];
  const light = 0.02 + lot(i + 3) * 0.05;
  return `<rect x="${column * 80 - 8}" y="${(row - 7) * 46}" width="76" height="42" fill="#bfe6e0" fill-opacity="${light.toFixed(3)}"/>`;
}).join('');

/** A board with what has been used before. */
const shelf = (y: number, things: readonly string[], tints: readonly string[]) =>
  things.map((name, i) => glyph(name, 474 + i * 54, y - 50, 50, tints[i % tints.length] ?? '')).join('') +
  rect(462, y, 222, 9, '#7d5c3c') +
  rect(462, y + 9, 222, 4, '#05080c99');

const cross =
  '<path d="M64,70h26v-26h30v26h26v30h-26v26h-30v-26h-26z" fill="#b3262b"/><path d="M64,70h26v-26h30v8h-22v26h-34z" fill="#fff" fill-opacity="0.12"/>';

const lamp =
  `<path d="M352,${-above}V46" stroke="#2a3946" stroke-width="10"/><path d="M286,74L306,44H398L418,74Z" fill="#3b5060"/>` +
  rect(286, 74, 132, 6, '#fff3d0') +
  `${gradient('cone', [
    [0, '#e8fff6', 0.4],
    [1, '#e8fff6', 0],
  ])}<path d="M290,80H414L520,640H184Z" fill="url(#cone)"/>`;

pictures(
  'uiRes/reagent',
  {
    'infirmary.jpg': drawing(
      width,
      above + height,
      [
        `<g transform="translate(0,${above})">`,
        wash(-above, above + height, [
          [0, '#12262c'],
          [0.27, '#1c3a40'],
          [0.7, '#1f4a4c'],
          [1, '#122026'],
        ]),
        tiles,
        shine(352, 300, 330, 380, [
          [0, '#a8f0e0', 0.34],
          [1, '#a8f0e0', 0],
        ]),
        cross,
        shelf(
          244,
          ['square-bottle', 'heart-bottle', 'bandage-roll', 'pill'],
          ['#3f7f80', '#2f6668', '#a9a58f'],
        ),
        shelf(372, ['medicines', 'test-tubes', 'round-bottom-flask', 'coffee-mug'], ['#2f6668', '#3f7f80']),
        lamp,
        glow(352, 78, 110, '#e8fff6', 0.6),
        wash(540, height - 540, [
          [0, color.ink, 0],
          [0.5, color.ink, 0.75],
          [1, color.ink, 0.9],
        ]),
        '</g>',
      ].join(''),
    ),
  },
  { atlas: null },
);

/** Inside the glass, from the plunger's rest to the neck. */
const [bore, depth] = [104, 250];

const shaded = (id: string, tint: string) =>
  `${gradient(
    id,
    [
      [0, '#05080c', 0.45],
      [0.2, '#fff', 0.3],
      [0.36, '#fff', 0],
      [0.75, '#05080c', 0.1],
      [1, '#05080c', 0.5],
    ],
    'x2="1" y2="0"',
  )}${rect(0, 0, bore, depth, tint)}${rect(0, 0, bore, depth, `url(#${id})`)}`;

const liquid = (tint: string) =>
  drawing(
    bore,
    depth,
    shaded('wet', tint) +
      Array.from(
        { length: 16 },
        (_, i) =>
          `<circle cx="${(14 + lot(i) * 76).toFixed(1)}" cy="${(16 + lot(i + 40) * 220).toFixed(1)}" r="${(1.5 + lot(i + 80) * 4).toFixed(1)}" fill="#fff" fill-opacity="0.35"/>`,
      ).join(''),
  );

const marks = Array.from({ length: 11 }, (_, i) => rect(16, 40 + i * 25, i % 5 ? 20 : 36, 3, '#f4fffc')).join(
  '',
);

pictures(
  'uiRes/reagent',
  {
    /** What is in the syringe, by the item. */
    liquid_20901: liquid('#4fd636'),
    liquid_20902: liquid('#f08a28'),
    liquid_20903: liquid('#35b4e0'),
    plunger: drawing(
      140,
      330,
      rect(0, 0, 140, 20, '#c9d8e2', 8) +
        rect(0, 14, 140, 8, '#6d8496', 4) +
        rect(56, 20, 28, 280, '#9fb4c3') +
        rect(56, 20, 8, 280, '#e2edf4') +
        rect(76, 20, 8, 280, '#5d7386') +
        rect(18, 290, 104, 40, '#1a222c', 6) +
        rect(18, 300, 104, 4, '#3c4c5c') +
        rect(18, 314, 104, 4, '#3c4c5c'),
    ),
    /** Over the liquid: glass, scale, neck and needle. */
    syringe: drawing(
      180,
      372,
      `<path d="M8,6H172V30H8Z" fill="#b9cad6"/><path d="M8,24H172V30H8Z" fill="#5d7386"/>` +
        `<path d="M33,30V290L68,318H112L147,290V30" fill="#e8fbff" fill-opacity="0.08" stroke="#d6eef6" stroke-width="6" stroke-opacity="0.85"/>` +
        rect(42, 34, 12, 250, '#ffffff59', 6) +
        `<g transform="translate(28,0)">${marks}</g>` +
        '<path d="M72,318H108V346H72Z" fill="#9fb4c3"/><path d="M72,318H82V346H72Z" fill="#e2edf4"/>' +
        '<path d="M87,346H93V362L87,370Z" fill="#e2edf4"/>',
    ),
  },
  { atlas: null },
);
