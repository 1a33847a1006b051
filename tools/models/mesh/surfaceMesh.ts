/*
 * Turns a surface into mesh arrays, with normals that are summed over the triangles around each
 * place and then brought to length 1.
 */
import { Vector3 } from 'three';
import type { Surface } from '../../../content/kit/surfaces';
import type { Weave } from './weave';

/** The mesh of a surface, with round normals: shields glow by them. */
export function surfaceMesh({ corners, places, triangles }: Surface): Weave {
  const normals = new Map<string, Vector3>();
  const normalAt = (index: number): Vector3 => {
    // Corners that agree to about four decimals share one normal, even if their places on the
    // picture differ; otherwise a seam would show.
    const key = corners[index]?.map((value) => Math.round(value * 1e4)).join() ?? '';
    const normal = normals.get(key) ?? new Vector3();
    normals.set(key, normal);
    return normal;
  };
  for (const [a, b, c] of triangles) {
    const [first, second, third] = [a, b, c].map((index) => new Vector3(...(corners[index] ?? [0, 0, 0])));
    if (!first || !second || !third) continue;
    // Not normalized yet: its length is twice the triangle's area, so large triangles count for
    // more.
    const normal = second.sub(first).cross(third.sub(first));
    for (const index of [a, b, c]) normalAt(index).add(normal);
  }
  return {
    positions: new Float32Array(corners.flat()),
    normals: new Float32Array(corners.flatMap((_, i) => normalAt(i).clone().normalize().toArray())),
    places: new Float32Array(places.flat()),
    bones: new Uint8Array(corners.length),
    indices: new Uint16Array(triangles.flat()),
  };
}
