/*
 * Asks the game to wake each drone in `cfg_uav`, betters it until `better` gives up, and then puts
 * waiting drones into free slots. `better` reads the state anew for each try, because a success
 * moves the drone on the ladder. The result tells only of waking and bettering; filling a slot
 * does not count.
 */
import type { IT_uav } from '#tables';
import { owned } from '../../../server/common/purse';
import { DroneState, SlotFlag } from '../../../src/Bus/Assassin/AssassinDefines';
import { droneLadder, luckOf, stepOf } from '../../../src/Bus/Assassin/droneSteps';
import type { Newcomer } from './Newcomer';
import { takes } from './takes';

/** Boxes for one try. */
const room = 5;

/** Wakes drones, betters them, and sends them to the slots. */
export function growDrones(me: Newcomer): boolean {
  let did = false;
  for (const drone of me.game.st.table.cfg_uav.rows.values()) {
    if (me.ask(10390002, { id: drone.id })) did = me.spend(takes.learning);
    while (better(me, drone)) did = me.spend(takes.learning);
  }
  // Asked after the loop, so that drones woken just now can go to a slot too.
  const states = me.ask(10390001, {})?.weapon_list ?? [];
  const waiting = states.filter(({ activaty_state }) => activaty_state === DroneState.awake);
  for (const type of me.ask(10390008, {})?.info_list ?? []) {
    const isFree = type > 0 && !states.some((state) => state.type === type);
    // `pop` takes the drone off the list, so none is sent to two slots.
    const weapon_id = isFree ? waiting.pop()?.weapon_id : undefined;
    if (weapon_id) me.ask(10390009, { type, weapon_id, flag: SlotFlag.equip });
  }
  return did;
}

/** Tries the next step, with all places full or as sure as can be. */
function better(me: Newcomer, { id, ores }: IT_uav): boolean {
  const { st } = me.game;
  const state = me.ask(10390001, {})?.weapon_list?.find(({ weapon_id }) => weapon_id === id);
  const { now, next } = droneLadder.at(st, stepOf(st, id, state?.class ?? 0, state?.lv ?? 0)?.id ?? 0);
  if (!state?.class || !now || !next) return false;
  // A step that changes `lv` takes no boxes; only those within one `lv` need luck.
  if (next.lv !== now.lv) return Boolean(me.ask(10390004, { id, info_list: [0], xid: next.id }));
  const info_list: number[] = [];
  let luck = 0;
  // Takes boxes from the last ore to the first, until luck reaches 100 or five are in. At 30 luck
  // each, four are enough (120); at 15 each, five go in with 75.
  for (const [box] of ores.toReversed()) {
    for (let left = owned(me.player, box); left > 0 && luck < 100 && info_list.length < room; left--) {
      info_list.push(box);
      luck += luckOf(ores, box, now.limit);
    }
  }
  // Fewer than five boxes without full luck are kept for later.
  if (luck < 100 && info_list.length < room) return false;
  return Boolean(me.ask(10390004, { id, info_list, xid: next.id }));
}
