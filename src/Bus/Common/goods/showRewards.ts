import { Image, type Label, type List, type Node, type RecordOf } from '#engine';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import type { Goods } from '#src/Its/Goods';
import { setStars } from '../growth/setStars';
import { tellOnTap } from './tellOnTap';
import { countOf, geneThing, itemThing, type Thing } from './things';

/** Cells that have in them what item cells have. */
export type ItemList = List<Node, RecordOf<[Node, { frame: Image; skin: Image; num: Label }]>>;

/**
 * Shows what somebody gets, in a list of item cells, or of reward cells where genes may be among it; a tap on one tells
 * what it is. `draw` adds what the list alone has in its cells.
 */
export function showRewards(
  list: ItemList,
  { experience, items = [], genes = [] }: Goods,
  draw?: (cell: Node) => void,
): void {
  const rewards = [
    ...(experience ? [experienceThing(experience)] : []),
    ...items.flatMap(itemThing),
    ...genes.flatMap(geneThing),
  ];
  list.renderHandler = (cell, index) => {
    setStars(cell.getChildByName('stars'), rewards[index]?.stars);
    const ofClass = cell.getChildByName('role_skin');
    if (ofClass instanceof Image) ofClass.skin = rewards[index]?.role_skin ?? '';
    draw?.(cell);
  };
  list.fill(rewards.map(({ frame, skin, num }) => ({ frame, skin, num })));
  const room = list.fromLayout('width');
  // what stands in the middle stays there, however few things it holds
  if (list.centerX !== null && room) list.width = Math.min(room, rowWidth(list, rewards.length));
  tellOnTap(list, rewards);
}

const experienceThing = (amount: number): Thing => ({
  name: '经验',
  frame: rareFrameSrc[2],
  skin: 'uiRes/goods/experience.png',
  num: countOf(amount),
});

/** As wide as so many cells of a list are beside each other. */
export const rowWidth = ({ cellWidth, gapX }: List, cells: number): number =>
  Math.max(0, cells * (cellWidth + gapX) - gapX);
