import type { Report } from '../build/Step';
import type { Cells } from './collectRows';

type Numbers = { readonly [name: string]: number | undefined };

/** The texts that code names, and what it does with them. */
export interface TextUse {
  /** Ids by name. */
  readonly Language: Numbers;
  readonly valuesOfText: Numbers;
  readonly entriesOfText: Numbers;
}

/** Reports texts that don't fit the code that shows them, in any language. */
export function checkTexts(rows: { readonly [id: string]: Cells }, use: TextUse, report: Report): void {
  const unused = new Set(Object.keys(rows));
  for (const [name, id] of Object.entries(use.Language)) {
    unused.delete(String(id));
    const row = rows[String(id)];
    if (!row?.zh) {
      report.error(`cfg_language ${id}`, `${name} has no text`);
      continue;
    }
    for (const [column, text] of Object.entries(row)) {
      const complain = (what: string) => report.error(`cfg_language ${id} ${column}`, `${name} ${what}`);
      const values = use.valuesOfText[name] ?? 0;
      const places = Array.from({ length: values }, (_, i) => `{${i}}`).join(' ');
      const found = [...new Set(String(text).match(/\{\d+\}/g))].sort().join(' ');
      if (found !== places) complain(`takes ${places || 'no values'}, but has ${found || 'none'}`);
      const entries = use.entriesOfText[name];
      const written = String(text).split(',').length;
      if (entries && written !== entries) complain(`is a list of ${entries}, but has ${written}`);
    }
  }
  for (const id of unused) report.error(`cfg_language ${id}`, 'no name in Language has this id');
}
