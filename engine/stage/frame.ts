import { drawWaiting } from '../nodes/drawing';
import { settle } from '../nodes/settling';
import { gameClock, realClock } from '../time/clocks';
import { runNextFrameCalls, runSettlingStep } from '../time/later';

/** What is run at the end of each frame that is drawn. */
type Draw = () => void;

const settleAll = (): boolean => {
  settle();
  return drawWaiting();
};

/** ms by which a frame moves the game at most: a phone that was locked gives its whole absence as one frame. */
export const longestStep = 250;

/**
 * One frame: real clock, game clock, settling, drawing. Without `draw` nothing is drawn, as on a hidden page. `gameMs`
 * is how far the game goes on.
 */
export function runFrame(ms: number, draw: Draw | null, gameMs = ms): void {
  realClock.advance(ms);
  runNextFrameCalls();
  gameClock.advance(gameMs);
  runSettlingStep(settleAll);
  settle();
  draw?.();
}
