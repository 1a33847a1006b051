import { expect, test, vi } from 'vitest';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { tap } from '../../../../test/stage';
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
  expect(words()).toBe('S');
  await tap(375, 300);
  expect(words()).toBe('Soup?');
  await tap(375, 300);
  await openWith(TaskDialogUIView, soup);
  expect(words()).toBe('T');
  await openWith(TaskDialogUIView, wood);
  expect(words()).toBe('W');
  await tap(375, 300);
  await tap(375, 300);
  expect(m.uiMgr.isShowing(TaskDialogUIView)).toBe(false);
  expect([soup.endCb, wood.endCb].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});
