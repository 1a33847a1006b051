import { WorldBossAwardTipLayout } from '#layouts/Scenes/BossCopy/WorldBossAwardTip';
import { LayerType } from '#src/Const/LayerType';
import type { Goods } from '#src/Its/Goods';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { showRewards } from '../../Common/goods/showRewards';

/** All that a boss may leave. */
export class WorldBossAwardTip extends UIPanel<WorldBossAwardTipLayout> {
  static readonly _name = 'WorldBossAwardTip';
  static readonly layout = WorldBossAwardTipLayout;
  override layerType = LayerType.PopUpUILayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    for (const node of [this.ui.btn_sure, this.ui.black]) node.on('click', this.onHide, this);
  }

  override onUpdateUI(goods: Goods): void {
    showRewards(this.ui.sel_list, goods);
  }
}
