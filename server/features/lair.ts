import { ECopy } from '#src/Const/ECopy';
import { firstLairFloor, lairStretch } from '#src/Const/lairFloors';
import { WarRes } from '#src/Const/warResults';
import { floorLevel, stretches } from '../../content/tables/kit/lair';
import { characterOf } from '../common/characterOf';
import { count, times } from '../common/counts';
import { Deed, entered, happened, won } from '../common/deeds';
import { bring } from '../common/letters';
import { give, pay } from '../common/purse';
import { rowOf } from '../common/rowOf';
import { squadOf } from '../common/squad';
import { topLevel } from '../common/standing';
import { drawSeed } from '../fights/drawSeed';
import { Fought } from '../fights/Fought';
import { eachOf } from '../fights/fightFor';
import { strengthened } from '../fights/strengthened';
import { type Report, roundsIn, writeReport } from '../fights/writeReport';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import type { PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';

declare module '../game/part' {
  interface PlayerParts {
    lair: {
      /** Row of `cfg_instanceZombie` of the highest floor that is cleared; 0 for none. */
      top: number;
      /** The floor that is fought for; 0 for none. */
      floor: number;
      seed: number;
      /** Experience that the last floor has brought, whose answer may get lost; below 0 before the first. */
      paid: number;
    };
  }
}

const lairOf = part('lair', { top: 0, floor: 0, seed: 0, paid: -1 });

const instance = ECopy.Hangouts;
const sweeps = 'sweeps of the lair';
/** Places of the ranking. */
const places = 50;

/** The line below the outposts, floor by floor. */
export default {
  opens: { 392010: [10380002, 10380008] },
  handlers: {
    10380001: (_, client) => ({
      challenge_total: times(client, sweeps, 'day'),
      top_instance_id: lairOf(client.player).top,
    }),

    10380002: ({ instance_tier }, client) => {
      const lair = lairOf(client.player);
      if (instance_tier !== nextOf(lair.top)) throw new Refusal(ErrorCode.BAD_REQUEST);
      rowAt(client, instance_tier);
      Object.assign(lair, { floor: instance_tier, seed: drawSeed(client) });
      entered(client, instance);
      return {};
    },
    10380003: (_, client) => ({ war_command: fight(client) }),

    10380004: (_, client) => {
      const lair = lairOf(client.player);
      if (lair.floor === 0 && lair.paid >= 0) return { total_exp: lair.paid };
      if (fight(client).war_res !== WarRes.won) throw new Refusal(ErrorCode.BAD_REQUEST);
      const { floor } = lair;
      Object.assign(lair, { top: floor, floor: 0, paid: reward(client, floor) });
      won(client, instance, rowAt(client, floor).afk_monster);
      return { total_exp: lair.paid };
    },
    10380006: (_, client) => {
      lairOf(client.player).floor = 0;
      return {};
    },

    10380007: (_, { game, player }) => {
      const all = game.players
        .ofServer(player.server_id)
        .map((who) => ({ who, top: topOf(who) }))
        .filter(({ top }) => top > 0)
        .sort((a, b) => b.top - a.top || a.who.role_id - b.who.role_id);
      return {
        rank_list: all.slice(0, places).map(({ who, top }, i) => ({
          rank_id: i + 1,
          name: who.nickname,
          config_id: top,
          hero_id: who.heroes[0]?.hero_id ?? 0,
        })),
        rank_id: all.findIndex(({ who }) => who === player) + 1,
        max_id: lairOf(player).top,
      };
    },

    10380008: (_, client) => {
      const { top } = lairOf(client.player);
      if (top === 0) throw new Refusal(ErrorCode.BAD_REQUEST);
      const { mop_times = [], mop_cost = [] } = rowAt(client, top);
      const done = times(client, sweeps, 'day');
      const [, most = 0] = mop_times.findLast(([grade]) => grade <= 0) ?? [];
      if (done >= most) throw new Refusal(ErrorCode.NO_PURCHASE_LEFT);
      const price = mop_cost[done] ?? mop_cost.at(-1);
      if (price && price[1] > 0) pay(client, [price]);
      count(client, sweeps, 'day');
      // all that is left to do here after the last floor
      happened(client, Deed.enter, 1, instance);
      reward(client, top);
      return {};
    },
  },
} satisfies Feature;

const nextOf = (top: number): number => (top === 0 ? firstLairFloor : top + 1);

const rowAt = (client: Client, floor: number) => rowOf(client, 'cfg_instanceZombie', floor);

const fought = new Fought<Report>();

/** The fight for the floor; the same comes out again until the player enters anew. */
function fight(client: Client): Report {
  const { game, player } = client;
  const { floor, seed } = lairOf(player);
  const { map_afk: mapId, afk_monster, challenge_time, player_variation = [] } = rowAt(client, floor);
  const changes = player_variation.flatMap((skill) => game.st.getSkillItem(skill)?.permanent_attribute ?? []);
  return fought.of(client, seed, () =>
    writeReport(game.st, {
      mapId,
      heroes: squadOf(game, player).map((member) => strengthened(member, changes)),
      enemies: afk_monster.flatMap(eachOf),
      rounds: roundsIn(challenge_time),
      seed,
    }),
  );
}

/** Gives what a floor leaves; tells how much experience that is. */
function reward(client: Client, floor: number): number {
  const { st } = client.game;
  const { afk_monster, award_drop_id } = rowAt(client, floor);
  const { items = [] } = st.getGiftAllItemsAndGenes(award_drop_id[0]);
  const experience = afk_monster.reduce(
    (sum, [id, many]) => sum + many * (st.getMoster(id)?.monsterexp ?? 0),
    0,
  );
  if (experience > 0) give(client, { experience });
  bring(client, '丧尸巢穴', { items });
  return experience;
}

/** The highest floor of a player; the server's own people have come as far as their level allows. */
function topOf(player: PlayerRecord): number {
  const { top } = lairOf(player);
  if (top > 0 || !characterOf(player)) return top;
  const floors = topLevel(player) - floorLevel(1);
  return floors > 0 ? firstLairFloor - 1 + Math.min(floors, lairStretch * stretches.length) : 0;
}
