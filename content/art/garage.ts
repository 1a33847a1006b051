import { blurred, gradient, mist, shine, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { skyline } from './kit/ruins';
import { cut, drawing, plate, rect } from './kit/shapes';
import { color, paint } from './palette';

/** Where the mounts stand: the gate is half up, and outside it is evening. */

const [width, height] = [750, 660];
/** The back wall: its corners, and where its floor begins. */
const [left, right, ceiling, floor] = [84, 666, 44, 404];
/** The eye, to which everything runs. */
const [eyeX, eyeY] = [375, 306];

/** The evening, under the gate. */
const outside = (() => {
  const [x, y, w, h] = [176, 178, 398, floor - 178];
  const slats = Array.from({ length: 6 }, (_, i) => {
    const at = 84 + i * 16;
    return rect(x, at, w, 15, '#3b4c5c') + rect(x, at, w, 3, '#5f788c') + rect(x, at + 12, w, 3, '#1a2530');
  }).join('');
  const towers = skyline({
    seed: 7,
    base: 380,
    rise: 104,
    breadth: [22, 46],
    colors: ['#5a4038', '#b06a3c'],
    lit: '#ffd08a',
    sunX: 430,
    gap: 0.9,
  });
  return (
    `<clipPath id="gate"><rect x="${x}" y="${y}" width="${w}" height="${h}"/></clipPath><g clip-path="url(#gate)">` +
    gradient('evening', [
      [0, '#4f6473'],
      [0.45, '#c98a55'],
      [0.8, '#ffc27a'],
      [1, '#d98a48'],
    ]) +
    rect(x, y, w, h, 'url(#evening)') +
    `<path d="M150,420A250,250 0 0 1 470,186" fill="none" stroke="#ffe9c8" stroke-opacity="0.55" stroke-width="5" stroke-dasharray="74 9 40 15 120 8"/>` +
    shine(430, 372, 170, 120, [
      [0, '#fff3d6'],
      [0.3, '#ffd08a', 0.7],
      [1, '#ffb35c', 0],
    ]) +
    towers +
    rect(x, 380, w, 30, '#8a5a36') +
    `</g>${slats}${rect(x - 4, 170, w + 8, 11, '#c98a1c')}` +
    Array.from({ length: 14 }, (_, i) => `<path d="M${x + i * 30},170h14l-9,11h-14z" fill="#0d131b"/>`).join(
      '',
    ) +
    rect(x - 14, 72, 14, floor - 72, '#22313f') +
    rect(x + w, 72, 14, floor - 72, '#22313f') +
    rect(x - 14, 66, w + 28, 18, '#2c3f52')
  );
})();

/** A point of the floor: steps to the side and towards the eye. */
const onFloor = (side: number, near: number) => {
  const y = floor + near;
  const spread = (y - eyeY) / (floor - eyeY);
  return `${(eyeX + side * spread).toFixed(1)},${y}`;
};

const ground = (() => {
  const lines = [-300, -220, -140, -60, 60, 140, 220, 300]
    .map((side) => `M${onFloor(side, 0)}L${onFloor(side, 256)}`)
    .join('');
  const across = [14, 44, 92, 164].map((near) => `M0,${floor + near}H${width}`).join('');
  const quad = (side: number, from: number, to: number) =>
    `M${onFloor(-side, from)}L${onFloor(side, from)}L${onFloor(side, to)}L${onFloor(-side, to)}Z`;
  const stripes = Array.from({ length: 22 }, (_, i) => {
    const at = -122 + i * 11.2;
    return `M${onFloor(at, 34)}L${onFloor(at + 5.6, 34)}L${onFloor(at + 3, 44)}L${onFloor(at - 2.6, 44)}ZM${onFloor(at, 172)}L${onFloor(at + 5.6, 172)}L${onFloor(at + 3.6, 190)}L${onFloor(at - 2, 190)}Z`;
  }).join('');
  return (
    gradient('concrete', [
      [0, '#6f5a45'],
      [0.2, '#3c3a3a'],
      [1, '#171f29'],
    ]) +
    `<path d="M0,470L${left},${floor}H${right}L${width},470V${height}H0Z" fill="url(#concrete)"/>` +
    `<path d="${lines}${across}" stroke="#05080c" stroke-opacity="0.34" stroke-width="2" fill="none"/>` +
    mist(rect(0, floor, width, height - floor, '#fff'), {
      seed: 9,
      color: '#05080c',
      grain: [0.008, 0.04],
      edge: [0.45, 0.8],
      opacity: 0.5,
    }) +
    // light through the gate
    `<path d="M176,${floor}H574L700,${height}H50Z" fill="#ffb35c" fill-opacity="0.12"/>` +
    `<path d="${quad(132, 32, 200)}" fill="#05080c" fill-opacity="0.6"/>` +
    `<path d="${quad(126, 32, 190)}" fill="#2b3947" stroke="${color.edgeBright}" stroke-width="2"/>` +
    `<path d="${quad(110, 48, 168)}" fill="#1f2a36" stroke="#05080c" stroke-width="2"/>` +
    `<path d="${stripes}" fill="#e29a2c"/>`
  );
})();

const wheel = (x: number, y: number, r: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.36}" fill="#141a21"/><ellipse cx="${x}" cy="${y - 2}" rx="${r}" ry="${r * 0.34}" fill="#2c343d"/><ellipse cx="${x}" cy="${y - 2}" rx="${r * 0.5}" ry="${r * 0.16}" fill="#0b1017"/>`;
const drum = (x: number, y: number, w: number, h: number, tint: string) =>
  rect(x, y, w, h, tint) +
  rect(x, y, w * 0.3, h, '#ffffff1c') +
  rect(x + w * 0.72, y, w * 0.28, h, '#00000059') +
  [0.28, 0.66].map((at) => rect(x - 1, y + h * at, w + 2, 4, '#0000004d')).join('') +
  `<ellipse cx="${x + w / 2}" cy="${y}" rx="${w / 2}" ry="${w * 0.13}" fill="#5c4436"/>`;

/** What stands and hangs along the walls. */
const things =
  // tools on their board, at the left
  `<path d="M6,126L78,138V286L6,300Z" fill="#2b3846" stroke="#0b1017" stroke-width="3"/>` +
  [
    ['spanner', 14, 142, 34],
    ['claw-hammer', 42, 150, 30],
    ['screwdriver', 12, 190, 30],
    ['hand-saw', 40, 196, 34],
    ['triple-plier', 16, 240, 30],
    ['clamp', 46, 242, 26],
  ]
    .map(([name, x, y, size]) => glyph(String(name), Number(x), Number(y), Number(size), '#93a7b8'))
    .join('') +
  // tyres under it
  [0, 1, 2, 3].map((i) => wheel(52, 462 - i * 22, 46)).join('') +
  // a shelf and fuel, at the right
  `<path d="M676,150L748,138V150L676,161ZM676,232L748,226V238L676,243Z" fill="#3f5468"/>` +
  cut([684, 116, 30, 34, 4], { fill: '#7c4a2c' }) +
  cut([718, 104, 26, 38, 4], { fill: '#5d7386' }) +
  cut([690, 196, 44, 34, 4], { fill: '#4a5a3c' }) +
  drum(678, 352, 62, 108, '#8a3d24') +
  drum(640, 386, 52, 92, '#3d6279');

/** The lamp over the plate, and the light that falls from it. */
const lamp =
  `<path d="M375,0V26" stroke="#0b1017" stroke-width="5"/><path d="M322,44L350,22H400L428,44Z" fill="#2c3f52" stroke="#5f788c" stroke-width="2"/>` +
  blurred(rect(330, 42, 90, 9, '#ffe3b8', 4), 5) +
  rect(330, 43, 90, 5, '#fff3d6', 2) +
  `${gradient('cone', [
    [0, '#ffdca8', 0.3],
    [1, '#ffdca8', 0],
  ])}<path d="M330,48H420L600,560H150Z" fill="url(#cone)"/>`;

const room =
  gradient('wall', [
    [0, '#1a2530'],
    [1, '#3a4550'],
  ]) +
  rect(0, 0, width, height, '#121a23') +
  rect(left, ceiling, right - left, floor - ceiling, 'url(#wall)') +
  `<path d="M0,0L${left},${ceiling}V${floor}L0,470Z" fill="#1b2630"/><path d="M${width},0L${right},${ceiling}V${floor}L${width},470Z" fill="#18222c"/>` +
  `<path d="M0,0H${width}L${right},${ceiling}H${left}Z" fill="#0e151d"/>` +
  `<path d="M${left},${ceiling}V${floor}M${right},${ceiling}V${floor}M${left},${ceiling}H${right}" stroke="#05080c" stroke-width="3" fill="none"/>` +
  [118, 600]
    .map((x) => rect(x, 92, 34, floor - 92, '#2a3743') + rect(x, 92, 4, floor - 92, '#5f788c66'))
    .join('');

pictures(
  'uiRes/ride',
  {
    garage: drawing(
      width,
      height,
      `<mask id="soft">${wash(0, height, [
        [0, '#fff'],
        [0.86, '#fff'],
        [1, '#000'],
      ])}</mask><g mask="url(#soft)">` +
        room +
        outside +
        ground +
        things +
        lamp +
        shine(375, 330, 560, 470, [
          [0, '#05080c', 0],
          [0.55, '#05080c', 0.05],
          [1, '#05080c', 0.8],
        ]) +
        `</g>`,
    ),
  },
  { atlas: null },
);

/** A mount from its side: what its body is, and where it has wheels. */
const mount = (body: string, wheels: readonly (readonly [x: number, radius: number])[], more = '') => {
  const base = 66;
  const rounds = wheels
    .map(
      ([x, r]) =>
        `<circle cx="${x}" cy="${base - r}" r="${r + 2.5}" fill="#101820"/><circle cx="${x}" cy="${base - r}" r="${r}" fill="${paint('iron')}"/><circle cx="${x}" cy="${base - r}" r="${r * 0.56}" fill="#101820"/><circle cx="${x}" cy="${base - r}" r="${r * 0.26}" fill="${paint('iron')}"/>`,
    )
    .join('');
  return drawing(
    120,
    72,
    `<ellipse cx="60" cy="67" rx="52" ry="4" fill="#05080c" fill-opacity="0.6"/><path d="${body}" fill="${paint('iron')}" fill-rule="evenodd"/>${more}${rounds}`,
  );
};
const line = (path: string, breadth: number) =>
  `<path d="${path}" fill="none" stroke="#c3d2de" stroke-width="${breadth}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Two cars, two bikes, two lorries. */
pictures('uiRes/ride', {
  sand_walker: mount(
    'M8,48L14,36L40,32L70,34L106,38L114,50H8Z',
    [
      [28, 14],
      [92, 14],
    ],
    line('M36,34L48,14H74L88,36M60,14V34', 4),
  ),
  fog_walker: mount('M6,50V32L30,28L42,10H104L112,30V50ZM46,16L37,29H62V16ZM68,16V29H92V16Z', [
    [28, 12],
    [90, 12],
  ]),
  red_fox: mount(
    'M40,34L62,26L82,30L72,46H48ZM14,24L40,28L44,34L20,32Z',
    [
      [24, 15],
      [96, 15],
    ],
    line('M96,50L80,14L70,12M24,50L46,38', 4),
  ),
  grey_falcon: mount(
    'M20,20L46,30L64,20L88,22L100,34L86,44L74,50H46L38,36Z',
    [
      [26, 14],
      [94, 14],
    ],
    line('M94,50L84,18L74,14M26,50L48,42', 4),
  ),
  iron_rhino: mount('M4,52V12H70V52ZM74,52V18H96L108,34L118,36V52ZM80,24V34H98L92,24Z', [
    [20, 11],
    [46, 11],
    [96, 11],
  ]),
  copper_elephant: mount('M4,44Q4,14 22,14H60Q76,14 76,44V50H4ZM80,50V8H104L114,28V50ZM86,14V28H104L99,14Z', [
    [16, 10],
    [38, 10],
    [60, 10],
    [98, 12],
  ]),
});

/** Ground of a mount to choose. */
pictures('uiRes/common2', { ty_lab_quality: plate(14, { fill: '#16202ce6', line: color.edge }) });
