/*
 * Drives the engine's clocks frame by frame and checks timers, tweens, timelines and later calls
 * against them. `frames` takes a count and, where given, the length of each frame in ms. Both
 * clocks are shared by all tests, so timers and frame calls that would go on are cleared at the
 * end of a test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { callLater, gameClock, realClock, Timeline, tween } from '#engine';
import { frames, openStage } from '../../test/stage';

beforeEach(openStage);

const owner = {};

test('starting a timer again leaves one; new functions run side by side', () => {
  const one = vi.fn();
  const two = vi.fn();
  for (let i = 0; i < 10; i++) gameClock.once(50, owner, one, i);
  gameClock.once(50, owner, two);
  frames(2);
  expect(one).not.toHaveBeenCalled();
  frames(3);
  // Ten starts with the same owner and method replace one another, so only the last argument, 9,
  // arrives.
  expect([one.mock.calls, two.mock.calls.length]).toEqual([[[9]], 1]);
  gameClock.loop(10, owner, one);
  gameClock.clearAll(owner);
  frames(2);
  // Still the one call from before: the loop was cleared before any frame could run it.
  expect(one).toHaveBeenCalledTimes(1);
});

test('a loop keeps its mean rate and drops what a stall has missed', () => {
  const call = vi.fn();
  gameClock.loop(100, owner, call);
  // 61 frames make 2037.4 ms, room for 20 periods with some slack, as the loop counts from the
  // instant at which it was started.
  frames(61, 33.4);
  expect(call).toHaveBeenCalledTimes(20);
  frames(1, 5000);
  // The long frame spans about 50 periods but brings a single call.
  expect(call).toHaveBeenCalledTimes(21);
  gameClock.clearAll(owner);
});

test('a paused game stands still while real time goes on, and nothing jumps afterwards', () => {
  const steps: number[] = [];
  const timeout = vi.fn();
  const target = { x: 0 };
  gameClock.everyFrame(owner, (ms) => steps.push(ms));
  realClock.once(1000, owner, timeout);
  tween.to(target, { x: 100 }, 1000);
  gameClock.pause();
  frames(10, 500);
  expect([steps, timeout.mock.calls.length, target.x]).toEqual([[], 1, 0]);
  gameClock.resume();
  frames(2, 100);
  // Frame calls did not run at all during the pause; the first frame after it counts 0 ms, the
  // second its full 100.
  expect(steps).toEqual([0, 100]);
  // 100 of 1000 ms make at most 10; slightly less when the tween began a little after its frame
  // did.
  expect(target.x).toBeLessThanOrEqual(10);
  gameClock.clearAll(owner);
});

test('the speed of the game is tweened in real time', () => {
  // On its own clock the tween would slow itself down as the scale falls.
  tween.to(gameClock, { scale: 0.2 }, 300, { clock: realClock });
  frames(20);
  expect(gameClock.scale).toBe(0.2);
  tween.to(gameClock, { scale: 1 }, 300, { clock: realClock });
  frames(20);
  expect(gameClock.scale).toBe(1);
});

test('a newer tween takes over its properties alone; stopping ends without a call', () => {
  const target = { x: 0, alpha: 1 };
  const ended = vi.fn();
  tween.to(target, { x: 100, alpha: 0 }, 100, { onEnd: ended });
  frames(3);
  // Takes over x at its first step, starting from where x stands; the older tween keeps alpha and
  // still calls `onEnd` on time.
  tween.to(target, { x: 0 }, 400);
  frames(5);
  expect(ended).toHaveBeenCalledTimes(1);
  expect(target.alpha).toBe(0);
  expect(target.x).toBeGreaterThan(0);
  expect(target.x).toBeLessThan(60);
  tween.to(target, { x: 9 }, 10, { onEnd: ended });
  // Ends the 400 ms tween as well as the one just made.
  tween.stop(target);
  frames(3);
  expect(ended).toHaveBeenCalledTimes(1);
});

test('from goes back to what was there; no duration ends in the next frame', () => {
  const target = { x: 7 };
  const ended = vi.fn();
  tween.from(target, { x: 0 }, 0, { onEnd: ended });
  // The start value is written at once, but even with no duration the end waits for a step of the
  // clock.
  expect([target.x, ended.mock.calls.length]).toEqual([0, 0]);
  frames();
  expect([target.x, ended.mock.calls.length]).toEqual([7, 1]);
});

test('a timeline places its tweens one after the other', () => {
  const target = { x: 0, y: 0 };
  const ended = vi.fn();
  // x runs from 0 to 100 ms, the wait moves the cursor to 150, and the offset puts y at 100 to
  // 200, where the timeline ends.
  new Timeline().to(target, { x: 10 }, 100).wait(50).to(target, { y: 10 }, 100, { offset: -50 }).play(ended);
  frames(4, 25);
  expect(target.x).toBeCloseTo(10, 0);
  expect(target.y).toBe(0);
  frames(6, 25);
  expect([target.y, ended.mock.calls.length]).toEqual([10, 1]);
});

test('later calls run once in the frame, with the last arguments, and those that never end wait', () => {
  const call = vi.fn();
  callLater(owner, call, 1);
  callLater(owner, call, 2);
  expect(call).not.toHaveBeenCalled();
  frames();
  expect(call.mock.calls).toEqual([[2]]);
  const warned = vi.spyOn(console, 'warn').mockImplementation(() => {});
  let calls = 0;
  const again = (): void => {
    if (++calls < 20) callLater(owner, again);
  };
  callLater(owner, again);
  frames();
  // Each of the eight rounds runs one call, which queues the next; what remains brings the
  // warning.
  expect([calls, warned.mock.calls.length]).toEqual([8, 1]);
  frames(2);
  // Eight more calls in the next frame make 16, and the last four fit into the one after.
  expect(calls).toBe(20);
  warned.mockRestore();
});
