import { Colors } from '#src/Const/Colors';
import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { format } from '#src/Torv/TorvCore/utils/format';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { coverWhile } from '../touch/coverWhile';
import { canPay, isShort } from './purse';

/** Purchases of entries today, as the replies of fights tell them. */
interface Purchases {
  readonly buy_num: number;
  /** The most that can be bought; the VIP grade's limit when the server doesn't say. */
  readonly buy_total?: number | undefined;
}

/**
 * Asks the player whether he pays for one more entry to a kind of instance, and runs `buy` if he does. True when it
 * was bought. `isEntering`: he wanted to go in and has no entry left.
 */
export async function buyEntry(
  mode: number,
  { buy_num, buy_total }: Purchases,
  buy: () => Promise<Answer<unknown>>,
  isEntering = false,
): Promise<boolean> {
  const price = entryPrice(mode, buy_num);
  if (price === undefined) {
    ELog.e('此副本未配置购买价格， 副本表id为: ', mode);
    return false;
  }
  const limits = m.st.getCopyOneData(mode)?.challenge_buy;
  const limit = limits?.[m.vip.vipGrade] ?? limits?.at(-1);
  const left = Math.max(0, (buy_total ?? limit?.[1] ?? 0) - buy_num);
  if (buy_total !== undefined && left === 0) {
    refuse(m.st.getLanguage(Language.COM_LACKBUYNUM));
    return false;
  }
  const cost = [[TopCoinType.diamond, price]] as const;
  const lack = isEntering
    ? `[color='${Colors.RED}']${m.st.getLanguage(Language.COM_LACKCHALLENGE)}[-]<br>`
    : '';
  const offer = isEntering ? Language.COM_BUYCHALLENGE2 : Language.COM_BUYCHALLENGE;
  const lines = [line(offer, price, left > 0 && canPay(cost)), line(Language.COM_BUYNUM, left, left > 0)];
  if (!(await isWanted(lack + lines.join('<br>'))) || isShort(cost)) return false;
  // the next price is known when it ends
  const answer = await coverWhile(buy(), '购买中…');
  explain(answer);
  return answer.ok;
}

/** Diamonds that the next entry to a kind of instance costs, after so many purchases today. */
export function entryPrice(mode: number, buy_num: number): number | undefined {
  const prices = m.st.getCopyOneData(mode)?.challenge_price;
  return (prices?.[buy_num] ?? prices?.at(-1))?.[1];
}

/** A text with its number, which is red when it stands in the way. */
function line(text: number, value: number, isFine: boolean): string {
  const written = format(m.st.getLanguage(text), value);
  return isFine ? written : written.replace(Colors.FRONT_GREEN, Colors.RED);
}

function isWanted(content: string): Promise<boolean> {
  return new Promise((settle) => {
    const sureBtn = { cb: () => settle(true) };
    void m.common_tips.showTipsDialog({ content, sureBtn, cancelBtn: {}, onClose: () => settle(false) });
  });
}
