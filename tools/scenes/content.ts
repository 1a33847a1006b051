import type { StageSource } from '../../content/scenes/kit/StageSource';
import type { Rows } from '../../src/Its/tables';

const sources = import.meta.glob<StageSource>('/content/scenes/*.ts', { eager: true, import: 'default' });
const tables = import.meta.glob<Rows>(['/content/tables/**/*.ts', '!/content/tables/kit/**'], {
  eager: true,
  import: 'default',
});

export const stages = Object.values(sources);

/** Flights of the preview's camera that rows ask for, with the row. */
export const askedFlights = Object.values(tables).flatMap(({ cfg_geneinjection = {} }) =>
  Object.entries(cfg_geneinjection).flatMap(([id, { camera }]) =>
    camera ? [{ name: camera, row: `cfg_geneinjection ${id}` }] : [],
  ),
);
