import { type Node, type PointerInfo, stage } from '#engine';

/** Runs `close` when a finger comes down anywhere but on a node. Returns what ends this. */
export function tapBeside(node: Node, close: () => void): () => void {
  const check = ({ target }: PointerInfo): void => {
    if (!node.contains(target)) close();
  };
  stage.on('down', check, node);
  return () => stage.off('down', check, node);
}
