import type { HBox, Image, Label, List, Node, RecordOf } from '#engine';
import type { vorlane_pt } from '#messages';
import { itemThing } from './things';

type Line = [HBox, { name: Label; num: Label }];
type SpoilsList = List<Node, RecordOf<[Node, { frame: Image; skin: Image; line: Line }]>>;

/** Shows items with their names and amounts; a tap on one tells what it is. How many there are to see comes back. */
export function showSpoils(list: SpoilsList, goods: readonly vorlane_pt.Pt_BaseGoods[] = []): number {
  const things = goods.flatMap(({ base_id, num }) =>
    itemThing([base_id]).map((thing) => ({ ...thing, num: ` x${num}` })),
  );
  list.fill(
    things.map(({ frame, skin, name, num, color }) => ({
      frame,
      skin,
      line: { name: { text: name, color }, num },
    })),
  );
  list.pointerHandler = ({ kind }, index) => {
    if (kind === 'click') things[index]?.tip?.();
  };
  return things.length;
}
