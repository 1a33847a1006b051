import { HBox, Image, type Node, RichText, set } from '#engine';
import type { MainViewLayout } from '#layouts/Scenes/MainView';
import { QualityColor } from '#src/Const/QualityColor';
import { Tools } from '#src/core/utils/Tools';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { escapeMarkup } from '#src/Torv/TorvEngine/utils/escapeMarkup';
import { openItemsTip } from '../../Common/goods/detailTips';
import { showVipBadge } from '../../Common/people/vipBadge';
import type { ChatLine } from '../ChatStore';
import { channelPlate } from './channelPlate';
import { countMsgNum, rowsOf, titleOf } from './shortChatLines';

const titleColor = '#BFE8FF';
const textColor = '#B2B2B2';

/** Beside the channel. */
const textWidth = 482;
/** Room for the lines, from one edge of the strip to the other. */
const roomHeight = 82;
/** Of that in the chat window. */
const badgeSize = 0.65;

/** The last lines of all channels, on the main screen. */
export class ShortChat {
  constructor(
    private readonly ui: MainViewLayout,
    openChat: () => void,
  ) {
    ui.common_chat_pannel.on('click', openChat, this);
  }

  show(lines: readonly ChatLine[]): void {
    if (lines.length === 0) return;
    const box = this.ui.common_chat_vbox;
    for (const line of [...box.children]) line.destroy();
    for (const line of countMsgNum(lines)) box.addChild(this.creatMsgBox(line));
    // a badge or broad letters may make another row
    while (box.height > roomHeight && box.children.length > 1) box.children[0]?.destroy();
  }

  private creatMsgBox(line: ChatLine): Node {
    const box = set(new HBox(), { width: 553, gap: 4 });
    box.addChild(channelPlate(line.chat_type));
    const badge = new Image();
    showVipBadge(badge, line.vip_grade);
    if (badge.visible) set(box.addChild(badge), { scaleX: badgeSize, scaleY: badgeSize });
    const text = box.addChild(new RichText());
    const width = badge.visible ? textWidth - 60 : textWidth;
    RichTxt.setStyle(text, { width, leading: 3, paddingLeft: 5 });
    text.markup = markupOf(line);
    text.on('link', ({ href }) => void openItemsTip(Number(href)), this);
    return box;
  }
}

/** What players have written shows as typed; a shown item is a link. */
function markupOf(line: ChatLine): string {
  const write = (text: string, color: string): string =>
    RichTxt.HtmlDivFont(escapeMarkup(text), color, false, 22);
  const title = write(titleOf(line), titleColor);
  const [first, rest] = rowsOf(line);
  if (rest !== undefined) {
    // Chinese text breaks by itself, wherever the row ends
    const end = Tools.isChinese(rest.charAt(0)) ? '' : ' <br>';
    return title + write(first, textColor) + end + write(rest, textColor);
  }
  const [item] = line.goods_id;
  if (!item) return title + write(first, textColor);
  const color = QualityColor[m.st.GetItemData(item)?.rare ?? 1] ?? textColor;
  return `${title}<a href='${item}'>${write(first, color)}</a>`;
}
