import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { type Circle, CollisionUtil, type Point } from '#src/Torv/TorvCore/utils/CollisionUtil';
import { EAFCompType } from '../../../Const/CompType';
import {
  ccIntersectCentralAngle,
  checkCollision,
  checkOutRangeCircle,
  getPointInCircle,
  getPosInTarCircle,
  getRoundPos,
  onCircle,
} from './geometry';

const { Transform, Motion, MotionCtrl } = EAFCompType;

/** How a free place on a ring is looked for. Angles are in degrees. */
export interface RingSearch {
  /** How much of the ring is looked at, half of it to each side. */
  readonly width?: number;
  /** Where the search begins; else at the side from which the fighter comes. 0 counts as none. */
  readonly start?: number | undefined;
  readonly range?: Readonly<Circle> | undefined;
  /** The fighter leaves its own place. */
  readonly isFan?: boolean;
}

/** Space between two bodies beyond a reach; below 0 within it. */
export function getFighterDis(fighter: IEntity, target: IEntity, reach: number): number {
  const [own, its] = [bodyOf(fighter), bodyOf(target)];
  return Math.sqrt(CollisionUtil.getDisPow(own.pos, its.pos)) - reach - own.radius - its.radius;
}

/** A free place from which a fighter reaches its target. `useNow`: where that is now, not where it is going. */
export function getTargetPos(
  fighter: IEntity,
  target: IEntity,
  fighters: readonly IEntity[],
  reach: number,
  useNow: boolean,
  search: RingSearch,
): Point | undefined {
  const own = bodyOf(fighter);
  const its = bodyOf(target, !useNow);
  const ring = { pos: its.pos, radius: reach + own.radius + its.radius };
  return getPointInTarRange(own, ring, othersThan(fighter, fighters), search);
}

/** A free place at a distance from where a fighter stands. */
export function getSelfPosInRange(
  fighter: IEntity,
  fighters: readonly IEntity[],
  distance: number,
  search: RingSearch,
): Point | undefined {
  const own = bodyOf(fighter);
  const ring = { pos: own.pos, radius: distance + own.radius };
  return getPointInTarRange(own, ring, othersThan(fighter, fighters), { ...search, isFan: true });
}

/** The place on a ring that is nearest to where the search begins, and free. */
function getPointInTarRange(
  own: Circle,
  ring: Circle,
  others: readonly Circle[],
  { width = 360, start, range, isFan }: RingSearch,
): Point | undefined {
  const at = (degrees: number) => ({ pos: onCircle(ring, degrees, 3), degrees });
  const isFree = (pos: Readonly<Point>) => !checkCollision({ pos, radius: own.radius }, others);
  let first = start ? at(start) : getPosInTarCircle(own.pos, ring);
  if (!first) return { ...own.pos };
  const wanted = checkOutRangeCircle(first.pos, range);
  if (isFree(wanted)) return getRoundPos(wanted, 3);
  if (isFan && CollisionUtil.circleCircle({ pos: wanted, radius: own.radius }, own)) {
    const turned = start ?? 0;
    first = at(turned < 180 ? turned + 180 : turned - 180);
  }
  const step = stepOf(ring, { pos: first.pos, radius: own.radius });
  for (let away = step; step && 2 * away <= width; away += step) {
    const free = [first.degrees - away, first.degrees + away]
      .map((degrees) => checkOutRangeCircle(getPointInCircle(ring, degrees), range))
      .filter(isFree);
    const [one, other] = free;
    if (!one) continue;
    const isOtherNearer =
      other && CollisionUtil.getDisPow(other, own.pos) < CollisionUtil.getDisPow(one, own.pos);
    return getRoundPos(isOtherNearer ? other : one, 3);
  }
  return undefined;
}

/** Degrees from one place on a ring to the next, some ten; 0 when a body can't stand on it. */
function stepOf(ring: Circle, body: Circle): number {
  const [angle = 0] = ccIntersectCentralAngle(ring, body) ?? [];
  const central = Math.floor(angle);
  return central && Math.round(central / (Math.round(central / 10) || 1));
}

function othersThan(fighter: IEntity, fighters: readonly IEntity[]): Circle[] {
  return fighters.filter((other) => other !== fighter).map((other) => bodyOf(other, true));
}

/** A body where it is, or where it is going. */
function bodyOf(entity: IEntity, isGoal = false): Circle {
  const { [Transform]: trans, [MotionCtrl]: ctrl, [Motion]: motion } = entity;
  const { x, y } = (isGoal ? ctrl?.targetPos : trans) ?? { x: 0, y: 0 };
  return { pos: { x, y }, radius: motion?.collisionRadius ?? 0 };
}
