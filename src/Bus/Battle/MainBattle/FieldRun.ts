import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { MapUtitl } from '../../MapModule/MapUtitl';
import { AnimComp } from '../ECS/Comps/AnimComp';
import { MOTION_STATE } from '../ECS/Comps/MotionComp';
import { ROLE_STATE, RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { MoveAI } from '../ECS/Systems/AutoFightSys/MoveAI';
import { getTargetPos } from '../ECS/Systems/AutoFightSys/move/places';
import { SkillProcceser } from '../ECS/Systems/AutoFightSys/SkillProcceser';
import { MovementSystem } from '../ECS/Systems/MovementSystem';

const { Animation, Motion, RoleState, SpecialMotion, Transform } = EAFCompType;

/** Reach of a hero who can't strike. */
const usualReach = 2;

/** How much slower and faster than usual somebody runs to come there with the others. */
const [slowest, fastest] = [0.6, 1.7];
/** Seconds from one hero to the next: the last one comes before the first has landed from a jump. */
const apart = 0.18;

/** The squad's way to the next wave: a run, perhaps a jump, and a dash at the first monster. */
export class FieldRun {
  private dashed = 0;
  /** How fast those are by themselves who keep up with the squad now. */
  private readonly speeds = new Map<IEntity, number>();

  /** `points` are the places before the wave, one for each hero; `onMeet` runs for each who has come there. */
  constructor(
    private readonly heroes: readonly IEntity[],
    private readonly points: IPos[],
    private jump: readonly [IPos, IPos] | undefined,
    private readonly onMeet: () => void,
  ) {}

  start(): void {
    const ways = this.heroes.map((hero) => ({ hero, to: this.jump ? this.jump[0] : this.points.pop() }));
    this.keepTogether(ways);
    for (const { hero, to } of ways) {
      RoleStateComp.setEntityStateType(hero, ROLE_STATE.NONE);
      this.send(hero, to);
    }
    ECSWorld.onTickUpdate.add(this.look, this);
  }

  /** Whoever still jumps or dashes ends it where he is, as if he had come there. */
  stop(): void {
    ECSWorld.onTickUpdate.remove(this.look, this);
    for (const hero of this.heroes) {
      this.letGo(hero);
      MoveAI.stopSpecialMotion(hero);
    }
  }

  /** Sends those on who have come to the end of their way. */
  private look(): void {
    for (const hero of this.heroes) {
      const isOnWay = hero[RoleState]?.stateTypes.includes(ROLE_STATE.NONE);
      const isStanding = hero[Motion]?.state === MOTION_STATE.STAND && !hero[SpecialMotion]?.active;
      if (!isOnWay || !isStanding) continue;
      this.letGo(hero);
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

  /** Has them come there one right after the other, however far behind somebody was. */
  private keepTogether(ways: readonly { readonly hero: IEntity; readonly to: IPos | undefined }[]): void {
    const runs = ways.flatMap(({ hero, to }) => {
      const { [Motion]: motion, [Transform]: from } = hero;
      return motion && from && to ? [{ hero, motion, way: Math.hypot(to.x - from.x, to.y - from.y) }] : [];
    });
    const sum = (values: readonly number[]) => values.reduce((all, value) => all + value, 0);
    const usual = sum(runs.map(({ way }) => way)) / sum(runs.map(({ motion }) => motion.speed));
    if (!(usual > 0)) return;
    for (const [i, { hero, motion, way }] of runs.sort((a, b) => a.way - b.way).entries()) {
      const { speed } = motion;
      const seconds = usual + (i - (runs.length - 1) / 2) * apart;
      this.speeds.set(hero, speed);
      motion.speed = Math.min(fastest * speed, Math.max(slowest * speed, way / Math.max(apart, seconds)));
    }
  }

  /** Lets a hero move as fast as he is again. */
  private letGo(hero: IEntity): void {
    const motion = hero[Motion];
    if (motion) motion.speed = this.speeds.get(hero) ?? motion.speed;
    this.speeds.delete(hero);
  }

  private send(hero: IEntity, to: IPos | undefined): void {
    const from = hero[Transform];
    if (!from || !to) return;
    MovementSystem.setNavMovePoints(hero, MapUtitl.ins.findPath(m.ecsCtrl.curMapId ?? 0, from, to));
  }
}
