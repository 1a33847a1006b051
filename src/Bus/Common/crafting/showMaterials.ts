import type { Image, Label, List, Node, RecordOf } from '#engine';
import { equipItemTypeStr } from '#src/Const/equipItemType';
import { QualityColor } from '#src/Const/QualityColor';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { StringUtil } from '#src/Torv/TorvCore/utils/StringUtil';
import { openItemsTip } from '../goods/detailTips';
import { costCell } from '../prices/showPrice';
import type { Workshop } from './Workshop';

/** Places on a bench. */
type MaterialList = List<
  Node,
  RecordOf<
    [
      Node,
      {
        frame: Image;
        skin: Image;
        num: Label;
        lock: Image;
        add_img: Image;
        add_color: Label;
        add: Label;
      },
    ]
  >
>;

/** Places that a bench has, also for recipes that take less. */
const places = 4;
const free = { frame: rareFrameSrc[0], skin: false, num: false };

/** Shows what a recipe takes, and what is chosen for it. A tap chooses a piece, or tells about a material. */
export function showMaterials(list: MaterialList, workshop: Workshop, several = 1): void {
  const { slots, pieces, recipe } = workshop;
  const chosen = pieces.places;
  const { props = [] } = recipe ?? {};
  const cells = [
    ...slots.map((items, place) => {
      const piece = chosen[place];
      return piece ? pieceCell(piece.item) : wantedCell(items[0]);
    }),
    ...props.map(([id, amount]) => costCell(id, amount * several)),
  ];
  const shut = Array.from({ length: Math.max(0, places - cells.length) }, () => ({ ...free, lock: true }));
  list.fill([...cells, ...shut]);
  list.pointerHandler = ({ kind }, index) => {
    if (kind !== 'click') return;
    const [material] = props[index - slots.length] ?? [];
    if (slots[index]) workshop.showSelectedUI(index);
    else if (material) void openItemsTip(material);
  };
}

function pieceCell(item: number) {
  const { rare = 0, src = '' } = m.st.GetItemData(item) ?? {};
  return { frame: rareFrameSrc[rare], skin: src, num: false };
}

/** Names the quality and the place of the pieces that fit. */
function wantedCell(item: number | undefined) {
  const gear = m.st.getEquipItem(item);
  if (!gear) return { ...free, add_img: true };
  const { rare, parts } = gear;
  return {
    ...free,
    add_color: { visible: true, text: StringUtil.getRareStr(rare), color: QualityColor[rare] ?? '' },
    add: { visible: true, text: equipItemTypeStr[parts] ?? '' },
  };
}
