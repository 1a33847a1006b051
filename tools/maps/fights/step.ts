import { pointsByMap } from '../../../content/maps/kit/MapSource';
import type { Job } from '../../build/Job';
import { rowsFile } from '../../tables/rowsFile';
import { maps } from '../content';
import { missingPoints } from './missingPoints';

/** Compares what fights look for on maps, by the tables, with the points of the maps. */
export default function compareFights(job: Job): void {
  const points = new Map<number, readonly number[]>();
  for (const source of maps.values()) {
    for (const [map, cells] of pointsByMap(source)) {
      points.set(
        map,
        cells.map(({ id }) => id),
      );
    }
  }
  const lacks = missingPoints({
    rowsOf: (table) => JSON.parse(job.read(rowsFile(table)) ?? '{}'),
    pointsOf: (map) => points.get(map),
  });
  for (const lack of lacks) job.error('content/maps', lack);
}
