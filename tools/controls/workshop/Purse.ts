/*
 * Keeps one purse of 3000 gold in memory for everything that imports it. A payment first waits,
 * then either refuses and leaves the gold alone, or takes the amount and announces it through
 * coinItemChange.
 */
import { TopCoinType } from '#src/Bus/const/coins';
import { Currencies } from '#src/Bus/Main/Currencies';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';

const done = { ok: true, data: {}, code: 1, timedOut: false } as const;
const refused = { ok: false, data: {}, code: undefined, timedOut: false } as const;

/** Money without a server: it pays, after a while, or refuses. */
class Purse extends Currencies {
  constructor(gold: number) {
    super();
    this.setCurrencies([{ asset_type: TopCoinType.gold_coin, asset_num: gold }]);
  }

  async pay(amount: number, ms: number, isRefused = false): Promise<Answer<unknown>> {
    await new Promise((resolve) => setTimeout(resolve, ms));
    const gold = this.getCurrencyItemByType(TopCoinType.gold_coin);
    if (!gold || isRefused) return refused;
    // The amount is taken without a look at the balance, so callers check the price beforehand.
    gold.num -= amount;
    this.coinItemChange.dispatch(gold);
    return done;
  }
}

export const purse = new Purse(3000);
