import { Euler, MathUtils, Matrix4, Object3D, Quaternion, Vector3 } from 'three';

const { degToRad, radToDeg } = MathUtils;
const angles = new Euler(0, 0, 0, 'YXZ');
const turn = new Quaternion();
const aboveTurn = new Quaternion();
const point = new Vector3();
const frame = new Matrix4();
const upwards = new Vector3(0, 1, 0);

const toDegrees = (from: Euler, out: Vector3): Vector3 =>
  out.set(radToDeg(from.x), radToDeg(from.y), radToDeg(from.z));

/**
 * Place, rotation and size of a sprite; angles are degrees, turned about y first, then x, then z.
 * Reading gives the sprite's own vector, right at that moment; a change counts when it is assigned back.
 */
export abstract class Transform3D {
  /** What three.js draws; nobody outside this layer touches it. */
  readonly object: Object3D;

  private worldPosition: Vector3 | null = null;
  private worldAngles: Vector3 | null = null;
  private worldScale: Vector3 | null = null;
  private ownPosition: Vector3 | null = null;
  private ownAngles: Vector3 | null = null;
  private ownScale: Vector3 | null = null;
  private ahead: Vector3 | null = null;

  constructor(object: Object3D = new Object3D()) {
    this.object = object;
    object.rotation.reorder('YXZ');
  }

  get localPosition(): Vector3 {
    this.ownPosition ??= new Vector3();
    return this.ownPosition.copy(this.object.position);
  }
  set localPosition(value: Vector3) {
    if (this.object.position.equals(value)) return;
    this.object.position.copy(value);
    this.moved();
  }

  get localRotation(): Vector3 {
    this.ownAngles ??= new Vector3();
    return toDegrees(this.object.rotation, this.ownAngles);
  }
  set localRotation(value: Vector3) {
    this.object.rotation.set(degToRad(value.x), degToRad(value.y), degToRad(value.z));
    this.moved();
  }

  get localScale(): Vector3 {
    this.ownScale ??= new Vector3();
    return this.ownScale.copy(this.object.scale);
  }
  set localScale(value: Vector3) {
    this.object.scale.copy(value);
    this.moved();
  }

  get position(): Vector3 {
    this.worldPosition ??= new Vector3();
    return this.object.getWorldPosition(this.worldPosition);
  }
  set position(value: Vector3) {
    const { parent } = this.object;
    this.localPosition = parent ? parent.worldToLocal(point.copy(value)) : value;
  }

  get rotation(): Vector3 {
    this.worldAngles ??= new Vector3();
    angles.setFromQuaternion(this.object.getWorldQuaternion(turn));
    return toDegrees(angles, this.worldAngles);
  }
  set rotation(value: Vector3) {
    angles.set(degToRad(value.x), degToRad(value.y), degToRad(value.z));
    this.turnTo(turn.setFromEuler(angles));
  }

  get scale(): Vector3 {
    this.worldScale ??= new Vector3();
    return this.object.getWorldScale(this.worldScale);
  }
  set scale(value: Vector3) {
    const { parent, scale } = this.object;
    scale.copy(value);
    if (parent) scale.divide(parent.getWorldScale(point));
    this.moved();
  }

  /** The way that it faces: +z of a model, −z of a camera. */
  get forward(): Vector3 {
    this.ahead ??= new Vector3();
    this.object.updateWorldMatrix(true, false);
    return this.ahead.setFromMatrixColumn(this.object.matrixWorld, 2).multiplyScalar(this.facing).normalize();
  }

  lookAt(target: Vector3, up: Vector3 = upwards): void {
    const eye = this.object.getWorldPosition(point);
    if (this.facing > 0) frame.lookAt(target, eye, up);
    else frame.lookAt(eye, target, up);
    this.turnTo(turn.setFromRotationMatrix(frame));
  }

  /** 1 when it faces its own +z, −1 for −z. */
  protected get facing(): 1 | -1 {
    return 1;
  }

  /** Something was moved, turned or resized. */
  protected abstract moved(): void;

  private turnTo(world: Quaternion): void {
    const { parent, quaternion } = this.object;
    quaternion.copy(world);
    if (parent) quaternion.premultiply(parent.getWorldQuaternion(aboveTurn).invert());
    this.moved();
  }
}
