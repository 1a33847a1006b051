import { type MapSource, pointsByMap } from '../../../content/maps/kit/MapSource';
import { mapPath } from '../../../src/Torv/TorvEngine/Map/MapFile';
import type { Work } from '../../build/Work';
import { layOut } from '../Layout';
import { mapFile } from './mapFile';
import { closedPoints, closeGaps } from './routes';

/** What stands at a point of a map, by its id in `cfg_monster`; 0 for a wall. */
export type KindOf = (id: number) => number;

/** Writes the walk grid and the points of a map, and tries the ways between them. */
export function writeGrid(name: string, source: MapSource, kindOf: KindOf, part: Work): void {
  const { draft, terrain } = layOut(source);
  for (const [mapId, points] of pointsByMap(source)) {
    const file = closeGaps(mapFile(source, draft, terrain, kindOf, points), kindOf);
    part.writeResource(mapPath(mapId), JSON.stringify({ ...file, mapId }));
    for (const point of closedPoints(file, kindOf))
      part.error(name, `map ${mapId}: no way to point ${point}`);
  }
  for (const { id } of draft.points) if (!kindOf(id)) part.missing('row', `cfg_monster ${id}`, name);
}
