import { gearItem } from '../../../content/tables/kit/growth';
import type { Newcomer } from './Newcomer';
import { takes } from './takes';

/** Pieces that make a better one, and the weapon that is forged without any. */
const [alike, blank] = [3, gearItem(1, 1, 6)];

/** Has every hero put on the best there is. */
export function wear(me: Newcomer): boolean {
  let did = false;
  for (const { id } of [...me.player.heroes]) {
    const before = dress(me);
    me.ask(10060003, { hid: id });
    if (dress(me) !== before) did = me.spend(takes.wearing);
  }
  return did;
}

/** What all heroes wear. */
function dress(me: Newcomer): string {
  return JSON.stringify(me.ask(10020007, {}));
}

/** Strengthens each place once, the weakest first. */
export function strengthen(me: Newcomer): boolean {
  const places = me.player.heroes.flatMap(({ id: hid }) =>
    (me.ask(10060007, { hid })?.pos_strong ?? []).map(({ pos = 0, strong_id = 0 }) => ({
      hid,
      pos,
      level: strong_id % 1000,
    })),
  );
  let did = false;
  for (const { hid, pos } of places.sort((a, b) => a.level - b.level)) {
    if (me.ask(10060008, { hid, pos })) did = me.spend(takes.strengthening);
  }
  return did;
}

export function melt(me: Newcomer): boolean {
  const item_list = me.ask(10060004, {})?.item_list ?? [];
  if (item_list.length < 1) return false;
  me.ask(10060005, { item_list });
  return me.spend(takes.melting);
}

/** Makes a better piece of any three alike, and a first weapon. */
export function craft(me: Newcomer): boolean {
  const { player, game } = me;
  let did = false;
  for (const { id, equipments = [] } of game.st.table.cfg_compound.rows.values()) {
    const item_id_list = equipments.flatMap(([item = 0]) => item);
    const pieces = player.bag.filter(({ base_id }) => base_id === item_id_list[0]);
    if (item_id_list.length !== alike || pieces.length < alike) continue;
    if (me.ask(10060006, { tar_item_id: id, item_id_list })) did = me.spend(takes.crafting);
  }
  if (me.ask(10060006, { tar_item_id: blank })) did = me.spend(takes.crafting);
  return did;
}
