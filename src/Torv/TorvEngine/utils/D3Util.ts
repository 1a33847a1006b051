import {
  type Camera3D,
  emptySprite,
  type LineSprite,
  PhysicsCollider,
  Ray,
  RenderTexture,
  type Script3D,
  type ScriptClass,
  type Sprite3D,
  Vector3,
} from '#d3';
import { type Handler, type Node, stage, type Texture2D } from '#engine';
import { MathUtil } from '#src/Torv/TorvCore/utils/MathUtil';
import { getHitResult, type HitResult } from './HitResult';

interface GroundPoint {
  readonly x: number;
  readonly y: number;
}

const toDegrees = 180 / Math.PI;
const farthest = 1e6;

/** The sprite's script of a class, added when there is none yet. */
export function addCompTo<T extends Script3D>(node: Sprite3D, type: ScriptClass<T>): T {
  return node.getScript(type) ?? node.addScript(type);
}

/** How someone has to be turned to look at a point of the ground; nothing when he stands on it. */
export function getYAngle(own: GroundPoint, target: GroundPoint, offset = 90): number | undefined {
  const dx = target.x - own.x;
  const dy = target.y - own.y;
  if (dx === 0 && dy === 0) return undefined;
  const angle = MathUtil.fastAtan2ByMap(dy, -dx) * toDegrees;
  return angle >= offset ? angle - offset : 360 + angle - offset;
}

/** Operations on sprites, cameras and vectors. */
export class D3Util {
  /** A point of the screen with its y upwards. */
  static ScreenToD3(x: number, y: number): Vector3 {
    return new Vector3(x, -y, 0);
  }

  static CompareVector3(a: Vector3 | null | undefined, b: Vector3 | null | undefined): boolean | undefined {
    if (a && b) return a.equals(b);
    ELog.i('v1 or v2 is null');
    return undefined;
  }

  /** Milliseconds for a way at so many units a second. */
  static GetDurationBySpeed(
    speed: number,
    from: Vector3 | null | undefined,
    to: Vector3 | null | undefined,
  ): number | undefined {
    return from && to && !Number.isNaN(speed) ? from.distanceTo(to) / (speed / 1000) : undefined;
  }

  /** Where the pointer meets one sprite. */
  static getHitInfoByTarget(
    target: Sprite3D | null | undefined,
    camera: Camera3D | null | undefined,
    length = 1000,
  ): HitResult | undefined {
    if (!target || !camera?.scene) {
      ELog.i('检测目标为空，或者相机为空');
      return undefined;
    }
    const hits: HitResult[] = [];
    const { origin, end } = pointerRay(camera, length);
    m.yd3Mgr.raycastUtil.raycastAllFromTo(camera.scene, origin, end, hits, -1);
    return hits.findLast((hit) => hit.target === target);
  }

  /** What the pointer meets first. */
  static getFirstHitInfo(camera: Camera3D | null | undefined, length = farthest): HitResult | undefined {
    if (!camera?.scene) {
      ELog.i('或者相机为空');
      return undefined;
    }
    const hit = getHitResult();
    const { origin, end } = pointerRay(camera, length);
    m.yd3Mgr.raycastUtil.raycastFromTo(camera.scene, origin, end, hit);
    return hit.isHit ? hit : undefined;
  }

  static StopDragD3Model(view: Node | null | undefined): void {
    view?.offAll();
  }

  /** A finger on the view moves a sprite over the ground until it is lifted or leaves the view. */
  static startDragD3Model(
    view: Node,
    camera: Camera3D,
    target: Sprite3D,
    _plane: number,
    onEnd?: Handler,
    caller: object = view,
  ): void {
    const plane = camera.scene?.world.getChildByName('dragPlane') ?? addDragPlane(camera);
    const drag = { move, end };
    view.on('move', move, drag);
    view.on('up', end, drag);
    view.on('out', end, drag);

    function move(): void {
      const hit = D3Util.getHitInfoByTarget(plane, camera);
      if (hit) target.position = target.position.set(hit.point.x, target.position.y, hit.point.z);
    }
    function end(): void {
      view.off('move', move, drag);
      view.off('up', end, drag);
      view.off('out', end, drag);
      onEnd?.call(caller);
    }
  }

  /** The turn about the upright axis from a direction to a point, in whole degrees. */
  static GetAngle(from: Vector3, target: Vector3, forward: Vector3): Vector3 {
    const way = target.clone().sub(from).setY(0).normalize();
    const angle = way.x === 0 ? 0 : Math.round(Math.acos(forward.dot(way)) * toDegrees);
    return new Vector3(0, way.x < 0 ? -angle : angle, 0);
  }

  /** Has a camera draw into a new picture, for images. */
  static getD2RenderTexture(
    camera: Camera3D | null | undefined,
    width: number,
    height: number,
    format = 1,
  ): Texture2D | undefined {
    if (!isSound('getD2RenderTexture', camera, width, height)) return undefined;
    camera.target = new RenderTexture(width, height, format === 1);
    return camera.target.image;
  }

  /** The picture into which a camera draws, a new one when it has none of that size. */
  static getD3RenderTexture(
    camera: Camera3D | null | undefined,
    width: number,
    height: number,
    format = 1,
  ): RenderTexture | undefined {
    if (!isSound('getD3RenderTexture', camera, width, height)) return undefined;
    const { target } = camera;
    if (target?.width === width && target.height === height) return target;
    camera.target = new RenderTexture(width, height, format === 1);
    return camera.target;
  }

  /** Draws the edges of all triangles of a sprite and what is in it. */
  static linearModel(
    sprite: Sprite3D,
    lines: LineSprite,
    color: readonly [red: number, green: number, blue: number],
  ): void {
    for (const { positions, indices, owner } of sprite.renderers()) {
      const corner = (i: number): Vector3 =>
        new Vector3().fromArray(positions, (indices[i] ?? 0) * 3).applyMatrix4(owner.worldMatrix);
      for (let i = 0; i + 2 < indices.length; i += 3) {
        const [a, b, c] = [corner(i), corner(i + 1), corner(i + 2)];
        lines.addLine(a, b, color);
        lines.addLine(b, c, color);
        lines.addLine(c, a, color);
      }
    }
  }

  /** Negative behind the plane. */
  static getPointToPlaneDis(
    { normal, distance }: { readonly normal: Vector3; readonly distance: number },
    point: Vector3,
  ): number {
    return normal.dot(point) + distance;
  }
}

/** The way from the camera through the pointer. */
function pointerRay(camera: Camera3D, length: number): { origin: Vector3; end: Vector3 } {
  const ray = camera.toRay(stage.pointer.x, stage.pointer.y, new Ray());
  return { origin: ray.origin, end: ray.at(length, new Vector3()) };
}

/** The ground over which sprites are dragged; it stays for later drags. */
function addDragPlane({ scene }: Camera3D): Sprite3D {
  const plane = emptySprite();
  plane.name = 'dragPlane';
  const size = [100, 0, 100];
  plane.addScript(PhysicsCollider, { shapes: [{ type: 'BoxColliderShape', size, center: [0, 0, 0] }] });
  scene?.world.addChild(plane);
  return plane;
}

function isSound(
  task: string,
  camera: Camera3D | null | undefined,
  width: number,
  height: number,
): camera is Camera3D {
  if (camera && !Number.isNaN(width) && !Number.isNaN(height)) return true;
  ELog.w(`${task} 参数有误：w:${width},h:${height},camera:${camera}`);
  return false;
}
