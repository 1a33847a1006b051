/*
 * Lists the drones in a popup and lets the player put one on a rail, swap it or take it off. The
 * rail comes in through onUpdateUI and is kept in `slot`, which decides the offer on each drone's
 * button. draw fills the pictures and texts of the rows, while the render handler dresses the
 * buttons and ties them to their drones. A choice hides the popup and then sends the request.
 */
import { AssassinEquipSelectViewLayout } from '#layouts/Scenes/Assassin/AssassinEquipSelectView';
import { Language } from '#src/Const/Language';
import { QualityColor } from '#src/Const/QualityColor';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { openItemsTip } from '../../Common/goods/detailTips';
import { PopupView } from '../../Common/pages/PopupView';
import { dressButton } from '../../Common/touch/smallButton';
import { DroneState, SlotFlag } from '../AssassinDefines';
import type { AssassinItem } from '../AssassinItem';

/**
 * Both lists go by rail, from the first on, so rail 1 is at index 0.
 */
const titles = [Language.ASSASSIN_EQUIP_FIRST, Language.ASSASSIN_EQUIP_SECOND, Language.ASSASSIN_EQUIP_THIRD];
const words = [Language.ASSASSIN_FIRST, Language.ASSASSIN_SECOND, Language.ASSASSIN_THIRD];

/** What can be done with a drone for a slot: how the button looks, its word, and what it asks for. */
interface Offer {
  readonly kind: Parameters<typeof dressButton>[1];
  readonly word: number;
  /**
   * Missing where nothing can be asked for; the button then gets no click handler.
   */
  readonly flag?: SlotFlag;
}

/** Offers all drones for one of the rails. */
export class AssassinEquipSelectUIView extends PopupView<AssassinEquipSelectViewLayout> {
  static readonly _name = 'AssassinEquipSelectUIView';
  static readonly layout = AssassinEquipSelectViewLayout;
  protected override readonly follows = [m.assassin_m.weapons.changed];
  private slot = 1;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { selectedList } = this.ui;
    selectedList.renderHandler = (cell, index) => {
      // Finds the drone by its row, which holds as long as draw fills the list from the same array
      // in the same order.
      const drone = m.assassin_m.AssassinIems[index];
      const button = cell.getChildByName('selected');
      const picture = cell.getChildByName('skin');
      if (!drone || !button || !picture) return;
      const { kind, word, flag } = this.offerOf(drone);
      dressButton(button, kind, m.st.getLanguage(word));
      // A cell can be rendered again, for another drone too. Without clearing, old handlers would
      // pile up and one click would ask for several things.
      button.offAll('click');
      if (flag) button.on('click', () => void this.choose(drone.id, flag), this);
      picture.offAll('click');
      picture.on('click', () => openItemsTip(drone.row.activate[0]?.[0] ?? 0), this);
    };
  }

  /**
   * Has to store the rail before it redraws, since offerOf compares each drone with it. Rails
   * count from 1; one without a title gets that of the first.
   */
  override onUpdateUI(slot: number): void {
    this.slot = slot;
    this.ui.selectedList.scrollBar.value = 0;
    this.popup?.updateTitle(m.st.getLanguage(titles[slot - 1] ?? Language.ASSASSIN_EQUIP_FIRST));
    this.redraw();
  }

  protected override draw(): void {
    const drones = m.assassin_m.AssassinIems;
    this.ui.selectedList.fill(drones.map(rowOf));
    this.ui.nullTip.visible = drones.length === 0;
  }

  private offerOf({ state }: AssassinItem): Offer {
    if (state.activaty_state === DroneState.asleep)
      return { kind: 'gray', word: Language.ASSASSIN_NOT_ACTIVE };
    // Must come before the test for a replacement, which a drone on this very rail would pass too.
    // For rail 2, a drone with type 2 can be removed and one with type 1 replaces. One with type 0
    // replaces if the rail is taken, and otherwise is equipped.
    if (state.type === this.slot) {
      return { kind: 'blue', word: Language.ASSASSIN_UN_EQUIP, flag: SlotFlag.remove };
    }
    return state.type || m.assassin_m.droneIn(this.slot)
      ? { kind: 'yellow', word: Language.ASSASSIN_REPLACE, flag: SlotFlag.replace }
      : { kind: 'yellow', word: Language.ASSASSIN_EQUIP, flag: SlotFlag.equip };
  }

  /** Nobody waits here for the answer; the page below shows it. */
  private async choose(drone: number, flag: SlotFlag): Promise<void> {
    this.onHide();
    const answer = await m.assassin_m.equipAssassin(this.slot, drone, flag);
    // No answer at all passes in silence; only one that isn't ok is reported.
    if (answer && !answer.ok) this.refused(answer);
  }
}

function rowOf({ row, state }: AssassinItem) {
  const { rare = 0, src = '' } = m.st.GetItemData(row.activate[0]?.[0]) ?? {};
  const grey = state.activaty_state === DroneState.asleep;
  // A drone on no rail has type 0, which looks up index -1, finds nothing and leaves the name
  // without a suffix.
  const place = words[state.type - 1];
  return {
    frame: { skin: rareFrameSrc[rare] ?? '', grey },
    skin: { skin: src, grey },
    name: {
      text: row.name + (place ? `(${m.st.getLanguage(place)})` : ''),
      color: QualityColor[rare] ?? '',
    },
    state: row.detail,
    note: false,
  };
}
