import { blurred, gradient, shine } from './kit/atmosphere';
import { steelPlate } from './kit/controls';
import { pictures } from './kit/Drawing';
import { each, icon, signs } from './kit/icons';
import { letters } from './kit/lettering';
import { cut, drawing, plate, rect } from './kit/shapes';
import { rimLight } from './kit/silhouette';
import { color, paint } from './palette';

/** The locker in which a suit hangs together, piece by piece, and from where each piece is led to its place. */

const [width, height] = [702, 752];
/** Middle of the figure, and where its head begins. */
const [x, top] = [width / 2, 78];

/** Steel as it catches the lamp: [towards it, away from it]. */
const tones = {
  lit: ['#b9c9d6', '#8399ab'],
  mid: ['#869cae', '#5d7488'],
  low: ['#5d7386', '#3f5468'],
  dark: ['#35485a', '#263646'],
  ink: ['#18222d', '#131b24'],
  amber: ['#ffc86b', '#e07f16'],
  rust: ['#b06a35', '#7f4824'],
} as const;

/** A plate of the suit on both sides of it; its corners count from the middle, "x,y x,y x,y". */
const facet = (tone: keyof typeof tones, points: string) => {
  const corners = points.split(' ').map((point) => point.split(',').map(Number));
  const path = (side: number) =>
    `M${corners.map(([right = 0, down = 0]) => `${x + side * right},${top + down}`).join('L')}Z`;
  const [left, right] = tones[tone];
  return `<path d="${path(-1)}" fill="${left}"/><path d="${path(1)}" fill="${right}"/>`;
};

const body = [
  // pack
  facet('ink', '0,70 58,74 74,96 70,200 0,210'),
  facet('dark', '34,40 44,38 48,78 36,80'),
  // arms
  facet('ink', '80,160 112,158 116,214 88,216'),
  facet('dark', '90,172 110,170 112,204 92,206'),
  facet('lit', '84,214 120,208 126,244 88,250'),
  facet('mid', '88,252 126,246 130,272 118,300 96,302'),
  facet('rust', '92,262 126,257 127,266 93,272'),
  facet('ink', '96,304 118,302 122,328 110,348 94,334'),
  facet('dark', '98,306 116,304 118,322 100,324'),
  // legs
  facet('ink', '2,290 64,270 74,390 70,530 24,530 12,390'),
  facet('mid', '8,304 40,294 40,388 18,392'),
  facet('low', '42,293 68,274 76,332 66,386 42,388'),
  facet('lit', '20,396 64,390 68,416 44,436 22,420'),
  facet('rust', '36,404 52,402 53,412 44,420 37,414'),
  facet('mid', '22,426 43,440 43,524 28,524'),
  facet('low', '45,440 68,422 70,472 60,524 45,524'),
  facet('dark', '26,528 62,528 72,566 76,594 16,594 22,566'),
  facet('low', '30,530 58,530 66,560 26,560'),
  facet('lit', '22,566 70,566 74,584 19,584'),
  facet('ink', '12,594 78,594 80,608 12,608'),
  // trunk
  facet('ink', '0,190 54,186 48,250 0,256'),
  facet('low', '0,200 50,192 47,212 0,220'),
  facet('dark', '0,224 46,216 44,236 0,244'),
  facet('mid', '0,250 46,242 62,266 40,290 0,302'),
  facet('rust', '0,262 20,260 16,280 0,284'),
  facet('lit', '0,112 26,102 62,108 70,140 0,152'),
  facet('mid', '0,155 70,143 58,186 0,197'),
  facet('low', '40,112 60,112 64,126 42,130'),
  facet('lit', '62,104 96,96 118,122 72,132'),
  facet('mid', '72,135 118,125 120,158 90,168 76,152'),
  facet('rust', '82,140 114,133 115,141 84,149'),
  // head
  facet('ink', '0,84 22,80 30,104 0,112'),
  facet('lit', '0,0 24,3 38,24 0,26'),
  facet('mid', '38,24 24,3 42,18 46,52 36,50'),
  facet('ink', '0,27 38,25 37,50 0,57'),
  facet('amber', '0,33 33,31 32,44 0,50'),
  facet('low', '0,59 36,52 44,54 32,80 14,92 0,94'),
  facet('dark', '0,68 14,66 10,86 0,88'),
].join('');

/** Painted over, and still to be read: the number of the gate. */
const gate = `<path d="M${x - 52},${top + 162}h24v6l-12,22h-8l12,-21h-16z" fill="#7f4824"/>`;

/** From a place on the suit to the cell that holds it. */
const lead = (from: readonly [number, number], to: readonly [number, number]) => {
  const [fromX, fromY] = [x + from[0], top + from[1]];
  const bend = to[0] + (to[0] < x ? 44 : -44);
  const path = `M${fromX},${fromY}L${bend},${to[1]}H${to[0]}`;
  return (
    `<path d="${path}" fill="none" stroke="#05080c" stroke-width="6" stroke-opacity="0.5"/>` +
    `<path d="${path}" fill="none" stroke="#9fc0d8" stroke-width="2"/>` +
    `<circle cx="${fromX}" cy="${fromY}" r="9" fill="#05080c" fill-opacity="0.7"/><circle cx="${fromX}" cy="${fromY}" r="5" fill="${color.amber}"/>`
  );
};

/** Middles of the five places at either side. */
const rows = [128, 258, 388, 518, 648] as const;
const [left, right] = [116, width - 116];
const leads = [
  lead([-42, 46], [left, rows[0]]),
  lead([-16, 104], [left, rows[1]]),
  lead([-108, 322], [left, rows[2]]),
  lead([-66, 352], [left, rows[3]]),
  lead([38, 16], [right, rows[0]]),
  lead([48, 164], [right, rows[1]]),
  lead([116, 270], [right, rows[2]]),
  lead([58, 340], [right, rows[3]]),
  lead([60, 574], [right, rows[4]]),
].join('');

/** The pistol hangs on the thigh, the blade leans at the wall. */
const pistol = `<path d="M${x - 78},${top + 318}h26v16h-8l-4,48h-16z" fill="#18222d"/><path d="M${x - 76},${top + 314}h22v12h-22z" fill="#869cae"/>`;
const blade =
  `<g transform="translate(${x - 146},${top + 388}) rotate(5) scale(0.78)"><path d="M-9,0L0,-34L9,0V196H-9Z" fill="#b9c9d6"/><path d="M0,-34L9,0V196H0Z" fill="#8399ab"/>` +
  `<path d="M-24,196H24V206H-24Z" fill="#35485a"/><path d="M-6,206H6V262H-6Z" fill="#7f4824"/><path d="M-8,262H8V272H-8Z" fill="#5d7386"/></g>` +
  lead([-152, 500], [left, rows[4]]);

/** The locker: back wall with its ribs, lights along both sides, the plate on which it stands. */
const [from, to] = [148, width - 148];
const locker =
  gradient('back', [
    [0, '#2d3d4d'],
    [0.5, '#1a2530'],
    [1, '#0d131b'],
  ]) +
  cut([from - 12, 24, to - from + 24, height - 48, 34], { fill: '#0b1118', line: color.edge, lineWidth: 3 }) +
  cut([from, 36, to - from, height - 72, 28], { fill: 'url(#back)' }) +
  [0, 1, 2, 3, 4, 5].map((i) => rect(from + 6, 120 + i * 96, to - from - 12, 3, '#05080c66')).join('') +
  shine(x, 250, 220, 330, [
    [0, '#ffd29a', 0.5],
    [0.5, '#a97a45', 0.2],
    [1, '#a97a45', 0],
  ]) +
  [from + 10, to - 16]
    .map(
      (at) =>
        blurred(rect(at - 6, 90, 18, height - 210, '#ffb35c'), 9) +
        rect(at, 84, 6, height - 198, '#ffe3b8', 3),
    )
    .join('') +
  `<ellipse cx="${x}" cy="${top + 608}" rx="182" ry="36" fill="#05080c"/>` +
  `<ellipse cx="${x}" cy="${top + 602}" rx="178" ry="33" fill="#22313f" stroke="${color.edgeBright}" stroke-width="3"/>` +
  `<ellipse cx="${x}" cy="${top + 602}" rx="150" ry="25" fill="#5b452c" stroke="${color.amber}" stroke-width="2"/>` +
  blurred(`<ellipse cx="${x}" cy="${top + 604}" rx="104" ry="14" fill="#05080c"/>`, 6);

pictures(
  'uiRes/equipbuild',
  {
    locker: drawing(
      width,
      height,
      `${rimLight('rim', 1, '#ffe0b0', '#ffb35c', 0.9, 0.8)}${locker}<g filter="url(#rim)">${pistol}${body}${gate}</g>${leads}${blade}`,
    ),
  },
  { atlas: null },
);

/** Behind the pieces that make a set: as long as they differ, and once they are of one step. */
pictures('uiRes/equipbuild', {
  group: steelPlate(18, { fill: '#0f1721cc', line: color.edgeFaint }),
  group_lit: plate(18, { fill: '#3a2c12', line: color.gold }),
  grade: plate(7, { fill: '#0b1118e6', line: color.edge }),
});

/** The two kinds to choose from, and pieces that are not made yet. */
pictures('uiRes/equipbuild', {
  kind: plate(12, { fill: '#16202ce6', line: color.edge }),
  kind_on: plate(12, { fill: '#3a2a12', line: color.amber }),
  ...each(
    {
      empty_helmet: 'mining-helmet',
      empty_vest: 'armor-vest',
      empty_greaves: 'knee-pad',
      empty_boots: 'walking-boot',
      empty_gloves: 'gloves',
      empty_blade: 'switchblade',
      empty_pistol: 'colt-m1911',
      empty_necklace: 'double-necklace',
      empty_ring: 'diamond-ring',
      empty_earrings: 'pearl-earring',
    },
    (glyph) => icon(glyph, color.edge),
  ),
});

/** Rises when a piece has got its next level. */
pictures('uiRes/equipbuild', {
  fclip_suit_a: drawing(
    520,
    170,
    shine(260, 85, 250, 80, [
      [0, '#ffb35c', 0.7],
      [0.5, '#a9661f', 0.35],
      [1, '#a9661f', 0],
    ]) + letters('升阶成功', 260, 114, { size: 84, fill: paint('gold'), outline: '#5a2503' }, 'middle'),
  ),
});

/** Pieces of the general suits, and of the elite ones. */
signs('uiRes/equipbuild', {
  helmet_1: 'mining-helmet',
  helmet_2: 'samus-helmet',
  vest_1: 'armor-vest',
  vest_2: 'trench-body-armor',
  greaves_1: 'knee-pad',
  greaves_2: 'armored-pants',
  boots_1: 'walking-boot',
  boots_2: 'sonic-shoes',
  blade_1: 'switchblade',
  blade_2: 'lightning-saber',
  gloves_1: 'gloves',
  gloves_2: 'mechanical-arm',
  necklace_1: 'double-necklace',
  necklace_2: 'tribal-pendant',
  ring_1: 'diamond-ring',
  ring_2: 'frozen-ring',
  earrings_1: 'pearl-earring',
  earrings_2: 'heart-earrings',
  pistol_1: 'colt-m1911',
  pistol_2: 'zat-gun',
});
