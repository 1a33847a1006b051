import { blurred, gradient, height, mist, shine, wash, width } from './atmosphere';
import { lot } from './light';

/** An old road that leads to the horizon. */
export interface Road {
  readonly seed: number;
  /** Height of the horizon. */
  readonly from: number;
  /** Where the road meets the horizon. */
  readonly sunX: number;
  /** Colours from the horizon to the foot. */
  readonly colors: readonly [string, string, string];
  /** Light of the sky on what is wet or stands up. */
  readonly light: string;
}

export function road(place: Road): string {
  const { from, sunX, colors, light, seed } = place;
  const deep = height - from;
  /** A point on the ground: `across` from the road's middle, `near` from horizon (0) to the foot (1). */
  const at = (across: number, near: number) =>
    `${(sunX + (width / 2 - sunX) * near + across * width * (0.02 + near * 1.5)).toFixed(1)},${(from + deep * near).toFixed(1)}`;
  const quad = (left: number, right: number, far: number, near: number) =>
    `M${at(left, far)}L${at(right, far)}L${at(right, near)}L${at(left, near)}Z`;
  let dashes = '';
  for (let near = 0.03; near < 0.7; near *= 1.32) dashes += quad(-0.012, 0.012, near, near * 1.14);
  const lines = quad(-0.42, -0.405, 0.02, 0.8) + quad(0.405, 0.42, 0.02, 0.8);
  const cracks = Array.from({ length: 22 }, (_, i) => {
    const near = 0.1 + lot(seed + i) * 0.5;
    const x = (lot(seed + i * 3 + 1) - 0.5) * 0.9;
    const step = () => (lot(seed + i * 7 + x * 10) - 0.5) * 0.09;
    return `M${at(x, near)}L${at(x + 0.03 + step(), near + 0.012)}L${at(x + 0.06, near + 0.006)}L${at(x + 0.1 + step(), near + 0.02)}`;
  }).join('');
  return (
    wash(from, deep, [
      [0, colors[0]],
      [0.16, colors[1]],
      [0.5, colors[2]],
      [1, colors[2]],
    ]) +
    `<path d="${quad(-0.45, 0.45, 0, 1)}" fill="#0b0f15" fill-opacity="0.28"/>` +
    `<path d="${dashes}${lines}" fill="${light}" fill-opacity="0.5"/>` +
    `<path d="${cracks}" fill="none" stroke="#05080c" stroke-opacity="0.6" stroke-width="2"/>` +
    shine(sunX, from + deep * 0.08, width * 0.34, deep * 0.34, [
      [0, light, 0.75],
      [0.4, light, 0.25],
      [1, light, 0],
    ]) +
    mist(
      wash(from, deep * 0.55, [
        [0, '#fff', 0.4],
        [0.4, '#fff', 0.9],
        [1, '#fff', 0],
      ]),
      {
        seed,
        color: '#0b0f15',
        grain: [0.006, 0.05],
        edge: [0.44, 0.6],
        opacity: 0.6,
      },
    )
  );
}

/** Pieces of walls and stones along a line, with light on their upper edges. */
export function rubble(
  seed: number,
  [left, right]: readonly [number, number],
  y: (x: number) => number,
  size: number,
  color: string,
  light: string,
): string {
  let stones = '';
  let tops = '';
  for (let x = left, i = 0; x < right; i++) {
    const r = (n: number) => lot(seed * 31 + i * 11 + n);
    const wide = size * (0.25 + r(1) ** 2 * 1.5);
    const high = wide * (0.35 + r(2) * 0.4);
    const base = y(x) + r(3) * size * 0.4;
    const corners = [
      [0, 0.1],
      [0.08 + r(4) * 0.14, -0.5 - r(5) * 0.3],
      [0.3 + r(6) * 0.25, -0.85 - r(7) * 0.3],
      [0.7 + r(8) * 0.15, -0.55 - r(9) * 0.4],
      [1, 0.1],
    ].map(([dx = 0, dy = 0]) => `${(x + dx * wide).toFixed(1)},${(base + dy * high).toFixed(1)}`);
    stones += `M${corners.join('L')}Z`;
    tops += `M${corners.slice(1, 4).join('L')}`;
    if (r(10) < 0.12)
      stones += `M${corners[2]}l${((r(11) - 0.5) * size).toFixed(1)},${(-size * (0.8 + r(12))).toFixed(1)}l2.2,0L${corners[3]}Z`;
    x += wide * (0.45 + r(13) * 0.6);
  }
  return `<path d="${stones}" fill="${color}"/><path d="${tops}" fill="none" stroke="${light}" stroke-opacity="${(0.2 + size * 0.009).toFixed(2)}" stroke-width="${(size * 0.045 + 0.6).toFixed(1)}" stroke-linejoin="round"/>`;
}

/** Shadow of somebody who stands before the sun: it falls towards who looks at him, and fades. */
export function longShadow(x: number, y: number, breadth: number, sunX: number): string {
  const lean = (x - sunX) * 0.9;
  const half = breadth / 2;
  const path = `M${x - half},${y - 4}L${x + half},${y - 4}L${x + half * 1.9 + lean},${y + 260}L${x - half * 1.9 + lean},${y + 260}Z`;
  const fade = gradient('shadow', [
    [0, '#05080c', 0.6],
    [1, '#05080c', 0],
  ]);
  return `${fade}${blurred(`<path d="${path}" fill="url(#shadow)"/>`, 6)}`;
}
