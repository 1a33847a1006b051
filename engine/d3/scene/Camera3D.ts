import { MathUtils, Matrix4, PerspectiveCamera, type Ray, Vector3 } from 'three';
import { set } from '../../nodes/set';
import { designHeight, designWidth } from '../../stage/fit';
import { stage } from '../../stage/Stage';
import type { RenderTexture } from '../draw/RenderTexture';
import { Sprite3D } from '../tree/Sprite3D';
import { worldMatrix } from '../tree/Transform3D';
import type { Scene3D } from './Scene3D';

const designAspect = designWidth / designHeight;
const toScreen = new Matrix4();
const toScene = new Matrix4();

/** Looks along its own −z. */
export class Camera3D extends Sprite3D {
  declare readonly object: PerspectiveCamera;
  /**
   * Degrees from top to bottom. A view narrower than 750:1334 keeps its width and shows more above and below:
   * `viewAngle` tells how much.
   */
  fieldOfView: number;
  near: number;
  far: number;
  /** So far above the middle of the picture it shows what is straight ahead, as a share of the height. */
  lift = 0;
  /** Width by height; 0: that of the target or the stage. */
  aspect = 0;
  orthographic = false;
  /** Units from top to bottom, when orthographic. */
  verticalSize = 10;
  /** What is wiped before it draws. */
  clear: 'color' | 'depth' | 'none' = 'color';
  clearColor = new Vector3();
  /** Draws into this in place of the screen. */
  target: RenderTexture | null = null;

  constructor(object = new PerspectiveCamera(60, 1, 0.1, 1000)) {
    super(object);
    this.fieldOfView = object.fov;
    this.near = object.near;
    this.far = object.far;
    this.cullingMask = -1;
  }

  /** Bits of the layers that it draws. */
  get cullingMask(): number {
    return this.object.layers.mask;
  }
  set cullingMask(value: number) {
    this.object.layers.mask = value | 0;
  }

  /** True when it draws at its scene's place on the stage. */
  get seesForStage(): boolean {
    return this.target === null && this.activeInTree;
  }

  /** Degrees that it really sees from top to bottom, on its target or on the stage as it is now. */
  get viewAngle(): number {
    return MathUtils.radToDeg(Math.atan(halfHeight(this.fieldOfView, this.viewAspect))) * 2;
  }

  /** Width by height of what it really sees. */
  get viewAspect(): number {
    const { width, height } = this.target ?? { width: stage.settledWidth, height: stage.settledHeight };
    return this.aspect || width / height;
  }

  /** x and y in stage units; z above 1: behind the camera. Makes no new object. */
  toStage(world: Vector3, out: Vector3): Vector3 {
    this.look();
    toScreen.multiplyMatrices(this.object.projectionMatrix, this.object.matrixWorldInverse);
    out.copy(world).applyMatrix4(toScreen);
    out.x = ((out.x + 1) / 2) * stage.settledWidth;
    out.y = ((1 - out.y) / 2) * stage.settledHeight;
    return out;
  }

  /** The ray through a point of the stage. */
  toRay(x: number, y: number, out: Ray): Ray {
    this.look();
    this.unproject(x, y, -1, out.origin);
    this.unproject(x, y, 1, out.direction).sub(out.origin).normalize();
    return out;
  }

  /** The scene point under a point of the stage, for an orthographic camera. */
  toWorld(x: number, y: number, out: Vector3): Vector3 {
    this.look();
    return this.unproject(x, y, -1, out);
  }

  /** A camera at the same place with the same view, but for `lift`; it stands in no scene yet. */
  copy(): Camera3D {
    const copy = new Camera3D();
    copy.position = this.position;
    copy.rotation = this.rotation;
    const { fieldOfView, near, far, aspect, orthographic, verticalSize, clear, cullingMask } = this;
    set(copy, { fieldOfView, near, far, aspect, orthographic, verticalSize, clear, cullingMask });
    copy.clearColor.copy(this.clearColor);
    return copy;
  }

  /** Fits the view to a picture of this size. */
  fit(width: number, height: number): void {
    const { near, far } = this;
    const aspect = this.aspect || width / height;
    const top = this.orthographic ? this.verticalSize / 2 : near * halfHeight(this.fieldOfView, aspect);
    const right = top * aspect;
    const down = 2 * top * this.lift;
    const { projectionMatrix } = this.object;
    const sides = [-right, right, top - down, -top - down, near, far] as const;
    if (this.orthographic) projectionMatrix.makeOrthographic(...sides);
    else projectionMatrix.makePerspective(...sides);
  }

  protected override get facing(): -1 {
    return -1;
  }

  protected override sceneChanged(last: Scene3D | null): void {
    super.sceneChanged(last);
    last?.removeCamera(this);
    this.scene?.addCamera(this);
  }

  /** Brings its matrices up to date for the stage. */
  private look(): void {
    this.fit(stage.settledWidth, stage.settledHeight);
    this.object.matrixWorldInverse.copy(worldMatrix(this.object)).invert();
  }

  /** `depth` is −1 at the near plane and 1 at the far one. */
  private unproject(x: number, y: number, depth: number, out: Vector3): Vector3 {
    out.set((x / stage.settledWidth) * 2 - 1, 1 - (y / stage.settledHeight) * 2, depth);
    toScene.multiplyMatrices(this.object.projectionMatrix, this.object.matrixWorldInverse).invert();
    return out.applyMatrix4(toScene);
  }
}

/** Height of the upper half of what a camera sees one unit ahead. */
const halfHeight = (fieldOfView: number, aspect: number): number =>
  Math.tan(MathUtils.degToRad(fieldOfView / 2)) * Math.max(1, designAspect / aspect);
