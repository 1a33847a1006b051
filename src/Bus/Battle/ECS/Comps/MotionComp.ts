import { type BaseComp, getBaseComp } from '#src/Torv/TorvCore/ECS/ECSCore';
import { EAFCompType } from '../Const/CompType';

export const MOTION_STATE = {
  /** Somebody else moves it, or nobody does. */
  NONE: 0,
  STAND: 1,
  MOVING: 2,
} as const;
export type MOTION_STATE = (typeof MOTION_STATE)[keyof typeof MOTION_STATE];

/** How somebody moves, in map units and seconds. */
export interface MotionComp extends BaseComp<typeof EAFCompType.Motion> {
  vx: number;
  vy: number;
  state: MOTION_STATE;
  speed: number;
  collisionRadius: number;
}

/**
 * The speed is kept but not applied yet: with a speed of 5 the component still starts at vx 0, vy
 * 0 and STAND.
 */
export const getMotionComp = (speed: number, collisionRadius: number): MotionComp => ({
  ...getBaseComp(EAFCompType.Motion),
  vx: 0,
  vy: 0,
  state: MOTION_STATE.STAND,
  speed,
  collisionRadius,
});

declare module '../../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [EAFCompType.Motion]: MotionComp;
  }
}
