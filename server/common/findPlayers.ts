import { type FoundPlayer, mostHits } from '#src/Torv/TorvCore/Net/AccountApi';
import type { Game } from '../game/Game';
import { face } from './face';
import { visible } from './visible';

/** A player as lists show him. */
export function entryOf(game: Game, role_id: number): FoundPlayer {
  const { nickname, hero_id, level, away } = face(game, role_id);
  return { role_id, role_nickname: nickname, hero_id, role_lv: level, role_state: away };
}

/** Players of one server whose name contains the text. */
export function findPlayers(game: Game, server_id: number, text: string, limit = mostHits): FoundPlayer[] {
  return game.players
    .ofServer(server_id)
    .filter(({ nickname }) => nickname.includes(visible(text)))
    .slice(0, limit)
    .map(({ role_id }) => entryOf(game, role_id));
}
