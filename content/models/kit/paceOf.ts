import type { Rows } from '#src/Its/tables';
import heroes from '../../tables/heroes';
import { moveSpeed } from '../../tables/kit/attributes';
import monsters from '../../tables/monsters';

const tables: readonly Rows[] = [heroes, monsters];
const usual = 4;

/** Units a second at which the fighters go who have this model. */
export function paceOf(model: string): number {
  for (const { cfg_hero = {}, cfg_mode = {} } of tables) {
    for (const { model_id, attribute } of Object.values(cfg_hero)) {
      if (cfg_mode[model_id]?.url !== `${model}.lh`) continue;
      return attribute.find(([id]) => id === moveSpeed)?.[1] ?? usual;
    }
  }
  return usual;
}
