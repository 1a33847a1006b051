/*
 * Feeds soul machines and makes and refines the armour that heroes wear in the place `mecha`.
 * Feeding and refining repeat until the game refuses, while `craftArmour` tries each worn piece
 * once in a call. `craftArmour` reads what is worn before it makes anything, so a first piece made
 * now is not bettered before the next call.
 */
import { nextArmour } from '#src/Bus/mecha/nextArmour';
import { firstMecha, mecha } from '../../../content/tables/kit/gearParts';
import { tapes } from '../../../content/tables/kit/goods';
import { gearItem } from '../../../content/tables/kit/growth';
import { wornOf } from '../../../server/common/worn';
import type { Newcomer } from './Newcomer';
import { takes } from './takes';

/** Feeds the soul machines. */
export function feedMachines(me: Newcomer): boolean {
  let did = false;
  const machines = me.ask(10580001, {})?.soul_machine_info ?? [];
  for (const { strengthen_id = 0 } of machines) {
    // The id changes with each feeding, so the next request must use the one from the answer. A
    // refusal gives 0 and ends the loop, and a machine at 0 is passed over.
    for (let id = strengthen_id; id; ) {
      const fed = me.ask(10580002, { strengthen_id: id, item_id: [tapes], num: 1 });
      id = fed?.soul_machine_info?.strengthen_id ?? 0;
      if (id) did = me.spend(takes.feeding);
    }
  }
  return did;
}

/** Makes armour for those who have none, and of what the others wear the next that they can wear. */
export function craftArmour(me: Newcomer): boolean {
  const { player, game } = me;
  const worn = wornOf(player).filter(({ pos }) => pos === mecha);
  const first = { tar_item_id: gearItem(firstMecha, 1, mecha), item_id_list: [] };
  // Makes at most one first piece in a call: with five heroes and three pieces worn, the fifth
  // hero waits.
  let did = worn.length < player.heroes.length && Boolean(me.ask(10060006, first));
  for (const { id, base_id, hid } of worn) {
    const { grade = 0 } = player.heroes.find((hero) => hero.id === hid) ?? {};
    const next = nextArmour(game.st, base_id, grade);
    // `item_id_list` names the kind of piece that is used up, `goods_id` the very one that is
    // worn.
    const made = { tar_item_id: next?.id ?? 0, item_id_list: [base_id], goods_id: id };
    if (next && me.ask(10060006, made)) did = true;
  }
  // Spends the time for crafting once, however many pieces were made.
  return did && me.spend(takes.crafting);
}

/** Refines the armour of all heroes. */
export function refineArmour(me: Newcomer): boolean {
  let did = false;
  for (const { id, pos } of wornOf(me.player)) {
    while (pos === mecha && me.ask(10060010, { id })) did = me.spend(takes.learning);
  }
  return did;
}
