import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { PlayerRecord } from '../game/PlayerRecord';

/** Somebody else on the player's server; a request for anybody else is refused. */
export function neighbour({ game, player }: Client, role_id: number): PlayerRecord {
  const other = game.players.get(role_id);
  if (!other || other.server_id !== player.server_id || role_id === player.role_id) {
    throw new Refusal(ErrorCode.BAD_REQUEST);
  }
  return other;
}
