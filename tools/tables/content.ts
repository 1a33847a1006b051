import type { Rows } from '#src/Its/tables';

export { Language } from '#src/Const/Language';
export { entriesOfText, valuesOfText } from '#src/Const/textUse';
export { rowsAtHand } from '#src/Its/schema';
export { tables } from '#src/Its/tables';

const modules = import.meta.glob<Rows>(['/content/tables/**/*.ts', '!/content/tables/kit/**'], {
  eager: true,
  import: 'default',
});

/** What the files of `content/tables/` hold, by their path. */
export const files = Object.fromEntries(Object.entries(modules).map(([path, rows]) => [path.slice(1), rows]));
