import { AnimType } from '#src/Bus/D3/modelNames';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ECSWorld, type System } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { AnimComp } from '../Comps/AnimComp';
import type { SpecialMotionComp } from '../Comps/SpecialMotionComp';
import type { TransformComp } from '../Comps/TransformComp';
import { EAFCompType } from '../Const/CompType';
import { setRotation } from '../facing';
import { round, step } from './AutoFightSys/move/geometry';

const { SpecialMotion, Transform } = EAFCompType;

/** Flies fighters along their jumps and sprints, a tick at a time. */
export class SpecialMoveSystem implements System {
  static readonly _name = 'SpecialMoveSystem';

  enable = false;
  private entities: readonly IEntity[] = [];

  constructor(private readonly world: ECSWorld) {}

  onRegister(): void {
    this.entities = this.world.getKindByType([SpecialMotion, Transform].join());
    ECSWorld.onTickUpdate.add(this.update, this);
  }

  onEnable(): void {}
  onDisable(): void {}

  onDes(): void {
    ECSWorld.onTickUpdate.remove(this.update, this);
  }

  private update(seconds: number): void {
    if (!this.enable) return;
    for (const entity of this.entities) {
      const { [SpecialMotion]: special, [Transform]: trans } = entity;
      if (!special?.active || !trans) continue;
      if (hasArrived(special, trans)) end(special, trans);
      if (!special.active) continue;
      if (special.isJump && special.isStarted) special.vh += special.vGravity * seconds;
      if (!special.isStarted && isAway(special, trans)) start(entity, special, trans);
      move(entity, special, trans, seconds);
    }
  }
}

/** Whoever jumps to where he stands has arrived too. */
function hasArrived(special: SpecialMotionComp, trans: TransformComp): boolean {
  const { tarPos, isJump, isJumpEnd, isStarted } = special;
  if (trans.x !== tarPos.x || trans.y !== tarPos.y) return false;
  return !isJump || (trans.height === tarPos.h && (isJumpEnd || !isStarted));
}

const isAway = ({ tarPos }: SpecialMotionComp, { x, y, height }: TransformComp): boolean =>
  tarPos.x !== x || tarPos.y !== y || tarPos.h !== height;

function end(special: SpecialMotionComp, trans: TransformComp): void {
  const { endCb } = special;
  if (special.isJump) trans.isJump = false;
  special.isStarted = false;
  special.active = false;
  special.endCb = null;
  endCb?.();
}

function start(entity: IEntity, special: SpecialMotionComp, trans: TransformComp): void {
  const { tarPos, sprintSpeed } = special;
  const [dx, dy] = [tarPos.x - trans.x, tarPos.y - trans.y];
  const distance = Math.sqrt(dx ** 2 + dy ** 2);
  if (distance > 0) {
    special.vx = round((dx / distance) * sprintSpeed, 4);
    special.vy = round((dy / distance) * sprintSpeed, 4);
  }
  AnimComp.setEntityAnimType(entity, AnimType.sprint);
  if (special.isJump) {
    takeOff(special, trans, distance / sprintSpeed);
    AnimComp.setEntityAnimType(entity, AnimType.jump);
  }
  setRotation(trans, tarPos);
  special.isStarted = true;
}

/** Speeds of a rise and a fall that take so many seconds. */
function takeOff(special: SpecialMotionComp, trans: TransformComp, seconds: number): void {
  const { tarPos, jumpHeight, vGravity } = special;
  const share = Math.min(1, special.longJumpTimePer || 2 / 3);
  const leadsUp = tarPos.h > trans.height;
  const top = jumpHeight + Math.max(tarPos.h, trans.height);
  const longer = seconds * share;
  const rise = leadsUp ? longer : seconds - longer;
  const fall = seconds - rise;
  special.vh2 = -(top - tarPos.h + (vGravity * fall ** 2) / 2) / fall;
  special.maxHeight = top;
  special.vh = (top - trans.height + (vGravity * rise ** 2) / 2) / rise;
  special.isJumpEnd = false;
  trans.isJump = true;
}

function move(entity: IEntity, special: SpecialMotionComp, trans: TransformComp, seconds: number): void {
  const { vx, vy, vh, tarPos } = special;
  if (vx === 0 && vy === 0 && vh === 0) return;
  [trans.x, special.vx] = step(trans.x, vx, seconds, tarPos.x);
  [trans.y, special.vy] = step(trans.y, vy, seconds, tarPos.y);
  if (!special.isJump || special.isJumpEnd) return;
  const height = round(trans.height + vh * seconds, 10);
  if (height >= special.maxHeight) {
    special.vh = special.vh2;
    trans.height = special.maxHeight;
    AnimComp.setEntityAnimType(entity, AnimType.down);
  } else if (vh < 0 && height <= tarPos.h) {
    special.isJumpEnd = true;
    special.vh = 0;
    trans.height = tarPos.h;
  } else trans.height = height;
}
