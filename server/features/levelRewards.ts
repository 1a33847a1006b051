import type { Payload, vorlane_pt } from '#messages';
import { LevelAwardType } from '#src/Bus/LevelAward/LevelAwardConst';
import type { Goods } from '#src/Its/Goods';
import type { IT_levelAward } from '#tables';
import { letters } from '../../content/tables/kit/letters';
import { type Campaign, ownWeeks, runOf, takePart } from '../common/campaigns';
import { count } from '../common/counts';
import { Deed } from '../common/deeds';
import { followGoals } from '../common/goals';
import { post } from '../common/letters';
import { isTaken, take } from '../common/offers';
import { rowOf } from '../common/rowOf';
import { meets } from '../common/standing';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import type { Feature } from '../game/Feature';
import { part } from '../game/part';

declare module '../game/part' {
  interface PlayerParts {
    /** Everybody has a run of his own; `since` is its beginning in seconds since 1970, 0 before. */
    levelRewards: { since: number };
  }
}

const ownRun = part('levelRewards', { since: 0 });

const campaign: Campaign = {
  id: 11,
  level: 20,
  runs: ownWeeks(ownRun),
  greet: (client) => tellStates(client),

  settle(client) {
    const left = unclaimed(client).filter((row) => isReached(client, row));
    for (const row of left) count(client, keyOf(row), once);
    if (left.length > 0) {
      post(client.game, client.player.role_id, { config_id: letters.levelRewards, goods: goodsOf(left) });
    }
  },
};

const goals = followGoals((client) => {
  const rows = runOf(client, campaign) ? unclaimed(client) : [];
  return rows.map(({ id, level: [needed, of] }) => ({ id, needed, of, deed: Deed.heroes }));
}, tellStates);

/** Rewards for levels, for whoever reaches them in time. */
export default {
  campaigns: [campaign],

  handlers: {
    10530001: (_, client) => ({
      time: runOf(client, campaign)?.until ?? now(),
      state_info: statesOf(client),
    }),

    10530002: ({ stall_id }, client) => {
      const row = rowOf(client, 'cfg_levelAward', stall_id);
      takePart(client, campaign);
      take(client, keyOf(row), once, isReached(client, row), goodsOf([row]));
      return { stall_id, reward_state: LevelAwardType.HAS_GET };
    },
  },

  arrived: goals.arrived,
  afterChange: goals.afterChange,
  everySecond: goals.everySecond,
} satisfies Feature;

/** A level is reached once, however many runs there are. */
const once = 'ever';
const keyOf = ({ id }: IT_levelAward): string => `level reward ${id}`;

const isReached = ({ player }: Client, { level }: IT_levelAward): boolean => meets(player, level);

const goodsOf = (rows: readonly IT_levelAward[]): Goods => ({
  items: rows.flatMap(({ awards, money = [] }) => [...awards, ...money]),
});

/** What the player has not claimed. */
function unclaimed(client: Client): IT_levelAward[] {
  const rows = [...client.game.st.table.cfg_levelAward.rows.values()];
  return rows.filter((row) => !isTaken(client, keyOf(row), once));
}

function tellStates(client: Client): void {
  client.push(10530001, { state_info: statesOf(client) });
}

function statesOf(client: Client): Payload<vorlane_pt.stateData>[] {
  return [...client.game.st.table.cfg_levelAward.rows.values()].map((row) => {
    const open = isReached(client, row) ? LevelAwardType.CAN_GET : LevelAwardType.CAN_NOT_GET;
    const reward_state = isTaken(client, keyOf(row), once) ? LevelAwardType.HAS_GET : open;
    return { stall_id: row.id, role_num: -1, reward_state };
  });
}
