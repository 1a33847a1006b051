import { stops } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { brassIn, bulb, clump, pipe, token } from './kit/fairground';
import { letters } from './kit/lettering';
import { glow, lot } from './kit/light';
import { cut, drawing, rect } from './kit/shapes';
import { color, paint } from './palette';

/** A fairground machine that looks like a tree: whoever shakes it gets what it drops. All pieces lie on one sheet. */
const [width, height] = [680, 760];
const sheet = (svg: string) => drawing(width, height, svg);

const [footX, footY] = [340, 596];

const branches = [
  ['M330,530C300,440 220,430 140,340', 18],
  ['M352,524C400,440 460,430 546,340', 18],
  ['M318,600C322,520 300,460 196,350', 30],
  ['M364,600C360,520 392,470 492,350', 30],
  ['M340,604C346,500 330,420 338,250', 40],
] as const;

const clamps = [562, 524, 486].map(
  (y, i) =>
    `<path d="M${298 + i * 4},${y}Q340,${y + 16} ${384 - i * 4},${y}v14Q340,${y + 30} ${298 + i * 4},${y + 14}Z" fill="#2b3948" stroke="#05080c" stroke-width="2"/>` +
    `<path d="M${300 + i * 4},${y + 2}Q340,${y + 18} ${382 - i * 4},${y + 2}" fill="none" stroke="#8aa2b7" stroke-width="2"/>`,
);

const drum = { rx: 268, ry: 52, high: 74 };
/** Painted boards around the drum, faded by thirty summers. */
const boards = Array.from({ length: 22 }, (_, i) => {
  const edge = (n: number) => {
    const angle = Math.PI - (n / 22) * Math.PI;
    return [footX + Math.cos(angle) * drum.rx, footY + 24 + Math.sin(angle) * drum.ry] as const;
  };
  const [[x1, y1], [x2, y2]] = [edge(i), edge(i + 1)];
  const light = 0.45 + 0.55 * Math.sin(((i + 3) / 24) * Math.PI);
  const [r, g, b] = i % 2 ? [176, 152, 112] : [138, 44, 34];
  const tint = `rgb(${[r, g, b].map((part = 0) => Math.round(part * light)).join()})`;
  return `<path d="M${x1},${y1}L${x2},${y2}v${drum.high}L${x1},${y1 + drum.high}Z" fill="${tint}"/>`;
}).join('');
const oval = (down: number, grow: number, fill: string, line = 'none', thick = 0) =>
  `<ellipse cx="${footX}" cy="${footY + down}" rx="${drum.rx + grow}" ry="${drum.ry + grow * 0.25}" fill="${fill}" stroke="${line}" stroke-width="${thick}"/>`;
const rimBulbs = Array.from({ length: 19 }, (_, i) => {
  const angle = Math.PI - ((i + 0.5) / 19) * Math.PI;
  return bulb(
    footX + Math.cos(angle) * (drum.rx + 2),
    footY + 26 + Math.sin(angle) * (drum.ry + 2),
    7,
    lot(i * 3 + 1) > 0.14,
  );
}).join('');

/** Tokens that lie on the drum and on the ground. */
const heap = (count: number, seed: number, [rx, ry]: readonly [number, number], down: number, size: number) =>
  Array.from({ length: count }, (_, i) => {
    const r = (n: number) => lot(seed + i * 7 + n);
    const angle = r(0) * 2 * Math.PI;
    const reach = Math.sqrt(r(1));
    return [
      footX + Math.cos(angle) * reach * rx,
      footY + down + Math.sin(angle) * reach * ry,
      r(2),
      r(3),
    ] as const;
  })
    .sort((a, b) => a[1] - b[1])
    .map(([x, y, turn, light]) => token(x, y, size, 0.78, (turn - 0.5) * 50, 0.5 + light * 0.45))
    .join('');

pictures(
  'uiRes/cashew',
  {
    img_cash_cow_1: sheet(
      `<ellipse cx="${footX}" cy="${footY + 116}" rx="326" ry="42" fill="#05080c" fill-opacity="0.7"/>` +
        oval(24 + drum.high + 8, 8, '#05080c') +
        boards +
        oval(24, 6, '#2b3948', '#8a5a24', 4) +
        oval(16, -8, '#1b2734', '#3c556d', 2) +
        glow(footX, footY + 10, 190, '#ffb04a', 0.3) +
        rimBulbs,
    ),
    img_cash_cow_2: sheet(
      [
        { x: 340, y: 150, radius: 138 },
        { x: 200, y: 230, radius: 112 },
        { x: 482, y: 228, radius: 114 },
      ]
        .map((ball) => clump({ ...ball, light: 0.5 }))
        .join(''),
    ),
    img_cash_cow_3: sheet(branches.map(([path, thick]) => pipe(path, thick)).join('') + clamps.join('')),
    img_cash_cow_4: sheet(
      clump({ x: 132, y: 322, radius: 94 }) + clump({ x: 236, y: 360, radius: 74, light: 0.92 }),
    ),
    img_cash_cow_5: sheet(
      clump({ x: 550, y: 322, radius: 94, light: 0.92 }) + clump({ x: 446, y: 362, radius: 74, light: 0.86 }),
    ),
    img_cash_cow_6: sheet(
      clump({ x: 340, y: 290, radius: 112, light: 0.94 }) +
        clump({ x: 232, y: 222, radius: 84 }) +
        clump({ x: 452, y: 226, radius: 86, light: 0.96 }) +
        clump({ x: 340, y: 146, radius: 106, light: 1.06 }),
    ),
    img_cash_cow_7: sheet(heap(60, 5, [150, 26], 18, 13) + heap(30, 91, [300, 16], 134, 12)),
  },
  { atlas: null },
);

/** The machine's own display, with bulbs around it. */
const [wide, high] = [480, 116];
const frameBulbs = [
  ...Array.from({ length: 15 }, (_, i) => [24 + i * 30.9, 10]),
  ...Array.from({ length: 15 }, (_, i) => [24 + i * 30.9, high - 10]),
]
  .map(([x = 0, y = 0], i) => bulb(x, y, 4.6, lot(i + 3) > 0.1))
  .join('');
pictures(
  'uiRes/cashew',
  {
    lab_cash_cow_frame3: drawing(
      wide,
      high,
      cut([0, 0, wide, high, 16], { fill: '#3a2412', line: brassIn(0.5), lineWidth: 3 }) +
        cut([16, 20, wide - 32, high - 40, 8], { fill: '#0b1017', line: '#05080c' }) +
        rect(20, 24, wide - 44, 2, '#ffffff14') +
        frameBulbs,
    ),
  },
  { atlas: null },
);

/** What a shake was multiplied by, before the light of all bulbs. */
const multiple = (count: number) => {
  const [x, y] = [230, 150];
  const beams = Array.from({ length: 24 }, (_, i) => {
    const at = (turn: number, reach: number) => {
      const angle = ((i + turn) / 24) * 2 * Math.PI;
      return `${(x + Math.cos(angle) * reach * 1.45).toFixed(1)},${(y + Math.sin(angle) * reach).toFixed(1)}`;
    };
    return i % 2 ? '' : `M${at(-0.5, 40)}L${at(-0.7, 150)}L${at(0.7, 150)}L${at(0.5, 40)}Z`;
  }).join('');
  const style = { size: 128, fill: paint('gold'), outline: '#5a2503', outlineWidth: 9 };
  return drawing(
    460,
    300,
    `<radialGradient id="beams">${stops([
      [0, color.gold, 0.6],
      [1, color.gold, 0],
    ])}</radialGradient>` +
      glow(x, y, 150, color.gold, 0.75) +
      `<path d="${beams}" fill="url(#beams)"/>` +
      letters(`${count}倍`, x, 196, style, 'middle'),
  );
};
pictures('uiRes/cashew', {
  fclip_award_crit_2: multiple(2),
  fclip_award_crit_3: multiple(3),
  fclip_award_crit_5: multiple(5),
  fclip_award_crit_10: multiple(10),
});
