import type { Node } from '../../nodes/Node';

/** A node of a list that shows one record. */
export interface Cell<T = unknown> extends Node {
  readonly data: T | null;
  index: number;
}

/** Nodes that code has put into a cell leave it before the cell is destroyed: they belong to somebody else. */
export function freeForeignNodes(node: Node): void {
  if (!node.layout) return;
  for (const child of [...node.children]) {
    if (child.layout) freeForeignNodes(child);
    else child.remove();
  }
}
