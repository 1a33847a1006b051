import { paintAt } from '../../../content/kit/paint';
import type { Face } from './Face';
import { normalOf } from './facesOf';
import { openness } from './openness';
import { triangles } from './triangles';

/** A mesh as a file holds it. */
export interface Weave {
  readonly positions: Float32Array;
  readonly normals: Float32Array;
  /** Paint, then shade: 0 is the light end of the palette, 1 the dark one. */
  readonly places: Float32Array;
  /** Number of the bone of each corner. */
  readonly bones: Uint8Array;
  readonly indices: Uint16Array;
}

/** Bevels catch light: faces up to this wide are a little brighter. */
const bevelWidth = 0.03;

/**
 * Joins faces to one mesh, with the shade that corners get from what is around them: in the pose of `posed`, the
 * same faces as the model usually holds them.
 */
export function weave(faces: readonly Face[], boneNames: readonly string[], posed = faces): Weave {
  const count = faces.reduce((sum, { corners }) => sum + corners.length, 0);
  const mesh = {
    positions: new Float32Array(count * 3),
    normals: new Float32Array(count * 3),
    places: new Float32Array(count * 2),
    bones: new Uint8Array(count),
  };
  const indices: number[] = [];
  const seen = openness(posed);
  let first = 0;
  for (const [i, face] of faces.entries()) {
    const normal = normalOf(face.corners).normalize();
    const bone = Math.max(0, boneNames.indexOf(face.bone));
    const edge = narrowness(face);
    for (const [k, corner] of face.corners.entries()) {
      const at = first + k;
      corner.toArray(mesh.positions, at * 3);
      normal.toArray(mesh.normals, at * 3);
      mesh.places.set(paintAt(face.paint, shadeAt(seen[i]?.[k] ?? 1, edge)), at * 2);
      mesh.bones[at] = bone;
    }
    for (const triangle of triangles(face.corners)) indices.push(...triangle.map((corner) => first + corner));
    first += face.corners.length;
  }
  return { ...mesh, indices: new Uint16Array(indices) };
}

const shadeAt = (open: number, edge: number): number =>
  Math.max(0.02, Math.min(0.98, 1 - open ** 0.8 * 0.92 - edge * 0.14));

/** 1 for a thin strip, 0 for a broad face. */
function narrowness({ corners }: Face): number {
  const lengths = corners.map((corner, i) => corner.distanceTo(corners[(i + 1) % corners.length] ?? corner));
  const shortest = Math.min(...lengths);
  return corners.length === 4 && shortest < bevelWidth && Math.max(...lengths) > 0.08 ? 1 : 0;
}

/** A square on the floor for a round shadow; texture coordinates run from 0 to 1 across it. */
export function floorDisc(radius: number): Weave {
  const [a, b] = [-radius, radius];
  return {
    positions: new Float32Array([a, 0, b, b, 0, b, b, 0, a, a, 0, a]),
    normals: new Float32Array([0, 1, 0, 0, 1, 0, 0, 1, 0, 0, 1, 0]),
    places: new Float32Array([0, 0, 1, 0, 1, 1, 0, 1]),
    bones: new Uint8Array(4),
    indices: new Uint16Array([0, 1, 2, 0, 2, 3]),
  };
}
