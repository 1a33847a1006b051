import type { AppModule } from '#src/Torv/TorvCore/Module';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { AssassinConst, AssassinType, Assassin_PROTO as Proto } from './AssassinDefines';
import { AssassinRequests } from './AssassinRequests';
import { addDroneTabs, pages } from './droneTabs';
import { AssassinEquipSelectUIView } from './view/AssassinEquipSelectUIView';
import { AssassinSelectedUIView } from './view/AssassinSelectedUIView';

const { mainViewId, TAB_ASSASSIN_NAME } = AssassinConst;
const mainButton = 408;
const slots = [1, 2, 3];

/** Drones, which strengthen the whole squad, and fight other players for it. */
export class AssassinModule extends AssassinRequests implements AppModule {
  static readonly _name = 'assassin_m';
  private isInitialised = false;

  start(): void {}

  afterStart(): void {}

  /** After each login; only the first one counts. */
  initModule(): void {
    if (this.isInitialised) return;
    this.isInitialised = true;
    if (m.YMain.get_is_open(mainViewId)) this.onFuncOpen();
    else onceOpen(mainViewId, this.onFuncOpen, this);
  }

  /** Whether a drone can be woken. */
  hasItemAssassin(): boolean {
    return this.isKnown && this.AssassinIems.some((drone) => this.isCanActive(drone));
  }

  hasWeaponItemAssassin(): boolean {
    return this.hasItemAssassin();
  }

  /** Whether a drone can be bettered. */
  hasJeweleryItemAssassin(): boolean {
    return this.isKnown && this.AssassinIems.some((drone) => this.isCanUpgrade(drone));
  }

  /** Whether a drone can go into a slot. */
  hasEquipItemAssassin(): boolean {
    return this.isKnown && slots.some((slot) => this.isCanEquip(slot));
  }

  /** Whether there is anything to do with drones. */
  hasItemItemAssassin(): boolean {
    return this.hasItemAssassin() || this.hasJeweleryItemAssassin() || this.hasEquipItemAssassin();
  }

  /** Opens a page with a drone, by its place in the list. */
  async showAssassinUIView(index = 0, _second = 0, type: AssassinType = AssassinType.MAIN): Promise<void> {
    await m.common_tab.showETabViewByType(TAB_ASSASSIN_NAME, pages[type]._name);
    if (index) this.setSelectItem(index);
  }

  /** Offers the boxes for the next step. */
  showSelectedUI(): void {
    void m.uiMgr.showUI(AssassinSelectedUIView);
  }

  /** Offers the drones for a slot. */
  showSelectedEquipUI(slot: number): void {
    void openWith(AssassinEquipSelectUIView, slot);
  }

  private get isKnown(): boolean {
    return Boolean(this.weapons.known() && this.slots.known());
  }

  private onFuncOpen(): void {
    addDroneTabs(this);
    hear(Proto.REQ_MAIN_DATA, (drones) => this.weapons.set(drones));
    const { bag_m, role_m } = m;
    watchDot(mainButton, this.weapons.changed, this.slots.changed, bag_m.item_num_change);
    role_m.onRoleUpGrade.add(this.checkSlots, this);
    void this.slots.load();
    void this.weapons.load();
  }

  /** Asks for the slots when a hero has reached the level of one. */
  private checkSlots(): void {
    const isDue = slots.some((slot) => {
      const level = this.levelOf(slot);
      return level !== undefined && level <= m.role_m.tallestLevel && !this.isSlotOpen(slot);
    });
    if (isDue) this.requestLvLock();
  }
}

declare global {
  interface Registry {
    assassin_m: AssassinModule;
  }
}
