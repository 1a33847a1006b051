/*
 * Tells how two entities stand to each other, by camp and by distance.
 */
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { CollisionUtil } from '#src/Torv/TorvCore/utils/CollisionUtil';
import { EAFCompType } from '../../../Const/CompType';
import { TargetType } from '../../../Const/target-type';

const { Fighter, Transform } = EAFCompType;

/** On one side; everybody is his own friend. */
export const areFriends = (a: IEntity, b: IEntity): boolean => a[Fighter]?.campType === b[Fighter]?.campType;

/**
 * The caster counts as Friend to himself, so callers pass a separate flag to tell him from the
 * others.
 */
export const relationOf = (caster: IEntity, target: IEntity): TargetType =>
  areFriends(caster, target) ? TargetType.Friend : TargetType.Enemy;

/** Squared distance. */
export function distancePow({ [Transform]: a }: IEntity, { [Transform]: b }: IEntity): number {
  // Somebody without a place is farther than any limit.
  return a && b ? CollisionUtil.getDisPow(a, b) : Number.POSITIVE_INFINITY;
}
