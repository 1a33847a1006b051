import { ShapeUtils, Vector2, type Vector3 } from 'three';
import { normalOf } from './facesOf';

/** Cuts a flat outline into triangles of its corners' numbers. */
export function triangles(corners: readonly Vector3[]): (readonly [number, number, number])[] {
  if (corners.length < 5) return corners.slice(2).map((_, i) => [0, i + 1, i + 2]);
  const { x, y, z } = normalOf(corners);
  const largest = Math.max(Math.abs(x), Math.abs(y), Math.abs(z));
  const flat = corners.map((corner) => {
    if (largest === Math.abs(z)) return new Vector2(corner.x * Math.sign(z), corner.y);
    if (largest === Math.abs(y)) return new Vector2(corner.z * Math.sign(y), corner.x);
    return new Vector2(corner.y * Math.sign(x), corner.z);
  });
  return ShapeUtils.triangulateShape(flat, []).flatMap(([a, b, c]) =>
    a === undefined || b === undefined || c === undefined ? [] : [[a, b, c] as const],
  );
}
