import { List, type Node } from '#engine';

/** Opens a box of a layout under a row of its list. */
export function openUnder(root: Node, list: string, box: string, after: number, space = 0): void {
  const rows = root.findDeep(list);
  const node = root.findDeep(box);
  if (!(rows instanceof List) || !node) return;
  node.remove();
  rows.inset = { node, after, space, before: false };
}
