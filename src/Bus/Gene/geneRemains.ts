import type { Pairs } from '#src/Its/Goods';
import type { Lookups } from '../Store/Lookups';
import type { GeneItem } from './GeneRecords';

/** What was paid for the levels of a gene. */
export function samplesIn(st: Lookups, { strg_rank }: Pick<GeneItem, 'strg_rank'>): Pairs {
  const levels = Array.from({ length: Math.max(0, strg_rank - 1) }, (_, i) => i + 2);
  return levels.flatMap((level) => st.getGeneLvItem(level)?.cost_item ?? []);
}

/** What a gene breaks down into. */
export function remainsOf(st: Lookups, gene: Pick<GeneItem, 'base_id' | 'strg_rank'>): Pairs {
  const own = st.GetGeneResolveGain(gene.base_id);
  return [...(own ? [own] : []), ...samplesIn(st, gene)];
}
