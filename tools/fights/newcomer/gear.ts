import type { Newcomer } from './Newcomer';
import { takes } from './takes';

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
