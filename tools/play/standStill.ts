import { stage } from '#engine';
import { runFrame } from '../../engine/stage/frame';

const step = 33;

/** Lets time pass at once, in ms, without drawing it; afterwards it stands still. */
export function letPass(ms: number): void {
  stage.loop.stop();
  for (let passed = 0; passed < ms; passed += step) runFrame(step, null);
}

/** Draws one picture, as if it were the next of sixty a second. */
export const drawFrame = (): void => stage.runFrame(16);

/** The stage as it is now, as the address of a PNG. */
export function photograph(): string {
  // the drawing is there only until the browser has shown it
  stage.runFrame(1);
  return stage.host.querySelector('canvas')?.toDataURL() ?? '';
}

/** Lets time go on. */
export const goOn = (): void => stage.loop.start();
