import type { Image, Label, List, Node, RecordOf } from '#engine';
import type { Pairs } from '#src/Its/Goods';
import { tellOnTap } from '../../Common/goods/tellOnTap';
import { itemThing } from '../../Common/goods/things';

type PrizeList = List<Node, RecordOf<[Node, { frame: Image; icon: Image; num: Label }]>>;

/** Shows what can be won or was won; a tap on one tells what it is. */
export function showPrizes(list: PrizeList, prizes: Pairs = []): void {
  const things = prizes.flatMap(([id, amount]) => itemThing([id]).map((thing) => ({ ...thing, amount })));
  list.fill(things.map(({ frame, skin, amount }) => ({ frame, icon: skin, num: `X${amount}` })));
  tellOnTap(list, things);
}
