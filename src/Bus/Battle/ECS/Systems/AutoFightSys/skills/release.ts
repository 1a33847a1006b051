import { host } from '#src/Bus/Battle/rules/FightHost';
import type { SpecialEfConfig } from '#src/Bus/Battle/rules/SpecialEfConfig';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { FighterComp } from '../../../Comps/FighterComp';
import type { DelayHitSkillInfo, ISkillState, ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { PassiveTriggerType } from '../../../Const/passive-trigger-type';
import { SkillType } from '../../../Const/skill-type';
import { getSkillById } from './choice';
import { onTriggerPassive, releasePassiveSkill } from './passives';
import { speedOf } from './segments';
import { getSkillTarTypes, searchTarInSkillRangeV2 } from './targets';

/** Range types from here on touch the chosen targets alone. */
const chosenOnly = 4;

/** What a cast sets off, by the kind of skill. */
const castTriggers: Readonly<Record<number, PassiveTriggerType | undefined>> = {
  [SkillType.Normal]: PassiveTriggerType.Atk,
  [SkillType.InitSkill]: PassiveTriggerType.Skill,
};

/**
 * Casts the chosen skill; its hit comes later. `useSvrTars`: at the targets in the skill state, as a report has them.
 */
export function releaseSkill(
  state: ISkillState,
  own: FighterComp,
  caster: IEntity,
  fighters: readonly IEntity[],
  world: ECSWorld,
  useSvrTars: boolean,
  budget?: SpecialEfConfig,
): void {
  const skill = getSkillById(state, state.nowSkillId);
  if (!skill) {
    ELog.e(`不存在技能:${state.nowSkillId},单位的职业:${own.classType}`);
    return;
  }
  const targets = useSvrTars ? targetsOf(state, world) : targetsOfCast(skill, caster, fighters, world);
  const trigger = castTriggers[skill.skill_type];
  const fired = trigger ? onTriggerPassive(state, trigger) : [];
  releasePassiveSkill(state, fired, own, caster, targets, fighters);
  const delay = (skill.delay_time ?? 0) * speedOf(skill, own.baseData);
  const tarIds = targets.filter((target) => !target[EAFCompType.Fighter]?.isDead).map(({ id }) => id);
  state.delayHitSkillInfos.push({
    skillId: skill.id,
    tarIds,
    nowDelay: Math.floor(delay * 1000) / 1000,
    skillTLineEfIds: host.show.cast(caster, skill, targets, budget),
  });
  endCast(skill, caster);
}

/** Pays for a cast; the caster may choose anew when it has cooled down. */
export function endCast(skill: ISkillStatusItem, caster: IEntity): void {
  const own = caster[EAFCompType.Fighter];
  if (!own) return;
  const { skillState, baseData } = own;
  if (skill.cost) FighterComp.changeNowPower(caster, -skill.cost[1]);
  if (skill.gain) FighterComp.changeNowPower(caster, skill.gain[1]);
  skill.now_cd = skill.cd;
  skillState.now_gcd = skill.gcd * 1000 - baseData.att_speed * 5;
  skillState.nowSkillId = 0;
  skillState.targetEId = 0;
}

/** Whom a cast would touch now, the main target first. */
export function targetsOfCast(
  skill: ISkillStatusItem,
  caster: IEntity,
  fighters: readonly IEntity[],
  world: ECSWorld,
): readonly IEntity[] {
  const state = caster[EAFCompType.Fighter]?.skillState;
  if (!state) return [];
  const { hurt_range_type = chosenOnly } = skill;
  if (hurt_range_type >= chosenOnly) return targetsOf(state, world);
  const main = world.getEntityById(state.targetEId);
  return searchTarInSkillRangeV2(skill, caster, main, fighters, getSkillTarTypes(skill));
}

const targetsOf = ({ targetIds }: ISkillState, world: ECSWorld): readonly IEntity[] =>
  targetIds.flatMap((id) => world.getEntityById(id) ?? []);

/** Brings all hits of a fighter nearer by so many ms. */
export function subSkillHitDelay(entity: IEntity, ms = 100): void {
  for (const hit of pendingOf(entity)) hit.nowDelay -= ms;
}

/** Takes the hits that are due off the fighter's list. */
export function getCanHitSkillInfos(entity: IEntity): readonly DelayHitSkillInfo[] {
  const pending = pendingOf(entity);
  const due = pending.filter(({ nowDelay }) => nowDelay <= 0);
  const state = entity[EAFCompType.Fighter]?.skillState;
  if (state && due.length > 0) state.delayHitSkillInfos = pending.filter(({ nowDelay }) => nowDelay > 0);
  return due;
}

/** Drops all hits of a fighter, with what shows of them. */
export function clearCanHitSkillInfos(entity: IEntity): void {
  const pending = pendingOf(entity);
  for (const { skillTLineEfIds } of pending) host.show.stopCast(skillTLineEfIds);
  pending.length = 0;
}

const pendingOf = (entity: IEntity): DelayHitSkillInfo[] =>
  entity[EAFCompType.Fighter]?.skillState.delayHitSkillInfos ?? [];
