import { beforeAll, expect, test, vi } from 'vitest';
import { Image, loader, stage } from '#engine';
import { surround } from '../../../test/fights';
import { emptyScene, figure, load3D } from '../../../test/files3D';
import { open3D } from '../../../test/open3D';
import { smallStore } from '../../../test/smallStore';
import { UIModelShowScene } from '../D3/UIModelShowScene';
import { UID3ModelShowComp } from './UID3ModelShowComp';

const model = (hid: number): string => m.yd3Mgr.getModelUrl(`hero${hid}`);

function preview(): UID3ModelShowComp {
  const image = new Image();
  const added = image.addScript(UID3ModelShowComp);
  added.renderTarget = image;
  stage.addChild(image);
  return added;
}

/** Who stands on the stage, with what is bound to him. */
function standing(): unknown[] {
  const { curModel } = UIModelShowScene.ins;
  const worn = [...(curModel?.extD3CacheMap.values() ?? [])];
  return [curModel?.sp.name, ...worn.map(({ poolSign }) => poolSign)];
}

beforeAll(async () => {
  await open3D();
  vi.spyOn(ELog, 'i').mockImplementation(() => {});
  await load3D('d3Res/d3Scenes/character_gene.ls', emptyScene);
  const st = smallStore({
    cfg_geneinjection: {
      1: { special_ef: [['0', 'mid', 'glow1']] },
      2: { special_ef: [['0', 'mid', 'glow2']] },
    },
  });
  surround({ st });
  Object.assign(m, { st, gene_m: { getRoleGeneUnlockID: String } });
  for (const hid of [1, 2]) {
    const glow = m.yd3Mgr.getEffectUrl(`glow${hid}`);
    await load3D(model(hid), figure(`hero${hid}`));
    await load3D(glow, { nodes: [{ name: 'light', cube: 1 }] });
    for (const path of [model(hid), glow]) loader.drop(path);
  }
});

test('whoever is chosen last of ten stands there with his own glow, and nobody else has one', async () => {
  const page = preview();
  page.show();
  for (let i = 0; i < 10; i++) {
    const hid = 1 + (i % 2);
    page.showModel(model(hid), [], () => page.showGeneEffect(hid));
    await new Promise((settle) => setTimeout(settle, i % 3));
  }
  await vi.waitFor(() => expect(standing()).toEqual(['hero2', expect.stringContaining('glow2')]));
  page.showModel(model(1));
  await vi.waitFor(() => expect(standing()).toEqual(['hero1']));
  page.owner.remove();
});

test('the page that has shown last has the stage, and the one below gets it back; hidden ones ask in vain', async () => {
  const [page, popup] = [preview(), preview()];
  page.show();
  page.showModel(model(1));
  popup.show();
  popup.showModel(model(2));
  await vi.waitFor(() => expect(standing()).toEqual(['hero2']));
  page.showModel(model(1));
  page.hide();
  expect(standing()).toEqual(['hero2']);
  page.show();
  page.showModel(model(1));
  popup.show();
  popup.owner.remove();
  popup.show();
  popup.showModel(model(2));
  popup.hide();
  await vi.waitFor(() => expect(standing()).toEqual(['hero1']));
  expect(page.renderTarget?.texture).toBe(UIModelShowScene.ins.uiTexture);
  expect(popup.renderTarget?.texture).toBeNull();
});
