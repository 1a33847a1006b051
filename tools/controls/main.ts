import { buildLayout, loader, stage } from '#engine';
import { ControlsPage } from './ControlsPage';
import { loadLayout } from './loadLayout';

const pages = ['Controls', 'Buttons', 'Bag', 'ItemWindow', 'Texts', 'Motion', 'Battle'];

loader.basePath = '/';
const files = ['fileconfig.json', 'fonts/vorlane-regular.woff2', 'fonts/vorlane-bold.woff2'];
await Promise.all([stage.start(), loader.load(files)]);
loader.atlasMap = loader.get('fileconfig.json') ?? {};

/** "?layout=Scenes/login/Notice.scene" shows that layout alone, as it is built. */
const single = new URLSearchParams(location.search).get('layout');
if (single) {
  await loadLayout(single);
  const layout = buildLayout(single);
  if (layout) stage.addChild(layout);
} else {
  const atlases = ['samples', 'headicon'].map((name) => `res/atlas/uiRes/${name}.atlas`);
  await Promise.all([loader.load(atlases), ...pages.map((name) => loadLayout(`Dev/${name}.scene`))]);
  stage.frameRate = 'fast';
  stage.addChild(new ControlsPage());
}
document.body.dataset.ready = 'true';
