import type { Node } from '../nodes/Node';

type Fields = Readonly<Record<string, unknown>>;

/** What a node showed before a record wrote it, and which filling wrote it last. */
interface Written {
  readonly original: unknown;
  filling: number;
}

/** Properties of a node that records have written, by name. */
export type RecordState = Map<string, Written>;

/** In an outer record these reach the node itself when no child has their name. */
const ownContent = new Set(['skin', 'text', 'label']);

let fillings = 0;
/** The one that runs. A record that is written as `data` within another has one of its own. */
let filling = 0;

/**
 * Fills the children of a node from a record's fields, by name.
 * What the last record wrote and this one doesn't goes back to what the layout gave.
 */
export function fillFromRecord(node: Node, value: unknown): void {
  if (!isRecord(value) && !node.filled) return;
  const outer = filling;
  filling = ++fillings;
  if (isRecord(value)) fill(node, value, false);
  else node.filled = null;
  restore(node, filling);
  filling = outer;
}

function fill(node: Node, record: Fields, inner: boolean): void {
  node.filled ??= new Map();
  for (const key of Object.keys(record)) {
    const value = record[key];
    const child = node.getChildByName(key);
    if (child) fillChild(child, value);
    else if ((inner || ownContent.has(key)) && isSettable(node, key) && !isForeign(value)) {
      write(node, key, value);
    }
  }
}

function fillChild(child: Node, value: unknown): void {
  if (isForeign(value)) return;
  if (value === null || value === undefined) {
    const key = child.valueKey('') ?? 'data';
    write(child, key, emptyLike((child as unknown as Fields)[key]));
  } else if (typeof value === 'boolean') {
    write(child, child.flagKey, value);
  } else if (isRecord(value)) {
    child.keepData(value);
    fill(child, value, true);
  } else if (typeof value === 'string' || typeof value === 'number') {
    const key = child.valueKey(value);
    if (key) write(child, key, value);
  }
}

function write(node: Node, key: string, value: unknown): void {
  const target = node as unknown as Record<string, unknown>;
  node.filled ??= new Map();
  const written = node.filled.get(key);
  if (written) written.filling = filling;
  else node.filled.set(key, { original: target[key], filling });
  target[key] = value;
}

/** Takes back what earlier fillings wrote into a node and its children. */
function restore(node: Node, current: number): void {
  const { filled } = node;
  if (filled) {
    for (const [key, written] of filled) {
      if (written.filling === current) continue;
      filled.delete(key);
      (node as unknown as Record<string, unknown>)[key] = written.original;
    }
  }
  for (const child of node.children) if (child.filled) restore(child, current);
}

function isRecord(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null && !isForeign(value);
}

/** Lists, functions and nodes in a record are not for showing. */
function isForeign(value: unknown): boolean {
  return (
    typeof value === 'function' ||
    Array.isArray(value) ||
    (typeof value === 'object' && value !== null && 'display' in value && 'onStage' in value)
  );
}

function emptyLike(value: unknown): unknown {
  if (typeof value === 'string') return '';
  return typeof value === 'number' ? 0 : null;
}

/** Names that each class can be given, worked out once. */
const settable = new Map<object, Map<string, boolean>>();

function isSettable(node: Node, key: string): boolean {
  const type = Object.getPrototypeOf(node) as object;
  const keys = settable.get(type) ?? new Map<string, boolean>();
  settable.set(type, keys);
  let known = keys.get(key);
  if (known === undefined) {
    known = false;
    for (let level: object | null = type; level && !known; level = Object.getPrototypeOf(level)) {
      known = Object.getOwnPropertyDescriptor(level, key)?.set !== undefined;
    }
    keys.set(key, known);
  }
  return known;
}
