import type { Node } from '#engine';
import { ColorGroup } from '#src/Const/Colors';
import { TopCoinSkin, TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import type { IT_wishingwell } from '#tables';
import { offerDiamonds } from '../../Common/prices/offerDiamonds';
import { owned } from '../../Common/prices/purse';

/** Whether the player can't pay; then he is led to where diamonds are sold. */
export function isTooDear({ vow1, vow2 }: IT_wishingwell, times: number): boolean {
  const [currency, cost] = times === 1 ? vow1 : vow2;
  if (owned(currency) >= cost) return false;
  const { PRAY_BUYCHALLENGE_1, PRAY_BUYCHALLENGE_10, PRAY_LACKCHALLENGE } = Language;
  if (times === 1) offerDiamonds(PRAY_BUYCHALLENGE_1, cost);
  else
    offerDiamonds(
      PRAY_BUYCHALLENGE_10,
      cost,
      `[color='#ff0000']${m.st.getLanguage(PRAY_LACKCHALLENGE)}[-]<br>`,
    );
  return true;
}

/** Shows a price on its button, in red for whoever can't pay it; without one it is free. */
export function showCost(box: Node, price: readonly [currency: number, cost: number] | undefined): void {
  box.visible = price !== undefined;
  if (!price) return;
  const [currency, cost] = price;
  const { COLOR_WHITE, COLOR_RED } = ColorGroup;
  box.data = {
    icon: TopCoinSkin[currency] ?? TopCoinSkin[TopCoinType.gold_coin],
    num: { text: String(cost), color: owned(currency) >= cost ? COLOR_WHITE : COLOR_RED },
  };
}
