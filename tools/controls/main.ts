import { buildLayout, loader, stage } from '#engine';
import { ControlsPage } from './ControlsPage';
import { loadLayout } from './loadLayout';

loader.basePath = '/';
const files = ['fileconfig.json', 'fonts/vorlane-regular.woff2', 'fonts/vorlane-bold.woff2'];
await Promise.all([stage.start(), loader.load(files)]);
loader.atlasMap = loader.get('fileconfig.json') ?? {};
stage.frameRate = 'fast';
window.addEventListener('hashchange', show);
await show();

/** The controls, or for "#Scenes/login/Notice.scene" that layout alone, as it is built. */
async function show(): Promise<void> {
  const path = decodeURIComponent(location.hash.slice(1));
  stage.removeChildren();
  if (path) await loadLayout(path);
  const page = path ? buildLayout(path) : await ControlsPage.open();
  if (page) stage.addChild(page);
  stage.once('afterDraw', () => document.body.setAttribute('data-shown', path), document);
}
