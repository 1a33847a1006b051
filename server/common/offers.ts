import type { Goods, Pairs } from '#src/Its/Goods';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import { count, type Period, times } from './counts';
import { Deed, happened } from './deeds';
import { give, pay } from './purse';

/**
 * Gives what is due, once in a period; tells whether it did. Whoever asks again is answered as the first time, for that
 * answer may have been lost.
 */
export function take(client: Client, key: string, period: Period, isDue: boolean, goods: Goods): boolean {
  if (isTaken(client, key, period)) return false;
  if (!isDue) throw new Refusal(ErrorCode.NOT_DUE);
  count(client, key, period);
  give(client, goods);
  return true;
}

/** Whether something that can be taken once in the period has been. */
export function isTaken(client: Client, key: string, period: Period): boolean {
  return times(client, key, period) > 0;
}

interface Offer {
  /** By which purchases are counted. */
  readonly key: string;
  /** Of one. */
  readonly price: Pairs;
  readonly goods: Goods;
  /** How many can be bought in a period. */
  readonly limit?: readonly [most: number, period: Period] | undefined;
  /** View of its shop, where goals ask for that one. */
  readonly shop?: number;
}

/** Sells several of an offer at once; what can't be had whole isn't sold. */
export function sell(client: Client, { key, price, goods, limit, shop }: Offer, several = 1): void {
  if (limit) {
    const [most, period] = limit;
    if (count(client, key, period, several) > most) throw new Refusal(ErrorCode.NO_PURCHASE_LEFT);
  }
  pay(client, price, several);
  give(client, manyOf(goods, several));
  happened(client, Deed.buy, several, shop);
}

/** The same goods so many times over. */
export const manyOf = ({ items = [], genes = [], experience = 0 }: Goods, several: number): Goods => ({
  items: items.map(([id, amount]) => [id, amount * several]),
  genes: genes.map(([gene, star, level, amount, classId]) => [gene, star, level, amount * several, classId]),
  experience: experience * several,
});
