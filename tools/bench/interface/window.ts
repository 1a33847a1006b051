import { loader, stage } from '#engine';
import { openWindow } from '../../controls/window/openWindow';

const steps = 30;
const frame = (): void => stage.runFrame(16);

loader.basePath = '/';
await Promise.all([
  stage.start(),
  loader.load(['fileconfig.json', 'fonts/vorlane-regular.woff2', 'fonts/vorlane-bold.woff2']),
]);
loader.atlasMap = loader.get('fileconfig.json') ?? {};
stage.loop.stop();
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
