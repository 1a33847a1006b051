/** Draws something that the stage shows in the same frame: a render texture. */
type DrawFirst = () => void;

const drawings = new Set<DrawFirst>();

/** Draws in each frame before the stage; gives the way to end it. */
export function drawBeforeStage(draw: DrawFirst): () => void {
  drawings.add(draw);
  return () => drawings.delete(draw);
}

export function runDrawingsBeforeStage(): void {
  if (drawings.size > 0) for (const draw of drawings) draw();
}
