/*
 * Turns guilds and their members into the plain objects that messages carry. Nothing here changes
 * a guild: each function reads the state as it is at the call, so callers make their changes first
 * and build records afterwards. `guildRecord` and `applications` depend on who looks, while
 * `memberRecord` and `system` come out the same for every reader.
 */
import { ApplyState, Office } from '#src/Bus/Guild/GuildConst';
import { face } from '../../common/face';
import { type Guild, guildOf, isStrongEnough, levelOf, type Member, memberOf } from '../../common/guilds';
import { hasBlocked } from '../../common/social';
import type { Game } from '../../game/Game';
import type { PlayerRecord } from '../../game/PlayerRecord';

/**
 * `join` asks this before it calls `enter`, which doesn't check the limit itself. With a
 * `member_num` of 30, the thirtieth still gets in and the next is refused.
 */
export const isFull = (game: Game, guild: Guild): boolean =>
  guild.members.length >= levelOf(game, guild).member_num;

/** A guild in the list, as the player sees it. */
export function guildRecord(game: Game, guild: Guild, player: PlayerRecord) {
  const { id, name, hall, members, need, founded, applicants } = guild;
  // Somebody who has any guild, even this one, is barred. An application already made outranks
  // this below: he still reads as `asked` when the guild has filled up since.
  const mayApply = !guildOf(game, player.role_id) && isStrongEnough(guild, player) && !isFull(game, guild);
  const state = mayApply ? ApplyState.allowed : ApplyState.barred;
  return {
    faction_id: id,
    faction_name: name,
    faction_lv: hall,
    role_sum: members.length,
    need_combat: need,
    apply_state: applicants.includes(player.role_id) ? ApplyState.asked : state,
    create_time: founded,
  };
}

/**
 * Falls back to an empty name when nobody on the roll is leader or the leader has no player
 * record.
 */
export function leaderOf(game: Game, { members }: Guild): string {
  const leader = members.find(({ office }) => office === Office.leader);
  return game.players.get(leader?.role_id ?? 0)?.nickname ?? '';
}

export function memberRecord(game: Game, { name }: Guild, { role_id, office, given }: Member) {
  const { nickname, fighting, away, hero_id } = face(game, role_id);
  return {
    faction_role_id: role_id,
    hero_id,
    faction_role_name: nickname,
    position: office,
    role_combat: fighting,
    contribution_value: given,
    is_online: away,
    faction_name: name,
  };
}

/** Whose application an officer sees: nobody's whom he has blocked. Simple members see none. */
export function applicantsFor(guild: Guild, reader: PlayerRecord): number[] {
  // Lower numbers are higher offices. A reader who isn't on the roll counts as a simple member and
  // gets an empty list.
  const isOfficer = (memberOf(guild, reader.role_id)?.office ?? Office.member) < Office.member;
  return isOfficer ? guild.applicants.filter((role_id) => !hasBlocked(reader, role_id)) : [];
}

/** Who would like to come in, and on which conditions. */
export function applications(game: Game, guild: Guild, reader: PlayerRecord) {
  return {
    apply_list: applicantsFor(guild, reader).map((apply_id) => {
      const { nickname, fighting } = face(game, apply_id);
      return { apply_id, apply_name: nickname, combat: fighting };
    }),
    combat: guild.need,
    auto_examine: Number(guild.isOpen),
  };
}

/** What the guild has and is, as its pages show it. */
export const system = ({ name, hall, funds }: Guild) => ({ faction_name: name, faction_lv: hall, funds });
