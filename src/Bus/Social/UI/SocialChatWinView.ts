import { realClock } from '#engine';
import { SocialChatWinViewLayout } from '#layouts/Scenes/Social/SocialChatWinView';
import type { vorlane_pt } from '#messages';
import { ResConfig } from '#src/Config/ResConfig';
import { QualityColor } from '#src/Const/QualityColor';
import { Tools } from '#src/core/utils/Tools';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { escapeMarkup } from '#src/Torv/TorvEngine/utils/escapeMarkup';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { PopupView } from '../../Common/pages/PopupView';
import { showVipBadge } from '../../Common/people/vipBadge';
import { bubbleFont, bubbleRecord, type Spoken } from '../../Common/talk/bubbles';
import { chatCheckMaskWord } from '../../Common/talk/maskWords';

/** Every so many ms another line may be said. */
const pause = 2000;

/** What the player and somebody else tell each other. */
export class SocialChatWinView extends PopupView<SocialChatWinViewLayout> {
  static readonly _name = 'SocialChatWinView';
  static readonly layout = SocialChatWinViewLayout;
  static readonly ress = [
    ResConfig.engineUIRes.atlas.headicon,
    'res/atlas/uiRes/chat.atlas',
    'res/atlas/uiRes/vip.atlas',
  ];
  protected override readonly follows = [m.social_m.model.talk.changed];
  /** A line was said since the last beat of the pause. */
  private isCD = false;
  private lines: readonly Spoken[] = [];
  private heights: readonly number[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list, input_say, btn_send } = this.ui;
    btn_send.on('click', this.send, this);
    input_say.on('enter', this.send, this);
    list.lineLength = (index) => this.heights[index] ?? 0;
    list.renderHandler = (cell, index) => {
      showVipBadge(cell.getChildByName('box1').getChildByName('vip'), this.lines[index]?.vip_grade ?? 0);
    };
  }

  override afterShow(): void {
    super.afterShow();
    this.ui.input_say.text = '';
    realClock.clear(this, this.endPause);
    realClock.loop(pause, this, this.endPause);
  }

  override afterHide(): void {
    this.ui.input_say.text = '';
    realClock.clear(this, this.endPause);
    super.afterHide();
  }

  protected override draw(): void {
    const { role_name = '', private_chat_txt = [] } = m.social_m.model.talk.value ?? {};
    this.popup?.updateTitle(role_name);
    this.lines = private_chat_txt.map(spokenOf);
    const bubbles = this.lines.map(bubbleRecord);
    this.heights = bubbles.map(({ height }) => height);
    const { list, box_none } = this.ui;
    box_none.visible = this.lines.length === 0;
    list.fill(bubbles.map(({ record }) => record));
    list.scrollTo(this.lines.length - 1);
  }

  private endPause(): void {
    this.isCD = false;
  }

  private async send(): Promise<void> {
    const { input_say, btn_send } = this.ui;
    const { text } = input_say;
    const partner = m.social_m.model.talk.value?.role_id;
    if (!text.trim()) refuse('输入内容不能为空');
    else if (this.isCD) refuse('你说话太快了');
    else if (partner) {
      await this.press(
        btn_send,
        async () => {
          this.isCD = true;
          input_say.text = '';
          const answer = await m.social_m.model.sendChatMsg(partner, chatCheckMaskWord(text));
          // whoever types on already, or talks with somebody else, keeps what he has
          const isOpen = m.social_m.model.isTalkingWith(partner);
          if (!answer.ok && isOpen && !input_say.typed) input_say.text = text;
          return answer;
        },
        0,
      );
    }
  }
}

/** Only the player's own VIP grade is known. */
function spokenOf({ role_id, time, msg_txt, ...line }: vorlane_pt.Pt_private_chat_txt): Spoken {
  const isOwn = role_id === m.YMain.plyId;
  return {
    ...line,
    isOwn,
    vip_grade: isOwn ? m.vip.vipGrade : 0,
    time: Tools.formatTimeStampToDate(time),
    markup: RichTxt.HtmlDivFont(escapeMarkup(msg_txt), QualityColor[1], false, bubbleFont),
  };
}
