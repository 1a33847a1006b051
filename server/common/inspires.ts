import { diamonds, gold } from '../../content/tables/kit/goods';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import { pay } from './purse';

/** Inspires that were bought for a fight, by what has paid them. */
export interface Inspires {
  diamondInspires: number;
  goldInspires: number;
}

/** `inspire_type` of one for gold; every other one costs diamonds. */
const forGold = 2;

/** Sells one more by a row of `cfg_inspire`; a fight that takes several entries pays each as often. */
export function buyInspire(client: Client, row: number, bought: Inspires, type: number, several = 1) {
  const { inspire1 = [], inspire2 = [] } = client.game.st.getInspireData(row) ?? {};
  const isGold = type === forGold;
  const [, price] = (isGold ? inspire2[bought.goldInspires] : inspire1[bought.diamondInspires]) ?? [];
  if (price === undefined) throw new Refusal(ErrorCode.HIGHEST);
  if (price > 0) pay(client, [[isGold ? gold : diamonds, price * several]]);
  if (isGold) bought.goldInspires++;
  else bought.diamondInspires++;
  return { diamond_inspire: bought.diamondInspires, gold_inspire: bought.goldInspires };
}
