import { expect, test } from 'vitest';
import { openViews } from '../../../test/views';
import { WaitChangeUIView } from '../preloading/WaitChangeUIView';
import { ChangeWait } from './ChangeWait';

test('the waiting overlay stays away when its wait has ended during a story', async () => {
  await openViews();
  const ueMgr = { show: () => {}, hide: () => {} };
  Object.assign(m, { ueMgr, preLoad: { isShowLoading: () => false } });
  const wait = new ChangeWait();
  await wait.showChangeWait();
  m.uiMgr.hideCurShowUI();
  wait.hideChangeWait();
  m.uiMgr.showLastCurShow();
  expect(m.uiMgr.isShowing(WaitChangeUIView)).toBe(false);
});
