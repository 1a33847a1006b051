import type { Place, Placed } from '../../content/maps/kit/MapDraft';

/** Room that walkers need beside a thing, since they walk along the edges of cells. */
export const clearance = 0.35;

/** The ground that a thing takes: its corners, in cells. */
export function footprint({ thing: { foot }, at: [x, y], yaw, size }: Placed, extra = 0): Place[] {
  if (!foot) return [];
  const angle = (yaw * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const [width, depth] = foot.map((length) => (length * size) / 2 + extra) as [number, number];
  return (
    [
      [-width, -depth],
      [width, -depth],
      [width, depth],
      [-width, depth],
    ] as const
  ).map(([left, front]) => [x - left * cos - front * sin, y - left * sin + front * cos]);
}

/** Whether two shapes without dents lie on each other by more than a hair. */
export function overlap(a: readonly Place[], b: readonly Place[]): boolean {
  return a.length > 0 && b.length > 0 && !separated(a, b) && !separated(b, a);
}

/** Whether one edge of `a` has all of `b` on its other side. */
function separated(a: readonly Place[], b: readonly Place[]): boolean {
  return a.some(([x, y], i) => {
    const [nextX, nextY] = a[(i + 1) % a.length] ?? [x, y];
    const normal = [nextY - y, x - nextX] as const;
    const along = ([px, py]: Place): number => (px - x) * normal[0] + (py - y) * normal[1];
    const inside = Math.sign(a.reduce((sum, corner) => sum + along(corner), 0));
    const hair = 0.01 * Math.hypot(...normal);
    return b.every((corner) => along(corner) * inside <= hair);
  });
}

export const square = (x: number, y: number, width = 1, height = width): Place[] => [
  [x, y],
  [x + width, y],
  [x + width, y + height],
  [x, y + height],
];
