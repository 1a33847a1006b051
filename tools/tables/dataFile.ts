import type { AllRows, Schema } from './collectRows';
import { keyMap } from './keyMap';

/** The client's data file: every table, its rows by id, their cells under short keys. */
export function dataFile(tables: Schema, rows: AllRows): AllRows {
  return mapValues(tables, ({ entries }, table) => {
    const keys = Object.entries(keyMap(Object.keys(entries)));
    return mapValues(rows[table] ?? {}, (row) => {
      const short: { [key: string]: unknown } = {};
      for (const [key, field] of keys) if (field in row) short[key] = row[field];
      return short;
    });
  });
}

function mapValues<From, To>(
  record: { readonly [key: string]: From },
  change: (value: From, key: string) => To,
): { readonly [key: string]: To } {
  return Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value, key)]));
}
