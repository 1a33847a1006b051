import { type Scene3D, type Sprite3D, Vector3 } from '#d3';
import type { IPoolObj } from '#src/Torv/TorvEngine/ObjPool/LPoolMgr';

/**
 * Moves and shows one sprite, and takes it through the object pools. Vectors that are read are the sprite's own: a
 * change counts when they are assigned back.
 */
export class Base3DSprite implements IPoolObj {
  poolSign?: string;
  isInPool = false;
  /** How often it has gone back to its pool: whoever remembers a figure sees that it is another one now. */
  uses = 0;
  private readonly place = new Vector3();
  private readonly localPlace = new Vector3();

  constructor(readonly sp: Sprite3D) {
    sp.ctrl = this;
  }

  get scene(): Scene3D | null {
    return this.sp.scene;
  }

  get Pos(): Vector3 {
    return this.sp.position;
  }
  set Pos(value: Vector3) {
    this.sp.position = value;
  }

  get LocalPos(): Vector3 {
    return this.sp.localPosition;
  }
  set LocalPos(value: Vector3) {
    this.sp.localPosition = value;
  }

  get Scale(): Vector3 {
    return this.sp.scale;
  }
  set Scale(value: Vector3) {
    this.sp.scale = value;
  }

  get LocalScale(): Vector3 {
    return this.sp.localScale;
  }
  set LocalScale(value: Vector3) {
    this.sp.localScale = value;
  }

  /** Degrees, as all angles here. */
  get RotationEuler(): Vector3 {
    return this.sp.rotation;
  }
  set RotationEuler(value: Vector3) {
    this.sp.rotation = value;
  }

  get LRotationEuler(): Vector3 {
    return this.sp.localRotation;
  }
  set LRotationEuler(value: Vector3) {
    this.sp.localRotation = value;
  }

  /** The sprite's own switch; what is off is neither drawn nor updated. */
  get active(): boolean {
    return this.sp.active;
  }
  set active(value: boolean) {
    this.sp.active = value;
  }

  setPos(x: number, y: number, z: number): void {
    this.sp.position = this.place.set(x, y, z);
  }

  setLocalPos(x: number, y: number, z: number): void {
    this.sp.localPosition = this.localPlace.set(x, y, z);
  }

  onGet(): void {}

  onFree(): void {
    this.uses++;
    this.sp.remove();
  }

  onKill(): void {
    this.sp.destroy();
  }
}

declare module '../../../engine/d3/tree/Sprite3D' {
  interface Sprite3D {
    /** Who moves this sprite. */
    ctrl?: Base3DSprite;
  }
}
