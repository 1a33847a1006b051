import type { FoundPlayer } from '#src/Torv/TorvCore/Net/AccountApi';
import { cleanName } from '../common/names';
import { now } from '../game/clock';
import type { Game } from '../game/Game';

/** Players of one server whose name contains the text. */
export function findPlayers(game: Game, server_id: number, text: string, limit: number): FoundPlayer[] {
  return game.players
    .ofServer(server_id)
    .filter(({ nickname }) => nickname.includes(cleanName(text)))
    .slice(0, limit)
    .map(({ role_id, nickname, heroes, last_seen }) => ({
      role_id,
      role_nickname: nickname,
      hero_id: heroes[0]?.hero_id ?? 0,
      role_lv: Math.max(0, ...heroes.map(({ grade }) => grade)),
      role_state: game.clientOf(role_id) ? 0 : Math.max(1, now() - last_seen),
    }));
}
