import { beforeEach, expect, test, vi } from 'vitest';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { frames, tap } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { OperatView } from './OperatView';

beforeEach(openViews);

/** Opens a menu of so many lines where a finger has been; gives the middle of each line. */
async function openMenu(x: number, y: number, titles: readonly string[], cb: (title: string) => void) {
  await tap(x, y);
  await openWith(
    OperatView,
    titles.map((title) => ({ title, cb: () => cb(title) })),
  );
  frames(10, 50);
  const { vbox } = m.uiMgr.getUI(OperatView)?.ui ?? {};
  return vbox?.cells.map((cell) => cell.toStage(cell.width / 2, cell.height / 2)) ?? [];
}

test.each([
  [100, 300],
  [700, 1200],
  [745, 20],
])('a long menu is within reach of a finger at %i, %i, from its first line to its last', async (x, y) => {
  const chosen: string[] = [];
  for (const line of [0, -1]) {
    const place = (await openMenu(x, y, [...'abcdefgh'], (title) => chosen.push(title))).at(line);
    await tap(place?.x ?? 0, place?.y ?? 0);
    expect(m.uiMgr.isShowing(OperatView)).toBe(false);
    frames(2, 200);
  }
  expect(chosen).toEqual(['a', 'h']);
});

test('a tap beside the menu closes it, and chooses nothing', async () => {
  const choose = vi.fn();
  await openMenu(400, 400, ['a'], choose);
  await tap(100, 1000);
  expect(m.uiMgr.isShowing(OperatView)).toBe(false);
  expect(choose).not.toHaveBeenCalled();
});
