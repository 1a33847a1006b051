import { TopCoinType } from '#src/Const/coins';
import type { Pairs } from '#src/Its/Goods';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { openItemsTip } from '../goods/detailTips';
import { dimondNotEnough, goldNotEough } from './shortage';

/** How many the player has of an item or currency. */
export function owned(id: number): number {
  return m.YMain.getCurrencyItemByType(id)?.num ?? m.bag_m.getBagNumByItemId(id);
}

/** An empty price can be paid, an absent one can't. */
export function canPay(price: Pairs | null | undefined): boolean {
  return price?.every(([id, amount]) => owned(id) >= amount) ?? false;
}

/** Whether the player can't pay. Tells him what is missing, and where it comes from. */
export function isShort(price: Pairs): boolean {
  const missing = price.find(([id, amount]) => owned(id) < amount);
  if (!missing) return false;
  const [id, amount] = missing;
  if (id === TopCoinType.diamond) dimondNotEnough();
  else if (id === TopCoinType.gold_coin) goldNotEough();
  else {
    refuse(`${m.st.GetItemName(id)}不足，还差${amount - owned(id)}`);
    void openItemsTip(id);
  }
  return true;
}
