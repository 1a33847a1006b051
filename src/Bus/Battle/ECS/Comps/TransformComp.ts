import { BaseComp, type IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { EAFCompType } from '../Const/CompType';

/** Where somebody is, and where he looks. The map's y is the depth of the scene. */
export class TransformComp extends BaseComp<typeof EAFCompType.Transform> {
  x: number;
  y: number;
  /** The feet are at `height`, not on the ground under them. */
  isJump = false;
  /** Yaw of the camera in degrees while it follows. */
  camFocusRotation: number | undefined = undefined;
  /** The model stays where it is, whatever this says. */
  stopUpdate = false;

  /** `rotation` in degrees: 0 looks along y, 90 along x. */
  constructor(
    { x, y }: Readonly<IPos>,
    public height: number,
    public rotation: number,
  ) {
    super(EAFCompType.Transform);
    this.x = x;
    this.y = y;
  }

  static setTransPos(entity: IEntity, { x, y, h }: Readonly<IPos & { h?: number }>): void {
    const trans = entity[EAFCompType.Transform];
    if (!trans) return;
    trans.x = x;
    trans.y = y;
    if (h !== undefined) trans.height = h;
  }

  static setCustomHeight(entity: IEntity, height: number): void {
    const trans = entity[EAFCompType.Transform];
    if (!trans) return;
    trans.isJump = true;
    trans.height = height;
  }

  /** The ground counts again from the next step on. */
  static uneableCustomHeight(entity: IEntity): void {
    const trans = entity[EAFCompType.Transform];
    if (trans) trans.isJump = false;
  }

  /** What is no number changes nothing. */
  static setTransRot(entity: IEntity, rotation: number | undefined): void {
    const trans = entity[EAFCompType.Transform];
    if (trans && rotation !== undefined && !Number.isNaN(rotation)) trans.rotation = rotation;
  }
}

declare module '../../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [EAFCompType.Transform]: TransformComp;
  }
}
