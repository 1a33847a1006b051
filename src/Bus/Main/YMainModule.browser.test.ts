import { expect, test } from 'vitest';
import { openViews } from '../../../test/views';
import { WaitChangeUIView } from '../preloading/WaitChangeUIView';
import { YMainModule } from './YMainModule';

test('the waiting overlay stays away when its wait has ended during a story', async () => {
  await openViews();
  const ueMgr = { show: () => {}, hide: () => {} };
  Object.assign(m, { ueMgr, preLoad: { isShowLoading: () => false } });
  const main = new YMainModule();
  await main.showChangeWait();
  m.uiMgr.hideCurShowUI();
  main.hideChangeWait();
  m.uiMgr.showLastCurShow();
  expect(m.uiMgr.isShowing(WaitChangeUIView)).toBe(false);
});
