import type { Payload, vorlane_pt } from '#messages';
import { LevelAwardType } from '#src/Bus/LevelAward/LevelAwardConst';
import type { Goods } from '#src/Its/Goods';
import type { IT_levelAward } from '#tables';
import { count } from '../common/counts';
import { Deed } from '../common/deeds';
import { followGoals } from '../common/goals';
import { post } from '../common/letters';
import { isTaken, take } from '../common/offers';
import { heroesFrom, topLevel } from '../common/standing';
import type { Client } from '../game/Client';
import { now, secondsADay } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { given, rowOf } from '../game/given';
import { part } from '../game/part';

/** Everybody has a run of his own. */
interface LevelRewards {
  /** Its beginning in seconds since 1970; 0 before. */
  since: number;
  isOpen: boolean;
}

declare module '../game/part' {
  interface PlayerParts {
    levelRewards: LevelRewards;
  }
}

const runOf = part('levelRewards', { since: 0, isOpen: false });

const campaign = 11;
/** Hero level that begins the run. */
const firstLevel = 20;
const lasts = 14 * secondsADay;
/** Row of `cfg_mail` with what nobody has claimed. */
const letter = 31;

const goals = followGoals(
  (client) => unclaimed(client).map(({ id, level: [needed, of] }) => ({ id, needed, of, deed: Deed.heroes })),
  tellStates,
);

/** Rewards for levels, for whoever reaches them in time. */
export default {
  handlers: {
    10530001: (_, client) => ({ time: endOf(client), state_info: statesOf(client) }),

    10530002: given({ stall_id: rowOf('cfg_levelAward') }, ({ stall_id }, client) => {
      const row = client.game.st.table.cfg_levelAward.rows.get(String(stall_id));
      const { since, isOpen } = runOf(client.player);
      if (!row || !isOpen) throw new Refusal(ErrorCode.CAMPAIGN_OVER);
      take(client, keyOf(row), { run: since }, isReached(client, row), goodsOf([row]));
      return { stall_id, reward_state: LevelAwardType.HAS_GET };
    }),
  },

  arrived(client) {
    goals.arrived(client);
    turn(client);
    if (runOf(client.player).isOpen) tellSwitch(client);
  },

  afterChange: goals.afterChange,

  everySecond(game) {
    goals.everySecond(game);
    for (const client of game.clients) {
      if (client.role_id === undefined || !turn(client)) continue;
      tellSwitch(client);
      tellStates(client);
    }
  },
} satisfies Feature;

const keyOf = ({ id }: IT_levelAward): string => `level reward ${id}`;

const endOf = ({ player }: Client): number => runOf(player).since + lasts;

const isReached = ({ player }: Client, { level: [heroes, level] }: IT_levelAward): boolean =>
  heroesFrom(player, level) >= heroes;

const goodsOf = (rows: readonly IT_levelAward[]): Goods => ({
  items: rows.flatMap(({ awards, money = [] }) => [...awards, ...money]),
});

/** Begins or ends the player's run when it is time; tells whether it did. */
function turn(client: Client): boolean {
  const { game, player } = client;
  const run = runOf(player);
  if (run.since === 0 && topLevel(player) >= firstLevel) run.since = now();
  const isOpen = now() < endOf(client);
  if (isOpen === run.isOpen) return false;
  const left = unclaimed(client).filter((row) => isReached(client, row));
  for (const row of left) count(client, keyOf(row), { run: run.since });
  if (left.length > 0) post(game, player.role_id, { config_id: letter, goods: goodsOf(left) });
  run.isOpen = isOpen;
  return true;
}

/** What the player has not claimed in his run, while it is open. */
function unclaimed(client: Client): IT_levelAward[] {
  const { since, isOpen } = runOf(client.player);
  const rows = [...client.game.st.table.cfg_levelAward.rows.values()];
  return isOpen ? rows.filter((row) => !isTaken(client, keyOf(row), { run: since })) : [];
}

function tellSwitch(client: Client): void {
  client.push(10480004, { campaign_id: campaign, is_open: Number(runOf(client.player).isOpen) });
}

function tellStates(client: Client): void {
  client.push(10530001, { state_info: statesOf(client) });
}

function statesOf(client: Client): Payload<vorlane_pt.stateData>[] {
  const { since } = runOf(client.player);
  return [...client.game.st.table.cfg_levelAward.rows.values()].map((row) => {
    const open = isReached(client, row) ? LevelAwardType.CAN_GET : LevelAwardType.CAN_NOT_GET;
    const reward_state = isTaken(client, keyOf(row), { run: since }) ? LevelAwardType.HAS_GET : open;
    return { stall_id: row.id, role_num: -1, reward_state };
  });
}
