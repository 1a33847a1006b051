import { factorIn } from '#src/Bus/shop/factorIn';
import { diamonds } from '../../content/tables/kit/goods';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import { count, times } from './counts';
import { entered } from './deeds';
import { pay } from './purse';
import { rowOf } from './rowOf';

/** Entries to a kind of instance today, as replies tell them. */
interface Entries {
  /** Left. */
  readonly challenge_num: number;
  /** Of each day. */
  readonly challenge_total: number;
  readonly buy_num: number;
  /** The most that can be bought. */
  readonly buy_total: number;
}

const used = (mode: number) => `entries ${mode}`;
const returned = (mode: number) => `entries back ${mode}`;
const bought = (mode: number) => `entries bought ${mode}`;

/** How often a player can still go in today, by the row of `cfg_instance`. */
export function entries(client: Client, mode: number): Entries {
  const { challenge_num: challenge_total = 0, challenge_buy = [] } = rowOf(client, 'cfg_instance', mode);
  const buy_num = times(client, bought(mode), 'day');
  const more = buy_num + times(client, returned(mode), 'day');
  const left = challenge_total + more - times(client, used(mode), 'day');
  const [, buy_total = 0] = challenge_buy[client.player.vip_grade] ?? challenge_buy.at(-1) ?? [];
  return { challenge_num: Math.max(0, left), challenge_total, buy_num, buy_total };
}

/**
 * Takes an entry, or refuses. With `isSeveral` it takes as many at once as the VIP grade allows and the player has left.
 * Tells how many: rewards count that often.
 */
export function enter(client: Client, mode: number, isSeveral = false): number {
  const { challenge_num } = entries(client, mode);
  if (challenge_num === 0) throw new Refusal(ErrorCode.NO_ENTRY);
  const several = isSeveral ? Math.min(challenge_num, factorOf(client, mode)) : 1;
  count(client, used(mode), 'day', several);
  entered(client, mode, several);
  return several;
}

/** Gives entries back that have led to nothing. */
export function giveBack(client: Client, mode: number, several: number): void {
  count(client, returned(mode), 'day', several);
}

/** Sells one more for today. Tells what is left, with the purchases before this one: the client counts it itself. */
export function buyEntry(client: Client, mode: number): Entries {
  const { challenge_price = [] } = rowOf(client, 'cfg_instance', mode);
  const { buy_num, buy_total } = entries(client, mode);
  const [, price] = challenge_price[buy_num] ?? challenge_price.at(-1) ?? [];
  if (price === undefined || buy_num >= buy_total) throw new Refusal(ErrorCode.NO_PURCHASE_LEFT);
  pay(client, [[diamonds, price]]);
  count(client, bought(mode), 'day');
  return { ...entries(client, mode), buy_num };
}

/** Entries that the player's VIP grade lets him use at once. */
export const factorOf = ({ game, player }: Client, mode: number): number =>
  factorIn(game.st.getVipLVData(player.vip_grade), mode) || 1;
