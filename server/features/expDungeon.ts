import { ratingExperience } from '#src/Bus/dungeonsexp/ratings';
import { diamonds } from '../../content/tables/kit/goods';
import { buyEntry, enter, entries, giveBack } from '../common/entries';
import { won } from '../common/fights';
import { buyInspire, type Inspires } from '../common/inspires';
import { give, pay } from '../common/purse';
import { heroesFrom } from '../common/standing';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { part } from '../game/part';

interface Night extends Inspires {
  /** Row of `cfg_instanceBrushMonster`; 0 when nobody is at the wall. */
  layer: number;
  since: number;
  /** Entries that it has taken: it pays as often. */
  several: number;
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

const noNight: Night = { layer: 0, since: 0, several: 1, diamondInspires: 0, goldInspires: 0 };

export const dungeonOf = part('expDungeon', {
  night: { ...noNight },
  enteredAt: 0,
  bestExperience: 0,
  bestKills: 0,
  again: 0,
});

/** Row of `cfg_instance`, and that of `cfg_inspire`. */
const [instance, inspireRow] = [13, 7];
/** Nobody kills more in a second, or in a night. */
const [mostASecond, mostKills] = [2, 100];

/** Nights when everything comes to the wall. The client counts; the server pays what time allows. */
export default {
  opens: { 391804: [10370002, 10370005] },
  handlers: {
    10370001: (_, client) => {
      const { enteredAt, bestKills } = dungeonOf(client.player);
      return { ...entries(client, instance), enter_time: enteredAt, best_kills: bestKills };
    },

    10370002: ({ id, in_num }, client) => {
      const dungeon = dungeonOf(client.player);
      endOpen(client);
      const { open_lv, close_lv } = layerOf(client, id);
      const meets = ([heroes = 0, level = 0]: readonly number[]) =>
        heroesFrom(client.player, level) >= heroes;
      if (!meets(open_lv) || meets(close_lv)) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
      const { challenge_cd = 0 } = client.game.st.getCopyOneData(instance) ?? {};
      if (now() - dungeon.enteredAt < challenge_cd) throw new Refusal(ErrorCode.TOO_MANY_REQUESTS);
      const several = enter(client, instance, in_num > 1);
      dungeon.enteredAt = now();
      dungeon.again = 0;
      dungeon.night = { ...noNight, layer: id, since: now(), several };
      return { id, enter_time: dungeon.enteredAt, total_exp: 0, diamond_inspire: 0, gold_inspire: 0 };
    },

    10370003: ({ client_exp }, client) => {
      const dungeon = dungeonOf(client.player);
      const { layer, since, several } = nightOf(client);
      const { afk_monster, layer_timeexp } = layerOf(client, layer);
      const possible = Math.min(mostKills, mostASecond * (now() - since));
      const monsters = afk_monster.map(([, monster]) => monster);
      const one = client.game.st.getMoster(monsters[0] ?? 0)?.monsterexp ?? 0;
      const worth = (kills: number) => kills * one + ratingExperience(layer_timeexp, kills);
      let kills = 0;
      while (kills < possible && several * worth(kills + 1) <= client_exp + 0.5) kills++;

      const old_max_exp = dungeon.bestExperience;
      const total_exp = several * worth(kills);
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

    10370005: (_, client) => {
      // the client counts the new one itself
      const { buy_num } = entries(client, instance);
      buyEntry(client, instance);
      return {
        ...entries(client, instance),
        buy_num,
        enter_time: dungeonOf(client.player).enteredAt,
      };
    },
    10370006: () => ({}),

    10370007: (_, client) => {
      const dungeon = dungeonOf(client.player);
      const [, price] = client.game.st.getCopyOneData(instance)?.award_buy ?? [];
      if (dungeon.again === 0 || price === undefined) throw new Refusal(ErrorCode.BAD_REQUEST);
      pay(client, [[diamonds, price]]);
      give(client, { experience: dungeon.again });
      dungeon.again = 0;
      return {};
    },
  },

  arrived: endOpen,
} satisfies Feature;

function nightOf({ player }: Client): Night {
  const { night } = dungeonOf(player);
  if (night.layer === 0) throw new Refusal(ErrorCode.BAD_REQUEST);
  return night;
}

function layerOf({ game }: Client, id: number) {
  const row = game.st.table.cfg_instanceBrushMonster.rows.get(String(id));
  if (!row) throw new Refusal(ErrorCode.BAD_REQUEST);
  return row;
}

/** A night of which nobody has told the end gives its entries back. */
function endOpen(client: Client): void {
  const dungeon = dungeonOf(client.player);
  if (dungeon.night.layer === 0) return;
  giveBack(client, instance, dungeon.night.several);
  dungeon.night = { ...noNight };
  dungeon.enteredAt = 0;
}
