import { gradient, mist, shine, wash, washAcross } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { crownsOf, rowsOf, stroke, through } from './kit/fromAbove';
import { glyph } from './kit/icons';
import { lot } from './kit/light';
import { cut, drawing, rect } from './kit/shapes';
import { color } from './palette';

/** The wing of the old gunship from above: three rails, from which drones leave over its edge. */

const [width, height] = [750, 1424];
/** Middles of the rails, and where they end: on the longest screens there is more of the yard before it. */
const rails = [136, 375, 614] as const;
const edge = 470;
/** Where the drones stand. */
const berth = 935;

/** The yard of the outpost in the last light. */
const yard = (() => {
  const tents = ['#7d6a4a', '#5f6b52', '#8a7350'];
  const boxes = ['#7a4a30', '#50626e', '#8a6a3c', '#46535c'];
  const road = through([
    [-20, 330],
    [150, 300],
    [330, 352],
    [520, 300],
    [770, 340],
  ]);
  return (
    wash(0, 640, [
      [0, '#5a4431'],
      [1, '#8a6848'],
    ]) +
    mist(rect(0, 0, width, 640, '#fff'), {
      seed: 3,
      color: '#33241a',
      grain: [0.008, 0.014],
      edge: [0.42, 0.78],
      opacity: 0.6,
    }) +
    stroke(road, 50, '#4a382a', 0.8) +
    stroke(road, 42, '#a07a54', 0.5) +
    stroke(road, 2.4, '#3a2a1e', 0.6, 'stroke-dasharray="26 8"') +
    rowsOf({
      seed: 5,
      at: [150, 160],
      reach: [190, 110],
      colors: boxes,
      size: [58, 26],
      gap: 0.3,
      turn: 8,
      height: 12,
    }) +
    rowsOf({
      seed: 8,
      at: [590, 180],
      reach: [190, 100],
      colors: tents,
      size: [44, 40],
      gap: 0.4,
      turn: -6,
      askew: 8,
      height: 10,
    }) +
    rowsOf({
      seed: 2,
      at: [360, 420],
      reach: [330, 46],
      colors: boxes,
      size: [40, 22],
      gap: 0.7,
      turn: 3,
      askew: 14,
      height: 10,
    }) +
    crownsOf({
      seed: 4,
      at: [380, 240],
      reach: [70, 50],
      colors: ['#5d6b3c', '#6f7a44'],
      size: 13,
      count: 16,
    }) +
    [
      [262, 404],
      [470, 250],
      [40, 420],
    ]
      .map(([left = 0, top = 0]) =>
        shine(left, top, 60, 60, [
          [0, '#fff0c0'],
          [0.12, '#ffc26a', 0.75],
          [1, '#ff9a3c', 0],
        ]),
      )
      .join('') +
    wash(0, 640, [
      [0, '#c98a55', 0.3],
      [1, '#c98a55', 0.1],
    ])
  );
})();

const outline = `M0,${edge + 54}L${width / 2 - 60},${edge}H${width / 2 + 60}L${width},${edge + 54}V${height}H0Z`;

/** Sheets of metal, patched for thirty years. */
const sheets = (() => {
  const [w, h] = [150, 118];
  const rows = Math.ceil((height - edge) / h);
  const parts = Array.from({ length: rows }, (_, row) =>
    Array.from({ length: 6 }, (_, column) => {
      const [left, top] = [column * w - (row % 2) * 75, edge + row * h];
      const tint =
        ['#33424f', '#2e3c49', '#384957', '#2b3844'][Math.floor(lot(row * 7 + column * 3) * 4)] ?? '';
      const rivets = Array.from(
        { length: 7 },
        (_, i) => `<circle cx="${left + 12 + i * 21}" cy="${top + 8}" r="1.7"/>`,
      );
      return (
        rect(left + 1, top + 1, w - 2, h - 2, tint) +
        rect(left + 1, top + 1, w - 2, 1.5, '#ffffff1f') +
        `<g fill="#0b1118" fill-opacity="0.6">${rivets.join('')}</g>`
      );
    }).join(''),
  );
  return (
    parts.join('') +
    mist(rect(0, edge, width, height - edge, '#fff'), {
      seed: 17,
      color: '#0d131a',
      grain: [0.012, 0.006],
      edge: [0.46, 0.8],
      opacity: 0.6,
    })
  );
})();

/** Numbers and words that were painted on with stencils. */
const stencil = (text: string, x: number, y: number, size: number, tint: string, opacity: number) =>
  `<text x="${x}" y="${y}" font-size="${size}" text-anchor="middle" fill="${tint}" fill-opacity="${opacity}">${text}</text>`;

const rail = (x: number, i: number) => {
  const top = edge + (i === 1 ? 2 : 28);
  const length = berth + 150 - top;
  const sleepers = Array.from(
    { length: Math.floor(length / 44) },
    (_, n) =>
      rect(x - 46, top + 26 + n * 44, 92, 13, '#141c25') + rect(x - 46, top + 26 + n * 44, 92, 2, '#5f788c'),
  ).join('');
  const chevrons = Array.from({ length: 8 }, (_, n) => {
    const at = top + 52 + n * 44;
    const path = `M${x - 15},${at + 15}L${x},${at}L${x + 15},${at + 15}`;
    return `<path d="${path}" fill="none" stroke="#ffb548" stroke-width="6" stroke-opacity="${(1 - n * 0.1).toFixed(2)}"/>`;
  }).join('');
  const beam = (side: number) =>
    rect(x + side * 36 - 7, top - 12, 14, length, '#0b1118') +
    gradient(
      `beam${side + 1}`,
      [
        [0, '#a9bccd'],
        [0.5, '#5f788c'],
        [1, '#2c3c4b'],
      ],
      'x2="1"',
    ) +
    rect(x + side * 36 - 5, top - 12, 10, length, `url(#beam${side + 1})`);
  return (
    rect(x - 26, top, 90, length, '#00000052') +
    rect(x - 34, top, 68, length, '#0f161e') +
    sleepers +
    chevrons +
    beam(-1) +
    beam(1) +
    stencil(String(i + 1), x - 84, edge + 160, 96, '#e6dcc4', 0.78) +
    rect(x - 118, edge + 122, 68, 5, '#33424f')
  );
};

/** Where a drone stands: a turntable with its lamps. */
const stand = (x: number) =>
  `<circle cx="${x + 6}" cy="${berth + 12}" r="100" fill="#000" fill-opacity="0.5"/>` +
  `<circle cx="${x}" cy="${berth}" r="100" fill="#22313f" stroke="${color.edgeBright}" stroke-width="3"/>` +
  `<circle cx="${x}" cy="${berth}" r="84" fill="#131c26" stroke="#05080c" stroke-width="3"/>` +
  Array.from({ length: 12 }, (_, i) => {
    const angle = ((i * 30 + 15) * Math.PI) / 180;
    const [left, top] = [x + Math.sin(angle) * 92, berth - Math.cos(angle) * 92];
    return `<circle cx="${left.toFixed(1)}" cy="${top.toFixed(1)}" r="4" fill="${i % 3 ? '#5f788c' : '#ffc86b'}"/>`;
  }).join('') +
  shine(x, berth, 84, 84, [
    [0, '#ffc98a', 0.4],
    [1, '#ffc98a', 0],
  ]);

const stripes = Array.from({ length: 30 }, (_, i) => `M${i * 26 - 20},${edge + 60}l16,-70h13l-16,70Z`).join(
  '',
);

const deck =
  `<path d="${outline}" transform="translate(10,30)" fill="#000" fill-opacity="0.5"/>` +
  `<clipPath id="wing"><path d="${outline}"/></clipPath><g clip-path="url(#wing)">` +
  sheets +
  `<path d="M0,${edge + 54}L${width / 2 - 60},${edge}H${width / 2 + 60}L${width},${edge + 54}V${edge + 72}L${width / 2 + 60},${edge + 18}H${width / 2 - 60}L0,${edge + 72}Z" fill="#d9962c"/>` +
  `<clipPath id="brink"><path d="M0,${edge + 54}L${width / 2 - 60},${edge}H${width / 2 + 60}L${width},${edge + 54}V${edge + 72}L${width / 2 + 60},${edge + 18}H${width / 2 - 60}L0,${edge + 72}Z"/></clipPath>` +
  '</g>' +
  `<g clip-path="url(#brink)"><path d="${stripes}" fill="#141a21"/></g>` +
  `<path d="M0,${edge + 54}L${width / 2 - 60},${edge}H${width / 2 + 60}L${width},${edge + 54}" fill="none" stroke="#ffe0a6" stroke-width="3"/>` +
  stencil('VORLANE', 258, edge + 300, 25, '#e6dcc4', 0.5) +
  stencil('勿踩机翼', 496, edge + 300, 25, '#e6dcc4', 0.5);

pictures(
  'uiRes/assassin',
  {
    deck: drawing(
      width,
      height,
      yard +
        deck +
        rails.map(rail).join('') +
        rails.map(stand).join('') +
        // evening from the left
        washAcross(width, height, [
          [0, '#ffb35c', 0.26],
          [0.5, '#ffb35c', 0.04],
          [1, '#05080c', 0.42],
        ]) +
        wash(0, height, [
          [0, '#05080c', 0.5],
          [0.26, '#05080c', 0],
          [0.68, '#05080c', 0],
          [0.8, '#0d131b', 0.8],
          [1, '#0d131b', 1],
        ]),
    ),
  },
  { atlas: null },
);

/** Over a rail that isn't open yet. */
const shutter = (() => {
  const [w, h] = [216, 216];
  const slats = Array.from({ length: 9 }, (_, i) => {
    const top = 10 + i * 22;
    return (
      rect(10, top, w - 20, 20, '#33444f') +
      rect(10, top, w - 20, 3, '#6f8799') +
      rect(10, top + 17, w - 20, 3, '#141c25')
    );
  }).join('');
  return drawing(
    w,
    h,
    cut([0, 0, w, h, 18], { fill: '#1a2530', line: color.edgeBright, lineWidth: 3 }) +
      `<clipPath id="gap"><path d="M22,8H${w - 8}V${h - 22}L${w - 22},${h - 8}H8V22Z"/></clipPath><g clip-path="url(#gap)">${slats}</g>` +
      `<circle cx="${w / 2}" cy="${h / 2}" r="48" fill="#0b1118" fill-opacity="0.9" stroke="${color.edgeBright}" stroke-width="2"/>` +
      glyph('padlock', w / 2 - 29, h / 2 - 31, 58, color.caption),
  );
})();
pictures('uiRes/assassin', { berth_shut: shutter });

/** Plates of the three rails, in the order of their launch. */
const plateOf = (number: number) =>
  drawing(
    224,
    52,
    cut([0, 0, 224, 52, 12], {
      fill: number === 1 ? '#4a3315' : '#1b2a38',
      line: number === 1 ? color.amber : color.edgeBright,
    }) +
      `<path d="M12,0H44L32,52H0V12Z" fill="${number === 1 ? color.amber : '#5e7f9e'}"/>` +
      `<text x="21" y="37" font-size="30" text-anchor="middle" fill="${number === 1 ? color.onAmber : '#fff'}">${number}</text>`,
  );
pictures('uiRes/assassin', {
  tab_weapon_04: plateOf(1),
  tab_weapon_05: plateOf(2),
  tab_weapon_06: plateOf(3),
});
