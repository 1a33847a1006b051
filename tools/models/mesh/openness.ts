import { Matrix4, Vector3 } from 'three';
import type { Face } from './Face';
import { normalOf } from './facesOf';
import { triangles } from './triangles';

/** Pixels along one side of what each direction sees. */
const size = 128;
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

/** Faces as they are seen from far away: how near the nearest one is at each place. */
export class SkyView {
  private readonly view: Matrix4;
  private readonly nearest = new Float32Array(size * size).fill(-Infinity);
  private readonly radius: number;

  constructor(way: Vector3, faces: readonly Face[]) {
    this.view = new Matrix4().lookAt(way, new Vector3(), new Vector3(0.3, 0.1, 0.9)).transpose();
    this.radius = faces.reduce(
      (most, { corners }) => corners.reduce((far, corner) => Math.max(far, corner.length()), most),
      0.1,
    );
    this.radius *= 1.05;
    for (const { corners } of faces) {
      const seen = corners.map((corner) => corner.clone().applyMatrix4(this.view));
      for (const [a, b, c] of triangles(corners)) {
        const [p, q, r] = [seen[a], seen[b], seen[c]];
        if (p && q && r) fill(this.nearest, p, q, r, this.radius);
      }
    }
  }

  /** Whether nothing lies before a point. */
  sees(point: Vector3): boolean {
    const { x, y, z } = point.clone().applyMatrix4(this.view);
    const cell = cellOf(y, this.radius) * size + cellOf(x, this.radius);
    return z + tolerance >= (this.nearest[cell] ?? 0);
  }
}

const cellOf = (place: number, radius: number): number =>
  Math.max(0, Math.min(size - 1, Math.floor((place / radius / 2 + 0.5) * size)));

function fill(nearest: Float32Array, a: Vector3, b: Vector3, c: Vector3, radius: number): void {
  const area = (b.x - a.x) * (c.y - a.y) - (c.x - a.x) * (b.y - a.y);
  if (Math.abs(area) < 1e-9) return;
  const step = (radius * 2) / size;
  const [left, right] = [Math.min(a.x, b.x, c.x), Math.max(a.x, b.x, c.x)].map((x) => cellOf(x, radius));
  const [low, high] = [Math.min(a.y, b.y, c.y), Math.max(a.y, b.y, c.y)].map((y) => cellOf(y, radius));
  for (let row = low ?? 0; row <= (high ?? 0); row++) {
    const y = (row + 0.5) * step - radius;
    for (let column = left ?? 0; column <= (right ?? 0); column++) {
      const x = (column + 0.5) * step - radius;
      const u = ((x - a.x) * (c.y - a.y) - (c.x - a.x) * (y - a.y)) / area;
      const v = ((b.x - a.x) * (y - a.y) - (x - a.x) * (b.y - a.y)) / area;
      if (u < 0 || v < 0 || u + v > 1) continue;
      const z = a.z + u * (b.z - a.z) + v * (c.z - a.z);
      const cell = row * size + column;
      if (z > (nearest[cell] ?? 0)) nearest[cell] = z;
    }
  }
}
