import { WaitSignLayout } from '#layouts/Scenes/common/WaitSign';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

/** Turns while something is on its way; touches go through it. */
export class WaitSignView extends UIPanel<WaitSignLayout> {
  static readonly _name = 'WaitSignView';
  static readonly layout = WaitSignLayout;
  override layerType = LayerType.GuideUILayer;

  override afterShow(): void {
    const { ring } = this.ui;
    m.ueMgr.show(UE.UE_LOADING, ring, { x: ring.width / 2, y: ring.height / 2 });
  }

  override afterHide(): void {
    m.ueMgr.hide(UE.UE_LOADING, this.ui.ring);
  }
}
