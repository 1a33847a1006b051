/*
 * Pushes guild changes to the clients they concern: `tellPlace` to one person, the others to the
 * members. Nothing is changed here, so callers alter the guild first and tell afterwards.
 */
import { GuildNews } from '#src/Bus/Guild/GuildConst';
import { type Guild, guildOf, memberOf, tellMembers } from '../../common/guilds';
import type { Game } from '../../game/Game';
import { applications, leaderOf, memberRecord, system } from './records';

/** The place that somebody has in a guild, with what has happened to it. */
export function place(game: Game, role_id: number, state = GuildNews.none) {
  const guild = guildOf(game, role_id);
  // Zeros stand for no guild, but `state` still goes along: `leave` clears the place before it
  // tells of an expulsion.
  if (!guild) return { faction_id: 0, faction_lv: 0, position: 0, state };
  const { id, hall } = guild;
  return { faction_id: id, faction_lv: hall, position: memberOf(guild, role_id)?.office ?? 0, state };
}

export function tellPlace(game: Game, role_id: number, state?: GuildNews): void {
  game.clientOf(role_id)?.push(10200017, place(game, role_id, state));
}

/** Members or their offices have changed. */
export function tellRoll(game: Game, guild: Guild): void {
  // Built once, as all members get the same roll.
  const role_list = guild.members.map((member) => memberRecord(game, guild, member));
  const roll = { role_list, master_name: leaderOf(game, guild) };
  tellMembers(game, guild, 10200021, () => roll);
}

export function tellApplications(game: Game, guild: Guild): void {
  // Built for each reader, so an officer who has lost his office gets an empty list.
  tellMembers(game, guild, 10200014, ({ player }) => applications(game, guild, player));
}

/** Level or funds have changed. */
export function tellSystem(game: Game, guild: Guild): void {
  tellMembers(game, guild, 10200020, () => system(guild));
}
