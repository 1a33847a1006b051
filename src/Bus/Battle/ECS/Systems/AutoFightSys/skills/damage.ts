/*
 * Reckons what one hit takes from one target, without changing anybody's health. The damage passes
 * through a chain of factors, is limited at the end and goes back as a number below 0. On the way,
 * passive skills that answer to an event are gathered for both sides through `check` and returned;
 * the caller has to carry them out. Rates are in ten-thousandths throughout.
 */
import { host } from '#src/Bus/Battle/rules/FightHost';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { type FighterComp, type HurtEffectLetter, HurtEffectType } from '../../../Comps/FighterComp';
import type { ISkillState, ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { PassiveTriggerType } from '../../../Const/passive-trigger-type';
import { FightUtil } from '../FightUtil';
import type { SkillHurtAddInfo } from './hurt';

export interface HurtSkillResult {
  /** Below 0, or 0. */
  readonly hurt: number;
  /**
   * Undefined for a plain hit; 'S' is a dodge.
   */
  readonly hurtEffectType: HurtEffectLetter | undefined;
  /** Passive skills that the hit set off, of the caster and of the target. */
  readonly allSelfPassiveSkills: readonly ISkillStatusItem[];
  readonly allTarPassiveSkills: readonly ISkillStatusItem[];
}

type PassiveCheck = (
  state: ISkillState,
  trigger: PassiveTriggerType,
  parameters?: readonly number[],
) => readonly ISkillStatusItem[];

/**
 * The full rate: 10_000 is a factor of 1, or a chance that cannot fail.
 */
const whole = 10_000;

/**
 * Reckons a damage. Each step draws once, in this order, which replays repeat: pierce, hit, parry, luck or spread,
 * critical, deadly; passive skills draw in between.
 */
export function judgeAndCaculateHurtSkill(
  own: ISkillState,
  skill: ISkillStatusItem,
  { baseData: S }: FighterComp,
  target: IEntity,
  isPassive: boolean,
  add: SkillHurtAddInfo,
  check: PassiveCheck,
): HurtSkillResult {
  const its = target[EAFCompType.Fighter];
  const self: ISkillStatusItem[] = [];
  const tar: ISkillStatusItem[] = [];
  if (!its)
    return { hurt: 0, hurtEffectType: undefined, allSelfPassiveSkills: self, allTarPassiveSkills: tar };
  const T = its.baseData;
  const letters: HurtEffectLetter[] = [];
  // Draws even where the chance is 0 or less, so attributes do not shift the later draws. A draw
  // is from 1 to 10_000, so 0 cannot succeed and 10_000 cannot fail.
  const happens = (chance: number, letter: HurtEffectLetter): boolean => {
    const does = host.random.seededRandomInt(1, whole) <= chance;
    if (does) letters.push(letter);
    return does;
  };
  const answer = (
    ofCaster: PassiveTriggerType | undefined,
    ofTarget?: PassiveTriggerType,
    parameters?: readonly number[],
  ) => {
    if (ofCaster) self.push(...check(own, ofCaster, parameters));
    if (ofTarget) tar.push(...check(its.skillState, ofTarget, parameters));
  };
  // Hits of passive skills set off no answers to the hit itself. Those to low health and death go
  // through `answer` and still count.
  const answerHit: typeof answer = (...given) => {
    if (!isPassive) answer(...given);
  };

  let h = Math.max(0, S.attack - T.defendse);
  // A pierce skips the test for a dodge, and its draw as well. The factor does not go below 1:
  // 20_000 less a resistance of 15_000 is 5000, raised to 10_000, so 600 stays 600.
  if (happens(S.penetrate - T.penetrate_resist_rate, 'C')) {
    h *= Math.max(whole, 2 * whole + S.penetrate_add_rate - T.penetrate_mininjury_rate) / whole;
  } else if (host.random.seededRandomInt(1, whole) > S.hit - T.dodge) {
    // Returns ahead of the limits below, so the least damage does not apply to a dodge.
    return { hurt: 0, hurtEffectType: 'S', allSelfPassiveSkills: self, allTarPassiveSkills: tar };
  }
  h = Math.floor(h);
  answerHit(PassiveTriggerType.Hit);
  answerHit(PassiveTriggerType.HitAndHasBuff, undefined, [...its.buffState.buffMap.keys()]);
  answerHit(undefined, PassiveTriggerType.BeHit);

  if (happens(T.ward_rate - S.defy_ward_rate, 'G')) {
    answerHit(PassiveTriggerType.Parry, PassiveTriggerType.BeParry);
    // At least 500 of 10_000 gets through: a parry that would take all of 600 leaves 30.
    h = Math.floor((h * Math.max(500, whole - T.ward_reduce_rate)) / whole);
  }
  if (happens(S.luck_rate, 'X')) {
    answerHit(PassiveTriggerType.Lucky, PassiveTriggerType.BeLucky);
    h *= Math.max(whole, 12_000 + S.luck_add_rate - T.luck_mininjury_rate) / whole;
  } else {
    // The spread of 0.8 to 1.2 is drawn just where luck fails; luck takes its place.
    h = (h * host.random.seededRandomInt(8000, 12_000)) / whole;
  }
  h = Math.floor(h);
  if (happens(S.violent - T.violent_resist_rate, 'B')) {
    answerHit(PassiveTriggerType.Crit, PassiveTriggerType.BeCrit);
    h = Math.floor((h * Math.max(whole, 13_000 + S.violent_add_rate - T.violent_mininjury_rate)) / whole);
  }
  const share = add.atkAddRate + skill.lvl * add.hurtLvlAddRate;
  const deadly = happens(S.deadly - T.deadly_resist_rate, 'Z')
    ? Math.max(0, S.deadly_add_rate - T.deadly_mininjury_rate)
    : 0;
  // divided once, so that no part of a point is lost on the way
  h = Math.floor((h * (deadly + S.skill_add_rate + whole) * share) / whole ** 2);
  // Added after the factors above, so it counts even if the attack came to nothing.
  h += Math.max(0, S.real_hurt + add.realHurt - T.real_defense);
  h = Math.floor(h * FightUtil.hurtAddSubRateCal(skill.skill_hurt_type, S, T));
  // A limit of 0 means none. The floor comes last and wins over a lower cap.
  if (T.accept_hurt_max) h = Math.min(T.accept_hurt_max, h);
  if (T.accept_hurt_min) h = Math.max(T.accept_hurt_min, h);
  h = Math.floor(h);

  const left = T.now_hp - h;
  if (left <= 0) answer(undefined, PassiveTriggerType.NearDeath);
  // The health that would be left, in ten-thousandths: 1000 of 5000 passes 2000. It is below 0 if
  // the hit is more than deadly.
  answer(undefined, PassiveTriggerType.HpLow, [(left / T.hp) * whole]);
  if (left <= 0) answer(PassiveTriggerType.Kill, PassiveTriggerType.BeKill);
  if (h < 0) ELog.e(`技能id:${skill.id}伤害大于0`);
  // Several letters may have come up, but one is shown: that with the lowest rank in
  // `HurtEffectType`.
  const [letter] = letters.toSorted((a, b) => HurtEffectType[a] - HurtEffectType[b]);
  return { hurt: -h, hurtEffectType: letter, allSelfPassiveSkills: self, allTarPassiveSkills: tar };
}
