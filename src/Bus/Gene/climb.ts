import type { Pairs } from '#src/Its/Goods';
import { merged } from '../Common/goods/merged';
import type { ConfigTables } from '../Store/ConfigTables';
import { geneLevels } from './geneLadders';

/** What keeps a gene from its next level. */
export const Lack = { nothing: 0, material: 1, heroLevel: 2, money: 3 } as const;
export type Lack = (typeof Lack)[keyof typeof Lack];

/** Levels that a press raises at once in fast mode. */
export const fastLevels = 10;

interface Climb {
  /** Levels within reach. */
  readonly levels: number;
  /** What they cost together; when none is within reach, what the next one costs. */
  readonly price: Pairs;
  readonly lacks: Lack;
}

/** How far a gene gets from a level at once, with what a hero's level and the player's goods allow. */
export function climb(
  tables: ConfigTables,
  from: number,
  most: number,
  grade: number,
  owned: (item: number) => number,
): Climb {
  let price: Pairs = [];
  for (let levels = 0; levels < most; levels++) {
    const { next, price: step } = geneLevels.at(tables, from + levels);
    if (!next) return { levels, price, lacks: Lack.nothing };
    const sum = merged([...price, ...step]);
    const isShort = ([item]: Pairs[number]) => owned(item) < (sum.find(([id]) => id === item)?.[1] ?? 0);
    const lacks =
      next.hero_lv > grade
        ? Lack.heroLevel
        : next.cost_item.some(isShort)
          ? Lack.material
          : next.cost_gold.some(isShort)
            ? Lack.money
            : Lack.nothing;
    if (lacks) return levels > 0 ? { levels, price, lacks: Lack.nothing } : { levels, price: sum, lacks };
    price = sum;
  }
  return { levels: most, price, lacks: Lack.nothing };
}
