import type { Image, Label, List, Node, RecordOf } from '#engine';
import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import type { Attributes } from './Ladder';

/** Rows that have in them what those of the kit have. */
type GainList = List<Node, RecordOf<[Node, { name: Label; now: Label; arrow: Image; next: Label }]>>;

/** Shows what somebody has by something, and what the next step makes of it. Without `next` it can't grow any more. */
export function showGains(list: GainList, now: Attributes, next?: Attributes): void {
  const values = new Map(now);
  const rows = (next ?? now).map(([id, after]) => {
    const { name, val } = returnAttrValItem(id, values.get(id) ?? 0);
    const grown = next && returnAttrValItem(id, after).val;
    return { name, now: val ?? '', arrow: Boolean(grown), next: grown ?? '' };
  });
  list.fill(rows);
}
