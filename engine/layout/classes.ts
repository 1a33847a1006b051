import type { Node } from '../nodes/Node';
import type { Script } from '../scripts/Script';
import type { ControlKind } from './LayoutFile';

type NodeClass = new (path?: string) => Node;
type ScriptClass = new () => Script;

const kinds = new Map<ControlKind, NodeClass>();
const registered = new Map<string, NodeClass | ScriptClass>();

/** Gives a class the path under which layouts name it: "Bus/Common/BBCodeComp". */
export function registerClass(path: string, type: ScriptClass | NodeClass): void {
  registered.set(withoutSource(path), type);
}

/** The class behind a path as layouts write it, or null with a warning. */
export function findClass<T extends NodeClass | ScriptClass>(path: string): T | null {
  const type = registered.get(withoutSource(path));
  if (!type) console.warn(`No class is registered for "${path}".`);
  return (type as T | undefined) ?? null;
}

/** Says which class stands for a plain kind. */
export function setKind(kind: ControlKind, type: NodeClass): void {
  kinds.set(kind, type);
}

export function classOfKind(kind: string): NodeClass | null {
  return kinds.get(kind as ControlKind) ?? null;
}

const withoutSource = (path: string): string => path.replace(/\.(ts|js)$/, '');
