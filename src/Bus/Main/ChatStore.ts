import type { vorlane_pt } from '#messages';
import { chatChannelType } from '#src/Const/chatChannels';
import { Toast } from '#src/core/utils/Toast';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { escapeMarkup } from '#src/Torv/TorvEngine/utils/escapeMarkup';
import { buildSystemChatMsg } from '../Common/talk/buildSystemChatMsg';

export type ChatLine = vorlane_pt.Pt_ChatTxtContent;
export type SystemLine = vorlane_pt.Pt_SystemTxtContent;

/** Lines that a channel keeps while new ones come. */
const longest = 25;

/** What everybody has said since the player came: by channel, and all together. */
export class ChatStore {
  /** There are other lines. */
  readonly changed = new Signal('chat');
  /** Channels that the player has a place in. */
  readonly viable = new Held(10070004, { id: 0 });

  /** In the order in which they arrived. */
  readonly totalChannelStorage: ChatLine[] = [];
  // by their time, the latest last
  readonly nationTxtStorage: ChatLine[] = [];
  readonly SectTxtStorage: ChatLine[] = [];
  readonly TeamTxtStorage: ChatLine[] = [];
  readonly firendsStorage: ChatLine[] = [];
  readonly systemChannelStorage: SystemLine[] = [];

  private readonly storages: { readonly [channel: number]: ChatLine[] } = {
    [chatChannelType.allChannel]: this.totalChannelStorage,
    [chatChannelType.nation]: this.nationTxtStorage,
    [chatChannelType.sect]: this.SectTxtStorage,
    [chatChannelType.team]: this.TeamTxtStorage,
    [chatChannelType.friends]: this.firendsStorage,
  };

  ListenChat(): void {
    hear(10070002, (push) => this.upDateAndSaveChatMsgs(push));
  }

  ListenHistoryChat(): void {
    hear(10070003, ({ chat_type, chat_txt }) => this.ChatTxtInit(chat_type, chat_txt));
  }

  /** Says something. The line comes back as everybody's do. */
  ChatProto(
    chat_type: chatChannelType,
    type: number,
    msg: string,
    goods_id: readonly number[] = [],
    fun_id = 0,
  ): Promise<Answer<vorlane_pt.Sc_10070001>> {
    return ask(10070001, { chat_type, type, msg, goods_id, fun_id });
  }

  getChatTxtByType(channel: chatChannelType): readonly ChatLine[] | undefined {
    return this.storages[channel];
  }

  getTotalChanelTxt(): readonly ChatLine[] {
    return this.totalChannelStorage;
  }

  getSystemChanelTxt(): readonly SystemLine[] {
    return this.systemChannelStorage;
  }

  /** Files what has just been said or announced. */
  upDateAndSaveChatMsgs({ chat_txt, sys_txt }: vorlane_pt.Sc_10070002): void {
    if (chat_txt) {
      this.totalChannelStorage.push(chat_txt);
      const { nation, sect, team } = chatChannelType;
      if ([nation, sect, team].includes(chat_txt.chat_type))
        this.generalInsertTxt(chat_txt.chat_type, chat_txt);
    }
    if (sys_txt) this.announce(sys_txt);
    this.changed.dispatch();
  }

  /** Files what was said in a channel before the player came. */
  ChatTxtInit(channel: chatChannelType, lines: ChatLine[]): void {
    this.ShellSort4(lines);
    for (const storage of new Set([this.totalChannelStorage, this.storages[channel]])) {
      storage?.splice(0, storage.length, ...lines);
    }
    this.changed.dispatch();
  }

  /** What one group has said says nothing of the next. */
  forget(channel: chatChannelType): void {
    this.storages[channel]?.splice(0);
    this.changed.dispatch();
  }

  /** A line of the same second comes after those that are there. */
  generalInsertTxt(channel: chatChannelType, line: ChatLine): void {
    const storage = this.storages[channel];
    if (!storage) return;
    storage.splice(storage.findLastIndex(({ time }) => time <= line.time) + 1, 0, line);
    if (storage.length > longest) storage.shift();
  }

  /** Sorts by time, in place. */
  ShellSort4(lines: ChatLine[]): ChatLine[] {
    return lines.sort((a, b) => a.time - b.time);
  }

  /** A system text runs over the screen, stays to be read, or both. */
  private announce(line: SystemLine): void {
    const row = m.st.getChatSystemTxt(line.txt_id);
    if (row?.lamp) Toast.showPublicBoard(systemMarkup(line), true);
    if (!row?.system) return;
    if (this.systemChannelStorage.length > longest) this.systemChannelStorage.shift();
    this.systemChannelStorage.push(line);
  }
}

/** A system text with its values, which show as they are. */
export function systemMarkup({ txt_id, params }: SystemLine): string {
  const template = m.st.getChatSystemTxt(txt_id)?.sys_msg ?? '';
  return buildSystemChatMsg(params.map(escapeMarkup), template);
}
