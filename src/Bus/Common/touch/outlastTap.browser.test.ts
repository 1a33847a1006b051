import { expect, test, vi } from 'vitest';
import { Box } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { frames, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { outlastTap } from './outlastTap';

test('the second half of a double tap falls on nothing, the next tap on what lies there', async () => {
  await openViews();
  const below = Object.assign(new Box(), { width: 750, height: 1334 });
  const tapped = vi.fn();
  below.on('click', tapped, below);
  m.gLayerMgr.addNodeToLayer(below, LayerType.PageLayer);
  frames();
  outlastTap();
  frames(1, 100);
  await tap(300, 300);
  expect(tapped).not.toHaveBeenCalled();
  frames(2, 200);
  await tap(300, 300);
  expect(tapped).toHaveBeenCalledOnce();
});
