import type { Box, Image, Label, List, Node, RecordOf } from '#engine';
import type { Goods } from '#src/Its/Goods';
import { tellOnTap } from '../../Common/goods/tellOnTap';
import { geneThing, itemThing } from '../../Common/goods/things';
import { setStars } from '../../Common/growth/setStars';

type DropCell = [Node, { frame: Image; icon: Image; num: Label; stars: Box; role_skin: Image }];
type DropList = List<Node, RecordOf<DropCell>>;

export interface DropsLayout {
  readonly gene_box: Node;
  readonly geneDrop: DropList;
  readonly itemDrop: DropList;
}

/** Shows what a boss may leave: its genes with whom they are for, and its things. */
export function showDrops(
  { gene_box, geneDrop, itemDrop }: DropsLayout,
  { items = [], genes = [] }: Goods,
): void {
  gene_box.visible = genes.length > 0;
  const things = items.flatMap(itemThing);
  itemDrop.fill(
    things.map(({ frame, skin: icon, num }) => ({ frame, icon, num, stars: false, role_skin: false })),
  );
  tellOnTap(itemDrop, things);

  const kinds = genes.flatMap((gene) =>
    geneThing(gene).map((thing) => ({
      ...thing,
      head: headOf(gene[4] || m.st.GetGeneItemData(gene[0])?.role_limit),
    })),
  );
  geneDrop.fill(
    kinds.map(({ frame, skin: icon, head }) => ({
      frame,
      icon,
      num: '',
      role_skin: { skin: head, visible: head !== '' },
    })),
  );
  geneDrop.renderHandler = (cell, index) => setStars(cell.getChildByName('stars'), kinds[index]?.stars);
  tellOnTap(geneDrop, kinds);
}

const headOf = (hero: number | undefined): string => (hero && m.st.GetHeroHeadRes(hero)) || '';
