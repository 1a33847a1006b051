import { type Node, realClock } from '#engine';
import { pause } from '#src/Torv/TorvCore/utils/pause';

/** Time in ms after which the player should see that the button still works on his last tap. */
const patience = 300;

const running = new WeakSet<Node>();

/** Time in ms within which a second tap belongs to the first. */
export const doubleTap = 300;

/** The same where the first has paid, and the next one costs something else. */
export const paidTap = 600;

/** The same after many taps in a row: it takes longer to notice that something else has come. */
export const manyTaps = 1000;

/** Time in ms within which taps follow one another in a row. */
export const inRow = 400;

/** Time in ms in which nobody answers what he sees: a tap was meant for what stood there before. */
export const reaction = 250;

/**
 * Runs what a button starts, once at a time: taps meanwhile, and for `rest` ms more, do nothing, and complete with
 * nothing.
 */
export async function busy<T>(button: Node, task: () => Promise<T>, rest = 0): Promise<T | undefined> {
  if (running.has(button)) return undefined;
  running.add(button);
  try {
    const result = await dimmed(button, task);
    if (rest > 0) await pause(rest, realClock);
    return result;
  } finally {
    running.delete(button);
  }
}

/** Dims the button as long as the task lasts, unless that is short. */
async function dimmed<T>(button: Node, task: () => Promise<T>): Promise<T> {
  const { alpha } = button;
  const dim = (): void => {
    button.alpha = alpha / 2;
  };
  realClock.once(patience, button, dim);
  try {
    return await task();
  } finally {
    realClock.clear(button, dim);
    button.alpha = alpha;
  }
}
