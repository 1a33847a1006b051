import type { SetSource } from '../../content/scenes/kit/SetSource';
import type { StageSource } from '../../content/scenes/kit/StageSource';

const files = import.meta.glob<SetSource | StageSource>('../../content/scenes/*.ts', {
  eager: true,
  import: 'default',
});
const sources = Object.values(files);

/** Places for models without scenery. */
export const stages = sources.filter((source) => 'flights' in source);
export const sets = sources.filter((source) => 'shots' in source);
