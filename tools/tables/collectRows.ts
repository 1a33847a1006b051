import { getDotPath, type ObjectEntries, type StrictObjectSchema, safeParse } from 'valibot';
import type { Report } from '../build/Step';

/** The declarations of the tables. */
export type Schema = { readonly [table: string]: StrictObjectSchema<ObjectEntries, undefined> };
export type Cells = { readonly [field: string]: unknown };
/** Rows by table and row id. */
export type AllRows = { readonly [table: string]: { readonly [id: string]: Cells } };

export interface Content {
  readonly tables: Schema;
  /** Rows as they are written, by file. */
  readonly files: { readonly [file: string]: AllRows };
  readonly rowsAtHand: { has(table: string, id: number): boolean };
}

/** Brings the rows of all files together by table, gives each its id and checks every cell. */
export function collectRows({ tables, files, rowsAtHand }: Content, report: Report): AllRows {
  const all: { [table: string]: { [id: string]: Cells } } = {};
  for (const table in tables) all[table] = {};
  const written = listRows(files);
  for (const { file, table, id, cells } of written) {
    const rows = all[table];
    if (!rows) {
      report.error(file, `there is no table ${table}`);
    } else if (rows[id]) {
      const first = written.find((row) => row.table === table && row.id === id);
      report.error(file, `${table} ${id} is in ${first?.file} too`);
    } else {
      rows[id] = 'id' in (tables[table]?.entries ?? {}) ? { ...cells, id: Number(id) } : cells;
    }
  }

  rowsAtHand.has = (table, id) => all[table]?.[id] !== undefined;
  const missing = new Set<string>();
  for (const { file, table, id } of written) {
    const schema = tables[table];
    if (!schema) continue;
    for (const issue of safeParse(schema, all[table]?.[id]).issues ?? []) {
      const cell = [table, id, getDotPath(issue)].filter(Boolean).join(' ');
      if (issue.type !== 'raw_check') report.error(file, `${cell}: ${issue.message}`);
      else if (!missing.has(issue.message)) report.missing('row', issue.message, cell);
      missing.add(issue.message);
    }
  }
  return all;
}

function listRows(files: Content['files']) {
  return Object.entries(files).flatMap(([file, tables]) =>
    Object.entries(tables).flatMap(([table, rows]) =>
      Object.entries(rows).map(([id, cells]) => ({ file, table, id, cells })),
    ),
  );
}
