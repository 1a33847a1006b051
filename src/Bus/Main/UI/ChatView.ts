import { ChatLayout } from '#layouts/Scenes/chat';
import { BOTTOM_Y, ChartChanelLabel, type ChatUpdate, chatChannelType } from '#src/Const/chatChannels';
import { LayerType } from '#src/Const/LayerType';
import { openItemsTip } from '../../Common/goods/detailTips';
import { LiveView } from '../../Common/pages/LiveView';
import { showVipBadge } from '../../Common/people/vipBadge';
import type { ChatLine } from '../ChatStore';
import { ChatInput } from './ChatInput';
import { chatLineRecord } from './chatLineRecord';
import { systemLineBox } from './systemLineBox';

const { allChannel, nation, sect, team, crossZone, system } = chatChannelType;

/** Channels in which nobody writes, and what stands in the field there. */
const silent: { readonly [channel: number]: string } = {
  [allChannel]: '综合频道禁止发言',
  [crossZone]: '功能正在开发中',
  [system]: '系统频道禁止发言',
};

/** Channels of a group: what somebody reads who is in none, and the view in which he finds one. */
const groups: { readonly [channel: number]: { missing: string; way: string; view: number } } = {
  [sect]: { missing: '加入兵团才可以聊天哦', way: '点击创建或加入兵团', view: 391901 },
  [team]: { missing: '加入队伍才可以聊天哦', way: '点击创建或加入队伍', view: 391805 },
};

/** The chat: what is said in a channel, and a field to add something. */
export class ChatView extends LiveView<ChatLayout> {
  static readonly _name = 'ChatView';
  static readonly layout = ChatLayout;
  static readonly ress = ['res/atlas/uiRes/vip.atlas'];
  override layerType = LayerType.TopUILayer;
  protected override readonly follows = [m.YMain.chat.changed, m.YMain.chat.viable.changed];
  private curChanel = nation;
  /** In the order of their tabs. */
  private arrChanel = [nation, sect, team, system];
  private lines: readonly ChatLine[] = [];
  private heights: readonly number[] = [];
  private input: ChatInput | undefined;

  override onInit(): void {
    const { ui } = this;
    this.input = new ChatInput(ui, () => this.curChanel);
    for (const node of [ui.bg, ui.bg_black, ui.img_back, ui.img_close]) node.on('click', this.close, this);
    ui.lab_tip_2.on('click', this.findGroup, this);
    ui.list_channel.pointerHandler = ({ kind }, index) => {
      const channel = this.arrChanel[index];
      if (kind === 'click' && channel !== undefined) this.selectChanel(channel);
    };
    ui.list_content.lineLength = (index) => this.heights[index] ?? 0;
    ui.list_content.renderHandler = (cell, index) => {
      showVipBadge(cell.getChildByName('box1').getChildByName('vip'), this.lines[index]?.vip_grade ?? 0);
      cell.getChildByName('chat_text').on('link', this.showItem, this);
    };
  }

  override onShow(): void {
    super.onShow();
    this.ui.chat_area_long.bottom = BOTTOM_Y;
  }

  override onUpdateUI({ posY, isUpdateChanel, chanel, itemId, msg }: ChatUpdate = {}): void {
    if (posY) this.ui.chat_area_long.bottom = posY;
    const open = [...m.main_m.chatChanelMap].filter(([, isOn]) => isOn).map(([channel]) => channel);
    if (isUpdateChanel && open.length > 0) this.arrChanel = open;
    if (chanel !== undefined) this.selectChanel(chanel);
    if (itemId) this.input?.offer(itemId);
    else if (msg) this.input?.write(msg);
    this.redraw();
  }

  /** Also asks whether the player has a place there by now. */
  protected override load() {
    return m.YMain.chat.viable.load();
  }

  protected override draw(): void {
    const { ui, curChanel } = this;
    const group = this.isViable ? undefined : groups[curChanel];
    const isSilent = curChanel in silent;
    ui.list_channel.fill(
      this.arrChanel.map((channel) => ({
        name: { text: ChartChanelLabel[channel] ?? '', color: channel === curChanel ? '#FFFFFF' : '#BFE8FF' },
        selectBg: channel === curChanel,
      })),
    );
    ui.lab_tip_1.text = group?.missing;
    ui.lab_tip_2.text = group?.way;
    ui.lab_tip_2.visible = group !== undefined;
    ui.img_back.visible = ui.btn_send.visible = !isSilent;
    this.input?.allow(!isSilent && !group, silent[curChanel]);
    ui.panel_sys.visible = curChanel === system;
    ui.list_content.visible = curChanel !== system && !group;
    if (curChanel === system) this.drawSystem();
    else this.drawLines();
    ui.box_quiet.visible = ui.list_content.visible && this.lines.length === 0;
  }

  private selectChanel(channel: chatChannelType): void {
    this.curChanel = channel;
    this.input?.write('');
    if (channel in groups) void this.load();
    this.redraw();
  }

  /** Whether the player has a place in the channel; the server's word, once it is there. */
  private get isViable(): boolean {
    const { value } = m.YMain.chat.viable;
    return !(this.curChanel in groups) || !value || value.chat_list.includes(this.curChanel);
  }

  private drawLines(): void {
    this.lines = m.YMain.chat.getChatTxtByType(this.curChanel) ?? [];
    const bubbles = this.lines.map(chatLineRecord);
    this.heights = bubbles.map(({ height }) => height);
    this.ui.list_content.fill(bubbles.map(({ record }) => record));
    this.ui.list_content.scrollTo(this.lines.length - 1);
  }

  /** The newest on top. */
  private drawSystem(): void {
    const { chat_vbox } = this.ui;
    for (const box of [...chat_vbox.children]) box.destroy();
    for (const line of m.YMain.chat.getSystemChanelTxt().toReversed())
      chat_vbox.addChild(systemLineBox(line));
  }

  private showItem({ href }: { readonly href: string }): void {
    void openItemsTip(Number(href));
  }

  private findGroup(): void {
    const view = groups[this.curChanel]?.view;
    if (view) void m.main_m.openViewById(view, () => this.close());
  }

  private close(): void {
    m.uiMgr.hideUI(ChatView);
  }
}
