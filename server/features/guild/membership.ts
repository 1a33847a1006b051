import { bannedWords } from '#src/Bus/Common/talk/bannedWords';
import { GuildNews, Office } from '#src/Bus/Guild/GuildConst';
import { longestBulletin, longestName, shortestGuildName } from '#src/Const/nameLengths';
import { announce, News } from '../../common/chat';
import {
  type Guild,
  guildOf,
  guilds,
  isStrongEnough,
  levelOf,
  memberOf,
  ownGuild,
} from '../../common/guilds';
import { checkName } from '../../common/names';
import { pay } from '../../common/purse';
import { visible } from '../../common/visible';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Handlers } from '../../game/Feature';
import type { Game } from '../../game/Game';
import { applicantsFor, applications, guildRecord, isFull, leaderOf, memberRecord, system } from './records';
import { appoint, dissolve, found, join, letGo, strike } from './roll';
import { settleGuilds } from './settle';
import { place, tellApplications, tellRoll } from './tell';

/** What a request does with offices. */
const handOver = 1;

/** How players come into guilds, what they may do there, and how they leave. */
export const membership = {
  10200001: (_, client) => ({ faction_list: list(client) }),

  10200002: ({ faction_name }, client) => {
    const { game, player } = client;
    if (guildOf(game, player.role_id)) throw new Refusal(ErrorCode.IN_GUILD);
    const name = checkName(game.st, faction_name, longestName.guild);
    if (name.length < shortestGuildName) throw new Refusal(ErrorCode.BAD_NAME);
    if (guildsOn(client).some((guild) => guild.name === name)) throw new Refusal(ErrorCode.NAME_TAKEN);
    pay(client, game.st.getGuildLvInfo(1)?.create_cost ?? []);
    const guild = found(game, name, player.role_id);
    client.push(10200017, place(game, player.role_id));
    announce(game, player.server_id, News.guild, player.nickname, name);
    return { info_list: [guildRecord(game, guild, player)] };
  },

  10200003: ({ faction_id }, client) => {
    const guild = guilds(client.game).get(faction_id);
    if (guild?.server_id !== client.player.server_id) throw new Refusal(ErrorCode.GUILD_GONE);
    apply(client, guild);
    return { faction_id, apply_state: guildRecord(client.game, guild, client.player).apply_state };
  },
  10200004: ({ faction_id }, { game, player }) => {
    const guild = guilds(game).get(faction_id);
    if (!guild) throw new Refusal(ErrorCode.GUILD_GONE);
    if (guild.applicants.includes(player.role_id)) strike(game, guild, player.role_id);
    return { faction_id, apply_state: guildRecord(game, guild, player).apply_state };
  },
  10200005: (_, client) => {
    const { game, player } = client;
    for (const guild of guildsOn(client)) {
      if (guildOf(game, player.role_id)) break;
      if (isStrongEnough(guild, player) && !isFull(game, guild)) apply(client, guild);
    }
    return {};
  },

  10200006: (_, client) => {
    letGo(client.game, ownGuild(client), client.player.role_id);
    return { faction_list: list(client) };
  },
  10200007: (_, client) => {
    dissolve(client.game, ownGuild(client, Office.leader), client.player.role_id);
    return { faction_list: list(client) };
  },

  10200008: ({ sum, role_id, position }, client) => {
    const { game, player } = client;
    const guild = ownGuild(client, Office.deputy);
    const member = memberOf(guild, role_id);
    const own = memberOf(guild, player.role_id);
    if (!member || !own || member === own) throw new Refusal(ErrorCode.BAD_REQUEST);
    const { office } = member;
    if (sum === handOver) {
      if (own.office !== Office.leader) throw new Refusal(ErrorCode.NO_RIGHT);
      appoint(game, role_id, guild, Office.leader);
      appoint(game, player.role_id, guild, office);
    } else {
      if (!(position in Office)) throw new Refusal(ErrorCode.BAD_REQUEST);
      if (own.office >= office || own.office >= position) throw new Refusal(ErrorCode.NO_RIGHT);
      if (position !== office && isTaken(game, guild, position)) throw new Refusal(ErrorCode.OFFICE_FULL);
      appoint(game, role_id, guild, position);
    }
    tellRoll(game, guild);
    return {};
  },
  10200009: ({ role_id }, client) => {
    const guild = ownGuild(client, Office.elder);
    const office = memberOf(guild, role_id)?.office;
    if (!office) throw new Refusal(ErrorCode.BAD_REQUEST);
    if ((memberOf(guild, client.player.role_id)?.office ?? office) >= office) {
      throw new Refusal(ErrorCode.NO_RIGHT);
    }
    letGo(client.game, guild, role_id, GuildNews.expelled);
    return { role_id };
  },

  10200010: ({ id, apply_id }, client) => {
    const { game } = client;
    const guild = ownGuild(client, Office.elder);
    if (!guild.applicants.includes(apply_id)) {
      throw new Refusal(guildOf(game, apply_id) ? ErrorCode.HAS_GUILD : ErrorCode.NO_APPLICATION);
    }
    if (id === 1) join(game, guild, apply_id);
    else strike(game, guild, apply_id);
    return {};
  },
  10200011: (_, client) => {
    const { game, player } = client;
    const guild = ownGuild(client, Office.elder);
    for (const role_id of applicantsFor(guild, player)) strike(game, guild, role_id);
    return {};
  },
  10200012: (_, client) => {
    const { game, player } = client;
    const guild = ownGuild(client, Office.elder);
    const waiting = applicantsFor(guild, player);
    if (waiting.length > 0 && isFull(game, guild)) throw new Refusal(ErrorCode.GUILD_FULL);
    for (const role_id of waiting) if (!isFull(game, guild)) join(game, guild, role_id);
    return {};
  },
  10200014: (_, client) => applications(client.game, ownGuild(client), client.player),
  10200015: ({ need_combat, auto }, client) => {
    const guild = ownGuild(client, Office.elder);
    if (!Number.isSafeInteger(need_combat) || need_combat < 0) throw new Refusal(ErrorCode.BAD_REQUEST);
    Object.assign(guild, { need: need_combat, isOpen: auto === 1 });
    return { need_combat, auto: Number(guild.isOpen) };
  },

  10200016: (_, client) => {
    const { game } = client;
    const guild = ownGuild(client);
    const { name, hall, members } = guild;
    const count = (office: Office) => members.filter((member) => member.office === office).length;
    const basics = { faction_name: name, faction_boss: leaderOf(game, guild), faction_lv: hall };
    return {
      bassinfo_list: [{ ...basics, role_sum: members.length }],
      announcement: guild.bulletin,
      role_list: members.map((member) => memberRecord(game, guild, member)),
      deputy: count(Office.deputy),
      elder: count(Office.elder),
    };
  },
  10200017: (_, { game, player }) => place(game, player.role_id),
  10200018: ({ am_name }, client) => {
    const text = visible(am_name);
    const isUnfit = bannedWords(client.game.st.getMaskWord()).some((word) => text.includes(word));
    if (text.length > longestBulletin || isUnfit) throw new Refusal(ErrorCode.BAD_REQUEST);
    ownGuild(client, Office.deputy).bulletin = text;
    return { am_name: text };
  },
  10200020: (_, client) => system(ownGuild(client)),
} satisfies Handlers;

function guildsOn({ game, player }: Client): Guild[] {
  settleGuilds(game, player.server_id);
  return [...guilds(game)].filter(({ server_id }) => server_id === player.server_id);
}

const list = (client: Client) =>
  guildsOn(client).map((guild) => guildRecord(client.game, guild, client.player));

/** Asks a guild to take the player in; one that asks no questions does so at once. */
function apply({ game, player }: Client, guild: Guild): void {
  const { role_id } = player;
  if (guildOf(game, role_id)) throw new Refusal(ErrorCode.IN_GUILD);
  if (isFull(game, guild)) throw new Refusal(ErrorCode.GUILD_FULL);
  if (!isStrongEnough(guild, player)) throw new Refusal(ErrorCode.TOO_WEAK);
  if (guild.applicants.includes(role_id)) return;
  if (guild.isOpen) {
    join(game, guild, role_id);
    return;
  }
  guild.applicants.push(role_id);
  tellApplications(game, guild);
}

/** Whether as many members have an office as the guild's level allows. */
function isTaken(game: Game, guild: Guild, office: Office): boolean {
  const { deputy_master_num, elder_num } = levelOf(game, guild);
  const most = { [Office.leader]: 1, [Office.deputy]: deputy_master_num, [Office.elder]: elder_num };
  return (
    guild.members.filter((member) => member.office === office).length >=
    (Reflect.get(most, office) ?? Infinity)
  );
}
