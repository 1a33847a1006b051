import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { EAFCompType } from '../../../Const/CompType';
import { BuffProcceser } from '../BuffProcceser';
import { SkillProcceser } from '../SkillProcceser';

/** Who takes part in a round of 100 ms. */
export interface Round {
  /** All who lived before it. */
  readonly stood: readonly IEntity[];
  /** Without those whom their buffs have killed since. */
  readonly living: readonly IEntity[];
}

export const isAlive = (entity: IEntity): boolean => entity[EAFCompType.Fighter]?.isDead === false;

/** Runs buffs, cool-downs and pending hits of fighters on by a round; `around` are all whom their buffs may touch. */
export function beginRound(fighters: readonly IEntity[], ms = 100, around = fighters): Round {
  const stood = fighters.filter(isAlive);
  for (const fighter of fighters) {
    BuffProcceser.dealBuffTime(fighter, around);
    SkillProcceser.coolSkillCd(fighter, ms);
    SkillProcceser.subSkillHitDelay(fighter);
  }
  return { stood, living: stood.filter(isAlive) };
}

/** Ends what those who died have begun, and tells who they were. */
export function dealFighterDead(fighters: readonly IEntity[]): IEntity[] {
  const dead = fighters.filter((fighter) => !isAlive(fighter));
  for (const fighter of dead) {
    BuffProcceser.onEntityDead(fighter);
    SkillProcceser.clearCanHitSkillInfos(fighter);
  }
  return dead;
}
