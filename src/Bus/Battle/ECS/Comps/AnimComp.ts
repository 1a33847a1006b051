import { AnimType } from '#src/Bus/D3/modelNames';
import { BaseComp, type IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { EAFCompType } from '../Const/CompType';

/** Which clip somebody is to play, plays, and played last. */
export class AnimComp extends BaseComp<typeof EAFCompType.Animation> {
  /** [entity id, clip]; neither "idle" nor "run" ever ends. */
  static readonly onAnimComplete = new Signal<readonly [number, string]>('onAnimComplete');

  /** The idle clip in use: "idle" when the model lacks the wanted one. */
  idleType: string;
  /** The clip asked for. */
  animName = '';
  /** The clip that plays; each request clears it, so the same one may start again. */
  lastAnimName = '';
  /** The clip that ended last. */
  endAnimName = '';
  animSpeed = 1;
  /** The next clip starts without blending. */
  isUnCross = false;
  /** The idle clip follows on this one. */
  endToIdle = false;
  /** Share of the next clip that is left out. */
  nTime = 0;

  constructor(readonly init_idleType: string) {
    super(EAFCompType.Animation);
    this.idleType = init_idleType;
  }

  static setAnimType(anim: AnimComp, name: string, isUnCross = false, endToIdle = false): void {
    anim.animName = name;
    anim.lastAnimName = '';
    anim.isUnCross = isUnCross;
    anim.endToIdle = endToIdle;
  }

  static setEntityAnimType(entity: IEntity, name: string, isUnCross = false, endToIdle = false): void {
    const anim = entity[EAFCompType.Animation];
    if (anim) AnimComp.setAnimType(anim, name, isUnCross, endToIdle);
  }

  /** Shows the end of a fall alone. */
  static layDown(anim: AnimComp): void {
    anim.nTime = 0.99;
    AnimComp.setAnimType(anim, AnimType.dead, true);
  }

  static checkNowAnimType = (anim: AnimComp, name: string): boolean => anim.animName === name;
  static checkLastAnimType = (anim: AnimComp, name: string): boolean => anim.lastAnimName === name;
  static checkEndAnimType = (anim: AnimComp, name: string): boolean => anim.endAnimName === name;
}

declare module '../../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [EAFCompType.Animation]: AnimComp;
  }
}
