import { MapDraft } from '../../../content/maps/kit/MapDraft';
import type { MapSource } from '../../../content/maps/kit/MapSource';
import type { Job } from '../../build/Job';
import { readRows } from '../../tables/rowsFile';
import { maps } from '../content';
import { type KindOf, writeGrid } from './writeGrid';

/** Builds the walk grids of maps, each by itself. */
export default function buildGrids(job: Job): void {
  const monsters = readRows(job, 'cfg_monster');
  const kindOf: KindOf = (id) => Number(monsters[id]?.monstertype ?? 0);
  for (const [file, source] of maps) {
    const kinds = pointsOf(source).map((id) => `${id}: ${kindOf(id)}`);
    const version = job.versionOf(file, 'tools/maps/grid/writeGrid.ts');
    job.part(file, `${version} ${kinds}`, (part) => writeGrid(file, source, kindOf, part));
  }
}

function pointsOf(source: MapSource): number[] {
  const draft = new MapDraft();
  source.draw(draft);
  return draft.points.map(({ id }) => id);
}
