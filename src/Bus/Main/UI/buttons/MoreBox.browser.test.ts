import { expect, test } from 'vitest';
import { loader, set, stage } from '#engine';
import { MainViewLayout } from '#layouts/Scenes/MainView';
import common from '#src/Bus/Common/feature';
import { LayerType } from '#src/Const/LayerType';
import { GameConfig } from '#src/GameConfig';
import { frames, tap } from '../../../../../test/stage';
import { openViews } from '../../../../../test/views';
import { BtnItem } from '../../BtnItem';
import { MoreBox } from './MoreBox';

GameConfig.init([common]);

test('a double tap opens it, and the next tap closes it', async () => {
  await openViews();
  await loader.load(MainViewLayout.files);
  const ui = new MainViewLayout();
  m.gLayerMgr.addNodeToLayer(set(ui, { width: stage.width, height: stage.height }), LayerType.PageLayer);
  const more = new MoreBox(
    ui,
    async () => false,
    () => {},
  );
  more.show(
    [new BtnItem({ id: 1, name: '1', fixed: 1, view_id: 1, local: 3, show: 2, sort: 1 }, () => true)],
    true,
  );
  frames();
  const { x, y } = ui.moreBtn.toStage(50, 50);
  const isOpen = [];
  for (const wait of [100, 500, 500]) {
    await tap(x, y);
    isOpen.push(ui.moreBox.visible);
    frames(1, wait);
  }
  expect(isOpen).toEqual([true, true, false]);
});
