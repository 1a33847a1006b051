import { jungleBossReturns } from '#src/Const/bossReturns';
import { ECopy } from '#src/Const/ECopy';
import { crews, victoryMaterials, victoryShare } from '../../content/tables/kit/crews';
import { BossGround, type GroundRule } from '../common/bosses/BossGround';
import { BossSquad } from '../common/bosses/BossSquad';
import { squadRecord } from '../common/bosses/squadRecord';
import { count, times } from '../common/counts';
import { entered } from '../common/deeds';
import { boss, drops } from '../common/drops';
import { pay } from '../common/purse';
import { squadOf } from '../common/squad';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import type { Game } from '../game/Game';
import { once } from '../game/once';
import { part } from '../game/part';
import { compete } from '../people/rivals';

declare module '../game/part' {
  interface PlayerParts {
    /** The player's stay in the jungle, which a lost connection doesn't end; `isPaid` until its first fight. */
    jungle: { isInside: boolean; radiation: number; isPaid: boolean };
  }
}

const stayOf = part('jungle', { isInside: false, radiation: 0, isPaid: false });

const instance = ECopy.RedJungle;
const rivals = crews.jungle.seats - 1;

const rule: GroundRule = {
  instance,
  inspire: 4,
  table: 'cfg_instanceBossRadiation',
  ...crews.jungle,
  returns: jungleBossReturns,
  mayOwn: () => true,
  spoils: (game, level) =>
    drops(
      game,
      level,
      boss({ gear: 1, stones: 2, materials: victoryMaterials.jungle, days: () => victoryShare.shared }),
    ),
  tell: {
    fight(client, { bel_role_info: owner, com_role_info = [], ...news }) {
      const radiation = Math.floor(stayOf(client.player).radiation);
      const tellOf = <Info extends { play_id?: number | null }>(info: Info) => ({
        ...info,
        radiation: info.play_id === client.role_id ? radiation : 0,
      });
      client.push(10140008, {
        ...news,
        bel_role_info: owner ? tellOf(owner) : null,
        com_role_info: com_role_info.map(tellOf),
      });
    },
    duel: (client, news) => client.push(10140007, news),
    down: (client, news) => client.push(10140010, news),
    out(client) {
      sendHome(client);
      client.push(10140011, {});
    },
    spoils: (client, goods) => client.push(10140014, goods),
  },
};

const grounds = once((game: Game) => new BossGround(game, rule));
const groundOf = ({ game }: Client): BossGround => grounds(game);

const enteredToday = (client: Client): number => times(client, 'jungle entries', 'day');

/** Bosses among plants that give off radiation: whoever has had enough of it has to go. */
export default {
  opens: { 391103: [10140004, 10140005, 10140006, 10140015] },
  handlers: {
    10140001: (_, client) => ({ boss_msg_list: groundOf(client).list(client) }),
    10140002: (_, client) => {
      const { isPaid } = stayOf(client.player);
      const challenge_num = Math.max(0, enteredToday(client) - Number(isPaid));
      return { is_first: isPaid || challenge_num === 0, challenge_num };
    },
    10140003: ({ fuben_id }, client) => ({ inspire: groundOf(client).inspires(client, fuben_id) }),
    10140004: ({ fuben_id }, client) => ({ inspire: groundOf(client).inspire(client, fuben_id) }),
    10140005: ({ fuben_id }, client) => {
      const stay = stayOf(client.player);
      if (!stay.isInside) throw new Refusal(ErrorCode.BAD_REQUEST);
      groundOf(client).enter(client, fuben_id);
      stay.isPaid = false;
      entered(client, instance);
      return {};
    },
    10140006: ({ fuben_id, pk_play_id }, client) => {
      groundOf(client).attack(client, fuben_id, pk_play_id);
      return {};
    },
    10140009: (_, client) => {
      groundOf(client).leave(client);
      sendHome(client);
      return {};
    },
    10140012: (_, client) => {
      groundOf(client).leave(client);
      stayOf(client.player).isInside = false;
      return {};
    },
    10140015: ({ fuben_id, relife_type }, client) => {
      const isInPlace = relife_type === 2;
      groundOf(client).relive(client, fuben_id, isInPlace);
      if (!isInPlace) sendHome(client);
      return {};
    },
  },

  entersMap(client, mapId) {
    groundOf(client).leave(client);
    const stay = stayOf(client.player);
    if (mapId !== safeMapOf(client.game)) stay.isInside = false;
    else {
      if (!stay.isInside) {
        if (!stay.isPaid) payEntry(client);
        Object.assign(stay, { isInside: true, radiation: 0, isPaid: true });
      }
      tellRadiation(client);
    }
  },

  welcome: (client) => groundOf(client).leave(client),
  arrived(client) {
    const stay = stayOf(client.player);
    if (hasHisFill(client)) stay.isInside = false;
    if (stay.isInside) client.push(10140018, {});
  },

  everySecond(game) {
    const ground = grounds(game);
    ground.everySecond();
    for (const { row, boss } of ground) {
      const { radiation_add = 0 } = game.st.table.cfg_instanceBossRadiation.rows.get(String(row.id)) ?? {};
      for (const role_id of boss.squads.keys()) expose(game, role_id, radiation_add / crews.jungle.seconds);
    }
    for (const client of game.playing()) if (!ground.isFighting(client)) sendHome(client);
    compete(game, ground, rivals, {
      enter(self, { row }) {
        // people come in by a gate of their own
        Object.assign(stayOf(self.player), { isInside: true, radiation: 0 });
        self.ask(10140005, { fuben_id: row.id });
      },
      attack: (self, { row }, pk_play_id) => void self.ask(10140006, { fuben_id: row.id, pk_play_id }),
    });
  },
} satisfies Feature;

/** The map on which all bosses of the jungle stand. */
function safeMapOf({ st }: Game): number | undefined {
  const [first] = st.table.cfg_instanceBossRadiation.rows.values();
  return first?.map_safety_id;
}

/** The first entry of a day is free, each further one takes a ticket. */
function payEntry(client: Client): void {
  if (!client.mayUse(391103)) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
  const { challenge_num = 0, item_cost = [] } = client.game.st.getCopyOneData(instance) ?? {};
  const before = enteredToday(client);
  if (before >= challenge_num) throw new Refusal(ErrorCode.NO_ENTRY);
  if (before > 0) pay(client, item_cost);
  count(client, 'jungle entries', 'day');
}

/** What a player has taken up since it was last written down. */
const fresh = new Map<number, number>();
/** Seconds between two notes of it: each costs a save. */
const pace = 5;

function expose(game: Game, role_id: number, radiation: number): void {
  const taken = (fresh.get(role_id) ?? 0) + radiation;
  const whole = now() % pace === 0 ? Math.floor(taken) : 0;
  fresh.set(role_id, taken - whole);
  const player = game.players.get(role_id);
  if (whole > 0 && player) stayOf(player).radiation += whole;
}

/** Whoever has had his fill goes home as soon as he fights no more: whoever is let out first would pay for a new stay. */
function sendHome(client: Client): void {
  if (!hasHisFill(client)) return;
  stayOf(client.player).isInside = false;
  client.push(10140016, {});
}

function hasHisFill({ game, player }: Client): boolean {
  const { isInside, radiation } = stayOf(player);
  return isInside && radiation >= (game.st.getCopyRadLimit(instance) ?? 0);
}

function tellRadiation(client: Client): void {
  const { game, player } = client;
  const squad = new BossSquad(player.role_id, squadOf(game, player));
  client.push(10140017, {
    role_info: { ...squadRecord(client.game, squad), radiation: stayOf(player).radiation },
  });
}
