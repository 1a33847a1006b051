import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { FightDataUtil } from '../../../../FightDataUtil';
import { host } from '../../../../FightHost';
import { FighterUtil } from '../../../Comps/FighterUtil';
import type { HurtInfo } from '../../../Comps/RoleInfoComp';
import type { ISkillBuffInfo, ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { PassiveTriggerType } from '../../../Const/passive-trigger-type';
import { SkillType } from '../../../Const/skill-type';
import { BuffProcceser } from '../BuffProcceser';
import { FightLogUtil } from '../FightLogUtil';
import { hitTarget, isCure, noHurt } from './hurt';
import { onTriggerPassive, releasePassiveSkill } from './passives';
import { showHurt, speedOf } from './segments';
import { judAndCaculBuff } from './skillBuffs';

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
    const lent = FightDataUtil.addTmpAtt(own.baseData, skill.tmp_att);
    const buffs = putBuffs(skill, caster, target, fighters);
    const { info, steal, raised } = hitTarget(skill, caster, target, isPassive);
    count(skill, caster, target, info.hurt);
    if (own.isDead) info.hurt = 0;
    FightDataUtil.rollbackTmpAtt(own.baseData, lent);
    if (raised) {
      releasePassiveSkill(own.skillState, raised.allSelfPassiveSkills, own, caster, [target], fighters);
      releasePassiveSkill(its.skillState, raised.allTarPassiveSkills, its, target, [caster], fighters);
    }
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
  if (stolen > 0) showHurt(caster, caster.id, skill, { ...noHurt(), hurt: stolen }, speed);
}

/** Puts a skill's buffs on somebody, and lets both answer that. */
export function putBuffs(
  skill: ISkillStatusItem,
  caster: IEntity,
  target: IEntity,
  fighters: readonly IEntity[],
): ISkillBuffInfo[] {
  const [own, its] = [caster[Fighter], target[Fighter]];
  const buffs = judAndCaculBuff(skill, caster, target);
  if (!own || !its) return buffs;
  for (const buff of buffs) {
    if (!BuffProcceser.addBuff(caster, target, buff, fighters)) continue;
    const given = onTriggerPassive(own.skillState, PassiveTriggerType.AddBuff, [buff.id]);
    releasePassiveSkill(own.skillState, given, own, caster, [target], fighters);
    const taken = onTriggerPassive(its.skillState, PassiveTriggerType.BeAddBuff, [buff.id]);
    releasePassiveSkill(its.skillState, taken, its, target, [caster], fighters);
  }
  return buffs;
}

function count(skill: ISkillStatusItem, caster: IEntity, target: IEntity, hurt: number): void {
  const { show } = host;
  if (isCure(skill)) show.counted(caster.id, 'heal', hurt);
  else {
    show.counted(caster.id, 'hurt', -hurt);
    show.counted(target.id, 'bear', -hurt);
  }
}
