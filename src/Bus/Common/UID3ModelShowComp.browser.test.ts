import { expect, test, vi } from 'vitest';
import { Image, loader, stage } from '#engine';
import { surround } from '../../../test/fights';
import { emptyScene, figure, load3D } from '../../../test/files3D';
import { open3D } from '../../../test/open3D';
import { smallStore } from '../../../test/smallStore';
import { UIModelShowScene } from '../D3/UIModelShowScene';
import { UID3ModelShowComp } from './UID3ModelShowComp';

test('whoever is chosen last of ten stands there with his own glow, and nobody else has one', async () => {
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
  const model = (hid: number): string => m.yd3Mgr.getModelUrl(`hero${hid}`);
  for (const hid of [1, 2]) {
    const glow = m.yd3Mgr.getEffectUrl(`glow${hid}`);
    await load3D(model(hid), figure(`hero${hid}`));
    await load3D(glow, { nodes: [{ name: 'light', cube: 1 }] });
    for (const path of [model(hid), glow]) loader.drop(path);
  }
  const image = new Image();
  const preview = image.addScript(UID3ModelShowComp);
  preview.renderTarget = image;
  stage.addChild(image);
  preview.show();

  const worn = () => {
    const { curModel } = UIModelShowScene.ins;
    return [
      curModel?.sp.name,
      ...[...(curModel?.extD3CacheMap.values() ?? [])].map(({ poolSign }) => poolSign),
    ];
  };
  for (let i = 0; i < 10; i++) {
    const hid = 1 + (i % 2);
    preview.showModel(model(hid), [], () => preview.showGeneEffect(hid));
    await new Promise((settle) => setTimeout(settle, i % 3));
  }
  await vi.waitFor(() => expect(worn()).toEqual(['hero2', expect.stringContaining('glow2')]));
  preview.showModel(model(1));
  await vi.waitFor(() => expect(worn()).toEqual(['hero1']));
});
