import { Camera3D, Script3D, type Sprite3D, Vector3 } from '#d3';
import { loader } from '#engine';
import { General } from '#src/Const/General';

/** How much higher than the feet the camera looks. */
const eyeHeight = 1.6;
const shadowUrl = 'd3Res/d3Models/shadow.lh';
const upwards = new Vector3(0, 1, 0);
/** Units a second: nobody runs faster. */
const topSpeed = 12;
/** How much farther than he can have run somebody is who has flashed there; beyond the second he is out of view. */
const [leastFlash, farthestFlash] = [1.2, 12];
/** How fast the camera catches up with him: after 1 / `chase` seconds a third of the way is left. */
const chase = 10;

/** Holds a camera at one offset from the model that it follows, or from a point. */
export class CameraFollowScript extends Script3D {
  /** The blob shadow under the followed model; one for all cameras. */
  static Shadow: Sprite3D | null = null;

  /** From what is looked at to the camera. */
  readonly followLerp = new Vector3(-12.9, 14.25, -11.6);
  isFollow = false;
  target: Sprite3D | null = null;
  /** The offset before any orbit. */
  private remembered: readonly number[] | null = null;
  /** What the camera looks at when it follows nobody. */
  private readonly center = new Vector3();
  private readonly place = new Vector3();
  /** Where the target was in the last frame, and how far the camera is behind since it has flashed away. */
  private readonly last = new Vector3();
  private readonly behind = new Vector3();

  setFollowLerp(offset: readonly number[]): void {
    const [x = 0, y = 0, z = 0] = offset;
    this.followLerp.set(x, y, z);
    this.remembered = [x, y, z];
  }

  follow_bind(sprite: Sprite3D): void {
    this.target = sprite;
    this.isFollow = true;
    this.last.copy(sprite.position);
    this.behind.set(0, 0, 0);
    this.updateAround();
    if (m.setting_m.receiveShadow) this.shadowOpen();
  }

  /** Nothing for a sprite that is not followed. */
  follow_unbind(sprite: Sprite3D | null): void {
    if (!sprite || sprite !== this.target) return;
    this.target = null;
    this.isFollow = false;
    this.shadowClose();
  }

  /** Puts the shadow under the followed model. */
  shadowOpen(): void {
    const { Shadow } = CameraFollowScript;
    if (!this.target?.ctrl) return;
    if (Shadow && !Shadow.destroyed) this.placeShadow();
    else void this.loadShadow();
  }

  shadowClose(): void {
    CameraFollowScript.Shadow?.remove();
  }

  /** Where the camera stands to look at a point; the vector is the same at each call. */
  calulateCameraLerp(point: Vector3): Vector3 {
    return this.place.addVectors(point, this.followLerp);
  }

  /** Degrees. */
  getRotationY(): number {
    return this.owner.rotation.y;
  }

  lookAt(point: Vector3): void {
    this.place.copy(point);
    if (this.isFollow) this.place.y += eyeHeight;
    this.owner.lookAt(this.place);
  }

  /** Parks the camera. */
  unfollowLookAt(cameraPos?: Vector3 | null, lookAtPos?: Vector3 | null): void {
    this.follow_unbind(this.target);
    if (cameraPos) this.owner.position = cameraPos;
    if (lookAtPos) this.lookAt(this.center.copy(lookAtPos));
  }

  /** Takes the offset of a map, or that of one of its fight spots. */
  setFollowLerpByMapId(mapId: number, index?: number): void {
    const row = m.st.table.cfg_map?.rows.get(String(mapId));
    const offset = index === undefined ? row?.position : row?.instance_position?.[index];
    if (offset) this.setFollowLerp(offset);
  }

  resetFollowLerp(): void {
    this.setFollowLerp(this.remembered ?? this.followLerp.toArray());
  }

  /** Goes on around what is looked at, by an angle in radians. */
  rotateAround(angle: number): void {
    this.followLerp.applyAxisAngle(upwards, angle);
    this.updateAround();
  }

  updateAround(): void {
    if (this.owner.destroyed) return;
    const { center, target } = this;
    this.owner.position = this.calulateCameraLerp(target?.position ?? center);
    this.lookAt(target?.position ?? center);
  }

  resetAround(): void {
    this.resetFollowLerp();
    this.updateAround();
  }

  /** Larger teams are seen from a wider angle. */
  setFovByMemberNum(count: number): void {
    const views = m.st.generalCfgItem(General.fieldOfView)?.value2;
    const [, angle] = views?.find(([members]) => members === count) ?? [];
    if (count && angle && this.owner instanceof Camera3D) this.owner.fieldOfView = angle;
  }

  /**
   * Keeps up with the followed model, and glides after it when it flashes away. `seconds` since the last frame; without
   * them the camera is there at once.
   */
  update(seconds = Number.POSITIVE_INFINITY): void {
    const { target, owner, last, behind } = this;
    const { Shadow } = CameraFollowScript;
    if (!target || owner.destroyed) return;
    const { position } = target;
    const way = last.distanceTo(position) - topSpeed * seconds;
    behind.multiplyScalar(Math.exp(-chase * seconds));
    if (way > leastFlash && way < farthestFlash) behind.add(last).sub(position);
    last.copy(position);
    owner.position = this.calulateCameraLerp(position).add(behind);
    if (Shadow?.parent) Shadow.position = position;
  }

  private async loadShadow(): Promise<void> {
    await loader.load([shadowUrl]);
    CameraFollowScript.Shadow = loader.get<Sprite3D>(shadowUrl);
    if (m.setting_m.receiveShadow) this.placeShadow();
  }

  private placeShadow(): void {
    const { Shadow } = CameraFollowScript;
    if (!Shadow || !this.target) return;
    this.target.parent?.addChild(Shadow);
    Shadow.position = this.target.position;
  }
}
