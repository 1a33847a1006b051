import { Box, type Node } from '#engine';
import type { ILayer } from '#src/Torv/TorvCore/LayerMgr/LayerMgr';

/** One layer, always as large as its root; touches where it is empty reach the layers below. */
export class LLayer extends Box implements ILayer {
  private root: Node | null = null;

  constructor(
    name: string,
    readonly layerType: number,
  ) {
    super();
    this.name = name;
    this.left = this.right = this.top = this.bottom = 0;
    this.hit = 'through';
  }

  get layerName(): string {
    return this.name;
  }

  onAdd(root: Node): void {
    this.root = root;
    root.addChild(this);
  }

  onHide(): void {
    this.remove();
  }

  onShow(): void {
    this.root?.addChild(this);
  }

  onNodeAdd(node: Node): void {
    this.addChild(node);
  }
}
