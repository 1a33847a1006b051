import { chatChannelType, SPEAKING_FUNCTION } from '#src/Const/chatChannels';
import { announce, ChatKind, News } from '../common/chat';
import { checkLine } from '../common/checkLine';
import { count } from '../common/counts';
import { Deed, happened } from '../common/deeds';
import { face } from '../common/face';
import { guildOf } from '../common/guilds';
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

/** A line as messages carry it. */
interface Line {
  readonly chat_type: number;
  readonly account_id: number;
  readonly nickname: string;
  /** Class of the speaker. */
  readonly headicon_id: number;
  readonly vip_grade: number;
  /** Seconds since 1970. */
  readonly time: number;
  readonly msg_txt: string;
  /** The item that is shown, if it is one. */
  readonly goods_id: readonly number[];
}

const emptyLine: Line = {
  chat_type: 0,
  account_id: 0,
  nickname: '',
  headicon_id: 0,
  vip_grade: 0,
  time: 0,
  msg_txt: '',
  goods_id: [],
};

/** What was said last on a game server, oldest first. */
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
      const hearers = hearersOf(client, chat_type);
      const [item = 0] = type === ChatKind.item ? goods_id : [];
      const msg_txt = checkLine(type === ChatKind.item ? (game.st.GetItemData(item)?.name ?? '') : msg);
      if (!speeches.take(player.role_id)) throw new Refusal(ErrorCode.TOO_MANY_REQUESTS);

      const { account_id, nickname, hero_id: headicon_id, vip_grade } = face(game, player.role_id);
      const speaker = { account_id, nickname, headicon_id, vip_grade };
      const chat_txt = { chat_type, ...speaker, time: now(), msg_txt, goods_id: item ? [item] : [] };
      if (chat_type === chatChannelType.nation) keep(client, chat_txt);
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
    const lines = histories(game).get(player.server_id)?.lines ?? [];
    const chat_txt = lines.filter(({ account_id }) => !silent.has(account_id));
    client.push(10070003, { chat_type: chatChannelType.nation, chat_txt });
    if (isBack) announce(game, player.server_id, News.back, player.nickname);
  },
} satisfies Feature;

/** Who hears what a player says in each channel; nobody when he has no place there. */
const channels: { readonly [channel: number]: (client: Client) => Iterable<Client> | undefined } = {
  [chatChannelType.nation]: ({ game, player }) => game.playing(player.server_id),
  [chatChannelType.sect]: ({ game, role_id }) =>
    guildOf(game, role_id)?.members.flatMap((member) => game.clientOf(member.role_id) ?? []),
  [chatChannelType.team]: ({ game, role_id }) =>
    partiesOf(game)
      .of(role_id)
      ?.members.flatMap((member) => game.clientOf(member) ?? []),
};

function hearersOf(client: Client, channel: number): Iterable<Client> {
  const hearers = channels[channel]?.(client);
  if (!hearers) throw new Refusal(ErrorCode.NOT_IN_CHANNEL);
  return hearers;
}

function keep({ game, player }: Client, line: Line): void {
  const { server_id } = player;
  const { lines } = histories(game).get(server_id) ?? histories(game).set(server_id, {});
  lines.push(line);
  if (lines.length > kept) lines.shift();
}
