import type { Pairs } from '#src/Its/Goods';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { AssassinConst, DroneState, Assassin_PROTO as Proto } from './AssassinDefines';
import { type AssassinItem, asleep, needOf } from './AssassinItem';
import { BoxPicker, hasBoxesFor } from './BoxPicker';
import { droneLadder, stepOf } from './droneSteps';

/** The drones as the server tells of them, and the one that the player has before him. */
export class AssassinModel {
  readonly weapons = new Held(Proto.REQ_MAIN_DATA, { id: 1 });
  readonly slots = new Held(Proto.REQ_EQUIP_DATA, { id: 1 });
  /** For the next step of the chosen drone. */
  readonly boxes = new BoxPicker(() => this.getcurAssassinData());
  private chosen = 0;

  /** Those in slots first, then those that are awake. */
  get AssassinIems(): AssassinItem[] {
    const states = new Map(this.weapons.value?.weapon_list.map((state) => [state.weapon_id, state]));
    return [...m.st.table.cfg_uav.rows.values()]
      .map((row) => {
        const state = states.get(row.id) ?? asleep;
        const id = stepOf(m.st, row.id, state.class, state.lv)?.id ?? Number.NaN;
        return { id: row.id, row, state, step: droneLadder.at(m.st, id) };
      })
      .sort((a, b) => b.state.activaty_state - a.state.activaty_state || a.id - b.id);
  }

  getcurAssassinDataById(id: number): AssassinItem | undefined {
    return this.AssassinIems.find((drone) => drone.id === id);
  }

  /** The drone that the player has before him; the first one until he chooses. */
  getcurAssassinData(): AssassinItem | undefined {
    const drones = this.AssassinIems;
    return drones.find(({ id }) => id === this.chosen) ?? drones[0];
  }

  /** Chooses a drone by its place in the list, where no place is the first. The boxes of the one before are free again. */
  setSelectItem(index: number): void {
    const drones = this.AssassinIems;
    this.chosen = (drones[index] ?? drones[0])?.id ?? 0;
    this.boxes.clear();
  }

  isSlotOpen(slot: number): boolean {
    return this.slots.value?.info_list[slot - 1] === slot;
  }

  /** Hero level that opens a slot. */
  levelOf(slot: number): number | undefined {
    const [isRule, level] = m.st.generalCfgItem(AssassinConst.unLockId)?.value2?.[slot - 1] ?? [];
    return (isRule && level) || undefined;
  }

  droneIn(slot: number): AssassinItem | undefined {
    return this.AssassinIems.find(({ state }) => state.type === slot);
  }

  /** Whether the bag has what wakes a drone, and later opens its ranks. */
  updateActiveRedDot([[item, count] = [0, 0]]: Pairs): boolean {
    return item > 0 && count > 0 && m.bag_m.getBagNumByItemId(item) >= count;
  }

  /** Whether something wakes a drone now. */
  isCanActive(drone: AssassinItem): boolean {
    return needOf(drone) === 'waking' && this.updateActiveRedDot(drone.row.activate);
  }

  /** Whether one that is awake can be bettered now. */
  isCanUpgrade(drone: AssassinItem): boolean {
    const need = needOf(drone);
    if (need === 'boxes') return hasBoxesFor(drone);
    return need === 'rankUp' && this.updateActiveRedDot(drone.row.activate);
  }

  /** Whether a slot waits for a drone that waits for a slot. */
  isCanEquip(slot: number): boolean {
    const isFree = this.isSlotOpen(slot) && !this.droneIn(slot);
    return isFree && this.AssassinIems.some(({ state }) => state.activaty_state === DroneState.awake);
  }
}
