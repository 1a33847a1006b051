import { Vector3 } from 'three';
import { sharesOf } from '../../../content/kit/paint';
import type { MapDraft } from '../../../content/maps/kit/MapDraft';
import { placeOf } from '../mesh/Stand';
import type { Terrain } from '../Terrain';

/** Corners with colour and strength, to be added to what lies behind. */
export interface GlowMesh {
  readonly positions: Float32Array;
  readonly colors: Float32Array;
  readonly indices: Uint16Array;
}

const sides = 14;
/** Strength of a pool of light from its middle to its rim. */
const pool = [
  [0, 0.34],
  [0.3, 0.2],
  [0.62, 0.07],
  [1, 0],
] as const;

/** Pools of light below lamps and fires, and the beams of lamps in the dust of the evening. */
export function glowMesh({ things }: MapDraft, terrain: Terrain): GlowMesh {
  const positions: number[] = [];
  const colors: number[] = [];
  const indices: number[] = [];
  /** Circles around an upright line, joined to a skin. */
  const skin = (
    middle: Vector3,
    color: readonly number[],
    circles: readonly (readonly [height: number, radius: number, strength: number])[],
  ): void => {
    for (const [k, [height, radius, strength]] of circles.entries()) {
      const start = positions.length / 3;
      for (let i = 0; i < sides; i++) {
        const angle = (i / sides) * Math.PI * 2;
        const [east, south] = [Math.cos(angle) * radius, Math.sin(angle) * radius];
        positions.push(middle.x + east, middle.y + height, middle.z + south);
        colors.push(...color, strength);
        const next = start + ((i + 1) % sides);
        if (k > 0) indices.push(start + i - sides, next - sides, start + i, next - sides, next, start + i);
      }
    }
  };
  for (const placed of things) {
    const place = placeOf(placed, terrain);
    for (const { at, color, radius, beam } of placed.thing.glows) {
      const middle = new Vector3(...at).applyMatrix4(place);
      middle.y = terrain.heightAt([-middle.x, middle.z]) + 0.05;
      const parts = sharesOf(color);
      const reach = radius * placed.size * 0.8;
      skin(
        middle,
        parts,
        pool.map(([share, strength]) => [0, reach * share, strength]),
      );
      if (beam !== undefined)
        skin(middle, parts, [
          [beam, 0.16, 0.2],
          [beam * 0.5, reach * 0.26, 0.07],
          [0, reach * 0.46, 0],
        ]);
    }
  }
  return {
    positions: new Float32Array(positions),
    colors: new Float32Array(colors),
    indices: new Uint16Array(indices),
  };
}
