import { loader } from '../assets/Loader';
import { nameOf } from '../events/call';
import { Box } from '../nodes/Box';
import type { Node } from '../nodes/Node';
import type { Script } from '../scripts/Script';
import { classOfKind, findClass } from './classes';
import type { LayoutNode } from './LayoutFile';
import { LayoutRoot } from './LayoutRoot';
import { type Link, writeProps } from './writers';

/** The content of a loaded layout file; the extension may be left out. */
export function layoutFile(path: string): LayoutNode | null {
  return loader.get<LayoutNode>(path) ?? loader.get<LayoutNode>(`${path}.prefab`);
}

/** A fresh, independent tree from a loaded ".scene" or ".prefab" file; null and an error line without one. */
export function buildLayout(path: string): LayoutRoot | null {
  const file = layoutFile(path);
  if (!file) {
    console.error(`The layout "${path}" is not loaded.`);
    return null;
  }
  const type = (file.class && findClass<new (path?: string) => LayoutRoot>(file.class)) || LayoutRoot;
  return new type(path);
}

/** Builds a file's content into its root; gives the nodes by reference. */
export function buildInto(root: Node, path: string): ReadonlyMap<string, Node> {
  const file = layoutFile(path);
  if (!file) {
    console.error(`${nameOf(root)}: the layout "${path}" is not loaded.`);
    return new Map();
  }
  const tree = new Tree();
  tree.fill(root, file);
  return tree.finish();
}

/** A tree of its own from a part of a layout: the cells of a list. */
export function buildPart(part: LayoutNode): Node {
  const tree = new Tree();
  const node = tree.make(part);
  tree.finish();
  return node;
}

/** One layout while it is built. */
class Tree {
  private readonly refs = new Map<string, Node>();
  private readonly links: Link[] = [];

  make(part: LayoutNode): Node {
    const node = create(part);
    this.fill(node, part);
    if (part.ref) this.refs.set(part.ref, node);
    return node;
  }

  /** Gives a node what the layout says of it, and its children. */
  fill(node: Node, part: LayoutNode): void {
    node.layout = part;
    if (part.name !== undefined) node.name = part.name;
    if (part.cell) Object.assign(node, { cellTemplate: part.cell });
    if (part.props) writeProps(node, part.props, this.links);
    if (part.children) for (const child of part.children) node.addChild(this.make(child));
    if (part.scripts) {
      for (const { path, props } of part.scripts) {
        const type = findClass<new () => Script>(path);
        if (!type) continue;
        const script = node.addScript(type);
        if (props) writeProps(script, props, this.links);
      }
    }
  }

  /** Connects the references. */
  finish(): ReadonlyMap<string, Node> {
    for (const { target, key, ref } of this.links)
      Object.assign(target, { [key]: this.refs.get(ref) ?? null });
    return this.refs;
  }
}

/** The bare node of a part: a placed layout, a registered class, or a plain kind. */
function create({ kind, class: path }: LayoutNode): Node {
  if (kind.includes('.')) return buildLayout(kind) ?? new Box();
  const type = (path && findClass<new () => Node>(path)) || classOfKind(kind);
  if (type) return new type();
  console.error(`A layout names the unknown kind "${kind}".`);
  return new Box();
}
