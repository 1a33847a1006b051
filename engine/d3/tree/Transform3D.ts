import { Euler, MathUtils, Matrix4, Object3D, Quaternion, Vector3 } from 'three';

const { degToRad, radToDeg } = MathUtils;
const unused = new Vector3();
const inverse = new Matrix4();
const angles = new Euler(0, 0, 0, 'YXZ');
const turn = new Quaternion();
const aboveTurn = new Quaternion();
const point = new Vector3();
const frame = new Matrix4();
const upwards = new Vector3(0, 1, 0);

const toDegrees = (from: Euler, out: Vector3): Vector3 =>
  out.set(radToDeg(from.x), radToDeg(from.y), radToDeg(from.z));

/**
 * The world matrix as it is now. In place of three.js's own way, which forgets in passing that siblings wait for
 * theirs.
 */
export function worldMatrix(object: Object3D): Matrix4 {
  const { parent, matrix, matrixWorld } = object;
  if (object.matrixAutoUpdate) object.updateMatrix();
  return parent ? matrixWorld.multiplyMatrices(worldMatrix(parent), matrix) : matrixWorld.copy(matrix);
}

function worldTurn(object: Object3D, out: Quaternion): Quaternion {
  worldMatrix(object).decompose(unused, out, unused);
  return out;
}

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
    // most never move; an animator switches it on for those that it moves
    object.matrixAutoUpdate = false;
    object.updateMatrix();
  }

  get localPosition(): Vector3 {
    this.ownPosition ??= new Vector3();
    return this.ownPosition.copy(this.object.position);
  }
  set localPosition(value: Vector3) {
    if (this.object.position.equals(value)) return;
    this.object.position.copy(value);
    this.change();
  }

  get localRotation(): Vector3 {
    this.ownAngles ??= new Vector3();
    const { rotation, quaternion, matrixAutoUpdate } = this.object;
    // a moving bone keeps no angles
    if (matrixAutoUpdate) rotation.setFromQuaternion(quaternion, rotation.order, false);
    return toDegrees(rotation, this.ownAngles);
  }
  set localRotation(value: Vector3) {
    this.object.rotation.set(degToRad(value.x), degToRad(value.y), degToRad(value.z));
    this.change();
  }

  get localScale(): Vector3 {
    this.ownScale ??= new Vector3();
    return this.ownScale.copy(this.object.scale);
  }
  set localScale(value: Vector3) {
    this.object.scale.copy(value);
    this.change();
  }

  get position(): Vector3 {
    this.worldPosition ??= new Vector3();
    return this.worldPosition.setFromMatrixPosition(worldMatrix(this.object));
  }
  set position(value: Vector3) {
    const { parent } = this.object;
    if (parent)
      this.localPosition = point.copy(value).applyMatrix4(inverse.copy(worldMatrix(parent)).invert());
    else this.localPosition = value;
  }

  get rotation(): Vector3 {
    this.worldAngles ??= new Vector3();
    angles.setFromQuaternion(worldTurn(this.object, turn));
    return toDegrees(angles, this.worldAngles);
  }
  set rotation(value: Vector3) {
    angles.set(degToRad(value.x), degToRad(value.y), degToRad(value.z));
    this.turnTo(turn.setFromEuler(angles));
  }

  get scale(): Vector3 {
    this.worldScale ??= new Vector3();
    return this.worldScale.setFromMatrixScale(worldMatrix(this.object));
  }
  set scale(value: Vector3) {
    const { parent, scale } = this.object;
    scale.copy(value);
    if (parent) scale.divide(point.setFromMatrixScale(worldMatrix(parent)));
    this.change();
  }

  /** Turns places seen from here into places in the scene; right until something is moved. */
  get worldMatrix(): Readonly<Matrix4> {
    return worldMatrix(this.object);
  }

  /** The way that it faces: +z of a model, −z of a camera. */
  get forward(): Vector3 {
    this.ahead ??= new Vector3();
    return this.ahead
      .setFromMatrixColumn(worldMatrix(this.object), 2)
      .multiplyScalar(this.facing)
      .normalize();
  }

  lookAt(target: Vector3, up: Vector3 = upwards): void {
    const eye = point.setFromMatrixPosition(worldMatrix(this.object));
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

  private change(): void {
    this.object.updateMatrix();
    this.moved();
  }

  private turnTo(world: Quaternion): void {
    const { parent, quaternion } = this.object;
    quaternion.copy(world);
    if (parent) quaternion.premultiply(worldTurn(parent, aboveTurn).invert());
    this.change();
  }
}
