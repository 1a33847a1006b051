import { General } from '#src/Const/General';
import { neighbour } from '../../common/neighbour';
import { hasBlocked, socialOf } from '../../common/social';
import type { Client } from '../../game/Client';
import { now } from '../../game/clock';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { listApplications, listFriends } from './lists';
import { tellContacts } from './talks';

/** Applications that wait; the oldest one makes room. */
const mostApplications = 50;

const isFull = (game: Game, { length }: readonly number[], row: number): boolean =>
  length >= (game.st.generalCfg(row) ?? 0);

/** The list without a player. */
const without = (ids: readonly number[], role_id: number): number[] => ids.filter((id) => id !== role_id);

/** Asks somebody to be a friend; who has asked the same need not be asked. */
export function applyTo(client: Client, role_id: number): void {
  const { game, player } = client;
  const other = neighbour(client, role_id);
  const { friends, applications } = socialOf(player);
  if (friends.includes(role_id)) throw new Refusal(ErrorCode.FRIENDS_ALREADY);
  if (hasBlocked(player, role_id)) throw new Refusal(ErrorCode.IS_BLOCKED);
  if (isFull(game, friends, General.friends)) throw new Refusal(ErrorCode.FRIENDS_FULL);
  if (applications.some((one) => one.role_id === role_id)) {
    accept(client, role_id);
    client.push(10360011, listFriends(game, player));
    tellApplications(game, player);
    return;
  }
  const theirs = socialOf(other);
  const isKnown = theirs.applications.some((one) => one.role_id === player.role_id);
  if (isKnown || hasBlocked(other, player.role_id)) return;
  theirs.applications.push({ role_id: player.role_id, time: now() });
  if (theirs.applications.length > mostApplications) theirs.applications.shift();
  tellApplications(game, other);
}

/** Tells somebody who would like to be his friend, if he plays. */
function tellApplications(game: Game, player: PlayerRecord): void {
  game.clientOf(player.role_id)?.push(10360004, { apply_info_list: listApplications(game, player) });
}

/** Makes a friend of somebody who has asked for it. */
export function accept(client: Client, role_id: number): void {
  const { game, player } = client;
  const other = neighbour(client, role_id);
  const [own, theirs] = [socialOf(player), socialOf(other)];
  if (!own.applications.some((one) => one.role_id === role_id)) throw new Refusal(ErrorCode.NO_APPLICATION);
  if (isFull(game, own.friends, General.friends)) throw new Refusal(ErrorCode.FRIENDS_FULL);
  if (isFull(game, theirs.friends, General.friends)) throw new Refusal(ErrorCode.FRIEND_FULL);
  forget(player, role_id);
  forget(other, player.role_id);
  own.friends.push(role_id);
  theirs.friends.push(player.role_id);
  game.clientOf(role_id)?.push(10360011, listFriends(game, other));
  for (const one of [player, other]) tellContacts(game, one);
}

/** Accepts everybody for whom there is room; tells whether that was too little for all. */
export function acceptAll(client: Client): boolean {
  const { game, player } = client;
  const { friends, applications } = socialOf(player);
  for (const { role_id } of [...applications]) {
    if (isFull(game, friends, General.friends)) return true;
    try {
      game.change(() => accept(client, role_id));
    } catch (error) {
      // who has no room himself stays in the list
      if (!(error instanceof Refusal)) throw error;
    }
  }
  return false;
}

/** Turns down somebody who wanted to be a friend. */
export function forget(player: PlayerRecord, role_id: number): void {
  const social = socialOf(player);
  social.applications = social.applications.filter((one) => one.role_id !== role_id);
}

/** Ends a friendship for both. */
export function separate(client: Client, role_id: number): void {
  const { game, player } = client;
  const own = socialOf(player);
  const other = game.players.get(role_id);
  if (!own.friends.includes(role_id)) return;
  own.friends = without(own.friends, role_id);
  client.push(10360012, { role_id });
  tellContacts(game, player);
  if (!other) return;
  const theirs = socialOf(other);
  theirs.friends = without(theirs.friends, player.role_id);
  game.clientOf(role_id)?.push(10360012, { role_id: player.role_id });
  tellContacts(game, other);
}

/** From now on nothing that he says or asks arrives. */
export function block(client: Client, role_id: number): void {
  const { game, player } = client;
  const other = neighbour(client, role_id);
  const social = socialOf(player);
  const others = without(social.blocked, role_id);
  if (isFull(game, others, General.blocked)) throw new Refusal(ErrorCode.BLACKLIST_FULL);
  social.blocked = [role_id, ...others];
  if (social.applications.some((one) => one.role_id === role_id)) {
    forget(player, role_id);
    tellApplications(game, player);
  }
  // what he was asked himself is void too
  forget(other, player.role_id);
  separate(client, role_id);
}

export function unblock(player: PlayerRecord, role_id: number): void {
  const social = socialOf(player);
  social.blocked = without(social.blocked, role_id);
}
