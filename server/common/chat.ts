import type { Payload, vorlane_pt } from '#messages';
import { chatChannelType } from '#src/Bus/const/chatChannels';
import type { Client } from '../game/Client';
import type { Game } from '../game/Game';

/** Kinds of `10070002`. */
export enum ChatKind {
  system,
  text,
  item,
}

/** Everybody who plays on a server at the moment. */
export function* playersOn(game: Game, server_id: number): Generator<Client> {
  for (const client of game.clients) {
    const player = client.role_id === undefined ? undefined : game.players.get(client.role_id);
    if (player?.server_id === server_id) yield client;
  }
}

/** Announces something to a whole server: a row of `cfg_syschar` and what stands in its places. */
export function announce(game: Game, server_id: number, txt_id: number, ...params: readonly string[]): void {
  const sys_txt: Payload<vorlane_pt.Pt_SystemTxtContent> = {
    txt_id,
    params,
    chat_type: chatChannelType.system,
  };
  for (const client of playersOn(game, server_id)) client.push(10070002, { type: ChatKind.system, sys_txt });
}
