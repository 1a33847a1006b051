import { diamonds, gold } from '../../content/tables/kit/goods';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { LiveBoss } from './bosses/LiveBoss';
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

/** Sells one more to somebody who fights a boss, for diamonds; tells how many he has now. */
export function inspireAt(client: Client, boss: LiveBoss, row: number, several = 1): number {
  const { role_id } = client.player;
  if (!boss.squads.has(role_id)) throw new Refusal(ErrorCode.BOSS_FALLEN);
  const { inspire1 = [] } = client.game.st.getInspireData(row) ?? {};
  const [, price] = inspire1[boss.inspires(role_id)] ?? [];
  if (price === undefined) throw new Refusal(ErrorCode.HIGHEST);
  if (price > 0) pay(client, [[diamonds, price]], several);
  return boss.inspire(role_id);
}
