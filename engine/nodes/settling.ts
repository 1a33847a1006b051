/** What the settling needs of a node. */
export interface Unsettled {
  /** Brings size, place and order up to date. */
  settleSelf(): void;
}

/** Nodes whose size, place or order is out of date. */
const waiting: Unsettled[] = [];
let running = false;
/** Sizes that depend on each other in a ring end here. */
const maxSteps = 100_000;

export function unsettle(node: Unsettled): void {
  waiting.push(node);
}

/** Brings every size and position up to date. Called before each read of one; costs nothing when all is settled. */
export function settle(): void {
  if (running || waiting.length === 0) return;
  running = true;
  try {
    for (let i = 0; i < waiting.length; i++) {
      if (i > maxSteps) {
        console.warn('Sizes that depend on each other do not settle.');
        break;
      }
      waiting[i]?.settleSelf();
    }
  } finally {
    waiting.length = 0;
    running = false;
  }
  runResizeEvents();
}

const resized = new Set<{ emitResize(): void }>();

/** The node's listeners hear of its new size once everything is settled. */
export function noteResize(node: { emitResize(): void }): void {
  resized.add(node);
}

function runResizeEvents(): void {
  if (resized.size === 0) return;
  const nodes = [...resized];
  resized.clear();
  for (const node of nodes) node.emitResize();
}
