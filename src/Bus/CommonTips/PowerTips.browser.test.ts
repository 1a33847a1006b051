import { beforeEach, expect, test } from 'vitest';
import { Clip } from '#engine';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { frames } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { PowerTips } from './PowerTips';

beforeEach(async () => {
  await openViews();
  Object.assign(m, { audioMgr: { effectOn: false } });
});

function shownDigits(): string {
  const cells = m.uiMgr.getUI(PowerTips)?.ui.list_num.cells ?? [];
  return cells.map(({ children: [clip] }) => (clip instanceof Clip ? clip.index : '?')).join('');
}

test('the digits roll in from the last one on; a further rise begins anew', async () => {
  await openWith(PowerTips, 120_000_000);
  frames(1, 900);
  expect(shownDigits()).toHaveLength(8);

  await openWith(PowerTips, 203);
  const shown = new Set<string>();
  for (let i = 0; i < 100 && m.uiMgr.isShowing(PowerTips); i++) {
    shown.add(shownDigits());
    frames(1, 40);
  }
  expect([...shown]).toEqual(['000', '001', '002', '003', '103', '203']);
  expect(m.uiMgr.isShowing(PowerTips)).toBe(false);
});

test('a notice that was hidden for a story ends after it', async () => {
  await openWith(PowerTips, 7);
  frames(1, 600);
  m.uiMgr.hideCurShowUI();
  frames(1, 5000);
  m.uiMgr.showLastCurShow();
  expect(m.uiMgr.isShowing(PowerTips)).toBe(true);
  frames(5, 1000);
  expect(m.uiMgr.isShowing(PowerTips)).toBe(false);
});
