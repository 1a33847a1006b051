import type { Payload, vorlane_pt } from '#messages';
import { chatChannelType } from '#src/Bus/const/chatChannels';
import type { Game } from '../game/Game';

/** Kinds of `10070002`. */
export enum ChatKind {
  system,
  text,
  item,
}

/** Announces something to a whole server: a row of `cfg_syschar` and what stands in its places. */
export function announce(game: Game, server_id: number, txt_id: number, ...params: readonly string[]): void {
  const sys_txt: Payload<vorlane_pt.Pt_SystemTxtContent> = {
    txt_id,
    params,
    chat_type: chatChannelType.system,
  };
  for (const client of game.playing(server_id)) client.push(10070002, { type: ChatKind.system, sys_txt });
}
