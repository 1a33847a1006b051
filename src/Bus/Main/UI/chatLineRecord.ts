import { QualityColor } from '#src/Const/QualityColor';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { escapeMarkup } from '#src/Torv/TorvEngine/utils/escapeMarkup';
import { bubbleFont, bubbleRecord } from '../../Common/talk/bubbles';
import type { ChatLine } from '../ChatStore';
import { formatChatTime } from './chatText';

/** What a line shows in the chat window, and how high it is. */
export function chatLineRecord(line: ChatLine) {
  const { account_id, time, ...rest } = line;
  return bubbleRecord({
    ...rest,
    isOwn: account_id === m.YMain.accountId,
    time: formatChatTime(time, Math.floor(DateUtil.serverTime / 1000)),
    markup: markupOf(line),
  });
}

/** Words show as typed; a shown item is a link to what it is. */
function markupOf({ goods_id: [item], msg_txt }: ChatLine): string {
  const row = item ? m.st.GetItemData(item) : undefined;
  if (!item) return RichTxt.HtmlDivFont(escapeMarkup(msg_txt), QualityColor[1], false, bubbleFont);
  const name = escapeMarkup(row?.name ?? msg_txt);
  return `<a href='${item}'><u>${RichTxt.HtmlDivFont(name, QualityColor[row?.rare ?? 1], false, bubbleFont)}</u></a>`;
}
