import { nextFrame } from '#engine';
import type { Signal } from '#src/Torv/TorvCore/utils/Signal';

/** Buttons of the main screen whose dots may have changed since the last frame. */
const changed = new Set<number>();

/** Has the dots of a main-screen button and of the open tabs asked again when a signal tells of a change. */
export function watchDot(button: number, ...signals: readonly Signal<unknown>[]): void {
  const ask = (): void => {
    changed.add(button);
    nextFrame(changed, askAgain);
  };
  for (const signal of signals) signal.add(ask);
}

function askAgain(): void {
  m.main_m.updateBtns(changed);
  changed.clear();
  m.common_tab.refreshETabViewBtns();
}
