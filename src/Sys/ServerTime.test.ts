/*
 * Drives `ServerTime` through simulated seconds against a faked server. The tests share one
 * `ServerTime` and one `realClock`, which run on from test to test while the date returns to
 * `start`, so their order and the seconds they pass matter.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { realClock } from '#engine';
import { ServerTime } from './ServerTime';

// The rest of the engine needs a page.
vi.mock('#engine', () => vi.importActual('../../engine/time/clocks'));

const start = 1_700_000_000;
/** What the server answers besides the time. */
let told: { readonly new_day?: number; readonly new_week?: number } = {};
/**
 * Replies within the call, so the time is already set when `init` returns.
 */
const request = vi.fn((_id, _payload, onReply) => onReply({ data: { time: Date.now() / 1000, ...told } }));
Object.assign(m, { netMgr: { request } });

/**
 * Moves date and clock together, the date first, so that each beat sees its own second.
 */
const pass = (seconds: number): void => {
  for (let second = 0; second < seconds; second++) {
    vi.advanceTimersByTime(1000);
    realClock.advance(1000);
  }
};

beforeEach(() => vi.useFakeTimers({ now: start * 1000 }));
afterEach(() => vi.useRealTimers());

it('asks for the time once at the start and every ten minutes, and beats each second', () => {
  const beat = vi.fn();
  ServerTime.on(beat);
  ServerTime.init();
  ServerTime.init();
  expect(request).toHaveBeenCalledTimes(1);
  expect(ServerTime.serverTime).toBe(start * 1000);
  pass(610);
  expect(request).toHaveBeenCalledTimes(2);
  ServerTime.off(beat);
  const { length } = beat.mock.calls;
  expect(length).toBeGreaterThanOrEqual(600);
  pass(1);
  expect(beat).toHaveBeenCalledTimes(length);
});

it('begins a day when the server does, and asks for the end of the next', () => {
  const begun = vi.fn();
  ServerTime.newDay.add(begun);
  // The first test used 611 seconds, so the next regular question, at 1200, comes about 589
  // seconds into this one and brings these ends.
  told = { new_day: start + 605, new_week: start + 605 };
  pass(602);
  expect([ServerTime.untilNewDay, begun.mock.calls.length]).toEqual([3, 0]);
  // Set before second 605, when the turn of the day asks again at once.
  told = { new_day: start + 90_000, new_week: start + 600_000 };
  pass(10);
  expect(begun).toHaveBeenCalledTimes(1);
  expect([ServerTime.nextDay, ServerTime.nextWeek]).toEqual(
    [start + 90_000, start + 600_000].map((s) => s * 1000),
  );
});

it("takes 05:00 of the device's own zone where the server doesn't tell", () => {
  told = {};
  pass(601);
  const next = [ServerTime.nextDay, ServerTime.nextWeek].map((time) => new Date(time));
  expect(next.map((day) => day.getHours())).toEqual([5, 5]);
  expect(next[1]?.getDay()).toBe(1);
  // 25 hours, as a day on which clocks go back is that long.
  expect(ServerTime.untilNewDay).toBeLessThanOrEqual(25 * 3600);
});
