import { aDay, coins, cost, opensAt, points, type Way } from './growth';

interface Plan {
  /** Id of the first row. */
  readonly id: number;
  /** Levels of a hero from one row to the next. */
  readonly every: number;
  /** The one at which the first row is due; else that is one step before the way opens, and the next comes with it. */
  readonly from?: number;
  /** Rows after the first one. */
  readonly steps: number;
  /** Equal parts in which one hero has the way, and all of a squad; the table holds one of them. */
  readonly parts?: number;
  readonly pieces?: number;
  /** The material that pays for it, or else what a keen day brings at a hero level. */
  readonly pays?: number;
  readonly aDay?: (level: number) => number;
  /** Rows hold the price of reaching them, not that of leaving them. */
  readonly reached?: boolean;
}

export interface Step {
  /** Place on the ladder, from 0. */
  readonly n: number;
  /** Hero level at which the row is due, and that of the step it pays for. */
  readonly level: number;
  readonly payLevel: number;
  /** What the row gives in all. */
  readonly points: number;
  readonly price: number;
  /** Gold for the same step, when a keen day spends so many minutes of it here. */
  gold(minutes: number): number;
}

/** The rows of what grows step by step for a price, as a way to grow has them. */
export function ladder<Row>(way: Way, plan: Plan, row: (step: Step) => Row): { [id: number]: Row } {
  const { id, every, steps, parts = 1, pieces = 1, pays = 0, reached = false } = plan;
  const { from = opensAt(way) - every } = plan;
  const rows: { [id: number]: Row } = {};
  for (let n = 0; n <= steps; n++) {
    const level = from + every * n;
    const payLevel = reached ? level : level + every;
    const pay = (amount: number) => cost(amount, payLevel - every, payLevel, pieces);
    rows[id + n] = row({
      n,
      level,
      payLevel,
      points: points(way, level) / parts,
      price: n === 0 ? 1 : pay(plan.aDay?.(level) ?? aDay[pays] ?? 0),
      gold: (minutes) => pay(coins(minutes, payLevel)),
    });
  }
  return rows;
}
