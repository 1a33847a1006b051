import { fog, gradient, height, shine, wash, width } from './kit/atmosphere';
import { crystal, crystalSides } from './kit/crystals';
import { pictures } from './kit/Drawing';
import { brassIn } from './kit/fairground';
import { rubble } from './kit/ground';
import { glow, lot } from './kit/light';
import { cut, drawing, rect } from './kit/shapes';

/** A cave of the miners: their rails still lead to where somebody waits. */

/** Where the floor begins, and the middle of the last chamber. */
const floor = 1040;
const [middle, level] = [375, 800];

/** Rock around a hole, with light on the edges that look into the chamber. */
function mouth(seed: number, across: number, up: number, fill: string, edge: string, thick: number): string {
  const count = 46;
  const spots = Array.from({ length: count + 1 }, (_, i) => {
    const angle = Math.PI * (0.98 + (1.04 * i) / count);
    const reach = 0.9 + 0.2 * lot(seed * 13 + i) + (i % 5 === 0 ? 0.05 : 0);
    return `${(middle + Math.cos(angle) * across * reach).toFixed(1)},${(level + Math.sin(angle) * up * reach).toFixed(1)}`;
  });
  const [first, last] = [spots[0], spots.at(-1)];
  const hole = `M${first?.split(',')[0]},${floor + 90}L${spots.join('L')}L${last?.split(',')[0]},${floor + 90}`;
  return (
    `<path d="M0,0H${width}V${floor + 90}H0ZM${hole.slice(1)}Z" fill="${fill}" fill-rule="evenodd"/>` +
    `<path d="${hole}" fill="none" stroke="${edge}" stroke-width="${thick}" stroke-linejoin="round" stroke-opacity="0.75"/>`
  );
}

/** Cracks and facets in the rock. */
const facets = (seed: number, tint: string) =>
  Array.from({ length: 34 }, (_, i) => {
    const r = (n: number) => lot(seed * 7 + i * 11 + n);
    const x = r(0) < 0.5 ? r(1) * 60 : width - r(1) * 60;
    const y = 60 + r(2) * 800;
    return `M${x.toFixed(0)},${y.toFixed(0)}l${(20 + r(3) * 46).toFixed(0)},${(r(4) * 50 - 10).toFixed(0)}l${(-14 - r(5) * 40).toFixed(0)},${(30 + r(6) * 50).toFixed(0)}Z`;
  })
    .map((path) => `<path d="${path}" fill="${tint}" fill-opacity="0.5"/>`)
    .join('');

/** A point of the floor: across from its middle, near from where it begins to the viewer. */
const on = (across: number, near: number) =>
  `${(middle + across * (120 + near * 900)).toFixed(1)},${(floor + near * (height - floor)).toFixed(1)}`;

const sleepers = Array.from({ length: 15 }, (_, i) => {
  const near = 0.015 + 0.9 * (i / 15) ** 2.1;
  const thick = 0.008 + near * 0.035;
  return `<path d="M${on(-0.4, near)}L${on(0.4, near)}L${on(0.4, near + thick)}L${on(-0.4, near + thick)}Z" fill="${i % 3 ? '#4a3220' : '#3a2618'}"/>`;
}).join('');
const rail = (x: number) =>
  `<path d="M${on(x - 0.02, 0)}L${on(x + 0.02, 0)}L${on(x + 0.028, 1)}L${on(x - 0.028, 1)}Z" fill="#243440"/>` +
  `<path d="M${on(x - 0.014, 0)}L${on(x + 0.002, 0)}L${on(x + 0.004, 1)}L${on(x - 0.014, 1)}Z" fill="#9fd8ea" fill-opacity="0.75"/>`;

const log = (x: number, y: number, wide: number, high: number) =>
  gradient(
    `log${x}`,
    [
      [0, '#8a5e38'],
      [0.4, '#5f3f25'],
      [1, '#2a1a0f'],
    ],
    wide < high ? '' : 'x2="0" y2="1"',
  ) +
  rect(x, y, wide, high, `url(#log${x})`) +
  `<path d="M${x},${y}h${wide}v${high}h${-wide}Z" fill="none" stroke="#0b0d12" stroke-width="3"/>`;

const lamp = (x: number, y: number) =>
  `<path d="M${x},${y - 50}V${y - 18}" stroke="#0b0d12" stroke-width="3"/>` +
  glow(x, y + 6, 120, '#ffb04a', 0.55) +
  `<path d="M${x - 12},${y - 12}Q${x},${y - 28} ${x + 12},${y - 12}L${x + 15},${y + 20}H${x - 15}Z" fill="#3a2412" stroke="#0b0d12" stroke-width="2"/>` +
  rect(x - 8, y - 8, 16, 24, '#ffe2a0', 4) +
  rect(x - 17, y + 20, 34, 7, brassIn(0.5), 2);

const near = (x: number, foot: number, size: number, turn: number) =>
  crystal(x, foot, size * 0.3, size, turn) +
  crystal(x + size * 0.3, foot + 6, size * 0.22, size * 0.6, turn + 24) +
  crystal(x - size * 0.3, foot + 4, size * 0.22, size * 0.54, turn - 22);

pictures(
  'uiRes/treasures',
  {
    'cave.jpg': drawing(
      width,
      height,
      [
        crystalSides,
        rect(0, 0, width, height, '#0a1820'),
        shine(middle, level, 470, 560, [
          [0, '#8fe6ff', 0.95],
          [0.25, '#3f9fc4', 0.85],
          [0.7, '#155a7c', 0.6],
          [1, '#0a1820', 0],
        ]),
        crystal(210, floor + 10, 92, 390, -17),
        crystal(545, floor + 10, 100, 430, 15),
        crystal(300, floor + 6, 78, 500, -6),
        crystal(452, floor + 6, 74, 470, 7),
        crystal(150, floor + 14, 70, 250, -30),
        crystal(610, floor + 14, 70, 260, 30),
        shine(middle, 760, 260, 330, [
          [0, '#e8fbff', 0.55],
          [1, '#8fe6ff', 0],
        ]),
        mouth(3, 300, 470, '#14303d', '#7fdcf6', 4),
        gradient('ground', [
          [0, '#3c7d94'],
          [0.14, '#1f4656'],
          [0.42, '#12222c'],
          [0.62, '#0d131b'],
          [1, '#0d131b'],
        ]),
        `<path d="M0,${floor}L120,${floor - 12}L260,${floor + 4}L470,${floor - 2}L640,${floor - 14}L750,${floor}V${height}H0Z" fill="url(#ground)"/>`,
        sleepers,
        rail(-0.28),
        rail(0.28),
        rubble(4, [40, 250], () => floor + 24, 34, '#173845', '#8fe6ff'),
        rubble(9, [500, 720], () => floor + 24, 34, '#173845', '#8fe6ff'),
        fog(floor - 90, 170, '#5fb8d4', 6, 0.4),
        mouth(11, 372, 560, '#0f212b', '#3f9fc4', 3.5),
        facets(2, '#173340'),
        log(64, 452, 42, 690),
        log(644, 452, 42, 690),
        log(20, 424, 710, 44),
        '<path d="M106,560L196,468M644,560L554,468" stroke="#4a3220" stroke-width="22"/><path d="M106,552L192,464" stroke="#8a5e38" stroke-width="4"/>',
        lamp(150, 540),
        lamp(600, 540),
        near(40, floor + 130, 180, -14),
        near(716, floor + 150, 200, 14),
        rubble(14, [-30, 200], () => floor + 150, 50, '#0a151c', '#5fb8d4'),
        rubble(19, [560, 780], () => floor + 160, 50, '#0a151c', '#5fb8d4'),
        // under whoever waits here
        shine(middle, 1138, 230, 34, [
          [0, '#05080c', 0.85],
          [0.6, '#05080c', 0.6],
          [1, '#05080c', 0],
        ]),
        wash(0, 420, [
          [0, '#060b10', 0.9],
          [1, '#060b10', 0],
        ]),
        wash(1120, height - 1120, [
          [0, '#0d131b', 0],
          [0.2, '#0d131b', 0.85],
          [1, '#0d131b'],
        ]),
      ].join(''),
    ),
    /** Hangs from the beam: how deep this is. */
    cave_sign: drawing(
      300,
      124,
      '<path d="M60,0V34M240,0V34" stroke="#0b0d12" stroke-width="6"/><path d="M60,0V34M240,0V34" stroke="#8aa2b7" stroke-width="3" stroke-dasharray="7 4"/>' +
        gradient('plank', [
          [0, '#8a5e38'],
          [1, '#4a3018'],
        ]) +
        cut([6, 30, 288, 88, 14], { fill: 'url(#plank)', line: '#1a0f0a', lineWidth: 4 }) +
        '<path d="M24,60H276M24,92H276" stroke="#2a1a0d" stroke-opacity="0.55" stroke-width="3"/>' +
        rect(22, 34, 256, 3, '#e3b27a') +
        [28, 272]
          .map(
            (x) =>
              `<circle cx="${x}" cy="74" r="6" fill="#1a0f0a"/><circle cx="${x}" cy="73" r="4" fill="#a9c0d3"/>`,
          )
          .join(''),
    ),
  },
  { atlas: null },
);
