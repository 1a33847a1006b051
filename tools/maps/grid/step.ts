import { pointsByMap } from '../../../content/maps/kit/MapSource';
import type { Job } from '../../build/Job';
import { readRows } from '../../tables/rowsFile';
import { maps } from '../content';
import { type KindOf, writeGrid } from './writeGrid';

/** Builds the walk grids of maps, each by itself. */
export default function buildGrids(job: Job): void {
  const monsters = readRows(job, 'cfg_monster');
  const kindOf: KindOf = (id) => Number(monsters[id]?.monstertype ?? 0);
  for (const [file, source] of maps) {
    const points = [...pointsByMap(source).values()].flat();
    const kinds = points.map(({ id }) => `${id}: ${kindOf(id)}`);
    const version = job.versionOf(file, 'tools/maps/grid/writeGrid.ts');
    job.part(file, `${version} ${kinds}`, (part) => writeGrid(file, source, kindOf, part));
  }
}
