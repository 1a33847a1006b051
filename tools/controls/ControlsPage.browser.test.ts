import { expect, test } from 'vitest';
import { Label, loader, stage } from '#engine';
import { frames, openStage, tap } from '../../test/stage';
import { ControlsPage } from './ControlsPage';

test('every page opens by its tab, and an item opens its window', async () => {
  await openStage();
  await loader.load(['fileconfig.json']);
  loader.atlasMap = loader.get('fileconfig.json') ?? {};
  const page = stage.addChild(await ControlsPage.open());
  const titles: string[] = [];
  for (const tab of [5, 4, 2, 0, 1]) {
    frames();
    await tap(61 + tab * 104, 1275);
    titles.push(page.txt_title.text);
  }
  expect(titles).toEqual(['动态', '文字', '战斗', '按钮', '背包']);
  frames();
  await tap(116, 268);
  const name = stage.children.at(-1)?.findDeep('txt_name');
  expect(name instanceof Label && name.text).toBe('裂锋长刀');
});
