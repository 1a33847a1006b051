import { expect, it, vi } from 'vitest';
import { Box, set, stage } from '#engine';
import { letPass, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { GeneUnlockShowHeros } from './GeneUnlockShowHeros';

it('closes for a double tap without choosing whatever lies below its button', async () => {
  await openViews();
  const choose = vi.fn();
  const below = set(new Box(), { width: stage.width, height: stage.height });
  below.on('click', () => choose(), below);
  stage.addChild(below, 0);
  const show = await m.uiMgr.showUI(GeneUnlockShowHeros);
  if (!show) throw new Error('no show');
  const { btn_close } = show.ui;
  const { x, y } = btn_close.toStage(btn_close.width / 2, btn_close.height / 2);
  await tap(x, y);
  await tap(x, y);
  expect(choose).not.toHaveBeenCalled();
  await letPass(500);
  expect(m.uiMgr.isShowing(GeneUnlockShowHeros)).toBe(false);
  await tap(x, y);
  expect(choose).toHaveBeenCalledOnce();
});
