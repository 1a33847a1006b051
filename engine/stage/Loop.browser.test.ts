import { afterEach, expect, test, vi } from 'vitest';
import { gameClock, realClock, stage } from '#engine';
import { openStage } from '../../test/stage';
import { Loop } from './Loop';

/** Stands in for the screen; the answer shows its next picture at a time. */
function holdScreen(): (time: number) => void {
  const waiting: FrameRequestCallback[] = [];
  vi.spyOn(window, 'requestAnimationFrame').mockImplementation((call) => waiting.push(call));
  return (time) => {
    for (const call of waiting.splice(0)) call(time);
  };
}

afterEach(() => {
  stage.loop.stop();
  vi.restoreAllMocks();
});

test('draws no more frames than its limit, whatever the screen does, but 60 a second while a list moves', () => {
  const frame = vi.fn();
  for (const [limit, rate, atLeast, isMoving] of [
    [30, 60, 295, false],
    [30, 144, 285, false],
    [60, 60, 590, false],
    [30, 144, 590, true],
  ] as const) {
    frame.mockClear();
    const show = holdScreen();
    const loop = new Loop(() => {}, frame);
    loop.limit = limit;
    loop.start();
    const start = performance.now();
    for (let i = 1; i <= 10 * rate; i++) {
      if (isMoving) loop.hasten();
      show(start + (i * 1000) / rate);
    }
    expect(frame.mock.calls.length).toBeLessThanOrEqual(10 * (isMoving ? 60 : limit));
    expect(frame.mock.calls.length).toBeGreaterThanOrEqual(atLeast);
  }
});

test('whoever awaits a moment goes on before it is drawn', async () => {
  await openStage();
  const log: string[] = [];
  const note = (what: string) => () => log.push(what);
  const moment = new Promise<void>((come) => {
    realClock.once(50, log, () => {
      stage.once('afterDraw', note('drawn'), log);
      come();
    });
  });
  const goneOn = (async () => await moment)().then(note('gone on'));
  stage.loop.start();
  await goneOn;
  await vi.waitFor(() => expect(log).toEqual(['gone on', 'drawn']));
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
});

test('after a long absence the game goes on where it was, and real time does not', async () => {
  await openStage();
  const show = holdScreen();
  const [game, real] = [gameClock.now, realClock.now];
  stage.loop.start();
  show(performance.now() + 120_000);
  expect(gameClock.now - game).toBe(250);
  expect(realClock.now - real).toBeGreaterThan(119_000);
});
