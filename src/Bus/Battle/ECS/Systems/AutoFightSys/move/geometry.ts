import { type Circle, CollisionUtil, type Point } from '#src/Torv/TorvCore/utils/CollisionUtil';

/** Halves go up. */
export function round(value: number, decimals: number): number {
  const scale = 10 ** decimals;
  return Math.floor(value * scale + 0.5) / scale;
}

/** Along one axis of a way to a target: where somebody is after so many seconds, and his speed, which ends there. */
export function step(
  at: number,
  speed: number,
  seconds: number,
  target: number,
): readonly [at: number, speed: number] {
  const next = round(at + speed * seconds, 10);
  return (speed < 0 ? next <= target : next >= target) ? [target, 0] : [next, speed];
}

export const getRoundPos = ({ x, y }: Readonly<Point>, decimals = 1): Point => ({
  x: round(x, decimals),
  y: round(y, decimals),
});

/** A point of a circle; 180 lies along x, 90 along y. */
export function onCircle({ pos, radius }: Readonly<Circle>, degrees: number, decimals: number): Point {
  const angle = (degrees * Math.PI) / 180;
  return getRoundPos({ x: pos.x - radius * Math.cos(angle), y: pos.y + radius * Math.sin(angle) }, decimals);
}

export const getPointInCircle = (circle: Readonly<Circle>, degrees: number): Point =>
  onCircle(circle, degrees, 1);

/** Where a circle is crossed on the way from outside to its centre, and at which degrees; nothing from inside. */
export function getPosInTarCircle(
  from: Readonly<Point>,
  circle: Readonly<Circle>,
  decimals = 3,
): { pos: Point; degrees: number } | undefined {
  const { pos, radius } = circle;
  if (CollisionUtil.getDisPow(from, pos) <= radius ** 2) return undefined;
  const angle = round(Math.atan2(from.y - pos.y, pos.x - from.x), 2);
  const degrees = (angle * 180) / Math.PI;
  return { pos: onCircle(circle, degrees, decimals), degrees };
}

/** The nearest place to a wanted one that a fight allows. */
export const checkOutRangeCircle = (wanted: Readonly<Point>, range?: Readonly<Circle>): Readonly<Point> =>
  (range && getPosInTarCircle(wanted, range)?.pos) ?? wanted;

/** The first that a circle overlaps. */
export const checkCollision = (circle: Readonly<Circle>, others: readonly Circle[]): Circle | undefined =>
  others.find((other) => CollisionUtil.circleCircle(circle, other));

const angles = new Map<string, readonly [number, number]>();

/** Forgets the central angles: those of a pair of radii hold for the first distance between them. */
export const clearCentralAngles = (): void => angles.clear();

/** Degrees that the common chord of two circles takes in each of them; nothing when there is none. */
export function ccIntersectCentralAngle(
  a: Readonly<Circle>,
  b: Readonly<Circle>,
): readonly [number, number] | undefined {
  const key = `${a.radius},${b.radius}`;
  const known = angles.get(key);
  if (known) return known;
  const distance = a.radius === b.radius ? a.radius : Math.sqrt(CollisionUtil.getDisPow(a.pos, b.pos));
  if (distance <= a.radius - b.radius) return undefined;
  const central = (own: number, other: number) =>
    (2 * Math.acos((own ** 2 + distance ** 2 - other ** 2) / (2 * own * distance)) * 180) / Math.PI;
  const pair = [central(a.radius, b.radius), central(b.radius, a.radius)] as const;
  angles.set(key, pair);
  return pair;
}
