/*
 * Shows the model of a chosen hero, with buttons that play its clips. The buttons are made once in
 * afterInit, while each afterShow shows the preview and asks for the heads again, and afterHide
 * hides the preview. A chosen head leads to a model resource, which goes to the preview.
 */
import { SquadLayout } from '#layouts/Dev/Squad';
import { UID3ModelShowComp } from '#src/Bus/Common/UID3ModelShowComp';
import { AnimType } from '#src/Bus/D3/modelNames';
import { UIModelShowScene } from '#src/Bus/D3/UIModelShowScene';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

/** The hero whose head is chosen; a finger turns him. */
export class SquadView extends UIPanel<SquadLayout> {
  static readonly _name = 'SquadView';
  static readonly layout = SquadLayout;
  override layerType = LayerType.UseCommonTabViewLayer;

  override afterInit(): void {
    const act = (title: string, name: string, clip: string) => ({
      title,
      icon: `uiRes/main-view/${name}.png`,
      // The current model is looked up at the click, so a button made once also works for heroes
      // chosen later, and does nothing while there is no model.
      cb: () => UIModelShowScene.ins.curModel?.playAnim(clip),
    });
    this.ui.list_act.setBtnList([
      act('待命', 'play_task', AnimType.idle),
      act('奔跑', 'play_quick', AnimType.run),
      act('攻击', 'play_arena', AnimType.attack),
    ]);
  }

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
      // Heads count from 0 and the ids asked for here from 1, so the first head asks for 1. If no
      // resource comes back, the preview is left as it is.
      const model = m.st.GetHeroModelRes(index + 1);
      if (model) this.preview?.showModel(model);
    };
    await m.common_tab.showRoleListIn(this.ui, chosen, (hid) => hid === 3);
    // Selecting has to wait until the list of heads is done, hence the await before it.
    m.common_tab.selectRoleByHid();
  }
}
