import { tiesOf } from '../common/tiesOf';
import { forget } from '../features/guild/roll';
import type { Feature } from '../game/Feature';
import type { Game } from '../game/Game';
import type { PlayerData } from '../game/Players';
import { type PlayerName, playerNames } from '../game/playerNames';
import type { Store } from '../game/Store';

/** Ids of seats: a thousand for each name. All other ids are above. */
const seatsOfName = 1000;

const server_id = 1;

/** Writes a player down anew, by name or by what he has over a new one; the result is the account that he belongs to. */
export function takeSeat(game: Game, as: PlayerName | PlayerData, seat: number): number {
  const isNamed = typeof as === 'string';
  const id = (isNamed ? playerNames.indexOf(as) + 1 : 0) * seatsOfName + seat;
  game.change(() => {
    if (as === 'nobody') {
      const player = game.players.find({ account_id: id, server_id });
      if (!player) return;
      forget(game, player.role_id);
      game.players.remove(player.role_id);
      return;
    }
    const given = isNamed ? givenTo(as, game.features) : { ...givenTo('new', game.features), ...as };
    const { nickname = '指挥官' } = given;
    const before = game.players.get(id);
    const player = game.players.add({
      ...(before && tiesOf(before)),
      ...structuredClone(given),
      role_id: id,
      account_id: id,
      server_id,
      nickname: seat === 1 ? nickname : `${nickname}${seat}`,
    });
    giveIds(player, game.store);
    const heroes = player.heroes.map(({ id }) => id);
    nameHeroes(player, heroes);
  });
  return id;
}

/** What all features together give a player of that name. */
function givenTo(name: PlayerName, features: readonly Feature[]): PlayerData {
  return Object.assign({}, ...features.map(({ players }) => players?.[name]));
}

/** Heroes who were named by their place in the squad, from 1, are named by their ids from now on. */
function nameHeroes(value: unknown, heroes: readonly number[]): void {
  if (typeof value !== 'object' || value === null) return;
  const hid: unknown = Reflect.get(value, 'hid');
  if (typeof hid === 'number' && !heroes.includes(hid)) Reflect.set(value, 'hid', heroes[hid - 1] ?? hid);
  for (const part of Object.values(value)) nameHeroes(part, heroes);
}

/** Gives ids to all that was written down without. */
function giveIds(value: unknown, store: Store): void {
  if (typeof value !== 'object' || value === null) return;
  if (Reflect.get(value, 'id') === 0) Reflect.set(value, 'id', store.newId());
  for (const part of Object.values(value)) giveIds(part, store);
}
