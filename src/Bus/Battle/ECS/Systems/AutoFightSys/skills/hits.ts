/*
 * Turns a hit into changes of health: `strike` reckons it, `answerHit` lets the passive skills it
 * raised act, and `FighterUtil.setHurt` writes the result. Numbers are gathered meanwhile and
 * shown after the last target, when health is settled.
 */
import { host } from '#src/Bus/Battle/rules/FightHost';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { FighterUtil } from '../../../Comps/FighterUtil';
import type { HurtInfo } from '../../../Comps/RoleInfoComp';
import type { ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { SkillType } from '../../../Const/skill-type';
import { FightLogUtil } from '../FightLogUtil';
import { isCure, noHurt } from './hurt';
import { showHurt, speedOf } from './segments';
import { answerHit, strike } from './strike';

const { Fighter } = EAFCompType;

/** The hit of a cast lands: on all its targets that still stand, one after the other. */
export function onHitCalculate(
  caster: IEntity,
  skill: ISkillStatusItem,
  targetIds: readonly number[],
  world: ECSWorld,
  fighters: readonly IEntity[],
): void {
  const own = caster[Fighter];
  if (!own) return;
  const isPassive = skill.skill_type === SkillType.PassiveSkill;
  const shown: [IEntity, HurtInfo][] = [];
  let stolen = 0;
  for (const id of targetIds) {
    const target = world.getEntityById(id);
    const its = target?.[Fighter];
    if (!target || !its || its.isDead) continue;
    const { buffs, info, steal, raised } = strike(skill, caster, target, fighters, isPassive);
    count(skill, caster, target, info.hurt);
    // An answer to an earlier blow may have killed the caster; its remaining blows then take
    // nothing.
    if (own.isDead) info.hurt = 0;
    answerHit(raised, caster, target, fighters);
    // Asked after the answers, since they may just have killed the caster, and life stolen now
    // would raise the dead.
    if (steal && !isPassive && !own.isDead) {
      FighterUtil.setHurt(steal, 0, caster, fighters);
      stolen += steal;
    }
    FighterUtil.setHurt(info.hurt, info.hurtShield ?? 0, target, fighters);
    shown.push([target, info]);
    if (FightLogUtil.openLog) FightLogUtil.clientSkillLog(skill, buffs, info, own, its);
  }
  const speed = speedOf(skill, own.baseData);
  for (const [target, info] of shown) showHurt(target, caster.id, skill, info, speed);
  // Life comes back target by target but shows as one sum: twice 100 is a single 200.
  if (stolen > 0) showHurt(caster, caster.id, skill, { ...noHurt(), hurt: stolen }, speed);
}

function count(skill: ISkillStatusItem, caster: IEntity, target: IEntity, hurt: number): void {
  const { show } = host;
  if (isCure(skill)) show.counted(caster.id, 'heal', hurt);
  else {
    // Damage is below 0 here, and the tallies take it as a positive number; a cure is positive
    // already.
    show.counted(caster.id, 'hurt', -hurt);
    show.counted(target.id, 'bear', -hurt);
  }
}
