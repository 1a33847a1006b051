import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { PlayerRecord } from '../game/PlayerRecord';

/** How a player is refused who has too little of a currency. */
const shortages: Readonly<Record<string, ErrorCode>> = {
  1: ErrorCode.NO_DIAMONDS,
  2: ErrorCode.NO_GOLD,
  3: ErrorCode.NO_HONOUR,
  4: ErrorCode.NO_CONTRIBUTION,
};

/** Gives a currency, or takes it when `amount` is negative. */
export function changeCurrency(client: Client, type: number, amount: number): void {
  const { assets } = client.player;
  const total = (assets[type] ?? Number.NaN) + amount;
  if (!Number.isSafeInteger(total)) throw new Refusal(ErrorCode.BAD_REQUEST);
  if (total < 0) throw new Refusal(shortages[type] ?? ErrorCode.BAD_REQUEST);
  assets[type] = total;
  client.push(10010005, { asset: [{ asset_type: type, asset_num: total }] });
}

/** All of a player's currencies, as messages carry them. */
export function currenciesOf({ assets }: PlayerRecord): { asset_type: number; asset_num: number }[] {
  return Object.entries(assets).map(([type, amount]) => ({ asset_type: Number(type), asset_num: amount }));
}
