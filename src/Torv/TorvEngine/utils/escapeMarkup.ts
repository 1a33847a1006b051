const references: Readonly<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&apos;',
  '[': '&#91;',
  ']': '&#93;',
  $: '&#36;',
};

/** Makes a text show as typed inside markup of every kind. For what players and servers contribute: names, chat. */
export function escapeMarkup(text: string): string {
  return text.replace(/[&<>"'[\]$]/g, (sign) => references[sign] ?? sign);
}
