import { mecha } from '../../../content/tables/kit/gearParts';
import { tapes } from '../../../content/tables/kit/goods';
import { wornOf } from '../../../server/common/worn';
import type { Newcomer } from './Newcomer';
import { takes } from './takes';

/** Feeds the soul machines. */
export function feedMachines(me: Newcomer): boolean {
  let did = false;
  const machines = me.ask(10580001, {})?.soul_machine_info ?? [];
  for (const { strengthen_id = 0 } of machines) {
    for (let id = strengthen_id; id; ) {
      const fed = me.ask(10580002, { strengthen_id: id, item_id: [tapes], num: 1 });
      id = fed?.soul_machine_info?.strengthen_id ?? 0;
      if (id) did = me.spend(takes.feeding);
    }
  }
  return did;
}

/** Refines the armour of all heroes. */
export function refineArmour(me: Newcomer): boolean {
  let did = false;
  for (const { id, pos } of wornOf(me.player)) {
    while (pos === mecha && me.ask(10060010, { id })) did = me.spend(takes.learning);
  }
  return did;
}
