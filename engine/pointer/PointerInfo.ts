import type { PointerKind } from '../events/Emitter';
import type { Node } from '../nodes/Node';

/** One pointer event as one listener sees it; handlers may keep it. */
export interface PointerInfo {
  readonly kind: PointerKind;
  /** The node that was hit. */
  readonly target: Node;
  /** The node whose listener runs. */
  readonly node: Node;
  readonly stageX: number;
  readonly stageY: number;
  readonly pointerId: number;
  /** Ancestors and the stage don't hear this event. */
  stop(): void;
}

/** Where a pointer is. */
export interface PointerPlace {
  readonly stageX: number;
  readonly stageY: number;
  readonly pointerId: number;
  /** When the browser noticed it (ms). */
  readonly time: number;
}

/** The node and all above it up to the stage. */
export function pathOf(node: Node): Node[] {
  const path: Node[] = [];
  for (let above: Node | null = node; above; above = above.parent) path.push(above);
  return path;
}

/** Sends an event up a path until a handler stops it. Destroyed nodes hear nothing. */
export function send(kind: PointerKind, path: readonly Node[], place: PointerPlace): void {
  const [target] = path;
  if (!target) return;
  let stopped = false;
  const stop = (): void => {
    stopped = true;
  };
  for (const node of path) {
    if (node.destroyed || !(node.reacts || node.has(kind))) continue;
    const { stageX, stageY, pointerId } = place;
    const info: PointerInfo = { kind, target, node, stageX, stageY, pointerId, stop };
    if (node.reacts) node.react(info);
    if (!node.silent) node.emit(kind, info);
    if (stopped) return;
    if (node.watcher?.watching) node.watcher.watch(info);
    if (stopped) return;
  }
}
