import { mostCrafted } from '#src/Const/mostCrafted';
import type { Pairs } from '#src/Its/Goods';
import { owned } from '../../Common/prices/purse';

/** The count that somebody has typed, within what is allowed. */
export function countIn(text: string): number {
  const count = Number.parseInt(text, 10);
  return count >= 1 ? Math.min(count, mostCrafted) : 1;
}

/** As many as the materials suffice for, but at least one. */
export function mostOf(props: Pairs = []): number {
  const covered = props.map(([item, amount]) => Math.floor(owned(item) / amount) || 0);
  return Math.max(1, Math.min(mostCrafted, ...covered));
}
