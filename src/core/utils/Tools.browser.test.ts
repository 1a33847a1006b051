/*
 * Checks the texts that Tools makes of times and large numbers, above all at their limits, and its
 * click guard on a clock moved by hand.
 */
import { expect, it } from 'vitest';
import { realClock } from '#engine';
import { Tools } from './Tools';

// 3599.7 is rounded to 3600 before it is split, so it gives a full hour and not 60 seconds.
it.each([
  [0, '00:00:00', '00时00分00秒'],
  [3725, '01:02:05', '01时02分05秒'],
  [3599.7, '01:00:00', '01时00分00秒'],
  [86_400, '1天00:00:00', '1天00时00分00秒'],
  [90_061, '1天01:01:01', '1天01时01分01秒'],
  [-1, '00:00:00', '00时00分00秒'],
  [null, undefined, undefined],
])('writes %d seconds', (seconds, colons, units) => {
  expect(Tools.formatSecondsToTime(seconds)).toBe(colons);
  expect(Tools.formatSecondsToTime(seconds, 1)).toBe(units);
});

it('writes dates', () => {
  // Built from local parts because the formatter reads local ones, so the result does not hang on
  // the time zone; month 2 is March.
  const seconds = new Date(2024, 2, 5, 9, 7, 3).getTime() / 1000;
  expect(Tools.formatTimeStampToDate(seconds)).toBe('2024年3月5日 09:07');
  expect(Tools.formatTimeStampToDate(seconds, 1)).toBe('09:07:03');
});

it.each([
  [99_999, '99999', '99999'],
  [100_000, '10万', '10万'],
  [99_999_999, '9999万', '9999万'],
  [100_000_000, '1亿', '1.000亿'],
  [234_567_890, '2亿', '2.346亿'],
])('shortens %d', (value, whole, exact) => {
  expect(Tools.formatGreaterNumber(value)).toBe(whole);
  expect(Tools.formatMillonKeepFourDigit(value)).toBe(exact);
});

// The calls come at 0, 500, 2400 and 4400 ms. The third is fast because the second, though fast
// itself, restarted the wait; a gap of exactly 2000 is no longer fast.
it('takes a quick series of clicks as fast from the second on', () => {
  const clicks = [0, 500, 1900, 2000].map((pause) => {
    realClock.advance(pause);
    return Tools.isFastClick();
  });
  expect(clicks).toEqual([false, true, true, false]);
});
