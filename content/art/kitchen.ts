import { afterglow } from './daylight';
import { blurred, fog, gradient, shine, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { bulb } from './kit/fairground';
import { glyph } from './kit/icons';
import { glow } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { city, heaven, type Land } from './land';
import { color } from './palette';

/** The field kitchen, where everybody gets something warm before he goes out. */

const [width, height] = [750, 420];
const land: Land = { seed: 88, light: afterglow, sun: [620, 900] };

/** A cord with lamps from one post to the next. */
const cord = (from: number, to: number, high: number) => {
  const at = (share: number) => [from + (to - from) * share, high + 34 * 4 * share * (1 - share)] as const;
  const line = Array.from({ length: 13 }, (_, i) => at(i / 12).join()).join('L');
  return (
    `<path d="M${line}" fill="none" stroke="#14131c" stroke-width="3"/>` +
    [0.14, 0.38, 0.62, 0.86].map((share) => bulb(at(share)[0], at(share)[1] + 10, 7)).join('')
  );
};

const [x, y] = [520, 318];
const pot =
  glow(x, y + 62, 170, '#ff9a3c', 0.75) +
  glyph('campfire', x - 62, y + 2, 124, '#ff9a3c') +
  glyph('campfire', x - 36, y + 38, 72, '#ffe0a0') +
  gradient(
    'pot',
    [
      [0, '#1a222c'],
      [0.25, '#5d7386'],
      [0.5, '#33434f'],
      [1, '#10161d'],
    ],
    'x2="1" y2="0"',
  ) +
  `<path d="M${x - 104},${y - 92}H${x + 104}L${x + 92},${y + 16}Q${x},${y + 46} ${x - 92},${y + 16}Z" fill="url(#pot)"/>` +
  `<path d="M${x - 92},${y + 16}Q${x},${y + 46} ${x + 92},${y + 16}" fill="none" stroke="#ff9a3c" stroke-width="4" stroke-opacity="0.8"/>` +
  `<ellipse cx="${x}" cy="${y - 92}" rx="110" ry="19" fill="#8aa2b7"/><ellipse cx="${x}" cy="${y - 92}" rx="98" ry="14" fill="#b8652a"/>` +
  `<ellipse cx="${x - 24}" cy="${y - 94}" rx="36" ry="5" fill="#f0a866" fill-opacity="0.7"/>` +
  `<path d="M${x + 40},${y - 92}L${x + 92},${y - 176}" stroke="#c9bb9b" stroke-width="9" stroke-linecap="round"/>` +
  glyph('old-lantern', x - 22, y - 56, 44, '#f1ead652');

const steam = blurred(
  `<path d="M${x - 60},${y - 106}q-34,-50 6,-90q34,-36 -4,-80M${x},${y - 108}q34,-44 0,-92q-24,-36 10,-66M${x + 46},${y - 104}q24,-40 -4,-70" fill="none" stroke="#ffe9cf" stroke-opacity="0.38" stroke-width="20" stroke-linecap="round"/>`,
  8,
);

pictures(
  'uiRes/buff',
  {
    'kitchen.jpg': drawing(
      width,
      height,
      [
        `<g transform="translate(0,-610)">${heaven(land)}${city(land, 'far', 950, 90)}</g>`,
        fog(262, 120, afterglow.fog, 89, 0.7),
        wash(334, 86, [
          [0, '#4a3038'],
          [1, '#1a1720'],
        ]),
        rect(24, 20, 12, 330, '#14131c'),
        rect(360, 20, 10, 330, '#14131c'),
        rect(718, 20, 12, 330, '#14131c'),
        cord(30, 365, 26),
        cord(365, 724, 26),
        shine(x, y + 70, 330, 90, [
          [0, '#ff9a3c', 0.5],
          [1, '#ff9a3c', 0],
        ]),
        pot,
        steam,
        ['#c9bb9b', '#8aa2b7', '#c9bb9b']
          .map((tint, i) => glyph('coffee-mug', 640 + i * 32, 340 - (i % 2) * 6, 40, tint))
          .join(''),
        wash(370, 50, [
          [0, color.ink, 0],
          [1, color.ink, 0.7],
        ]),
      ].join(''),
    ),
  },
  { atlas: null },
);
