import type { Box, Image, ListOf, Node } from '#engine';
import { Language } from '#src/Const/Language';
import { format } from '#src/Torv/TorvCore/utils/format';
import { setStars } from '../../Common/growth/setStars';
import type { GeneItem, GeneSlot } from '../GeneRecords';

/** A list with cells that have in them what a `geneCell` of the kit has. */
export type GeneList = ListOf<[Node, { frame: Image; skin: Image; stars: Box; light: Image; dot: Image }]>;

const lock = { skin: 'uiRes/gene/ty_icon_lock.png', width: 48, height: 48, centerY: 0 };
const plus = { skin: 'uiRes/gene/ty_icon_add.png', width: 48, height: 48, centerY: 0 };

/** How a cell shows a gene; `drawStars` belongs to it. */
export function geneRecord({ base_id, star_rank, strg_rank }: GeneItem) {
  return {
    frame: m.gene_m.geneQulity(strg_rank),
    skin: m.st.GetGeneItemData(base_id)?.icon ?? '',
    stars: { data: star_rank },
  };
}

/** The same for a slot: a plus while it is free, a padlock before it opens. */
export function slotRecord(slot: GeneSlot | undefined) {
  if (slot?.gene_item) return geneRecord(slot.gene_item);
  const stars = { data: 0 };
  return slot ? { frame: m.gene_m.geneQulity(1), skin: plus, stars } : { skin: lock, stars };
}

/** How a `geneRow` of the kit tells about a gene. */
export function rowRecord(gene: GeneItem) {
  const { strg_rank, base_id, limit_id } = gene;
  const { name = '', dec = '' } = m.st.GetGeneItemData(base_id) ?? {};
  return {
    gene: geneRecord(gene),
    name: `${format(m.st.getLanguage(Language.COM_GRADE), strg_rank)} ${name}`,
    role_limit: limit_id ? `限定职业:${m.st.getProfessionName(limit_id)}` : '',
    dec,
  };
}

/** The `renderHandler` of lists that are filled with such records. */
export function drawStars(cell: Node | null): void {
  setStars(cell?.getChildByName('stars') ?? null);
}
