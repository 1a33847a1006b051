import type { GeneItem } from './GeneRecords';

/** Stars that the store can be filtered by; the choice after them is more than the last. */
export const filter_rule_star = [0, 1, 2, 3, 4];
/** Levels between which the store can be filtered; the choice after them is more than the last. */
export const filter_rule_level = [0, 10, 50, 100, 500, 1000];
/**
 * What to break down at once: genes below a level (-1 is the lowest that a hero carries), or all but the best few of
 * each kind (`base_id`).
 */
export const filter_rule_decompose: readonly { readonly strg_rank?: number; readonly base_id?: number }[] = [
  { strg_rank: 100 },
  { strg_rank: -1 },
  { base_id: 1 },
  { base_id: 2 },
  { base_id: 3 },
];

/** Puts the best first: by stars, then by level. */
export function gene_sort(genes: GeneItem[]): GeneItem[] {
  return genes.sort(
    (a, b) => b.star_rank - a.star_rank || b.strg_rank - a.strg_rank || a.base_id - b.base_id,
  );
}

/** Genes that match a choice of stars and one of levels; -1 takes them all. */
export function gene_filter(star: number, level: number, genes: readonly GeneItem[]): GeneItem[] {
  const mostStars = filter_rule_star.at(-1) ?? 0;
  const wanted = filter_rule_star[star];
  const from = filter_rule_level[Math.min(level, filter_rule_level.length - 1)] ?? 0;
  const to = filter_rule_level[level + 1] ?? Number.POSITIVE_INFINITY;
  return genes.filter(
    ({ star_rank, strg_rank }) =>
      (star < 0 || (wanted === undefined ? star_rank > mostStars : star_rank === wanted)) &&
      (level < 0 || (strg_rank > from && strg_rank <= to)),
  );
}

/** Leaves the first few of each kind out. */
export function withoutFirst(count: number, genes: readonly GeneItem[]): GeneItem[] {
  const seen = new Map<number, number>();
  return genes.filter(({ base_id }) => {
    const before = seen.get(base_id) ?? 0;
    seen.set(base_id, before + 1);
    return before >= count;
  });
}
