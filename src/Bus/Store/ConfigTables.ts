import type { Tables } from '#tables';
import { type StoredRows, TableRows } from './TableRows';

/** A row id as callers have it at hand; an absent one finds no row. */
export type Id = number | string | null | undefined;

/** The data file: every table by its name. */
export type DataFile = { readonly [table: string]: StoredRows };

export type AllTables = { readonly [Name in keyof Tables]: TableRows<Tables[Name]> };

/** The configuration tables, and what lookups are made from. */
export class ConfigTables {
  /** Every table by its name; none before the data file has been read. */
  table: AllTables = wrap({});
  /** Column that `getLanguage` reads. */
  language: 'zh' | 'zh_tw' | 'us' = 'zh';
  readonly #reported = new Set<string>();

  /** Takes the tables of a data file; each one is converted when it is first read. */
  open(file: DataFile): void {
    this.table = wrap(file);
  }

  /** A lookup of the whole table. */
  all<Name extends keyof Tables>(name: Name): () => ReadonlyMap<string, Tables[Name]> {
    return () => this.table[name]?.rows ?? new Map<string, never>();
  }

  /** A lookup of one row. */
  byId<Name extends keyof Tables>(name: Name): (id?: Id) => Tables[Name] | undefined {
    return (id) => this.table[name]?.rows.get(String(id));
  }

  /** A lookup of one field. */
  field<Name extends keyof Tables, Field extends keyof Tables[Name]>(name: Name, field: Field) {
    return (id?: Id): Tables[Name][Field] | undefined => this.table[name]?.rows.get(String(id))?.[field];
  }

  /** Logs what the tables lack, once. */
  reportMissing(what: string): void {
    if (this.#reported.has(what)) return;
    this.#reported.add(what);
    ELog.e(what);
  }
}

/** The content build writes every declared table, empty ones too. */
function wrap(file: DataFile): AllTables {
  const tables = Object.entries(file).map(([name, rows]) => [name, new TableRows<unknown>(name, rows)]);
  return Object.fromEntries(tables);
}
