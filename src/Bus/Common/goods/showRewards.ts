import type { Image, Label, List, Node, RecordOf } from '#engine';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import type { Goods } from '#src/Its/Goods';
import { countOf, geneThing, itemThing, type Thing } from './things';

/** Cells that have in them what item cells have. */
export type ItemList = List<Node, RecordOf<[Node, { frame: Image; skin: Image; num: Label }]>>;

/** Shows what somebody gets, in a list of item cells; a tap on one tells what it is. */
export function showRewards(list: ItemList, { experience, items = [], genes = [] }: Goods): void {
  const rewards = [
    ...(experience ? [experienceThing(experience)] : []),
    ...items.flatMap(itemThing),
    ...genes.flatMap(geneThing),
  ];
  list.fill(rewards.map(({ frame, skin, num }) => ({ frame, skin, num })));
  const room = list.fromLayout('width');
  // what stands in the middle stays there, however few things it holds
  if (list.centerX !== null && room) list.width = Math.min(room, rowWidth(list, rewards.length));
  list.pointerHandler = ({ kind }, index) => {
    if (kind === 'click') rewards[index]?.tip?.();
  };
}

const experienceThing = (amount: number): Thing => ({
  name: '经验',
  frame: rareFrameSrc[2],
  skin: 'uiRes/goods/experience.png',
  num: countOf(amount),
});

const rowWidth = ({ cellWidth, gapX }: List, cells: number): number =>
  Math.max(0, cells * (cellWidth + gapX) - gapX);
