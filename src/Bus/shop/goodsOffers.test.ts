import { expect, it } from 'vitest';
import type { IT_marketItemgene } from '#tables';
import { buysLeft, offerOf } from './goodsOffers';

/** A Wednesday. */
const now = new Date(2026, 5, 3, 12).getTime();
const at = (day: number, hour: number) => new Date(2026, 5, day, hour).getTime();

const goods = (limits: Partial<IT_marketItemgene>): IT_marketItemgene => ({ id: 1, discount: [], ...limits });
const bought = (goods_value: number, hoursAgo = 0) => ({
  goods_value,
  timestamp: now / 1000 - 3600 * hoursAgo,
});

it.each([
  ['without a limit', {}, bought(9), [undefined]],
  ['not yet for the last time', { permanent_purchase: 2 }, bought(1), [undefined]],
  ['for good', { permanent_purchase: 2 }, bought(2), []],
  ['for some hours', { buy: 1, buy_time: 7200 }, bought(1, 1), [at(3, 13)]],
  ['some hours ago', { buy: 1, buy_time: 7200 }, bought(1, 2), [undefined]],
  ['for the day', { daily_purchase: 1, daily_reply: 5 }, bought(1), [at(4, 5)]],
  ['for the week', { weekly_purchase: 1, weekly_reply: [1, 5] }, bought(1), [at(8, 5)]],
  ['until the same weekday', { weekly_purchase: 1, weekly_reply: [3, 5] }, bought(1), [at(10, 5)]],
] satisfies [string, Partial<IT_marketItemgene>, object, (number | undefined)[]][])(
  'goods that were bought up %s come back in time',
  (_, limits, record, resets) => {
    expect(offerOf(goods(limits), record, now).map(({ resetAt }) => resetAt)).toEqual(resets);
  },
);

it('the lasting limit counts before that of the week and the day', () => {
  const limits = { permanent_purchase: 9, weekly_purchase: 5, daily_purchase: 2 };
  expect(buysLeft(goods(limits), 1)).toBe(8);
  expect(buysLeft(goods({}), 1)).toBe(999);
});
