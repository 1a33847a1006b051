/*
 * Turns the item and gene lists of a reply into `Goods` tuples; the fixed amount of 1 keeps
 * `limit_id` in fifth place, where `geneThing` looks for the class.
 */
import type { vorlane_pt } from '#messages';
import type { Goods } from '#src/Its/Goods';

interface Given {
  readonly base_goods_list: readonly vorlane_pt.Pt_BaseGoods[];
  readonly base_gene_list: readonly vorlane_pt.Pt_BaseGene[];
}

/** What a reply says that the player was given. */
export const goodsIn = ({ base_goods_list, base_gene_list }: Given): Goods => ({
  items: base_goods_list.map(({ base_id, num }) => [base_id, num]),
  genes: base_gene_list.map(({ base_id, star_rank, strg_rank, limit_id }) => [
    base_id,
    star_rank,
    strg_rank,
    1,
    limit_id,
  ]),
});
