/*
 * Drives the question box with taps at stage coordinates and hand-stepped frames, so hit areas,
 * layering and timing count as they do for a player. Questions go in through `common_tips`, and
 * the tests then read the window's `ui` and count callback calls. They share the global `m`, which
 * is set up anew before each test. A `ui` taken from one question also serves for later ones in
 * the same test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Node } from '#engine';
import common from '#src/Bus/Common/feature';
import { CommonTipsModule } from '#src/Bus/CommonTips/CommonTipsModule';
import { WaitChangeUIView } from '#src/Bus/preloading/WaitChangeUIView';
import { GameConfig } from '#src/GameConfig';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { finger, frames, tap } from '../../test/stage';
import { openViews } from '../../test/views';
import { type TipsDialogConfig, TipsDialogUIViewV2 } from './TipsDialogUIViewV2';

GameConfig.init([common]);

beforeEach(async () => {
  // A final question can be neither closed nor replaced, so a window kept from that test would
  // ignore every later question.
  await openViews();
  // Needed even for a button that is absent, because its label is still looked up.
  const st = { getLanguage: (id: number) => `text ${id}` };
  const ueMgr = { show() {}, hide() {} };
  Object.assign(m, { st, ueMgr, common_tips: new CommonTipsModule(new TorvApp()) });
});

/** Asks, and waits until the window has come up. */
async function ask(config: TipsDialogConfig): Promise<TipsDialogUIViewV2['ui']> {
  await m.common_tips.showTipsDialog(config);
  frames(2, 2000);
  const view = m.uiMgr.getUI(TipsDialogUIViewV2);
  if (!view) throw new Error('no dialog');
  return view.ui;
}

function tapOn(node: Node): Promise<void> {
  const { x, y } = node.toStage(node.width / 2, node.height / 2);
  return tap(x, y);
}

const tapBeside = (): Promise<void> => tap(375, 200);
const isOpen = (): boolean => m.uiMgr.isShowing(TipsDialogUIViewV2);

test('a button runs its action and closes the question; a tap beside runs neither', async () => {
  const [sure, cancel, onClose] = [vi.fn(), vi.fn(), vi.fn()];
  const question = { content: '?', sureBtn: { cb: sure }, cancelBtn: { cb: cancel }, onClose };
  const ui = await ask(question);
  expect(ui.btn_cancel.x).toBeLessThan(ui.btn_confirm.x);
  await tapOn(ui.btn_confirm);
  expect([sure, cancel, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 1]);
  expect(isOpen()).toBe(false);

  // However often the window was opened before, one tap must give one `onClose`.
  for (let i = 0; i < 10; i++) {
    await ask(question);
    m.common_tips.hideTipsDialog();
  }
  await ask(question);
  // The hides in the loop ran `onClose` too; `sure` is not cleared and keeps its 1 from the first
  // tap.
  onClose.mockClear();
  await tapBeside();
  expect([sure, cancel, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 1]);
  expect(isOpen()).toBe(false);
});

test('a notice without a choice is left by its button only', async () => {
  const ui = await ask({ content: '!', sureBtn: { btnName: '刷新' } });
  expect([ui.close.visible, ui.closeTips.visible, ui.btn_cancel.visible]).toEqual([false, false, false]);
  await tapBeside();
  expect(isOpen()).toBe(true);
  await tapOn(ui.btn_confirm);
  expect(isOpen()).toBe(false);
});

test('after the last word nothing is asked, and nothing covers or closes it', async () => {
  const sure = vi.fn();
  const ui = await ask({ content: '断开', sureBtn: { cb: sure }, isFinal: true });
  await m.uiMgr.showUI(WaitChangeUIView);
  // This question is dropped, so the button still runs `sure` of the first.
  await ask({ content: '?', sureBtn: {} });
  m.common_tips.hideTipsDialog();
  frames(1);
  await tapOn(ui.btn_confirm);
  expect([sure.mock.calls.length, isOpen()]).toEqual([1, true]);
});

test('a finger that was down before the question came answers nothing', async () => {
  const sure = vi.fn();
  const { btn_confirm } = await ask({ sureBtn: {} });
  // Measured while the window is up, so that the finger can go down where the button will appear.
  const { x, y } = btn_confirm.toStage(btn_confirm.width / 2, btn_confirm.height / 2);
  m.common_tips.hideTipsDialog();
  await finger('down', x, y);
  await ask({ sureBtn: { cb: sure } });
  await finger('up', x, y);
  expect([sure.mock.calls.length, isOpen()]).toEqual([0, true]);
});

test('an answer may ask the next question, even the same one, which a double tap leaves open', async () => {
  const again = vi.fn();
  const question: TipsDialogConfig = {
    sureBtn: {
      cb() {
        again();
        // Calls 1 and 2 ask again and call 3 doesn't, hence open, open, closed.
        if (again.mock.calls.length < 3) m.common_tips.showTipsDialog(question);
      },
    },
  };
  const ui = await ask(question);
  for (const open of [true, true, false]) {
    await tapOn(ui.btn_confirm);
    frames(1, 100);
    // Must be swallowed: if it counted, round one would end with 2 calls and round two would close
    // the window at its first tap.
    await tapOn(ui.btn_confirm);
    expect(isOpen()).toBe(open);
    frames(1, 500);
  }
});

test('the window is whole when it was hidden while it came up, and grows with its text', async () => {
  const ui = await ask({ content: '?', sureBtn: {} });
  const { height } = ui.contentBg;
  m.common_tips.hideTipsDialog();
  m.common_tips.showTipsDialog({ content: '很长的问题。'.repeat(60), sureBtn: {} });
  frames(2);
  // Proves that the next hide interrupts the opening animation.
  expect(ui.contentBg.scaleX).toBeLessThan(1);
  m.common_tips.hideTipsDialog();
  // Shown without a config, so the long text stays.
  m.uiMgr.showUI(TipsDialogUIViewV2);
  frames(2, 250);
  const { scaleX, scaleY, alpha, x } = ui.contentBg;
  expect([scaleX, scaleY, alpha, x]).toEqual([1, 1, 1, 70]);
  // The height is the larger of 360 and text plus 262, so it grows once the text is taller than
  // 98.
  expect(ui.contentBg.height).toBeGreaterThan(height);
  const text = ui.bbcodeBox.toStage(0, ui.bbcodeBox.height);
  expect(text.y).toBeLessThan(ui.btn_confirm.toStage(0, 0).y);
});
