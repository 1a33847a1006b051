import { type Camera3D, planeSprite, RenderTexture, type Sprite3D, Vector3 } from '#d3';
import { realClock, set, stage } from '#engine';
import { Material_MotionBlur } from '#src/Bus/D3/Materials/Material_MotionBlur';
import { TorvEventType } from '#src/Torv/TorvEngine/Event/TorvEventType';
import type { LECSNode } from '../ECS/LECSNode';

/** Only the camera that blurs draws it. */
const layer = 5;
const size = 10;
const distance = 5;

/** A picture of the scene before a second camera, which blurs it. */
interface Screen {
  readonly picture: RenderTexture;
  readonly material: Material_MotionBlur;
  readonly plane: Sprite3D;
  readonly viewer: Camera3D;
}

/** Has everything fly apart from one figure. */
export class MotionBlur {
  private screen: Screen | undefined;
  /** The camera that draws the picture now. */
  private camera: Camera3D | undefined;

  play(duration: number, { sp, Pos }: LECSNode, level: number, radius: number): void {
    this.end();
    const [camera] = sp.scene?.cameras ?? [];
    if (!camera) {
      ELog.e('motionBlur of BattleStunt scene is null');
      return;
    }
    const { x, y } = camera.toStage(Pos, new Vector3());
    this.screen ??= this.build(camera);
    const { picture, material, plane, viewer } = this.screen;
    set(material, {
      _MainTex: picture,
      _CenterX: 1 - x / stage.width,
      _CenterY: 1 - y / stage.height,
      _BufferRadius: radius,
      _Level: level,
    });
    camera.cullingMask &= ~(1 << layer);
    camera.target = picture;
    this.camera = camera;
    for (const sprite of [viewer, plane]) sp.scene?.world.addChild(sprite);
    realClock.once(duration, this, this.end);
  }

  private end(): void {
    const { camera, screen } = this;
    if (!camera || !screen) return;
    this.camera = undefined;
    camera.target = null;
    screen.viewer.remove();
    screen.plane.remove();
  }

  /** The plane just fills what the second camera sees. */
  private build(camera: Camera3D): Screen {
    m.gEventMgr.on(TorvEventType.RESIZE_STAGE, this.drop, this);
    const viewer = camera.copy();
    viewer.cullingMask = 1 << layer;
    const plane = planeSprite(size, size);
    plane.layer = layer;
    plane.position = viewer.forward.multiplyScalar(distance).add(camera.position);
    const { x, y, z } = camera.rotation;
    plane.rotation = new Vector3(-90 - x, y - 180, z);
    const height = Math.tan((camera.viewAngle / 360) * Math.PI);
    plane.scale = new Vector3(height * camera.viewAspect, 1, height);
    const material = new Material_MotionBlur();
    if (plane.renderer) plane.renderer.material = material;
    const { width, height: tall, pixelScale } = stage;
    const picture = new RenderTexture(Math.round(width * pixelScale), Math.round(tall * pixelScale), false);
    return { picture, material, plane, viewer };
  }

  /** The stage has another size: the next blur builds anew. */
  private drop(): void {
    this.end();
    const { screen } = this;
    this.screen = undefined;
    if (!screen) return;
    screen.plane.destroy();
    screen.viewer.destroy();
    screen.picture.destroy();
  }
}
