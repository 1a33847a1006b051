import { type Image, Label, type List, type Node, type RecordOf, realClock } from '#engine';
import { Colors } from '#src/Const/Colors';
import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import type { Attributes } from './Ladder';

/** Rows that have in them what those of the kit have. */
type GainList = List<Node, RecordOf<[Node, { name: Label; now: Label; arrow: Image; next: Label }]>>;

/** A value that is no attribute. */
interface Gain {
  readonly name: string;
  readonly now: string;
  readonly next?: string | undefined;
}

/**
 * Shows what somebody has by something, and what the next step makes of it. Without `next` it can't grow any more.
 * `others` stand below the attributes.
 */
export function showGains(
  list: GainList,
  now: Attributes,
  next?: Attributes,
  others: readonly Gain[] = [],
): void {
  const values = new Map(now);
  const rows = (next ?? now).map(([id, after]) => {
    const { name, val } = returnAttrValItem(id, values.get(id) ?? 0);
    const then = next && returnAttrValItem(id, after).val;
    // small steps leave some attributes as they are
    const grown = then === val ? undefined : then;
    return { name, now: val ?? '', arrow: Boolean(grown), next: grown ?? '' };
  });
  const more = others.map(({ name, now, next = '' }) => ({ name, now, arrow: Boolean(next), next }));
  list.fill([...rows, ...more]);
}

/** How long (ms) what has grown shines. */
const shineTime = 250;

/** Lets the values shine that have just grown; `name` is that of their label, where the rows aren't the kit's. */
export function shineGains(list: Pick<List, 'cells'>, name = 'now'): void {
  for (const cell of list.cells) {
    const value = cell.getChildByName(name);
    if (!(value instanceof Label)) continue;
    value.color = Colors.GAIN;
    realClock.once(shineTime, value, () => {
      value.color = Colors.WHITE_BRIGHT;
    });
  }
}
