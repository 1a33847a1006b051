import { SuperMasterViewLayout } from '#layouts/Scenes/equip/SuperMasterView';
import { inPanel } from '../Common/growth/inPanel';
import { showGains } from '../Common/growth/showGains';
import { PopupView } from '../Common/pages/PopupView';

/** Room above and below the levels. */
const frame = 152;

/** What the top attributes of all that the shown hero wears add. */
export class SuperMasterUIView extends PopupView<SuperMasterViewLayout> {
  static readonly _name = 'SuperMasterUIView';
  static readonly layout = SuperMasterViewLayout;
  protected override readonly follows = [m.role_m.roleDataChange];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { levels, contentBg } = this.ui;
    const fit = (): void => {
      contentBg.height = levels.height + frame;
    };
    levels.on('resize', fit, this);
  }

  protected override draw(): void {
    const { st } = m;
    const count = m.role_m.getRoleEqSuperAttrNumById() ?? 0;
    const level = st.getSuperMasterRank(count) ?? 0;
    const next = st.getSuperMasterNextNum(count, level + 1);
    const isLast = next < 0;
    const { ui } = this;
    ui.cur_box.visible = level > 0;
    ui.next_box.visible = !isLast;
    ui.lines.visible = level > 0 && !isLast;
    ui.cur_rank.text = `极品大师${level}级${isLast ? '（已满级）' : '（当前）'}`;
    ui.cur_num.text = `(${count}/${st.getSuperMasterCurNum(count) ?? 0})`;
    ui.next_rank.text = `极品大师${level + 1}级`;
    ui.next_num.text = `(${count}/${next})`;
    const gives = st.getSuperMasterItem(count)?.attribute_high ?? [];
    const gains = st.getSuperMasterItem(next)?.attribute_high ?? [];
    showGains(ui.cur_attr, gives);
    showGains(ui.next_attr, gains);
    ui.in_panel.text = inPanel(m.role_m.getCurHid() ?? 0, gives, gains);
  }
}
