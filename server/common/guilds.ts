import { Office } from '#src/Bus/Guild/GuildConst';
import type { IT_sect } from '#tables';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Message, PushId } from '../game/Feature';
import type { Game } from '../game/Game';
import { kind } from '../game/kind';
import { part } from '../game/part';
import { listOf } from '../game/startValues';
import { emptyLine, type Line } from './chat';

export interface Member {
  readonly role_id: number;
  office: Office;
  /** All the contribution that he has ever earned here. */
  given: number;
  /** When he came, in seconds since 1970. */
  readonly since: number;
}

/** What a member's luck brings all the others. */
export interface GuildBox {
  readonly id: number;
  readonly item: number;
  /** Until when it can be claimed, in seconds since 1970. */
  readonly until: number;
  /** Whose luck it was. */
  readonly giver: number;
  /** Who has claimed it, by their `role_id`. */
  takers: number[];
}

/** Who was the last to do something, and what it was about. */
export interface Latest {
  readonly role_id: number;
  readonly about: number;
}

/** Players who keep a yard together. */
export interface Guild {
  readonly id: number;
  readonly server_id: number;
  readonly name: string;
  /** Seconds since 1970. */
  readonly founded: number;
  bulletin: string;
  /** Fight power that applicants need, in ten thousands; whoever has it may come in without a question. */
  need: number;
  isOpen: boolean;
  members: Member[];
  /** By their `role_id`. */
  applicants: number[];
  funds: number;
  /** Levels of its buildings. */
  hall: number;
  research: number;
  shop: number;
  /** The oldest first. */
  boxes: GuildBox[];
  /** The last gift, by its kind, and the last thing that was bought. */
  gift: Latest;
  sale: Latest;
  /** What was said last in its channel, the oldest first. */
  lines: Line[];
}

export const guilds = kind<Guild>('guilds', {
  id: 0,
  server_id: 0,
  name: '',
  founded: 0,
  bulletin: '',
  need: 0,
  isOpen: false,
  members: listOf<Member>({ role_id: 0, office: Office.member, given: 0, since: 0 }),
  applicants: [],
  funds: 0,
  hall: 1,
  research: 0,
  shop: 1,
  boxes: listOf<GuildBox>({ id: 0, item: 0, until: 0, giver: 0, takers: [] }),
  gift: { role_id: 0, about: 0 },
  sale: { role_id: 0, about: 0 },
  lines: listOf(emptyLine),
});

declare module '../game/part' {
  interface PlayerParts {
    /** The player's guild; 0 for none. */
    guild: { id: number };
  }
}

export const placeOf = part('guild', { id: 0 });

/** The guild that somebody is in. */
export function guildOf(game: Game, role_id: number | undefined): Guild | undefined {
  const player = role_id === undefined ? undefined : game.players.get(role_id);
  return player && guilds(game).get(placeOf(player).id);
}

export const memberOf = ({ members }: Guild, role_id: number | undefined): Member | undefined =>
  members.find((member) => member.role_id === role_id);

/** The player's guild; refuses whoever has none, or an office below the `lowest` that may do this. */
export function ownGuild({ game, role_id }: Client, lowest = Office.member): Guild {
  const guild = guildOf(game, role_id);
  const office = guild && memberOf(guild, role_id)?.office;
  if (!guild || !office) throw new Refusal(ErrorCode.NO_GUILD);
  if (office > lowest) throw new Refusal(ErrorCode.NO_RIGHT);
  return guild;
}

/** How members see who was the last to do something; nobody at first. */
export function comrade(game: Game, { role_id, about }: Latest) {
  const player = game.players.get(role_id);
  return player ? [{ name: player.nickname, hero_id: player.heroes[0]?.hero_id ?? 0, about }] : [];
}

/** Power is asked for in units of so many points. */
const unit = 10_000;

/** Whether a guild would take somebody of such power. */
export const isStrongEnough = ({ need }: Guild, { fighting }: { readonly fighting: number }): boolean =>
  fighting >= need * unit;

/** What the guild's level allows. */
export function levelOf({ st }: Game, { hall }: Guild): IT_sect {
  const row = st.table.cfg_sect.rows.get(String(hall));
  if (!row) throw new Error(`There is no level ${hall} of guilds.`);
  return row;
}

/** Tells members who play what `message` has for each, except one who is answered. */
export function tellMembers<Id extends PushId>(
  game: Game,
  { members }: Guild,
  id: Id,
  message: (client: Client) => Message<Id>,
  except?: Client,
): void {
  for (const { role_id } of members) {
    const client = game.clientOf(role_id);
    if (client !== except) client?.push(id, message(client));
  }
}
