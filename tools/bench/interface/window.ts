import { openWindow } from '../../controls/window/openWindow';
import { frame, openStage } from '../openStage';

const steps = 30;

await openStage();
// builds frame and page
await openWindow();
frame();

window.measurements = {
  /** From the game to a page in its frame, and back. */
  visit: async () => {
    for (let i = 0; i < steps; i++) {
      m.common_tab.hideETabView();
      await openWindow();
      frame();
    }
    return steps;
  },
};
