import { GuildNews, Office } from '#src/Bus/Guild/GuildConst';
import { letters } from '../../../content/tables/kit/letters';
import { type Guild, guildOf, guilds, memberOf, placeOf } from '../../common/guilds';
import { changeIncome } from '../../common/idleBox';
import { post } from '../../common/letters';
import { now } from '../../game/clock';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import { isFull } from './records';
import { tellApplications, tellPlace, tellRoll } from './tell';

/** For whoever doesn't look at his guild just then. */
const letterOf = {
  [GuildNews.dissolved]: letters.guildDissolved,
  [GuildNews.expelled]: letters.guildExpelled,
} as const;

/** Founds a guild; whoever does leads it. */
export function found(game: Game, name: string, role_id: number, more: Partial<Guild> = {}): Guild {
  const server_id = game.players.get(role_id)?.server_id ?? 0;
  const id = game.store.newId();
  const guild = guilds(game).set(id, { id, server_id, name, founded: now(), ...more });
  enter(game, guild, role_id, Office.leader);
  return guild;
}

/** Takes somebody in; all hear of it. */
export function join(game: Game, guild: Guild, role_id: number): void {
  if (guildOf(game, role_id)) throw new Refusal(ErrorCode.HAS_GUILD);
  if (isFull(game, guild)) throw new Refusal(ErrorCode.GUILD_FULL);
  enter(game, guild, role_id, Office.member);
  tellPlace(game, role_id, GuildNews.joined);
  tellRoll(game, guild);
}

/** Lets a member go, or sends him away. Whoever has the highest office and gave most leads after the leader. */
export function letGo(game: Game, guild: Guild, role_id: number, news = GuildNews.none): void {
  const isLeader = memberOf(guild, role_id)?.office === Office.leader;
  guild.members = guild.members.filter((member) => member.role_id !== role_id);
  leave(game, guild, role_id, news);
  if (guild.members.length === 0) guilds(game).delete(guild.id);
  else {
    const [next] = [...guild.members].sort((a, b) => a.office - b.office || b.given - a.given);
    if (isLeader && next) appoint(game, next.role_id, guild, Office.leader);
    tellRoll(game, guild);
  }
}

/** Strikes somebody off all rolls and lists, before there is no such player any more. */
export function forget(game: Game, role_id: number): void {
  withdraw(game, role_id);
  const guild = guildOf(game, role_id);
  if (guild) letGo(game, guild, role_id);
}

/** Ends a guild; all but the one who does it are told. */
export function dissolve(game: Game, guild: Guild, leader: number): void {
  for (const { role_id } of guild.members) {
    leave(game, guild, role_id, role_id === leader ? GuildNews.none : GuildNews.dissolved);
  }
  guilds(game).delete(guild.id);
}

export function appoint(game: Game, role_id: number, guild: Guild, office: Office): void {
  const member = memberOf(guild, role_id);
  if (!member) throw new Refusal(ErrorCode.BAD_REQUEST);
  member.office = office;
  tellPlace(game, role_id);
  // officers alone see who waits at the gate
  tellApplications(game, guild);
}

/** Takes back the applications of somebody who has found a guild. */
function withdraw(game: Game, role_id: number): void {
  for (const guild of guilds(game)) if (guild.applicants.includes(role_id)) strike(game, guild, role_id);
}

/** Takes an application off the list. */
export function strike(game: Game, guild: Guild, role_id: number): void {
  guild.applicants = guild.applicants.filter((id) => id !== role_id);
  tellApplications(game, guild);
}

/** Puts somebody on the roll. */
export function enter(game: Game, guild: Guild, role_id: number, office: Office): void {
  const player = game.players.get(role_id);
  if (!player) throw new Refusal(ErrorCode.BAD_REQUEST);
  withdraw(game, role_id);
  guild.members.push({ role_id, office, given: 0, since: now() });
  changeIncome(game, [role_id], () => {
    placeOf(player).id = guild.id;
  });
}

function leave(game: Game, { name }: Guild, role_id: number, news: GuildNews): void {
  const player = game.players.get(role_id);
  if (player) {
    changeIncome(game, [role_id], () => {
      placeOf(player).id = 0;
    });
  }
  if (news !== GuildNews.dissolved && news !== GuildNews.expelled) return;
  tellPlace(game, role_id, news);
  post(game, role_id, { config_id: letterOf[news], content: [name] });
}
