import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ISkillBuffInfo, ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { PassiveTriggerType } from '../../../Const/passive-trigger-type';
import { BuffProcceser } from '../BuffProcceser';
import type { HurtSkillResult } from './damage';
import { hitTarget, type TargetHit } from './hurt';
import { onTriggerPassive, releasePassiveSkill } from './passives';
import { judAndCaculBuff } from './skillBuffs';

const { Fighter } = EAFCompType;

/** A hit on one target, whose health is still as it was. */
export interface Strike extends TargetHit {
  readonly buffs: readonly ISkillBuffInfo[];
}

/** Puts a skill's buffs on somebody and reckons its hit, while the caster has the attributes that it lends. */
export function strike(
  skill: ISkillStatusItem,
  caster: IEntity,
  target: IEntity,
  fighters: readonly IEntity[],
  isPassive = false,
): Strike {
  const data = caster[Fighter]?.baseData;
  const lent = data && FightDataUtil.addTmpAtt(data, skill.tmp_att);
  const buffs = putBuffs(skill, caster, target, fighters);
  const hit = hitTarget(skill, caster, target, isPassive);
  if (data) FightDataUtil.rollbackTmpAtt(data, lent);
  return { ...hit, buffs };
}

/** Lets first the caster and then the target use the passive skills that a hit has set off. */
export function answerHit(
  raised: HurtSkillResult | undefined,
  caster: IEntity,
  target: IEntity,
  fighters: readonly IEntity[],
): void {
  const [own, its] = [caster[Fighter], target[Fighter]];
  if (!raised || !own || !its) return;
  releasePassiveSkill(own.skillState, raised.allSelfPassiveSkills, own, caster, [target], fighters);
  releasePassiveSkill(its.skillState, raised.allTarPassiveSkills, its, target, [caster], fighters);
}

/** Puts a skill's buffs on somebody, and lets both answer that. */
function putBuffs(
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
