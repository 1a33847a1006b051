import { RichText } from '#engine';
import { QualityColor } from '#src/Const/QualityColor';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { escapeMarkup } from '#src/Torv/TorvEngine/utils/escapeMarkup';
import type { ChatLine } from '../ChatStore';
import { formatChatTime } from './chatText';

/** Where the parts of a line stand: on the player's own lines the head is at the right. */
const chat_posi_info = {
  other: { head: 3, headBg: 0, box: 121, bubble: 581, bubbleScale: -1, text: 142 },
  own: { head: 490, headBg: 487, box: 0, bubble: 0, bubbleScale: 1, text: 23 },
};

/** Beside the VIP badge, and without one. */
const nameX = { guest: 95, other: 0 };

const sizes = { short: { text: 32, bubble: 73 }, long: { text: 64, bubble: 105 } };
/** Room for the name above the bubble, and below it. */
const rest = 42;

/** Texts that are wider take two rows. */
const rowWidth = 420;
const fontSize = 22;
const ruler = new RichText();

const sizeOf = (line: ChatLine) => {
  RichTxt.setStyle(ruler, { fontSize, width: 480 });
  ruler.markup = markupOf(line);
  return ruler.contentWidth > rowWidth ? sizes.long : sizes.short;
};

/** Height of a line with everything that belongs to it. */
export const lineHeight = (line: ChatLine): number => sizeOf(line).bubble + rest;

/** What a line shows in the chat window. */
export function chatLineRecord(line: ChatLine) {
  const { nickname, vip_grade, time, headicon_id } = line;
  const isOwn = line.account_id === m.YMain.accountId;
  const at = isOwn ? chat_posi_info.own : chat_posi_info.other;
  const size = sizeOf(line);
  return {
    box1: {
      x: at.box,
      name: {
        text: isOwn ? '我' : nickname,
        color: isOwn ? '#62E643' : '#D6E6FD',
        x: vip_grade > 0 ? nameX.guest : nameX.other,
      },
      time: formatChatTime(time, Math.floor(DateUtil.serverTime / 1000)),
    },
    chat_bg: { x: at.bubble, scaleX: at.bubbleScale, height: size.bubble },
    chat_text: { x: at.text, height: size.text, markup: markupOf(line) },
    head_icon_bg: { x: at.headBg },
    head_icon: { x: at.head, skin: m.st.GetHeroHeadRes(headicon_id) ?? '' },
  };
}

/** Words show as typed; a shown item is a link to what it is. */
function markupOf({ goods_id: [item], msg_txt }: ChatLine): string {
  const row = item ? m.st.GetItemData(item) : undefined;
  if (!item) return RichTxt.HtmlDivFont(escapeMarkup(msg_txt), QualityColor[1], false, fontSize);
  const name = escapeMarkup(row?.name ?? msg_txt);
  return `<a href='${item}'><u>${RichTxt.HtmlDivFont(name, QualityColor[row?.rare ?? 1], false, fontSize)}</u></a>`;
}
