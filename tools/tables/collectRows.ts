import { getDotPath, type ObjectEntries, type StrictObjectSchema, safeParse } from 'valibot';
import type { Report } from '../build/Step';

export type Schema = { readonly [table: string]: StrictObjectSchema<ObjectEntries, undefined> };
export type Cells = { readonly [field: string]: unknown };
/** Rows by table and row id. */
export type AllRows = { readonly [table: string]: { readonly [id: string]: Cells } };

export interface Content {
  readonly tables: Schema;
  /** Rows as they are written, by file. */
  readonly files: { readonly [path: string]: AllRows };
  readonly rowsAtHand: { has(table: string, id: number): boolean };
}

/** Brings the rows of all files together by table, gives each its id and checks every cell. */
export function collectRows({ tables, files, rowsAtHand }: Content, report: Report): AllRows {
  const all: { [table: string]: { [id: string]: Cells } } = {};
  const fileOf = new Map<string, string>();
  for (const name of Object.keys(tables)) all[name] = {};
  for (const [path, content] of Object.entries(files)) {
    for (const [name, rows] of Object.entries(content)) {
      const table = all[name];
      const fields = tables[name]?.entries;
      if (!table || !fields) {
        report.error(path, `there is no table ${name}`);
        continue;
      }
      for (const [id, row] of Object.entries(rows)) {
        const place = `${name} ${id}`;
        const other = fileOf.get(place);
        if (other) report.error(path, `${place} is also in ${other}`);
        fileOf.set(place, path);
        table[id] = 'id' in fields ? { id: Number(id), ...row } : row;
      }
    }
  }

  rowsAtHand.has = (name, id) => all[name]?.[id] !== undefined;
  for (const [place, path] of fileOf) {
    const [name = '', id = ''] = place.split(' ');
    const schema = tables[name];
    if (!schema) continue;
    for (const issue of safeParse(schema, all[name]?.[id]).issues ?? []) {
      const cell = `${place} ${getDotPath(issue)}`;
      if (issue.type === 'check') report.missing('row', issue.message, cell);
      else report.error(path, `${cell}: ${issue.message}`);
    }
  }
  return all;
}
