import { stage } from '#engine';
import { runFrame } from '../../engine/stage/frame';

/** Lets time pass at once, in ms, and draws only what it brought. */
export function letPass(ms: number): void {
  const step = 33;
  for (let passed = 0; passed < ms; passed += step) runFrame(step, null);
  stage.runFrame(step);
}
