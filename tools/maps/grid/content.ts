import type { Rows } from '../../../src/Its/tables';

export { maps } from '../content';

const tables = import.meta.glob<Rows>(['/content/tables/**/*.ts', '!/content/tables/kit/**'], {
  eager: true,
  import: 'default',
});

/** What stands at a point of a map, by its id in `cfg_monster`; 0 for a wall. */
export const kindOf = (id: number): number =>
  Object.values(tables).find(({ cfg_monster }) => cfg_monster?.[id])?.cfg_monster?.[id]?.monstertype ?? 0;
