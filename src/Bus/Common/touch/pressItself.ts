import type { Button } from '#engine';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { countOn } from './countOn';
import { tapBeside } from './tapBeside';

/** Presses a button after some seconds, which stand on it, unless a finger comes down elsewhere. Returns what ends this. */
export function pressItself(button: Button, seconds: number, press: () => void): () => void {
  const { label } = button;
  const timer = {};
  const stop = (): void => {
    DateUtil.countdownClearAll(timer);
    stopWatching();
    button.label = label;
  };
  const stopWatching = tapBeside(button, stop);
  countOn(timer, button, label, seconds, () => {
    stop();
    press();
  });
  return stop;
}
