import { ratingExperience } from '#src/Bus/dungeonsexp/ratings';
import { ECopy } from '#src/Const/ECopy';
import { diamonds } from '../../content/tables/kit/goods';
import { worldLevelOf } from '../common/bonuses';
import { won } from '../common/deeds';
import { buyEntry, enter, entries, giveBack } from '../common/entries';
import { canGrow, roomIn } from '../common/experiencePool';
import { buyInspire, type Inspires } from '../common/inspires';
import { give, pay } from '../common/purse';
import { rowOf } from '../common/rowOf';
import { meets } from '../common/standing';
import type { Client } from '../game/Client';
import { dayStart, now } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { part } from '../game/part';

/** A night at the wall. One that has broken off keeps its inspires for the next one. */
interface Night extends Inspires {
  /** Row of `cfg_instanceBrushMonster`; 0 when nobody is at the wall. */
  layer: number;
  since: number;
  /** Entries that it has taken: it pays as often. */
  several: number;
  /** What a kill brings, in whole percent: more for those who have fallen behind. */
  percent: number;
}

declare module '../game/part' {
  interface PlayerParts {
    expDungeon: {
      night: Night;
      enteredAt: number;
      /** The most that a run has brought, and its kills. */
      bestExperience: number;
      bestKills: number;
      /** What the last run has brought, until the player has had it twice. */
      again: number;
    };
  }
}

const noNight: Night = {
  layer: 0,
  since: 0,
  several: 1,
  percent: 100,
  diamondInspires: 0,
  goldInspires: 0,
};

export const dungeonOf = part('expDungeon', {
  night: { ...noNight },
  enteredAt: 0,
  bestExperience: 0,
  bestKills: 0,
  again: 0,
});

const instance = ECopy.DungeonsExp;
/** Row of `cfg_inspire`. */
const inspireRow = 7;
/** Nobody kills more in a second, or in a night. */
const [mostASecond, mostKills] = [2, 100];

/** Nights when everything comes to the wall. The client counts; the server pays what time allows. */
export default {
  opens: { 391804: [10370002, 10370005] },
  handlers: {
    10370001: (_, client) => {
      const { night, enteredAt, bestKills } = dungeonOf(client.player);
      const counts = entries(client, instance);
      return {
        ...counts,
        // whoever has lost his way into a night may begin anew at once, for nothing
        challenge_num: counts.challenge_num + returning(night),
        enter_time: night.layer ? 0 : enteredAt,
        best_kills: bestKills,
      };
    },

    10370002: ({ id, in_num }, client) => {
      const dungeon = dungeonOf(client.player);
      endOpen(client);
      const { open_lv, close_lv } = rowOf(client, 'cfg_instanceBrushMonster', id);
      if (!meets(client.player, open_lv) || meets(client.player, close_lv))
        throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
      const { challenge_cd = 0 } = client.game.st.getCopyOneData(instance) ?? {};
      if (now() - dungeon.enteredAt < challenge_cd) throw new Refusal(ErrorCode.TOO_MANY_REQUESTS);
      const several = enter(client, instance, in_num > 1);
      dungeon.enteredAt = now();
      dungeon.again = 0;
      const { game, player } = client;
      // as clients write it, who count with it
      const percent = 100 + Math.trunc(worldLevelOf(game, player).ratio / 100);
      const inspires = takeOver(dungeon.night, several);
      dungeon.night = { layer: id, since: now(), several, percent, ...inspires };
      return {
        id,
        enter_time: dungeon.enteredAt,
        total_exp: 0,
        diamond_inspire: inspires.diamondInspires,
        gold_inspire: inspires.goldInspires,
      };
    },

    10370003: ({ client_exp }, client) => {
      const dungeon = dungeonOf(client.player);
      const { layer, since, several, percent } = nightOf(client);
      const { afk_monster, layer_timeexp } = rowOf(client, 'cfg_instanceBrushMonster', layer);
      const possible = Math.min(mostKills, mostASecond * (now() - since));
      const monsters = afk_monster.map(([, monster]) => monster);
      const one = client.game.st.getMoster(monsters[0] ?? 0)?.monsterexp ?? 0;
      const worth = (kills: number) => (kills * one * percent) / 100 + ratingExperience(layer_timeexp, kills);
      let kills = 0;
      while (kills < possible && several * worth(kills + 1) <= client_exp + 0.5) kills++;

      const old_max_exp = dungeon.bestExperience;
      const total_exp = Math.round(several * worth(kills));
      dungeon.night = { ...noNight };
      dungeon.again = total_exp;
      dungeon.bestExperience = Math.max(old_max_exp, total_exp);
      dungeon.bestKills = Math.max(dungeon.bestKills, kills);
      if (total_exp > 0) give(client, { experience: total_exp });
      if (kills > 0) won(client, instance, [[monsters[0] ?? 0, kills]]);
      return { total_exp, old_max_exp };
    },

    10370004: ({ inspire_type }, client) => {
      const night = nightOf(client);
      return buyInspire(client, inspireRow, night, inspire_type, night.several);
    },

    10370005: (_, client) => ({
      ...buyEntry(client, instance),
      enter_time: dungeonOf(client.player).enteredAt,
    }),
    10370006: () => ({}),

    10370007: (_, client) => {
      const dungeon = dungeonOf(client.player);
      const [, price] = client.game.st.getCopyOneData(instance)?.award_buy ?? [];
      if (dungeon.again === 0 || price === undefined) throw new Refusal(ErrorCode.BAD_REQUEST);
      if (!canGrow(client)) throw new Refusal(ErrorCode.ALL_GROWN);
      if (dungeon.again > roomIn(client)) throw new Refusal(ErrorCode.POOL_TOO_FULL);
      pay(client, [[diamonds, price]]);
      give(client, { experience: dungeon.again });
      dungeon.again = 0;
      return {};
    },
  },

  welcome({ player }) {
    const dungeon = dungeonOf(player);
    // a clock that was ahead must not close the wall
    dungeon.enteredAt = Math.min(dungeon.enteredAt, now());
  },

  arrived: endOpen,
} satisfies Feature;

function nightOf({ player }: Client): Night {
  const { night } = dungeonOf(player);
  if (night.layer === 0) throw new Refusal(ErrorCode.BAD_REQUEST);
  return night;
}

/** As many of them as they were paid for, now that each is paid by so many entries. */
function takeOver({ several: before, diamondInspires, goldInspires }: Night, several: number): Inspires {
  const worth = (bought: number): number => Math.min(bought, Math.floor((bought * before) / several));
  return { diamondInspires: worth(diamondInspires), goldInspires: worth(goldInspires) };
}

/** Entries that an open night gives back when another one begins: those of today. */
const returning = ({ layer, since, several }: Night): number => (layer && since >= dayStart() ? several : 0);

/** A night of which nobody has told the end gives back its entries and its inspires. */
function endOpen(client: Client): void {
  const dungeon = dungeonOf(client.player);
  const { night } = dungeon;
  if (night.layer === 0) return;
  const left = returning(night);
  if (left > 0) giveBack(client, instance, left);
  night.layer = 0;
  dungeon.enteredAt = 0;
}
