import type { IT_marketItemgene } from '#tables';
import type { Period } from '../common/counts';
import { sell } from '../common/offers';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { amount, given, rowOf } from '../game/given';

/** The supply shop. */
export default {
  handlers: {
    10340001: given({ id: rowOf('cfg_marketItemgene'), value: amount }, ({ id, value }, client) => {
      const row = client.game.st.getMakertGenensData(id);
      if (!row?.item) throw new Refusal(ErrorCode.UNKNOWN_REQUEST);
      const { item: items, discount: price } = row;
      sell(client, { key: `goods ${id}`, price, goods: { items }, limit: limitOf(row) }, value);
      return {};
    }),
  },
} satisfies Feature;

/** How often goods can be bought, and within what time. */
function limitOf(row: IT_marketItemgene): readonly [most: number, period: Period] | undefined {
  const { permanent_purchase, daily_purchase, weekly_purchase, buy, buy_time } = row;
  if (permanent_purchase) return [permanent_purchase, 'ever'];
  if (daily_purchase) return [daily_purchase, 'day'];
  if (weekly_purchase) return [weekly_purchase, 'week'];
  return buy && buy_time ? [buy, { seconds: buy_time }] : undefined;
}
