import { expect, test, vi } from 'vitest';
import { Box, Button, Image, set, stage } from '#engine';
import { frames, tap } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { VictoryPopWinComp } from './VictoryPopWinComp';

test('a button that stands alone is in the middle, and the banner changes its word', async () => {
  await openViews();
  const owner = set(stage.addChild(new Box()), { width: 600, height: 600 });
  const button = (left: number): Button =>
    set(owner.addChild(new Button()), {
      layout: { kind: 'Button', props: { left } },
      left,
      width: 100,
      height: 80,
    });
  const window = owner.addScript(VictoryPopWinComp);
  const bg = owner.addChild(new Image());
  const word = set(bg.addChild(new Image()), { name: '_title' });
  const parts = { submitBtn: button(400), cancelBtn: button(100), bg, submitCb: vi.fn() };
  set(window, parts);
  owner.remove();
  stage.addChild(owner);
  frames();
  expect([parts.submitBtn.x, parts.cancelBtn.x]).toEqual([400, 100]);

  parts.cancelBtn.visible = false;
  window.autoFixXPosition();
  expect(parts.submitBtn.x).toBe(250);
  await tap(300, 40);
  expect(parts.submitCb).toHaveBeenCalledTimes(1);

  window.updateBg('uiRes/battleWin/ty_flat_draw.png');
  expect(word.skin).toBe('uiRes/battleWin/img_draw_01.png');
});
