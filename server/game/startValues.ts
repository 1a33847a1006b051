/** A record that may lack whatever its start values give. */
export type Lacking<Value> = Value extends readonly (infer Entry)[]
  ? readonly Lacking<Entry>[]
  : Value extends object
    ? { readonly [Name in keyof Value]?: Lacking<Value[Name]> }
    : Value;

/** What the entries of a list or map start with, by the empty list or map. */
const entryStarts = new WeakMap<object, unknown>();

/** An empty list for start values, whose entries get from `entry` what they lack. */
export function listOf<Value extends object>(entry: Value): Value[] {
  const list: Value[] = [];
  entryStarts.set(list, entry);
  return list;
}

/** An empty map for start values, whose entries get from `entry` what they lack. */
export function mapOf<Value extends object>(entry: Value): Record<string, Value> {
  const map: Record<string, Value> = {};
  entryStarts.set(map, entry);
  return map;
}

/** Gives a record what it lacks of its start values, at every depth. */
export function fill(record: object, start: object): void {
  const entryStart = entryStarts.get(start);
  if (entryStart) {
    for (const entry of Object.values(record)) fillValue(entry, entryStart);
    return;
  }
  if (Array.isArray(start)) return;
  for (const [name, value] of Object.entries(start)) {
    const held: unknown = Reflect.get(record, name);
    if (held === undefined) Reflect.set(record, name, structuredClone(value));
    else fillValue(held, value);
  }
}

/** Whether a record has the lists and objects of its start values where these have them; it may lack any. */
export function fits(value: unknown, start: unknown): boolean {
  if (!isObject(start)) return true;
  if (!isObject(value) || Array.isArray(value) !== Array.isArray(start)) return false;
  const entryStart = entryStarts.get(start);
  if (entryStart) return Object.values(value).every((entry) => fits(entry, entryStart));
  return Object.entries(start).every(
    ([name, held]) => !(name in value) || fits(Reflect.get(value, name), held),
  );
}

function fillValue(value: unknown, start: unknown): void {
  if (isObject(value) && isObject(start)) fill(value, start);
}

function isObject(value: unknown): value is object {
  return typeof value === 'object' && value !== null;
}
