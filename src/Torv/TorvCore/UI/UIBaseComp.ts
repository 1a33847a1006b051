import type { Node } from '#engine';

/** Root of all view classes. */
export class UIBaseComp<L extends Node = Node> {
  /** The root node. Absent until the view has built it. */
  ui!: L;
  /** True from the first initialisation on. */
  isLoaded = false;

  onShow(): void {}

  onHide(): void {}
}
