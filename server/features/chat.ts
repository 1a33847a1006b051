import { chatChannelType, SPEAKING_FUNCTION } from '#src/Const/chatChannels';
import { announce, ChatKind, emptyLine, type Line, News } from '../common/chat';
import { checkLine } from '../common/checkLine';
import { count } from '../common/counts';
import { Deed, happened } from '../common/deeds';
import { face } from '../common/face';
import { guildOf, memberOf } from '../common/guilds';
import { isOpen } from '../common/opening';
import { partiesOf } from '../common/parties';
import { hasBlocked, socialOf } from '../common/social';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { kind } from '../game/kind';
import { listOf } from '../game/startValues';
import { RateLimit } from '../RateLimit';

/** What was said last on a game server; groups keep their own lines. */
const histories = kind<{ lines: Line[] }>('chat', { lines: listOf(emptyLine) });

/** Lines that somebody who comes can still read. */
const kept = 25;

/** The client waits for 5 seconds between two lines. */
const speeches = new RateLimit<number>(5, 20_000);

/** What players say to each other. */
export default {
  handlers: {
    10070001: ({ chat_type, type, msg, goods_id }, client) => {
      const { game, player } = client;
      if (!isOpen(client, SPEAKING_FUNCTION)) throw new Refusal(ErrorCode.MAY_NOT_SPEAK);
      const { hearers, lines } = channelOf(client, chat_type);
      const [item = 0] = type === ChatKind.item ? goods_id : [];
      const msg_txt = checkLine(type === ChatKind.item ? (game.st.GetItemData(item)?.name ?? '') : msg);
      if (!speeches.take(player.role_id)) throw new Refusal(ErrorCode.TOO_MANY_REQUESTS);

      const { account_id, nickname, hero_id: headicon_id, vip_grade } = face(game, player.role_id);
      const speaker = { account_id, nickname, headicon_id, vip_grade };
      const chat_txt = { chat_type, ...speaker, time: now(), msg_txt, goods_id: item ? [item] : [] };
      lines.push(chat_txt);
      if (lines.length > kept) lines.shift();
      for (const hearer of hearers) {
        if (!hasBlocked(hearer.player, player.role_id)) hearer.push(10070002, { type, chat_txt });
      }
      happened(client, Deed.chat);
      return {};
    },

    10070004: (_, client) => ({
      chat_list: Object.keys(channels)
        .map(Number)
        .filter((channel) => channels[channel]?.(client)),
    }),
  },

  arrived(client) {
    const { game, player } = client;
    const isBack = player.last_seen > 0 && count(client, 'return', 'day') === 1;
    const silent = new Set(socialOf(player).blocked.map((id) => game.players.get(id)?.account_id));
    const all: Line[] = [];
    for (const [channel, find] of Object.entries(channels)) {
      const { lines = [], since = 0 } = find(client) ?? {};
      const chat_txt = lines.filter(({ account_id, time }) => time >= since && !silent.has(account_id));
      client.push(10070003, { chat_type: Number(channel), chat_txt });
      all.push(...chat_txt);
    }
    // comes last: each list takes the place of all that the client holds
    client.push(10070003, { chat_type: chatChannelType.allChannel, chat_txt: all });
    if (isBack) announce(game, player.server_id, News.back, player.nickname);
  },
} satisfies Feature;

interface Channel {
  /** Who hears what is said there. */
  readonly hearers: Iterable<Client>;
  /** What was said last, the oldest first. */
  readonly lines: Line[];
  /** From when on the player has a place there; what was said before isn't his to read. */
  readonly since?: number | undefined;
}

/** The channels as a player has them; nothing where he has no place. */
const channels: { readonly [channel: number]: (client: Client) => Channel | undefined } = {
  [chatChannelType.nation]({ game, player: { server_id } }) {
    const { lines } = histories(game).get(server_id) ?? histories(game).set(server_id, {});
    return { hearers: game.playing(server_id), lines };
  },
  [chatChannelType.sect]({ game, role_id }) {
    const guild = guildOf(game, role_id);
    if (!guild) return undefined;
    const hearers = guild.members.flatMap((member) => game.clientOf(member.role_id) ?? []);
    return { hearers, lines: guild.lines, since: memberOf(guild, role_id)?.since };
  },
  [chatChannelType.team]({ game, role_id }) {
    const party = partiesOf(game).of(role_id);
    if (!party) return undefined;
    const hearers = party.members.flatMap((member) => game.clientOf(member) ?? []);
    return { hearers, lines: party.lines };
  },
};

function channelOf(client: Client, id: number): Channel {
  const channel = channels[id]?.(client);
  if (!channel) throw new Refusal(ErrorCode.NOT_IN_CHANNEL);
  return channel;
}
