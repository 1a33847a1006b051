import { type Node, realClock } from '#engine';

/** Time in ms after which the player should see that the button still works on his last tap. */
const patience = 300;

const running = new WeakSet<Node>();

/** Runs what a button starts, once at a time: taps meanwhile do nothing, and complete with nothing. */
export async function busy<T>(button: Node, task: () => Promise<T>): Promise<T | undefined> {
  if (running.has(button)) return undefined;
  running.add(button);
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
    running.delete(button);
  }
}
