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

/** Announces something to a whole server, with what stands in the places of its text. */
export function announce(game: Game, server_id: number, txt_id: News, ...params: readonly string[]): void {
  const sys_txt: Payload<vorlane_pt.Pt_SystemTxtContent> = {
    txt_id,
    params,
    chat_type: chatChannelType.system,
  };
  for (const client of game.playing(server_id)) client.push(10070002, { type: ChatKind.system, sys_txt });
}
