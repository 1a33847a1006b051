import { RichText } from '#engine';
import { Colors } from '#src/Const/Colors';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';

/** Something said, as `chatLine` shows it. */
export interface Spoken {
  /** By the player himself. */
  readonly isOwn: boolean;
  readonly nickname: string;
  readonly vip_grade: number;
  /** When, in words. */
  readonly time: string;
  /** Class of whoever speaks. */
  readonly headicon_id: number;
  readonly markup: string;
}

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
export const bubbleFont = 22;
const ruler = new RichText();

function sizeOf(markup: string) {
  RichTxt.setStyle(ruler, { fontSize: bubbleFont, width: 480 });
  ruler.markup = markup;
  return ruler.contentWidth > rowWidth ? sizes.long : sizes.short;
}

/** What a line shows in a chat, and how high it is with everything that belongs to it. */
export function bubbleRecord({ isOwn, nickname, vip_grade, time, headicon_id, markup }: Spoken) {
  const at = isOwn ? chat_posi_info.own : chat_posi_info.other;
  const size = sizeOf(markup);
  const record = {
    box1: {
      x: at.box,
      name: {
        text: isOwn ? '我' : nickname,
        color: isOwn ? Colors.GAIN : '#D6E6FD',
        x: vip_grade > 0 ? nameX.guest : nameX.other,
      },
      time,
    },
    chat_bg: { x: at.bubble, scaleX: at.bubbleScale, height: size.bubble },
    chat_text: { x: at.text, height: size.text, markup },
    head_icon_bg: { x: at.headBg },
    head_icon: { x: at.head, skin: m.st.GetHeroHeadRes(headicon_id) ?? '' },
  };
  return { record, height: size.bubble + rest };
}
