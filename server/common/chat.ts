import type { Payload, vorlane_pt } from '#messages';
import { chatChannelType } from '#src/Const/chatChannels';
import type { Game } from '../game/Game';

/** Kinds of `10070002`. */
export enum ChatKind {
  system,
  text,
  item,
}

/** Rows of `cfg_syschar`. */
export enum News {
  /** Who has come back, once a day. */
  back = 1,
  /** Who has won what, and where. */
  prize = 2,
  vip = 3,
  guild = 6,
}

/** A line as messages carry it. */
export interface Line {
  readonly chat_type: number;
  readonly account_id: number;
  readonly nickname: string;
  /** Class of the speaker. */
  readonly headicon_id: number;
  readonly vip_grade: number;
  /** Seconds since 1970. */
  readonly time: number;
  readonly msg_txt: string;
  /** The item that is shown, if it is one. */
  readonly goods_id: readonly number[];
}

export const emptyLine: Line = {
  chat_type: 0,
  account_id: 0,
  nickname: '',
  headicon_id: 0,
  vip_grade: 0,
  time: 0,
  msg_txt: '',
  goods_id: [],
};

/** Announces something to a whole server, with what stands in the places of its text. */
export function announce(game: Game, server_id: number, txt_id: News, ...params: readonly string[]): void {
  const sys_txt: Payload<vorlane_pt.Pt_SystemTxtContent> = {
    txt_id,
    params,
    chat_type: chatChannelType.system,
  };
  for (const client of game.playing(server_id)) client.push(10070002, { type: ChatKind.system, sys_txt });
}
