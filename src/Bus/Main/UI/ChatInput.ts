import { realClock, set } from '#engine';
import type { ChatLayout } from '#layouts/Scenes/chat';
import { type chatChannelType, maxChatLength, SPEAKING_FUNCTION } from '#src/Const/chatChannels';
import { QualityColor } from '#src/Const/QualityColor';
import { Toast } from '#src/core/utils/Toast';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { chatCheckMaskWord } from '../../Common/talk/maskWords';
import { busy } from '../../Common/touch/busy';
import { isSpeakable } from './chatText';

/** Kinds of what is sent. */
const words = 1;
const item = 2;

/** Time in ms between two lines of the player. */
const pause = 5000;

/** The field of the chat window, in which a line or an item waits to be sent. */
export class ChatInput {
  /** The item that waits; 0 for none. */
  private showItemId = 0;
  private isSendFast = false;

  /** `channel` tells where a line goes. */
  constructor(
    private readonly ui: ChatLayout,
    private readonly channel: () => chatChannelType,
  ) {
    ui.input_say.maxLength = maxChatLength;
    ui.input_say.on('input', this.checkLength, this);
    ui.input_say.on('enter', this.send, this);
    ui.btn_send.on('click', this.send, this);
  }

  write(text: string): void {
    this.showItemId = 0;
    set(this.ui.input_say, { text, color: QualityColor[1], editable: true });
  }

  /** Has an item wait, whose name stands in the field. */
  offer(itemId: number): void {
    const row = m.st.GetItemData(itemId);
    if (!row) return;
    this.showItemId = itemId;
    set(this.ui.input_say, { text: row.name, color: QualityColor[row.rare], editable: false });
  }

  /** Opens or closes the field; a closed one tells why, if there is a reason. */
  allow(isOpen: boolean, reason = '请输入内容'): void {
    set(this.ui.input_say, { editable: isOpen && !this.showItemId, prompt: reason });
  }

  private checkLength(): void {
    if (this.ui.input_say.text.length === maxChatLength) showTipsDownToUp('已超过字符限制', 22, true);
  }

  private async send(): Promise<void> {
    const { showItemId, ui } = this;
    const text = ui.input_say.text.trim();
    const fault = this.faultOf(text);
    if (fault) {
      Toast.Show(fault);
      return;
    }
    const { chat } = m.YMain;
    const channel = this.channel();
    await busy(ui.btn_send, async () => {
      this.write('');
      const answer = await (showItemId
        ? chat.ChatProto(channel, item, text, [showItemId])
        : chat.ChatProto(channel, words, chatCheckMaskWord(text)));
      explain(answer);
      if (!answer.ok) {
        // whoever types on already, or reads another channel, keeps what he has
        const isFree = !ui.input_say.typed && channel === this.channel();
        if (isFree && showItemId) this.offer(showItemId);
        else if (isFree) this.write(text);
        return;
      }
      this.isSendFast = true;
      realClock.once(pause, this, this.endPause);
    });
  }

  private endPause(): void {
    this.isSendFast = false;
  }

  /** Why a text can't be sent now. */
  private faultOf(text: string): string | undefined {
    if (!text) return '输入字符不能为空';
    if (this.isSendFast) return '距离上次发言不足5秒';
    if (!m.YMain.isOpen(SPEAKING_FUNCTION)) {
      const [heroes, level] = m.st.getFuncOpenLvLimit(SPEAKING_FUNCTION) ?? [];
      return `需要${heroes}角色达到${level}级可发言`;
    }
    return isSpeakable(text) ? undefined : '只能输入数字字母汉字';
  }
}
