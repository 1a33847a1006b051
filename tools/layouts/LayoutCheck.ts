/*
 * Checks one layout against the known classes, layouts and files, and hands each fault to the
 * report instead of throwing, so one run can find several. Files named in the layout are looked up
 * first; then each scope is checked, which is the layout itself or the template of a list's cells.
 * Within a scope references are gathered before any property is checked. The path of the node at
 * hand is kept in a field for the messages.
 */
import type { LayoutNode } from '../../engine/layout/LayoutFile';
import type { Report } from '../build/Step';
import type { ClassTypes } from './ClassTypes';
import { sourceOf } from './loadLayouts';
import { isPlaced, namedFiles } from './namedFiles';

/** What layouts may name. */
export interface Known {
  readonly types: ClassTypes;
  isLayout(path: string): boolean;
  isFile(path: string): boolean;
  /** Name of the class that is registered under a path. */
  classOf(path: string): string | undefined;
}

/** Finds the faults of one layout: double references, names of things that don't exist, wrong values. */
export class LayoutCheck {
  /**
   * Has to be set before a node is checked, since fault() reads it.
   */
  private place = '';

  constructor(
    private readonly known: Known,
    private readonly report: Report,
    private readonly name: string,
  ) {}

  check(root: LayoutNode): void {
    for (const { kind, path } of namedFiles(root)) {
      const exists = kind === 'layout' ? this.known.isLayout(path) : this.known.isFile(path);
      if (!exists) this.missing(kind, path);
    }
    this.checkScope(root);
  }

  /** A layout or the template of a list's cells: references hold within it. */
  private checkScope(root: LayoutNode): void {
    // A property may refer to a node that comes later in the tree, so all references are gathered
    // in a round of their own.
    const refs = new Set<string>();
    const nodes = [...nodesOf(root)];
    for (const { node, path } of nodes) {
      this.place = path;
      if (node.ref && refs.has(node.ref)) this.fault(`the reference "${node.ref}" is taken`);
      if (node.ref) refs.add(node.ref);
    }
    for (const { node, path } of nodes) {
      this.place = path;
      this.checkNode(node, refs);
    }
    // Cells start with an empty set: "ok" may stand both in the layout and in a cell, but neither
    // can refer to the other's.
    for (const { node } of nodes) if (node.cell) this.checkScope(node.cell);
  }

  private checkNode(node: LayoutNode, refs: ReadonlySet<string>): void {
    const type = isPlaced(node) ? 'LayoutRoot' : node.kind;
    // A class given to the node goes before the type that its kind implies.
    this.checkProps(node.class ? this.classOf(node.class) : type, node.props, refs);
    for (const script of node.scripts ?? []) this.checkProps(this.classOf(script.path), script.props, refs);
  }

  private classOf(path: string): string {
    const name = this.known.classOf(path);
    if (!name) this.missing('class', path);
    // With the empty name ClassTypes finds no shape and accepts any property, so an unknown class
    // is reported once and not again for each property.
    return name ?? '';
  }

  private checkProps(type: string, props: LayoutNode['props'] = {}, refs: ReadonlySet<string>): void {
    for (const [key, value] of Object.entries(props)) {
      const member = this.known.types.member(type, key);
      if (!member?.writable) this.fault(`a ${type} has no property "${key}"`);
      else if (!this.known.types.accepts(member.type, value)) {
        this.fault(`"${key}" can't be ${JSON.stringify(value)}`);
      }
      if (typeof value !== 'object' || value === null || !('ref' in value)) continue;
      // Types accept any {ref} where a class is wanted; whether such a node exists is found out
      // only here.
      if (typeof value.ref === 'string' && !refs.has(value.ref)) {
        this.fault(`nothing has the reference "${value.ref}"`);
      }
    }
  }

  private missing(kind: string, name: string): void {
    this.report.missing(kind, name, sourceOf(this.name));
  }

  private fault(what: string): void {
    this.report.error(`${sourceOf(this.name)} at ${this.place}`, what);
  }
}

/** A node and all below it, without the insides of cells; `path` tells an author which one it is. */
export function* nodesOf(node: LayoutNode, above = ''): Generator<{ node: LayoutNode; path: string }> {
  // The reference comes before the name and the kind: a Label with the reference "a" in a Box is
  // "Box/a".
  const own = node.ref ?? node.name ?? node.kind;
  const path = above ? `${above}/${own}` : own;
  yield { node, path };
  for (const child of node.children ?? []) yield* nodesOf(child, path);
}
