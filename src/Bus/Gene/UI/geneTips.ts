import { closing } from '../../Common/goods/detailTips';
import type { TipAction } from '../../tip/view/DetailsView';
import type { GeneItem } from '../GeneRecords';

/** Tells about a gene, with what can be done with it; each button closes the tip first. */
export async function openGeneTip(
  { base_id, star_rank, strg_rank, limit_id }: GeneItem,
  actions: readonly TipAction[],
): Promise<void> {
  const detail = await m.tip_m.showDetail();
  const tip = await detail?.gene([base_id, star_rank, strg_rank, limit_id]);
  tip?.comp_BtnArray(closing(actions));
}

/** Tells about the gene in a slot, which can be exchanged, and grow from a certain star on. */
export function openSlotTip(hid: number, pos: number, gene: GeneItem): Promise<void> {
  const { evolve__needs = 0, fuse_needs = 0 } = m.st.GetGeneItemData(gene.base_id) ?? {};
  const actions: TipAction[] = [['替换', () => m.gene_m.showGeneReplace(pos, hid)]];
  if (gene.star_rank >= evolve__needs) actions.push(['强化', () => m.gene_m.showGeneStrong()]);
  if (gene.star_rank >= fuse_needs) actions.push(['融合', () => m.gene_m.showGeneMerge()]);
  return openGeneTip(gene, actions);
}
