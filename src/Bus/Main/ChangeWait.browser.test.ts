import { beforeEach, expect, test } from 'vitest';
import { openViews } from '../../../test/views';
import { LoadingUIViewV2 } from '../preloading/LoadingUIViewV2';
import { WaitChangeUIView } from '../preloading/WaitChangeUIView';
import { ChangeWait } from './ChangeWait';

beforeEach(async () => {
  await openViews();
  const ueMgr = { show: () => {}, hide: () => {} };
  Object.assign(m, { ueMgr, preLoad: { isShowLoading: () => false } });
});

test('the waiting overlay stays away when its wait has ended during a story', async () => {
  const wait = new ChangeWait();
  await wait.showChangeWait();
  m.uiMgr.hideCurShowUI();
  wait.hideChangeWait();
  m.uiMgr.showLastCurShow();
  expect(m.uiMgr.isShowing(WaitChangeUIView)).toBe(false);
});

test('each wait begins with the words and the shade of the layout', async () => {
  const wait = new ChangeWait();
  await wait.showChangeWait();
  const { ui } = m.uiMgr.getUI(WaitChangeUIView) ?? {};
  const look = () => [ui?.waiting_content.text, ui?.bg.alpha];
  const first = look();
  wait.updateWaitViewContent('初始化场景4/4', 0.1);
  expect(look()).not.toEqual(first);
  wait.hideChangeWait();
  await wait.showChangeWait();
  expect(look()).toEqual(first);
  wait.hideChangeWait();
});

test('of a loading view and the overlay the first one shows its sign, and lies above', async () => {
  const wait = new ChangeWait();
  const showLoading = () => m.uiMgr.showUI(LoadingUIViewV2);
  const look = () => {
    const { ui } = m.uiMgr.getUI(LoadingUIViewV2) ?? {};
    const isAbove = (ui?.zOrder ?? 0) > (m.uiMgr.getUI(WaitChangeUIView)?.ui.zOrder ?? 0);
    return [ui?.loading_track.visible, isAbove];
  };
  await showLoading();
  await wait.showChangeWait();
  expect(look()).toEqual([true, true]);
  for (const type of [LoadingUIViewV2, WaitChangeUIView]) m.uiMgr.closeUI(type);
  await wait.showChangeWait();
  await showLoading();
  expect(look()).toEqual([false, false]);
});
