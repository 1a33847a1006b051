import { type Node, realClock } from '#engine';
import { doubleTap, inRow } from './busy';

/** When each button was tapped last, by the real clock, and how many taps in a row that makes. */
const rows = new WeakMap<Node, { readonly time: number; readonly taps: number }>();

/** Whether the tap that has just come is the second half of a double tap. Whoever goes on after it means each tap. */
export function isSecondHalf(button: Node): boolean {
  const time = realClock.instant();
  const last = rows.get(button);
  const wait = time - (last?.time ?? Number.NEGATIVE_INFINITY);
  const taps = last && wait <= inRow ? last.taps + 1 : 1;
  rows.set(button, { time, taps });
  return taps === 2 && wait <= doubleTap;
}
