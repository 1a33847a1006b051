import { expect, test, vi } from 'vitest';
import { frames, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { SignInModel } from '../SignInModel';
import { ActivaCodeUIView } from './ActivaCodeUIView';

test('what is no code never reaches the server, where it would count as a guess', async () => {
  await openViews();
  const request = vi.fn();
  Object.assign(m, { netMgr: { request }, signin_m: { model: new SignInModel() } });
  const view = await m.uiMgr.showUI(ActivaCodeUIView);
  if (!view) throw new Error('The page does not show.');
  frames(2);
  const { input_code, btn_commit } = view.ui;
  const { x, y } = btn_commit.toStage(20, 20);
  for (const text of ['', '  ', input_code.prompt, ' soup 7']) {
    input_code.text = text;
    await tap(x, y);
  }
  expect(request.mock.calls.map(([id, payload]) => [id, payload])).toEqual([
    [10020010, { redeem_code: ' soup 7' }],
  ]);
});
