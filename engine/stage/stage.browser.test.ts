/*
 * Checks how the stage of 750 × 1334 is fitted to a window, and when lost graphics memory is
 * reported. The second test changes the real viewport, so it sets 750 × 1334 again at its end.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Box, set, stage } from '#engine';
import { frames, loseMemory, openStage, tap } from '../../test/stage';
import { fitStage } from './fit';

test('the whole stage stands in the middle of any window; the other mode follows its height', () => {
  expect(fitStage('showall', { width: 1000, height: 1000 })).toMatchObject({ width: 750, height: 1334 });
  // 750 × 800 / 360 is 1666.7, rounded to 1667. The square window below would give 750, but the
  // height stays at 1334.
  expect(fitStage('fixed-auto', { width: 360, height: 800 }).height).toBe(1667);
  expect(fitStage('fixed-auto', { width: 1000, height: 1000 }).height).toBe(1334);
});

test('a resize is told once, with everything in its place, and taps land where they look', async () => {
  await openStage();
  const foot = set(stage.addChild(new Box()), { width: 10, height: 10, bottom: 0 });
  await page.viewport(360, 800);
  await vi.waitFor(() => expect(stage.host.clientWidth).toBe(360));
  const resized = vi.fn();
  stage.on('resize', resized, foot);
  stage.scaleMode = 'fixed-auto';
  // The foot follows the new height at once, without a frame between: 1667 - 10 = 1657.
  expect([stage.height, foot.y, resized.mock.calls.length]).toEqual([1667, 1657, 1]);
  await page.viewport(1000, 1000);
  stage.scaleMode = 'showall';
  await vi.waitFor(() => expect(Math.round(stage.host.getBoundingClientRect().width)).toBe(562));
  await tap(749, 1333);
  expect([Math.round(stage.pointer.x), Math.round(stage.pointer.y)]).toEqual([749, 1333]);
  await page.viewport(750, 1334);
});

test('the picture counts as lost only when somebody has looked at nothing for a while', async () => {
  await openStage();
  const lost = vi.fn();
  stage.on('lost', lost, lost);
  const giveBack = await loseMemory();
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  // Seconds on a hidden page don't count, and the four seen ones after them stay below the limit
  // of five.
  frames(20, 1000);
  hidden.mockRestore();
  frames(4, 1000);
  expect(lost).not.toHaveBeenCalled();
  frames(20, 1000);
  expect(lost).toHaveBeenCalledOnce();
  await giveBack();
  // Memory that comes back stops the count, so the next 20 seconds add nothing.
  await (await loseMemory())();
  frames(20, 1000);
  expect(lost).toHaveBeenCalledOnce();
});
