import { blurred, gradient, mist, shine, stops, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { arc, around, ring } from './kit/light';
import { cut, drawing, rect } from './kit/shapes';
import { color, rarity } from './palette';

/** The gantry in which armour hangs, before a gauge that tells how far it is refined. */

const [width, height] = [750, 560];
/** How far the hall goes on above and below, for tall screens. */
const over = 150;
const whole = height + 2 * over;
const [x, y] = [375, 268];

/** The gauge has 25 lamps, one for four percent; its colours change at 16, 31 and 61. */
const tints = [color.gain, rarity[2], rarity[3], rarity[4]] as const;
const tintOf = (lamp: number): number => (lamp < 4 ? 0 : lamp < 8 ? 1 : lamp < 15 ? 2 : 3);
const step = 10.1;
const angleOf = (lamp: number): number => (lamp - 12) * step;

const [inner, outer] = [206, 232];

const ticks = Array.from({ length: 51 }, (_, i) => {
  const angle = angleOf(i / 2 - 0.5);
  return `M${around(x, y, angle, i % 5 ? inner - 14 : inner - 22)}L${around(x, y, angle, inner - 6)}`;
}).join('');

const gauge =
  `<circle cx="${x + 3}" cy="${y + 10}" r="250" fill="#000" fill-opacity="0.5"/>` +
  gradient('rim', [
    [0, '#64829a'],
    [0.5, '#33465a'],
    [1, '#16202a'],
  ]) +
  `<circle cx="${x}" cy="${y}" r="248" fill="url(#rim)"/>` +
  ring(x, y, 247, 2, '#8fb0c8') +
  `<circle cx="${x}" cy="${y}" r="238" fill="#0c131b"/>` +
  Array.from({ length: 25 }, (_, i) =>
    arc(x, y, [inner, outer], [angleOf(i) - 4.3, angleOf(i) + 4.3], tints[tintOf(i)] ?? '', 0.24),
  ).join('') +
  `<path d="${ticks}" stroke="#a9bccd" stroke-opacity="0.75" stroke-width="2.4"/>` +
  `<circle cx="${x}" cy="${y}" r="182" fill="#16212c" stroke="#05080c" stroke-width="4"/>` +
  shine(x, y - 10, 182, 182, [
    [0, '#ffd09a', 0.62],
    [0.5, '#c98a55', 0.28],
    [1, '#16212c', 0],
  ]) +
  ring(x, y, 180, 2, '#ffce8a', 0.5);

/** An arm from the side that holds what hangs here. */
const arm = (side: number) => {
  const at = (dx: number) => x + side * dx;
  return (
    `<path d="M${at(375)},150L${at(290)},150L${at(214)},${y - 6}" fill="none" stroke="#05080c" stroke-width="40" stroke-linejoin="round"/>` +
    `<path d="M${at(375)},150L${at(290)},150L${at(214)},${y - 6}" fill="none" stroke="#3a4c5c" stroke-width="30" stroke-linejoin="round"/>` +
    `<path d="M${at(375)},140L${at(286)},140L${at(208)},${y - 16}" fill="none" stroke="#8fa9bd" stroke-width="3" stroke-linejoin="round"/>` +
    `<circle cx="${at(290)}" cy="150" r="22" fill="#22313f" stroke="#8fa9bd" stroke-width="3"/><circle cx="${at(290)}" cy="150" r="8" fill="${color.amber}"/>` +
    `<path d="M${at(375)},236L${at(306)},262L${at(252)},${y + 60}" fill="none" stroke="#0b1017" stroke-width="12"/><path d="M${at(375)},236L${at(306)},262L${at(252)},${y + 60}" fill="none" stroke="#7c4a2c" stroke-width="6"/>`
  );
};

const hall =
  wash(-over, whole, [
    [0, '#141c25'],
    [0.7, '#2a3743'],
    [1, '#10171f'],
  ]) +
  [22, 96, 620, 694]
    .map((left) => rect(left, -over, 36, whole, '#111922') + rect(left, -over, 4, whole, '#5f788c66'))
    .join('') +
  [-90, 60, 330, 600]
    .map((top) => rect(0, top, width, 14, '#0d141c') + rect(0, top, width, 2, '#5f788c66'))
    .join('') +
  mist(rect(0, -over, width, whole, '#fff'), {
    seed: 6,
    color: '#05080c',
    grain: [0.01, 0.006],
    edge: [0.45, 0.8],
    opacity: 0.6,
  }) +
  shine(x, y, 430, 330, [
    [0, '#ffb35c', 0.34],
    [1, '#ffb35c', 0],
  ]);

pictures(
  'uiRes/mecha',
  {
    img_mecha_bg: drawing(
      width,
      whole,
      `<mask id="soft">${wash(0, whole, [
        [0, '#000'],
        [0.17, '#fff'],
        [0.78, '#fff'],
        [1, '#000'],
      ])}</mask><g mask="url(#soft)"><g transform="translate(0,${over})">` +
        hall +
        arm(-1) +
        arm(1) +
        gauge +
        `<radialGradient id="dusk" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="520">${stops([
          [0, '#05080c', 0],
          [0.5, '#05080c', 0.03],
          [1, '#05080c', 0.7],
        ])}</radialGradient>${rect(0, -over, width, whole, 'url(#dusk)')}</g></g>`,
    ),
  },
  { atlas: null },
);

/** A lamp that is lit, as it stands at the top. */
const [lampWidth, lampHeight] = [64, 54];
const lampPictures = pictures(
  'uiRes/mecha',
  Object.fromEntries(
    tints.map((tint, i) => {
      const down = lampHeight / 2 + (inner + outer) / 2;
      const body = (reach: readonly [number, number], half: number, fill: string, opacity = 1) =>
        arc(lampWidth / 2, down, reach, [-half, half], fill, opacity);
      return [
        `lamp_${i + 1}`,
        drawing(
          lampWidth,
          lampHeight,
          blurred(body([inner, outer], 4.3, tint), 5) +
            body([inner, outer], 4.3, tint) +
            body([outer - 6, outer - 3], 3.9, '#ffffff', 0.65),
        ),
      ];
    }),
  ),
);

/** The lit lamps from the first to the last, on the gauge's picture. */
export const lamps = Array.from({ length: 25 }, (_, i) => {
  const angle = angleOf(i);
  const [left, top] = around(x, y, angle, (inner + outer) / 2);
  return { x: left, y: top, rotation: angle, picture: lampPictures[`lamp_${tintOf(i) + 1}`] };
});

/** Middle of the gauge on its picture. */
export const gaugeMiddle = [x, y] as const;

/** Plates for the percentage, one in each colour; ground of the name. */
const plates = tints.map((tint, i) => {
  const left = i * 260;
  return (
    cut([left + 2, 2, 256, 56, 14], { fill: '#0b1118', line: tint, lineWidth: 3 }) +
    cut([left + 8, 8, 244, 44, 10], { fill: tint, opacity: 0.2 })
  );
});
export const { fclip_refining_01: grades } = pictures('uiRes/mecha', {
  fclip_refining_01: { ...drawing(260 * 4, 60, plates.join('')), frames: 4 },
  /** Where armour could hang. */
  empty: drawing(
    340,
    240,
    ['', `translate(340,0) scale(-1,1)`]
      .map(
        (turn) =>
          `<g transform="${turn}"><path d="M170,84L150,78L96,40L28,26L12,60L30,150L52,104L62,176L84,120L98,190L116,128L132,186L146,132L170,140" fill="#5e7f9e" fill-opacity="0.14" stroke="${color.edgeBright}" stroke-width="3" stroke-dasharray="11 7"/></g>`,
      )
      .join(''),
  ),
  lab_mecha_bg: drawing(
    232,
    60,
    cut([-20, 0, 252, 60, 14], { fill: '#0d131be6', line: color.edge }) + rect(0, 0, 5, 60, color.amber),
  ),
});
