import { openGenesTip } from '../../Common/goods/detailTips';
import type { Cost } from '../../Common/prices/showPrice';
import type { GeneItem } from '../GeneRecords';

/** A gene that a star costs, with the stars that it must have. */
interface GeneCost extends Cost {
  readonly stars: number;
}

const plus = { skin: 'uiRes/gene/ty_icon_add.png', width: 40, height: 40 };

/** The genes that the next star of one costs: of its own kind, and of others those that the player has chosen. */
export function starCosts(gene: GeneItem, chosen: readonly GeneItem[], choose: () => void): GeneCost[] {
  const frame = m.gene_m.geneQulity(0);
  return m.gene_m.mergeMaterial(gene.base_id, gene.star_rank).flatMap((cost): GeneCost[] => {
    if (cost.length < 3) return [];
    const [stars, need, kind] = cost;
    if (!kind) {
      const skin = chosen[0] ? pictureOf(chosen[0].base_id) : plus;
      return [{ frame, skin, stars, need, has: chosen.length, tip: choose }];
    }
    const has = m.gene_m.findGene(kind, stars).length;
    const tip = () => openGenesTip([kind, stars, 1]);
    return [{ frame, skin: pictureOf(kind), stars, need, has, tip }];
  });
}

const pictureOf = (kind: number) => ({
  skin: m.st.GetGeneItemData(kind)?.icon ?? '',
  width: 60,
  height: 60,
});
