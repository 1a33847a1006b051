import { createHash } from 'node:crypto';
import * as v from 'valibot';
import { vorlane_pt } from '#messages';
import {
  type AccountApi,
  type AccountRoute,
  type HttpReply,
  mostHits,
} from '#src/Torv/TorvCore/Net/AccountApi';
import { highestLevel } from '../../content/tables/kit/promotion';
import { findPlayers } from '../common/findPlayers';
import { reportOf } from '../fights/anyFight';
import { secondsADay } from '../game/clock';
import type { Game } from '../game/Game';
import { playerNames } from '../game/playerNames';
import { RateLimit } from '../RateLimit';
import type { Accounts } from './Accounts';
import { announcement } from './announcement';
import { gameServers, isOpen, pageSize, serversOnPage } from './gameServers';
import { takeSeat } from './takeSeat';

/** Who asks. */
export interface Visitor {
  /** The host that he has asked: the game server is there too. */
  readonly host: string;
  readonly address: string;
  /** Accounts that this browser has logged in to. */
  readonly accounts: ReadonlySet<number>;
  logIn(account: number): void;
}

type Answer<Reply> = (fields: unknown, visitor: Visitor) => Reply | Promise<Reply>;
type ReplyOfLogin = AccountApi['Index/User/login']['reply'];
export type AccountRoutes = { readonly [Route in AccountRoute]: Answer<AccountApi[Route]['reply']> } & {
  /** Lets whoever asks play a player who is written down for it; only where people develop the game. */
  readonly 'Index/User/seat'?: Answer<ReplyOfLogin>;
  /** The report of any fight, as a message in base64; only there too. */
  readonly 'Index/User/fight'?: Answer<HttpReply<string>>;
};

/** Seconds by which the clocks of client and server may differ: one that was set in another zone is hours off. */
const clockSkew = secondsADay;

const text = v.pipe(v.string(), v.minLength(1), v.maxLength(100));
/** Part of a player's name, as the client lets it be typed. */
const partOfName = v.pipe(text, v.maxLength(12));
/** Forms send numbers as text. */
const count = v.pipe(v.union([v.number(), text]), v.transform(Number), v.integer());
const hits = v.pipe(count, v.minValue(1), v.maxValue(mostHits));
const seatFields = v.object({
  as: v.union([v.picklist(playerNames), v.record(v.string(), v.unknown())]),
  seat: v.optional(v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(99)), 1),
});
const squad = v.object({
  classes: v.pipe(v.array(v.number()), v.minLength(1), v.maxLength(5)),
  level: v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(highestLevel)),
});
const fightFields = v.object({
  map: v.number(),
  place: v.optional(v.number()),
  own: squad,
  enemy: v.union([v.pipe(v.array(v.number()), v.maxLength(20)), squad]),
  seed: v.optional(v.number()),
  log: v.optional(v.boolean()),
});
const tooMany = refusal(5, '请求过于频繁，请稍后再试');
const credentials = v.object({ username: text, password: text });

interface Surroundings {
  readonly accounts: Accounts;
  readonly game: Game;
  /** Where the game socket listens. */
  readonly port: number;
  readonly signingKey: string;
  readonly givesSeats: boolean;
}

export function accountRoutes({ accounts, game, port, signingKey, givesSeats }: Surroundings): AccountRoutes {
  const attempts = new RateLimit<string>(10, 60_000);
  const hashes = new RateLimit<string>(600, 60_000);

  /** Hashing a password is work. Who has logged in here before doesn't wait for the others at his address. */
  const mayHash = ({ accounts: [account], address }: Visitor): boolean =>
    hashes.take(account === undefined ? address : `account ${account}`);

  const signature = v.pipe(
    v.object({ time: count, token: text }),
    v.check(({ time, token }) => {
      const isTimely = Math.abs(Date.now() / 1000 - time) <= clockSkew;
      return isTimely && token.toLowerCase() === md5(md5(`${time}${signingKey}`));
    }),
  );

  const letIn = (account_id: number, visitor: Visitor): ReplyOfLogin => {
    visitor.logIn(account_id);
    const played = game.players.ofAccount(account_id).map(({ server_id }) => server_id);
    const history = played.flatMap((id) => gameServers.filter((server) => server.game_server_id === id));
    return success({
      account_id,
      server_list: history.length > 0 ? history : serversOnPage(1),
      total: gameServers.length,
      limit: pageSize,
      history_exist: history.length > 0,
    });
  };

  return {
    'Index/User/register': route(credentials, async ({ username, password }, visitor) => {
      if (!mayHash(visitor)) return tooMany;
      return (await accounts.register(username, password)) ? success(undefined) : refusal(2, '账号已存在');
    }),

    'Index/User/login': route(credentials, async ({ username, password }, visitor) => {
      // whoever tries other people's passwords doesn't use up their own attempts
      const isKnown = visitor.accounts.has(accounts.idOf(username) ?? 0);
      const attempt = `${username} ${isKnown ? 'at home' : visitor.address}`;
      if (!attempts.take(attempt)) return refusal(5, '尝试次数过多，请稍后再试');
      if (!mayHash(visitor)) return tooMany;
      const account = await accounts.logIn(username, password);
      if (account === undefined) return refusal(3, '账号或密码错误');
      attempts.forgive(attempt);
      return letIn(account, visitor);
    }),

    ...(givesSeats && {
      'Index/User/seat': route(seatFields, ({ as, seat }, visitor) =>
        letIn(takeSeat(game, as, seat), visitor),
      ),
      'Index/User/fight': route(fightFields, (fight) => {
        const bytes = vorlane_pt.Pt_war_command.encode(reportOf(game, fight)).finish();
        return success(Buffer.from(bytes).toString('base64'));
      }),
    }),

    'Index/User/loginServer': route(
      v.object({ account_id: count, ser_id: count, wss: count }),
      ({ account_id, ser_id, wss }, visitor) => {
        if (!visitor.accounts.has(account_id)) return refusal(6, '登录已过期，请重新登录');
        const server = gameServers.find(({ game_server_id }) => game_server_id === ser_id);
        if (!server || !isOpen(server)) return refusal(7, '服务器未开启');
        if (wss) return refusal(8, '本地服务器不提供加密连接');
        return success({ ip: visitor.host, port, token: game.admit(account_id, ser_id) });
      },
    ),

    'Index/User/find': route(v.object({ key: partOfName, limit: hits }), ({ key, limit }, visitor) => {
      const [seeker] = [...visitor.accounts]
        .flatMap((account) => game.players.ofAccount(account))
        .sort((a, b) => b.last_login - a.last_login);
      return seeker
        ? success(findPlayers(game, seeker.server_id, key, limit))
        : refusal(6, '登录已过期，请重新登录');
    }),

    'Index/index/announcement': route(signature, () => announcement(game.rules)),

    'Index/Server/ServerList': route(v.intersect([signature, v.object({ page: count })]), ({ page }) =>
      success({ data: serversOnPage(page) }),
    ),
  };
}

/** Hands over the fields once they have the right form. */
function route<Fields extends v.GenericSchema, Reply>(
  fields: Fields,
  answer: (fields: v.InferOutput<Fields>, visitor: Visitor) => Reply | Promise<Reply>,
): Answer<Reply> {
  return (input, visitor) => answer(v.parse(fields, input), visitor);
}

function success<Data>(data: Data): HttpReply<Data> {
  return { status: { code: 1 }, data };
}

export function refusal(code: number, msg: string): HttpReply<never> {
  return { status: { code, msg } };
}

function md5(value: string): string {
  return createHash('md5').update(value).digest('hex');
}
