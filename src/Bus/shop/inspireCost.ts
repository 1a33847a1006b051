import type { InspireCost } from '#src/Const/vip';
import type { IT_inspire } from '#tables';

/**
 * Prices so many steps for a fight of so many entries. Gold pays first, as far as there are steps for it and it lasts;
 * the steps for diamonds always begin at their first one.
 */
export function inspireCost(
  { inspire1 = [], inspire2 = [] }: Pick<IT_inspire, 'inspire1' | 'inspire2'>,
  percent: number,
  entries: number,
  gold = Number.POSITIVE_INFINITY,
): InspireCost {
  let [costGold, countGold] = [0, 0];
  for (const [, price] of inspire2.slice(0, percent)) {
    if (costGold + price * entries > gold) break;
    costGold += price * entries;
    countGold++;
  }
  const countDiamonds = percent - countGold;
  const costDiamonds = inspire1.slice(0, countDiamonds).reduce((sum, [, price]) => sum + price * entries, 0);
  return { percent, costDiamonds, costGold, countDiamonds, countGold };
}
