import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startGame } from '../../test/testGame';
import { count, times } from './counts';
import { Deed, happened, progress } from './deeds';

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 6, 4, 59, 59) }));
afterEach(() => void vi.useRealTimers());

it('counts a deed for every goal that names it, for those of a day until five', () => {
  const client = startGame({});
  const { game } = client;
  const goals = [
    { deed: Deed.kill },
    { deed: Deed.kill, of: 60001 },
    { deed: Deed.kill, of: 60002 },
    { deed: Deed.kill, daily: true },
    { deed: Deed.kill, from: 3 },
  ];
  const read = () => goals.map((goal) => progress(client, goal));
  game.change(() => happened(client, Deed.kill, 4, 60001));
  expect(read()).toEqual([4, 4, 0, 4, 1]);
  vi.setSystemTime(new Date(2026, 4, 6, 5));
  game.change(() => happened(client, Deed.kill));
  expect(read()).toEqual([5, 4, 0, 1, 2]);
});

it('forgets a count with its week, its run or its seconds', () => {
  const client = startGame({});
  const periods = ['week', 'ever', { run: 1 }, { seconds: 60 }] as const;
  const read = () => periods.map((period) => times(client, 'bought', period));
  client.game.change(() => {
    for (const period of periods) count(client, 'bought', period, 2);
  });
  vi.setSystemTime(Date.now() + 59_000);
  expect(read()).toEqual([2, 2, 2, 2]);
  vi.setSystemTime(Date.now() + 1000);
  expect(read()).toEqual([2, 2, 2, 0]);
  expect(times(client, 'bought', { run: 2 })).toBe(0);
  vi.setSystemTime(new Date(2026, 4, 11, 4));
  expect(read()).toEqual([2, 2, 2, 0]);
  vi.setSystemTime(new Date(2026, 4, 11, 5));
  expect(read()).toEqual([0, 2, 2, 0]);
});
