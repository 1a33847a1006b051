import type { vorlane_pt } from '#messages';
import { Colors } from '#src/Const/Colors';
import { TopCoinSkin } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import type { IT_mysterystoregoods } from '#tables';
import { canPay } from '../../Common/prices/purse';

/** Goods as they lie on a shelf. */
export interface MallGoodsCell {
  readonly row: IT_mysterystoregoods;
  readonly isSoldOut: boolean;
  /** What its cell shows, by the names of the nodes. */
  readonly look: ReturnType<typeof lookOf>;
}

/** Nothing, and a line in the log, for goods that the tables don't have. */
export function mallGoodsCell({ id, item_id, item_bought }: vorlane_pt.Pt_ItemList): MallGoodsCell[] {
  const row = m.st.getMallGoodsItem(id);
  if (row) return [{ row, isSoldOut: item_bought !== 0, look: lookOf(row, item_id, item_bought !== 0) }];
  ELog.e(m.st.getLanguage(Language.MALL_SHOP_ERR), id);
  return [];
}

function lookOf(
  { name, counts: [, count], price, rare }: IT_mysterystoregoods,
  item: number,
  isSoldOut: boolean,
) {
  const { src = '', rare: quality = 1 } = m.st.GetItemData(item) ?? {};
  const [money, amount] = price;
  return {
    ware_name: `${name}*${numTranfer(count)}`,
    skin: src,
    bgSkin: rareFrameSrc[quality] ?? rareFrameSrc[1] ?? '',
    goldicon: TopCoinSkin[money] ?? '',
    ItemPrice: {
      text: String(amount),
      color: isSoldOut || canPay([price]) ? Colors.WHITE : Colors.LOSS,
    },
    ifRare: Boolean(rare),
    ifSoldOut: isSoldOut,
  };
}
