import { expect, test, vi } from 'vitest';
import { gameClock, realClock, stage } from '#engine';
import { openStage } from '../../test/stage';
import { Loop } from './Loop';

test('draws no more frames than its limit, whatever the screen does, but 60 a second while a list moves', () => {
  const onScreen: FrameRequestCallback[] = [];
  const request = vi.spyOn(window, 'requestAnimationFrame').mockImplementation((call) => onScreen.push(call));
  const frame = vi.fn();
  const loop = new Loop(frame);
  for (const [limit, rate, atLeast, isMoving] of [
    [30, 60, 295, false],
    [30, 144, 285, false],
    [60, 60, 590, false],
    [30, 144, 590, true],
  ] as const) {
    frame.mockClear();
    loop.limit = limit;
    loop.start();
    const start = performance.now();
    for (let i = 1; i <= 10 * rate; i++) {
      if (isMoving) loop.hasten();
      onScreen.at(-1)?.(start + (i * 1000) / rate);
    }
    expect(frame.mock.calls.length).toBeLessThanOrEqual(10 * (isMoving ? 60 : limit));
    expect(frame.mock.calls.length).toBeGreaterThanOrEqual(atLeast);
  }
  loop.stop();
  request.mockRestore();
});

test('a hidden page keeps ticking, and draws nothing', async () => {
  await openStage();
  const ticked = vi.fn();
  const drawn = vi.fn();
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  stage.loop.start();
  document.dispatchEvent(new Event('visibilitychange'));
  gameClock.loop(50, ticked, ticked);
  stage.on('afterDraw', drawn, drawn);
  await vi.waitFor(() => expect(ticked.mock.calls.length).toBeGreaterThan(3));
  expect([stage.shown, drawn.mock.calls.length]).toEqual([false, 0]);
  hidden.mockRestore();
  document.dispatchEvent(new Event('visibilitychange'));
  await vi.waitFor(() => expect(drawn).toHaveBeenCalled());
  gameClock.clearAll(ticked);
  stage.loop.stop();
});

test('after a long absence the game goes on where it was, and real time does not', async () => {
  await openStage();
  const onScreen: FrameRequestCallback[] = [];
  const request = vi.spyOn(window, 'requestAnimationFrame').mockImplementation((call) => onScreen.push(call));
  const [game, real] = [gameClock.now, realClock.now];
  stage.loop.start();
  onScreen.at(-1)?.(performance.now() + 120_000);
  stage.loop.stop();
  expect(gameClock.now - game).toBe(250);
  expect(realClock.now - real).toBeGreaterThan(119_000);
  request.mockRestore();
});
