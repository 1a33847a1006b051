import type { ComposeFinishedViewLayout } from '#layouts/Scenes/Compose/ComposeFinishedView';
import { BagPopType } from '#src/Const/BagPopType';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { GetEquipPopWinComp } from '../GetEquipPopWinComp';
import { itemThing } from '../goods/things';
import type { Made } from './Workshop';

/** Shows off what was made. */
export abstract class MadeView extends UIPanel<ComposeFinishedViewLayout> {
  override layerType = LayerType.PopUpUILayer;
  private made: Made | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const popup = this.ui.popView.getScript(GetEquipPopWinComp);
    if (popup) popup.closeCb = () => this.onHide();
    this.ui.item.on('click', this.showIcon, this);
  }

  override onUpdateUI(made: Made): void {
    this.made = made;
    const [thing] = itemThing([made.item]);
    if (!thing) {
      this.onHide();
      return;
    }
    const { frame, skin, name, color = '' } = thing;
    this.ui.item.data = {
      frame,
      skin,
      name: { text: name, color },
      num: made.num > 1 ? `x${made.num}` : '',
    };
    m.ueMgr.show(UE.UE_ANI_FORGE, this.ui.item);
  }

  private showIcon(): void {
    const { item, ids = [] } = this.made ?? {};
    if (item && ids[0]) void m.bag_m.showDetail(ids[0], item, BagPopType.ComposePop);
  }
}
