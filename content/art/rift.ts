import { gradient } from './kit/atmosphere';
import { stamp } from './kit/controls';
import { crystal, crystalSides } from './kit/crystals';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { glow, lot } from './kit/light';
import { drawing, plate, rect } from './kit/shapes';
import { color, paint } from './palette';

/**
 * The rift where a piece of the Ring came down, with the galleries of its miners: the view that the prize board is made
 * of. No filters: the rasteriser can't draw them where a piece leaves them out.
 */
const [width, height] = [700, 468];
const middle = 356;

interface Wall {
  /** Half of what lies open between the walls, at the top and at the bottom. */
  readonly open: readonly [number, number];
  readonly top: number;
  readonly colors: readonly [top: string, foot: string];
  readonly edge: string;
  readonly seed: number;
}

/** From the far end of the rift to the near one. */
const walls: readonly Wall[] = [
  { open: [92, 26], top: 96, colors: ['#c9a582', '#86aeb8'], edge: '#f3d3a2', seed: 3 },
  { open: [150, 54], top: 70, colors: ['#a07f67', '#5690a2'], edge: '#ecc08c', seed: 17 },
  { open: [214, 104], top: 38, colors: ['#7a6454', '#3a6f87'], edge: '#d6a673', seed: 29 },
  { open: [280, 176], top: 8, colors: ['#57493f', '#265269'], edge: '#b88a60', seed: 41 },
  { open: [338, 262], top: -20, colors: ['#3b3431', '#193a4d'], edge: '#8f6c4e', seed: 59 },
];

/** Steps of one side, from the top down to the ground. */
function steps({ open, top, seed }: Wall, side: 1 | -1): readonly (readonly [number, number])[] {
  const points: (readonly [number, number])[] = [];
  const count = 9;
  for (let i = 0; i <= count; i++) {
    const share = i / count;
    const half = open[0] + (open[1] - open[0]) * share + (lot(seed + i * 3 + side) - 0.5) * 34;
    const y = top + (height - top) * share + lot(seed + i * 5 + side) * 12;
    const x = middle + side * half;
    points.push([x, y], [x - side * (6 + lot(seed + i * 7) * 12), y + 10 + lot(seed + i) * 14]);
  }
  return points;
}

const side = (wall: Wall, index: number, way: 1 | -1) => {
  const points = steps(wall, way);
  const outer = way > 0 ? width + 10 : -10;
  const line = points.map(([x, y]) => `${x.toFixed(1)},${y.toFixed(1)}`).join('L');
  const strata = [0.18, 0.34, 0.5, 0.66, 0.82].map((share, i) => {
    const [x, y] = points[Math.floor(share * (points.length - 1))] ?? [0, 0];
    const far = x + way * (30 + lot(wall.seed + i * 9) * 120);
    return `M${x.toFixed(1)},${(y + 6).toFixed(1)}L${far.toFixed(1)},${(y + 2 + lot(wall.seed + i) * 16).toFixed(1)}`;
  });
  return (
    `<path d="M${outer},${wall.top - 24}L${line}L${outer},${height + 10}Z" fill="url(#wall${index})"/>` +
    `<path d="${strata.join('')}" stroke="#05080c" stroke-opacity="0.28" stroke-width="3" fill="none"/>` +
    `<path d="M${line}" fill="none" stroke="${wall.edge}" stroke-width="2.4" stroke-opacity="0.75" stroke-linejoin="round"/>`
  );
};

/** The way into a gallery: timber around a lit hole, and a lamp over it. */
const gallery = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x},${y}) scale(${scale})">${glow(0, -22, 54, '#ffb04a', 0.6)}` +
  `<path d="M-20,0V-34L-11,-46H11L20,-34V0Z" fill="#ffc56b"/><path d="M-13,0V-30L-7,-38H7L13,-30V0Z" fill="#8a4a16"/><path d="M-7,0V-24L0,-30L7,-24V0Z" fill="#2a1408"/>` +
  '<path d="M-24,0V-36L-13,-50H13L24,-36V0H18V-33L10,-44H-10L-18,-33V0Z" fill="#4a3018" stroke="#1a0f06" stroke-width="1.5"/>' +
  '<path d="M-34,0H34V5H-34Z" fill="#3a2614"/></g>';

const ladder = (x: number, from: number, to: number, lean: number) => {
  const rungs = Array.from({ length: Math.floor((to - from) / 9) }, (_, i) => {
    const y = from + i * 9 + 4;
    return `M${(x + lean * ((y - from) / (to - from)) - 5).toFixed(1)},${y}h10`;
  }).join('');
  return `<path d="M${x - 5},${from}L${x - 5 + lean},${to}M${x + 5},${from}L${x + 5 + lean},${to}${rungs}" stroke="#2a1a0c" stroke-width="2.4" fill="none"/>`;
};

/** A rope bridge with lamps, some boards are missing. */
const bridge = ([x1, y1]: readonly [number, number], [x2, y2]: readonly [number, number], sag: number) => {
  const at = (share: number) => [
    x1 + (x2 - x1) * share,
    y1 + (y2 - y1) * share + sag * 4 * share * (1 - share),
  ];
  const boards = Array.from({ length: 34 }, (_, i) => i)
    .filter((i) => lot(i + 7) > 0.16)
    .map((i) => {
      const [x = 0, y = 0] = at((i + 0.5) / 34);
      return `M${(x - 4).toFixed(1)},${y.toFixed(1)}h8v5h-8Z`;
    })
    .join('');
  const ropes = Array.from({ length: 12 }, (_, i) => {
    const [x = 0, y = 0] = at((i + 0.5) / 12);
    return `M${x.toFixed(1)},${y.toFixed(1)}v-20`;
  }).join('');
  const lamps = [0.24, 0.5, 0.76].map((share) => {
    const [x = 0, y = 0] = at(share);
    return `${glow(x, y - 16, 26, '#ffb84d', 0.75)}<circle cx="${x}" cy="${y - 16}" r="3.4" fill="#fff3d0"/>`;
  });
  const rail = `M${x1},${y1 - 20}Q${(x1 + x2) / 2},${(y1 + y2) / 2 - 20 + sag * 2} ${x2},${y2 - 20}`;
  return `<path d="${rail}${ropes}" stroke="#140d08" stroke-width="2" fill="none"/><path d="${boards}" fill="#2a1b10"/>${lamps.join('')}`;
};

/** The piece of the Ring, still on edge at the end of the rift. */
const piece = Array.from({ length: 9 }, (_, i) => {
  const at = (turn: number, reach: number) => {
    const angle = ((200 + turn * 15.5) * Math.PI) / 180;
    return `${(middle + 8 + Math.cos(angle) * reach).toFixed(1)},${(150 + Math.sin(angle) * reach).toFixed(1)}`;
  };
  if (i === 6) return '';
  return `M${at(i, 112)}L${at(i + 0.9, 112)}L${at(i + 0.9, 88)}L${at(i, 88)}Z`;
}).join('');

/** Crystals where the light comes from. */
const field = (y: number, half: number, size: number, count: number, seed: number) =>
  Array.from({ length: count }, (_, i) => {
    const x = middle + (lot(seed + i * 3) - 0.5) * 2 * half;
    const high = size * (0.6 + lot(seed + i * 5) * 0.8);
    const down = y + lot(seed + i * 7) * size * 0.22;
    return [x, down, high] as const;
  })
    .sort((a, b) => a[1] - b[1])
    .map(([x, down, high]) =>
      crystal(
        +x.toFixed(1),
        +down.toFixed(1),
        +(high * 0.3).toFixed(1),
        +high.toFixed(1),
        (x - middle) / (half / 24),
      ),
    )
    .join('');

const [far, second, third, fourth, near] = walls.map((wall, i) => side(wall, i, 1) + side(wall, i, -1));

const view = [
  crystalSides,
  gradient('sky', [
    [0, '#22384a'],
    [0.16, '#57656c'],
    [0.3, '#d99a5c'],
    [0.42, '#ffd28c'],
    [0.6, '#8fb4b4'],
    [1, '#3f8fa8'],
  ]),
  ...walls.map(({ colors }, i) =>
    gradient(`wall${i}`, [
      [0, colors[0]],
      [0.55, colors[0]],
      [1, colors[1]],
    ]),
  ),
  rect(0, 0, width, height, 'url(#sky)'),
  glow(middle - 30, 150, 170, '#ffe2ac', 0.85),
  `<path d="${piece}" fill="#6a5a52" stroke="#ffe2ac" stroke-width="1.6"/>`,
  far,
  glow(middle, 400, 190, '#7fe6ff', 0.7),
  second,
  field(420, 44, 46, 9, 5),
  gallery(246, 196, 0.55),
  gallery(480, 236, 0.6),
  third,
  glow(middle, 452, 230, '#4cc3e8', 0.55),
  field(454, 104, 78, 12, 23),
  ladder(196, 236, 330, 10),
  gallery(190, 236, 0.9),
  gallery(176, 372, 0.8),
  gallery(536, 300, 0.95),
  bridge([120, 208], [596, 190], 34),
  fourth,
  field(486, 184, 104, 9, 71),
  gallery(104, 292, 1.25),
  gallery(606, 196, 1.1),
  ladder(604, 198, 330, -14),
  gallery(598, 398, 1.2),
  near,
].join('');

/** Hatches of the board are a little larger than its cells, which lie so far from each other. */
const [cell, hatchSize] = [102, 112];
const [across, down] = [(width - cell) / 5, (height - cell) / 3];

/** A piece of the view as a hatch: one lifts it to look behind. */
const hatch = (index: number) => {
  const [x, y] = [(index % 6) * across, Math.floor(index / 6) * down];
  // the view is a little smaller than the board with its outer hatches
  const scale = (width + 10) / width;
  const end = hatchSize;
  return drawing(
    end,
    end,
    `<g transform="translate(${(-x).toFixed(1)},${(-y).toFixed(1)}) scale(${scale.toFixed(4)},${((height + 10) / height).toFixed(4)})">${view}</g>` +
      `<path d="M0,0H12L0,12ZM${end},${end}H${end - 12}L${end},${end - 12}Z" fill="#0b1118"/>` +
      `<path d="M2,${end - 2}V12L12,2H${end - 2}" fill="none" stroke="#fff" stroke-opacity="0.55" stroke-width="3"/>` +
      `<path d="M${end - 2},2V${end - 12}L${end - 12},${end - 2}H2" fill="none" stroke="#05080c" stroke-opacity="0.6" stroke-width="4"/>` +
      `<circle cx="${end / 2}" cy="${end - 13}" r="4" fill="#05080c" fill-opacity="0.55"/><circle cx="${end / 2}" cy="${end - 14}" r="3" fill="#e8d8b8" fill-opacity="0.8"/>`,
  );
};

pictures(
  'uiRes/treasures',
  Object.fromEntries(
    Array.from({ length: 24 }, (_, i) => [`img_puzzle_${String(i + 1).padStart(2, '0')}`, hatch(i)]),
  ),
);

/** The whole view, as dark as it is behind the hatches. */
pictures(
  'uiRes/treasures',
  { 'rift.jpg': drawing(width, height, view + rect(0, 0, width, height, '#0b1118d9')) },
  { atlas: null },
);

pictures('uiRes/common2', {
  /** A place that nothing lies in yet. */
  /** Layers of the board: the open one, and the other. */
  ty_btn_04: plate(14, { fill: paint('amberDark'), line: color.amber }),
  ty_btn_02_bg: plate(14, { fill: '#1b2734', line: color.edge }),
});

pictures('uiRes/treasures', {
  found: stamp('已找到', color.gain),
  /** Another prize can be chosen. */
  exchange: drawing(
    44,
    44,
    `<circle cx="22" cy="22" r="20" fill="${color.ink}" stroke="${color.edgeBright}" stroke-width="2"/>${glyph('cycle', 9, 9, 26, color.value)}`,
  ),
  /** Behind the first of the top prizes. */
  spotlight: drawing(240, 200, glow(120, 100, 100, color.gold, 0.55)),
});
