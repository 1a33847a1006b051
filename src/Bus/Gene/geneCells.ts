import type { Box, Image, ListOf, Node } from '#engine';
import { setStars } from '../Common/setStars';
import type { GeneItem } from './GeneRecords';

/** A list with cells that have in them what a `geneCell` of the kit has. */
export type GeneList = ListOf<[Node, { frame: Image; skin: Image; stars: Box; light: Image; dot: Image }]>;

/** How a cell shows a gene; `drawStars` belongs to it. */
export function geneRecord({ base_id, star_rank, strg_rank }: GeneItem) {
  return {
    frame: m.gene_m.geneQulity(strg_rank),
    skin: m.st.GetGeneItemData(base_id)?.icon ?? '',
    stars: { data: star_rank },
  };
}

/** The `renderHandler` of lists that are filled with such records. */
export function drawStars(cell: { getChildByName(name: 'stars'): Node }): void {
  setStars(cell.getChildByName('stars'));
}
