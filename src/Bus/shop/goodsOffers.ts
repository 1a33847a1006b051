import type { IT_marketItemgene } from '#tables';

/** Goods as the shop shows them. */
export interface GoodsOffer {
  readonly row: IT_marketItemgene;
  /** When sold-out goods come back, in ms by the device's clock. */
  readonly resetAt?: number;
}

/** How many were bought in the present period, and when, in seconds since 1970. */
export interface GoodsRecord {
  readonly goods_value: number;
  readonly timestamp: number;
}

/** The most of goods without a limit that are bought at once. */
const unlimited = 999;

/** Nothing for goods that are sold out for good. */
export function offerOf(row: IT_marketItemgene, record?: GoodsRecord, now = Date.now()): GoodsOffer[] {
  const { permanent_purchase, buy, buy_time = 0, daily_purchase, weekly_purchase } = row;
  const { goods_value: bought = 0, timestamp = 0 } = record ?? {};
  if (permanent_purchase && record) return permanent_purchase > bought ? [{ row }] : [];
  if (buy) {
    const resetAt = 1000 * (timestamp + buy_time);
    return [bought < buy || resetAt <= now ? { row } : { row, resetAt }];
  }
  if (daily_purchase) return [bought < daily_purchase ? { row } : { row, resetAt: nextDay(row, now) }];
  if (weekly_purchase) return [bought < weekly_purchase ? { row } : { row, resetAt: nextWeek(row, now) }];
  return [{ row }];
}

/** How many more can be bought. */
export function buysLeft(row: IT_marketItemgene, bought: number): number {
  const { permanent_purchase, weekly_purchase, daily_purchase, buy } = row;
  const limit = permanent_purchase || weekly_purchase || daily_purchase || buy;
  return limit ? limit - bought : unlimited;
}

/** The hour of the reset, after the next midnight. */
const nextDay = ({ daily_reply = 0 }: IT_marketItemgene, now: number): number =>
  midnight(now, 1, daily_reply);

/** On the day of the reset itself that of the next week. */
function nextWeek({ weekly_reply: [weekday, hour] = [1, 0] }: IT_marketItemgene, now: number): number {
  const days = (weekday - new Date(now).getDay() + 7) % 7;
  return midnight(now, days || 7, hour);
}

/** An hour of the day that is so many days ahead. */
function midnight(now: number, days: number, hour: number): number {
  const day = new Date(now);
  day.setDate(day.getDate() + days);
  return day.setHours(hour, 0, 0, 0);
}
