import { call } from '../events/call';

/** What the settling needs of a node. */
export interface Unsettled {
  /** Brings size, place and order up to date. */
  settleSelf(): void;
  /** Everything has its size again: the moment for listeners and scroll ranges. */
  settled(): void;
}

/** Nodes whose size, place or order is out of date. */
const waiting: Unsettled[] = [];
let toTell = new Set<Unsettled>();
let running = false;
/** Sizes that depend on each other in a ring end here. */
const maxSteps = 100_000;

export function unsettle(node: Unsettled): void {
  waiting.push(node);
}

/** Has the node's `settled` called when all sizes are right. */
export function tellWhenSettled(node: Unsettled): void {
  toTell.add(node);
}

/** Brings every size and position up to date. Called before each read of one; costs nothing when all is settled. */
export function settle(): void {
  if (running) return;
  for (let round = 0; waiting.length > 0 || toTell.size > 0; round++) {
    if (round > maxSteps) return;
    settleWaiting();
    if (toTell.size === 0) continue;
    const told = toTell;
    toTell = new Set();
    for (const node of told) call(node, node.settled, []);
  }
}

function settleWaiting(): void {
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
}
