import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { MapUtitl } from '../../MapModule/MapUtitl';
import { AnimComp } from '../ECS/Comps/AnimComp';
import { ROLE_STATE, RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { MoveAI } from '../ECS/Systems/AutoFightSys/MoveAI';
import { getTargetPos } from '../ECS/Systems/AutoFightSys/move/places';
import { SkillProcceser } from '../ECS/Systems/AutoFightSys/SkillProcceser';
import { MOTION_STATE, MovementSystem } from '../ECS/Systems/MovementSystem';

const { Animation, Motion, RoleState, SpecialMotion, Transform } = EAFCompType;

/** Reach of a hero who can't strike. */
const usualReach = 2;

/** The squad's way to the next wave: a run, perhaps a jump, and a dash at the first monster. */
export class FieldRun {
  private dashed = 0;

  /** `points` are the places before the wave, one for each hero; `onMeet` runs for each who has come there. */
  constructor(
    private readonly heroes: readonly IEntity[],
    private readonly points: IPos[],
    private jump: readonly [IPos, IPos] | undefined,
    private readonly onMeet: () => void,
  ) {}

  start(): void {
    for (const hero of this.heroes) {
      RoleStateComp.setEntityStateType(hero, ROLE_STATE.NONE);
      this.send(hero, this.jump ? this.jump[0] : this.points.pop());
    }
    ECSWorld.onTickUpdate.add(this.look, this);
  }

  /** Whoever still jumps or dashes ends it where he is, as if he had come there. */
  stop(): void {
    ECSWorld.onTickUpdate.remove(this.look, this);
    for (const hero of this.heroes) MoveAI.stopSpecialMotion(hero);
  }

  /** Sends those on who have come to the end of their way. */
  private look(): void {
    for (const hero of this.heroes) {
      const isOnWay = hero[RoleState]?.stateTypes.includes(ROLE_STATE.NONE);
      const isStanding = hero[Motion]?.state === MOTION_STATE.STAND && !hero[SpecialMotion]?.active;
      if (!isOnWay || !isStanding) continue;
      if (this.jump) this.leap(hero, this.jump[1]);
      else this.dash(hero);
    }
    if (this.dashed >= this.heroes.length) ECSWorld.onTickUpdate.remove(this.look, this);
  }

  /** Whoever lands first has found the way on for all: the others need not jump any more. */
  private leap(hero: IEntity, to: IPos): void {
    MovementSystem.setMotionState(hero, MOTION_STATE.NONE);
    MoveAI.jumpToV2(hero, to, () => {
      this.jump = undefined;
      MovementSystem.setMotionState(hero, MOTION_STATE.STAND);
      this.send(hero, this.points.pop());
    });
  }

  private dash(hero: IEntity): void {
    this.dashed++;
    const enemies = m.ecsCtrl.getEnemys();
    const [first] = enemies;
    const reach = SkillProcceser.getNormalSkill(hero)?.skill_distance ?? usualReach;
    const place = first && getTargetPos(hero, first, [...enemies, ...this.heroes], reach, true, {});
    const meet = (): void => {
      const anim = hero[Animation];
      if (anim) AnimComp.setAnimType(anim, anim.idleType);
      RoleStateComp.setEntityStateType(hero, ROLE_STATE.FIGHT);
      MovementSystem.setMotionState(hero, MOTION_STATE.STAND);
      this.onMeet();
    };
    if (!place) {
      meet();
      return;
    }
    MovementSystem.setMotionState(hero, MOTION_STATE.NONE);
    MoveAI.sprintEntityV2(hero, place, meet);
  }

  private send(hero: IEntity, to: IPos | undefined): void {
    const from = hero[Transform];
    if (!from || !to) return;
    MovementSystem.setNavMovePoints(hero, MapUtitl.ins.findPath(m.ecsCtrl.curMapId ?? 0, from, to));
  }
}
