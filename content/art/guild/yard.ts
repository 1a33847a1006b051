import { dusk } from '../daylight';
import { blurred, fog, gradient, height, mist, shine, wash, width } from '../kit/atmosphere';
import { pictures } from '../kit/Drawing';
import { glyph } from '../kit/icons';
import { lot } from '../kit/light';
import { drawing } from '../kit/shapes';
import {
  type Block,
  block,
  crate,
  gable,
  lamp,
  line,
  onLeft,
  onRight,
  pillar,
  round,
  type Spot,
  seen,
  shadow,
  sheet,
} from '../kit/solids';
import { city, giant, heaven, type Land } from '../land';
import { ring } from '../landmarks';
import { color } from '../palette';

/** The yard of a guild with its five places. Each stage of the hall adds to all of them. */

/** Where the walls meet, in the picture. */
const corner = [375, 604] as const;
const land: Land = { seed: 23, light: dusk, sun: [560, 800] };

const steel = '#6d8296';
const dark = '#46525f';
const rust = '#96583d';
const sand = '#b3946f';
const olive = '#7d8658';
const wood = '#96714a';
const lamplight = '#ffd58a';

/** Windows in a row, with their crosses. */
const windows = (side: 'left' | 'right', at: number, from: number, step: number, count: number, z: number) =>
  Array.from({ length: count }, (_, i) => {
    const [a, b] = [from + i * step, from + i * step + step * 0.6];
    const on = side === 'left' ? onLeft : onRight;
    const middle = (a + b) / 2;
    return (
      sheet('#0d131b', on(at, [a - 3, b + 3, z - 3, z + 27])) +
      sheet(lamplight, on(at, [a, b, z, z + 24])) +
      sheet('#0d131b', on(at, [middle - 1, middle + 1, z, z + 24])) +
      sheet('#fff3d0', on(at, [a, b, z + 14, z + 24]), 0.5)
    );
  }).join('');

const smoke = (spot: Spot, seed: number): string => {
  const [x, y] = seen(spot);
  const puffs = Array.from({ length: 7 }, (_, i) => {
    const size = 8 + i * 5;
    return `<ellipse cx="${x + i * 11 + lot(seed + i) * 8}" cy="${y - i * 19}" rx="${size}" ry="${size * 0.8}" fill="#fff" fill-opacity="${0.5 - i * 0.06}"/>`;
  });
  return mist(puffs.join(''), {
    seed,
    color: '#e8c8a8',
    grain: [0.03, 0.03],
    edge: [0.3, 0.7],
    opacity: 0.75,
  });
};

/** A row of bulbs between two points. */
function bulbs(from: Spot, to: Spot, count: number, sag: number): string {
  const at = (share: number): Spot => [
    from[0] + (to[0] - from[0]) * share,
    from[1] + (to[1] - from[1]) * share,
    from[2] + (to[2] - from[2]) * share - sag * 4 * share * (1 - share),
  ];
  const spots = Array.from({ length: count + 1 }, (_, i) => at(i / count));
  const lights = spots.slice(1, -1).map((spot) => {
    const [x, y] = seen(spot);
    return `${shine(x, y + 3, 11, 11, [
      [0, '#ffdf9e', 0.8],
      [1, '#ffdf9e', 0],
    ])}<circle cx="${x}" cy="${y + 3}" r="2.8" fill="#fff2c8"/>`;
  });
  return line('#1a1f26', 1.6, ...spots) + lights.join('');
}

/** A banner with the sign of the guilds. */
function banner(y: number, x: number, z: number, size: number): string {
  const cloth = onLeft(y, [x, x + size * 0.72, z, z + size]);
  const [left, top] = seen([x, y, z + size]);
  return (
    sheet('#c8701c', cloth) +
    sheet('#ffb24a', onLeft(y, [x, x + size * 0.72, z + size * 0.9, z + size])) +
    `<g transform="translate(${left},${top}) matrix(0.87 0.43 0 0.94 0 0)">${glyph('steelwing-emblem', size * 0.1, size * 0.22, size * 0.52, '#3a1d02')}</g>`
  );
}

/** What a lighthouse sends over the land. */
function beam(spot: Spot, reach: number, rise: number): string {
  const [x, y] = seen(spot);
  const id = `beam${reach < 0 ? 'Left' : 'Right'}`;
  const way = `gradientUnits="userSpaceOnUse" x1="${x}" y1="${y}" x2="${x + reach}" y2="${y + rise}"`;
  const fade = gradient(
    id,
    [
      [0, '#fff0c4', 0.75],
      [1, '#fff0c4', 0],
    ],
    way,
  );
  return `${fade}<path d="M${x},${y - 8}L${x + reach},${y + rise - 52}V${y + rise + 40}L${x},${y + 8}Z" fill="url(#${id})"/>`;
}

/** Where the guild sits together: a canteen first, then a house, in the end a lighthouse over all of it. */
function hall(stage: number): string {
  const parts = [shadow([110, 120, 0, 230, 190, 130]), lamp([230, 380, 0], [190, 80], '#ffb45c', 0.5)];
  if (stage > 2) {
    const [mx, my] = [150, 150];
    const top = 360;
    parts.push(
      pillar(steel, round(mx, my, 44, 8), 0, 250, 0.78),
      pillar('#d9dde0', round(mx, my, 36, 8), 236, 22, 0.98),
      pillar(rust, round(mx, my, 34, 8), 258, 54, 0.86),
      pillar(dark, round(mx, my, 44, 8), 312, 8),
      pillar('#ffe7b0', round(mx, my, 24, 8), 320, 34, 1),
      beam([mx, my, 338], 420, -74),
      beam([mx, my, 338], -330, -44),
      lamp([mx, my, 338], [150, 110], '#ffe2a0', 0.95),
      pillar(dark, round(mx, my, 34, 8), 354, 26, 0.1),
      line('#2a333d', 3, [mx, my, top + 16], [mx, my, top + 38]),
    );
  }
  parts.push(
    block('#5a6672', [104, 114, 0, 242, 202, 10]),
    block(stage > 1 ? sand : olive, [110, 120, 10, 230, 190, 74]),
    sheet('#05080c', onLeft(310, [110, 340, 10, 22]), 0.3),
    windows('right', 340, 146, 44, 3, 38),
    windows('left', 310, 132, 44, 1, 38),
    windows('left', 310, 268, 44, 1, 38),
    // the door, and its light on the steps
    sheet('#12181f', onLeft(310, [196, 252, 10, 72])),
    sheet('#ffdc9a', onLeft(310, [201, 247, 10, 68])),
    sheet('#fff6dc', onLeft(310, [212, 236, 10, 60]), 0.7),
    block('#7d8892', [188, 310, 0, 72, 22, 8]),
  );
  if (stage === 1) {
    parts.push(
      gable(rust, [110, 120, 84, 230, 190, 62], 'x', 12),
      block(dark, [286, 160, 92, 20, 20, 66]),
      smoke([296, 170, 166], 4),
    );
  } else {
    parts.push(
      block(dark, [102, 112, 84, 246, 206, 8]),
      line('#2a333d', 3, [104, 316, 92], [104, 316, 114], [346, 316, 114], [346, 114, 114]),
      ...[0, 1, 2, 3, 4, 5].map((i) => line('#2a333d', 2, [104 + i * 48, 316, 92], [104 + i * 48, 316, 114])),
      block('#b98e62', [124, 134, 92, 186, 148, 66]),
      windows('left', 282, 142, 42, 4, 112),
      windows('right', 310, 152, 42, 3, 112),
      gable(rust, [124, 134, 158, 186, 148, 58], 'x', 12),
      block(dark, [266, 166, 168, 20, 20, 56]),
      smoke([276, 176, 230], 4),
      banner(318, 132, 30, 54),
    );
  }
  parts.push(lamp([224, 330, 40], [90, 60], '#ffcf85', 0.55));
  return parts.join('');
}

/** The research centre: a glass dome in which something grows, later with a dish that listens. */
function lab(stage: number): string {
  const [x, y] = [268, 548];
  const dome = (mx: number, my: number, r: number) => {
    const rows = [
      [1, 0.9, 0.34],
      [0.9, 0.7, 0.28],
      [0.63, 0.06, 0.24],
    ] as const;
    let z = 26;
    const glass = rows.map(([from, to, high]) => {
      const part = pillar('#4fb7a8', round(mx, my, r * from, 10), z, r * high, to / from);
      z += r * high;
      return part;
    });
    return (
      pillar(steel, round(mx, my, r * 1.1, 10), 0, 26) +
      lamp([mx, my, 40], [r * 1.5, r * 1.1], '#4fe0c0', 0.5) +
      glass.join('') +
      lamp([mx, my, r * 0.5], [r * 0.9, r * 0.7], '#b8ffe4', 0.7) +
      sheet('#0d131b', onLeft(my + r * 1.06, [mx - 14, mx + 14, 0, 38])) +
      sheet('#b8ffe4', onLeft(my + r * 1.06, [mx - 10, mx + 10, 0, 34]))
    );
  };
  const parts = [shadow([x - 60, y - 60, 0, 120, 120, 90])];
  if (stage > 2)
    parts.push(
      line('#56687a', 7, [x - 96, y - 20, 0], [x - 96, y - 20, 190]),
      ...[40, 80, 120, 160].map((z) => line('#3a4856', 4, [x - 110, y - 20, z], [x - 82, y - 20, z])),
      pillar('#d6dde2', round(x - 96, y - 20, 16, 10), 186, 26, 2.4),
      lamp([x - 96, y - 20, 224], [40, 30], '#ff6a4c', 0.9),
    );
  if (stage > 1)
    parts.push(
      shadow([x - 20, y - 150, 0, 80, 80, 60]),
      dome(x + 20, y - 106, 42),
      line('#7c93a8', 9, [x + 14, y - 64, 20], [x + 8, y - 40, 20]),
    );
  parts.push(dome(x, y, 68));
  if (stage > 1)
    parts.push(
      pillar(steel, round(x - 30, y + 96, 17, 8), 0, 58),
      pillar(rust, round(x - 30, y + 96, 17, 8), 58, 12, 0.4),
    );
  return parts.join('');
}

/** The shop: a lorry that has found its place, with an awning and whatever it sells. */
function store(stage: number): string {
  const [x, y] = [520, 240];
  const stripes = (x0: number, y0: number, y1: number, z: number, reach: number) =>
    Array.from({ length: 8 }, (_, i) => {
      const step = (y1 - y0) / 8;
      const [a, b] = [y0 + i * step, y0 + (i + 1) * step];
      return sheet(i % 2 ? '#e9dcc0' : '#c85a2c', [
        [x0, a, z],
        [x0, b, z],
        [x0 + reach, b, z - 22],
        [x0 + reach, a, z - 22],
      ]);
    }).join('');
  const parts = [
    shadow([x, y, 0, 84, 190, 90]),
    lamp([x + 140, y + 90, 0], [120, 60], '#ffb45c', 0.55),
    // wheels, cab, box
    ...[y + 20, y + 150].map((at) => block('#1d232a', [x + 70, at, 0, 16, 28, 26])),
    block('#4d7f92', [x + 6, y + 178, 14, 74, 44, 56]),
    sheet('#12202b', onLeft(y + 222, [x + 14, x + 72, 42, 64])),
    sheet('#ffe7a8', onLeft(y + 222, [x + 12, x + 22, 20, 28])),
    sheet('#ffe7a8', onLeft(y + 222, [x + 64, x + 74, 20, 28])),
    block(steel, [x, y, 18, 86, 174, 82]),
    sheet('#0d131b', onRight(x + 86, [y + 14, y + 160, 34, 88])),
    sheet('#ffcf85', onRight(x + 86, [y + 18, y + 156, 38, 84])),
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      sheet(
        ['#8a4a2c', '#3f6a7a', '#6c7a48'][i % 3] ?? '',
        onRight(x + 87, [y + 24 + i * 22, y + 40 + i * 22, 38, 52 + lot(i + 3) * 16]),
      ),
    ),
    block(wood, [x + 92, y + 20, 0, 22, 130, 32]),
    stripes(x + 84, y + 8, y + 166, 96, 46),
    line('#2a333d', 2.5, [x + 130, y + 8, 0], [x + 130, y + 8, 74]),
    line('#2a333d', 2.5, [x + 130, y + 166, 0], [x + 130, y + 166, 74]),
    lamp([x + 110, y + 88, 60], [90, 60], '#ffd58a', 0.6),
  ];
  if (stage > 1)
    parts.push(
      crate(x + 150, y + 6, 0, 34, 1),
      crate(x + 154, y + 46, 0, 28, 2),
      crate(x + 152, y + 10, 28, 26, 4),
      pillar(rust, round(x + 20, y + 246, 15, 8), 0, 34),
      pillar(olive, round(x + 54, y + 250, 15, 8), 0, 34),
    );
  if (stage > 2)
    parts.push(
      // a sign on the roof
      line('#2a333d', 3, [x + 84, y + 40, 100], [x + 84, y + 40, 120]),
      line('#2a333d', 3, [x + 84, y + 130, 100], [x + 84, y + 130, 120]),
      sheet('#12181f', onRight(x + 85, [y + 28, y + 142, 112, 158])),
      sheet('#ffb24a', onRight(x + 86, [y + 32, y + 138, 116, 154])),
      sheet('#5a2c08', onRight(x + 86, [y + 38, y + 132, 122, 148])),
      lamp([x + 86, y + 85, 134], [90, 46], '#ffb45c', 0.75),
    );
  return parts.join('');
}

/** Boxes that members have given: more from stage to stage, in the end with a crane for them. */
function boxes(stage: number): string {
  const [x, y] = [566, 814];
  const piles: readonly (readonly [dx: number, dy: number, dz: number, size: number])[] = [
    [0, 0, 0, 52],
    [58, -6, 0, 44],
    [6, 58, 0, 40],
    [56, 46, 0, 50],
    [8, 6, 43, 40],
    [62, 50, 41, 36],
    [-52, 10, 0, 46],
    [60, -2, 36, 34],
    [-46, 62, 0, 40],
    [-46, 16, 38, 34],
  ];
  const shown = piles.slice(0, stage * 3 + 1);
  const sorted = shown
    .map((pile, i) => ({ pile, i }))
    .sort((a, b) => a.pile[0] + a.pile[1] + a.pile[2] * 0.02 - b.pile[0] - b.pile[1] - b.pile[2] * 0.02);
  const parts = [
    sheet(
      '#3a3f42',
      [
        [x - 76, y - 40, 0],
        [x + 130, y - 40, 0],
        [x + 130, y + 122, 0],
        [x - 76, y + 122, 0],
      ],
      0.75,
    ),
    line('#d98a2c', 3, [x - 70, y + 116, 0], [x + 124, y + 116, 0], [x + 124, y - 34, 0]),
    shadow([x - 40, y, 0, 140, 90, 76]),
  ];
  if (stage > 2)
    parts.push(
      line('#d98a2c', 7, [x - 64, y - 34, 0], [x - 64, y - 34, 132]),
      line('#8a5a1c', 3, [x - 64, y - 34, 132], [x - 64, y + 80, 118]),
      line('#d98a2c', 6, [x - 64, y - 34, 118], [x - 64, y + 90, 118]),
    );
  parts.push(...sorted.map(({ pile: [dx, dy, dz, size], i }) => crate(x + dx, y + dy, dz, size, i + 11)));
  if (stage > 2)
    parts.push(
      line('#1a1f26', 2, [x - 64, y + 84, 118], [x - 64, y + 84, 84]),
      crate(x - 80, y + 70, 54, 30, 5),
    );
  // the one that is open for everybody
  const [ox, oy] = [x + 84, y + 104];
  parts.push(
    lamp([ox + 16, oy + 16, 10], [90, 56], '#ffc332', 0.75),
    block('#c98a34', [ox, oy, 0, 36, 30, 24]),
    sheet('#ffe9a8', [
      [ox + 4, oy + 4, 24],
      [ox + 32, oy + 4, 24],
      [ox + 32, oy + 26, 24],
      [ox + 4, oy + 26, 24],
    ]),
    sheet('#7d5018', [
      [ox, oy, 24],
      [ox + 36, oy, 24],
      [ox + 36, oy - 12, 46],
      [ox, oy - 12, 46],
    ]),
    lamp([ox + 18, oy + 14, 34], [46, 40], '#fff0b0', 0.9),
  );
  return parts.join('');
}

/** The board with the bounties, a lamp over it, and what one drives there with. */
function board(stage: number): string {
  const [x, y] = [790, 612];
  const papers = Array.from({ length: 5 + stage * 2 }, (_, i) => {
    const [a, z] = [x + 10 + (i % 6) * 21 + lot(i) * 5, 40 + Math.floor(i / 6) * 34 + lot(i + 9) * 6];
    const tint = ['#f1ead6', '#e0cfa4', '#f7f2e4', '#e8b06a'][Math.floor(lot(i + 30) * 4)] ?? '#f1ead6';
    return sheet(tint, onLeft(y + 11, [a, a + 15, z, z + 22]));
  });
  const jeep = (jx: number, jy: number, tint: string) =>
    shadow([jx, jy, 0, 50, 96, 40]) +
    [jy + 8, jy + 66].map((at) => block('#171c22', [jx + 40, at, 0, 12, 22, 20])).join('') +
    block(tint, [jx, jy, 10, 50, 96, 22]) +
    block('#2b353f', [jx + 4, jy + 20, 32, 42, 40, 20]) +
    sheet('#7fa8b8', onLeft(jy + 60, [jx + 7, jx + 43, 34, 49])) +
    sheet('#ffe7a8', onLeft(jy + 96, [jx + 4, jx + 14, 17, 25])) +
    sheet('#ffe7a8', onLeft(jy + 96, [jx + 36, jx + 46, 17, 25])) +
    block('#171c22', [jx + 12, jy - 6, 14, 26, 6, 24]);
  return [
    ...(stage > 1 ? [jeep(x + 96, y - 118, '#8a8f58')] : []),
    ...(stage > 2 ? [jeep(x + 22, y - 138, '#a8683f')] : []),
    shadow([x, y, 0, 146, 10, 110]),
    lamp([x + 70, y + 70, 0], [140, 64], '#ffb45c', 0.6),
    block(dark, [x, y, 0, 8, 8, 116]),
    block(dark, [x + 138, y, 0, 8, 8, 116]),
    block(wood, [x + 2, y + 2, 32, 142, 8, 76]),
    ...papers,
    gable(rust, [x - 4, y - 6, 112, 154, 24, 20], 'x', 4),
    lamp([x + 72, y + 20, 84], [96, 66], '#ffe0a0', 0.6),
    block('#7a5a3a', [x + 30, y + 40, 0, 80, 16, 12]),
  ].join('');
}

/** Somebody of the guild. */
function somebody(x: number, y: number, clothes: string): string {
  return (
    shadow([x, y, 0, 9, 9, 46], 0.35) +
    block('#252c34', [x, y, 0, 10, 9, 18]) +
    block(clothes, [x - 1, y - 1, 18, 12, 11, 19]) +
    block('#d8a67c', [x + 2, y + 1, 37, 7, 7, 9]) +
    block('#2b333c', [x + 1, y, 45, 9, 9, 4])
  );
}

const clothes = ['#8a4a3a', '#4f7f9a', '#7d8658', '#a88448', '#7a5a8a'] as const;
/** Where they stand: the more there is, the more come. */
const company = [
  [300, 420],
  [326, 432],
  [700, 620],
  [560, 520],
  [470, 560],
  [452, 584],
  [420, 760],
  [500, 690],
] as const;

const people = (stage: number): string =>
  company
    .slice(0, stage * 3 - 1)
    .map(([x, y], i) => somebody(x, y, clothes[i % clothes.length] ?? ''))
    .join('');

/** Plates that were once cars and ships, along both sides of the yard. */
function walls(stage: number): string {
  const high = 44 + stage * 14;
  const tints = [dark, rust, steel, '#5a4a40', '#54606c'];
  const plates = (along: 'x' | 'y') =>
    Array.from({ length: 12 }, (_, i) => {
      const seed = i + (along === 'x' ? 40 : 90);
      const at = i * 46 + 6;
      const top = high * (0.8 + lot(seed) * 0.45);
      const tint = tints[Math.floor(lot(seed + 5) * tints.length)] ?? dark;
      const size: Block = along === 'x' ? [at, -10, 0, 47, 10, top] : [-10, at, 0, 10, 47, top];
      const mark =
        lot(seed + 8) < 0.4
          ? along === 'x'
            ? sheet('#0d131b', onLeft(0.5, [at + 8, at + 38, top * 0.4, top * 0.55]), 0.5)
            : sheet('#0d131b', onRight(0.5, [at + 8, at + 38, top * 0.4, top * 0.55]), 0.5)
          : '';
      return block(tint, size) + mark;
    }).join('');
  const tower = (x: number, y: number) =>
    [
      [x, y],
      [x + 34, y],
      [x, y + 34],
      [x + 34, y + 34],
    ]
      .map(([a = 0, b = 0]) => line('#2f3842', 5, [a, b, 0], [a, b, high + 60]))
      .join('') +
    block(steel, [x - 8, y - 8, high + 56, 50, 50, 8]) +
    block(dark, [x - 2, y - 2, high + 64, 38, 38, 34]) +
    sheet(lamplight, onLeft(y + 36.5, [x + 4, x + 30, high + 74, high + 92])) +
    sheet(lamplight, onRight(x + 36.5, [y + 4, y + 30, high + 74, high + 92])) +
    gable(rust, [x - 2, y - 2, high + 98, 38, 38, 18], 'x', 6) +
    lamp([x + 30, y + 30, high + 82], [90, 60], '#ffd890', 0.55);
  return [
    ...(stage > 1 ? [tower(420, -34)] : []),
    ...(stage > 2 ? [tower(-34, 420)] : []),
    plates('y'),
    plates('x'),
  ].join('');
}

/** Trodden earth with ways from the hall's door to each place. */
function ground(): string {
  const earth = gradient(
    'earth',
    [
      [0, '#8a6446'],
      [0.3, '#6f513c'],
      [0.6, '#594539'],
      [0.8, '#3a3230'],
      [0.95, '#0d131b'],
    ],
    'gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="1000"',
  );
  const shape = 'M0,0L-600,297V1100H600V297Z';
  const ways = [
    [224, 330, 330, 430, 470, 560],
    [268, 640, 360, 620, 470, 560],
    [690, 330, 620, 440, 470, 560],
    [680, 900, 600, 760, 470, 560],
    [860, 690, 700, 660, 470, 560],
    [1100, 1200, 760, 800, 470, 560],
  ]
    .map(([x1 = 0, y1 = 0, x2 = 0, y2 = 0, x3 = 0, y3 = 0]) => {
      const [from, by, to] = [seen([x1, y1, 0]), seen([x2, y2, 0]), seen([x3, y3, 0])];
      return `M${from.join()}Q${by.join()} ${to.join()}`;
    })
    .join('');
  const trodden = (thickness: number, opacity: number) =>
    `<path d="${ways}" fill="none" stroke="#e8bd8c" stroke-width="${thickness}" stroke-opacity="${opacity}" stroke-linejoin="round" stroke-linecap="round"/>`;
  const stains = Array.from({ length: 46 }, (_, i) => {
    const [x, y] = [(lot(i + 3) - 0.5) * 820, 120 + lot(i + 70) * 640];
    const size = 3 + lot(i + 20) * 9;
    return `<ellipse cx="${x.toFixed(0)}" cy="${(y + Math.abs(x) * 0.5).toFixed(0)}" rx="${size.toFixed(1)}" ry="${(size * 0.45).toFixed(1)}" fill="${lot(i) < 0.5 ? '#2a211d' : '#b98a5e'}" fill-opacity="0.45"/>`;
  });
  return (
    earth +
    `<path d="${shape}" fill="url(#earth)"/>` +
    mist(`<path d="${shape}" fill="#fff"/>`, {
      seed: 8,
      color: '#20191a',
      grain: [0.008, 0.02],
      edge: [0.42, 0.72],
      opacity: 0.5,
    }) +
    blurred(trodden(54, 0.2) + trodden(26, 0.16), 5) +
    stains.join('')
  );
}

const yard = (stage: number) =>
  drawing(
    width,
    height,
    [
      `<g transform="translate(0,-372)">${heaven(land)}${city(land, 'far', 985, 240)}${giant(land, ring, [210, 985, 0.56])}${fog(820, 200, dusk.fog, 4, 0.9)}</g>`,
      wash(560, height - 560, [
        [0, '#c98a58'],
        [0.1, '#6d4d38'],
        [0.4, '#2a2628'],
        [1, color.ink],
      ]),
      fog(500, 170, dusk.fog, 9, 0.75),
      `<g transform="translate(${corner.join()})">`,
      ground(),
      walls(stage),
      hall(stage),
      store(stage),
      lab(stage),
      ...(stage > 1
        ? [bulbs([346, 316, 96], [604, 268, 102], 9, 16), bulbs([104, 316, 96], [230, 470, 84], 7, 12)]
        : []),
      people(stage),
      board(stage),
      boxes(stage),
      '</g>',
      wash(1318, height - 1318, [
        [0, color.ink, 0],
        [0.24, color.ink, 0.85],
        [1, color.ink],
      ]),
    ].join(''),
  );

/** A place seen from near, for the head of its window; the light of the evening comes in from the left. */
function closeUp(things: string, [x, y]: readonly [number, number], zoom: number, high = 190) {
  const wide = 638;
  const shade = wash(0, high, [
    [0, color.ink, 0.3],
    [0.3, color.ink, 0],
    [0.6, color.ink, 0],
    [1, color.ink, 0.85],
  ]);
  const sky = wash(0, high, [
    [0, '#5d4038', 1],
    [1, '#b0703c', 1],
  ]);
  const place = `translate(${wide / 2 - x * zoom},${high / 2 - y * zoom}) scale(${zoom})`;
  return drawing(wide, high, `${sky}<g transform="${place}">${ground()}${things}</g>${shade}`);
}

pictures(
  'uiRes/guild',
  {
    ...Object.fromEntries([1, 2, 3].map((stage) => [`yard_${stage}.jpg`, yard(stage)])),
    'at_task.jpg': closeUp(
      board(3) +
        somebody(800, 690, '#4f7f9a') +
        somebody(822, 694, '#8a4a3a') +
        somebody(900, 730, '#7d8658'),
      [168, 582],
      1.3,
    ),
    'at_research.jpg': closeUp(lab(3) + somebody(330, 560, '#d8dcd8'), [-190, 318], 1.36),
    'at_store.jpg': closeUp(store(3) + somebody(690, 330, '#a88448'), [215, 372], 1.24),
    'store_front.jpg': closeUp(
      store(3) +
        somebody(690, 330, '#a88448') +
        somebody(704, 384, '#4f7f9a') +
        somebody(724, 400, '#8a4a3a') +
        somebody(660, 470, '#7d8658'),
      [186, 362],
      1.12,
      270,
    ),
    'store_room.jpg': closeUp(
      boxes(3) + somebody(720, 800, '#7d8658') + somebody(560, 960, '#4f7f9a'),
      [-206, 616],
      1.5,
      300,
    ),
    'at_box.jpg': closeUp(boxes(3) + somebody(700, 800, '#7d8658'), [-200, 606], 1.34),
    'at_hall.jpg': closeUp(hall(3) + somebody(300, 380, '#4f7f9a'), [30, 150], 0.92),
  },
  { atlas: null },
);
