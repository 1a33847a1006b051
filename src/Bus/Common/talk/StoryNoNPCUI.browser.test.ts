import { expect, test } from 'vitest';
import { frames, tap } from '../../../../test/stage';
import { hearBelow, openViews } from '../../../../test/views';
import { StoryNoNPCUI } from './StoryNoNPCUI';

test('whoever skips a talk by fast taps presses nothing below its last line', async () => {
  await openViews();
  const pressed = hearBelow();
  const view = await m.uiMgr.showUI(StoryNoNPCUI);
  const talk = { meBodyPic: '', npcBodyPic: '', playerName: 'Lin', npcName: 'Cook', taskId: 1 };
  view?.showDialog(5, { ...talk, dialogueStrs: ['Soup?', '[P]Yes.'] });
  frames();
  // that was meant for what stood there before
  await tap(375, 900);
  await tap(375, 300);
  frames(1, 400);
  expect(view?.ui._sayContentLabel.text).toBe('Soup?');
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
