/*
 * Shows for each rail the drone on it, that it is free, or the level that opens it. Drones and
 * rails are loaded separately, and a change of either is followed. draw turns each title into a
 * row through railOf, and the render handler adds the button that opens the choice of drones for
 * that rail.
 */
import { AssassinEquipViewLayout } from '#layouts/Scenes/Assassin/AssassinEquipView';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { format } from '#src/Torv/TorvCore/utils/format';
import { LiveView } from '../../Common/pages/LiveView';
import { dressButton } from '../../Common/touch/smallButton';

/** The rails by their titles; drones leave in this order. */
const titles = [Language.ASSASSIN_FIRST, Language.ASSASSIN_SECOND, Language.ASSASSIN_THIRD];

/** Three rails on which drones wait for fights against other players. */
export class AssassinEquipUIView extends LiveView<AssassinEquipViewLayout> {
  static readonly _name = 'AssassinEquipUIView';
  static readonly layout = AssassinEquipViewLayout;
  static readonly ress = ['res/atlas/uiRes/assassin.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.assassin_m.weapons.changed, m.assassin_m.slots.changed];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    // Cells count from 0 and rails from 1, hence `index + 1` throughout.
    this.ui.slotList.renderHandler = (cell, index) => {
      const button = cell.getChildByName('btn');
      const isTaken = m.assassin_m.droneIn(index + 1) !== undefined;
      const word = isTaken ? Language.ASSASSIN_REPLACE : Language.ASSASSIN_EQUIP;
      dressButton(button, isTaken ? 'blue' : 'yellow', m.st.getLanguage(word));
      // Clears the click of an earlier rendering, so that one tap opens the choice once.
      button?.offAll('click');
      button?.on('click', () => m.assassin_m.showSelectedEquipUI(index + 1), this);
    };
  }

  protected override load() {
    return [m.assassin_m.weapons.load(), m.assassin_m.slots.load()];
  }

  protected override draw(): void {
    this.ui.slotList.fill(titles.map((title, i) => this.railOf(i + 1, title)));
  }

  private railOf(slot: number, title: number) {
    const textOf = (id: number): string => m.st.getLanguage(id);
    const isOpen = m.assassin_m.isSlotOpen(slot);
    // A closed rail is never asked for its drone, so it shows its lock and the level even if a
    // drone were entered for it.
    const drone = isOpen ? m.assassin_m.droneIn(slot)?.row : undefined;
    const closed = [
      textOf(Language.ASSASSIN_NOT_LOCK_NOW),
      format(textOf(Language.ASSASSIN_LOCK_LEVEL), m.assassin_m.levelOf(slot) ?? 'x'),
    ];
    const free = [textOf(Language.ASSASSIN_NOT_EQUIP_NOW), textOf(Language.ASSASSIN_SELECT_EQUIP_TIP)];
    // The drone goes first, then the free rail, then the closed one. A level that isn't known
    // shows as x.
    const [name = '', detail = ''] = drone ? [drone.name, drone.detail] : isOpen ? free : closed;
    // The pictures of the rails start at 04: rail 1 takes 04, rail 2 takes 05 and rail 3 takes 06.
    // The button is there on open rails only.
    return {
      titleBg: { skin: `uiRes/assassin/tab_weapon_0${3 + slot}.png`, title: textOf(title) },
      icon: drone ? { visible: true, skin: drone.icon } : false,
      lock: !isOpen,
      name,
      detail,
      btn: isOpen,
    };
  }
}
