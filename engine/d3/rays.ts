import type { Box3, Ray, Sphere, Vector3 } from 'three';

/** Distance to a box along a ray, or −1; `out` gets the point. A ray that starts inside hits where it starts. */
export function rayBox(ray: Ray, box: Box3, out: Vector3): number {
  if (box.containsPoint(ray.origin)) return hitAtOrigin(ray, out);
  return ray.intersectBox(box, out) ? out.distanceTo(ray.origin) : -1;
}

/** The same for a sphere. */
export function raySphere(ray: Ray, sphere: Sphere, out: Vector3): number {
  if (sphere.containsPoint(ray.origin)) return hitAtOrigin(ray, out);
  return ray.intersectSphere(sphere, out) ? out.distanceTo(ray.origin) : -1;
}

function hitAtOrigin(ray: Ray, out: Vector3): number {
  out.copy(ray.origin);
  return 0;
}
