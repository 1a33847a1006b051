import type { InferInput } from 'valibot';
import * as attributes from './attributes';
import * as equipment from './equipment';
import * as texts from './texts';

/** Every configuration table by its name. */
export const tables = { ...texts, ...attributes, ...equipment };

export type TableName = keyof typeof tables;

/**
 * What a file of `content/tables/` holds: rows of any tables, by row id, without the field `id`.
 *
 *     export default {
 *       cfg_error: { 1250: { errorMsg: '没有该配方' } },
 *     } satisfies Rows;
 *
 * Several files may add rows to one table.
 */
export type Rows = {
  readonly [Name in TableName]?: { readonly [id: number]: Omit<InferInput<(typeof tables)[Name]>, 'id'> };
};
