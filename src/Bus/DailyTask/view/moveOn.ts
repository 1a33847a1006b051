import { type Node, quadraticIn, quadraticOut, realClock, tween } from '#engine';

/** Time in ms for the way out, and the same for the way in. */
const time = 100;

/** Lets a line of a list leave to the side; `change` brings what comes into its place from the other one. */
export async function moveOn(line: Node, change: () => void): Promise<void> {
  const { x, width } = line;
  line.touchable = false;
  await tween.to(line, { x: x + width, alpha: 0 }, time, { ease: quadraticIn, clock: realClock }).ended;
  change();
  line.x = x - width;
  await tween.to(line, { x, alpha: 1 }, time, { ease: quadraticOut, clock: realClock }).ended;
  line.touchable = true;
}
