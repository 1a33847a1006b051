/*
 * Keeps a list of states per entity and, beside it, flags that other code can read without walking
 * the list. Each state has a pair of flag sets in `writtenBy`, one written when it comes and one
 * when it goes. Death runs in two steps on the fighter: `isDead` by the rules, then
 * `isStartShowDead` until the clip has ended, then `isShowDeaded`. Coming to life clears all
 * three. The static methods take entities and mostly do nothing when a component they need is
 * missing.
 */
import { AnimType } from '#src/Bus/D3/modelNames';
import { BaseComp, type IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { addEleToArr, removeEleFromArr } from '#src/Torv/TorvCore/utils/lists';
import { host } from '../../rules/FightHost';
import { EAFCompType } from '../Const/CompType';
import { AnimComp } from './AnimComp';
import type { FighterComp, FighterUIType } from './FighterComp';
import { MODEL_SHOW_STATE } from './ModelShowComp';
import { MOTION_STATE } from './MotionComp';
import { MotionCtrlComp } from './MotionCtrlComp';
import { barValues, RoleInfoComp } from './RoleInfoComp';
import { ROLE_STATE, type StateFlags, writtenBy } from './roleStates';

export { ROLE_STATE } from './roleStates';

/** The states that somebody is in, what they forbid, and how fighters die and live again. */
export class RoleStateComp extends BaseComp<typeof EAFCompType.RoleState> implements StateFlags {
  unableFight = false;
  unableMove = false;
  unableShow = false;
  unableSkill = false;
  unableBeAtk = false;
  mustAtk = false;
  /** Who taunts it; 0 for nobody. */
  atk_tar_id = 0;
  /**
   * Changes only through `add` and `drop`, which write the flags in the same step.
   */
  private readonly states: ROLE_STATE[] = [];

  constructor(state: ROLE_STATE = ROLE_STATE.NONE) {
    super(EAFCompType.RoleState);
    // Field initialisers have run once `super` returns, so the list exists here and the flags of
    // the first state land on top of the defaults.
    this.add(state);
  }

  /**
   * This is the live list and not a copy, so whoever holds on to it sees later changes.
   */
  get stateTypes(): readonly ROLE_STATE[] {
    return this.states;
  }

  /** `NONE` ends all others, and each other one ends `NONE`. */
  static setStateType(comp: RoleStateComp | null | undefined, state: ROLE_STATE): void {
    if (!comp) return;
    if (state === ROLE_STATE.NONE) {
      // Each `drop` shortens the list, so the last entry is read anew every time; a plain walk
      // over the list would skip entries while they are removed.
      for (let last = comp.states.at(-1); last !== undefined; last = comp.states.at(-1)) comp.drop(last);
    } else {
      comp.drop(ROLE_STATE.NONE);
    }
    comp.add(state);
  }

  static removeStateType(comp: RoleStateComp, state: ROLE_STATE): void {
    comp.drop(state);
  }

  static setEntityStateType(entity: IEntity, state: ROLE_STATE, taunterId = 0): void {
    const comp = entity[EAFCompType.RoleState];
    if (!comp) {
      ELog.w(`设置状态:单位enityId:${entity.id} 状态对象为空`);
      return;
    }
    // The taunter is noted before the state comes, so the flags of the taunt do not appear with an
    // old id.
    if (state === ROLE_STATE.BE_SNEER) comp.atk_tar_id = taunterId;
    RoleStateComp.setStateType(comp, state);
  }

  static removeEntityState(entity: IEntity, state: ROLE_STATE): void {
    const comp = entity[EAFCompType.RoleState];
    if (!comp) return;
    if (state === ROLE_STATE.BE_SNEER) comp.atk_tar_id = 0;
    comp.drop(state);
  }

  /** Dead by the rules; it still stands until its death shows. */
  static setFighterDead(entity: IEntity): void {
    const { [EAFCompType.Fighter]: fighter, [EAFCompType.RoleState]: state } = entity;
    if (fighter) fighter.isDead = true;
    RoleStateComp.setStateType(state, ROLE_STATE.DEAD);
  }

  static setFighterDeadAndShowDead(entity: IEntity, wasDead = false): void {
    // The rules come first, because `setFighterShowDead` returns at once while `isDead` is false.
    RoleStateComp.setFighterDead(entity);
    RoleStateComp.setFighterShowDead(entity, wasDead);
  }

  /** Lets a dead fighter fall, once. One that was dead before lies there at once. */
  static setFighterShowDead(entity: IEntity, wasDead = false): void {
    const parts = partsOf(entity);
    if (!parts) return;
    const { anim, fighter } = parts;
    if (!fighter.isDead) return;
    // on each map with a new model
    if (wasDead) AnimComp.layDown(anim);
    // Either flag means that the fall has begun or is over, so repeated calls do not start the
    // clip again.
    if (fighter.isStartShowDead || fighter.isShowDeaded) return;
    fighter.enabled = false;
    const motion = entity[EAFCompType.Motion];
    if (motion) motion.state = MOTION_STATE.NONE;
    fighter.isStartShowDead = true;
    // `isStartShowDead` is already set at this point, so `checkIsDeadEnd` can finish the death
    // even when no clip is started here.
    if (wasDead || AnimComp.checkLastAnimType(anim, AnimType.dead)) return;
    host.show.clip(entity, AnimType.dead);
    AnimComp.setAnimType(anim, AnimType.dead);
  }

  /** Notes that a fighter has fallen. */
  static checkIsDeadEnd(entity: IEntity): void {
    const { [EAFCompType.Fighter]: fighter, [EAFCompType.Animation]: anim } = entity;
    // Without an animation component the name compares as undefined, so the fall does not count as
    // ended.
    if (!fighter?.isDead || !fighter.isStartShowDead || anim?.endAnimName !== AnimType.dead) return;
    fighter.isShowDeaded = true;
    fighter.isStartShowDead = false;
  }

  /**
   * False for a fighter that is dead by the rules but whose fall has not begun.
   */
  static isInShowDead = ({ isDead, isStartShowDead, isShowDeaded }: FighterComp): boolean =>
    isDead && (isStartShowDead || isShowDeaded);

  /** Full health again. */
  static resurgenceFighter(entity: IEntity, emptiesPower = false): void {
    const fighter = entity[EAFCompType.Fighter];
    if (!fighter) return;
    const { baseData } = fighter;
    fighter.isDead = false;
    baseData.now_hp = baseData.hp;
    if (emptiesPower) baseData.now_power = 0;
    // The bars copy `baseData`, so this has to follow the changes above: with `hp` 500 and
    // `now_hp` 0, the bar gets 500 of 500. Hits still in the queue stay there.
    RoleInfoComp.resetFighterUIInfo(entity, barValues(fighter));
  }

  /** Brings a fighter to life with full health and no energy, in whatever condition it is. */
  static setFighterLife(entity: IEntity, lifeState: ROLE_STATE): void {
    const parts = partsOf(entity);
    if (!parts) return;
    const { state, anim, fighter } = parts;
    fighter.enabled = true;
    // Has to run before `resurgenceFighter`, which clears `isDead`; afterwards the way of a fallen
    // fighter would no longer be forgotten.
    if (fighter.isDead) forgetWay(entity);
    RoleStateComp.resurgenceFighter(entity, true);
    // `NONE` first, since it ends all states, `DEAD` among them; `lifeState` alone would end only
    // `NONE`.
    RoleStateComp.setStateType(state, ROLE_STATE.NONE);
    RoleStateComp.setStateType(state, lifeState);
    if (!AnimComp.checkLastAnimType(anim, anim.idleType)) AnimComp.setAnimType(anim, anim.idleType);
    fighter.isStartShowDead = false;
    fighter.isShowDeaded = false;
  }

  /** Makes a fighter alive or dead by its health, after news of the server. */
  static checkHpSetState(
    entity: IEntity,
    lifeState: ROLE_STATE,
    showType: FighterUIType,
    animName?: string,
  ): void {
    const parts = partsOf(entity);
    if (!parts) return;
    const { state, anim, fighter } = parts;
    // Reads the health that is already in `baseData`, so the caller has to store the news first.
    // With `now_hp` 1 the fighter stands up and keeps its energy; with 0 it lies there at once,
    // without a fall.
    if (fighter.baseData.now_hp > 0) {
      fighter.enabled = true;
      RoleStateComp.setStateType(state, lifeState);
      const wanted = animName ?? anim.idleType;
      if (!AnimComp.checkLastAnimType(anim, wanted)) AnimComp.setAnimType(anim, wanted, false, true);
      fighter.isStartShowDead = false;
      fighter.isShowDeaded = false;
      fighter.isDead = false;
      RoleInfoComp.setFighterUIShowType(entity, showType);
      RoleInfoComp.resetFighterUIInfo(entity, barValues(fighter));
    } else {
      RoleStateComp.setFighterDeadAndShowDead(entity, true);
    }
  }

  /** Takes models and name plates away. */
  static unableShowEntity(world: ECSWorld, entities: readonly IEntity[]): void {
    for (const entity of entities) {
      const model = entity[EAFCompType.ModelShowComp];
      if (!model) continue;
      model.state = MODEL_SHOW_STATE.UN_SHOW;
      // Both fields are written before the component goes off, so code that runs on disabling
      // finds them up to date.
      model.canShow = false;
      world.disableComp(entity, EAFCompType.ModelShowComp);
    }
  }

  /** `atOnce`: not only with the next frame, where the model was not hidden before. */
  static enableShowEntity(world: ECSWorld, entities: readonly IEntity[], atOnce = false): void {
    for (const entity of entities) {
      const model = entity[EAFCompType.ModelShowComp];
      if (!model) continue;
      model.canShow = true;
      if (atOnce) world.disableComp(entity, EAFCompType.ModelShowComp);
      world.enableComp(entity, EAFCompType.ModelShowComp);
    }
  }

  static setRun(entity: IEntity): void {
    const anim = entity[EAFCompType.Animation];
    // Skipped only when the present and the last clip are both the run; if just one of them is,
    // the run is set again.
    if (!anim || (anim.animName === AnimType.run && anim.lastAnimName === AnimType.run)) return;
    AnimComp.setAnimType(anim, AnimType.run);
    host.show.clip(entity, AnimType.run);
  }

  static setStand(entity: IEntity): void {
    const anim = entity[EAFCompType.Animation];
    if (!anim) return;
    const { idleType, animName, lastAnimName } = anim;
    host.show.clip(entity, idleType);
    // the state `DEAD` stays with whoever the server has brought back to life
    if (entity[EAFCompType.Fighter]?.isDead || animName === idleType) return;
    // Only a run gives way to the idle clip. When neither name is the run, as in the middle of
    // some other clip, the animation component is left alone.
    if (animName === AnimType.run || lastAnimName === AnimType.run) AnimComp.setAnimType(anim, idleType);
  }

  private add(state: ROLE_STATE): void {
    addEleToArr(this.states, state);
    const [comes] = writtenBy[state];
    Object.assign(this, comes);
  }

  private drop(state: ROLE_STATE): void {
    removeEleFromArr(this.states, state);
    const [, goes] = writtenBy[state];
    // Written even if the state was not in the list, which happens when `setStateType` drops
    // `NONE` from somebody who has other states.
    Object.assign(this, goes);
  }
}

/** Whoever fell on his way to somebody sets out anew. */
function forgetWay(entity: IEntity): void {
  const {
    [EAFCompType.Motion]: motion,
    [EAFCompType.MotionCtrl]: ctrl,
    [EAFCompType.Transform]: trans,
  } = entity;
  if (!motion || !ctrl || !trans) return;
  motion.state = MOTION_STATE.STAND;
  ctrl.isTarMove = false;
  ctrl.lastTargetId = 0;
  ctrl.targetEId = 0;
  // Target and last target both become the present place, so no distance is left to walk from
  // before the fall.
  MotionCtrlComp.stay(ctrl, trans);
}

interface FighterParts {
  readonly state: RoleStateComp;
  readonly anim: AnimComp;
  readonly fighter: FighterComp;
}

/**
 * All three or nothing: callers leave before their first change, so no fighter is left half dead
 * or half alive for want of a component.
 */
function partsOf(entity: IEntity): FighterParts | undefined {
  const {
    [EAFCompType.RoleState]: state,
    [EAFCompType.Animation]: anim,
    [EAFCompType.Fighter]: fighter,
  } = entity;
  return state && anim && fighter && { state, anim, fighter };
}

declare module '../../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [EAFCompType.RoleState]: RoleStateComp;
  }
}
