import { giftOnSale } from '#src/Bus/shop/giftChains';
import type { IT_marketGift, IT_marketItemgene } from '#tables';
import { countedSince, type Period, times } from '../common/counts';
import { sell } from '../common/offers';
import { meets } from '../common/standing';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';

type Row = IT_marketGift | IT_marketItemgene;
type Limit = readonly [most: number, period: Period];

/** The shop: gifts of the day, supplies and genes. Their ids tell them apart. */
export default {
  handlers: {
    10340001: ({ id, value }, client) => {
      const { cfg_marketGift, cfg_marketItemgene } = client.game.st.table;
      const gift = cfg_marketGift.rows.get(String(id));
      const goods = cfg_marketItemgene.rows.get(String(id));
      if (gift) sellGift(client, gift, value);
      else if (goods) sellGoods(client, goods, value);
      else throw new Refusal(ErrorCode.BAD_REQUEST);
      return {};
    },

    10340002: (_, client) => {
      const { cfg_marketGift, cfg_marketItemgene } = client.game.st.table;
      const rows: Row[] = [...cfg_marketGift.rows.values(), ...cfg_marketItemgene.rows.values()];
      return { buy_list: rows.flatMap((row) => recordOf(client, row)) };
    },
  },
} satisfies Feature;

const keyOf = (id: number): string => `goods ${id}`;

/** Only the next gift of a chain is on sale. */
function sellGift(client: Client, gift: IT_marketGift, several: number): void {
  const { id, shop_grid, discount, item: items, daily_purchase } = gift;
  const all = [...client.game.st.table.cfg_marketGift.rows.values()];
  const chain = all.filter((row) => row.shop_grid === shop_grid);
  const next = giftOnSale(chain, (one) => times(client, keyOf(one), 'day'));
  if (next?.id !== id) throw new Refusal(ErrorCode.NO_PURCHASE_LEFT);
  const price = discount.filter(([, amount]) => amount > 0);
  sell(client, { key: keyOf(id), price, goods: { items }, limit: [daily_purchase, 'day'] }, several);
}

function sellGoods(client: Client, goods: IT_marketItemgene, several: number): void {
  const { id, item: items = [], gene_commodity = [], hero_id, buy_lv } = goods;
  const { player } = client;
  if (!meets(player, buy_lv)) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
  if (hero_id && !player.heroes.some((hero) => hero_id.includes(hero.hero_id))) {
    throw new Refusal(ErrorCode.GENE_UNFIT);
  }
  const genes = gene_commodity.map(([gene, star, level]) => [gene, star, level, 1] as const);
  sell(
    client,
    { key: keyOf(id), price: goods.discount, goods: { items, genes }, limit: limitOf(goods) },
    several,
  );
}

/** How many were bought in the present period; nothing of one that has passed. */
function recordOf(client: Client, row: Row) {
  const limit = limitOf(row);
  const goods_value = limit ? times(client, keyOf(row.id), limit[1]) : 0;
  if (!limit || goods_value === 0) return [];
  const isOnSale = 'shop_grid' in row && goods_value < limit[0];
  return [
    {
      goods_id: row.id,
      goods_value,
      timestamp: isOnSale ? 0 : countedSince(client, keyOf(row.id), limit[1]),
    },
  ];
}

/** How often goods can be bought, and within what time. */
function limitOf(row: Row): Limit | undefined {
  const { permanent_purchase, daily_purchase, weekly_purchase, buy, buy_time }: Partial<IT_marketItemgene> =
    row;
  if (permanent_purchase) return [permanent_purchase, 'ever'];
  if (daily_purchase) return [daily_purchase, 'day'];
  if (weekly_purchase) return [weekly_purchase, 'week'];
  return buy && buy_time ? [buy, { seconds: buy_time }] : undefined;
}
