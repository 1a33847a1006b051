import { equipItemType } from '#src/Const/equipItemType';
import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import { Toast } from '#src/core/utils/Toast';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { dress } from '../Battle/ECS/Systems/dress';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { MechaMainView } from './view/MechaMainView';

/** Button of the main screen that leads to the heroes. */
const heroButton = 101;

/** The mecha armour that each hero wears on his back, and its refining. */
export class MechaControl implements AppModule {
  static readonly _name = 'mecha';

  start(): void {}

  afterStart(): void {
    onceOpen(UIViewOpenID.UI_MECHA, this.onFuncOpen, this);
  }

  /** Opens the page with a hero, else with the one whom the last page showed. */
  async showMechaMainView(hid = 0): Promise<void> {
    const hero = m.role_m.getRoleById(hid);
    if (hero) m.role_m.set_Er_CurRoleId(hid, hero.role_id);
    await m.common_tab.showETabViewByType(TabViewType.Equip, MechaMainView._name);
  }

  /** Whether some armour lies in the bag. */
  showMechaDot(): boolean {
    return this.getAvailableMecha().length > 0;
  }

  getAvailableMecha(): readonly number[] {
    return m.bag_m.getBagEquips(equipItemType.armor) ?? [];
  }

  /** Refines a piece that a hero wears; it keeps what that adds, whoever is shown by then. */
  async requestRefine(hid: number, id: number): Promise<Answer<unknown>> {
    const answer = await ask(10060010, { id });
    if (!answer.ok) {
      // the piece may have been refined all the same
      void m.equip_m.loadPanel(hid);
      return answer;
    }
    const { refine_attr, skill_list } = answer.data;
    const worn = m.role_m.getRoleEquipBySlot(hid, equipItemType.armor);
    if (worn?.id === id) Object.assign(worn, { refine_attr, skill_list });
    m.role_m.roleDataChange.dispatch(hid);
    Toast.Show('精炼成功！');
    // it is worth more now
    void m.equip_m.loadPanel(hid);
    return answer;
  }

  private onFuncOpen(): void {
    addTab(TabViewType.Equip, MechaMainView, '装甲', 'uiRes/main-view/icon_sys_zhuangjia.png', {
      isShowDot: () => this.showMechaDot(),
      // opens last
      sortPriority: 1,
    });
    watchDot(heroButton, m.bag_m.item_num_change);
    m.equip_m.equip_change.add(this.dressFigures, this);
  }

  /** Who stands in the world wears it at once. */
  private dressFigures(hid: number): void {
    const wingId = m.role_m.getEquipingIdByPos(hid, equipItemType.armor) ?? 0;
    for (const figure of m.ecsCtrl.figuresOf(hid)) dress(figure, { wingId });
  }
}

declare global {
  interface Registry {
    mecha: MechaControl;
  }
}
