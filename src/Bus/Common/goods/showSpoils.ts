import type { HBox, Image, Label, List, Node, RecordOf } from '#engine';
import type { vorlane_pt } from '#messages';
import { fitRows } from '../pages/fitRows';
import { tellOnTap } from './tellOnTap';
import { itemThing } from './things';

type Line = [HBox, { name: Label; num: Label }];
type SpoilsList = List<Node, RecordOf<[Node, { frame: Image; skin: Image; line: Line }]>>;

/**
 * Shows items with their names and amounts in a list that grows by so many rows; a tap on one tells what it is. How
 * many there are to see comes back.
 */
export function showSpoils(
  list: SpoilsList,
  goods: readonly vorlane_pt.Pt_BaseGoods[] = [],
  rows: number,
): number {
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
  fitRows(list, rows);
  list.scrollBar.on('change', shadeEnd, list);
  shadeEnd.call(list);
  tellOnTap(list, things);
  return things.length;
}

/** The end is dark while there is more below. */
function shadeEnd(this: SpoilsList): void {
  const { value, max } = this.scrollBar;
  const shade = this.getChildByName('more');
  if (shade) shade.visible = value < max;
}
