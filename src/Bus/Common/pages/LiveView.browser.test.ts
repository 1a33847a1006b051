import { beforeEach, expect, it, vi } from 'vitest';
import { Box, Button, set } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { frames, letPass, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { LiveView } from './LiveView';

let answer: Answer<object>;
const pay = vi.fn(async () => answer);

class SaleView extends LiveView {
  static readonly _name = 'SaleView';
  override layerType = LayerType.PageLayer;

  override afterInit(): void {
    this.ui = new Box();
    const button = set(new Button(), { width: 200, height: 100 });
    this.ui.addChild(button).on('click', () => void this.press(button, pay), this);
  }

  protected override draw(): void {}
}

beforeEach(async () => {
  await openViews();
  Object.assign(m, { st: { errorCodeTips: () => '' } });
  pay.mockClear();
  await m.uiMgr.showUI(SaleView);
  frames();
});

it.each([
  { what: 'pays once', ok: true, paid: 1 },
  { what: 'tries again what was refused', ok: false, paid: 2 },
])('a double tap $what', async ({ ok, paid }) => {
  answer = { ok, data: {}, code: ok ? 1 : 5, timedOut: false };
  await tap(100, 50);
  await letPass(200);
  await tap(100, 50);
  expect(pay).toHaveBeenCalledTimes(paid);
  await letPass(300);
  await tap(100, 50);
  expect(pay).toHaveBeenCalledTimes(paid + 1);
});
