/*
 * Moves every entity that has a motion, a transform and a motion control. The static methods only
 * write down what is wanted, a target, a route or a direction, and `update` carries it out on each
 * tick. A mover who stands and has a new target is given a velocity by `takeTarget`, `walk` moves
 * him, and once both parts of the velocity are zero `arrive` lets him stand and tells the
 * listeners. A joystick sets the velocity directly and goes on until it is stopped.
 */
import type { Components, IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ECSWorld, type System } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { host } from '../../rules/FightHost';
import { MOTION_STATE, type MotionComp } from '../Comps/MotionComp';
import { MotionCtrlComp } from '../Comps/MotionCtrlComp';
import { RoleStateComp } from '../Comps/RoleStateComp';
import { EAFCompType } from '../Const/CompType';
import { getTarRotation, setRotation } from '../facing';
import { getRoundPos, round, step } from './AutoFightSys/move/geometry';

const { Motion, Transform, MotionCtrl } = EAFCompType;

/** Somebody came to where he was sent; with his id. */
export const onEntityMoveEnd = new Signal<number>('onEntityMoveEnd');
/** Somebody came to the end of his route; without an id when there was none. */
export const onEntityNavEnd = new Signal<number | undefined>('onEntityNavEnd');

/** So near to a corner of his route somebody turns to the next one; squared. */
const cornerReached = 0.2;

/** Walks everybody, a tick at a time: to a place, along a route, or where a joystick points. */
export class MovementSystem implements System {
  static readonly _name = 'MovementSystem';
  enable = false;
  private entities: readonly IEntity[] = [];

  constructor(private readonly world: ECSWorld) {}

  onRegister(): void {
    // Fetched once and read on each tick, so the code counts on the world to keep this same list
    // up to date.
    this.entities = this.world.getKindByType([Motion, Transform, MotionCtrl].join());
    ECSWorld.onTickUpdate.add(this.update, this);
  }

  onEnable(): void {}
  onDisable(): void {}

  onDes(): void {
    ECSWorld.onTickUpdate.remove(this.update, this);
  }

  /** Sends somebody to a place; there he turns to another one. */
  static setLookTarMove(entity: IEntity, to?: Readonly<IPos>, lookAt?: Readonly<IPos>): void {
    if (!to || !isMover(entity)) return;
    const { [Motion]: motion, [MotionCtrl]: ctrl } = entity;
    // Makes `arrive` tell `onEntityMoveEnd` when he is there.
    ctrl.isTarMove = true;
    MovementSystem.setTargetMove(motion, ctrl, to);
    // Reckoned from the place he is sent to, not from where he is now: sent to (1, 2) to look at
    // (2, 2), he ends with a rotation of 90.
    const angle = lookAt && getTarRotation(to, lookAt);
    if (angle === undefined) return;
    ctrl.lookTarAngle = angle;
    ctrl.needLookTar = true;
  }

  static setTargetMove(motion: MotionComp, ctrl: MotionCtrlComp, to: Readonly<IPos>): void {
    // `takeTarget` sets out only from this state. It is written directly, not by `setMotionState`,
    // so a walker who gets a new target does not start the standing clip in between.
    motion.state = MOTION_STATE.STAND;
    ctrl.isDirMove = false;
    MovementSystem.setTargetPos(ctrl, to);
  }

  static setTargetPos(ctrl: MotionCtrlComp, { x, y }: Readonly<IPos>): void {
    // Forgetting the last target makes him set out even when the new one is the same place.
    ctrl.lastTarPos = null;
    ctrl.targetPos.x = x;
    ctrl.targetPos.y = y;
  }

  static setEntityTarPos(entity: IEntity, to: Readonly<IPos>): void {
    const ctrl = entity[MotionCtrl];
    if (ctrl) MovementSystem.setTargetPos(ctrl, to);
  }

  static setEntityIsTarMove(entity: IEntity, isTarMove: boolean): void {
    const ctrl = entity[MotionCtrl];
    if (ctrl) MovementSystem.setIsTarMove(ctrl, isTarMove);
  }

  static setIsTarMove(ctrl: MotionCtrlComp, isTarMove: boolean): void {
    ctrl.isTarMove = isTarMove;
  }

  /** Walks a route from its last point to its first; the list is used up on the way. */
  static setNavMovePoints(entity: IEntity, points?: IPos[]): void {
    // The goal comes first in the list, so the last point is where he goes first: [(3, 3), (3, 0),
    // (1, 0)] starts towards (1, 0).
    const next = points?.pop();
    if (!points || !next || !isMover(entity)) return;
    const { [Motion]: motion, [MotionCtrl]: ctrl } = entity;
    // The array itself is kept and points are taken from it on the way, so two walkers must not
    // share one.
    ctrl.targetPoints = points;
    MovementSystem.setTargetMove(motion, ctrl, next);
    ctrl.isNavMove = true;
  }

  /**
   * Ends the route early; `onEntityNavEnd` is not told.
   */
  static stopNavMove(entity: IEntity): void {
    MovementSystem.stopTarMove(entity);
    const ctrl = entity[MotionCtrl];
    if (ctrl) endRoute(ctrl);
  }

  /** `freezes`: the model stays where it is from now on, until the next stop. */
  static stopTarMove(entity: IEntity, freezes = false): void {
    if (!isMover(entity)) return;
    const { [Transform]: trans, [Motion]: motion, [MotionCtrl]: ctrl } = entity;
    motion.vx = 0;
    motion.vy = 0;
    MovementSystem.setMotionState(entity, MOTION_STATE.STAND);
    ctrl.isTarMove = false;
    MotionCtrlComp.stay(ctrl, trans);
    trans.stopUpdate = freezes;
  }

  /** Walks where a joystick points, until told to stop: 0 is up, clockwise in degrees. */
  static setDirMove(entity: IEntity, degree: number): void {
    if (!isMover(entity)) return;
    const { [Transform]: trans, [Motion]: motion, [MotionCtrl]: ctrl } = entity;
    // With one of the three disabled, the joystick changes nothing, not even the rotation.
    if (!trans.enabled || !motion.enabled || !ctrl.enabled) return;
    const { camFocusRotation } = trans;
    // With a camera, the direction is meant as seen through it: 0 degrees at a camera rotation of
    // 90 becomes 90.
    const turned = camFocusRotation === undefined ? degree : degree - camFocusRotation + 180;
    trans.rotation = -turned;
    // A joystick breaks off a route, and no end is told for it.
    endRoute(ctrl);
    ctrl.isDirMove = true;
    MovementSystem.setMotionState(entity, MOTION_STATE.MOVING);
    const radians = (turned * Math.PI) / 180;
    // At 0 degrees all the speed goes into `vy`; at 90 and a speed of 3, `vx` is -3 and `vy`
    // practically 0.
    motion.vx = -motion.speed * Math.sin(radians);
    motion.vy = motion.speed * Math.cos(radians);
  }

  static stopDirMove(entity: IEntity): void {
    if (!isMover(entity)) return;
    const { [Transform]: trans, [Motion]: motion, [MotionCtrl]: ctrl } = entity;
    MovementSystem.setMotionState(entity, MOTION_STATE.STAND);
    motion.vx = 0;
    motion.vy = 0;
    ctrl.isDirMove = false;
    // Without this, a target set before the joystick took over would still count as new, and he
    // would set out for it on the next tick.
    MotionCtrlComp.stay(ctrl, trans);
  }

  /** Puts somebody at a place, where he stands and has nothing to do. */
  static resetEntityMotionAndTrans(entity: IEntity, at: Readonly<IPos> = { x: 0, y: 0 }, height = 1): void {
    if (!isMover(entity)) return;
    const { [Transform]: trans, [Motion]: motion, [MotionCtrl]: ctrl } = entity;
    trans.x = at.x;
    trans.y = at.y;
    trans.height = height;
    trans.isJump = false;
    // The target has to move with him, or he would walk back to the old one from his new place.
    MotionCtrlComp.stay(ctrl, at);
    endRoute(ctrl);
    ctrl.isTarMove = false;
    MovementSystem.setMotionState(entity, MOTION_STATE.STAND);
    ctrl.lastTargetId = 0;
    ctrl.targetEId = 0;
    motion.vx = 0;
    motion.vy = 0;
  }

  static setMotionState(entity: IEntity, state: MOTION_STATE): void {
    const motion = entity[Motion];
    // An unchanged state ends here, so the running or standing clip is not started again.
    if (!motion || motion.state === state) return;
    motion.state = state;
    if (state === MOTION_STATE.MOVING) RoleStateComp.setRun(entity);
    else if (state === MOTION_STATE.STAND) RoleStateComp.setStand(entity);
  }

  private update(seconds: number): void {
    // The tick stays subscribed from `onRegister` to `onDes`; this flag is what switches the
    // walking on and off, so `onEnable` and `onDisable` have nothing to do.
    if (!this.enable) return;
    for (const entity of this.entities) {
      if (!isMover(entity)) continue;
      const motion = entity[Motion];
      if (motion.state === MOTION_STATE.NONE) continue;
      // The corner has to come first: it puts him into the standing state with a new target, and
      // `takeTarget` sets him moving again in the same tick, so he never loses one.
      takeCorner(entity);
      takeTarget(entity);
      if (motion.state !== MOTION_STATE.MOVING || isStill(motion)) continue;
      walk(entity, seconds);
      // Only `step` brings a velocity to zero on the way, one axis at a time, so this is true once
      // both coordinates have reached the target.
      if (isStill(motion)) arrive(entity);
    }
  }
}

type Mover = IEntity & Required<Pick<Components, typeof Motion | typeof Transform | typeof MotionCtrl>>;

const isMover = (entity: IEntity): entity is Mover =>
  Boolean(entity[Transform] && entity[Motion] && entity[MotionCtrl]);

const isStill = ({ vx, vy }: MotionComp): boolean => vx === 0 && vy === 0;

/**
 * A cell takes in its upper border in x and its lower one in y: x 0.6 and 0.9 share a cell, 0.9
 * and 1.2 do not.
 */
const isSameCell = (a: Readonly<IPos>, b: Readonly<IPos>): boolean =>
  Math.ceil(a.x) === Math.ceil(b.x) && Math.floor(a.y) === Math.floor(b.y);

function endRoute(ctrl: MotionCtrlComp): void {
  ctrl.isNavMove = false;
  // A new array, so the list that came from the caller is not emptied.
  ctrl.targetPoints = [];
}

/** Goes on to the next corner of a route before the present one is reached, so nobody stops there. */
function takeCorner({ [Transform]: trans, [Motion]: motion, [MotionCtrl]: ctrl }: Mover): void {
  const { targetPos, targetPoints } = ctrl;
  // With no points left the present target is the goal, which is not cut short but walked to
  // exactly.
  if (!ctrl.isNavMove || targetPoints.length === 0) return;
  // The limit is squared, so he turns about 0.45 before a corner.
  if ((targetPos.x - trans.x) ** 2 + (targetPos.y - trans.y) ** 2 >= cornerReached) return;
  const next = targetPoints.pop();
  if (next) MovementSystem.setTargetMove(motion, ctrl, next);
}

/** Sets out for a new target. */
function takeTarget(entity: Mover): void {
  const { [Transform]: trans, [Motion]: motion, [MotionCtrl]: ctrl } = entity;
  const { targetPos, lastTarPos } = ctrl;
  if (motion.state !== MOTION_STATE.STAND) return;
  // He has already set out for this target, so somebody who has arrived stays standing.
  if (lastTarPos?.x === targetPos.x && lastTarPos.y === targetPos.y) return;
  // A copy is needed because `setTargetPos` changes `targetPos` in place; the same object would
  // always equal itself.
  ctrl.lastTarPos = { ...targetPos };
  const dx = targetPos.x - trans.x;
  const dy = targetPos.y - trans.y;
  const distance = Math.sqrt(dx * dx + dy * dy);
  // There is no direction to divide out here. A route whose last point is where he already stands
  // still has to end, so it arrives without a step.
  if (distance === 0) {
    if (ctrl.isNavMove && ctrl.targetPoints.length === 0) arrive(entity);
    return;
  }
  setRotation(trans, targetPos);
  // The direction is scaled to his speed: to go 1 across and 2 up at a speed of 3 gives 1.3416 and
  // 2.6833.
  motion.vx = round((dx / distance) * motion.speed, 4);
  motion.vy = round((dy / distance) * motion.speed, 4);
  MovementSystem.setMotionState(entity, MOTION_STATE.MOVING);
}

function walk({ [Transform]: trans, [Motion]: motion, [MotionCtrl]: ctrl }: Mover, seconds: number): void {
  const { vx, vy } = motion;
  if (ctrl.isDirMove) {
    // Sine and cosine leave tiny rests: at 270 degrees `vy` is about -5e-16, not 0. Unrounded, a
    // `y` just below 0 would count as the cell below.
    const to = getRoundPos({ x: trans.x + vx * seconds, y: trans.y + vy * seconds }, 10);
    // whom a route has led over the corner of a wall comes out again, but gets no farther into it
    const isComingOut = isSameCell(to, trans) && !host.canMove(trans, ctrl.mapId);
    // A refused step leaves him where he is but keeps his velocity, so he walks on as soon as the
    // way is free.
    if (isComingOut || host.canMove(to, ctrl.mapId)) Object.assign(trans, to);
    return;
  }
  // Each axis stops at its own target coordinate and then gives a velocity of zero. Walls are not
  // asked about here, unlike with the joystick.
  [trans.x, motion.vx] = step(trans.x, vx, seconds, ctrl.targetPos.x);
  [trans.y, motion.vy] = step(trans.y, vy, seconds, ctrl.targetPos.y);
}

function arrive(entity: Mover): void {
  const { [Transform]: trans, [MotionCtrl]: ctrl } = entity;
  MovementSystem.setMotionState(entity, MOTION_STATE.STAND);
  // The end of a route comes before a plain target, so only one of the two signals is sent for an
  // arrival.
  if (ctrl.isNavMove && ctrl.targetPoints.length === 0) {
    // Cleared before the signal, so a listener who sends him on at once does not have his new
    // orders undone. The same goes for the flags below.
    ctrl.isNavMove = false;
    onEntityNavEnd.dispatch(entity.id);
  } else if (ctrl.isTarMove) {
    ctrl.isTarMove = false;
    ctrl.lastTargetId = 0;
    if (ctrl.needLookTar) trans.rotation = ctrl.lookTarAngle;
    ctrl.needLookTar = false;
    onEntityMoveEnd.dispatch(entity.id);
  }
}
