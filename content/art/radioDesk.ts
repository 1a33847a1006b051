import { gradient } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { glow, lot } from './kit/light';
import { circle, cut, drawing, plate, rect, sliced, states } from './kit/shapes';
import { color } from './palette';

/** The radio operator's desk: whatever he hears goes into his notebook. */
const [width, height] = [750, 290];
/** Where the wall ends and the desk begins. */
const desk = 178;

/** Paper on the wall, with a line or two that nobody else can read. */
const note = (x: number, y: number, wide: number, high: number, turn: number, fill: string) => {
  const lines = Array.from(
    { length: Math.floor((high - 16) / 11) },
    (_, i) =>
      `M${-wide / 2 + 9},${-high / 2 + 18 + i * 11}h${((wide - 20) * (0.5 + 0.5 * lot(x + i))).toFixed(0)}`,
  );
  return (
    `<g transform="translate(${x},${y}) rotate(${turn})">` +
    rect(-wide / 2 + 3, -high / 2 + 4, wide, high, '#05080c80') +
    rect(-wide / 2, -high / 2, wide, high, fill) +
    `<path d="${lines.join('')}" stroke="#4a3a28" stroke-opacity="0.7" stroke-width="2.5"/>` +
    `<circle cy="${-high / 2 + 6}" r="4.5" fill="#c9462f"/></g>`
  );
};

/** A voice as it runs over a strip of paper. */
const voice = Array.from({ length: 58 }, (_, i) => {
  const loud = Math.exp(-(((i - 34) / 11) ** 2)) * 26 + 2;
  return `L${452 + i * 4.6},${(38 + (i % 2 ? 1 : -1) * loud * (0.5 + lot(i) * 0.5)).toFixed(1)}`;
}).join('');

const page = (x1: number, x2: number, lean: number) =>
  `<path d="M${x1},214L${x2},210L${x2 + lean},276L${x1 + lean * 0.6},282Z" fill="#efe4c8" stroke="#5a4a30" stroke-width="2"/>`;
const writing = (x: number, lean: number, seed: number) =>
  Array.from({ length: 5 }, (_, i) => {
    const [y, long] = [223 + i * 11, 60 + lot(seed + i) * 58];
    const waves = Array.from({ length: Math.floor(long / 6) }, (_, n) => `q1.5,${n % 2 ? 4 : -4} 6,0`).join(
      '',
    );
    return `<path d="M${(x + 14 + i * lean).toFixed(0)},${y}${waves}" fill="none" stroke="#22456b" stroke-width="2"/>`;
  }).join('');

pictures(
  'uiRes/Questionnaire',
  {
    'desk.jpg': drawing(
      width,
      height,
      gradient('wall', [
        [0, '#1a2833'],
        [1, '#2b3d4a'],
      ]) +
        gradient('top', [
          [0, '#a97a48'],
          [1, '#553720'],
        ]) +
        rect(0, 0, width, height, 'url(#wall)') +
        [150, 400, 650].map((x) => rect(x, 0, 3, desk, '#05080c80')).join('') +
        note(470, 122, 92, 74, -5, '#e8d8b0') +
        note(578, 118, 74, 86, 4, '#cfdce4') +
        note(676, 126, 84, 70, -3, '#e8d8b0') +
        rect(440, 8, 290, 58, '#efe4c8') +
        `<path d="M446,38${voice}" fill="none" stroke="#b5532f" stroke-width="2.5"/>` +
        glow(250, 30, 330, '#ffc06a', 0.5) +
        rect(0, desk, width, height - desk, 'url(#top)') +
        rect(0, desk, width, 3, '#f0c28a') +
        Array.from({ length: 18 }, (_, i) => {
          const [x, y] = [lot(i) * width, desk + 10 + lot(i + 30) * 90];
          return `<path d="M${x.toFixed(0)},${y.toFixed(0)}h${(30 + lot(i + 60) * 90).toFixed(0)}" stroke="#2a1a0d" stroke-opacity="0.3" stroke-width="2"/>`;
        }).join('') +
        // the notebook, its pencil and the cup
        `<path d="M330,222L640,216L668,284L318,292Z" fill="#05080c" fill-opacity="0.45"/>` +
        page(342, 484, -6) +
        page(488, 632, 18) +
        writing(344, -0.6, 3) +
        writing(494, 3.4, 12) +
        '<path d="M486,212L484,280" stroke="#5a4a30" stroke-width="4"/>' +
        '<path d="M596,262L690,206L696,214L602,270L590,274Z" fill="#ffc332" stroke="#3a1d02" stroke-width="2"/><path d="M596,262L602,270L588,275Z" fill="#f1ead6"/>' +
        glyph('coffee-mug', 664, 140, 74, '#0d131b') +
        glyph('coffee-mug', 666, 140, 70, '#c9462f') +
        '<path d="M688,134q-10,-14 0,-26t0,-24M708,134q-10,-14 0,-26" fill="none" stroke="#fff" stroke-opacity="0.35" stroke-width="4"/>' +
        glyph('headphones', 262, 178, 76, '#141c24'),
    ),
    /** Rings that hold the pages of a notebook together. */
    binding: drawing(
      702,
      46,
      Array.from({ length: 20 }, (_, i) => {
        const x = 26 + i * 34.2;
        return (
          `<circle cx="${x}" cy="34" r="6" fill="#05080c"/>` +
          `<path d="M${x},34C${x - 12},26 ${x - 12},4 ${x},4C${x + 9},4 ${x + 8},20 ${x + 2},26" fill="none" stroke="#05080c" stroke-width="7"/>` +
          `<path d="M${x},34C${x - 12},26 ${x - 12},4 ${x},4C${x + 9},4 ${x + 8},20 ${x + 2},26" fill="none" stroke="#a9c0d3" stroke-width="3.5"/>`
        );
      }).join(''),
    ),
  },
  { atlas: null },
);

const ring = (line: string, fill = '') =>
  circle(18, 18, 16, { fill: '#0b1118', line, lineWidth: 3 }) + (fill ? circle(18, 18, 8, { fill }) : '');

pictures('uiRes/Questionnaire', {
  img_tick_a: states(36, 36, '', [ring(color.edgeBright), ring(color.amber), ring(color.amber, color.gold)]),
  ty_input_content_02: sliced(
    48,
    48,
    '9,8,7,6',
    cut([0, 0, 48, 48, 6], { fill: '#0b1118', line: color.edge }),
  ),
});
pictures('uiRes/common2', { ty_check_list: plate(4, { fill: '#0b1118', line: color.edgeBright }) });
pictures('uiRes/gene', {
  img_select_01: drawing(
    36,
    36,
    `<path d="M6,18L15,27L31,8" fill="none" stroke="${color.gold}" stroke-width="6"/>`,
  ),
});
