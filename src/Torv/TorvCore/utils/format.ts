/** Puts the values where "{0}", "{1}" … stand in a text; a place without its value becomes empty. */
export function format(text: string, ...values: readonly (number | string)[]): string {
  return text.replace(/\{(\d+)\}/g, (_, place: string) => String(values[Number(place)] ?? ''));
}
