import { chatChannelType, NORMAL_Y } from '#src/Const/chatChannels';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { ChatView } from './UI/ChatView';

/** The way into the chat, and the channels that it has. */
export class ChatEntry {
  /** In the order of their tabs: whether each is on. */
  readonly chatChanelMap = new Map<chatChannelType, boolean>();

  /** Channels that a feature has switched stay as they are. */
  initChanelMap(): void {
    const { allChannel, nation, sect, team, friends, crossZone, system } = chatChannelType;
    const open: readonly chatChannelType[] = [nation, sect, team, system];
    for (const channel of [allChannel, nation, sect, team, friends, crossZone, system]) {
      this.chatChanelMap.set(channel, this.chatChanelMap.get(channel) ?? open.includes(channel));
    }
  }

  openChatChanel(channel: chatChannelType): void {
    this.switchChannel(channel, true);
  }

  closeChatChanel(channel: chatChannelType): void {
    this.switchChannel(channel, false);
  }

  /** Opens the chat above the buttons of the main screen, or at `posY`. An item waits to be shown there. */
  openChatView(posY?: number | null, chanel?: chatChannelType, itemId?: number, msg?: string): Promise<void> {
    return openWith(ChatView, {
      posY: posY ?? NORMAL_Y,
      chanel: chanel || chatChannelType.nation,
      itemId: itemId || undefined,
      msg: msg || undefined,
    });
  }

  private switchChannel(channel: chatChannelType, isOn: boolean): void {
    this.chatChanelMap.set(channel, isOn);
    if (m.uiMgr.isShowing(ChatView)) m.uiMgr.updateUI(ChatView, { isUpdateChanel: true });
  }
}
