import { type Box3, type Matrix4, Ray, rayBox, raySphere, type Scene3D, Vector3 } from '#d3';
import { getHitResult, type HitResult } from '#src/Torv/TorvEngine/utils/HitResult';
import type { SimpleCollider } from './SimpleCollider';
import './SimpleCollider';

const anywhere = 2 ** 31 - 1;

/** Finds what rays meet in a scene. A layer below 0 stands for all of them. */
export class RaycastUtil {
  private readonly ray = new Ray();
  private readonly point = new Vector3();

  /** Distance along the ray, or −1; `out` gets the place. */
  intersectsRayAndCollider(ray: Ray, collider: SimpleCollider, out: Vector3): number {
    const { boundingBox, boundingSphere } = collider;
    if (boundingBox) return rayBox(ray, boundingBox, out);
    return boundingSphere ? raySphere(ray, boundingSphere, out) : -1;
  }

  checkIsCollision(ray: Ray, distance: number, collider: SimpleCollider, out: Vector3): boolean {
    const found = this.intersectsRayAndCollider(ray, collider, out);
    return found >= 0 && found <= distance;
  }

  /** Answers the distance between both places. */
  getRayByFromTo(out: Ray, from: Vector3, to: Vector3): number {
    out.origin.copy(from);
    out.direction.subVectors(to, from);
    const distance = out.direction.length();
    out.direction.normalize();
    return distance;
  }

  /** What is met first on the way; `out` stays as it is when there is nothing. */
  raycastFromTo(scene: Scene3D, from: Vector3, to: Vector3, out: HitResult, mask = -1): void {
    const limit = this.getRayByFromTo(this.ray, from, to);
    let nearest = Number.POSITIVE_INFINITY;
    for (const collider of this.colliders(scene, mask)) {
      if (!this.checkIsCollision(this.ray, limit, collider, this.point)) continue;
      const distance = this.point.distanceToSquared(from);
      if (distance >= nearest) continue;
      nearest = distance;
      hit(out, collider, this.point);
    }
  }

  /** Adds all that is met on the way, in no order; answers whether the list holds anything then. */
  raycastAllFromTo(scene: Scene3D, from: Vector3, to: Vector3, out: HitResult[], mask = 0): boolean {
    const limit = this.getRayByFromTo(this.ray, from, to);
    for (const collider of this.colliders(scene, mask)) {
      if (this.checkIsCollision(this.ray, limit, collider, this.point)) {
        out.push(hit(getHitResult(), collider, this.point));
      }
    }
    return out.length > 0;
  }

  /** The first collider in the scene's order that the ray meets, which need not be the nearest. */
  rayCast(scene: Scene3D, ray: Ray, out: HitResult, distance = anywhere, mask = 0): boolean {
    for (const collider of this.colliders(scene, mask)) {
      if (!this.checkIsCollision(ray, distance, collider, this.point)) continue;
      hit(out, collider, this.point);
      break;
    }
    return out.isHit;
  }

  /** The same as for a collider, for a box that `place` turns and moves. */
  intersectsRayAndBoxRP(ray: Ray, box: Box3, place: Matrix4, out: Vector3): number {
    const inner = this.ray.copy(ray).applyMatrix4(place.clone().invert());
    return rayBox(inner, box, out) < 0 ? -1 : out.applyMatrix4(place).distanceTo(ray.origin);
  }

  /** Colliders that still stand in the scene, by layer and then as they woke. */
  private *colliders(scene: Scene3D, mask: number): Iterable<SimpleCollider> {
    const { colliderMap = [] } = scene;
    if (colliderMap.length === 0) ELog.w(`这个场景:${scene.name}没有可检测的碰撞体`);
    for (const [layer, colliders] of colliderMap.entries()) {
      if (mask >= 0 && layer !== mask) continue;
      for (const collider of colliders ?? []) if (collider.owner.scene === scene) yield collider;
    }
  }
}

function hit(out: HitResult, { owner }: SimpleCollider, point: Vector3): HitResult {
  out.isHit = true;
  out.target = owner;
  out.point.copy(point);
  return out;
}

/** The one that all of the client uses. */
export const raycastUtil = new RaycastUtil();
