import { realClock } from '#engine';
import { RideActiveDialogLayout } from '#layouts/Scenes/Ride/RideActiveDialog';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { UID3ModelShowComp } from '../../Common/UID3ModelShowComp';

/** Time in ms after which the mount rolls in. */
const entrance = 500;

/** Presents a mount that has just been activated; whoever closes it comes to the garage. */
export class RideActiveView extends UIPanel<RideActiveDialogLayout> {
  static readonly _name = 'RideActiveView';
  static readonly layout = RideActiveDialogLayout;
  /** The stage of the models. */
  static readonly ress = ['d3Res/d3Scenes/character_gene.ls'];
  override layerType = LayerType.TopUILayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    for (const node of [this.ui.btn_ok, this.ui.img_bg]) node.on('click', this.close, this);
  }

  override afterHide(): void {
    realClock.clearAll(this);
    super.afterHide();
  }

  override onUpdateUI(ride_id: number): void {
    const { ride_name = '', ride_mode_id } = m.st.getRideItem(ride_id) ?? {};
    this.ui.txt_name.text = ride_name;
    const preview = this.ui.hero_show_box.getScript(UID3ModelShowComp);
    preview?.show();
    realClock.clearAll(this);
    realClock.once(entrance, this, () => preview?.showModel(m.st.getModelRes(ride_mode_id) ?? []));
  }

  private close(): void {
    this.onHide();
    void m.ride_m.leadToGarage();
  }
}
