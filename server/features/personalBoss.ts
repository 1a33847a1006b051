import { EnterType } from '#src/Bus/BossCopy_personal/EnterType';
import { ECopy } from '#src/Const/ECopy';
import { samples } from '../../content/tables/kit/goods';
import { entered, won } from '../common/deeds';
import { boss, drops } from '../common/drops';
import { bring } from '../common/letters';
import { listed } from '../common/listed';
import { pay } from '../common/purse';
import { rowOf } from '../common/rowOf';
import { meets, topLevel } from '../common/standing';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { part } from '../game/part';

interface PersonalBosses {
  /** Copies that the player has beaten. */
  won: number[];
  /**
   * The fight that isn't paid yet, and when it began, in seconds since 1970; 0 for none. Who has left it goes on with it
   * when he likes, and isn't led back.
   */
  open: { copy: number; since: number; isLeft: boolean };
}

declare module '../game/part' {
  interface PlayerParts {
    personalBosses: PersonalBosses;
  }
}

const noFight = { copy: 0, since: 0, isLeft: false };

const bossesOf = part('personalBosses', { won: [], open: { ...noFight } });

const instance = ECopy.PersonalBoss;
/** Of a keen day's material a victory brings this share. */
const share = 0.05;
/** Seconds for which a fight that was left waits for the player. */
const patience = 3 * 60;
/** Seconds by which a client's clock may be ahead. */
const lead = 5;
/** Hero level from which a beaten boss needs no fight. */
const sweepLevel = 30;
const { fight, sweep, goOn } = EnterType;

/** Bosses that wait for one class each, and fall in any case: only their time has to pass. */
export default {
  opens: { 391102: [10110002, 10110003, 10110004] },
  handlers: {
    10110001: ({ type_id }, client) => {
      const copies = [...client.game.st.table.cfg_instanceBossPerson.rows.values()];
      const ladder = copies.filter(({ classify }) => classify === type_id);
      return {
        boss_msg: ladder.map(({ id, time }) => ({
          enter_type: waits(client, id, time) ? goOn : maySweep(client, id) ? sweep : fight,
        })),
      };
    },

    10110002: ({ boss_id }, client) => {
      const { time: war_time, expend } = rowFor(client, boss_id);
      const bosses = bossesOf(client.player);
      if (!waits(client, boss_id, war_time)) {
        pay(client, expend);
        entered(client, instance);
        bosses.open = { ...noFight, copy: boss_id, since: now() };
      }
      bosses.open.isLeft = false;
      return { boss_id, war_time, war_rate_time: playedOf(client, war_time) };
    },

    10110003: ({ boss_id }, client) => {
      const { time } = rowFor(client, boss_id);
      const { open } = bossesOf(client.player);
      if (open.copy !== boss_id || now() - open.since < time - lead) throw new Refusal(ErrorCode.NO_VICTORY);
      const reply = payFor(client, boss_id);
      bossesOf(client.player).open = { ...noFight };
      return reply;
    },

    10110004: ({ boss_id }, client) => {
      const { expend } = rowFor(client, boss_id);
      if (!maySweep(client, boss_id)) throw new Refusal(ErrorCode.NO_VICTORY);
      pay(client, expend);
      entered(client, instance);
      return payFor(client, boss_id);
    },
  },

  comesHome(client) {
    const { open } = bossesOf(client.player);
    if (open.copy) open.isLeft = true;
  },

  arrived(client) {
    const { copy, isLeft } = bossesOf(client.player).open;
    const war_time = client.game.st.table.cfg_instanceBossPerson.rows.get(String(copy))?.time;
    if (isLeft || !war_time || !waits(client, copy, war_time)) return;
    client.push(10110005, { boss_id: copy, war_time, war_rate_time: playedOf(client, war_time) });
  },
} satisfies Feature;

const maySweep = ({ player }: Client, copy: number): boolean =>
  topLevel(player) >= sweepLevel && bossesOf(player).won.includes(copy);

/** The player has paid for a fight against this boss, and may go on with it. */
function waits({ player }: Client, copy: number, time: number): boolean {
  const { open } = bossesOf(player);
  return open.copy === copy && now() - open.since <= time + patience;
}

/** Seconds that have passed of the open fight. */
const playedOf = ({ player }: Client, all: number): number =>
  Math.min(all, now() - bossesOf(player).open.since);

/** The row of a boss that the player may fight. */
function rowFor(client: Client, copy: number) {
  const row = rowOf(client, 'cfg_instanceBossPerson', copy);
  const { player } = client;
  if (!player.heroes.some(({ hero_id }) => hero_id === row.classify)) {
    throw new Refusal(ErrorCode.BAD_REQUEST);
  }
  if (!meets(player, row.lv)) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
  return row;
}

function payFor(client: Client, copy: number) {
  const { lv, classify: classId, monster_id, name } = rowFor(client, copy);
  const [monster = 0] = monster_id;
  const bosses = bossesOf(client.player);
  const goods = drops(
    client.game,
    lv[1] ?? 1,
    boss({ genes: 1.5, classId, materials: [samples], days: () => share }),
  );
  const { monstername = '' } = client.game.st.getMoster(monster) ?? {};
  bring(client, name ?? monstername, goods);
  if (!bosses.won.includes(copy)) bosses.won.push(copy);
  won(client, instance, [[monster, 1]]);
  return listed(goods);
}
