import { expect, test } from 'vitest';
import { Label, loader, stage } from '#engine';
import { frames, openStage, tap } from '../../test/stage';
import { ControlsPage } from './ControlsPage';
import { ItemWindow } from './ItemWindow';

test('every page opens by its tab, and a row opens the window of its item', async () => {
  await openStage();
  await loader.load(['fileconfig.json']);
  loader.atlasMap = loader.get('fileconfig.json') ?? {};
  const page = stage.addChild(await ControlsPage.open());
  const titles: string[] = [];
  for (const tab of [1, 0, 2]) {
    frames();
    await tap(61 + tab * 104, 1275);
    titles.push(page.txt_title.text);
  }
  expect(titles).toEqual(['文字', '按钮', '动态']);
  frames();
  const row = page.findDeep('list_row')?.toStage(100, 30);
  await tap(row?.x ?? 0, row?.y ?? 0);
  const name = stage.children.find((child) => child instanceof ItemWindow)?.findDeep('txt_name');
  expect(name instanceof Label && name.text).toBe('裂锋长刀');
});
