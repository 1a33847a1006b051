/** A list that stays on one line: `list([11003, 600], [11014, 40])`. */
export function list<Entry>(...entries: Entry[]): Entry[] {
  return entries;
}
