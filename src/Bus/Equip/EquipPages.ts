import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { TabViewType } from '../const/TabViewType';
import { EquipUIView } from './EquipUIView';
import { SelEquipUIView } from './SelEquipUIView';
import { SuperMasterUIView } from './SuperMasterUIView';

/** Leads to what heroes wear, and knows whom the pages show. */
export abstract class EquipPages {
  /** Carries the hero whose gear has changed; once more when his new panel is there. */
  readonly equip_change = new Signal<number>('equip_change');
  protected curHid = 0;
  private curShowHeroId = 0;

  /** Whether a hero has something better to wear. */
  abstract getIfDot(hid: number): boolean;

  /** The hero whom the equipment screens show, with his class. */
  setCurShowHeroId(hid: number, classId: number): void {
    this.curHid = hid;
    this.curShowHeroId = classId;
  }

  getCurHId(): number {
    return this.curHid;
  }

  getCurShowHeroId(): number {
    return this.curShowHeroId;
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
}
