import { call } from '../events/call';

/** A node that draws its content in the settling step, once for all that was asked meanwhile. */
export interface Drawable {
  /** Off the stage nothing is drawn; the node asks again when it comes back. */
  readonly onStage: boolean;
  drawContent(): void;
}

let waiting = new Set<Drawable>();

export function askToDraw(node: Drawable): void {
  waiting.add(node);
}

/** For a node that has drawn by itself meanwhile, or is gone. */
export function forgetToDraw(node: Drawable): void {
  waiting.delete(node);
}

/** Draws those on the stage; true when there were any. */
export function drawWaiting(): boolean {
  if (waiting.size === 0) return false;
  const due = waiting;
  waiting = new Set();
  let drawn = false;
  for (const node of due) {
    if (node.onStage) {
      call(node, node.drawContent, []);
      drawn = true;
    }
  }
  return drawn;
}
