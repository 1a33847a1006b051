/*
 * Plays a table of swings on one node as a chain of tweens, each delayed by the sum of those
 * before it.
 */
import { type Node, realClock, tween } from '#engine';

type Swing = readonly [angle: number, ms: number];

const short: readonly Swing[] = [
  [5, 100],
  [-5, 200],
  [10, 200],
  [-10, 200],
  [10, 200],
  [0, 100],
];

const long: readonly Swing[] = [
  [5, 50],
  ...[-5, 10, -10, 10, -10, 10, -10, 10].map((angle): Swing => [angle, 100]),
  [0, 50],
];

/** Shakes a chest by its handle; `onEnd` runs when it hangs still. */
export function shake(chest: Node, isLong: boolean, onEnd: () => void): void {
  const swings = isLong ? long : short;
  let delay = 0;
  for (const [i, [rotation, ms]] of swings.entries()) {
    const isLast = i === swings.length - 1;
    // For `short` the delays are 0, 100, 300, 500, 700 and 900; only the last swing, back to 0,
    // carries `onEnd`.
    tween.to(chest, { rotation }, ms, { clock: realClock, delay, ...(isLast && { onEnd }) });
    delay += ms;
  }
}
