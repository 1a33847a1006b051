import { afterglow } from '../daylight';
import { fog, gradient, shine, wash } from '../kit/atmosphere';
import { pictures } from '../kit/Drawing';
import { glyph, icon } from '../kit/icons';
import { lot } from '../kit/light';
import { cut, drawing, rect, sliced } from '../kit/shapes';
import { city, heaven, type Land } from '../land';
import { color, paint } from '../palette';

/** Who does what in a guild: keeps the key, rings the bell, holds the ladle, carries. */
pictures('uiRes/guild1', {
  office_1: icon('key', paint('brass'), 60),
  office_2: icon('ringing-bell', paint('brass'), 60),
  office_3: icon('ladle', paint('brass'), 60),
  office_4: icon('backpack', paint('iron'), 60),
});

pictures('uiRes/guild', {
  funds: icon('strongbox', color.amber, 48),
  /** Over every other row of a list. */
  stripe: sliced(12, 12, '4,4,4,4', rect(0, 0, 12, 12, '#5e7f9e1f', 3)),
});

const pin = (x: number, y: number, tint: string) =>
  `<circle cx="${x + 2}" cy="${y + 4}" r="7" fill="#000" fill-opacity="0.4"/><circle cx="${x}" cy="${y}" r="7" fill="${tint}"/><circle cx="${x - 2}" cy="${y - 2}" r="2.4" fill="#fff" fill-opacity="0.7"/>`;

const [wide, high] = [702, 330];

/** The board beside the door: the guild's flag, and a sheet with room for what the leader has to say. */
const board = (): string => {
  const planks = Array.from({ length: 7 }, (_, i) => {
    const y = i * 48;
    const tint = ['#5f452f', '#664b33', '#59402b'][i % 3];
    return `<rect y="${y}" width="${wide}" height="47" fill="${tint}"/><rect y="${y}" width="${wide}" height="2" fill="#ffdca0" fill-opacity="0.12"/><rect y="${y + 45}" width="${wide}" height="3" fill="#0d0a08" fill-opacity="0.7"/>`;
  });
  return [
    ...planks,
    shine(440, 40, 470, 300, [
      [0, '#ffcf85', 0.55],
      [0.5, '#e09a52', 0.2],
      [1, '#e09a52', 0],
    ]),
    // the flag
    '<path d="M30,16H184V214L107,250L30,214Z" transform="translate(5,8)" fill="#000" fill-opacity="0.4"/>',
    gradient('cloth', [
      [0, '#e88a2c'],
      [0.5, '#c8701c'],
      [1, '#8a4410'],
    ]),
    '<path d="M30,16H184V214L107,250L30,214Z" fill="url(#cloth)"/>',
    '<path d="M40,16V208L107,239L174,208V16" fill="none" stroke="#ffd08a" stroke-opacity="0.6" stroke-width="3"/>',
    [58, 96, 140]
      .map((x) => `<rect x="${x}" y="16" width="12" height="214" fill="#000" fill-opacity="0.08"/>`)
      .join(''),
    '<rect x="18" y="8" width="178" height="12" rx="5" fill="#2a333d"/><rect x="18" y="8" width="178" height="3" rx="1" fill="#fff" fill-opacity="0.25"/>',
    glyph('steelwing-emblem', 54, 44, 106, '#3a1d02'),
    // the sheet
    '<g transform="rotate(-0.7 440 130)"><rect x="218" y="28" width="460" height="206" fill="#000" fill-opacity="0.45"/>',
    gradient('paper', [
      [0, '#f6ecd0'],
      [1, '#d8c69a'],
    ]),
    '<path d="M212,20H672V206L650,226H212Z" fill="url(#paper)"/><path d="M672,206H650V226Z" fill="#a8946a"/>',
    '</g>',
    pin(226, 34, '#c8502c'),
    pin(658, 30, '#3f7a9a'),
    gradient('dim', [
      [0, color.ink, 0],
      [0.62, color.ink, 0],
      [0.8, color.ink, 0.75],
      [1, color.ink, 0.9],
    ]),
    `<rect width="${wide}" height="${high}" fill="url(#dim)"/>`,
  ].join('');
};

const land: Land = { seed: 77, light: afterglow, sun: [590, 890] };
const horizon = 128;
const [far, deep] = [702, 264];

/** A fire that somebody keeps burning, the tents around it, and the guild's flag. */
const camp = (x: number, y: number, size: number, seed: number) => {
  const tent = (dx: number, s: number, lit: number) => {
    const [left, top, right] = [x + dx - 20 * s, y - 25 * s, x + dx + 20 * s];
    return (
      `<path d="M${left},${y}L${x + dx},${top}L${right},${y}Z" fill="#1a1d24"/>` +
      `<path d="M${x + dx},${top}L${x + dx + lit * 20 * s},${y}H${x + dx + lit * 2 * s}Z" fill="#e89a50" fill-opacity="0.8"/>`
    );
  };
  const pole = x + 46 * size;
  const flag = ['#e88a2c', '#4cb0c8', '#c8502c', '#8aa84c'][Math.floor(lot(seed) * 4)] ?? '#e88a2c';
  return (
    shine(x, y, 110 * size, 40 * size, [
      [0, '#ffc873', 0.95],
      [0.35, '#e8842c', 0.5],
      [1, '#e07a2c', 0],
    ]) +
    tent(-30 * size, size, 1) +
    tent(27 * size, size * 0.86, -1) +
    `<path d="M${pole},${y}V${y - 52 * size}" stroke="#10151c" stroke-width="${2.4 * size}"/>` +
    `<path d="M${pole},${y - 52 * size}h${20 * size}l${-5 * size},${7 * size}l${5 * size},${7 * size}h${-20 * size}Z" fill="${flag}"/>` +
    shine(x, y - 6 * size, 20 * size, 22 * size, [
      [0, '#fff0c0'],
      [0.4, '#ffb84c', 0.8],
      [1, '#ff9a3c', 0],
    ]) +
    `<path d="M${x - 6 * size},${y + 2}Q${x - 7 * size},${y - 10 * size} ${x},${y - 20 * size}Q${x + 8 * size},${y - 8 * size} ${x + 6 * size},${y + 2}Z" fill="#fff0c0"/>`
  );
};

const camps = [
  [60, 146, 0.42],
  [206, 140, 0.36],
  [330, 147, 0.42],
  [470, 141, 0.38],
  [640, 149, 0.46],
  [136, 172, 0.62],
  [404, 176, 0.66],
  [560, 172, 0.6],
  [270, 208, 0.95],
  [628, 216, 1.05],
  [70, 226, 1.1],
  [452, 240, 1.25],
] as const;

pictures(
  'uiRes/guild',
  {
    'board.jpg': drawing(wide, high, board()),
    /** Every fire on the plain is a guild. */
    'fires.jpg': drawing(
      far,
      deep,
      `<g transform="translate(0,${horizon - 950})">${heaven(land)}${city(land, 'far', 958, 96)}</g>${fog(horizon - 70, 110, afterglow.fog, 5, 0.6)}${wash(
        horizon,
        deep - horizon,
        [
          [0, '#5d4042'],
          [0.3, '#33292f'],
          [1, '#11161e'],
        ],
      )}${fog(horizon - 26, 60, '#e8906a', 11, 0.8)}${camps.map(([x, y, size], i) => camp(x, y, size, i * 7 + 2)).join('')}${wash(
        deep - 70,
        70,
        [
          [0, color.ink, 0],
          [1, color.ink, 0.85],
        ],
      )}`,
    ),
  },
  { atlas: null },
);

/** Ground of the first three guilds: the cloth that hangs at its left end. */
const ranked = (cloth: string, dark: string, bright: string) =>
  drawing(
    702,
    104,
    cut([0, 0, 702, 104, 14], { fill: '#1b2734', line: '#2f4256' }) +
      gradient(
        'tint',
        [
          [0, cloth, 0.4],
          [1, cloth, 0],
        ],
        'x2="1"',
      ) +
      `<path d="M14,2H330V102H2V14Z" fill="url(#tint)"/><path d="M20,0H88V76L54,94L20,76Z" transform="translate(3,4)" fill="#000" fill-opacity="0.4"/>` +
      gradient('cloth', [
        [0, cloth],
        [1, dark],
      ]) +
      `<path d="M20,0H88V76L54,94L20,76Z" fill="url(#cloth)"/><path d="M25,0V73L54,88L83,73V0" fill="none" stroke="${bright}" stroke-opacity="0.7" stroke-width="2"/>`,
  );

pictures('uiRes/guild', {
  lab_sects_list_01: ranked('#f0a02c', '#a8560c', '#fff0c2'),
  lab_sects_list_02: ranked('#a9bccd', '#5e7488', '#ffffff'),
  lab_sects_list_03: ranked('#c07a4c', '#7a4222', '#ffd8b8'),
});
