import { expect, it } from 'vitest';
import type { IT_marketItemgene } from '#tables';
import { buysLeft, offerOf } from './goodsOffers';

/** A Wednesday, before the shop's day ends. */
const at = (day: number, hour: number) => new Date(2026, 5, day, hour).getTime();
const now = at(3, 3);
const times = { now, nextDay: at(3, 5), nextWeek: at(8, 5) };

const goods = (limits: Partial<IT_marketItemgene>): IT_marketItemgene => ({ id: 1, discount: [], ...limits });
const bought = (goods_value: number, hoursAgo = 0) => ({
  goods_value,
  timestamp: now / 1000 - 3600 * hoursAgo,
});

it.each([
  ['without a limit', {}, bought(9), [undefined]],
  ['not yet for the last time', { permanent_purchase: 2 }, bought(1), [undefined]],
  ['for good', { permanent_purchase: 2 }, bought(2), []],
  ['for some hours', { buy: 1, buy_time: 7200 }, bought(1, 1), [at(3, 4)]],
  ['some hours ago', { buy: 1, buy_time: 7200 }, bought(1, 2), [undefined]],
  ['for the day', { daily_purchase: 1 }, bought(1), [at(3, 5)]],
  ['for the week', { weekly_purchase: 1 }, bought(1), [at(8, 5)]],
] satisfies [string, Partial<IT_marketItemgene>, object, (number | undefined)[]][])(
  'goods that were bought up %s come back in time',
  (_, limits, record, resets) => {
    expect(offerOf(goods(limits), record, times).map(({ resetAt }) => resetAt)).toEqual(resets);
  },
);

it('the lasting limit counts before that of the week and the day', () => {
  const limits = { permanent_purchase: 9, weekly_purchase: 5, daily_purchase: 2 };
  expect(buysLeft(goods(limits), 1)).toBe(8);
  expect(buysLeft(goods({}), 1)).toBe(999);
});
