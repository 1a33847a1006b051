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

/** The first price counts. */
function priceOf(goods: ShopGoods): readonly [currency: number, amount: number] {
  return ('counts' in goods ? goods.price : goods.discount[0]) ?? [0, 0];
}

/** Adds the price of goods, red while the player can't pay; with `maxCount` above 1 he chooses how many. */
export function addPrice(tip: DetailsView, goods: ShopGoods, maxCount = 1): void {
  const [currency, price] = priceOf(goods);
  const balance = owned(currency);
  const textFor = (count: number): string => {
    const amount = price * count;
    const text = amount > balance ? `<span color='${tooDear}'>${amount}</span>` : amount;
    return `${format(m.st.getLanguage(Language.COM_PRICE), coin(currency))} ${text}`;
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
