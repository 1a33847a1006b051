import type { Matrix4, Vector3 } from 'three';
import { Vector3 as Vector } from 'three';
import { type Paint, paintAt } from '../../../content/kit/paint';
import { normalOf } from '../../models/mesh/facesOf';
import { triangles } from '../../models/mesh/triangles';
import type { Weave } from '../../models/mesh/weave';

/** Length of the squares whose meshes are joined, so that what is out of view is not drawn. */
const blockLength = 16;

/** Places are rounded to so many a unit: files shrink, and no eye sees it. */
const grid = 4096;

interface Block {
  readonly positions: number[];
  readonly normals: number[];
  readonly places: number[];
  readonly indices: number[];
}

/** All that stands still on a map, joined by blocks of ground. */
export class Blocks {
  private readonly blocks = new Map<string, Block>();

  /** A flat piece; seen from outside its corners run against the clock. One shade for each corner, or for all. */
  face(corners: readonly Vector3[], paint: Paint, shades: readonly number[]): void {
    const [first] = corners;
    if (!first) return;
    const { positions, normals, places, indices } = this.at(first);
    const start = positions.length / 3;
    const normal = normalOf(corners).normalize();
    for (const [i, corner] of corners.entries()) {
      positions.push(corner.x, corner.y, corner.z);
      normals.push(normal.x, normal.y, normal.z);
      places.push(...paintAt(paint, shades[i] ?? shades[0]));
    }
    for (const triangle of triangles(corners)) indices.push(...triangle.map((corner) => start + corner));
  }

  /** A whole mesh in its place. */
  mesh(mesh: Weave, place: Matrix4): void {
    const { positions, normals, places, indices } = this.at(new Vector().setFromMatrixPosition(place));
    const start = positions.length / 3;
    const point = new Vector();
    for (let i = 0; i < mesh.positions.length; i += 3) {
      point.fromArray(mesh.positions, i).applyMatrix4(place);
      positions.push(point.x, point.y, point.z);
      point.fromArray(mesh.normals, i).transformDirection(place);
      normals.push(point.x, point.y, point.z);
    }
    for (const value of mesh.places) places.push(value);
    for (const index of mesh.indices) indices.push(start + index);
  }

  get meshes(): Weave[] {
    return [...this.blocks.values()].map(({ positions, normals, places, indices }) => ({
      positions: Float32Array.from(positions, (value) => Math.round(value * grid) / grid),
      normals: new Float32Array(normals),
      places: new Float32Array(places),
      bones: new Uint8Array(),
      indices: new Uint16Array(indices),
    }));
  }

  private at({ x, z }: Vector3): Block {
    const key = `${Math.floor(x / blockLength)},${Math.floor(z / blockLength)}`;
    const block = this.blocks.get(key) ?? { positions: [], normals: [], places: [], indices: [] };
    this.blocks.set(key, block);
    return block;
  }
}
