import { MapDraft } from '../../../content/maps/kit/MapDraft';
import type { Job } from '../../build/Job';
import { rowsFile } from '../../tables/rowsFile';
import { maps } from '../content';
import { missingPoints } from './missingPoints';

/** Compares what fights look for on maps, by the tables, with the points of the maps. */
export default function compareFights(job: Job): void {
  const points = new Map<number, readonly number[]>();
  for (const source of maps.values()) {
    const draft = new MapDraft();
    source.draw(draft);
    const ids = draft.points.map(({ id }) => id);
    for (const map of [source.id, ...(source.copies ?? [])]) points.set(map, ids);
  }
  const lacks = missingPoints({
    rowsOf: (table) => JSON.parse(job.read(rowsFile(table)) ?? '{}'),
    pointsOf: (map) => points.get(map),
  });
  for (const lack of lacks) job.error('content/maps', lack);
}
