/*
 * Tests the shared model stage through its lists and through pixels of an image that shows its
 * picture. One instance serves all tests, so its scene loads only once, and hiding it after each
 * test takes away what the test had shown.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Image, loader, stage } from '#engine';
import { emptyScene, figure, load3D } from '../../../test/files3D';
import { open3D } from '../../../test/open3D';
import { drag, frames, pixelAt } from '../../../test/stage';
import { UIModelShowScene } from './UIModelShowScene';

const preview = UIModelShowScene.ins;
const url = (name: string): string => m.yd3Mgr.getModelUrl(name);
const shown = (): (string | undefined)[] => preview.modelList.map(({ sp }) => sp.name);
let image: Image;

beforeEach(async () => {
  await open3D();
  vi.spyOn(ELog, 'i').mockImplementation(() => {});
  await load3D('d3Res/d3Scenes/character_gene.ls', emptyScene);
  image = stage.addChild(new Image());
  image.width = image.height = 750;
  // On the first run neither picture nor camera exists yet, so this image and the field of view
  // wait until `init` applies them.
  preview.setTexture(image);
  preview.cameraField(45);
  await preview.init();
  preview.show();
});

afterEach(() => preview.hide());

/** Files that were not loaded before. */
async function write(...names: string[]): Promise<void> {
  for (const name of names) {
    await load3D(url(name), figure(name));
    // Without this the file would still be loaded, and `showModels` would have nothing to wait
    // for.
    loader.drop(url(name));
  }
}

test('an image shows the models, and a finger turns them', async () => {
  await write('tank');
  await preview.showModels([url('tank'), url('tank')]);
  expect([shown(), pixelAt(375, 300), pixelAt(20, 20)]).toEqual([['tank'], '255,255,255', '0,0,0']);
  preview.initTouchRotate(image);
  // This sets the frame time for the drag: 20 units × 20 ms × 0.025 give 10 degrees.
  frames(1, 20);
  await drag([300, 300], [310, 300], [320, 300]);
  expect(preview.curModel?.RotationEuler.y).toBeCloseTo(10);
  preview.hide();
  // The hidden stage is drawn no more, so the image keeps its last picture.
  expect([preview.curModel, pixelAt(375, 300)]).toEqual([undefined, '255,255,255']);
});

test('of many requests in a row the last one shows, once', async () => {
  const names = ['a', 'b', 'c', 'd', 'a', 'b'];
  await write(...new Set(names));
  const loaded = vi.fn();
  await Promise.all(
    names.map((name) => {
      // Each clearing raises the count that earlier calls remembered; after loading they see the
      // difference and return before `loaded`.
      preview.clear();
      return preview.showModels([url(name)], ['attack'], loaded);
    }),
  );
  expect([shown(), loaded.mock.calls.length]).toEqual([['b'], 1]);
});

test('an effect that comes after the stage was cleared stays away; the others end with it', async () => {
  const glow = m.yd3Mgr.getEffectUrl('glow');
  await load3D(glow, { nodes: [{ name: 'glow', cube: 2 }] });
  await preview.addEffect(glow);
  expect(pixelAt(375, 375)).toBe('255,255,255');
  const late = vi.fn();
  const adding = preview.addEffect(glow, late);
  // Clearing destroys the first effect at once, while the second finds the count changed after its
  // load and is never created.
  preview.clear();
  await adding;
  expect([late.mock.calls.length, pixelAt(375, 375)]).toEqual([0, '0,0,0']);
});

test('a missing model leaves the others', async () => {
  vi.spyOn(ELog, 'w').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await write('e');
  // A failed load still lets the loop go on; it merely yields no model to list.
  await preview.showModels([url('nobody'), url('e')]);
  expect(shown()).toEqual(['e']);
});
