import { CAMERA_LOOK_AT, SPRINT_P_PREID } from '#src/Bus/MapModule/pointIds';
import type { Point } from '../../kit/solids';
import { MapDraft, type PointCell } from './MapDraft';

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
  /** Further maps with the same scene and grid, but points of their own. */
  readonly others?: Readonly<Record<number, (m: MapDraft) => void>>;
  /** Name of the scene's file. */
  readonly scene: string;
  /** Empty where stages name their own places. */
  readonly name: string;
  /** Cells along x and y. */
  readonly size: readonly [columns: number, rows: number];
  readonly air: Air;
  /** Where the camera stands, seen from who it follows. */
  readonly camera: { readonly position: Point };
  draw(m: MapDraft): void;
}

export const map = (source: MapSource): MapSource => source;

/** The points of each map that a source makes. */
export function pointsByMap(source: MapSource): Map<number, readonly PointCell[]> {
  const { id, copies = [], others = {} } = source;
  const pointsOf = (draw: (m: MapDraft) => void): readonly PointCell[] => {
    const draft = new MapDraft();
    draw(draft);
    return draft.points;
  };
  const own = pointsOf(source.draw);
  return new Map([
    ...[id, ...copies].map((map) => [map, own] as const),
    ...Object.entries(others).map(([map, draw]) => [Number(map), pointsOf(draw)] as const),
  ]);
}

/** Each place of a fight has its own point that the camera looks at. */
const mostPlaces = 10;
/** From there to its camera: behind the own side, which comes from lower rows, and a little aside. */
const behindSquad: [number, number, number] = [-1.9, 9.8, -13.8];

/** Row of a map in `cfg_map`. */
export function mapRow(source: MapSource, id = source.id) {
  const { scene, name, camera } = source;
  const [x, y, z] = camera.position;
  const position: [number, number, number] = [x, y, z];
  const points = pointsByMap(source).get(id) ?? [];
  const fights = points.filter(({ id }) => id >= CAMERA_LOOK_AT && id < CAMERA_LOOK_AT + mostPlaces);
  return {
    mapUrl: `d3Res/d3Scenes/${scene}.ls`,
    // stages name the places where squads idle
    explain: points.some(({ id }) => id === SPRINT_P_PREID) ? '' : name,
    position,
    ...(fights.length > 0 && { instance_position: fights.map(() => behindSquad) }),
  };
}

/** Rows of all maps that share a scene. */
export const mapRows = (source: MapSource) =>
  Object.fromEntries([...pointsByMap(source).keys()].map((id) => [id, mapRow(source, id)]));
