import type { Tables } from '#tables';
import { ConfigTables } from '../src/Bus/Store/ConfigTables';
import { type Lookups, withLookups } from '../src/Bus/Store/Lookups';
import { tables } from '../src/Its/tables';
import { dataFile } from '../tools/tables/dataFile';

/** Rows with just the fields that a test needs; their ids are filled in. */
export type FewRows = { readonly [Name in keyof Tables]?: { readonly [id: number]: Partial<Tables[Name]> } };

/** The configuration store with a few rows instead of the game's data. */
export function smallStore(few: FewRows): Lookups {
  const withIds = Object.entries(few).map(([name, rows]) => [
    name,
    Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { id: Number(id), ...row }])),
  ]);
  const store = withLookups(new ConfigTables());
  store.open(dataFile(tables, Object.fromEntries(withIds)));
  return store;
}
