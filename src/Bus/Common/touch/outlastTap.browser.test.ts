import { expect, test, vi } from 'vitest';
import { Box } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { frames, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { outlastTap } from './outlastTap';

test('the second half of a double tap falls on nothing, while a tap elsewhere works at once', async () => {
  await openViews();
  const below = Object.assign(new Box(), { width: 750, height: 1334 });
  const tapped = vi.fn();
  m.gLayerMgr.addNodeToLayer(below, LayerType.PageLayer);
  frames();
  await tap(300, 300);
  below.on('click', tapped, below);
  outlastTap();
  frames(1, 100);
  await tap(320, 290);
  expect(tapped).not.toHaveBeenCalled();
  await tap(300, 600);
  expect(tapped).toHaveBeenCalledOnce();
  frames(2, 200);
  await tap(300, 300);
  expect(tapped).toHaveBeenCalledTimes(2);
});
