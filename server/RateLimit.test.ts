/*
 * Checks that a used-up limit opens again after a full period, and also when the system clock
 * jumps back by more than one; only `Date` is faked.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { RateLimit } from './RateLimit';

afterEach(() => void vi.useRealTimers());

it.each([
  ['is over', 60_000],
  ['began on a clock that was ahead', -3_600_000],
])('gives the uses back when the period %s', (_, passed) => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const limit = new RateLimit<string>(1, 60_000);
  const take = () => limit.take('somebody');
  expect([take(), take()]).toEqual([true, false]);
  vi.setSystemTime(Date.now() + passed);
  expect([take(), take()]).toEqual([true, false]);
});
