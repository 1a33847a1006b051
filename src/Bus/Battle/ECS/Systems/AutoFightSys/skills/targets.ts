/*
 * Decides whom a skill is aimed at and whom its effects then touch. `searchSkillTargetV2` narrows
 * the fighters to those who can be selected, then picks by side and by distance, share of life,
 * attack or a draw, mostly through `getEntitiesBySortFunc`. `searchTarInSkillRangeV2` takes a main
 * target and gathers those around him: `areaOf` builds a test for the shape, and
 * `checkTarIsUnLimit` judges each fighter's relation to the caster. The lists handed in are not
 * changed, but a result may be the very list that came in.
 */
import { host } from '#src/Bus/Battle/rules/FightHost';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { CollisionUtil } from '#src/Torv/TorvCore/utils/CollisionUtil';
import type { ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { SkillRangeType } from '../../../Const/SkillRangeType';
import { SkillTargetType } from '../../../Const/SkillTargetType';
import { TargetType } from '../../../Const/target-type';
import { distancePow, relationOf } from './sides';

const { Fighter, Transform, RoleState, Motion } = EAFCompType;

/** The living whom nothing hides. */
export const filterCanSelectEntityFunc = (entity: IEntity): boolean =>
  entity[Fighter]?.isDead === false && !entity[RoleState]?.unableBeAtk;

/** Whom a skill is meant for, the main target first. */
export function searchSkillTargetV2(
  caster: IEntity,
  { target_type, target_param }: ISkillStatusItem,
  fighters: readonly IEntity[],
): readonly IEntity[] {
  // This comes before the filter, so a caster gets himself even when he is dead or cannot be
  // selected.
  if (target_type === SkillTargetType.Self) return [caster];
  // A caster of camp 1 faces camp 2; one of any other camp faces camp 1.
  const camp = caster[Fighter]?.campType ?? 0;
  const enemyCamp = camp === 1 ? 2 : 1;
  const around = fighters.filter(filterCanSelectEntityFunc);
  const enemies = () => filterTargets(undefined, around, enemyCamp);
  const friends = () => filterTargets(undefined, around, camp);
  // For the kinds that take a number, the first parameter is how many; without it, one is picked.
  // `ClassPriority` reads the same list as classes instead.
  const count = target_param?.[0] ?? 1;
  switch (target_type) {
    case SkillTargetType.ClassPriority:
      // The order of the classes outranks distance: with [3, 1] the nearest enemy of class 3 is
      // taken, however far off, and class 1 is looked at only when there is none of class 3.
      for (const type of target_param ?? []) {
        const nearest = getNearEntities(caster, around, enemyCamp, 1, type);
        if (nearest.length > 0) return nearest;
      }
      return [];
    case SkillTargetType.NearNEnemy:
      return getNearEntities(caster, around, enemyCamp, count);
    case SkillTargetType.FarNEnemy:
      return getFarEntities(caster, around, enemyCamp, count);
    case SkillTargetType.LowHpNEnemy:
      return getLowHpEntities(undefined, around, enemyCamp, count);
    case SkillTargetType.NearNFriend:
      return getNearEntities(caster, around, camp, count);
    case SkillTargetType.FarNFriend:
      return getFarEntities(caster, around, camp, count);
    case SkillTargetType.LowHpNFriend:
      return getLowHpEntities(undefined, around, camp, count);
    case SkillTargetType.SelfCamp:
      return friends();
    case SkillTargetType.AllEnemy:
      return enemies();
    case SkillTargetType.RandNEnemy:
      return drawn(enemies(), count);
    case SkillTargetType.HighAtkNFriend:
      return getHighAtkNEntities(undefined, around, camp, count);
    default:
      return [];
  }
}

type Ordering = (a: IEntity, b: IEntity) => number;

export const getNearEntities = (caster: IEntity, of: readonly IEntity[], camp = 0, count = 1, type = 0) =>
  getEntitiesBySortFunc(undefined, byDistance(caster), of, camp, count, type);

/**
 * The two are swapped, which turns the same ordering round, so the farthest comes first.
 */
export const getFarEntities = (caster: IEntity, of: readonly IEntity[], camp = 0, count = 1, type = 0) =>
  getEntitiesBySortFunc(undefined, (a, b) => byDistance(caster)(b, a), of, camp, count, type);

/**
 * Compares shares, not points: 50 of 200 (0.25) comes before 40 of 100 (0.4).
 */
export const getLowHpEntities = (without: number | undefined, of: readonly IEntity[], camp = 0, count = 1) =>
  getEntitiesBySortFunc(without, (a, b) => healthShare(a) - healthShare(b), of, camp, count);

export const getHighAtkNEntities = (
  without: number | undefined,
  of: readonly IEntity[],
  camp = 0,
  count = 1,
) => getEntitiesBySortFunc(without, (a, b) => attackOf(b) - attackOf(a), of, camp, count);

/** The first by an ordering; when there are no more than asked for, all of them in the order of the list. */
export function getEntitiesBySortFunc(
  without: number | undefined,
  ordering: Ordering,
  of: readonly IEntity[],
  camp = 0,
  count = 1,
  type = 0,
): readonly IEntity[] {
  // Camp 0 means no filter whatever, so `without` and `type` have no effect then.
  const left = camp ? filterTargets(without, of, camp, type) : of;
  // `toSorted` makes a copy, which keeps the order of the caller's list as it was.
  return left.length > count ? left.toSorted(ordering).slice(0, count) : left;
}

/** Those of a side and, when one is given, of a kind of class. */
export const filterTargets = (
  without: number | undefined,
  of: readonly IEntity[],
  camp = 0,
  type = 0,
): readonly IEntity[] =>
  of.filter(({ id, [Fighter]: fighter }) =>
    Boolean(
      fighter && id !== without && fighter.campType === camp && (!type || fighter.classType === String(type)),
    ),
  );

/** Whom the damage of a skill may touch. */
export const getSkillTarTypes = ({ hurt1_aims, hurt2_aims, hurt3_aims }: ISkillStatusItem): number[] =>
  [hurt1_aims, hurt2_aims, hurt3_aims].flatMap((aim = -1) => (aim >= 0 ? aim : []));

/** Whether an effect that is meant for some may touch somebody. */
export function checkTarIsUnLimit(aim: number | undefined, side: TargetType, isCaster: boolean): boolean {
  // An effect without an aim matches none of these lines and touches nobody.
  if (aim === TargetType.All) return true;
  if (aim === TargetType.Self) return isCaster;
  if (aim === TargetType.OnlyFirend) return side === TargetType.Friend && !isCaster;
  // Here the caster is judged by his side like everybody else. The second half keeps any other
  // value from counting just because it equals the side.
  return aim === side && (aim === TargetType.Friend || aim === TargetType.Enemy);
}

/** Everybody in the area of a cast, from the main target outwards. */
export function searchTarInSkillRangeV2(
  skill: ISkillStatusItem,
  caster: IEntity,
  target: IEntity | undefined,
  fighters: readonly IEntity[],
  aims: readonly number[],
): readonly IEntity[] {
  // Without a main target, or without a usable area, the cast touches nobody.
  const isInside = target && areaOf(skill, caster, target);
  if (!isInside) return [];
  const inside = fighters.filter((entity) => {
    if (!filterCanSelectEntityFunc(entity)) return false;
    const side = relationOf(caster, entity);
    return aims.some((aim) => checkTarIsUnLimit(aim, side, entity === caster)) && isInside(entity);
  });
  // The nearest to the main target are kept: with five inside and a `target_num` of 3, the two
  // farthest drop out. Without a `target_num` the slice keeps all.
  return inside.toSorted(byDistance(target)).slice(0, skill.target_num);
}

function areaOf(
  { id, name, hurt_range_type, range_params }: ISkillStatusItem,
  caster: IEntity,
  target: IEntity,
): ((entity: IEntity) => boolean) | undefined {
  const [long, width] = range_params ?? [];
  if (hurt_range_type === SkillRangeType.Circle) {
    if (long === undefined) ELog.e(`技能范围半径为空:${id},${name}`);
    // Bodies count with their own radius, so touching the edge is enough: a radius of 3 and a body
    // of 0.5 reach to 3.5, compared as 12.25 because the distance is squared.
    return long === undefined
      ? undefined
      : (entity) => distancePow(entity, target) <= (long + sizeOf(entity)) ** 2;
  }
  if (hurt_range_type !== SkillRangeType.Rect) return undefined;
  if (long === undefined || width === undefined) {
    ELog.e(`技能范围长宽为空:${id},${name}`);
    return undefined;
  }
  // A rectangle lies by the caster's place and rotation, not by the target's; the target then
  // matters only for the order of those found.
  const from = caster[Transform];
  return (entity) => {
    const pos = entity[Transform];
    if (!from || !pos) return false;
    const circle = { pos, radius: sizeOf(entity) };
    return CollisionUtil.checkRectCircleCollision(from, from.rotation, width, long, circle);
  };
}

/** Draws until there are so many different ones. */
function drawn(from: readonly IEntity[], count: number): readonly IEntity[] {
  // Needed for the loop below to end: with fewer fighters than `count` there could never be enough
  // different places.
  if (from.length <= count) return from;
  const places = new Set<number>();
  // A place drawn twice adds nothing to the set, so the number of draws from the seeded source can
  // be greater than `count`.
  while (places.size < count) places.add(host.random.seededRandomInt(0, from.length - 1));
  return [...places].flatMap((place) => from[place] ?? []);
}

const sizeOf = (entity: IEntity): number => entity[Motion]?.collisionRadius ?? 0;
const attackOf = (entity: IEntity): number => entity[Fighter]?.baseData.attack ?? 0;

function healthShare(entity: IEntity): number {
  const { now_hp, hp } = entity[Fighter]?.baseData ?? { now_hp: 0, hp: 1 };
  return now_hp / hp;
}

/**
 * Squared distances give the same order as real ones, so no root is taken.
 */
const byDistance =
  (to: IEntity): Ordering =>
  (a, b) =>
    distancePow(a, to) - distancePow(b, to);
