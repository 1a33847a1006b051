/*
 * Turns one skill and one target into numbers: the change of health, the shield's part, the
 * caster's gain and the passive skills that answer. A loss is a negative hurt and a cure a
 * positive one. hitTarget first adds up the hurt groups meant for this target, then takes one of
 * two ways: a cure is reckoned here, while damage goes through the damage module, the suppression
 * between the two sides and the split with the shield. The result is handed back, and callers such
 * as release in the passives module write it to the target's health.
 */
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { FighterComp } from '../../../Comps/FighterComp';
import type { IFighterBaseData } from '../../../Comps/FighterData';
import type { HurtInfo } from '../../../Comps/RoleInfoComp';
import type { ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { HurtType } from '../../../Const/HurtType';
import type { TargetType } from '../../../Const/target-type';
import { FightUtil, type SuppressSide } from '../FightUtil';
import { type HurtSkillResult, judgeAndCaculateHurtSkill } from './damage';
import { onTriggerPassive } from './passives';
import { relationOf } from './sides';
import { checkTarIsUnLimit } from './targets';

const { Fighter } = EAFCompType;
/**
 * A rate of 10000 is one whole, so 2500 means a quarter.
 */
const whole = 10_000;

/** What the hurt groups of a skill add to its damage. */
export interface SkillHurtAddInfo {
  /** Shares of the attack in 1/10000, in all and for each skill level. */
  readonly atkAddRate: number;
  readonly hurtLvlAddRate: number;
  /**
   * Flat points, added after the share of the attack; in a cure the markups raise them too.
   */
  readonly realHurt: number;
  /** One of the groups is meant for the target. */
  readonly canHurt: boolean;
}

/** What a hit does to one target. */
export interface TargetHit {
  readonly info: HurtInfo;
  /** What the caster gets back of it. */
  readonly steal: number;
  /** Passive skills that answer it; nothing for a cure. */
  readonly raised?: HurtSkillResult;
}

/**
 * Each call makes a new object, so no two hits share one.
 */
export const noHurt = (): HurtInfo => ({ hurt: 0, hurtShield: 0, delayTime: 0 });
export const isCure = ({ skill_hurt_type }: ISkillStatusItem): boolean =>
  Boolean(skill_hurt_type?.includes(HurtType.Cure));

/** Reckons what a skill does to one target, damage or cure; nobody is changed yet. */
export function hitTarget(
  skill: ISkillStatusItem,
  caster: IEntity,
  target: IEntity,
  isPassive = false,
): TargetHit {
  const [own, its] = [caster[Fighter], target[Fighter]];
  if (!own || !its) return { info: noHurt(), steal: 0 };
  const relation = relationOf(caster, target);
  const add = getSkillHurtAddInfo(skill, relation, caster === target, own.baseData, its.baseData);
  // Without raised in the result, answerHit returns at once, so no passive skill answers such a
  // hit.
  if (!add.canHurt) {
    ELog.i(`技能:${skill.id}伤害不生效，不符合目标限制`);
    return { info: noHurt(), steal: 0 };
  }
  // A cure leaves here, so it meets neither suppression nor shield and gives nothing back.
  if (isCure(skill)) return { info: caculateCureSkill(skill, own, target, add), steal: 0 };
  const raised = judgeAndCaculateHurtSkill(
    own.skillState,
    skill,
    own,
    target,
    isPassive,
    add,
    onTriggerPassive,
  );
  const suppressed = FightUtil.caculSuppressHurt(sideOf(own), sideOf(its), raised.hurt);
  // A suppressed value that is not a number falls back to the plain hurt; otherwise NaN would run
  // on into the split and the health.
  const split = FightUtil.getHurtAndHurtShield(
    Number.isNaN(suppressed) ? raised.hurt : suppressed,
    its.baseData,
  );
  const { hurtEffectType } = raised;
  const info = { ...noHurt(), ...split, ...(hurtEffectType && { hurtEffectType }) };
  // Taken from the hurt after the split: with -1000 and a vampire_rate of 500 the caster gets 1000
  // * 500 / 10000 = 50.
  return { info, steal: Math.floor((-info.hurt * own.baseData.vampire_rate) / whole), raised };
}

export function getSkillHurtAddInfo(
  skill: ISkillStatusItem,
  relation: TargetType,
  isSelf: boolean,
  caster: IFighterBaseData,
  target: IFighterBaseData,
): SkillHurtAddInfo {
  // extra_hurt counts once, however many groups match; if none does, canHurt stays false and
  // hitTarget drops the sum.
  const sum = { atkAddRate: 0, hurtLvlAddRate: 0, realHurt: skill.extra_hurt || 0, canHurt: false };
  const groups = [
    [skill.hurt1_aims, skill.hurt1_true, skill.hurt1_damage_attack_bonus, skill.hurt1_damage_level],
    [skill.hurt2_aims, skill.hurt2_true, skill.hurt2_damage_attack_bonus, skill.hurt2_damage_level],
    [skill.hurt3_aims, skill.hurt3_true, skill.hurt3_damage_attack_bonus, skill.hurt3_damage_level],
  ] as const;
  for (const [aims, real, attack, level] of groups) {
    // Groups are judged one by one, and those that match add up: attack bonuses of 3000 and 2000
    // make 5000.
    if (!checkTarIsUnLimit(aims, relation, isSelf)) continue;
    sum.canHurt = true;
    sum.realHurt += FightDataUtil.getFormulaValue(caster, target, real);
    sum.atkAddRate += FightDataUtil.getFormulaValue(caster, target, attack);
    sum.hurtLvlAddRate += FightDataUtil.getFormulaValue(caster, target, level);
  }
  return sum;
}

export function caculateCureSkill(
  { id, lvl }: ISkillStatusItem,
  { baseData: own }: FighterComp,
  target: IEntity,
  { atkAddRate, hurtLvlAddRate, realHurt }: SkillHurtAddInfo,
): HurtInfo {
  const received = target[Fighter]?.baseData.rec_cure_rate ?? 0;
  // With attack 1000, rates 5000 and 500, level 2 and 20 flat points this is 1000 * 6000 / 10000 +
  // 20 = 620; a cure_markup_rate of 5000 then makes it 930.
  const points = (own.attack * (atkAddRate + lvl * hurtLvlAddRate)) / whole + realHurt;
  const hurt = Math.floor(points * (1 + own.cure_markup_rate / whole) * (1 + received / whole));
  if (hurt < 0) ELog.e(`技能id:${id} 治疗小于0`);
  return { ...noHurt(), hurt };
}

const sideOf = ({ suppressData, baseData, fightPower }: FighterComp): SuppressSide => ({
  suppressData,
  lvl: baseData.lvl,
  fightPower,
});
