import type { Rows } from '#src/Its/tables';
import { chestKinds } from './kit/chests';

/** The chests, as they show themselves. */
export default {
  cfg_identifyTreasures: Object.fromEntries(
    chestKinds.map(({ id, effect, shake }) => [id, { effect, shake }]),
  ),
} satisfies Rows;
