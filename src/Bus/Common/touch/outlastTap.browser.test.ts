import { expect, test } from 'vitest';
import { frames, tap } from '../../../../test/stage';
import { hearBelow, openViews } from '../../../../test/views';
import { outlastTap } from './outlastTap';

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
