import { expect, test, vi } from 'vitest';
import { Box, set } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { frames, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { StoryNoNPCUI } from './StoryNoNPCUI';

test('whoever skips a talk by fast taps presses nothing below its last line', async () => {
  await openViews();
  const below = set(new Box(), { width: 750, height: 1334 });
  const pressed = vi.fn();
  below.on('click', pressed, below);
  m.gLayerMgr.addNodeToLayer(below, LayerType.PageLayer);
  const view = await m.uiMgr.showUI(StoryNoNPCUI);
  const talk = { meBodyPic: '', npcBodyPic: '', playerName: 'Lin', npcName: 'Cook', taskId: 1 };
  view?.showDialog(5, { ...talk, dialogueStrs: ['Soup?', '[P]Yes.'] });
  frames();
  // two for each line: one shows all of it, one goes on
  for (let taps = 0; taps < 6; taps++) {
    await tap(375, 900);
    frames(1, 100);
  }
  expect([m.uiMgr.isShowing(StoryNoNPCUI), pressed.mock.calls.length]).toEqual([false, 0]);
  frames(1, 400);
  await tap(375, 900);
  expect(pressed).toHaveBeenCalledOnce();
});
