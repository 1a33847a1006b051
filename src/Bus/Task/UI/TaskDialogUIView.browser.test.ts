import { expect, test, vi } from 'vitest';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { frames, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { TaskDialogUIView } from './TaskDialogUIView';

const talk = (taskId: number, ...dialogueStrs: string[]) => ({
  meBodyPic: '',
  npcBodyPic: '',
  dialogueStrs,
  playerName: 'Lin',
  npcName: 'Cook',
  taskId,
  endCb: vi.fn(),
});

test('a tap completes a line, the next one goes on; the talk of another task takes its place at once', async () => {
  await openViews();
  const [soup, wood] = [talk(1, 'Soup?', 'Take it.'), talk(2, 'Wood?')];
  const words = () => m.uiMgr.getUI(TaskDialogUIView)?.ui.sayContentLabel.text;
  await openWith(TaskDialogUIView, soup);
  // that was meant for what stood there before
  await tap(375, 300);
  expect(words()).toBe('S');
  frames(1, 400);
  await tap(375, 300);
  expect(words()).toBe('T');
  await tap(375, 300);
  await openWith(TaskDialogUIView, soup);
  expect(words()).toBe('Take it.');
  await openWith(TaskDialogUIView, wood);
  expect(words()).toBe('W');
  await tap(375, 300);
  await tap(375, 300);
  expect(m.uiMgr.isShowing(TaskDialogUIView)).toBe(false);
  expect([soup.endCb, wood.endCb].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});
