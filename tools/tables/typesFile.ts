import type { Schema } from './collectRows';
import { keyMap } from './keyMap';

/** What the client imports of the tables: the key map as a value, the row types as types. */
export function typesFile(tables: Schema): string {
  const all = Object.entries(tables).map(([name, { entries }]) => ({
    name,
    rowType: name.replace('cfg_', 'IT_'),
    keys: JSON.stringify(keyMap(Object.keys(entries))),
  }));
  return `// Written by the content build from the declarations in src/Its/.
import type { Row } from '../../src/Its/schema';
import type { tables } from '../../src/Its/tables';

type Declared = typeof tables;

/** Field names by table and short key of the data file. */
export const CalMapTrans: { readonly [table: string]: { readonly [shortKey: string]: string } } = {
${all.map(({ name, keys }) => `  ${name}: ${keys},`).join('\n')}
};

/** The row type of each table. */
export interface Tables {
${all.map(({ name, rowType }) => `  readonly ${name}: ${rowType};`).join('\n')}
}

${all.map(({ name, rowType }) => `export interface ${rowType} extends Row<Declared['${name}']> {}`).join('\n')}
`;
}
