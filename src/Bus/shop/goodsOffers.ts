import type { IT_marketItemgene } from '#tables';

/** Goods as the shop shows them. */
export interface GoodsOffer {
  readonly row: IT_marketItemgene;
  /** When sold-out goods come back, in ms since 1970. */
  readonly resetAt?: number;
}

/** How many were bought in the present period, and when, in seconds since 1970. */
export interface GoodsRecord {
  readonly goods_value: number;
  readonly timestamp: number;
}

/** Now by the server's clock, and when its day and week end, which bring goods back; in ms since 1970. */
export interface ShopTimes {
  readonly now: number;
  readonly nextDay: number;
  readonly nextWeek: number;
}

/** The most of goods without a limit that are bought at once. */
const unlimited = 999;

/** Nothing for goods that are sold out for good. */
export function offerOf(
  row: IT_marketItemgene,
  record: GoodsRecord | undefined,
  times: ShopTimes,
): GoodsOffer[] {
  const { permanent_purchase, buy, buy_time = 0, daily_purchase, weekly_purchase } = row;
  const { goods_value: bought = 0, timestamp = 0 } = record ?? {};
  if (permanent_purchase && record) return permanent_purchase > bought ? [{ row }] : [];
  if (buy) {
    const resetAt = 1000 * (timestamp + buy_time);
    return [bought < buy || resetAt <= times.now ? { row } : { row, resetAt }];
  }
  if (daily_purchase) return [bought < daily_purchase ? { row } : { row, resetAt: times.nextDay }];
  if (weekly_purchase) return [bought < weekly_purchase ? { row } : { row, resetAt: times.nextWeek }];
  return [{ row }];
}

/** How many more can be bought. */
export function buysLeft(row: IT_marketItemgene, bought: number): number {
  const { permanent_purchase, weekly_purchase, daily_purchase, buy } = row;
  const limit = permanent_purchase || weekly_purchase || daily_purchase || buy;
  return limit ? limit - bought : unlimited;
}
