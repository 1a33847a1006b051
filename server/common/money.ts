import { contribution, diamonds, gold, honour } from '../../content/tables/kit/goods';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { PlayerRecord } from '../game/PlayerRecord';

/** The currencies, and how a player is refused who has too little of one. */
const shortages: Readonly<Record<number, ErrorCode>> = {
  [diamonds]: ErrorCode.NO_DIAMONDS,
  [gold]: ErrorCode.NO_GOLD,
  [honour]: ErrorCode.NO_HONOUR,
  [contribution]: ErrorCode.NO_CONTRIBUTION,
};

export function isMoney(item: number): boolean {
  return item in shortages;
}

/** Adds to a currency, or takes from it when `more` is negative. */
export function changeMoney({ player: { assets } }: Client, currency: number, more: number): void {
  const total = (assets[currency] ?? 0) + more;
  if (total < 0) throw new Refusal(shortages[currency] ?? ErrorCode.BAD_REQUEST);
  if (!Number.isSafeInteger(total)) throw new Refusal(ErrorCode.BAD_REQUEST);
  assets[currency] = total;
}

/** Amounts of currencies, as messages carry them; without a list all of them. */
export function moneyOf(
  { assets }: PlayerRecord,
  currencies: Iterable<number | string> = Object.keys(assets),
): { asset_type: number; asset_num: number }[] {
  return [...currencies].map((type) => ({ asset_type: Number(type), asset_num: assets[type] ?? 0 }));
}
