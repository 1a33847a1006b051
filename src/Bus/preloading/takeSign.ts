import type { Node } from '#engine';

/**
 * One sign for one wait: the view that has come first shows its own and lies above the `other`, below questions all the
 * same. False for the view that came second.
 */
export function takeSign(ui: Node, other: string): boolean {
  const isFirst = ui.parent?.getChildByName(other)?.zOrder !== 0;
  ui.zOrder = isFirst ? 0 : -1;
  return isFirst;
}
