import type { IT_itemequiprefine } from '#tables';

/** What refining has added to a piece, as messages carry it. */
export type Refined = readonly { readonly attr_id: number; readonly attr_val: number }[];

/** How much of what armour can take has been refined into it, in whole percent. */
export function refinedPercent({ refine_limit }: IT_itemequiprefine, refined: Refined): number {
  const limits = new Map(refine_limit);
  const shares = refined.map(({ attr_id, attr_val }) => {
    const limit = limits.get(attr_id);
    return limit ? attr_val / limit / refined.length : 0;
  });
  return Math.min(100, Math.floor(shares.reduce((sum, share) => sum + share, 0) * 100));
}

/** Skills that armour has by now: each comes with a share of the refining, in 1/10000. */
export function awakeSkills(row: IT_itemequiprefine, refined: Refined): number[] {
  const share = 100 * refinedPercent(row, refined);
  return row.activation.filter(([from]) => from <= share).map(([, skill]) => skill);
}
