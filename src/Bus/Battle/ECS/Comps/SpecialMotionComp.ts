import { BaseComp } from '#src/Torv/TorvCore/ECS/ECSCore';
import { EAFCompType } from '../Const/CompType';

/** A jump or a sprint, in map units and seconds. */
export class SpecialMotionComp extends BaseComp<typeof EAFCompType.SpecialMotion> {
  active = false;
  /** Its speeds are worked out. */
  isStarted = false;
  /** A jump; else a sprint. */
  isJump = false;
  isJumpEnd = false;
  vx = 0;
  vy = 0;
  vh = 0;
  vGravity = -3;
  /** How much of the flight goes to the rise when it leads up, else to the fall; 0 counts as 2/3. */
  longJumpTimePer = 0.5;
  tarPos = { x: 0, y: 0, h: 0 };
  /** Top of the flight over the higher one of both ends. */
  jumpHeight = 2;
  /** Top of the present flight, and the speed from there on. */
  maxHeight = 0;
  vh2 = 0;
  sprintSpeed = 10;
  /** Runs once, when it ends or is stopped. */
  endCb: (() => void) | null = null;

  constructor() {
    super(EAFCompType.SpecialMotion);
  }
}

declare module '../../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [EAFCompType.SpecialMotion]: SpecialMotionComp;
  }
}
