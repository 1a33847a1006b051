import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { AnimComp } from '../ECS/Comps/AnimComp';
import { EAFCompType } from '../ECS/Const/CompType';

/** Whether all have ended what they did last; those who have stand still from now on. */
export const areAtRest = (fighters: readonly IEntity[]): boolean => fighters.map(rest).every(Boolean);

function rest({ [EAFCompType.Animation]: anim, [EAFCompType.Fighter]: fighter }: IEntity): boolean {
  if (!anim || anim.lastAnimName === anim.idleType) return true;
  if (!AnimComp.checkEndAnimType(anim, anim.lastAnimName)) return false;
  if (!fighter?.isDead) AnimComp.setAnimType(anim, anim.idleType);
  return true;
}
