import type { vorlane_pt } from '#messages';
import { escapeMarkup } from '#src/Torv/TorvEngine/utils/escapeMarkup';
import type { IT_mail } from '#tables';

/**
 * Puts values in the places of the marks "#". A single value takes the first place and leaves the others as they are;
 * several take one after the other, and places without one disappear.
 */
export function fillMarks(template: string, values: readonly string[]): string {
  if (values.length < 2) return template.replace('#', () => values[0] ?? '');
  return template
    .split('#')
    .map((piece, i) => piece + (values[i] ?? ''))
    .join('');
}

/** Fills a text of a template. Those for trying letters out show it as it is written, marks and all. */
function fill(template: IT_mail, text: string, values: readonly string[]): string {
  return template.title.includes('gm') ? text : fillMarks(text, values);
}

type Titled = Pick<vorlane_pt.Pt_mail_basic_info, 'config_id' | 'title'>;

/** Title of a letter, as plain text. */
export function titleOf({ config_id, title }: Titled): string {
  const template = m.st.getEmailData(config_id);
  return template ? fill(template, template.title, title) : (title[0] ?? '');
}

/** What a letter says, in markup: only the templates bring some, whatever fills them shows as it was written. */
export function contentOf({ config_id, content }: vorlane_pt.Sc_10260002): string {
  const template = m.st.getEmailData(config_id);
  const values = content.map(escapeMarkup);
  return template ? fill(template, template.content, values) : (values[0] ?? '');
}
