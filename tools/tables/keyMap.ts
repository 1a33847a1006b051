/** Short key → field name; the keys count the fields like spreadsheet columns: "A" … "Z", "AA", "AB" … */
export function keyMap(fields: readonly string[]): { readonly [shortKey: string]: string } {
  return Object.fromEntries(fields.map((field, column) => [shortKey(column), field]));
}

function shortKey(column: number): string {
  const last = String.fromCharCode(65 + (column % 26));
  return column < 26 ? last : shortKey(Math.floor(column / 26) - 1) + last;
}
