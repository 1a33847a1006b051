import { buildLayout, loader, type Node, stage } from '#engine';
import { ControlsPage } from './ControlsPage';
import { loadLayout } from './loadLayout';

/** Layouts as players see them, filled and with what stands around them. */
const samples = import.meta.glob<{ default: () => Promise<Node> }>('../samples/Scenes/**/*.ts');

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
  // fights among the samples stop the time
  stage.loop.start();
  const page = path ? await openLayout(path) : await ControlsPage.open();
  if (page) stage.addChild(page);
  stage.once('afterDraw', () => document.body.setAttribute('data-shown', path), document);
}

async function openLayout(path: string): Promise<Node | null> {
  const sample = samples[`../samples/${path.replace(/\.\w+$/, '')}.ts`];
  if (sample) return (await sample()).default();
  await loadLayout(path);
  return buildLayout(path);
}
