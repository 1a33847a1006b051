import { Language } from '#src/Const/Language';
import type { Rows } from '#src/Its/tables';

type Text = readonly [simplified: string, traditional: string, english: string];

/** Texts of the screens by their name in `Language`. */
export function texts(byName: { readonly [Name in keyof typeof Language]?: Text }): Rows {
  const written: { readonly [name: string]: Text | undefined } = byName;
  const rows: { [id: number]: { zh: string; zh_tw: string; us: string } } = {};
  for (const [name, id] of Object.entries(Language)) {
    const text = written[name];
    if (text) rows[id] = { zh: text[0], zh_tw: text[1], us: text[2] };
  }
  return { cfg_language: rows };
}

/** The points of a help text, one a line. */
export function points(...sentences: readonly string[]): string {
  return sentences.map((sentence, i) => `${i + 1}. ${sentence}`).join('<br>');
}
