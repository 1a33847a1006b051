/*
 * Recruits heroes and improves them by requests to the game. A request without an answer counts as
 * refused, and that is what ends the repeated tries. Time is spent on successes only, and each
 * function returns whether it had one.
 */
import type { Newcomer } from './Newcomer';
import { takes } from './takes';

const talents = 18;
const reagents = [20901, 20902, 20903];

export function recruit(me: Newcomer): boolean {
  // The number of heroes is the index of the next class: with two heroes and classes [1, 5, 2, 4,
  // 3] he asks for 2. Past the end there is none, and nothing is asked.
  const hero_id = me.classes[me.player.heroes.length];
  return Boolean(hero_id && me.ask(10020009, { hero_id })) && me.spend(takes.recruiting);
}

/** Raises the lowest hero as long as any can be raised. */
export function raise(me: Newcomer): boolean {
  let did = false;
  // Heroes refused in this call. Without them the lowest hero would be chosen again and again, and
  // the loop would not end.
  const tried = new Set<number>();
  for (;;) {
    // Sorted again each round, as a raise changes who is lowest. The copy leaves the order of the
    // player's heroes alone, on which `index_id` in `learnTalents` depends.
    const hero = [...me.player.heroes].sort((a, b) => a.grade - b.grade).find(({ id }) => !tried.has(id));
    if (!hero) return did;
    if (me.ask(10020004, { hid: hero.id })) did = me.spend(takes.raising);
    else tried.add(hero.id);
  }
}

export function learnTalents(me: Newcomer): boolean {
  let did = false;
  for (const [i] of me.player.heroes.entries()) {
    for (let talent_id = 1; talent_id <= talents; talent_id++) {
      const request = { index_id: i + 1, talent_id, flag: 0, gemstone_id: 0 };
      while (me.ask(10560002, request)) did = me.spend(takes.learning);
    }
  }
  return did;
}

/** Raises the first tactic, and uses it once he has it. */
export function learnTactics(me: Newcomer): boolean {
  const [tactic] = me.ask(10510001, {})?.tactics ?? [];
  const old_tactics_id = tactic?.tactics_id ?? 0;
  // Without a tactic this asks for 1001 in place of 0; with 1004 it asks for 1005.
  const new_tactics_id = (tactic?.tactics_id ?? 1000) + 1;
  if (!me.ask(10510006, { old_tactics_id, new_tactics_id })) return false;
  me.spend(takes.learning);
  // `tactic` is still the state before the request, so this runs just for the very first one.
  if (!tactic) me.ask(10510005, { tactics_id: new_tactics_id });
  return true;
}

export function takeReagents(me: Newcomer): boolean {
  let did = false;
  for (const reagent_id of reagents) {
    while (me.ask(10280002, { reagent_id })) did = me.spend(takes.learning);
  }
  return did;
}

export function refineBlood(me: Newcomer): boolean {
  let did = false;
  for (const id of me.ask(10290001, {})?.blood_list ?? []) {
    if (me.ask(10290002, { id: Number(id) })) did = me.spend(takes.learning);
  }
  return did;
}
