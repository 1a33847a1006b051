/*
 * Decides which passive skills an event sets off and carries them out on the spot. Callers take a
 * list from onTriggerPassive and hand it to releasePassiveSkill, which strikes with each skill in
 * turn; the answers to a strike come back into releasePassiveSkill, so chains are nested calls.
 * The depth and the cut are shared by all fighters in the module, which works because a whole
 * chain runs synchronously.
 */
import { host } from '#src/Bus/Battle/rules/FightHost';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { FighterComp } from '../../../Comps/FighterComp';
import { FighterUtil } from '../../../Comps/FighterUtil';
import type { ISkillState, ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { PassiveTriggerType } from '../../../Const/passive-trigger-type';
import { FightLogUtil } from '../FightLogUtil';
import { MoveAI } from '../MoveAI';
import { noHurt } from './hurt';
import { showHurt } from './segments';
import { answerHit, strike } from './strike';
import { searchSkillTargetV2 } from './targets';

/** Passive skills that set each other off stop so deep; the rest of such a chain sets off nothing more. */
const deepest = 8;
let depth = 0;
/**
 * Stays set until the outermost call ends. If only the deepest call gave up, each further target
 * on every level would start a new branch, and six targets over eight levels would grow to 6 to
 * the power of 8 strikes.
 */
let isCut = false;

/** How each trigger compares what happened with its parameter; all others ask for no more than themselves. */
const tests: Readonly<Partial<Record<PassiveTriggerType, (value: number, limit: number) => boolean>>> = {
  [PassiveTriggerType.HpLow]: (value, limit) => value < limit,
  [PassiveTriggerType.HpHight]: (value, limit) => value > limit,
  [PassiveTriggerType.AddBuff]: (value, limit) => value === limit,
  [PassiveTriggerType.BeAddBuff]: (value, limit) => value === limit,
  // A value past the limit counts too, so a time step that jumps from 4900 to 5100 still meets
  // 5000.
  [PassiveTriggerType.EnterFightXSecond]: (value, limit) => value >= limit,
  [PassiveTriggerType.HpChangeValueOverX]: (value, limit) => value > limit,
  [PassiveTriggerType.HurtValueOverXPer]: (value, limit) => value > limit,
};

/** The passive skills that an event sets off, in the order of their release. Each that might draws once. */
export function onTriggerPassive(
  { skillStateItems_passive }: ISkillState,
  trigger: PassiveTriggerType,
  values?: readonly number[],
): ISkillStatusItem[] {
  // The filter draws random numbers in list order, so reordering the list changes a seeded fight.
  // It also makes a new array, which keeps the sort below off the fighter's own list.
  const fired = skillStateItems_passive.filter((item) => fires(item, trigger, values));
  // Higher priority goes first, then the longer cool-down; equals keep their list order, since the
  // sort is stable.
  return fired.length > 1 ? fired.sort((a, b) => b.priority - a.priority || b.cd - a.cd) : fired;
}

function fires(item: ISkillStatusItem, trigger: PassiveTriggerType, values?: readonly number[]): boolean {
  const { id, now_cd, trigger_type, trigger_param, trigger_pro } = item;
  if (now_cd > 0 || !trigger_type) return false;
  // The index also picks the parameters: a trigger at place 1 is compared with trigger_param[1].
  const place = trigger_type.findIndex(([, type]) => type === trigger);
  if (place < 0) return false;
  if (trigger_pro === undefined) {
    ELog.w(`被动:${id},触发概率没有配置`);
    return false;
  }
  // The draw comes before the limits are looked at, so a skill whose limit is not met has still
  // used up a number. Moving it would shift every later draw from the same seed.
  if (host.random.seededRandomInt(1, 10_000) > trigger_pro) return false;
  const limits = trigger_param?.[place];
  if (!limits) return true;
  if (trigger === PassiveTriggerType.HitAndHasBuff)
    return Boolean(values?.some((buff) => limits.includes(buff)));
  const [value] = values ?? [];
  const [limit] = limits;
  // Only the first value and the first limit are compared; if either is missing, the skill fires.
  return value === undefined || limit === undefined || (tests[trigger]?.(value, limit) ?? true);
}

/**
 * Lets a fighter's passive skills act at once, one after the other, with all that they set off in turn. `given` are
 * the targets of those that choose none themselves.
 */
export function releasePassiveSkill(
  _state: ISkillState,
  passives: readonly (ISkillStatusItem | undefined)[],
  own: FighterComp,
  caster: IEntity,
  given: readonly IEntity[] | undefined,
  fighters: readonly IEntity[],
): void {
  if (passives.length === 0 || isCut) return;
  if (depth === deepest) {
    isCut = true;
    ELog.w(`被动连锁过深:${passives.map((item) => item?.id)}`);
    return;
  }
  depth++;
  // Without finally, an error in a strike would leave depth raised and make later chains stop too
  // early.
  try {
    for (const passive of passives) if (passive) release(passive, own, caster, given, fighters);
  } finally {
    depth--;
    if (depth === 0) isCut = false;
  }
}

function release(
  passive: ISkillStatusItem,
  own: FighterComp,
  caster: IEntity,
  given: readonly IEntity[] | undefined,
  fighters: readonly IEntity[],
): void {
  // Set before the strike, so that a skill with a cool-down cannot be set off again by its own
  // hit. It is spent even if no target is found.
  passive.now_cd = passive.cd;
  const targets = passive.target_type ? searchSkillTargetV2(caster, passive, fighters) : (given ?? []);
  const [first] = targets;
  if (!first) {
    ELog.w(`被动没目标:Id->${passive.id},name->${passive.name}`);
    return;
  }
  const range = MoveAI.posRangeCircle;
  if (passive.flash_to) MoveAI.flashTo(caster, first, fighters, passive, range);
  if (passive.flash_out) MoveAI.flashOut(caster, fighters, passive, range);
  for (const target of targets) {
    const its = target[EAFCompType.Fighter];
    // Answers to the hit on an earlier target may have killed this one, so each is looked at again
    // when its turn comes.
    if (!its || its.isDead) continue;
    const { buffs, info, steal, raised } = strike(passive, caster, target, fighters);
    // The answers run before this hit's loss is written, so they still meet the health from before
    // it.
    answerHit(raised, caster, target, fighters);
    // The caster may have died in those answers, and then gets nothing back.
    if (steal && !own.isDead) {
      FighterUtil.setHurt(steal, 0, caster, fighters);
      showHurt(caster, caster.id, passive, { ...noHurt(), hurt: steal });
    }
    showHurt(target, caster.id, passive, info);
    FighterUtil.setHurt(info.hurt, info.hurtShield ?? 0, target, fighters);
    if (FightLogUtil.openLog) FightLogUtil.clientSkillLog(passive, buffs, info, own, its);
  }
}

/** Lets somebody answer that his health has changed, by a loss below 0 or a gain. */
export function triggerHpChangePassive(change: number, entity: IEntity, fighters: readonly IEntity[]): void {
  const fighter = entity[EAFCompType.Fighter];
  const size = Math.abs(change);
  if (!fighter || !size || fighter.skillState.skillStateItems_passive.length === 0) return;
  const { skillState, baseData } = fighter;
  const fired = onTriggerPassive(skillState, PassiveTriggerType.HpChangeValueOverX, [Math.floor(size)]);
  if (change < 0) {
    // A loss of 250 from an hp of 1000 gives 2500, the unit in which the limit is compared.
    const share = Math.floor((size / baseData.hp) * 10_000);
    fired.push(...onTriggerPassive(skillState, PassiveTriggerType.HurtValueOverXPer, [share]));
  }
  // A skill that listens to both triggers may be listed twice; the Set keeps its first place and
  // lets it act once.
  releasePassiveSkill(skillState, [...new Set(fired)], fighter, entity, undefined, fighters);
}
