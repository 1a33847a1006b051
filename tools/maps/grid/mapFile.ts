import type { MapDraft, PointCell } from '../../../content/maps/kit/MapDraft';
import type { MapSource } from '../../../content/maps/kit/MapSource';
import {
  type MapFile,
  type MapLegend,
  type MapPoint,
  wallId,
} from '../../../src/Torv/TorvEngine/Map/MapFile';
import { clearance, footprint, overlap, square } from '../footprint';
import { isIn, type Terrain } from '../Terrain';

/** Feet take no higher steps, up or down: those of stairs are lower. */
const highestStep = 0.11;

/** The walk grid and the points of a map, as the client reads them. */
export function mapFile(
  { id, scene, size }: MapSource,
  draft: MapDraft,
  terrain: Terrain,
  kindOf: (id: number) => number,
  points: readonly PointCell[] = draft.points,
): MapFile {
  const [mapWidth, mapHeight] = size;
  const itemData: Record<string, MapPoint[]> = { [wallId]: wallsOf(draft, terrain, size) };
  for (const { id: point, x, y, yaw } of points) {
    itemData[point] ??= [];
    itemData[point].push({ x, y, ...(yaw !== undefined && { euler: String(yaw) }) });
  }
  const mapItems = Object.fromEntries(
    Object.keys(itemData).map((key) => [key, legend(Number(key), kindOf(Number(key)))]),
  );
  return { mapId: id, mapUrl: `d3Res/d3Scenes/${scene}.ls`, mapWidth, mapHeight, itemData, mapItems };
}

const legend = (id: number, kind: number): MapLegend => ({
  id,
  color: id === wallId ? '#ff0000' : `#${((id * 2654435761) % 0x1000000).toString(16).padStart(6, '0')}`,
  visible: true,
  type: String(kind),
  range: '',
});

function wallsOf(draft: MapDraft, terrain: Terrain, [columns, rows]: readonly [number, number]): MapPoint[] {
  const feet = draft.things.map((placed) => footprint(placed, clearance));
  const walls: MapPoint[] = [];
  for (let x = 0; x < columns; x++) {
    for (let y = 0; y < rows; y++) {
      const cell = square(x, y);
      const closed = draft.closed.some((rect) => isIn(rect, x + 0.5, y + 0.5));
      if (closed || isBelowDrop(terrain, x, y) || feet.some((foot) => overlap(foot, cell)))
        walls.push({ x, y });
    }
  }
  return walls;
}

/** Whether the ground is much higher right behind one edge of a cell. */
function isBelowDrop(terrain: Terrain, x: number, y: number): boolean {
  for (const along of [0.1, 0.5, 0.9]) {
    for (const [inside, outside] of [
      [
        [x + 0.02, y + along],
        [x - 0.02, y + along],
      ],
      [
        [x + 0.98, y + along],
        [x + 1.02, y + along],
      ],
      [
        [x + along, y + 0.02],
        [x + along, y - 0.02],
      ],
      [
        [x + along, y + 0.98],
        [x + along, y + 1.02],
      ],
    ] as const) {
      if (terrain.heightAt(outside) - terrain.heightAt(inside) > highestStep) return true;
    }
  }
  return false;
}
