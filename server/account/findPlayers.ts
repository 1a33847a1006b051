import type { FoundPlayer } from '#src/Torv/TorvCore/Net/AccountApi';
import { face } from '../common/face';
import { cleanName } from '../common/names';
import type { Game } from '../game/Game';

/** Players of one server whose name contains the text. */
export function findPlayers(game: Game, server_id: number, text: string, limit: number): FoundPlayer[] {
  return game.players
    .ofServer(server_id)
    .filter(({ nickname }) => nickname.includes(cleanName(text)))
    .slice(0, limit)
    .map(({ role_id }) => {
      const { nickname, hero_id, level, away } = face(game, role_id);
      return { role_id, role_nickname: nickname, hero_id, role_lv: level, role_state: away };
    });
}
