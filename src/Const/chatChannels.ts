/** Channels of the chat, as messages number them. */
export enum chatChannelType {
  /** All together; nobody writes there. */
  allChannel,
  /** Everybody on this server. */
  nation,
  sect,
  team,
  friends,
  crossZone,
  system,
}

export const ChartChanelLabel: Readonly<Record<number, string>> = {
  [chatChannelType.allChannel]: '综合',
  [chatChannelType.nation]: '本服',
  [chatChannelType.sect]: '兵团',
  [chatChannelType.team]: '组队',
  [chatChannelType.friends]: '好友',
  [chatChannelType.crossZone]: '跨服',
  [chatChannelType.system]: '系统',
};

/** Opens when somebody may speak. */
export const SPEAKING_FUNCTION = 380501;

/** Characters of a line, as text counts them. */
export const maxChatLength = 35;

/** Where the chat window ends above the lower edge of the screen: over a fight, and over the main screen. */
export const BOTTOM_Y = 0;
export const NORMAL_Y = 108;

/** What the chat window is told. */
export interface ChatUpdate {
  readonly posY?: number;
  readonly chanel?: chatChannelType;
  /** An item that waits to be shown to others. */
  readonly itemId?: number;
  readonly msg?: string;
  /** Other channels are open. */
  readonly isUpdateChanel?: boolean;
}
