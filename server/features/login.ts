import type { Payload, vorlane_pt } from '#messages';
import { canHaveClass } from '#src/Bus/Common/people/canHaveClass';
import { longestName } from '#src/Const/nameLengths';
import { cast } from '../../content/people/cast';
import { moneyOf } from '../common/money';
import { checkName } from '../common/names';
import { visible } from '../common/visible';
import { attempt } from '../game/attempt';
import type { Client } from '../game/Client';
import { nextDay, nextWeek, now } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import type { Game, Pass } from '../game/Game';
import type { PlayerRecord } from '../game/PlayerRecord';

/** Result of a login to a server on which the account has no player yet. */
const noPlayer = 100;

/** Seconds between two heartbeats. */
const heartbeat = 20;

/** Who has been sent everything that a login brings. */
const arrived = new WeakSet<Client>();

/** Login, creation of a player, heartbeat and server clock. */
export default {
  openHandlers: {
    10000005: () => ({ time: now(), new_day: nextDay(), new_week: nextWeek() }),

    10010001: ({ account_id, token }, client) => {
      const pass = client.enter(account_id, token);
      const { game } = client;
      const player = game.players.find(pass);
      if (!player) return { res: { result: noPlayer } };
      client.play(player);
      // a server that was stopped has seen nobody leave
      player.last_seen ||= player.last_login;
      player.last_login = now();
      for (const feature of game.features) feature.welcome?.(client);
      return { role_info: roleInfo(player) };
    },

    10010002: ({ account_id, token, nickname, hero_id }, client) => {
      const pass = client.enter(account_id, token);
      if (client.game.players.find(pass)) throw new Refusal(ErrorCode.PLAYER_EXISTS);
      create(client.game, pass, checkName(client.game.st, nickname, longestName.player), hero_id);
      return {};
    },

    10010003: (_, client) => {
      if (client.role_id !== undefined && !arrived.has(client)) {
        const { game } = client;
        // the fault of one feature leaves the others alone
        for (const feature of game.features) {
          attempt('Arriving', () => game.change(() => feature.arrived?.(client)));
        }
        game.afterwards(() => arrived.add(client));
      }
      return { interval: heartbeat };
    },
  },

  players: {
    new: { nickname: '新兵' },
    hour: { nickname: '老兵', assets: { 1: 860, 2: 64_000, 3: 0, 4: 0 } },
    rich: { nickname: '财主', vip_grade: 6, assets: { 1: 480_000, 2: 98_400_000, 3: 52_000, 4: 36_000 } },
    end: {
      nickname: '统帅',
      vip_grade: 12,
      assets: { 1: 9_999_999, 2: 999_999_999, 3: 999_999, 4: 999_999 },
    },
  },
} satisfies Feature;

function create(game: Game, pass: Pass, nickname: string, hero_id: number): PlayerRecord {
  if (namesOf(game, pass).has(nickname)) throw new Refusal(ErrorCode.NAME_TAKEN);
  if (!canHaveClass(game.st, [], hero_id)) throw new Refusal(ErrorCode.CLASS_NOT_ALLOWED);
  const hero = { id: game.store.newId(), hero_id, hero_name: nickname, grade: 1 };
  return game.players.add({ ...pass, nickname, heroes: [hero] });
}

/** The names that are taken on the server, those of people who come after its first player too. */
function namesOf({ players }: Game, { server_id }: Pass): ReadonlySet<string> {
  const names = players.ofServer(server_id).map(({ nickname }) => visible(nickname));
  return new Set([...names, ...cast.map(({ name }) => name)]);
}

/** The player as the login reply shows him. */
function roleInfo(player: PlayerRecord): Payload<vorlane_pt.Pt_RoleInfo> {
  const { role_id, nickname, fighting, vip_grade, vip_exp, heroes } = player;
  return {
    role_id,
    nickname,
    headicon_id: heroes[0]?.hero_id ?? 0,
    fighting,
    vip_grade,
    vip_exp,
    asset: moneyOf(player),
    hero_list: heroes.map((hero, index) => ({ ...hero, index_id: index + 1 })),
  };
}
