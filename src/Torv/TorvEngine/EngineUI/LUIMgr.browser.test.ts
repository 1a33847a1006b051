/*
 * Follows views of the view manager from request to screen, with one class that needs no files and
 * one that needs two. The views and the manager's events write to one log, so a test can check the
 * order of building, showing, loading and filling. Files are served and dropped anew before each
 * test, so that a load really runs.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Box, loader } from '#engine';
import { UILoadStateType } from '#src/Torv/TorvCore/UI/UIMgr';
import { serve } from '../../../../test/files';
import { openViews } from '../../../../test/views';
import { openWith } from './openWith';
import { UIPanel } from './UIPanel';

const files = ['a.json', 'b.json'];
let log: string[];

class Plain extends UIPanel {
  /**
   * The wide type `string` lets subclasses give a key of their own; a literal type would forbid
   * it.
   */
  static readonly _name: string = 'Plain';

  override onInit(data?: unknown): void {
    this.ui = new Box();
    log.push(`init ${data ?? ''}`);
  }
  override onUpdateUI(data: string): void {
    log.push(`update ${data}`);
  }
}

class Loaded extends Plain {
  static override readonly _name = 'Loaded';
  static readonly ress = files;
}

beforeEach(async () => {
  await openViews();
  log = [];
  for (const file of files) {
    serve(file, {});
    loader.drop(file);
  }
  for (const event of ['UI_SHOWED', 'UI_HIDED', 'UI_LOADED'] as const) {
    // `join` writes a missing `isOk` as nothing, and `trim` takes the space left behind.
    m.gEventMgr.on(event, ({ typeKey, isOk }: { typeKey?: string; isOk?: boolean }) =>
      log.push([event, typeKey, isOk].join(' ').trim()),
    );
  }
});

// The second request neither builds nor shows again, so its data 2 never reaches `onInit`.
test('a view without files is there before the call returns, and shown again it stays as it is', async () => {
  const shown = m.uiMgr.showUI(Plain, null, 1);
  expect(log).toEqual(['init 1', 'UI_SHOWED Plain']);
  expect(await m.uiMgr.showUI(Plain, null, 2)).toBe(await shown);
  expect(log).toHaveLength(2);
  expect((await shown)?.ui.name).toBe('Plain');
});

test('a view whose files are there comes up filled', () => {
  void openWith(Plain, 'at once');
  // `openWith` gives no data to `onInit`, hence the bare "init "; the data comes through
  // `onUpdateUI`.
  expect(log).toEqual(['init ', 'UI_SHOWED Plain', 'update at once']);
});

test('two requests share one load and one view, and each opener fills it in turn', async () => {
  await Promise.all([openWith(Loaded, 'first'), openWith(Loaded, 'second')]);
  // The view shows before `UI_LOADED`, because the manager settles the load first and sends the
  // event after. The openers go on later still, when their promises complete.
  expect(log).toEqual([
    'init ',
    'UI_SHOWED Loaded',
    'UI_LOADED Loaded true',
    'update first',
    'update second',
  ]);
});

test('hidden while it loads, a view does not appear; the next request shows it at once', async () => {
  const cancelled = openWith(Loaded, 'lost');
  m.uiMgr.hideUI(Loaded);
  await cancelled;
  // The load itself succeeds; only the view is left out.
  expect(log).toEqual(['UI_LOADED Loaded true']);
  // A new request clears the mark that `hideUI` has set, and with the files there it needs no
  // waiting.
  m.uiMgr.showUI(Loaded);
  expect(m.uiMgr.isShowing(Loaded)).toBe(true);

  // Hiding a view that was never made sets the same mark, which must not block a later show.
  m.uiMgr.hideUI(Plain);
  expect(await m.uiMgr.showUI(Plain)).toBeDefined();
});

test('one missing file fails the view; the next request loads again', async () => {
  // `b.json` now leads to a file that is not served, while `a.json` still loads.
  loader.versions = { ...loader.versions, 'b.json': 'missing.json' };
  expect(await m.uiMgr.showUI(Loaded)).toBeUndefined();
  expect(log).toEqual(['UI_LOADED Loaded false']);
  expect(m.uiMgr.isState(Loaded, UILoadStateType.LOADERR)).toBe(true);
  serve('b.json', {});
  expect(await m.uiMgr.showUI(Loaded)).toBeDefined();
});

test('a view that cannot be built leaves nobody waiting', async () => {
  class Broken extends UIPanel {
    static readonly _name = 'Broken';
    override onInit(): void {
      throw new Error('no root');
    }
  }
  const reported = vi.spyOn(globalThis, 'reportError').mockImplementation(() => {});
  // The manager catches the error and completes with nothing instead of rejecting.
  expect(await m.uiMgr.showUI(Broken)).toBeUndefined();
  expect(reported).toHaveBeenCalledOnce();
  reported.mockRestore();
});

test('pooled views come back without being built again, and off the screen', async () => {
  // The first view is still in use, so the pool has to build a second.
  const [one, two] = [await m.uiMgr.showUIAsync(Plain), await m.uiMgr.createUIAsync(Plain, false)];
  expect([one?.isShow(), two?.isShow(), one === two]).toEqual([true, false, false]);
  m.uiMgr.freeUI(one);
  expect(one?.isShow()).toBe(false);
  expect(await m.uiMgr.createUIAsync(Plain, false)).toBe(one);
  // Still two: the third request got the freed view.
  expect(log.filter((line) => line.startsWith('init'))).toHaveLength(2);
});

test('a story clears the screen and brings it back', async () => {
  class LoadingUIViewV2 extends Plain {
    static override readonly _name = 'LoadingUIViewV2';
  }
  // The loading view is shown too, because its key is the one that clearing the screen spares.
  for (const type of [Plain, Loaded, LoadingUIViewV2]) await m.uiMgr.showUI(type);
  log = [];
  m.uiMgr.hideCurShowUI();
  expect(m.uiMgr.isShowing(LoadingUIViewV2)).toBe(true);
  m.uiMgr.showLastCurShow();
  // Views come back in the order in which they were hidden, and within the call, since their files
  // are loaded.
  expect(log).toEqual(['UI_HIDED Plain', 'UI_HIDED Loaded', 'UI_SHOWED Plain', 'UI_SHOWED Loaded']);
  expect(m.uiMgr.lastCurShow).toEqual([]);
});
