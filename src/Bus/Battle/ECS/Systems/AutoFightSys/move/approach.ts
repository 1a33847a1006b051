import { host } from '#src/Bus/Battle/rules/FightHost';
import { AnimType } from '#src/Bus/D3/modelNames';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { type Circle, CollisionUtil, type Point } from '#src/Torv/TorvCore/utils/CollisionUtil';
import { AnimComp } from '../../../Comps/AnimComp';
import { MotionCtrlComp } from '../../../Comps/MotionCtrlComp';
import type { ISkillStatusItem } from '../../../Comps/SkillState';
import type { SpecialMotionComp } from '../../../Comps/SpecialMotionComp';
import { EAFCompType } from '../../../Const/CompType';
import { setRotation } from '../../../facing';
import { MovementSystem } from '../../MovementSystem';
import { flashTo } from './flash';
import { getFighterDis, getTargetPos } from './places';

const { Transform, MotionCtrl, SpecialMotion, Animation } = EAFCompType;

/** Bodies that are this near to their reach need not come nearer. */
export const nearEnough = 0.1;
const jumpSpeed = 10;
const sprintSpeed = 25;

/**
 * Sends a fighter to where its skill reaches its target; with a skill that flashes it is there at once. True when it
 * sets out on a walk.
 */
export function gotoSkillTarFighter(
  skill: ISkillStatusItem | undefined,
  fighter: IEntity,
  fighters: readonly IEntity[],
  world: ECSWorld,
  range?: Circle,
): boolean {
  const { [Transform]: trans, [MotionCtrl]: ctrl } = fighter;
  const target = world.getEntityById(ctrl?.targetEId ?? 0);
  const its = target?.[Transform];
  if (!trans || !ctrl || !target || !its || target === fighter) return false;
  const reach = skill?.skill_distance ?? 0;
  const { targetEId } = ctrl;
  ctrl.targetEId = 0;
  if (skill?.flash_to) {
    ctrl.lastTargetId = 0;
    flashTo(fighter, target, fighters, skill, range);
    setRotation(trans, its);
  } else if (getFighterDis(fighter, target, reach) >= nearEnough) {
    const place = getTargetPos(fighter, target, fighters, reach, false, { range });
    if (!place) return false;
    const isThere = CollisionUtil.getDisPow(trans, place) < nearEnough ** 2;
    ctrl.lastTargetId = isThere ? 0 : targetEId;
    if (isThere) return false;
    setRotation(trans, place);
    MovementSystem.setLookTarMove(fighter, place, its);
    return true;
  } else {
    ctrl.lastTargetId = 0;
    setRotation(trans, its);
  }
  return false;
}

/** Has a fighter jump to a place; `onEnd` runs once. Where the ground isn't known it lands at its own height. */
export function jumpToV2(fighter: IEntity, to: Readonly<Point>, onEnd: () => void): void {
  const { [Transform]: trans, [MotionCtrl]: ctrl, [SpecialMotion]: special, [Animation]: anim } = fighter;
  ELog.w('开始跳跃');
  if (!trans || !ctrl) return;
  stand(fighter, to);
  if (special && fighter.node) {
    setRotation(trans, to);
    const h = host.ground(to, ctrl.mapId) ?? trans.height;
    begin(special, { ...to, h }, jumpSpeed, true, onEnd);
    return;
  }
  if (anim) AnimComp.setAnimType(anim, AnimType.idle);
  trans.x = to.x;
  trans.y = to.y;
  onEnd();
}

/** Has a fighter dash to a place; `onEnd` runs once. */
export function sprintEntityV2(fighter: IEntity, to: Readonly<Point>, onEnd: () => void): void {
  const { [Transform]: trans, [SpecialMotion]: special } = fighter;
  ELog.w('开始冲刺');
  if (!trans || !special) return;
  setRotation(trans, to);
  stand(fighter, to);
  begin(special, { ...to, h: trans.height }, sprintSpeed, false, onEnd);
}

/** Ends a jump or a sprint where it is. */
export function stopSpecialMotion({ [SpecialMotion]: special, [Transform]: trans }: IEntity): void {
  if (!special?.active) return;
  if (trans) trans.isJump = false;
  special.active = false;
  special.isStarted = false;
  special.isJump = false;
  const { endCb } = special;
  special.endCb = null;
  endCb?.();
}

function begin(
  special: SpecialMotionComp,
  tarPos: SpecialMotionComp['tarPos'],
  speed: number,
  isJump: boolean,
  endCb: () => void,
): void {
  Object.assign(special, { tarPos, sprintSpeed: speed, isJump, endCb, active: true, isStarted: false });
}

/** Nobody walks it anywhere else meanwhile. */
function stand({ [MotionCtrl]: ctrl }: IEntity, at: Readonly<Point>): void {
  if (ctrl) MotionCtrlComp.stay(ctrl, at);
}
