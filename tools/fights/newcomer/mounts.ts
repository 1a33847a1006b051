/*
 * Gets mounts by way of their keys, and improves driving and the parts of the mounts until the
 * game refuses. Keys are made before the bag is read, so a new key can be used in the same call.
 */
import { parts } from '#src/Bus/ride/ladders';
import { mountKey, mountLevels, mountsDue } from '../../../content/tables/kit/mounts';
import type { Newcomer } from './Newcomer';
import { takes } from './takes';

/**
 * The key of mount 1 is at index 0, so `slice(0, 2)` gives those of mounts 1 and 2.
 */
const mountKeys = mountLevels.map((_, i) => mountKey(i + 1));

/** Makes the keys that are due, starts the mounts of those he has, and learns to drive them. */
export function learnDriving(me: Newcomer): boolean {
  let did = false;
  for (const tar_item_id of mountKeys.slice(0, mountsDue(me.level))) {
    if (me.ask(10060006, { tar_item_id })) did = me.spend(takes.crafting);
  }
  // Goes over a copy, as using a key may change the bag.
  for (const { id, base_id } of [...me.player.bag]) {
    if (mountKeys.includes(base_id) && me.ask(10030008, { id, use_num: 1 })) did = me.spend(takes.claiming);
  }
  while (me.ask(10170004, {})) did = me.spend(takes.learning);
  return did;
}

export function refitMounts(me: Newcomer): boolean {
  let did = false;
  for (const { id: hid } of me.player.heroes) {
    for (const part of parts) {
      while (me.ask(10170006, { hid, part })) did = me.spend(takes.learning);
    }
  }
  return did;
}
