import { suits } from '#src/Bus/equipbuild/suits';
import type { Newcomer } from './Newcomer';
import { takes } from './takes';

/** Raises every piece of every suit once, the general ones first. */
export function workOnSuits(me: Newcomer): boolean {
  let did = false;
  for (const suit of [suits.general, suits.elite]) {
    for (const { hero_id, ...pieces } of me.ask(10210001, { id: 0 })?.list ?? []) {
      for (const parts of pieces[suit.held] ?? []) {
        if (me.ask(suit.upgrade, { hero_id, parts })) did = me.spend(takes.learning);
      }
    }
  }
  return did;
}
