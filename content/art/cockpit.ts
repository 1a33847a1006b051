import { blurred, gradient, mist, shine, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { arc, around, ring } from './kit/light';
import { skyline } from './kit/ruins';
import { cut, drawing, rect } from './kit/shapes';
import { color, paint } from './palette';

/** What a driver sees: the road into the evening, and before it the dashboard at which the wheel will stand. */

const [width, height] = [750, 1100];
/** On a short screen the picture begins at `top`; longer ones show more of the sky and the roof. */
const top = 328;
const horizon = top + 268;
const dash = top + 400;
const middle = width / 2;

const sky =
  wash(0, horizon + 4, [
    [0, '#1d2c3a'],
    [0.45, '#3f5a6b'],
    [0.78, '#b98358'],
    [0.93, '#ffc27a'],
    [1, '#ffdc9c'],
  ]) +
  // the broken Ring
  `<path d="M-40,${horizon - 16}A620,620 0 0 1 700,${top + 120}" fill="none" stroke="#ffe9c8" stroke-opacity="0.5" stroke-width="7" stroke-dasharray="150 14 60 22 210 12 34 30"/>` +
  `<path d="M-40,${horizon - 16}A620,620 0 0 1 700,${top + 120}" fill="none" stroke="#fff" stroke-opacity="0.35" stroke-width="2" stroke-dasharray="150 14 60 22 210 12 34 30"/>` +
  shine(middle + 40, horizon - 8, 330, 190, [
    [0, '#fff6dc'],
    [0.14, '#ffe0a0', 0.9],
    [0.5, '#ffb35c', 0.36],
    [1, '#ffb35c', 0],
  ]) +
  mist(rect(0, top - 60, width, 280, '#fff'), {
    seed: 31,
    color: '#ffd9a8',
    grain: [0.004, 0.03],
    edge: [0.5, 0.82],
    opacity: 0.5,
  });

const towers =
  skyline({
    seed: 12,
    base: horizon + 2,
    rise: 84,
    breadth: [18, 40],
    colors: ['#7a5642', '#c98552'],
    lit: '#ffe0a6',
    sunX: middle + 40,
    gap: 0.8,
  }) +
  skyline({
    seed: 5,
    base: horizon + 8,
    rise: 40,
    breadth: [24, 70],
    colors: ['#4a352b', '#8a5a3a'],
    lit: '#ffc98a',
    sunX: middle + 40,
    gap: 1.1,
  });

const road = (() => {
  const at = (side: number, near: number) =>
    `${(middle + 14 + side * near).toFixed(1)},${(horizon + near * 150).toFixed(1)}`;
  const dashes = [0.04, 0.1, 0.19, 0.33, 0.56]
    .map((near) => {
      const far = near * 1.42;
      return `M${at(-7, near)}L${at(7, near)}L${at(7, far)}L${at(-7, far)}Z`;
    })
    .join('');
  const poles = [0.1, 0.17, 0.3, 0.56]
    .map((near) => {
      const [x, y, rise] = [middle + 14 + 430 * near, horizon + near * 150, 330 * near];
      return `M${x},${y}V${y - rise}M${x - rise * 0.16},${y - rise * 0.88}H${x + rise * 0.16}`;
    })
    .join('');
  return (
    wash(horizon, 170, [
      [0, '#a8754a'],
      [0.3, '#6e4c34'],
      [1, '#3a2a20'],
    ]) +
    `<path d="M${at(-10, 0.02)}L${at(10, 0.02)}L${at(330, 1.1)}L${at(-330, 1.1)}Z" fill="#3d342f"/>` +
    `<path d="M${at(-10, 0.02)}L${at(10, 0.02)}L${at(330, 1.1)}L${at(-330, 1.1)}Z" fill="url(#glare)"/>` +
    `<path d="${dashes}" fill="#ffe3b0" fill-opacity="0.85"/>` +
    `<path d="${poles}" stroke="#2a1f1a" stroke-width="4" fill="none"/>` +
    // somebody waits at the roadside
    shine(196, horizon + 22, 26, 26, [
      [0, '#fff0c0'],
      [0.3, '#ffc26a', 0.6],
      [1, '#ff9a3c', 0],
    ])
  );
})();

/** The frame of the windscreen, with the wipers' arcs on its glass. */
const frame =
  `<path d="M0,0H${width}V${top - 60}Q${middle},${top - 118} 0,${top - 60}Z" fill="#10171f"/>` +
  `<path d="M0,${top - 60}Q${middle},${top - 118} ${width},${top - 60}" fill="none" stroke="#5f788c" stroke-width="3"/>` +
  `<path d="M0,${top - 70}H34L-4,${dash + 20}H0Z" fill="#141c25"/><path d="M34,${top - 70}L-2,${dash + 10}" stroke="#5f788c" stroke-width="3"/>` +
  `<path d="M${width},${top - 70}H${width - 34}L${width + 4},${dash + 20}H${width}Z" fill="#141c25"/><path d="M${width - 34},${top - 70}L${width + 2},${dash + 10}" stroke="#5f788c" stroke-width="3"/>` +
  `<path d="M60,${top + 350}L250,${top - 60}H330L140,${top + 350}Z" fill="#fff" fill-opacity="0.05"/><path d="M160,${top + 350}L350,${top - 60}H368L178,${top + 350}Z" fill="#fff" fill-opacity="0.05"/>` +
  arc(220, dash + 30, [318, 320], [-44, 40], '#fff0d0', 0.16) +
  arc(560, dash + 30, [318, 320], [-40, 34], '#fff0d0', 0.16);

/** A dial with its needle at a share of its way. */
const dial = (x: number, share: number, sign: string, red: readonly [number, number]) => {
  const [y, r] = [dash + 150, 84];
  const ticks = Array.from({ length: 25 }, (_, i) => {
    const angle = -130 + i * (260 / 24);
    return `M${around(x, y, angle, r - (i % 4 ? 19 : 26))}L${around(x, y, angle, r - 12)}`;
  }).join('');
  const needle = -130 + 260 * share;
  return (
    `<circle cx="${x + 2}" cy="${y + 6}" r="${r + 5}" fill="#000" fill-opacity="0.5"/>` +
    `<circle cx="${x}" cy="${y}" r="${r + 3}" fill="url(#bezel)"/><circle cx="${x}" cy="${y}" r="${r - 5}" fill="#0b1017"/>` +
    shine(x, y, r - 6, r - 6, [
      [0, '#ffb35c', 0.5],
      [0.7, '#ffb35c', 0.2],
      [1, '#ffb35c', 0.05],
    ]) +
    arc(x, y, [r - 12, r - 8], [...red], color.loss, 0.9) +
    `<path d="${ticks}" stroke="#ffe3b8" stroke-width="2.6"/>` +
    glyph(sign, x - 15, y + 26, 30, '#ffe3b8') +
    blurred(`<path d="M${x},${y}L${around(x, y, needle, r - 18)}" stroke="#ff7a3c" stroke-width="7"/>`, 4) +
    `<path d="M${around(x, y, needle + 180, 14)}L${around(x, y, needle, r - 16)}" stroke="#ff8a4a" stroke-width="4.4" stroke-linecap="round"/>` +
    `<circle cx="${x}" cy="${y}" r="9" fill="#22313f" stroke="#8fa3b5" stroke-width="2"/>` +
    arc(x, y, [r - 22, r - 12], [-60, -20], '#fff', 0.12)
  );
};

const board =
  gradient('board', [
    [0, '#3d4c59'],
    [0.14, '#27333f'],
    [0.6, '#18212b'],
    [1, '#0e151d'],
  ]) +
  gradient('bezel', [
    [0, '#8fa9bd'],
    [0.5, '#3a4c5c'],
    [1, '#1a2530'],
  ]) +
  `<path d="M0,${dash + 26}Q${middle},${dash - 34} ${width},${dash + 26}V${height}H0Z" fill="url(#board)"/>` +
  `<path d="M0,${dash + 26}Q${middle},${dash - 34} ${width},${dash + 26}" fill="none" stroke="#ffcf95" stroke-width="3.5"/>` +
  blurred(
    `<path d="M60,${dash + 20}Q${middle},${dash - 30} ${width - 60},${dash + 20}" fill="none" stroke="#ffb35c" stroke-width="10" stroke-opacity="0.6"/>`,
    8,
  ) +
  `<path d="M0,${dash + 52}Q${middle},${dash - 6} ${width},${dash + 52}" fill="none" stroke="#05080c" stroke-width="3"/>` +
  dial(100, 0.62, 'speedometer', [82, 130]) +
  dial(650, 0.74, 'gas-pump', [-130, -92]) +
  // the column on which the wheel sits
  `<path d="M${middle - 84},${dash + 60}H${middle + 84}L${middle + 110},${height}H${middle - 110}Z" fill="#111922"/>` +
  shine(middle, dash + 130, 230, 190, [
    [0, '#ffc98a', 0.3],
    [1, '#ffc98a', 0],
  ]);

pictures(
  'uiRes/ride',
  {
    img_car_a: drawing(
      width,
      height,
      gradient('glare', [
        [0, '#ffdca0', 0.8],
        [0.4, '#ffb35c', 0.14],
        [1, '#ffb35c', 0],
      ]) +
        sky +
        towers +
        road +
        frame +
        board +
        wash(0, height, [
          [0, '#0d131b', 0],
          [0.84, '#0d131b', 0],
          [1, '#0d131b', 1],
        ]),
    ),
  },
  { atlas: null },
);

const star = 'M26,3L33,18.5L49.5,20.3L37.2,31.6L40.7,48L26,39.6L11.3,48L14.8,31.6L2.5,20.3L19,18.5Z';

/** Lamps that light one after the other, and the plate on which the rank stands. */
pictures('uiRes/ride', {
  ty_a06: drawing(52, 52, `<path d="${star}" fill="#141c25" stroke="${color.edge}" stroke-width="2.4"/>`),
  ty_a07: drawing(
    52,
    52,
    blurred(`<path d="${star}" fill="#ff9a3c"/>`, 3.4) +
      `<path d="${star}" fill="${paint('brass')}" stroke="#fff3c4" stroke-width="1.6"/>`,
  ),
  rank_plate: drawing(
    220,
    224,
    `<path d="M60,0V130M160,0V130" stroke="#0b1017" stroke-width="7"/><path d="M60,0V130M160,0V130" stroke="#a9bccd" stroke-width="4" stroke-dasharray="7 4"/>` +
      cut([5, 132, 212, 92, 14], { fill: '#000', opacity: 0.5 }) +
      cut([2, 126, 212, 92, 14], { fill: paint('bone'), line: '#5a4a32', lineWidth: 3 }) +
      cut([10, 134, 196, 76, 10], { fill: '#1b2733', line: '#c9923c', lineWidth: 3 }) +
      [60, 160].map((x) => ring(x, 131, 4, 3, '#5a4a32')).join(''),
  ),
});
