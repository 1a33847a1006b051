import { EnterType } from '#src/Bus/BossCopy_personal/EnterType';
import { ECopy } from '#src/Const/ECopy';
import { personalBossWaits } from '#src/Const/personalBossWaits';
import { victoryMaterials, victoryShare } from '../../content/tables/kit/crews';
import { sweepLevel } from '../../content/tables/kit/promises';
import { Deed, entered, happened, won } from '../common/deeds';
import { boss, drops } from '../common/drops';
import { bring } from '../common/letters';
import { listed } from '../common/listed';
import { pay } from '../common/purse';
import { rowOf } from '../common/rowOf';
import { meets, topLevel } from '../common/standing';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature, Message } from '../game/Feature';
import { part } from '../game/part';
import { mapOf } from '../game/startValues';

interface PersonalBosses {
  /** Copies that the player has beaten. */
  won: number[];
  /**
   * The fights that aren't paid yet, by copy, and when they began, in seconds since 1970. Who has left one goes on with
   * it when he likes, and isn't led back.
   */
  begun: Record<string, Begun>;
  /** The one fight that older records have in place of these. */
  open?: Begun & { readonly copy: number };
}

interface Begun {
  since: number;
  isLeft: boolean;
}

declare module '../game/part' {
  interface PlayerParts {
    personalBosses: PersonalBosses;
  }
}

const bossesOf = part('personalBosses', { won: [], begun: mapOf({ since: 0, isLeft: false }) });

const instance = ECopy.PersonalBoss;
/** Seconds by which a client's clock may be ahead. */
const lead = 5;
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
          enter_type: waiting(client, id, time) ? goOn : maySweep(client, id) ? sweep : fight,
        })),
      };
    },

    10110002: ({ boss_id }, client) => {
      const { time: war_time, expend } = rowFor(client, boss_id);
      const waits = waiting(client, boss_id, war_time);
      if (!waits) {
        pay(client, expend);
        entered(client, instance);
      }
      leaveAll(client);
      const fight = { since: waits?.since ?? now(), isLeft: false };
      bossesOf(client.player).begun[boss_id] = fight;
      return { boss_id, war_time, war_rate_time: playedOf(fight, war_time) };
    },

    10110003: ({ boss_id }, client) => {
      const { time } = rowFor(client, boss_id);
      const { begun } = bossesOf(client.player);
      const { since } = begun[boss_id] ?? {};
      const last = paid.get(client);
      if (since === undefined && last?.boss_id === boss_id) return last.reply;
      if (since === undefined || now() - since < time - lead) throw new Refusal(ErrorCode.NO_VICTORY);
      delete begun[boss_id];
      const reply = payFor(client, boss_id);
      paid.set(client, { boss_id, reply });
      return reply;
    },

    10110004: ({ boss_id }, client) => {
      const { expend } = rowFor(client, boss_id);
      if (!maySweep(client, boss_id)) throw new Refusal(ErrorCode.NO_VICTORY);
      pay(client, expend);
      // he is in no fight that would keep him busy
      happened(client, Deed.enter, 1, instance);
      return payFor(client, boss_id);
    },
  },

  comesHome: (client) => leaveAll(client),

  welcome({ player }) {
    const bosses = bossesOf(player);
    if (bosses.open) {
      const { copy, since, isLeft } = bosses.open;
      if (copy) bosses.begun[copy] = { since, isLeft };
      delete bosses.open;
    }
    // the clock may have been ahead
    for (const fight of Object.values(bosses.begun)) fight.since = Math.min(fight.since, now());
  },

  arrived(client) {
    const { begun } = bossesOf(client.player);
    const boss_id = Number(Object.keys(begun).find((copy) => !begun[copy]?.isLeft));
    const war_time = client.game.st.table.cfg_instanceBossPerson.rows.get(String(boss_id))?.time ?? 0;
    const fight = waiting(client, boss_id, war_time);
    if (fight) client.push(10110005, { boss_id, war_time, war_rate_time: playedOf(fight, war_time) });
  },
} satisfies Feature;

const maySweep = ({ player }: Client, copy: number): boolean =>
  topLevel(player) >= sweepLevel && bossesOf(player).won.includes(copy);

/** The fight against a boss that the player has paid for, while he may go on with it. */
function waiting({ player }: Client, copy: number, time: number): Begun | undefined {
  const fight = bossesOf(player).begun[copy];
  return fight && now() - fight.since <= time + 60 * personalBossWaits ? fight : undefined;
}

/** Seconds that have passed of a fight. */
const playedOf = ({ since }: Begun, all: number): number => Math.min(all, now() - since);

/** The player stands in no fight any more; those that aren't paid yet wait for him. */
function leaveAll({ player }: Client): void {
  for (const fight of Object.values(bossesOf(player).begun)) fight.isLeft = true;
}

/** What each client was last paid for a victory: the answer may get lost. */
const paid = new WeakMap<Client, { readonly boss_id: number; readonly reply: Message<10110003> }>();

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
    boss({ genes: 1.5, classId, materials: victoryMaterials.personal, days: () => victoryShare.personal }),
  );
  const { monstername = '' } = client.game.st.getMoster(monster) ?? {};
  bring(client, name ?? monstername, goods);
  if (!bosses.won.includes(copy)) bosses.won.push(copy);
  won(client, instance, [[monster, 1]]);
  return listed(goods);
}
