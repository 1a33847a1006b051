import { Box, type Node, stage } from '#engine';
import type { ILayer } from '#src/Torv/TorvCore/LayerMgr/LayerMgr';

/** One layer; touches where it is empty reach the layers below. */
export class LLayer extends Box implements ILayer {
  private root: Node | null = null;

  constructor(
    name: string,
    readonly layerType: number,
  ) {
    super();
    this.name = name;
    this.width = stage.width;
    this.height = stage.height;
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
