import { afterEach, expect, it, vi } from 'vitest';
import { dayStart } from './clock';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

it.each([
  ['Asia/Shanghai', '2026-06-07T21:00Z'],
  ['UTC', '2026-06-07T05:00Z'],
  ['America/New_York', '2026-06-07T09:00Z'],
])('the day begins at 05:00 in %s', (zone, begin) => {
  vi.stubEnv('TZ', zone);
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-06-08T00:00Z') });
  expect(dayStart()).toBe(Date.parse(begin) / 1000);
});
