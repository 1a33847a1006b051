import { Language } from '#src/Const/Language';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { isBagFull } from '../Common/goods/isBagFull';
import { Assassin_PROTO as Proto, type SlotFlag } from './AssassinDefines';
import { AssassinModel } from './AssassinModel';

/** Nothing when there was no need to ask. */
type Asked = Promise<Answer<unknown> | undefined>;

/** What the server is asked to do with drones. */
export class AssassinRequests extends AssassinModel {
  /** Wakes the chosen drone. */
  async activeAssassin(): Asked {
    const drone = this.getcurAssassinData();
    if (!drone || isBagFull()) return undefined;
    const answer = await ask(Proto.REQ_MAIN_ACTIVE, { id: drone.id });
    if (!answer.ok) return answer;
    announce(Language.ASSASSIN_ACTIVE_SUCCESS);
    return this.weapons.load();
  }

  /** Tries the next step of the chosen drone with the boxes that are in, or opens its next rank. */
  async wingAssassin(isRankUp: boolean): Asked {
    const drone = this.getcurAssassinData();
    if (!drone || isBagFull()) return undefined;
    const { id, row, step } = drone;
    if (isRankUp && !this.updateActiveRedDot(row.activate)) {
      showTipsDownToUp(m.st.getLanguage(Language.COM_LUCK_UPGRADE), 35, true);
      return undefined;
    }
    const info_list = this.boxes.chosen.map(({ base_id }) => base_id);
    if (isRankUp) info_list.push(0);
    const answer = await ask(Proto.REQ_UPGRADE_DATA, { id, info_list, xid: step.next?.id ?? 0 });
    // whatever came of it, they are used up; what was put in for another drone meanwhile stays
    if (!answer.timedOut && this.getcurAssassinData()?.id === id) this.boxes.clear();
    if (answer.ok) this.takeStep(id, answer.data);
    return answer;
  }

  /** Has a slot take a drone, or give it up. */
  async equipAssassin(type: number, weapon_id: number, flag: SlotFlag): Asked {
    if (isBagFull()) return undefined;
    const answer = await ask(Proto.REQ_EQUIP_OPERATION, { type, weapon_id, flag });
    if (!answer.ok) {
      // it may have come off all the same
      void this.weapons.load();
      return answer;
    }
    const { info_list, new_info } = answer.data;
    const { slots, weapons } = this;
    if (slots.value) slots.set(Object.assign(slots.value, { info_list }));
    if (weapons.value) weapons.set(Object.assign(weapons.value, { weapon_list: new_info }));
    return answer;
  }

  /** A hero may have reached the level of a slot. */
  requestLvLock(): void {
    void this.slots.load();
  }

  /** A step was taken; the answer may also say that nothing has changed. */
  private takeStep(id: number, now: { lv: number; class: number; skill_lv: number }): void {
    const state = this.weapons.value?.weapon_list.find(({ weapon_id }) => weapon_id === id);
    if (!state) return;
    const { lv, class: rank, skill_lv } = now;
    if (state.lv !== lv || state.class !== rank) announce(Language.ASSASSIN_CONSTRUCT_SUCCESS);
    Object.assign(state, { lv, class: rank, skill_lv });
    this.weapons.set();
  }
}

const announce = (text: number): void => showTipsDownToUp(m.st.getLanguage(text), 26, true);
