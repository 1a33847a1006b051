import type { Payload, vorlane_pt } from '#messages';
import type { Goods } from '#src/Its/Goods';

interface Listed {
  readonly base_goods_list: Payload<vorlane_pt.Pt_BaseGoods>[];
  readonly base_gene_list: Payload<vorlane_pt.Pt_BaseGene>[];
}

/** What somebody was given, as replies list it. */
export const listed = ({ items = [], genes = [] }: Goods): Listed => ({
  base_goods_list: items.map(([base_id, num]) => ({ base_id, num })),
  base_gene_list: genes.map(([base_id, star_rank, strg_rank, , limit_id = 0]) => ({
    base_id,
    star_rank,
    strg_rank,
    limit_id,
  })),
});
