import type { Point } from '../../kit/solids';
import type { MapDraft } from './MapDraft';

/** Light and weather. Colours are "#rrggbb". */
export interface Air {
  readonly ambient: string;
  readonly sun: string;
  /** Where the sun shines to. */
  readonly direction: Point;
  /** Colour of the horizon, of the fog, and of what lies behind everything. */
  readonly horizon: string;
  /** Fog begins this far from the camera and is full after `fogOver` more. */
  readonly fogFrom: number;
  readonly fogOver: number;
}

/** A map as it is written: one source for the scene, the walk grid and the points. */
export interface MapSource {
  readonly id: number;
  /** Further maps with the same scene, grid and points. */
  readonly copies?: readonly number[];
  /** Name of the scene's file. */
  readonly scene: string;
  readonly name: string;
  /** Cells along x and y. */
  readonly size: readonly [columns: number, rows: number];
  readonly air: Air;
  /** Where the camera stands, seen from who it follows. */
  readonly camera: { readonly position: Point };
  draw(m: MapDraft): void;
}

export const map = (source: MapSource): MapSource => source;

/** Row of a map in `cfg_map`. */
export function mapRow({ scene, name, camera: { position } }: MapSource) {
  const [x, y, z] = position;
  const offset: [number, number, number] = [x, y, z];
  return { mapUrl: `d3Res/d3Scenes/${scene}.ls`, explain: name, position: offset };
}
