import { Matrix4, Vector3 } from 'three';
import type { Face } from './Face';
import { normalOf } from './facesOf';
import { triangles } from './triangles';

/** Lets a face be a little behind what covers it: units. */
const tolerance = 0.012;

/**
 * How much of the sky each corner sees, 0 to 1, as if the model stood on a floor at height 0. One list for each face.
 * From each direction the model is drawn into a grid of distances; a corner that lies behind them is hidden.
 */
export function openness(faces: readonly Face[]): number[][] {
  const samples = faces.map((face) => {
    const normal = normalOf(face.corners).normalize();
    const middle = middleOf(face.corners);
    const points = face.corners.map((corner) =>
      corner.clone().lerp(middle, 0.2).addScaledVector(normal, 0.006),
    );
    return { normal, points, seen: points.map(() => 0), all: 0 };
  });
  for (const way of sky) {
    const view = new SkyView(way, faces);
    const brightness = 0.35 + 0.65 * Math.max(0, way.y);
    for (const sample of samples) {
      const weight = sample.normal.dot(way) * brightness;
      if (weight <= 0) continue;
      sample.all += weight;
      for (const [i, point] of sample.points.entries()) {
        if (view.sees(point)) sample.seen[i] = (sample.seen[i] ?? 0) + weight;
      }
    }
  }
  return samples.map(({ seen, all }) => seen.map((sum) => (all > 0 ? sum / all : 0)));
}

export function middleOf(corners: readonly Vector3[]): Vector3 {
  const middle = new Vector3();
  for (const corner of corners) middle.add(corner);
  return middle.divideScalar(corners.length);
}

/** Directions spread evenly over a ball, down to a height. */
export const spread = (count: number, lowest: number): Vector3[] =>
  Array.from({ length: count }, (_, i) => {
    const y = 1 - ((i + 0.5) / count) * (1 - lowest);
    const turn = i * 2.39996;
    const flat = Math.sqrt(1 - y * y);
    return new Vector3(Math.cos(turn) * flat, y, Math.sin(turn) * flat);
  });

/** From above and from the sides; little light comes from below. */
const sky = spread(40, -0.5);

/** Faces as they are seen from far away: how near the nearest one is at each place of a grid. */
export class SkyView {
  private readonly view: Matrix4;
  private readonly nearest: Float32Array;
  private readonly radius: number;

  constructor(
    way: Vector3,
    faces: readonly Face[],
    /** Cells along one side. */
    private readonly size = 128,
  ) {
    this.nearest = new Float32Array(size * size).fill(-Infinity);
    this.view = new Matrix4().lookAt(way, new Vector3(), new Vector3(0.3, 0.1, 0.9)).transpose();
    const farthest = (most: number, { corners }: Face): number =>
      corners.reduce((far, corner) => Math.max(far, corner.length()), most);
    this.radius = faces.reduce(farthest, 0.1) * 1.05;
    for (const { corners } of faces) {
      const seen = corners.map((corner) => corner.clone().applyMatrix4(this.view));
      for (const [a, b, c] of triangles(corners)) {
        const [p, q, r] = [seen[a], seen[b], seen[c]];
        if (p && q && r) this.cover(p, q, r);
      }
    }
  }

  /** Whether nothing lies before a point. */
  sees(point: Vector3): boolean {
    const { x, y, z } = point.clone().applyMatrix4(this.view);
    return z + tolerance >= (this.nearest[this.cellOf(y) * this.size + this.cellOf(x)] ?? 0);
  }

  private cellOf(place: number): number {
    return Math.max(0, Math.min(this.size - 1, Math.floor((place / this.radius / 2 + 0.5) * this.size)));
  }

  /** A triangle that is seen from behind hides nothing that its solid doesn't. */
  private cover(a: Vector3, b: Vector3, c: Vector3): void {
    const { nearest, size, radius } = this;
    const area = (b.x - a.x) * (c.y - a.y) - (c.x - a.x) * (b.y - a.y);
    if (area < 1e-9) return;
    const step = (radius * 2) / size;
    const left = this.cellOf(Math.min(a.x, b.x, c.x));
    const right = this.cellOf(Math.max(a.x, b.x, c.x));
    const low = this.cellOf(Math.min(a.y, b.y, c.y));
    const high = this.cellOf(Math.max(a.y, b.y, c.y));
    // shares of b and c, which change evenly from cell to cell
    const [ux, uy] = [(c.y - a.y) / area, (a.x - c.x) / area];
    const [vx, vy] = [(a.y - b.y) / area, (b.x - a.x) / area];
    const x = (left + 0.5) * step - radius - a.x;
    for (let row = low; row <= high; row++) {
      const y = (row + 0.5) * step - radius - a.y;
      let u = x * ux + y * uy;
      let v = x * vx + y * vy;
      for (let cell = row * size + left; cell <= row * size + right; cell++) {
        if (u >= 0 && v >= 0 && u + v <= 1) {
          const z = a.z + u * (b.z - a.z) + v * (c.z - a.z);
          if (z > (nearest[cell] ?? 0)) nearest[cell] = z;
        }
        u += ux * step;
        v += vx * step;
      }
    }
  }
}
