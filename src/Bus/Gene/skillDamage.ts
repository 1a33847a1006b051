import type { IT_gene } from '#tables';

/** What a gene's levels add to each hit of its skill. */
export function skillDamage(
  { addskill_type, add_type1 = 0, add_type2 = [] }: Partial<IT_gene>,
  level: number,
): number {
  if (addskill_type === 1) return add_type1 * level;
  if (addskill_type !== 2) return 0;
  const [[, start = 0] = [], [, each = 0] = []] = add_type2;
  return start + each * level;
}
