import { ColorGroup } from '#src/Const/Colors';
import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { format } from '#src/Torv/TorvCore/utils/format';
import { owned } from './purse';

/** Leads whoever can't pay to where diamonds are sold; the text names the cost, in red when there are fewer diamonds. */
export function offerDiamonds(text: number, cost: number, before = ''): void {
  const offer = before + format(m.st.getLanguage(text), cost);
  const isShort = cost > owned(TopCoinType.diamond);
  void m.common_tips.showTipsDialog({
    content: `${isShort ? offer.replace(ColorGroup.FRONT_GREEN, ColorGroup.COLOR_RED) : offer}<br>`,
    sureBtn: { btnName: m.st.getLanguage(Language.COM_CONFIRM), cb: () => void m.shop.showReChargeView() },
    cancelBtn: {},
  });
}
