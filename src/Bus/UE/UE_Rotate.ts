import { Image, type Node, type Point } from '#engine';
import { effectRow, UIEffect } from '#src/Torv/TorvEngine/EngineUI/UIEffect';

/** Degrees in a millisecond. */
const speed = 0.5;

class TurningImage extends Image {
  interval = 0;
}

/** A picture that turns around its middle until it is hidden. */
export class UE_Rotate extends UIEffect<TurningImage> {
  readonly ueName = 'ue_rotate';

  create(id: number, parent: Node, offset?: Point | null): TurningImage | undefined {
    const row = effectRow(id);
    const node = row && this.addNode(id, parent, row);
    if (!node) return undefined;
    node.x = Math.trunc(parent.width / 2) + (offset?.x ?? 0);
    node.y = Math.trunc(parent.height / 2) + (offset?.y ?? 0);
    node.skin = `uiRes/${row.ue_path}/${row.src}.png`;
    return node;
  }

  protected makeNode(): TurningImage {
    const node = new TurningImage();
    node.anchorX = node.anchorY = 0.5;
    return node;
  }

  protected override execute(node: TurningImage, ms: number): void {
    node.rotation += ms * speed;
  }

  /** An empty picture doesn't count when the next parent is measured. */
  protected override reset(node: TurningImage): void {
    node.skin = '';
    node.scaleX = node.scaleY = 1;
  }
}
