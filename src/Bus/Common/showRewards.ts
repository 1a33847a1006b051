import type { Image, Label, List, Node, RecordOf } from '#engine';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import type { GivenGene, Goods } from '#src/Its/Goods';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { openGenesTip, openItemsTip } from './detailTips';

/** Cells that have in them what item cells have. */
export type ItemList = List<Node, RecordOf<[Node, { frame: Image; skin: Image; num: Label }]>>;

interface RewardCell {
  readonly frame: string | undefined;
  readonly skin: string;
  readonly num: string;
}

interface Reward {
  readonly cell: RewardCell;
  /** Tells what it is. */
  readonly tip?: () => unknown;
}

/** Shows what somebody gets, in a list of item cells; a tap on one tells what it is. */
export function showRewards(list: ItemList, { experience, items = [], genes = [] }: Goods): void {
  const rewards = [
    ...(experience ? [{ cell: cellOf(2, 'uiRes/goods/experience.png', experience) }] : []),
    ...items.flatMap(([id, amount]) => itemReward(id, amount)),
    ...genes.flatMap(geneReward),
  ];
  list.fill(rewards.map(({ cell }) => cell));
  const room = list.fromLayout('width');
  // what stands in the middle stays there, however few things it holds
  if (list.centerX !== null && room) list.width = Math.min(room, rowWidth(list, rewards.length));
  list.pointerHandler = ({ kind }, index) => {
    if (kind === 'click') rewards[index]?.tip?.();
  };
}

const rowWidth = ({ cellWidth, gapX }: List, cells: number): number =>
  Math.max(0, cells * (cellWidth + gapX) - gapX);

function itemReward(id: number, amount: number): Reward[] {
  const item = m.st.GetItemData(id);
  if (!item) return leaveOut(`cfg_item ${id}`);
  return [{ cell: cellOf(item.rare, item.src, amount), tip: () => openItemsTip(id) }];
}

function geneReward([id, star, level, amount]: GivenGene): Reward[] {
  const gene = m.st.GetGeneItemData(id);
  if (!gene) return leaveOut(`cfg_gene ${id}`);
  const quality = m.st.getGeneLvItem(level)?.quality ?? 1;
  return [{ cell: cellOf(quality, gene.icon, amount), tip: () => openGenesTip([id, star, level]) }];
}

function leaveOut(row: string): [] {
  m.st.reportMissing(`${row} 不存在`);
  return [];
}

function cellOf(quality: number, skin: string, amount: number): RewardCell {
  return { frame: rareFrameSrc[quality], skin, num: amount > 1 ? `x${numTranfer(amount)}` : '' };
}
