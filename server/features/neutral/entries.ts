import { ECopy } from '#src/Const/ECopy';
import { entered } from '../../common/deeds';
import { entries, factorOf, buyEntry as sell } from '../../common/entries';
import type { Client } from '../../game/Client';
import { now } from '../../game/clock';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { part } from '../../game/part';

declare module '../../game/part' {
  interface PlayerParts {
    neutralEntries: {
      /** Entries that were used and aren't back yet. */
      missing: number;
      /** From when on the next one is on its way, in seconds since 1970. */
      since: number;
    };
  }
}

const recordOf = part('neutralEntries', { missing: 0, since: 0 });

export const instance = ECopy.NeutralBoss;
/** Seconds in which one comes back. */
const pace = 8 * 3600;

function stateOf(player: PlayerRecord) {
  const record = recordOf(player);
  // a clock that was ahead must not hold them back
  record.since = Math.min(record.since, now());
  const { missing, since } = record;
  const back = Math.min(missing, Math.floor((now() - since) / pace));
  return { missing: missing - back, since: since + back * pace };
}

/** Entries to neutral bosses, as replies tell them. */
export function entriesLeft(client: Client) {
  const { challenge_total: total_num, buy_num } = entries(client, instance);
  const { missing, since } = stateOf(client.player);
  return {
    buy_num,
    surplus_num: total_num - missing,
    total_num,
    surplus_time: missing > 0 ? since + pace - now() : 0,
  };
}

/** Uses an entry, or as many as the VIP grade allows; tells how many. */
export function useEntry(client: Client, isSeveral: boolean): number {
  const { surplus_num } = entriesLeft(client);
  if (surplus_num < 1) throw new Refusal(ErrorCode.NO_CHALLENGE);
  const several = isSeveral ? Math.min(surplus_num, factorOf(client, instance)) : 1;
  const { missing, since } = stateOf(client.player);
  Object.assign(recordOf(client.player), {
    missing: missing + several,
    since: missing > 0 ? since : now(),
  });
  entered(client, instance, several);
  return several;
}

/** Gives so many back; none where all are there. */
export function addEntries(client: Client, count: number): void {
  const { missing, since } = stateOf(client.player);
  if (missing < count) throw new Refusal(ErrorCode.CHALLENGES_FULL);
  Object.assign(recordOf(client.player), { missing: missing - count, since });
}

/** Sells one more. */
export function buyEntry(client: Client): void {
  addEntries(client, 1);
  sell(client, instance);
}
