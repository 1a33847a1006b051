import type { InferInput } from 'valibot';
import * as activities from './activities';
import * as attributes from './attributes';
import * as bosses from './bosses';
import * as crafting from './crafting';
import * as dungeons from './dungeons';
import * as energyStones from './energyStones';
import * as equipment from './equipment';
import * as genes from './genes';
import * as guild from './guild';
import * as heroes from './heroes';
import * as instances from './instances';
import * as items from './items';
import * as machines from './machines';
import * as monsters from './monsters';
import * as shops from './shops';
import * as skills from './skills';
import * as stages from './stages';
import * as stories from './stories';
import * as talents from './talents';
import * as tasks from './tasks';
import * as texts from './texts';
import * as views from './views';

/** Every configuration table by its name. */
export const tables = {
  ...activities,
  ...attributes,
  ...bosses,
  ...crafting,
  ...dungeons,
  ...energyStones,
  ...equipment,
  ...genes,
  ...guild,
  ...heroes,
  ...instances,
  ...items,
  ...machines,
  ...monsters,
  ...shops,
  ...skills,
  ...stages,
  ...stories,
  ...talents,
  ...tasks,
  ...texts,
  ...views,
};

export type TableName = keyof typeof tables;

/** A row as it is written in `content/tables/`: the build fills in the `id`. */
export type Written<Name extends TableName> = Omit<InferInput<(typeof tables)[Name]>, 'id'>;

/**
 * What a file of `content/tables/` holds: rows of any tables, by row id.
 *
 *     export default {
 *       cfg_error: { 1250: { errorMsg: '没有该配方' } },
 *     } satisfies Rows;
 *
 * Several files may add rows to one table.
 */
export type Rows = { readonly [Name in TableName]?: { readonly [id: number]: Written<Name> } };
