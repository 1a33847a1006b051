import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { BuffMenuView } from './BuffMenuView';
import { EquipGuardTip } from './EquipGuardTip';
import { EquipUIView } from './EquipUIView';
import { equipFuncBtn, openPieceTip, openSlotTip } from './gearTips';
import { SelEquipUIView } from './SelEquipUIView';
import { SuperMasterUIView } from './SuperMasterUIView';

/** Leads to what heroes wear, and knows whom the pages show. */
export abstract class EquipPages {
  /** Carries the hero whose gear has changed; once more when his new panel is there. */
  readonly equip_change = new Signal<number>('equip_change');

  /** Whether a hero has something better to wear. */
  abstract getIfDot(hid: number): boolean;

  /** The equipment screens show the hero whom all pages show, with his class. */
  setCurShowHeroId(hid: number, classId: number): void {
    m.role_m.setCurShowRoleId(hid, classId);
  }

  getCurHId(): number {
    return m.role_m.getCurHid() ?? 0;
  }

  getCurShowHeroId(): number {
    return m.role_m.getCurRoleId() ?? 0;
  }

  /** Opens the page of a hero. */
  showEquipUIByHeroId(hid: number, classId = m.role_m.getRoleIdByHid(hid) ?? 0): Promise<void> {
    m.role_m.set_Er_CurRoleId(hid, classId);
    return m.common_tab.showETabViewByType(TabViewType.Equip, EquipUIView._name);
  }

  /** Opens the page of the first hero who has something to do there, else of the one in a place of the squad. */
  async showEquipUIByIndex(index = 0): Promise<void> {
    const heroes = m.role_m.getRolesArr() ?? [];
    const hero = heroes.find(({ h_id }) => this.getIfDot(h_id)) ?? m.role_m.getRoleByIndex(index);
    if (hero) await this.showEquipUIByHeroId(hero.h_id);
  }

  /** Tells about a piece of gear; `buttons` says what can be done with it. */
  showEquipPop(uid: number, itemId: number, pos = 0, buttons = equipFuncBtn.none): Promise<void> {
    return buttons === equipFuncBtn.wear
      ? openSlotTip(pos, this.getCurHId())
      : openPieceTip(uid, itemId, buttons);
  }

  /** Tells about what a hero wears in a slot, with what can be done there. */
  showSlot(pos: number, hid: number): Promise<void> {
    return openSlotTip(pos, hid);
  }

  /** Lets the player choose what the shown hero wears in a slot. */
  ShowSelEquip(pos: number): Promise<void> {
    return openWith(SelEquipUIView, pos);
  }

  hideSelEquip(): void {
    m.uiMgr.hideUI(SelEquipUIView);
  }

  /** Tells what the top attributes of the shown hero's gear add. */
  async showSuperMaster(): Promise<void> {
    await m.uiMgr.showUI(SuperMasterUIView);
  }

  /** Offers another term for a piece that runs out: one in the bag, or what a hero wears in a slot. */
  async openRenewView(uid: number, heroUid = 0, part = 0): Promise<void> {
    const worn = m.role_m.getRoleEquipBySlot(heroUid, part)?.item_id;
    const itemID = worn ?? m.bag_m.getBagItemById(uid)?.base_id;
    if (!itemID) return;
    m.tip_m.hideDetail();
    await openWith(EquipGuardTip, { uid, itemID, heroUid, part });
  }

  /** Shows what heroes have outside fights for a time. */
  openBuffMenuView(): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Buff, BuffMenuView._name);
  }

  protected addBuffTab(): void {
    addTab(TabViewType.Buff, BuffMenuView, '增益', '', { isAlone: true });
  }
}
