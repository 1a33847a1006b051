import type { MapSource } from '../../content/maps/kit/MapSource';
import type { Rows } from '../../src/Its/tables';

const sources = import.meta.glob<MapSource>('/content/maps/*.ts', { eager: true, import: 'default' });
const tables = import.meta.glob<Rows>(['/content/tables/**/*.ts', '!/content/tables/kit/**'], {
  eager: true,
  import: 'default',
});

/** All maps, by their files. */
export const maps = new Map(Object.entries(sources).map(([path, source]) => [path.slice(1), source]));

/** What stands at a point of a map, by its id in `cfg_monster`; 0 for a wall. */
export const kindOf = (id: number): number =>
  Object.values(tables).find(({ cfg_monster }) => cfg_monster?.[id])?.cfg_monster?.[id]?.monstertype ?? 0;
