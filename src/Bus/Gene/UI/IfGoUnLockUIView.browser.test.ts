import { beforeEach, expect, it } from 'vitest';
import { letPass } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { IfGoUnLockUIView } from './IfGoUnLockUIView';

beforeEach(async () => {
  await openViews();
  Object.assign(m, { ueMgr: { show() {}, hide() {} } });
});

it('says that slots have opened at the same place, however soon the next ones follow', async () => {
  const popup = await m.uiMgr.showUI(IfGoUnLockUIView);
  if (!popup) throw new Error('no popup');
  const { tips } = popup.ui;
  const { y } = tips;
  for (const pos of [2, 3, 4]) {
    popup.onUpdateUI({ pos: [pos], hid: 7 });
    await letPass(1000);
    expect([tips.visible, tips.y < y]).toEqual([true, true]);
  }
  await letPass(1000);
  expect([tips.visible, tips.y]).toEqual([false, y]);
});
