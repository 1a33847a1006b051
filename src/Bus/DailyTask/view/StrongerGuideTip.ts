import { StrongerGuideTipLayout } from '#layouts/Scenes/login/StrongerGuideTip';
import type { vorlane_pt } from '#messages';
import type { IT_strengthen } from '#tables';
import { PopupView } from '../../Common/pages/PopupView';

const experiencePool = 390601;

/** Ways to get stronger in which the player can do something now; each leads there. */
export class StrongerGuideTip extends PopupView<StrongerGuideTipLayout> {
  static readonly _name = 'StrongerGuideTip';
  static readonly layout = StrongerGuideTipLayout;
  private ways: readonly IT_strengthen[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.ways.pointerHandler = ({ kind }, index) => {
      const way = this.ways[index];
      if (kind === 'click' && way) void m.main_m.openViewById(way.view_id, () => this.onHide());
    };
  }

  override onUpdateUI(offered: readonly vorlane_pt.Pt_guide_strengthen[]): void {
    this.ways = offered
      .map(({ function_id }) => function_id)
      .sort((a, b) => b - a)
      .flatMap((id) => m.st.table.cfg_strengthen.rows.get(String(id)) ?? [])
      .filter(canHelp);
    this.redraw();
  }

  override afterHide(): void {
    super.afterHide();
    m.dailyTask_m.setShowStongerDot(false);
  }

  protected override draw(): void {
    const { ways, nothing } = this.ui;
    nothing.visible = this.ways.length === 0;
    ways.fill(
      this.ways.map(({ view_id, function_detail }) => {
        const { name = '', btnpath = '' } = m.st.getUIViewItem(view_id) ?? {};
        return { picture: { icon: btnpath }, title: name, says: function_detail };
      }),
    );
  }
}

/** Whether there is something to do. */
function canHelp({ view_id, stay }: IT_strengthen): boolean {
  if (view_id === experiencePool) return canRaiseHero();
  return stay === 1 || Boolean(m.main_m.getViewRedDotById(view_id));
}

/** Whether the pool holds a level of some hero. */
function canRaiseHero(): boolean {
  const { expPool = 0 } = m.YMain;
  return [...(m.role_m.getRolesMap()?.values() ?? [])].some(({ grade }) => {
    const price = m.st.GetRoleRankExp(grade) ?? 0;
    return price > 0 && price <= expPool;
  });
}
