import { Box, type Node, Shape, set, stage } from '#engine';

let mask: Box | null = null;

/** Darkens the stage and keeps touches off it, but for the rectangle of a node. */
export function addMask(sp: Node): void {
  removeMask();
  mask = stage.addChild(new Box(), 0);
  mask.name = 'guideContainer';
  const { x, y } = sp.toStage(0, 0);
  const [right, bottom] = [x + sp.width, y + sp.height];
  for (const place of [
    { x: 0, y: 0, width: stage.width, height: y },
    { x: 0, y: bottom, width: stage.width, height: stage.height - bottom },
    { x: 0, y, width: x, height: sp.height },
    { x: right, y, width: stage.width - right, height: sp.height },
  ]) {
    set(mask.addChild(new Shape()), { ...place, alpha: 0.4, hit: 'area' });
  }
}

export function removeMask(): void {
  mask?.destroy();
  mask = null;
}
