import { SquadLayout } from '#layouts/Dev/Squad';
import { UID3ModelShowComp } from '#src/Bus/Common/UID3ModelShowComp';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

/** The hero whose head is chosen; a finger turns him. */
export class SquadView extends UIPanel<SquadLayout> {
  static readonly _name = 'SquadView';
  static readonly layout = SquadLayout;
  override layerType = LayerType.UseCommonTabViewLayer;

  override afterShow(): void {
    super.afterShow();
    this.preview?.show();
    void this.showHeads();
  }

  override afterHide(): void {
    this.preview?.hide();
    super.afterHide();
  }

  private get preview(): UID3ModelShowComp | null {
    return this.ui.box_model.getScript(UID3ModelShowComp);
  }

  private async showHeads(): Promise<void> {
    const chosen = (_: number, index: number): void => {
      const model = m.st.GetHeroModelRes(index + 1);
      if (model) this.preview?.showModel(model);
    };
    await m.common_tab.showRoleListIn(this.ui, chosen, (hid) => hid === 3);
    m.common_tab.selectRoleByHid();
  }
}
