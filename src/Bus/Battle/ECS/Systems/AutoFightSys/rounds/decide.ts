/*
 * Decides for one fighter at a time what it does in a round, and leaves the doing to the `Acts`
 * handed in. The choice is kept between calls in the skill state and in `MotionCtrlComp`, so a
 * fighter out of reach goes on with the same skill and target while that target stands. A taunt
 * fixes the target; otherwise a skill is chosen first, then a target for it, then the fighter
 * walks or casts. Hits land apart from casts, through `dealSkillHit`.
 */
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { AnimComp } from '../../../Comps/AnimComp';
import type { FighterComp } from '../../../Comps/FighterComp';
import type { MotionCtrlComp } from '../../../Comps/MotionCtrlComp';
import { ROLE_STATE, RoleStateComp } from '../../../Comps/RoleStateComp';
import type { DelayHitSkillInfo, ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { PassiveTriggerType } from '../../../Const/passive-trigger-type';
import { setRotation } from '../../../facing';
import { MoveAI } from '../MoveAI';
import { nearEnough } from '../move/approach';
import { SkillProcceser } from '../SkillProcceser';

const { Fighter, RoleState, MotionCtrl, Transform, Animation } = EAFCompType;

/** Carries out what fighters decide. */
export interface Acts {
  passives(fighter: IEntity, passives: readonly ISkillStatusItem[]): void;
  /** It has set out to the target in its `MotionCtrlComp`. */
  walk(fighter: IEntity): void;
  /** Casts the chosen skill at the chosen targets. */
  cast(fighter: IEntity): void;
  /** A hit is due. */
  hit(fighter: IEntity, due: DelayHitSkillInfo): void;
}

/**
 * Lets a fighter use its timed skills, choose a skill and a target, come near, and cast. `around` are those who stand
 * in its way, where it may not choose among all of them.
 */
export function decide(
  entity: IEntity,
  fighters: readonly IEntity[],
  world: ECSWorld,
  round: number,
  acts: Acts,
  around = fighters,
): void {
  const { [Fighter]: fighter, [RoleState]: role, [MotionCtrl]: ctrl, [Transform]: trans } = entity;
  // somebody before it may have killed it in this round
  if (!fighter || fighter.isDead || !role || !ctrl || !trans) return;
  // Timed skills come before the `unableFight` test, so a fighter that cannot act still uses them.
  const timed = timedPassives(fighter, round);
  if (timed.length > 0) acts.passives(entity, timed);
  if (role.unableFight) return;
  const { skillState: state } = fighter;
  if (role.mustAtk) faceTaunter(entity, role, fighter, ctrl, world);
  // Read again instead of an `else`: `faceTaunter` lifts the taunt when the taunter is gone, and
  // the fighter can then choose in the same call.
  if (!role.mustAtk) chooseFreely(entity, role, fighter, ctrl, fighters, world);
  const skill = state.initSkillItemMap.get(state.nowSkillId);
  if (ctrl.targetEId && MoveAI.gotoSkillTarFighter(skill, entity, around, world, MoveAI.posRangeCircle)) {
    acts.walk(entity);
  }
  // While `lastTargetId` is set the fighter is still on its way, and no cast is tried.
  if (!skill || ctrl.lastTargetId || !state.targetEId) return;
  const target = world.getEntityById(state.targetEId);
  const its = target?.[Transform];
  // `!== false` also catches a target without a fighter component, where `isDead` is undefined.
  // Clearing the target makes the next call search anew.
  if (!target || !its || target[Fighter]?.isDead !== false) {
    state.targetEId = 0;
  } else if (MoveAI.getFighterDis(entity, target, skill.skill_distance) <= nearEnough) {
    setRotation(trans, its);
    acts.cast(entity);
  } else {
    // Out of reach: both ids are set, so the next call starts the walk through `targetEId` and
    // holds back the cast through `lastTargetId`.
    ctrl.lastTargetId = target.id;
    ctrl.targetEId = target.id;
  }
}

/** Has all hits that are due land; the dead lose theirs. */
export function dealSkillHit(fighters: readonly IEntity[], acts: Pick<Acts, 'hit'>): void {
  for (const fighter of fighters) {
    if (fighter[Fighter]?.isDead) SkillProcceser.clearCanHitSkillInfos(fighter);
    else for (const due of SkillProcceser.getCanHitSkillInfos(fighter)) acts.hit(fighter, due);
  }
}

function timedPassives({ skillState }: FighterComp, round: number): readonly ISkillStatusItem[] {
  if (skillState.skillStateItems_passive.length === 0) return [];
  const { EnterFightXSecond, XSecond } = PassiveTriggerType;
  // The trigger compares against the round times 100: round 30 passes 3000.
  const later = SkillProcceser.onTriggerPassive(skillState, EnterFightXSecond, [round * 100]);
  // A skill that answers to both triggers is used once, thanks to the set.
  return [...new Set([...later, ...SkillProcceser.onTriggerPassive(skillState, XSecond)])];
}

/** The taunted have nothing in mind but blows at whoever taunts them. */
function faceTaunter(
  entity: IEntity,
  role: RoleStateComp,
  { skillState: state }: FighterComp,
  ctrl: MotionCtrlComp,
  world: ECSWorld,
): void {
  const { normalSkillId = 0 } = state;
  // While `now_gcd` runs, the skill in hand stays, even under a taunt. A fighter without a normal
  // skill falls back to 0, which means no skill, and then does not aim below.
  if (state.nowSkillId !== normalSkillId && state.now_gcd <= 0) state.nowSkillId = normalSkillId;
  const taunter = world.getEntityById(role.atk_tar_id);
  // A taunter that has left the world counts like a dead one. Both target ids are cleared, or the
  // fighter would go on towards somebody who is gone.
  if (taunter?.[Fighter]?.isDead !== false) {
    RoleStateComp.removeEntityState(entity, ROLE_STATE.BE_SNEER);
    state.targetEId = 0;
    ctrl.targetEId = 0;
  } else if (state.targetEId !== taunter.id && state.nowSkillId) {
    aim(state, ctrl, [taunter]);
  }
}

function chooseFreely(
  entity: IEntity,
  role: RoleStateComp,
  fighter: FighterComp,
  ctrl: MotionCtrlComp,
  fighters: readonly IEntity[],
  world: ECSWorld,
): void {
  const { skillState: state } = fighter;
  const { normalSkillId = 0 } = state;
  // The silenced drop a bigger skill and its target, as that target was searched for the other
  // skill. Otherwise a new skill is chosen just when none is in hand, so a choice outlasts the
  // calls spent walking.
  if (state.now_gcd <= 0 && role.unableSkill && state.nowSkillId !== normalSkillId) {
    // whatever he was about to do
    state.nowSkillId = normalSkillId;
    state.targetEId = 0;
  } else if (state.now_gcd <= 0 && !state.nowSkillId) {
    SkillProcceser.searchBestInitiSkill(fighter);
  }
  if (!isStanding(world.getEntityById(state.targetEId))) state.targetEId = 0;
  const skill = state.initSkillItemMap.get(state.nowSkillId);
  // A target that still stands is kept, so the search runs once for a choice and not in each
  // round.
  if (!skill || state.targetEId) return;
  const isBlow = SkillProcceser.isNormalSkill(skill.id, state);
  const locked = isBlow ? world.getEntityById(state.lockTarId) : undefined;
  // Blows stay with the locked target while it stands, even if the search would now find another.
  const targets =
    locked && isStanding(locked) ? [locked] : SkillProcceser.searchSkillTargetV2(entity, skill, fighters);
  const [first] = targets;
  if (!isBlow) state.lockTarId = 0;
  // The skill stays chosen, so the search is tried again in the next call.
  if (!first) {
    const anim = entity[Animation];
    if (anim && AnimComp.checkEndAnimType(anim, anim.lastAnimName)) AnimComp.setAnimType(anim, anim.idleType);
    ELog.i(`[自动战斗]技能:${skill.id},${skill.name},找不到技能目标`);
    state.targetEId = 0;
    ctrl.targetEId = 0;
    return;
  }
  // Blows at a new target start again from the first way of showing; repeated blows at the same
  // one go on in turn.
  if (isBlow && first.id !== state.lockTarId) {
    SkillProcceser.resetActIndex(state, skill.id);
    state.lockTarId = first.id;
  }
  aim(state, ctrl, targets);
}

/**
 * Keeps the skill state and the motion control on the same main target, the first of the list.
 * `decide` walks by the one and casts by the other, so they must be set together.
 */
function aim(state: FighterComp['skillState'], ctrl: MotionCtrlComp, targets: readonly IEntity[]): void {
  const main = targets[0]?.id ?? 0;
  state.targetEId = main;
  state.targetIds = targets.map(({ id }) => id);
  ctrl.targetEId = main;
}

/**
 * Goes by health, not by `isDead`, so somebody at 0 health is passed over before the death is
 * marked. Nobody at all counts as not standing.
 */
const isStanding = (entity: IEntity | undefined): boolean => (entity?.[Fighter]?.baseData.now_hp ?? 0) > 0;
