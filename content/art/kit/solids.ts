import { shine } from './atmosphere';
import { lot } from './light';
import type { Point } from './silhouette';

/**
 * Solids seen from above and from one corner, flat shaded like the models: x runs to the lower right, y to the lower
 * left, z up. A low sun stands at the left. What is nearer comes later in the drawing.
 */

export type Spot = readonly [x: number, y: number, z: number];

const [across, down, up] = [0.87, 0.43, 0.94];
const sun: Spot = [-0.3, 0.74, 0.6];
/** What the sky and the sun give to a surface: red, green, blue. */
const sky: Spot = [0.33, 0.37, 0.46];
const sunlight: Spot = [0.92, 0.72, 0.52];

export const seen = ([x, y, z]: Spot): Point => [(x - y) * across, (x + y) * down - z * up];

/** Towards whoever looks. */
const viewer: Spot = [1, 1, (2 * down) / up];
const origin: Spot = [0, 0, 0];
const minus = (a: Spot, b: Spot): Spot => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];

/** Where a surface looks to, if its corners run clockwise for whoever sees it. */
function normalOf([a = origin, b = origin, c = origin]: readonly Spot[]): Spot {
  const [u, v] = [minus(b, a), minus(c, a)];
  return [u[1] * v[2] - u[2] * v[1], u[2] * v[0] - u[0] * v[2], u[0] * v[1] - u[1] * v[0]];
}

const times = (a: Spot, b: Spot): number => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];

/** A colour in the light that falls on a surface which looks to there. */
function lit(color: string, normal: Spot): string {
  const facing = Math.max(0, times(normal, sun) / (Math.hypot(...normal) || 1));
  const parts = [1, 3, 5].map((at, i) => {
    const light = (sky[i] ?? 0) + (sunlight[i] ?? 0) * facing;
    return Math.min(255, Math.round(Number.parseInt(color.slice(at, at + 2), 16) * light));
  });
  return `#${parts.map((part) => part.toString(16).padStart(2, '0')).join('')}`;
}

const outline = (corners: readonly Spot[]): string =>
  `M${corners.map((corner) => seen(corner).map((value) => value.toFixed(1))).join('L')}Z`;

/** A surface in its own light: windows, lamps, signs. */
export const sheet = (fill: string, corners: readonly Spot[], opacity = 1): string =>
  `<path d="${outline(corners)}" fill="${fill}" fill-opacity="${opacity}"/>`;

/** A side of a solid that has `inside` in it; nothing when it looks away. The thin line closes the seams. */
function surface(color: string, inside: Spot, corners: readonly Spot[]): string {
  const normal = normalOf(corners);
  const isOutward = times(normal, minus(corners[0] ?? origin, inside)) > 0;
  const outward: Spot = isOutward ? normal : [-normal[0], -normal[1], -normal[2]];
  if (times(outward, viewer) <= 0) return '';
  const fill = lit(color, outward);
  return `<path d="${outline(corners)}" fill="${fill}" stroke="${fill}" stroke-width="0.7"/>`;
}

export type Block = readonly [x: number, y: number, z: number, width: number, depth: number, height: number];

/** A solid on any ground, whose top is `taper` times as large; 0 makes it pointed. */
export function pillar(
  color: string,
  ground: readonly Point[],
  z: number,
  height: number,
  taper = 1,
): string {
  const middle = [0, 1].map((i) => ground.reduce((sum, corner) => sum + (corner[i] ?? 0), 0) / ground.length);
  const [mx = 0, my = 0] = middle;
  const inside: Spot = [mx, my, z + height / 2];
  const top = ground.map(([x, y]): Spot => [mx + (x - mx) * taper, my + (y - my) * taper, z + height]);
  const foot = ground.map(([x, y]): Spot => [x, y, z]);
  const at = (ring: readonly Spot[], i: number) => ring[i % ring.length] ?? origin;
  const sides = ground.map((_, i) =>
    surface(color, inside, [at(foot, i), at(foot, i + 1), at(top, i + 1), at(top, i)]),
  );
  return sides.join('') + (taper > 0 ? surface(color, inside, top) : '');
}

const corners = ([x, y, , width, depth]: Block): readonly Point[] => [
  [x, y],
  [x + width, y],
  [x + width, y + depth],
  [x, y + depth],
];

export const block = (color: string, size: Block): string => pillar(color, corners(size), size[2], size[5]);

/** Corners of a round thing. */
export const round = (x: number, y: number, radius: number, count = 10): readonly Point[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((i + 0.5) / count) * Math.PI * 2;
    return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
  });

/** A roof over a block, with its ridge along x or along y; `over` is how far it hangs out. */
export function gable(color: string, size: Block, along: 'x' | 'y', over = 6): string {
  const [x, y, z, width, depth, height] = size;
  const [l, r, b, f] = [x - over, x + width + over, y - over, y + depth + over];
  const [mx, my, top] = [(l + r) / 2, (b + f) / 2, z + height];
  const ridge: readonly [Spot, Spot] =
    along === 'x'
      ? [
          [l, my, top],
          [r, my, top],
        ]
      : [
          [mx, b, top],
          [mx, f, top],
        ];
  const [first, last] = ridge;
  const foot: readonly [Spot, Spot, Spot, Spot] = [
    [l, b, z],
    [r, b, z],
    [r, f, z],
    [l, f, z],
  ];
  const [lb, rb, rf, lf] = foot;
  const sides =
    along === 'x'
      ? [
          [lb, rb, last, first],
          [rb, rf, last],
          [rf, lf, first, last],
          [lf, lb, first],
        ]
      : [
          [lb, rb, first],
          [lf, lb, first, last],
          [rf, lf, last],
          [rb, rf, last, first],
        ];
  return (
    sides.map((side) => surface(color, [mx, my, z + height * 0.4], side)).join('') + seams(size, along, over)
  );
}

/** Between the sheets of such a roof, on the slope that one sees best. */
function seams([x, y, z, width, depth, height]: Block, along: 'x' | 'y', over: number): string {
  const [length, reach] = along === 'x' ? [width, depth] : [depth, width];
  const count = Math.max(2, Math.round(length / 17));
  return Array.from({ length: count - 1 }, (_, i) => {
    const at = -over + ((i + 1) / count) * (length + over * 2);
    const foot: Spot = along === 'x' ? [x + at, y + reach + over, z] : [x + reach + over, y + at, z];
    const top: Spot =
      along === 'x' ? [x + at, y + reach / 2, z + height] : [x + reach / 2, y + at, z + height];
    return line(i % 3 ? '#0b0f1540' : '#ffe0b02e', 1.6, foot, top);
  }).join('');
}

/** On the side of a block that looks to the lower left: from and to along x, from and to upwards. */
export const onLeft = (y: number, [x1, x2, z1, z2]: readonly [number, number, number, number]): Spot[] => [
  [x1, y, z1],
  [x2, y, z1],
  [x2, y, z2],
  [x1, y, z2],
];

/** On the side that looks to the lower right: from and to along y, from and to upwards. */
export const onRight = (x: number, [y1, y2, z1, z2]: readonly [number, number, number, number]): Spot[] => [
  [x, y1, z1],
  [x, y2, z1],
  [x, y2, z2],
  [x, y1, z2],
];

/** Poles, wires, ropes. */
export function line(color: string, width: number, ...spots: readonly Spot[]): string {
  const path = spots.map((spot) => seen(spot).map((value) => value.toFixed(1))).join('L');
  return `<path d="M${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"/>`;
}

/** What a thing of this height keeps from the sun: falls to the right, over the ground. */
export function shadow([x, y, z, width, depth, height]: Block, opacity = 0.42): string {
  const reach = Math.min(height, 150) / 0.95;
  const [dx, dy] = [-sun[0] * reach, -sun[1] * reach];
  const ground: Spot[] = [
    [x, y + depth, z],
    [x + width, y + depth, z],
    [x + width + dx, y + depth + dy, z],
    [x + width + dx, y + dy, z],
    [x + dx, y + dy, z],
    [x, y, z],
  ];
  return sheet('#070a10', ground, opacity);
}

/** Light of a lamp on whatever is around it, as far as it reaches in the picture. */
export function lamp(spot: Spot, [rx, ry]: Point, tint = '#ffc873', strength = 0.8): string {
  const [x, y] = seen(spot);
  return shine(x, y, rx, ry, [
    [0, tint, strength],
    [0.4, tint, strength * 0.35],
    [1, tint, 0],
  ]);
}

/** A crate with its boards; some are of another wood. */
export function crate(x: number, y: number, z: number, size: number, seed: number): string {
  const woods = ['#9a7448', '#7f6a4a', '#6f7f5a', '#8a6040', '#5f7284'];
  const wood = woods[Math.floor(lot(seed) * woods.length)] ?? '#9a7448';
  const high = size * 0.82;
  const [front, side] = [y + size, x + size];
  const band = (z1: number, z2: number) =>
    sheet('#0b0f15', onLeft(front, [x, side, z1, z2]), 0.32) +
    sheet('#0b0f15', onRight(side, [y, front, z1, z2]), 0.32);
  return (
    block(wood, [x, y, z, size, size, high]) +
    band(z + high * 0.3, z + high * 0.36) +
    band(z + high * 0.66, z + high * 0.72)
  );
}
