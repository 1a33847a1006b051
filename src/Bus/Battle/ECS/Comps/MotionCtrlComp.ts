import { BaseComp, type IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { EAFCompType } from '../Const/CompType';

/** Where somebody is going. */
export class MotionCtrlComp extends BaseComp<typeof EAFCompType.MotionCtrl> {
  readonly targetPos: IPos;
  /** The target that the present speed leads to; nothing has a new look taken at `targetPos`. */
  lastTarPos: IPos | null;
  /** What is left of a route; its next corner is the last one. */
  targetPoints: IPos[] = [];
  /** The fighter that its skill is meant for; 0 for none. */
  targetEId = 0;
  /** The fighter that it walks to; 0 while it walks to none. */
  lastTargetId = 0;
  /** Degrees to turn to on arrival, when `needLookTar` says so. */
  lookTarAngle = 0;
  needLookTar = false;
  isTarMove = false;
  isNavMove = false;
  isDirMove = false;

  /** `mapId` tells where a joystick may lead. */
  constructor(
    { x, y }: Readonly<IPos>,
    public mapId: number,
  ) {
    super(EAFCompType.MotionCtrl);
    this.targetPos = { x, y };
    this.lastTarPos = { x, y };
  }

  /** It has nowhere to go from a place. */
  static stay(ctrl: MotionCtrlComp, { x, y }: Readonly<IPos>): void {
    ctrl.targetPos.x = x;
    ctrl.targetPos.y = y;
    ctrl.lastTarPos = { x, y };
  }

  static setMapId(entity: IEntity, mapId: number): void {
    const ctrl = entity[EAFCompType.MotionCtrl];
    if (ctrl) ctrl.mapId = mapId;
  }
}

declare module '../../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [EAFCompType.MotionCtrl]: MotionCtrlComp;
  }
}
