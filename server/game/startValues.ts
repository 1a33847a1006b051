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

/**
 * Where a record has another shape than its start values, as a path of names; nothing when it fits. It may lack any of
 * them, and hold anything where they have nothing.
 */
export function misfit(value: unknown, start: unknown): readonly string[] | undefined {
  if (start === null || start === undefined) return undefined;
  // a number that was none is saved as null
  if (value === null && !isObject(start)) return undefined;
  if (shapeOf(value) !== shapeOf(start)) return [];
  if (!isObject(value) || !isObject(start)) return undefined;
  const entryStart = entryStarts.get(start);
  for (const name of Object.keys(entryStart ? value : start)) {
    if (!(name in value)) continue;
    const path = misfit(Reflect.get(value, name), entryStart ?? Reflect.get(start, name));
    if (path) return [name, ...path];
  }
  return undefined;
}

/** Whether a record has something at a path of names. */
export function holds(value: unknown, [name, ...rest]: readonly string[]): boolean {
  if (name === undefined) return value !== undefined;
  return isObject(value) && holds(Reflect.get(value, name), rest);
}

function shapeOf(value: unknown): string {
  if (Array.isArray(value)) return 'list';
  return value === null ? 'nothing' : typeof value;
}

function fillValue(value: unknown, start: unknown): void {
  if (isObject(value) && isObject(start)) fill(value, start);
}

function isObject(value: unknown): value is object {
  return typeof value === 'object' && value !== null;
}
