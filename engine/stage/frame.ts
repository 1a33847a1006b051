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

/** One frame: real clock, game clock, settling, drawing. Without `draw` nothing is drawn, as on a hidden page. */
export function runFrame(ms: number, draw: Draw | null): void {
  realClock.advance(ms);
  runNextFrameCalls();
  gameClock.advance(ms);
  runSettlingStep(settleAll);
  settle();
  draw?.();
}
