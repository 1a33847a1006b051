import { expect, test, vi } from 'vitest';
import { Box, stage } from '#engine';
import { frames, tap } from '../../../../test/stage';
import { hearBelow, openViews } from '../../../../test/views';
import { outlastTap } from './outlastTap';
import { tapBeside } from './tapBeside';

test('the second half of a double tap falls on nothing, while a tap elsewhere works at once', async () => {
  await openViews();
  const tapped = hearBelow();
  frames();
  await tap(300, 300);
  tapped.mockClear();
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

test('whoever has tapped too early is heard as soon as the time is over, and has touched nothing', async () => {
  await openViews();
  const tapped = hearBelow();
  frames();
  const beside = vi.fn();
  tapBeside(stage.addChild(new Box()), beside);
  await tap(300, 300);
  outlastTap();
  frames(1, 350);
  beside.mockClear();
  tapped.mockClear();
  await tap(300, 300);
  expect([beside, tapped].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  frames(1, 100);
  await tap(300, 300);
  expect(tapped).toHaveBeenCalledOnce();
});
