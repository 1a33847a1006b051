import { host } from '#src/Bus/Battle/rules/FightHost';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { Circle, Point } from '#src/Torv/TorvCore/utils/CollisionUtil';
import { MotionCtrlComp } from '../../../Comps/MotionCtrlComp';
import type { ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { setRotation } from '../../../facing';
import { getSelfPosInRange, getTargetPos } from './places';

const { Transform, MotionCtrl } = EAFCompType;

/** Sides of a target that somebody flashes to. */
const behind = 1;
const before = 2;

/** Degrees of a circle that a fighter looks along. */
function getEntityFrontRotation({ [Transform]: trans }: IEntity): number {
  const front = (trans?.rotation ?? 0) + 90;
  return front >= 360 ? front - 360 : front;
}

function getEntityBackRotation(entity: IEntity): number {
  const front = getEntityFrontRotation(entity);
  return front >= 180 ? front - 180 : front + 180;
}

/** Puts a fighter beside its target at once, on the side that its skill names; nowhere when all is taken. */
export function flashTo(
  fighter: IEntity,
  target: IEntity,
  fighters: readonly IEntity[],
  skill: ISkillStatusItem,
  range?: Circle,
): void {
  if (!skill.flash_to) {
    ELog.w(`闪现技能配置有误:${skill.id},${skill.desc}`);
    return;
  }
  const [side, arc] = skill.flash_to;
  const start =
    side === behind
      ? getEntityBackRotation(target)
      : side === before
        ? getEntityFrontRotation(target)
        : undefined;
  const find = (width: number, from?: number) =>
    getTargetPos(fighter, target, fighters, skill.skill_distance, false, { width, start: from, range });
  const place = (start && find(arc || 180, start)) || find(360);
  if (place) flashToPos(fighter, place, skill, target[Transform]);
}

/** Takes a fighter away from where it stands at once. */
export function flashOut(
  fighter: IEntity,
  fighters: readonly IEntity[],
  skill: ISkillStatusItem,
  range?: Circle,
): void {
  if (!skill.flash_out) {
    ELog.w(`闪现技能配置有误:${skill.id},${skill.desc}`);
    return;
  }
  const [distance, turn] = skill.flash_out;
  const start = Math.floor(((getEntityFrontRotation(fighter) + (turn || 180)) % 360) * 1000) / 1000;
  const find = (from?: number) => getSelfPosInRange(fighter, fighters, distance || 1, { start: from, range });
  const place = find(start) ?? find();
  if (place) flashToPos(fighter, place, skill);
}

/** Puts a fighter somewhere at once, with what its skill shows there. */
export function flashToPos(
  fighter: IEntity,
  { x, y }: Readonly<Point>,
  skill: ISkillStatusItem,
  lookAt?: Readonly<Point>,
): void {
  const { [Transform]: trans, [MotionCtrl]: ctrl } = fighter;
  if (!trans || !ctrl || Number.isNaN(x + y)) return;
  host.show.flash(fighter, skill, 'before');
  MotionCtrlComp.stay(ctrl, { x, y });
  trans.x = x;
  trans.y = y;
  if (lookAt) setRotation(trans, lookAt);
  host.show.flash(fighter, skill, 'after');
}
