import { entryOf } from '../../common/findPlayers';
import { socialOf } from '../../common/social';
import type { Game } from '../../game/Game';
import type { PlayerRecord } from '../../game/PlayerRecord';

/** Players as lists show them; who doesn't exist any more is left out. */
export const listPlayers = (game: Game, ids: readonly number[]) =>
  ids.filter((id) => game.players.get(id)).map((id) => entryOf(game, id));

export const listFriends = (game: Game, player: PlayerRecord) => ({
  friend_list_info: listPlayers(game, socialOf(player).friends),
});

export const listBlocked = (game: Game, player: PlayerRecord) => ({
  blsck_list_info: listPlayers(game, socialOf(player).blocked),
});

export const listApplications = (game: Game, player: PlayerRecord) =>
  socialOf(player)
    .applications.filter(({ role_id }) => game.players.get(role_id))
    .map(({ role_id, time }) => ({ ...entryOf(game, role_id), apply_time: time }));

export function listContacts(game: Game, player: PlayerRecord) {
  const { contacts, friends } = socialOf(player);
  const aontact_list_info = contacts
    .filter(({ role_id }) => game.players.get(role_id))
    .map(({ role_id, time, isUnread }) => ({
      ...entryOf(game, role_id),
      last_speak_time: time,
      red_dot: isUnread ? 0 : 1,
      relation_state: friends.includes(role_id) ? 1 : 0,
    }));
  return { aontact_list_info };
}
