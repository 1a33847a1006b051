import type { Label, Node } from '#engine';
import { Colors } from '#src/Const/Colors';
import { TopCoinSkin, TopCoinType } from '#src/Const/coins';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import type { IT_compound } from '#tables';
import { owned } from '../prices/purse';

interface Terms {
  readonly probabilityBox: Node;
  readonly probabilityText: Label;
  readonly gold_coin: Node;
}

/** Shows how likely a recipe succeeds, if it says so, and what it costs beside its materials. */
export function showTerms(
  { probabilityBox, probabilityText, gold_coin }: Terms,
  { probability = 0, show_prob, cost }: IT_compound,
  several = 1,
): void {
  probabilityBox.visible = show_prob === 1;
  probabilityText.text = `${probability / 100}%`;
  const [currency = 0, amount = 0] = cost ?? [];
  gold_coin.visible = currency > 0 && amount > 0;
  const price = amount * several;
  gold_coin.data = {
    icon: TopCoinSkin[currency] ?? TopCoinSkin[TopCoinType.gold_coin],
    num: { text: numTranfer(price, 0), ...(owned(currency) < price && { color: Colors.LOSS }) },
  };
}
