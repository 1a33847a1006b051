import { blurred, gradient, mist, shine, stops, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { arc, around, lot, ring } from './kit/light';
import { cut, drawing, rect } from './kit/shapes';
import { hotChannel, octagon, tray } from './kit/trays';
import { color } from './palette';

/** Where weapons and jewellery are made: four trays around the place where the piece comes to be. */

const [width, height] = [750, 700];
const middle = [375, 250] as const;
const [x, y] = middle;
/** Middles of the trays. */
const trays = [
  [88, 120],
  [width - 88, 120],
  [88, 400],
  [width - 88, 400],
] as const;

/** How far the wall goes on above and below, for tall screens. */
const over = 150;
const whole = height + 2 * over;

/** Ends softly above and below. */
const onWall = (svg: string) =>
  drawing(
    width,
    whole,
    `<mask id="soft">${wash(0, whole, [
      [0, '#000'],
      [0.17, '#fff'],
      [0.82, '#fff'],
      [1, '#000'],
    ])}</mask><g mask="url(#soft)"><g transform="translate(0,${over})">${svg}</g></g>`,
  );

/** Something that hangs on the wall, with its shadow. */
const hung = (name: string, left: number, top: number, size: number, turn: number, tint: string) => {
  const place = (dx: number, dy: number) =>
    `transform="translate(${left + dx},${top + dy}) rotate(${turn},${size / 2},${size / 2})"`;
  return (
    `<g ${place(5, 8)} opacity="0.6">${glyph(name, 0, 0, size, '#050302')}</g>` +
    `<g ${place(0, 0)}>${glyph(name, 0, 0, size, tint)}</g>`
  );
};

/** The light ends before the corners. */
const dusk = `<radialGradient id="dusk" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y + 60}" r="560">${stops(
  [
    [0, '#05080c', 0],
    [0.5, '#05080c', 0.04],
    [1, '#05080c', 0.82],
  ],
)}</radialGradient>${rect(0, -over, width, whole, 'url(#dusk)')}`;

/** Bricks that have been close to the fire for thirty years. */
const bricks = (() => {
  const [w, h] = [76, 34];
  const rows = Math.ceil(whole / h);
  return Array.from({ length: rows }, (_, row) =>
    Array.from({ length: 11 }, (_, column) => {
      const [left, top] = [column * w - (row % 2) * 38, row * h - over];
      const shade =
        ['#3a2a26', '#33251f', '#402e28', '#2c211f'][Math.floor(lot(row * 13 + column) * 4)] ?? '';
      return (
        rect(left + 1.5, top + 1.5, w - 3, h - 3, shade, 2) + rect(left + 2, top + 2, w - 4, 2, '#ffffff12')
      );
    }).join(''),
  ).join('');
})();

const coals = Array.from({ length: 44 }, (_, i) => {
  const row = Math.floor(i / 15);
  const left = x - 158 + ((i % 15) + lot(i) * 0.8 + row * 0.4) * 22;
  const top = y + 112 + row * 24 + lot(i + 50) * 14;
  const size = 15 + lot(i + 90) * 11;
  const corners = Array.from({ length: 6 }, (_, n) =>
    around(left, top, n * 60 + lot(i * 7 + n) * 34, size * (0.8 + lot(i + n * 9) * 0.35)).map((at) =>
      at.toFixed(1),
    ),
  );
  const tint = ['#ffb347', '#e5561c', '#7c2412', '#ff7a1c', '#3a1510'][i % 5];
  return `<path d="M${corners.join('L')}Z" fill="${tint}" stroke="#2a0d08" stroke-width="2"/>`;
}).join('');

/** The mouth of the furnace: heavy steel around the fire. */
const furnace =
  `<path d="${octagon([x + 4, y + 14], 206)}" fill="#000" fill-opacity="0.6"/>` +
  gradient('door', [
    [0, '#5b6c7b'],
    [0.5, '#2f3d4a'],
    [1, '#1a2430'],
  ]) +
  `<path d="${octagon(middle, 204)}" fill="url(#door)" stroke="#7d93a6" stroke-width="3"/>` +
  Array.from({ length: 16 }, (_, i) => {
    const [left, top] = around(x, y, i * 22.5 + 11.25, 194);
    return `<circle cx="${left.toFixed(1)}" cy="${top.toFixed(1)}" r="6" fill="#0d141c"/><circle cx="${left.toFixed(1)}" cy="${(top - 1.5).toFixed(1)}" r="4.4" fill="#8fa3b5"/>`;
  }).join('') +
  `<clipPath id="mouth"><path d="${octagon(middle, 172)}"/></clipPath><g clip-path="url(#mouth)">` +
  rect(x - 180, y - 180, 360, 360, '#2a0d08') +
  shine(x, y + 40, 250, 230, [
    [0, '#fff0b8'],
    [0.28, '#ffb548'],
    [0.6, '#d9480f'],
    [1, '#3a0f08'],
  ]) +
  mist(rect(x - 180, y - 180, 360, 330, '#fff'), {
    seed: 21,
    color: '#5e1608',
    grain: [0.022, 0.008],
    edge: [0.46, 0.72],
    opacity: 0.75,
  }) +
  gradient('flames', [
    [0, '#fff', 0],
    [0.6, '#fff'],
  ]) +
  mist(rect(x - 180, y - 130, 360, 310, 'url(#flames)'), {
    seed: 4,
    color: '#ffe9a0',
    grain: [0.03, 0.011],
    edge: [0.5, 0.74],
    opacity: 0.75,
  }) +
  coals +
  `</g><path d="${octagon(middle, 172)}" fill="none" stroke="#0b0503" stroke-width="7"/>` +
  `<path d="${octagon(middle, 168)}" fill="none" stroke="#ffb86a" stroke-opacity="0.65" stroke-width="2"/>`;

/** Where the piece's name stands. */
const namePlate = (top: number) =>
  cut([x - 160, top, 320, 50, 10], { fill: '#0b1118', line: '#b5742b', lineWidth: 2 }) +
  [-146, 146].map((at) => `<circle cx="${x + at}" cy="${top + 25}" r="4" fill="#d99a4a"/>`).join('');

/** In front of it the anvil, whose edges catch the light; its foot bears a plate for the name. */
const anvil = (() => {
  const top = 470;
  const body = `M150,${top + 10}Q196,${top - 6} 250,${top - 8}H590V${top + 34}H548Q500,${top + 46} 480,${top + 92}L512,${top + 122}H566V${top + 190}H184V${top + 122}H238L270,${top + 92}Q256,${top + 52} 222,${top + 40}Q176,${top + 34} 150,${top + 10}Z`;
  return (
    `<ellipse cx="${x}" cy="${top + 190}" rx="290" ry="30" fill="#000" fill-opacity="0.55"/>` +
    gradient('iron2', [
      [0, '#8b97a3'],
      [0.12, '#4a5865'],
      [0.5, '#26313c'],
      [1, '#141c25'],
    ]) +
    `<path d="${body}" fill="url(#iron2)" stroke="#070b10" stroke-width="4" stroke-linejoin="round"/>` +
    `<path d="M158,${top + 8}Q200,${top - 3} 250,${top - 5}H588" fill="none" stroke="#ffd9a0" stroke-width="4"/>` +
    blurred(`<path d="M230,${top - 6}H540" stroke="#ff9a3c" stroke-width="12"/>`, 7) +
    `<path d="M186,${top + 124}H238M512,${top + 124}H564" stroke="#8fa3b5" stroke-width="2"/>` +
    rect(548, top + 4, 20, 14, '#070b10', 2) +
    namePlate(top + 132)
  );
})();

const sparks = Array.from({ length: 46 }, (_, i) => {
  const angle = -80 + lot(i + 3) * 160;
  const [left, top] = around(x, y + 190, angle, 60 + lot(i + 31) * 330);
  const size = 1.2 + lot(i + 61) ** 3 * 3.4;
  const [tailX, tailY] = around(left, top, angle + 180, size * 4);
  return `<path d="M${left.toFixed(1)},${top.toFixed(1)}L${tailX.toFixed(1)},${tailY.toFixed(1)}" stroke="${i % 3 ? '#ffb548' : '#fff0c0'}" stroke-width="${size.toFixed(1)}" stroke-linecap="round" stroke-opacity="${(0.5 + lot(i + 7) * 0.5).toFixed(2)}"/>`;
}).join('');

/** From a tray the metal runs to the fire. */
const hotChannels = trays
  .map(([fromX, fromY]) => {
    const side = fromX < x ? 1 : -1;
    const level = fromY < y ? y - 60 : y + 60;
    return hotChannel(`M${fromX + side * 56},${fromY}H${x - side * 222}L${x - side * 196},${level}`);
  })
  .join('');

const smithy =
  rect(0, -over, width, whole, '#171010') +
  bricks +
  shine(x, y + 20, 470, 400, [
    [0, '#ff9a3c', 0.62],
    [0.45, '#c9541c', 0.3],
    [1, '#c9541c', 0],
  ]) +
  rect(0, 612, width, 88 + over, '#12161b') +
  rect(0, 610, width, 3, '#ffb86a59') +
  hung('flat-hammer', 8, 208, 96, -24, '#77838e') +
  hung('monkey-wrench', 652, 206, 92, 16, '#6b7782') +
  hotChannels +
  furnace +
  trays.map((at) => tray(at)).join('') +
  anvil +
  sparks +
  dusk;

/** Small drawers with what thirty years have left: one label each, and nobody has ever read them all. */
const drawers = (() => {
  const [w, h] = [94, 50];
  return Array.from({ length: 14 }, (_, row) =>
    Array.from({ length: 8 }, (_, column) => {
      const [left, top] = [column * w, row * h - 156];
      const isOpen = (row === 4 && column === 3) || (row === 10 && column === 6);
      const tint = ['#41342a', '#3a2e26', '#46382c'][Math.floor(lot(row * 17 + column * 3) * 3)] ?? '';
      return (
        rect(left + 2, top + 2, w - 4, h - 4, '#0d0a08', 3) +
        rect(left + 3, top + (isOpen ? 8 : 3), w - 6, h - 7, tint, 3) +
        rect(left + 4, top + (isOpen ? 8 : 3), w - 8, 2, '#8d7256') +
        rect(left + 24, top + 11, w - 48, 14, '#c9bb9b', 1) +
        rect(left + 28, top + 16, (w - 60) * (0.5 + lot(row * 5 + column) * 0.5), 2, '#5a4a38') +
        `<circle cx="${left + w / 2}" cy="${top + 35}" r="5" fill="#17110c"/><circle cx="${left + w / 2}" cy="${top + 34}" r="4" fill="#c9923c"/>`
      );
    }).join(''),
  ).join('');
})();

/** A lens in a ring of light, on its arm. */
const arm = (dx: number, breadth: number, tint: string) =>
  `<path d="M${x + 130 + dx},${y + 150 + dx}L${580 + dx},${528 + dx}L${694 + dx},${586 + dx}" fill="none" stroke="${tint}" stroke-width="${breadth}" stroke-linejoin="round"/>`;
const lens =
  arm(0, 34, '#05080c') +
  arm(0, 24, '#3d4f60') +
  arm(-5, 3, '#8fa9bd') +
  `<circle cx="580" cy="528" r="22" fill="#22313f" stroke="#8fa9bd" stroke-width="3"/><circle cx="580" cy="528" r="8" fill="#0d141c"/>` +
  cut([664, 570, 64, 70, 10], { fill: '#22313f', line: '#5e7f9e' }) +
  `<circle cx="${x + 4}" cy="${y + 14}" r="206" fill="#000" fill-opacity="0.55"/>` +
  gradient('frame', [
    [0, '#6f8799'],
    [0.5, '#33465a'],
    [1, '#17222d'],
  ]) +
  `<circle cx="${x}" cy="${y}" r="204" fill="url(#frame)"/>` +
  ring(x, y, 203, 2, '#a9c0d2') +
  ring(x, y, 180, 22, '#0d141c') +
  blurred(ring(x, y, 180, 14, '#ffdca0'), 9) +
  ring(x, y, 180, 11, '#ffe9c4') +
  ring(x, y, 180, 4, '#ffffff') +
  Array.from({ length: 24 }, (_, i) => {
    const [a, b] = [around(x, y, i * 15, 173), around(x, y, i * 15, 187)];
    return `<path d="M${a}L${b}" stroke="#6b4a24" stroke-width="3"/>`;
  }).join('') +
  `<circle cx="${x}" cy="${y}" r="166" fill="#241a30"/>` +
  `<clipPath id="glass"><circle cx="${x}" cy="${y}" r="165"/></clipPath><g clip-path="url(#glass)">` +
  // cloth under the glass, drawn large
  shine(x, y, 190, 190, [
    [0, '#8a5a6e'],
    [0.55, '#4a2c44'],
    [1, '#1d1226'],
  ]) +
  mist(rect(x - 170, y - 170, 340, 340, '#fff'), {
    seed: 8,
    color: '#12091a',
    grain: [0.014, 0.05],
    edge: [0.44, 0.74],
    opacity: 0.55,
  }) +
  `</g>${arc(x, y, [142, 154], [292, 348], '#ffffff', 0.4)}${arc(x, y, [142, 150], [354, 366], '#ffffff', 0.32)}` +
  arc(x, y, [146, 152], [112, 160], '#ffd9a0', 0.28);

/** Fine tongs that spring open. */
const tweezers = (left: number, top: number, turn: number) =>
  `<g transform="translate(${left},${top}) rotate(${turn})">` +
  ['#05030299', '#b9c8d4']
    .map(
      (tint, i) =>
        `<path d="M${4 - i * 4},${7 - i * 7}q60,-16 132,-4M${4 - i * 4},${7 - i * 7}q60,18 132,8" fill="none" stroke="${tint}" stroke-width="7" stroke-linecap="round"/>`,
    )
    .join('') +
  '</g>';

/** What lies on the bench. */
const bits =
  [
    ['fire-gem', 58, 600, 46, '#e5563c'],
    ['emerald', 108, 628, 40, '#62c98a'],
    ['cut-diamond', 158, 586, 36, '#9fe3f5'],
    ['ring', 588, 622, 44, '#e8b25c'],
    ['pearl-necklace', 560, 560, 54, '#e8dcc0'],
  ]
    .map(([name, left, top, size, tint]) =>
      hung(String(name), Number(left), Number(top), Number(size), 0, String(tint)),
    )
    .join('') +
  tweezers(34, 552, 8) +
  namePlate(602);

const threads = trays
  .map(([fromX, fromY]) => {
    const side = fromX < x ? 1 : -1;
    const level = fromY < y ? y - 62 : y + 62;
    const path = `M${fromX + side * 56},${fromY}H${x - side * 222}L${x - side * 194},${level}`;
    const line = (breadth: number, tint: string, more = '') =>
      `<path d="${path}" fill="none" stroke="${tint}" stroke-width="${breadth}" ${more}/>`;
    return (
      line(16, '#05080c', 'stroke-opacity="0.7"') +
      line(10, color.steel2) +
      line(4, color.amber, 'stroke-dasharray="14 10"')
    );
  })
  .join('');

const jeweller =
  rect(0, -over, width, whole, '#17110c') +
  drawers +
  shine(x, y, 460, 380, [
    [0, '#ffe0b0', 0.5],
    [0.5, '#d99a52', 0.2],
    [1, '#d99a52', 0],
  ]) +
  // bench with a leather apron
  wash(516, 184 + over, [
    [0, '#7a5a3c'],
    [0.08, '#5a412c'],
    [1, '#2a1d14'],
  ]) +
  mist(rect(0, 516, width, 184 + over, '#fff'), {
    seed: 12,
    color: '#170e08',
    grain: [0.006, 0.12],
    edge: [0.42, 0.8],
    opacity: 0.7,
  }) +
  rect(0, 514, width, 3, '#d9aa72') +
  threads +
  lens +
  bits +
  trays.map((at) => tray(at)).join('') +
  dusk;

pictures(
  'uiRes/synthetic',
  {
    furnace: onWall(smithy),
    lens: onWall(jeweller),
  },
  { atlas: null },
);

/** On what can't be made any better. */
pictures('uiRes/equipbuild', {
  ty_tab_accomplish: drawing(
    48,
    48,
    `<circle cx="24" cy="24" r="22" fill="${color.ink}" fill-opacity="0.85"/>${glyph('check-mark', 9, 9, 30, color.gain)}`,
  ),
});
