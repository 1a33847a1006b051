import { Language } from '#src/Const/Language';
import { format } from '#src/Torv/TorvCore/utils/format';
import type { IT_marketGift, IT_marketItemgene, IT_mysterystoregoods } from '#tables';
import { owned } from '../../Common/prices/purse';
import type { DetailsView } from '../view/DetailsView';
import { coin } from './describePiece';

export type ShopGoods = IT_marketItemgene | IT_marketGift | IT_mysterystoregoods;

const tooDear = '#E43C2F';

/** What the player would buy: a gene, or an item by its id. */
export function contentOf(goods: ShopGoods | undefined) {
  if (!goods) return {};
  const gene = 'gene_commodity' in goods ? goods.gene_commodity?.[0] : undefined;
  const item = 'counts' in goods ? goods.counts[0] : goods.item?.[0]?.[0];
  return { gene, item };
}

/** What one purchase costs, and how many of the thing it brings. */
export interface Purchase {
  readonly price: readonly [currency: number, amount: number];
  readonly brings: number;
}

/** The first price counts. */
export const purchaseOf = (goods: ShopGoods): Purchase =>
  'counts' in goods
    ? { price: goods.price, brings: goods.counts[1] }
    : { price: goods.discount[0] ?? [0, 0], brings: goods.item?.[0]?.[1] ?? 1 };

/**
 * Adds what the player gets and pays, the price in red while he can't; with `maxCount` above 1 he chooses how many.
 */
export function addPrice(
  tip: DetailsView,
  { price: [currency, price], brings }: Purchase,
  maxCount = 1,
): void {
  const balance = owned(currency);
  const textFor = (count: number): string => {
    const amount = price * count;
    const text = amount > balance ? `<span color='${tooDear}'>${amount}</span>` : amount;
    const gets = brings > 1 ? `获得：${brings * count}<br/>` : '';
    return `${gets}${format(m.st.getLanguage(Language.COM_PRICE), coin(currency))} ${text}`;
  };
  const line = tip.comp_RichText(textFor(1));
  if (maxCount > 1) {
    const write = (count: number): void => {
      line.markup = textFor(count);
    };
    tip.compsQueue(tip.comp_Count(1, maxCount, write));
  }
  tip.compsQueue(line);
}
