/*
 * Runs a wishing machine while its campaign is open. A wish is paid for or free, its prizes go
 * into a separate store, and from there the player moves them into the bag. Wishes are counted per
 * run and make up the luck, which opens four rewards that can each be taken once. When the run
 * ends, settle posts whatever is left in the store together with the rewards not yet claimed, so
 * the next run starts with an empty store and log.
 */
import type { Payload, vorlane_pt } from '#messages';
import { merged } from '#src/Bus/Common/goods/merged';
import { GetStatus } from '#src/Bus/Pray/PrayConst';
import type { IT_wishingwell } from '#tables';
import { letters } from '../../../content/tables/kit/letters';
import { newStack } from '../../common/bag';
import { type Campaign, type Run, runOf, takePart } from '../../common/campaigns';
import { count, times } from '../../common/counts';
import { Deed, happened } from '../../common/deeds';
import { post } from '../../common/letters';
import { isTaken, take } from '../../common/offers';
import { pay } from '../../common/purse';
import { moveStacks, needRoom, Place, stacksIn } from '../../common/stacks';
import type { Client } from '../../game/Client';
import { now } from '../../game/clock';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Feature } from '../../game/Feature';
import type { Game } from '../../game/Game';
import { part } from '../../game/part';
import { grant, season, winnersOn, wishesIn } from './machine';

/**
 * Adds the log to the type of the player's parts, so that part() below accepts its name.
 */
declare module '../../game/part' {
  interface PlayerParts {
    /** Items that a player has won in the present run, the latest last. */
    wishLog: number[];
  }
}

const logOf = part('wishLog', []);
/** So many of them are kept. */
const kept = 100;

/** Luck that brings a reward. */
const steps = [100, 200, 400, 800];
/** Wishes that are free each day. */
const freeADay = 1;

const campaign: Campaign = {
  ...season,

  settle(client, since) {
    const { game, player } = client;
    const run = { since };
    // Worked out before the next line counts these rewards as taken; afterwards none of them would
    // be due.
    const due = steps.filter((luck) => statusOf(client, run, luck) === GetStatus.CAN_GET);
    for (const luck of due) count(client, rewardKey(luck), { run: since });
    // splice(0) empties the player's own list in place and hands over what lay in it, so the
    // stacks can't be both posted and kept.
    const store = stacksIn(player, Place.wishes).splice(0);
    const items = [
      ...store.map(({ base_id, num }) => [base_id, num] as const),
      ...due.flatMap(() => machineOf(game).luck_award),
    ];
    // Stands before the early return, because the log has to go even if there is nothing to post.
    logOf(player).length = 0;
    if (items.length === 0) return;
    post(game, player.role_id, { config_id: letters.wishes, goods: { items: merged(items) } });
    // A stack with num 0 tells the client that it is gone.
    const goods_msg = store.map((stack) => ({ ...stack, num: 0 }));
    if (goods_msg.length > 0) client.push(10030002, { goods_msg, location: Place.wishes });
    client.push(10490007, { lucky_reward: rewardsOf(client, run) });
  },
};

/** A machine that takes wishes for some days: what it gives lies in a store of its own until the player takes it. */
export default {
  campaigns: [campaign],

  handlers: {
    10490001: (_, client) => {
      const { player } = client;
      // Looks for a run without demanding one, so the page can still be read while the machine is
      // closed.
      const run = runOf(client, campaign);
      // between two runs nobody has wished yet
      const present = run ?? { since: 0, until: now() };
      return {
        free_draw_times: run ? freeLeft(client) : 0,
        lucky_value: luckIn(client, present),
        draw_times: wishesIn(client, present),
        server_log: [...winnersOn(client)],
        log: recordsOf(client, logOf(player)),
        end_time: present.until,
        depot: [...stacksIn(player, Place.wishes)],
        lucky_reward: rewardsOf(client, present),
      };
    },

    10490002: ({ times }, client) => {
      if (times !== 1 && times !== 10) throw new Refusal(ErrorCode.BAD_REQUEST);
      const { game, player } = client;
      const run = takePart(client, campaign);
      // Asked before anything is paid or counted, so a full store costs neither diamonds nor the
      // free wish.
      needRoom(client, Place.wishes, times);
      const { vow1, vow2 } = machineOf(game);
      // Ten wishes have a price of their own and leave the free wish of the day untouched.
      if (times > 1) pay(client, [vow2]);
      else if (freeLeft(client) > 0) count(client, freeWish, 'day');
      else pay(client, [vow1]);

      const won = grant(client, run, times);
      const add_depot = won.map(([item, num]) => newStack(game, item, num));
      // Each prize is a stack of its own, even if two are alike; ten wishes fill ten places, which
      // is what needRoom was asked for.
      stacksIn(player, Place.wishes).push(...add_depot);
      const log = logOf(player);
      const items = won.map(([item]) => item);
      log.push(...items);
      // Drops the oldest beyond 100: of 105 entries the first 5 go. With fewer than 100 the number
      // is negative, and splice removes nothing.
      log.splice(0, log.length - kept);
      happened(client, Deed.wish, times);
      // Sent after grant has counted the wishes, so that a reward just reached already shows as
      // ready.
      client.push(10490007, { lucky_reward: rewardsOf(client, run) });
      return { add_depot, per_log_list: recordsOf(client, items) };
    },

    10490003: ({ luck }, client) => {
      if (!steps.includes(luck)) throw new Refusal(ErrorCode.BAD_REQUEST);
      const run = takePart(client, campaign);
      const items = machineOf(client.game).luck_award;
      // The fourth argument says whether the reward is due; the key and the run keep it to once in
      // each run.
      take(client, rewardKey(luck), { run: run.since }, luckIn(client, run) >= luck, { items });
      client.push(10490007, { lucky_reward: rewardsOf(client, run) });
      return {};
    },

    10490004: ({ id }, client) => {
      // Called for its check alone: it refuses while no run is open.
      takePart(client, campaign);
      moveStacks(client, Place.wishes, Place.bag, (one) => one === id);
      return {};
    },

    10490005: (_, client) => {
      takePart(client, campaign);
      moveStacks(client, Place.wishes, Place.bag, () => true);
      return {};
    },
  },
} satisfies Feature;

type Since = Pick<Run, 'since'>;

/**
 * Without its row the machine counts as closed. The luck is worked out from this row too, so even
 * looking at the page is refused then.
 */
function machineOf({ st }: Game): IT_wishingwell {
  const row = st.table.cfg_wishingwell.rows.get('1');
  if (!row) throw new Refusal(ErrorCode.CAMPAIGN_OVER);
  return row;
}

const freeWish = 'free wish';
const freeLeft = (client: Client): number => Math.max(0, freeADay - times(client, freeWish, 'day'));

/**
 * Luck is not stored but follows from the wishes: at 10 for each, 12 wishes make 120. Claiming a
 * reward takes nothing from it.
 */
const luckIn = (client: Client, run: Since): number =>
  wishesIn(client, run) * machineOf(client.game).vow_integral;

/**
 * Claiming, asking and settling must use this same key, or a reward could be had twice.
 */
const rewardKey = (luck: number): string => `luck ${luck}`;

/**
 * Asks first whether it was taken, since the luck stays high enough after a claim and would show
 * the reward as ready again.
 */
function statusOf(client: Client, run: Since, luck: number): GetStatus {
  if (isTaken(client, rewardKey(luck), { run: run.since })) return GetStatus.HAS_GET;
  return luckIn(client, run) >= luck ? GetStatus.CAN_GET : GetStatus.CAN_NOT_GET;
}

const rewardsOf = (client: Client, run: Since): Payload<vorlane_pt.Pt_lucky_reward>[] =>
  steps.map((lucky) => ({ lucky, status: statusOf(client, run, lucky) }));

/** What the player has won, as messages tell it. */
const recordsOf = ({ player }: Client, items: readonly number[]) =>
  items.map((type_id) => ({ role_name: player.nickname, type_id }));
