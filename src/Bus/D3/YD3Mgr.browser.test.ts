import { beforeEach, expect, test, vi } from 'vitest';
import { resources3D, type Sprite3D, Vector3 } from '#d3';
import { loader } from '#engine';
import { emptyScene, figure, load3D, writePicture } from '../../../test/files3D';
import { open3D } from '../../../test/open3D';
import { Base3DSprite } from './Base3DSprite';
import { BaseD3Scene } from './D3Scenes/BaseD3Scene';

class Field extends BaseD3Scene {
  static readonly sceneType = 'Field';
}

const town = 'd3Res/d3Scenes/town.ls';
const cave = 'd3Res/d3Scenes/cave.ls';

beforeEach(async () => {
  await open3D();
  vi.spyOn(ELog, 'i').mockImplementation(() => {});
  for (const url of [town, cave]) {
    await load3D(url, emptyScene);
    loader.drop(url);
  }
});

/** Shows a scene and answers its name. */
async function go(url: string, destroyLast = false): Promise<string | undefined> {
  await m.yd3Mgr.loadScene(Field, url, [], undefined, destroyLast);
  return m.yd3Mgr.getCurShowScene()?.getSceneName();
}

test('a scene that stays loaded shows again without a load, a destroyed one is read anew', async () => {
  expect(await go(town)).toBe(`Field_${town}`);
  const home = m.yd3Mgr.getCurShowScene();
  if (home) home.lock = true;
  await go(cave, true);
  expect([home?.node.visible, loader.get(town)]).toEqual([false, home?.d3Scene]);
  const load = vi.spyOn(loader, 'load');
  await go(town, true);
  expect([m.yd3Mgr.getCurShowScene(), load.mock.calls, loader.get(cave)]).toEqual([home, [], null]);
  m.yd3Mgr.destroyScene(`Field_${town}`);
  expect([home?.isDestroyed(), await go(town), m.yd3Mgr.getCurShowScene() === home]).toEqual([
    true,
    `Field_${town}`,
    false,
  ]);
});

test('changes wait for each other, and a missing file holds none of them up', async () => {
  const errors = vi.spyOn(ELog, 'e').mockImplementation(() => {});
  vi.spyOn(ELog, 'w').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const shown = await Promise.all([go(town), go('d3Res/d3Scenes/none.ls'), go(cave)]);
  expect(shown).toEqual([`Field_${town}`, 'Field_d3Res/d3Scenes/none.ls', `Field_${cave}`]);
  expect(errors).toHaveBeenCalledWith('[场景初始化]场景资源不存在:d3Res/d3Scenes/none.ls');
});

test('pooled models outlive the scene and the camera on which they hang', async () => {
  const url = 'd3Res/d3Models/guard.lh';
  await load3D(url, figure('guard'));
  m.yd3Mgr.preCreateD3Sprite([url], 1, Base3DSprite);
  await go('');
  const scene = m.yd3Mgr.getCurShowScene();
  expect(scene?.getCamera()?.position).toEqual(new Vector3(0, 0, 5));
  const [inScene, onCamera] = [0, 1].map(() => m.gPoolMgr.get<Base3DSprite>(url));
  scene?.addToScene(inScene?.sp);
  if (onCamera) scene?.getCamera()?.addChild(onCamera.sp);
  await go(town, true);
  expect([inScene?.sp, onCamera?.sp].map((sprite) => [sprite?.destroyed, sprite?.parent])).toEqual([
    [false, null],
    [false, null],
  ]);
});

test('a sweep frees what no file needs any more', async () => {
  const picture = 'd3Res/tex/skin.png';
  await writePicture(picture, 'red');
  const url = 'd3Res/d3Models/rat.lh';
  const material = { type: 'd3.Unlit', values: { _MainTex: picture } };
  const rat = await load3D<Sprite3D>(url, { ...figure('rat'), material });
  const kept = (): boolean => [...resources3D].some((one) => one.url.endsWith(picture));
  m.yd3Mgr.destroyUnUseD3Res();
  expect(kept()).toBe(true);
  rat.destroy();
  m.yd3Mgr.destroyUnUseD3Res();
  expect([kept(), loader.get(url)]).toEqual([false, null]);
});

test.each([
  ['whole', 'd3Res/d3Models/whole.lh', 'whole'],
  ['wrapped', 'd3Res/d3Models/other.lh', 'd3Model'],
])('a model named %s in %s: the sprite is %s', async (name, url, sprite) => {
  await load3D(url, figure(name));
  expect(m.yd3Mgr.inst3DSprite(url, Base3DSprite)?.sp.name).toBe(sprite);
});
