import type { Written } from '#src/Its/tables';
import { aDay, gearItem, tierOf } from './growth';
import { list } from './list';

/** Positions of the gear that stands for all that may fall. */
export const [blade, coat] = [6, 3];

/**
 * What a page shows of a boss's drops: its materials, the best and the usual gear of its level where it leaves some,
 * and genes, which may be for one class only.
 */
export function bossDrops(
  level: number,
  materials: readonly (readonly [item: number, days: number])[],
  genes: readonly number[] = [],
  { classId = 0, leavesGear = true } = {},
): Written<'cfg_drop'> {
  const amounts = materials.map(([item, days]): [number, number] => [
    item,
    Math.max(1, Math.round((aDay[item] ?? 0) * days)),
  ]);
  const tier = tierOf(level);
  const gear: [number, number][] = [
    [gearItem(tier, 5, blade), 1],
    [gearItem(tier, 3, coat), 1],
  ];
  return {
    show_item: list(...amounts, ...(leavesGear ? gear : [])),
    ...(genes.length > 0 && {
      show_gene: genes.map((gene): [number, number, number, number] => [gene, 1, 1, classId]),
    }),
  };
}
